/*
 * Tours the square in one go: a walk and a running jump, the musician, the railway, the board,
 * some painting, the ice cream and the panel. All stops share one world, so each begins with what
 * the last one left, including the direction of view.
 */
namespace Views.TownSquare;

public sealed class SquareView : View
{
    public override string Scene => "Square";

    /// <summary>
    /// Shift joins W while it is still held, so the jump is taken at a run. Both are released
    /// before the first Put, or the hero would walk away from the spot where he is placed. The
    /// second Tab takes back the first.
    /// </summary>
    public override IReadOnlyList<Step> Steps =>
    [
        Wait(1),
        Picture("start"),

        Hold(Key.W),
        Film("walk", frames: 4, secondsBetween: 0.2f),
        Hold(Key.LeftShift),
        Wait(0.2f),
        Press(Key.Space),
        Film("jump", frames: 9, secondsBetween: 0.12f),
        Release(Key.LeftShift),
        Release(Key.W),

        Put(new(12, 0.1f, 4.5f)),
        Look(right: 300, up: 0),
        Wait(1),
        Picture("musician"),
        Film("strumming", frames: 4, secondsBetween: 0.15f),

        Put(new(-14, 0.1f, -4.5f)),
        Look(right: 800, up: -40),
        Wait(1),
        Picture("railway"),

        Put(new(8.5f, 0.1f, -12)),
        Wait(0.5f),
        Picture("board"),

        Put(new(-1.3f, 1.3f, 16.5f)),
        Look(right: 1125, up: 60),
        Wait(0.5f),
        Press(Key.B, 0.3f),
        Look(right: 60, up: 20),
        Press(Key.B, 0.3f),
        Look(right: 50, up: -50),
        Press(Key.B),
        Film("paint", frames: 4, secondsBetween: 0.2f),

        Put(new(17, 0.1f, -12)),
        Look(right: -300, up: 0),
        Wait(0.5f),
        Picture("icecream"),
        Press(Key.Tab),
        Wait(0.5f),
        Picture("panel"),
        Press(Key.Tab),
        Wait(0.2f),
    ];
}
