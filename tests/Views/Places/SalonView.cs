namespace Views.Places;

public sealed class SalonView : View
{
    public override string Scene => "HairdressingSaloon";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(1),
        Picture("start"),
        Hold(Key.W),
        Wait(4),
        Release(Key.W),
        Wait(0.5f),
        Picture("mirrors"),
        Put(new(-5, 0.1f, 2.8f)),
        Wait(0.5f),
        Film("cutting", frames: 4, secondsBetween: 0.3f),
        Put(new(2.5f, 0.1f, -1)),
        Look(right: 1100, up: 0),
        Wait(1),
        Picture("street"),
    ];
}
