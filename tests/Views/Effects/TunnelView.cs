namespace Views.Effects;

/// <summary>The hero walks down through the glass tunnel below the sea, where it stays dry.</summary>
public sealed class TunnelView : View
{
    public override string Scene => "SmallCity (Simple)";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(0.5f), Put(new(701, 0.3f, 250), yaw: 180), Face(180), Picture("entrance"),
        Hold(Key.W), Wait(4), Film("down", 6, 1.4f), Wait(3), Release(Key.W), Picture("below"),
        Face(90), Picture("aside"),
    ];
}
