/*
 * Films a walk under held keys: W is never released, so the jump, the part with LeftShift and the
 * last 18 seconds all happen on the move.
 */
namespace Views.Boot;

/// <summary>The first steps in the city.</summary>
public sealed class StrollView : View
{
    public override string Scene => "SmallCity (Simple)";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(0.5f),
        Picture("start"),
        Hold(Key.W),
        Wait(1.2f),
        Film("steps", frames: 6, secondsBetween: 0.12f),
        Press(Key.Space),
        Film("jump", frames: 6, secondsBetween: 0.14f),
        Hold(Key.LeftShift),
        Wait(18),
        Picture("later"),
    ];
}
