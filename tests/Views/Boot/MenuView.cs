namespace Views.Boot;

/// <summary>The title over the city, now and half a minute later.</summary>
public sealed class MenuView : View
{
    public override string Scene => "Menu";

    public override IReadOnlyList<Step> Steps => [Wait(1.5f), Picture("start"), Wait(30), Picture("later")];
}
