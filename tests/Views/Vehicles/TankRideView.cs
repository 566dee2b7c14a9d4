using App.Player;
using App.Vehicles;

namespace Views.Vehicles;

/// <summary>The hero gets into a tank and rolls over a row of cars with W held, as the player sees it and from the side.</summary>
public sealed class TankRideView : VehicleView
{
    SceneObject tank = null!;

    public override IReadOnlyList<Step> Steps =>
    [
        Do(() =>
        {
            tank = Vehicle("tank", new(0, 0.1f, 0));
            foreach (var (i, id) in new[] { "hatchback", "saloon", "taxi", "sportsCar" }.Index())
                Vehicle(id, new(0, 0.05f, 14 + i * 4.4f), yaw: 90);
        }),
        Wait(1), Do(() => World.FindByTag(Tags.Player)!.Find<TankDriver>()!.RunDirectlySitting(tank.Find<VehicleComponents>()!)),
        Wait(1), Picture("seat"), Hold(Key.W), Film("ahead", frames: 6, secondsBetween: 0.6f),
        Beside(() => tank, new(-13, 4, 3), new(0, 0, 1)), Film("over", frames: 6, secondsBetween: 0.5f), Release(Key.W), Wait(1),
        Picture("after"),
    ];
}
