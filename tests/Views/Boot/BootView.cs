namespace Views.Boot;

/// <summary>What a player sees first, while the menu is being built.</summary>
public sealed class BootView : View
{
    public override string Scene => "LoadingStart";

    public override IReadOnlyList<Step> Steps => [Wait(1), Picture("guide")];
}
