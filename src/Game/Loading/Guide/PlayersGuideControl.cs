/*
 * Shows a filtered list of pages one at a time. Initialize has to come before Show, because it
 * reads the title format and the edition that pages are filtered by. Show fills the list, connects
 * the arrows and opens the first page; Hide disconnects them and empties the list. The arrows go
 * through SetPage, which alone moves pageIndex and writes the texts.
 */
namespace App.Core;

/// <summary>The players' guide: pages with a picture, a title and a hint to leaf through.</summary>
public sealed class PlayersGuideControl : Component
{
    /// <summary>
    /// Text put before each title, with the page number filled in.
    /// </summary>
    const int TitleFormatID = 8000;

    public Label? textTitle, textDescription, textPages;
    public Image? image;
    public Button? buttonPrev, buttonNext;

    readonly List<IPlayersGuidePage> pages = [];
    bool isInitialized;
    string titleFormat = "";
    GameTitle gameTitle;
    int pageIndex;

    public void Initialize()
    {
        if (isInitialized)
            return;
        isInitialized = true;
        titleFormat = LocalizationManager.GetLocalizedText(TitleFormatID);
        gameTitle = GameConfigProvider.Instance.GameConfig.GameTitle;
    }

    /// <summary>Without a list of its own, the pages are those of the game settings.</summary>
    public void Show(IEnumerable<IPlayersGuidePage?>? ownPages = null, bool shuffle = false)
    {
        // The list outlives a call, so without this a second Show would append to the first.
        pages.Clear();
        foreach (var page in ownPages ?? SettingsManager.GameSettings.PlayersGuide.pages)
            if (page is not null && !page.UnsuportedGames.Contains(gameTitle))
                pages.Add(page);
        if (shuffle)
            pages.Shuffle();

        Object.Active = true;
        buttonPrev.AddClickListener(OnButtonPrevClicked);
        buttonNext.AddClickListener(OnButtonNextClicked);
        // One page or none needs neither arrows nor a page count.
        var canLeaf = pages.Count > 1;
        buttonPrev.SetActiveSafe(canLeaf);
        buttonNext.SetActiveSafe(canLeaf);
        textPages.SetActiveSafe(canLeaf);
        SetPage(0);
    }

    public void Hide()
    {
        Object.Active = false;
        buttonPrev.RemoveAllListeners();
        buttonNext.RemoveAllListeners();
        pages.Clear();
    }

    public void OnButtonPrevClicked() => SetPage(pageIndex - 1);

    public void OnButtonNextClicked() => SetPage(pageIndex + 1);

    /// <summary>Behind the last page comes the first one, and before the first the last.</summary>
    public void SetPage(int index)
    {
        // Of 5 pages, index 5 becomes 0 and -1 becomes 4. An empty list turns 0 into 0, where no
        // page is found.
        pageIndex = index >= pages.Count ? 0 : index < 0 ? pages.Count - 1 : index;
        // Null for an empty list: the image is switched off, the title stays blank and the
        // description falls back to text 0.
        var page = pages.ElementAtOrDefault(pageIndex);
        if (image.Exists())
        {
            image.picture = page?.Image;
            image.Enabled = page?.Image is not null;
        }
        var title = LocalizationManager.GetLocalizedText(page?.TitleID ?? 0);
        Write(textTitle, page is null ? "" : titleFormat.FormatWith(pageIndex + 1) + title);
        Write(textDescription, LocalizationManager.GetLocalizedText(page?.DescriptionID ?? 0));
        Write(textPages, $"{pageIndex + 1} / {pages.Count}");
    }

    static void Write(Label? label, string text)
    {
        if (label.Exists())
            label.text = text;
    }
}
