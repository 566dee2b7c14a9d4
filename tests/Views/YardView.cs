namespace Views;

public sealed class YardView : View
{
    public override string Scene => "Yard";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(1),
        Picture("start"),

        // Along the west side: over the see-saw, off the orange kicker and up to the terrace.
        Put(new(-13, 0.45f, -13.2f)),
        Hold(Key.W),
        Wait(1),
        Film("stunts", frames: 9, secondsBetween: 0.25f),
        Release(Key.W),

        Put(new(15.7f, 0.45f, -12)),
        Press(Key.W, 2.5f),
        Picture("lanterns"),

        Put(new(-7.5f, 0.45f, -9)),
        Wait(2),
        Press(Key.F, 0.5f),
        Press(Key.F),
        Film("balls", frames: 4, secondsBetween: 0.4f),
    ];
}
