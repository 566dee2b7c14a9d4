namespace App.Ads;

/// <summary>Opens a page of the web in the player's own browser.</summary>
public sealed class OpenURLButton : Component
{
    public string link = "";

    protected override void OnCreated() => Find<Button>().OrNull()?.AddClickListener(OnClick);

    public void OnClick() => WebPage.Open(link);
}
