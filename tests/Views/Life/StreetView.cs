using static Views.Life.Onlooker;

namespace Views.Life;

/// <summary>A corner of the avenue at three moments, and from above.</summary>
public sealed class StreetView : View
{
    static readonly Vector3 corner = new(666, 2.4f, 662);

    public override string Scene => "SmallCity (Simple)";

    public override IReadOnlyList<Step> Steps =>
    [
        Put(new(639, 0.2f, 671)), Wait(40), Watch(corner, yaw: -15, pitch: 5), Wait(10), Picture("first"), Wait(10), Picture("second"),
        Wait(10), Picture("third"), Watch(new(641, 2.2f, 673), yaw: 110, pitch: 3), Picture("beside"),
        Watch(new(652, 14, 660), yaw: 20, pitch: 28), Picture("above"),
    ];
}
