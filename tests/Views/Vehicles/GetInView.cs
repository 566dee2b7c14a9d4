using App;
using App.Vehicles;

namespace Views.Vehicles;

/// <summary>The hero walks to a car, opens its door, drives off, stops and gets out, with keys alone.</summary>
public sealed class GetInView : VehicleView
{
    SceneObject car = null!;

    public override IReadOnlyList<Step> Steps =>
    [
        Do(() => car = Vehicle("saloon", new(0, 0.05f, 0))),
        Put(new(-1.9f, 0, 0.6f), 90), Wait(1),
        Beside(() => car, new(-3.6f, 1.7f, 3.4f), new(-0.6f, 0.8f, 0)),
        Press(Key.E, 0.1f), Film("in", frames: 12, secondsBetween: 0.32f),
        Beside(() => car, new(-1.7f, 1.35f, 1.5f), new(-0.3f, 0.95f, 0.1f)), Wait(0.02f), Picture("seated"),
        Hold(Key.W), Wait(3), Hold(Key.D), Wait(0.9f), Beside(() => car, new(0, 2, -7), new(0, 0.8f, 2)), Wait(0.02f), Picture("curve"),
        Release(Key.D),
        Release(Key.W), Hold(Key.S), Wait(1.6f), Release(Key.S), Wait(2), Press(Key.E, 0.1f),
        Beside(() => car, new(-3.6f, 1.7f, 3.4f), new(-0.6f, 0.8f, 0)), Wait(0.02f), Film("out", frames: 9, secondsBetween: 0.3f),
    ];
}
