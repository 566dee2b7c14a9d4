using App;
using App.Player;
using App.Vehicles;

namespace Views.Vehicles;

/// <summary>What one sees of a car and of a police motorbike from behind: braking, turning, driving backwards, and on duty.</summary>
public sealed class LampsView : VehicleView
{
    SceneObject car = null!, bike = null!;

    public override IReadOnlyList<Step> Steps =>
    [
        Do(() =>
        {
            car = Vehicle("saloon", new(0, 0.05f, 0));
            bike = Vehicle("motorbike", new(30, 0.05f, 0));
            bike.Find<VehiclePaint>()!.SetOnDuty(true);
            bike.Find<VehicleComponents>()!.policeCarAI!.sirene!.Run();
        }),
        Put(new(-3, 0.05f, 0)), Wait(0.5f),
        Do(() => World.FindByTag(Tags.Player)!.Find<CarDriver>()!.RunDirectlySitting(car.Find<VehicleComponents>()!)),
        Wait(0.3f), Hold(Key.W), Wait(2), Release(Key.W), Hold(Key.S), Wait(0.3f), Behind, Picture("brakes"), Wait(3), Behind,
        Picture("backwards"),
        Release(Key.S), Hold(Key.W), Hold(Key.D), Wait(1.9f), Behind, Film("turns", frames: 4, secondsBetween: 0.2f), Release(Key.W),
        Release(Key.D),
        Beside(() => car, new(2.2f, 1.2f, 4.4f), new(0, 0.6f, 1)), Wait(0.02f), Picture("front"),
        Stand(new(31.6f, 1.5f, -2.4f), new(30, 0.7f, 0)), Wait(0.1f), Picture("police"),
    ];

    Step Behind => stage =>
    {
        Beside(() => car, new(1.6f, 1.3f, -4.6f), new(0, 0.6f, -1))(stage);
        stage.Play(0.02f);
    };
}
