/*
 * Puts the player straight into one vehicle after another, each with something close behind it,
 * and films how some of them drive off or back up. BackUp finds a wall and works out the spot, and
 * Drive swaps the vehicles. The lorry is not kept in the vehicle field, so it stays when the next
 * one comes.
 */
using App.Core;
using App.GUI;
using App.Player;
using App.Vehicles;
using Views.Player;

namespace Views.Vehicles;

/// <summary>The player at the wheel with a house or a lorry right behind him, how he drives away, and how he backs off himself.</summary>
public sealed class BackedUpView : View
{
    static readonly Vector3 lane = new(650.75f, 0.05f, 640), pavement = new(680, 2, 606), railway = new(362.2f, 0.05f, 540),
        narrow = new(756, 0.05f, 524);

    /// <summary>
    /// The one that Drive made last; null before the first.
    /// </summary>
    SceneObject? vehicle;

    public override string Scene => SceneNames.GameScene;

    /// <summary>
    /// The saloon faces 180, so the lorry at 7 further along Z stands behind it.
    /// </summary>
    public override IReadOnlyList<Step> Steps =>
    [
        Wait(0.5f), .. BackUp("saloon", 2.6f), .. BackUp("motorbike", 1.4f), .. BackUp("ambulance", 3.3f),
        Do(static () => Resources.Load<SceneObject>("Vehicles/garbageTruck")!
            .Instantiate(lane + new Vector3(0, 0.1f, 7), Maths.Euler(0, 180))),
        Do(() => Drive("saloon", lane, 180)), Wait(2), Picture("lorry"), Hold(Key.W), Film("away", 12, 0.15f), Release(Key.W),
        Do(() => Drive("bus", railway, 0)), Wait(2), Picture("railway"), Hold(Key.S), Film("back", 12, 0.25f), Release(Key.S),
        Hold(Key.W), Film("on", 12, 0.25f), Release(Key.W),
        Do(() => Drive("garbageTruck", narrow, -115)), Wait(0.5f), Hold(Key.S), Film("house", 9, 0.1f), Release(Key.S),
    ];

    /// <param name="away">Metres from its middle to a house.</param>
    Step[] BackUp(string id, float away) =>
    [
        Do(() =>
        {
            // Searched for when the step runs, since the houses must be there.
            var wall = SightView.NearestWall(pavement);
            // Heading along the wall's normal turns the back to the house.
            Drive(id, (wall.Point + wall.Normal * away) with { Y = 0.3f }, Maths.EulerOf(Maths.LookRotation(wall.Normal)).Y);
        }),
        Wait(2), Picture(id),
    ];

    void Drive(string id, Vector3 at, float yaw)
    {
        var drivers = World.FindByTag(Tags.Player)!.FindAll<AbstractVehicleDriver>();
        // The driver lets go before his vehicle is destroyed below.
        drivers.Find(static driver => driver.Running()).OrNull()?.ResetStates();
        World.Find<ViewsManager>()!.ShowView(PanelType.Game);
        // Makes room, as each BackUp uses the same wall.
        vehicle.OrNull()?.DestroyNow();
        vehicle = Resources.Load<SceneObject>($"Vehicles/{id}")!.Instantiate(at, Maths.Euler(0, yaw));
        var hub = vehicle.Find<VehicleComponents>()!;
        // The player has several drivers; the one whose type matches the vehicle takes the wheel,
        // with no walk to the door.
        drivers.Find(driver => driver.DriverType == hub.type)!.RunDirectlySitting(hub);
    }
}
