namespace Views.Places;

/// <summary>Around the car park in the sky, onto the tracks, and down through the clouds.</summary>
public sealed class AirTracksView : View
{
    public override string Scene => "AirTracksMinigame";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(0.5f),
        Picture("arrival"),
        Hold(Key.W),
        Wait(2.5f),
        Picture("cars"),
        Put(new(-14, 0.1f, 14)),
        Wait(4),
        Picture("loop"),
        Release(Key.W),
        PutOnFerry,
        Film("ferry", frames: 6, secondsBetween: 1),
        Put(new(40, 3, 20)),
        Film("fall", frames: 8, secondsBetween: 0.4f),
        Picture("back again"),
    ];

    static Step PutOnFerry => stage => Put(World.FindByName("Moving platform")!.Transform.Position + Vector3.UnitY * 0.1f)(stage);
}
