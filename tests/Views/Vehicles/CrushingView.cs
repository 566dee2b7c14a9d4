using App.Vehicles;

namespace Views.Vehicles;

/// <summary>A car ploughs through a bush, a bin, a bench, a tub of flowers, a lamp and a tree.</summary>
public sealed class CrushingView : VehicleView
{
    static readonly (string Thing, float X, float Z)[] row =
    [
        ("Plants/Bush", 0, 4), ("City/Props/Bin", 0.7f, 9), ("Plants/FlowerTub", -0.5f, 13), ("City/Props/Bench", 0, 18),
        ("City/Props/Lamp", 0.4f, 24), ("Plants/Linden", 0, 33),
    ];

    SceneObject car = null!;

    public override IReadOnlyList<Step> Steps =>
    [
        Do(() =>
        {
            foreach (var (thing, x, z) in row)
                Resources.Load<SceneObject>(thing)!.Instantiate(new(x, 0, z), Quaternion.Identity);
            car = Vehicle("saloon", new(0, 0.05f, -8));
        }),
        Stand(new(9, 3.2f, -3), new(0, 0.8f, 6)), Wait(0.5f), Picture("before"),
        Do(() => car.Find<Body>()!.Velocity = new(0, 0, 17)),
        Wait(0.35f), Film("bush", frames: 6, secondsBetween: 0.12f),
        Stand(new(13, 4, 14), new(0, 1.4f, 24)), Film("lamp", frames: 6, secondsBetween: 0.25f),
        Wait(2), Stand(new(12, 5, -2), new(0, 0.5f, 18)), Picture("after"),
    ];
}
