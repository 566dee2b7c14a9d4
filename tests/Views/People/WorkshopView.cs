namespace Views.People;

/// <summary>The workshop in which wrestlers are put together, and a few whom chance has made.</summary>
public sealed class WorkshopView : View
{
    public override string Scene => "WrestlerWorkshop";

    static CustomSimpleUICntrl Tools => World.Find<CustomSimpleUICntrl>()!;

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(0.5f), Picture("first"), Do(() => Tools.BuildRandomWrestler()), Do(() => Tools.NextMass()), Do(() => Tools.NextHeight()),
        Do(() => Tools.NextItem(CustomizationItemTypes.TattoTorsoBack)), Wait(0.5f), Picture("random"),
    ];
}
