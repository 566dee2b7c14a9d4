using App.Player;
using App.Spawn;
using App.Traffic;
using App.Vehicles;
using Content.City.Plan;
using Views.Effects;

namespace Views.Vehicles;

/// <summary>The clown car before the club, and on the road: it swallows a crowd and shoots it out of its cannon, one by one.</summary>
public sealed class ClownCarView : View
{
    static readonly EnemyType[] crowd = [EnemyType.Civil, EnemyType.Civil, EnemyType.Police, EnemyType.Civil, EnemyType.Civil];

    VehicleComponents? car;

    public override string Scene => "SmallCity (Simple)";

    static Transform Hero => World.FindByTag(Tags.Player)!.Transform;

    static Place Home => CityLayout.Place(PlaceKind.ClownCar);

    public override IReadOnlyList<Step> Steps =>
    [
        // It appears only behind his back.
        Wait(4.5f), Put(Home.Position + new Vector3(0, 0.3f, 12)), Do(() => World.Find<CameraRigController>()!.Yaw = 0),
        Await(() => (car = World.Find<PlayerClownCarControl>().OrNull()?.Find<VehicleComponents>()).Exists(), 4),
        Wait(1), Do(Drive), Wait(1.5f),
        Do(Gather), Hold(Key.W), Wait(2), Release(Key.W), Press(Key.S, 1.2f),
        Hold(Key.MouseLeft), Film("firing", frames: 6, secondsBetween: 0.4f), Release(Key.MouseLeft),
        Do(Gather), Do(() => Watch(new(-6, 2.4f, 12), 140, 8)), Hold(Key.W), Wait(1),
        Film("swallowing", frames: 6, secondsBetween: 0.25f), Release(Key.W), Press(Key.S, 1.2f),
        Do(() => Watch(new(-13, 3, 9), 85, 2)),
        Hold(Key.MouseLeft), Wait(0.1f), Film("flying", frames: 9, secondsBetween: 0.25f),
        Release(Key.MouseLeft), Do(() => Watch(new(3.4f, 1.9f, 4), 222, 8)), Wait(0.2f), Picture("front"),
    ];

    void Drive()
    {
        World.Find<VehicleSpawner>()!.Enabled = false;
        Hero.Find<CarDriver>()!.RunDirectlySitting(car!);
    }

    /// <summary>On its way.</summary>
    void Gather()
    {
        for (var i = 0; i < crowd.Length; i++)
        {
            var place = car!.Transform.TransformPoint(new(i % 2 * 1.2f - 0.6f, 0, 6 + i * 1.3f));
            World.Find<HumanSpawner>()!.Spawn(crowd[i], place, isWalking: false, force: true);
        }
    }

    /// <summary>From a place in the car's own frame, turned so many degrees from where it looks.</summary>
    void Watch(Vector3 from, float turn, float pitch) =>
        Watching.From(car!.Transform.TransformPoint(from), car.Transform.EulerAngles.Y + turn, pitch);
}
