namespace Views.People;

/// <summary>All pieces for wrestlers side by side, and one that was chosen.</summary>
public sealed class WrestlerWardrobeView : View
{
    public override string Scene => "WrestlerWardrobe";

    static CustomComplexUICntrl Tools => World.Find<CustomComplexUICntrl>()!;

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(0.5f), Do(() => Tools.OnSliderMassValueChanged(2)), Do(() => Tools.OnSliderHeightValueChanged(0)), Wait(0.3f), Picture("pieces"),
    ];
}
