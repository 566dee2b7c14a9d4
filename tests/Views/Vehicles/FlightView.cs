using App.Player;
using App.Vehicles;
using Content.City.Plan;

namespace Views.Vehicles;

/// <summary>With held keys and a mouse: off the runway, a turn over the bay that the still
/// mouse holds, the border, and down again.</summary>
public sealed class FlightView : View
{
    public override string Scene => "SmallCity (Simple)";

    static Transform Plane => World.Find<AirplaneController>()!.Transform;

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(1), Do(GoToDock), Wait(0.5f), Press(Key.E), Wait(0.5f), Hold(Key.W), Wait(4),
        Film("take-off", frames: 6, secondsBetween: 1.6f),
        Do(() => Fly(new(1000, 100, 130), 265)), Wait(2), Look(250, -40), Film("over the bay", frames: 6, secondsBetween: 1.6f),
        Do(() => Fly(new(CityPlan.Border.West - 30, 120, 700), 270)), Wait(2), Picture("border"), Await(() => Plane.Position.Y < 20, 12),
        Film("brought back", frames: 6, secondsBetween: 0.2f),
        Look(-250, 40), Wait(1), Do(() => Fly(new(60, 70, 1067), 90)), Release(Key.W), Hold(Key.S), Wait(1.2f), Release(Key.S), Wait(5),
        Film("landing", frames: 6, secondsBetween: 2.4f),
    ];

    static void GoToDock() =>
        ServiceLocator.GetPlayerModel().HeroObject!.Transform.SetPose(Plane.TransformPoint(new(-1.8f, -1.1f, -1.3f)), Plane.Rotation);

    static void Fly(Vector3 from, float yaw)
    {
        Plane.SetPose(from, Maths.Euler(0, yaw));
        Plane.Find<Body>()!.Velocity = Plane.Forward * 33;
    }
}
