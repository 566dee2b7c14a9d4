/*
 * Shows four jobs one after another, each with its own vehicle: fire engine, garbage truck, taxi
 * and bus. Each round calls Drive, waits until the game has set a target, moves the vehicle there
 * with BehindFire, BeforeDumpster or AtFare, and films it through Watch. Leave must come between
 * two rounds, because the field vehicle holds just one at a time and Drive overwrites it.
 */
using App;
using App.Core;
using App.GUI;
using App.Player;
using App.Spawn;
using App.Traffic;
using App.Util;
using App.Vehicles;
using Content.City.Plan;
using Views.Effects;

namespace Views.Jobs;

/// <summary>Work at the wheel: a fare gets into the taxi, a burning car is put out, the fork of
/// the garbage truck takes a dumpster.</summary>
public sealed class JobsView : View
{
    /// <summary>
    /// Set by Drive and destroyed by Leave. Bring and Watch rely on it, so they may only run
    /// between the two.
    /// </summary>
    VehicleComponents? vehicle;

    public override string Scene => "SmallCity (Simple)";

    static MissionManager Missions => World.Find<MissionManager>()!;

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(1), Do(() => World.Find<VehicleSpawner>()!.Enabled = false), Do(() => Drive("fireTruck")),
        Await(() => Missions.Target is not null, 8),
        Do(BehindFire), Wait(1.5f), Hold(Key.MouseLeft), Wait(2.2f), Picture("fire"),
        Do(() => Watch(new(8, 3.4f, 10), 250, 4)), Wait(0.3f), Picture("jet"), Release(Key.MouseLeft),
        Do(Leave), Wait(0.6f), Do(() => Drive("garbageTruck")), Await(() => Missions.Target?.Cursor == TargetCursorType.Container, 9),
        Do(BeforeDumpster), Wait(0.5f), Press(Key.C), Wait(2.2f), Picture("dumpster"),
        Press(Key.R), Do(() => Watch(new(7.5f, 3.4f, 7), 232, 4)), Film("fork", frames: 6, secondsBetween: 1.5f),
        Do(Leave), Wait(0.6f), Do(() => Drive("taxi")), Await(() => World.Find<TaxiSpots>()!.TargetSpot.Exists(), 9), Do(AtFare),
        Do(() => Watch(new(4.2f, 1.9f, 4.5f), 222, 8)), Wait(0.5f), Film("fare", frames: 6, secondsBetween: 1.3f),
        Do(Leave), Wait(0.6f), Do(() => Drive("bus")),
        Await(() => World.Find<TaxiSpots>()!.TargetSpot.OrNull() is { isBusStop: true }, 9), Do(AtFare),
        Do(() => Watch(new(-4, 2.6f, 14), 164, 4)), Wait(1.5f), Picture("bus-stop"),
    ];

    void Drive(string id)
    {
        // Fails if the plan has no parking place. The offset runs along the world's axes and isn't
        // turned with the place; only the vehicle's heading follows its yaw.
        var start = CityLayout.Places.First(place => place.Kind == PlaceKind.Parking);
        vehicle = Resources.Load<SceneObject>($"Vehicles/{id}")!.Instantiate(start.Position + new Vector3(-3, 0.05f, -14),
            Maths.Euler(0, start.Yaw)).Find<VehicleComponents>()!;
        World.FindByTag(Tags.Player)!.Find<CarDriver>()!.RunDirectlySitting(vehicle);
    }

    void Leave()
    {
        // The driver is freed first, while his vehicle still exists; destroying it comes last.
        World.FindByTag(Tags.Player)!.Find<CarDriver>()!.ResetStates();
        // Each vehicle shows its own buttons when its screen opens.
        World.Find<ViewsManager>()!.ShowView(PanelType.Game);
        vehicle.OrNull()?.Object.Destroy();
    }

    void BehindFire()
    {
        // Picks the fire closest to the mission's target, so the wait for a target must have
        // succeeded before this.
        var car = World.FindAll<FireManager>()
            .MinBy(fire => Vector3.Distance(fire.Transform.Position, Missions.Target!.Value.Position))!.Transform;
        // Fourteen metres behind the burning car and with the same heading, which makes the jet
        // point at it.
        Bring(car.Position - car.Forward * 14, car.EulerAngles.Y);
    }

    void BeforeDumpster()
    {
        var dumpster = World.FindAll<ContainerParameters>().First(static one => one.InMission).Transform;
        // With the dumpster at yaw 0 the truck stands at x -4.9 and, turned by 90, looks along +x,
        // straight at it.
        Bring(dumpster.Position - dumpster.Right * 4.9f, dumpster.EulerAngles.Y + 90);
    }

    void AtFare()
    {
        // Serves taxi and bus alike. The place comes from the spot's object, the heading from the
        // spot itself.
        var spot = World.Find<TaxiSpots>()!.TargetSpot!;
        Bring(spot.spotObject!.Transform.Position, spot.Transform.EulerAngles.Y + 90);
    }

    void Bring(Vector3 place, float yaw)
    {
        // Set down five centimetres above the ground. The speed is cleared as well, or the vehicle
        // would carry on with the motion it had before the jump.
        vehicle!.Transform.SetPose(place + Vector3.UnitY * 0.05f, Maths.Euler(0, yaw));
        vehicle!.Find<Body>()!.Velocity = default;
    }

    /// <summary>From a place in the vehicle's own frame, turned so many degrees from where it looks.</summary>
    void Watch(Vector3 from, float turn, float pitch) =>
        Watching.From(vehicle!.Transform.TransformPoint(from), vehicle.Transform.EulerAngles.Y + turn, pitch, hidesScreens: false);
}
