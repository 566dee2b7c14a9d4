using App.Vehicles;

namespace Views.Vehicles;

/// <summary>The hero mounts and rides everything on two wheels and less.</summary>
public sealed class RidesView : VehicleView
{
    SceneObject ride = null!;

    public override IReadOnlyList<Step> Steps =>
        [.. Jump, .. Ride("motorbike", 2.5f), .. Ride("bicycle", 4), .. Ride("gyroboard", 3), .. Ride("skateboard", 4)];

    IEnumerable<Step> Ride(string id, float seconds) =>
    [
        Do(() => ride = Vehicle(id, new(0, 0.05f, 0))), Put(new(-0.9f, 0, -0.1f), 0), Wait(0.4f),
        Beside(() => ride, new(-3.2f, 1.5f, 2.2f), new(0, 0.8f, 0)), Press(Key.E, 0.1f), Film($"{id}-on", frames: 5, secondsBetween: 0.4f),
        Wait(0.5f), Hold(Key.W), Wait(seconds), Hold(Key.D), Wait(0.5f),
        Beside(() => ride, new(-2.6f, 1.6f, 3.4f), new(0, 0.8f, 0)), Wait(0.02f), Picture(id), Release(Key.D), Release(Key.W),
        Press(Key.S, 0.8f), Wait(1), Press(Key.E, 0.1f), Wait(2.5f), Do(() => ride.Destroy()), Wait(0.1f),
    ];

    /// <summary>On the level, then up a quarter pipe and back into it.</summary>
    IEnumerable<Step> Jump =>
    [
        .. Skate(), Press(Key.Space, 0.04f), Beside(() => ride, new(-3.4f, 1.2f, 5), new(0, 1, 1.6f)),
        Film("jump", frames: 6, secondsBetween: 0.12f),
        Release(Key.W), Press(Key.S, 1.2f), Wait(1), Press(Key.E, 0.1f), Wait(2), Do(() => ride.Destroy()), Wait(0.1f),
        Do(() => Resources.Load<SceneObject>("City/Props/QuarterPipe")!.Instantiate(new(0, 0, 32), Quaternion.Identity)),
        .. Skate(), Stand(new(-8, 2.6f, 27), new(0, 2, 31.5f)), Film("pipe", frames: 16, secondsBetween: 0.15f),
        Release(Key.W), Wait(2), Press(Key.E, 0.1f), Wait(2), Do(() => ride.Destroy()), Wait(0.1f),
    ];

    IEnumerable<Step> Skate() =>
    [
        Do(() => ride = Vehicle("skateboard", new(0, 0.05f, 0))), Put(new(-0.7f, 0, -0.1f), 0), Wait(0.4f), Press(Key.E, 0.1f), Wait(2.5f),
        Hold(Key.W), Wait(3),
    ];
}
