/*
 * Shows the chosen song and offers the one step that comes next for it: fetch, buy or dance.
 * OnRefresh derives the texts and buttons from the library's selectedSong, so that must be set
 * first. OfferWhatComesNext goes by which button is active, and so it needs a refresh before it.
 */
namespace App.Dancing;

/// <summary>The list of songs, and what can be done with the chosen one.</summary>
public sealed class DancingSongSelectionView : BaseAnimatedView
{
    public DropboxMusicManager dbMusicMgr = null!;
    public Label selectedSongText = null!, highScoreText = null!;

    [LocalizeID]
    public int highScoreTextID = 11607, priceTextID = 11711, freeTextID = 11715;
    public LocalizedText buySongButtonText = null!;
    public SceneObject buySongButton = null!, playSongButton = null!, downloadSongButton = null!, noInternetSection = null!;

    public override PanelType GetViewType() => PanelType.DancingMiniGameMenu;

    public override bool IsGameplayView() => true;

    public void ShowNoInternetSection() => noInternetSection.Active = true;

    public void HideNoInternetSection() => noInternetSection.Active = false;

    public void ShowScoreSnippet() => shared.scoreSnippet.Active = true;

    public void ManualRefresh() => Refresh(force: true);

    /// <summary>So that the next Enter fetches, buys or dances the chosen song.</summary>
    public void OfferWhatComesNext() => Selection.Select(
        playSongButton.Active ? playSongButton : buySongButton.Active ? buySongButton : downloadSongButton);

    protected override void OnRefresh(bool force)
    {
        ShowScoreSnippet();
        var song = dbMusicMgr.selectedSong;
        var isHere = song?.Downloaded == true;
        // At most one of the three buttons is active: a song not yet fetched can only be
        // downloaded, even if locked, and without a chosen song all three are off.
        buySongButton.Active = isHere && song!.Locked;
        playSongButton.Active = isHere && !song!.Locked;
        downloadSongButton.Active = song is not null && !isHere;
        selectedSongText.text = song?.MusicName ?? "";
        highScoreText.text = song is { Stars: > 0 }
            ? LocalizationManager.GetLocalizedText(highScoreTextID).FormatWith($"{song.HighScore:N0}") : "";
        // The formatted price doubles as the mark of what the button shows, so its text is only
        // built again when the price differs.
        var price = $"{song?.Price:N0}";
        if (price == buySongButtonText.displayTextValue)
            return;
        buySongButtonText.displayTextValue = price;
        buySongButtonText.textID = song is { Price: > 0 } ? priceTextID : freeTextID;
        buySongButtonText.GetDisplayTextUpdate();
    }
}
