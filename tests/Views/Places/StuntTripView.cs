/*
 * Plays a whole trip between the street and the stunt tracks, with one numbered picture after
 * another. Keys do most of it, while helper steps place the player at the door, at a car or at the
 * way back. Drive steers through HeldKeys, which presses keys as a player would. The order
 * matters: each step relies on the menu, track or car that the one before it left.
 */
using App;
using App.AirTracks;
using App.Core;
using App.GUI;
using App.Save;
using App.Vehicles;
using App.Weapons;
using Bots;

namespace Views.Places;

/// <summary>A newcomer's first evening on the stunt tracks: from the street through the door, two tracks, and home again.</summary>
public sealed class StuntTripView : View
{
    public override string Scene => SceneNames.GameScene;

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(0.5f), Do(TakeGun), StandBeforeDoor, Wait(1), Picture("01 door"),
        Press(Key.E), Arrive(SceneNames.AirTracksMinigameScene), Wait(1), Picture("02 choice"),
        Press(Key.Enter), Wait(1), Picture("03 cars"),
        Press(Key.S, 1.2f), Press(Key.A, 1.2f), Wait(0.3f), Picture("04 on foot"),
        Hold(Key.W), Wait(1), Release(Key.W), Press(Key.F), Wait(0.5f), Press(Key.Digit1), Wait(0.5f), Picture("05 powers rest"),
        Do(ToCars), Wait(0.5f), Picture("06 beside a car"),
        Press(Key.E), Film("07 getting in", 12, 0.4f),
        Drive(12), Picture("08 driving"),
        Press(Key.Escape), Wait(0.6f), Picture("09 pause"), Press(Key.Escape), Wait(0.6f), Picture("10 going on"),
        Drive(8), Press(Key.R), Wait(0.4f), Picture("11 put back"),
        Press(Key.E), Wait(2.5f), Picture("12 out of the car"), Press(Key.E), Wait(3), Picture("13 in again"),
        Drive(160, untilFinish: true), Film("14 finish", 6, 1), Wait(2), Picture("15 reward"),
        Press(Key.Enter), Wait(1), Picture("16 choice again"),
        Press(Key.D), Wait(1), Press(Key.Enter), Wait(1), Do(ToCars), Wait(0.5f), Press(Key.E), Wait(3.5f),
        Drive(9), Picture("17 second track"), Press(Key.Backspace), Wait(0.6f), Picture("18 leave?"),
        Press(Key.Enter), Wait(1), Picture("19 left"),
        Press(Key.Enter), Wait(1), Picture("20 the same again"),
        Do(ToWayBack), Wait(0.6f), Picture("21 another track"), Press(Key.E), Wait(0.6f), Picture("22 sure?"),
        Press(Key.Enter), Wait(1), Picture("23 choice"),
        Press(Key.Escape), Arrive(SceneNames.GameScene), Wait(1), Picture("24 home"),
        Hold(Key.W), Wait(1.5f), Release(Key.W), Picture("25 walking"), Press(Key.Tab), Wait(1), Picture("26 armed"),
        Press(Key.F), Wait(1), Picture("27 flying"),
    ];

    /// <summary>
    /// Looked up on each use, because the trip starts and ends in another scene.
    /// </summary>
    static AirTracksGameManager Game => World.Find<AirTracksGameManager>()!;

    static void TakeGun() => ServiceLocator.Get<CollectServices>()!.Collect(
        SettingsManager.WeaponSettings.FindWeaponSettingsItemByGunType(GunType.Carbine)!, isSaveEntity: true);

    static void StandBeforeDoor(Stage stage)
    {
        var door = World.FindByName("Way to AirTracksMinigame")!.Transform;
        // The door's forward points out to the street, so half a turn more faces it: a door at 90
        // gives 270.
        var inwards = door.EulerAngles.Y + 180;
        Put(door.Position + door.Forward * 1.5f, inwards)(stage);
        Face(inwards)(stage);
    }

    static void ToCars()
    {
        // Inactive vehicles are passed over, and the first active one is taken.
        var car = World.FindAllByTag(Tags.Vehicle).First(static car => car.Active).Find<VehicleComponents>()!;
        // The player stands at the handle, where E gets him in, lifted by 0.1 above the trigger's
        // own height.
        World.FindByTag(Tags.Player)!.Transform.Position = car.handleTrigger!.Position + Vector3.UnitY * 0.1f;
    }

    static void ToWayBack() => World.FindByTag(Tags.Player)!.Transform.Position =
        Game.CurrentTrack.FindBelow<BackToSelectionTriggerZone>()!.Transform.Position + Vector3.UnitY * 0.1f;

    /// <summary>
    /// Drives for the given time, or with untilFinish only while the track is running: Drive(160,
    /// untilFinish: true) ends early at the finish, whereas Drive(12) goes its full 12 seconds.
    /// </summary>
    static Step Drive(float seconds, bool untilFinish = false) => stage =>
    {
        // Without a car there is nothing to steer, so the step reports it and ends, and the trip
        // goes on.
        if (!Game.CurrentTrack.PlayersCar.Exists())
        {
            Log.Error("Nobody drives.");
            return;
        }
        // Bound to the car and track of this moment, so each Drive makes a new one.
        var driver = new HeldKeys(stage.Hands, Game.CurrentTrack.PlayersCar, Game.CurrentTrack);
        for (var time = 0f; time < seconds && !(untilFinish && !Game.CurrentTrack.IsRunning); time += Time.PhysicsStep)
        {
            // Keys are chosen before each physics step, so that step already moves with them.
            driver.Play();
            stage.Play(Time.PhysicsStep);
        }
        // The driver may stop with keys still down, which would carry over into the menus and
        // walks that follow.
        foreach (var key in (Key[])[Key.W, Key.A, Key.S, Key.D])
            stage.Hands.Release(key);
    };
}
