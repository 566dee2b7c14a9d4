namespace App.Ads;

/// <summary>Opens a page in the player's own browser.</summary>
public sealed class OpenURLButton : Component
{
    const int NoBrowserText = 31012;

    public string link = "";

    /// <summary>Lies beside the game, and takes the place of the link.</summary>
    public string ownPage = "";

    protected override void OnCreated() => Find<Button>().OrNull()?.AddClickListener(OnClick);

    public void OnClick()
    {
        if (ownPage == "")
            WebPage.Open(link);
        else
            OpenOwn(ownPage, this);
    }

    /// <summary>Whoever has no browser is told where the page lies.</summary>
    public static void OpenOwn(string page, object sender)
    {
        if (!WebPage.OpenOwn(page))
            ServiceLocator.SendMessage(MessageID.Game.Message, sender,
                LocalizationManager.GetLocalizedText(NoBrowserText).FormatWith(page));
    }
}
