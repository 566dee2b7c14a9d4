using App.Util;
using App.Vehicles;

namespace Views.Vehicles;

/// <summary>The same car whole, dented, burning and wrecked.</summary>
public sealed class DamageView : VehicleView
{
    SceneObject crashed = null!;

    public override IReadOnlyList<Step> Steps =>
    [
        Do(() =>
        {
            World.Place(new SceneObject("Wall")
            {
                Transform = { LocalPosition = new(3.6f, 1, -34) },
                Components = { new BoxCollider { size = new(3.4f, 4, 1) } },
            });
            Vehicle("saloon", new(0, 0.05f, 0), 180);
            crashed = Vehicle("saloon", new(3.6f, 0.05f, -18), 180);
            Vehicle("saloon", new(7.2f, 0.05f, 0), 180).Find<Health>()!.ApplyDamage(700, 0, null);
        }),
        Wait(0.5f),
        Do(() => crashed.Find<Body>()!.Velocity = new(0, 0, -19)),
        Wait(0.5f), Beside(() => crashed, new(4.4f, 1.7f, 2), new(0, 0.5f, 1)), Film("crash", frames: 6, secondsBetween: 0.16f),
        Wait(1.5f),
        Beside(() => crashed, new(2.2f, 1.5f, 4.4f), new(0, 0.5f, 1)), Wait(0.02f), Picture("dents"),
        Do(() =>
        {
            crashed.Find<Body>()!.Velocity = default;
            crashed.Transform.Position = new(3.6f, 0.05f, 0);
            Vehicle("saloon", new(10.8f, 0.05f, 0), 180).Find<Health>()!.ApplyDamage(5000, 0, null);
        }),
        Stand(new(2, 3, -8), new(6, 0.4f, 0)), Wait(0.3f), Picture("bang"), Wait(3), Picture("four"),
    ];
}
