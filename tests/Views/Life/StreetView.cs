using App;
using App.Vehicles;
using static Views.Life.Onlooker;

namespace Views.Life;

/// <summary>A corner by the sea at three moments: people stop for a chat, and the traffic goes by.</summary>
public sealed class StreetView : View
{
    const float Yaw = -133;

    static readonly Vector3 corner = new(373.5f, 1.85f, 313.4f), behind = new(379, 0.4f, 316);

    public override string Scene => "SmallCity (Simple)";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(2), Put(behind), Wait(20), Watch(corner, Yaw, pitch: 4), Await(() => CarsInSight > 1, 90), Picture("first"),
        Wait(10), Picture("second"), Wait(10), Picture("third"),
    ];

    /// <summary>Close enough to be more than a spot.</summary>
    static int CarsInSight => World.FindAll<VehicleComponents>().Count(static car => car.Driver.Exists()
        && Vector3.Distance(car.Transform.Position, corner) < 35
        && Maths.Angle(Vector3.Transform(Vector3.UnitZ, Maths.Euler(0, Yaw)), Maths.Flat(car.Transform.Position - corner)) < 35);
}
