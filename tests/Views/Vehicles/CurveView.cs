using App;
using App.Player;
using App.Vehicles;

namespace Views.Vehicles;

/// <summary>Curves at the limit, seen from behind: the saloon leans, the sports car darts round, the lorry takes its time.</summary>
public sealed class CurveView : VehicleView
{
    SceneObject car = null!;

    public override IReadOnlyList<Step> Steps => [Wait(1), .. Curve("sportsCar", 2.6f), .. Curve("saloon", 6), .. Curve("fireTruck", 9)];

    IEnumerable<Step> Curve(string id, float runUp) =>
    [
        Put(new(-5, 0.05f, 0)), Wait(2.5f),
        Do(() =>
        {
            car = Vehicle(id, new(0, 0.05f, 0));
            World.FindByTag(Tags.Player)!.Find<CarDriver>()!.RunDirectlySitting(car.Find<VehicleComponents>()!);
        }),
        Wait(0.3f), Hold(Key.W), Wait(runUp), Hold(Key.D), Wait(0.9f), Follow, Wait(0.02f), Picture(id), Wait(0.4f), Follow, Wait(0.02f),
        Picture(id + "-later"), Release(Key.D), Release(Key.W),
        Do(() => World.FindByTag(Tags.Player)!.Find<CarDriver>()!.ResetStates()), Do(() => car.Destroy()), Wait(0.1f),
    ];

    /// <summary>Behind it on its way, wherever it points.</summary>
    Step Follow => stage =>
    {
        var (at, way) = (car.Transform.Position, Maths.SafeNormalize(Maths.Flat(car.Find<Body>()!.Velocity)));
        Stand(at - way * 7 + new Vector3(0, 2.4f, 0), at + new Vector3(0, 0.7f, 0))(stage);
    };
}
