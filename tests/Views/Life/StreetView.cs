using App;
using static Views.Life.Onlooker;

namespace Views.Life;

/// <summary>A corner by the sea at three moments: people stop for a chat, and the traffic goes by.</summary>
public sealed class StreetView : View
{
    static readonly Vector3 crossing = new(360, 0, 300), corner = new(373.5f, 1.85f, 313.4f), behind = new(379, 0.4f, 316);

    public override string Scene => "SmallCity (Simple)";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(2), Put(behind), Wait(20), Watch(corner, yaw: -133, pitch: 4), Await(() => Vehicles > 2, 40), Picture("first"),
        Wait(10), Picture("second"), Wait(10), Picture("third"),
    ];

    static int Vehicles => World.FindAllByTag(Tags.Vehicle).Count(vehicle => Vector3.Distance(vehicle.Transform.Position, crossing) < 22);
}
