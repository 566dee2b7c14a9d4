using App;
using App.Core;
using App.Player;
using App.Vehicles;

namespace Views.Vehicles;

/// <summary>The hero walks round a car to its door, pulls out whoever sits in it and takes his seat.</summary>
public sealed class RobView : VehicleView
{
    SceneObject car = null!;

    public override IReadOnlyList<Step> Steps =>
    [
        Do(() =>
        {
            car = Vehicle("hatchback", new(0, 0.05f, 0));
            Resources.Load<SceneObject>("Citizens/Civilian")!.Instantiate(new(8, 0, 0), Quaternion.Identity);
        }),
        Put(new(-1.5f, 0, 4.4f), 180), Wait(1),
        Do(() => World.FindAll<CarDriver>().First(driver => !driver.isPlayer).RunDirectlySitting(car.Find<VehicleComponents>()!)),
        Wait(0.5f), Beside(() => car, new(-4, 1.9f, 3.6f), new(-0.6f, 0.8f, 0)),
        Press(Key.E, 0.1f), Film("walk", frames: 4, secondsBetween: 0.5f), Wait(0.7f),
        Beside(() => car, new(-4.2f, 2.2f, -2.6f), new(-0.8f, 0.7f, 0)), Film("out", frames: 12, secondsBetween: 0.16f),
        Press(Key.E, 0.1f), Film("in", frames: 6, secondsBetween: 0.5f),
    ];
}
