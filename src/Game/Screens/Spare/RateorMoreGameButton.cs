namespace App.GUI;

/// <summary>Leads to the makers' games in a shop for apps.</summary>
public sealed class RateorMoreGameButton : Component
{
    // One a shop; only the first is used.
    public string googlePlay = "", itunes = "", amazon = "", tizenStore = "";

    /// <summary>To this game, named behind the link.</summary>
    public bool rateOn;
    public string applicationID = "";

    protected override void OnCreated() => Find<Button>().AddClickListener(Open);

    void Open() => WebPage.Open(rateOn ? googlePlay + applicationID : googlePlay);
}
