namespace App.Ads;

/// <summary>Opens a page in the player's own browser.</summary>
public sealed class OpenURLButton : Component
{
    public string link = "";

    /// <summary>Lies beside the game, and takes the place of the link.</summary>
    public string ownPage = "";

    protected override void OnCreated() => Find<Button>().OrNull()?.AddClickListener(OnClick);

    public void OnClick()
    {
        if (ownPage != "")
            WebPage.OpenOwn(ownPage);
        else
            WebPage.Open(link);
    }
}
