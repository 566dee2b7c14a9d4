/*
 * Shows the winged hero twice through the same moves, first through the player's camera and then
 * through Companion's, and at last seated in two vehicles. Moves names its films after the view,
 * so that the second round does not overwrite the first. The vehicle steps share a static field:
 * one step fills it and later ones read it.
 */
using App;
using App.Core;
using App.Player;
using App.Vehicles;

namespace Views.Player;

/// <summary>The winged hero from the side and from where the player sees him: on foot, in flight, gliding.</summary>
public sealed class WingsView : Vehicles.VehicleView
{
    public override IReadOnlyList<Step> Steps => [.. Moves("behind"), Size(480, 540), Do(Companion.Begin), .. Moves("aside"), Picture("close"), Size(1280, 720), .. InCars];

    static Step[] InCars =>
    [
        .. ((string[])["saloon", "motorbike"]).SelectMany(static (id, i) => (Step[])
        [
            Do(() => World.FindByTag(Tags.Player)!.Find<CharacterModesHandler>()!.StopRunningVehicleDrivers()), Wait(3),
            Do(() => vehicle = Vehicle(id, new(20 * i, 0.05f, -60))), Wait(0.5f),
            Do(() =>
            {
                // The hero carries several drivers, and only the one whose type fits the id may
                // take this vehicle.
                foreach (var driver in World.FindByTag(Tags.Player)!.FindAll<AbstractVehicleDriver>())
                    if (driver is CarDriver && id == "saloon" || driver is BikeDriver && id == "motorbike")
                        driver.RunDirectlySitting(vehicle!.Find<VehicleComponents>()!);
            }),
            Wait(1), Beside(() => vehicle!, new(-2.4f, 2.1f, -2.2f), new(0, 0.95f, 0)), Wait(0.02f), Picture(id),
        ]),
    ];

    /// <summary>
    /// Choose comes first in both rounds, but only the first can replace the hero.
    /// </summary>
    static Step[] Moves(string from) =>
    [
        Do(Choose), Put(new(0, 0, -100)), Wait(1), Film("stand-" + from, 2, 1), Hold(Key.W), Wait(0.5f), Film("run-" + from, 4, 0.1f),
        Release(Key.W), Wait(1), Press(Key.F, 0.02f), Film("takeoff-" + from, 8, 0.1f), Film("hover-" + from, 8, 0.14f),
        Hold(Key.W), Wait(1.5f), Film("fly-" + from, 8, 0.14f), Wait(5), Film("held-" + from, 4, 0.5f), Press(Key.F, 0.02f),
        Put(new(0, 90, -100)), Wait(2), Film("glide-" + from, 6, 0.3f), Release(Key.W), Wait(0.3f), Film("brake-" + from, 4, 0.3f), Wait(4),
        Film("landed-" + from, 2, 0.5f),
    ];

    /// <summary>
    /// Set while the steps run, not when the list is built, so the steps that use it read it inside
    /// lambdas.
    /// </summary>
    static SceneObject? vehicle;

    static void Choose()
    {
        // A hero who has wings already is kept, so Companion does not lose the one it follows in
        // the second round.
        if (World.FindByTag(Tags.Player)!.TryFind<WingsController>(out _))
            return;
        // The old hero goes at once, so that a search by the player's tag cannot find him beside
        // the new one.
        World.FindByTag(Tags.Player)!.DestroyNow();
        ServiceLocator.GetPlayerModel().SetPlayer(Resources.Load<SceneObject>("Player/Gull")!.Instantiate());
    }
}
