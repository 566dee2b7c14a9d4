/*
 * Drives the player through the yard in separate runs. Put sets him down at rest before each, so
 * no speed carries over.
 */
namespace Views;

public sealed class YardView : View
{
    public override string Scene => "Yard";

    /// <summary>
    /// Hold keeps W down while "stunts" is filmed; Press releases it before the next step, so
    /// "lanterns" and "crash" show him after the key is up.
    /// </summary>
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

        Put(new(7.6f, 0.45f, -11)),
        Wait(1),
        Look(right: 0, up: 40),
        Press(Key.F, 0.3f),
        Press(Key.F, 0.1f),
        Film("balls", frames: 4, secondsBetween: 0.25f),

        Press(Key.R),
        Put(new(-7, 0.45f, -9.5f), yaw: 5),
        Wait(1.5f),
        Press(Key.W, 2),
        Picture("crash"),
    ];
}
