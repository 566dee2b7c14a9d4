namespace Views.Places;

/// <summary>Around the car park in the sky, onto the first track, and down through the clouds.</summary>
public sealed class AirTracksView : View
{
    public override string Scene => "AirTracksMinigame";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(0.5f),
        Picture("arrival"),
        Hold(Key.W),
        Wait(3),
        Picture("cars"),
        Put(new(-14, 0.1f, 14)),
        Wait(4),
        Picture("loop"),
        Release(Key.W),
        Put(new(14, 14.2f, 92), yaw: 20),
        Wait(0.5f),
        Picture("spiral"),
        Put(new(40, 3, 20), yaw: 0),
        Film("fall", frames: 8, secondsBetween: 0.4f),
        Picture("back again"),
    ];
}
