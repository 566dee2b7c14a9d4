/*
 * Drives a car over the air-tracks minigame's set pieces and films each one. Key presses go
 * through the menus, SitDown seats the hero, and each Start step puts the car shortly before a
 * stretch with its speed already set, so that the road in between need not be driven. After the
 * two films the keys lead back through the menus to another choice, where the car is set on a
 * moving platform. Track is looked up anew at each use, so it follows that change.
 */
using App.AirTracks;
using App.Core;
using App.Player;
using App.Vehicles;

namespace Views.Places;

/// <summary>A loop, a long jump and a ride on a platform.</summary>
public sealed class StuntsView : View
{
    public override string Scene => SceneNames.AirTracksMinigameScene;

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(0.5f),
        Press(Key.D), Wait(0.2f), Press(Key.Enter), Wait(0.5f), Do(SitDown), Wait(0.5f),
        Hold(Key.W),
        Start("Loop", 20, speed: 24), Film("loop", frames: 10, secondsBetween: 0.35f),
        Start("Ramp", 30, speed: 26), Film("jump", frames: 8, secondsBetween: 0.35f),
        Release(Key.W),
        Press(Key.Backspace), Wait(0.5f), Press(Key.Enter), Wait(0.5f),
        Press(Key.D), Wait(0.2f), Press(Key.D), Wait(0.2f), Press(Key.Enter), Wait(0.5f), Do(SitDown), Wait(0.5f),
        OnPlatform, Film("platform", frames: 8, secondsBetween: 1.4f),
    ];

    static TrackManager Track => World.Find<AirTracksGameManager>()!.CurrentTrack;

    static void SitDown()
    {
        var car = World.FindAllByTag(Tags.Vehicle).First(static car => car.Active).Find<VehicleComponents>()!;
        World.FindByTag(Tags.Player)!.Find<CarDriver>()!.RunDirectlySitting(car);
    }

    /// <param name="before">Metres along the road.</param>
    static Step Start(string stretch, float before, float speed) => _ =>
    {
        var (way, car) = (Track.Find<Spline>()!, Track.PlayersCar!);
        var road = Track.Object.Children.First(part => part.Name == stretch).Find<MeshRenderer>()!;
        // The near corner of the stretch's bounds is projected onto the spline and moved back:
        // with the loop at 120 m and before at 20, the car starts at 100 m.
        var begin = way.NearestDistance(road.Bounds.Min) - before;
        car.Transform.SetPose(way.PositionAt(begin), way.RotationAt(begin));
        // A new pose alone would leave the car its old velocity, which may point off the road
        // here.
        car.Find<Body>()!.Velocity = way.DirectionAt(begin) * speed;
    };

    static Step OnPlatform => _ =>
    {
        var platform = Track.FindBelow<LerpPositionPlatform>()!.Transform;
        // Slightly above the surface and at rest, so that the car settles on the platform and
        // brings no speed from the menu start.
        Track.PlayersCar!.Transform.SetPose(platform.Position + Vector3.UnitY * 0.1f, platform.Rotation);
        Track.PlayersCar.Find<Body>()!.Velocity = Vector3.Zero;
    };
}
