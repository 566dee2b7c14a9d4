using App.Player;
using App.Vehicles;

namespace Views.Vehicles;

/// <summary>The player at the wheel while a tree, a lamp, a tree that has just fallen and a taxi stand between him and his car.</summary>
public sealed class SeenThroughView : VehicleView
{
    SceneObject thing = null!;

    public override IReadOnlyList<Step> Steps =>
    [
        Do(() =>
        {
            var car = Vehicle("saloon", new(0, 0.05f, 0));
            World.FindByTag(Tags.Player)!.Find<CarDriver>()!.RunDirectlySitting(car.Find<VehicleComponents>()!);
        }),
        Wait(3), Put("Plants/PlaneTree", new(0.4f, 0, -4)), Picture("tree"), Put("City/Props/Lamp", new(-0.3f, 0, -3.6f)), Picture("lamp"),
        Put("Plants/Linden", new(-3, 0, -3.8f)), Do(() => thing.Find<BreakableItem>()!.DynamicState(Vector3.UnitX, 8000)),
        Film("felled", 6, 0.5f),
        Put("Vehicles/taxi", new(0, 0.05f, -5)), Wait(1), Picture("taxi"),
    ];

    /// <summary>In the place of the last one.</summary>
    Step Put(string template, Vector3 at, float yaw = 0) => stage =>
    {
        thing.OrNull()?.DestroyNow();
        thing = Resources.Load<SceneObject>(template)!.Instantiate(at, Maths.Euler(0, yaw));
        stage.Play(0.3f);
    };
}
