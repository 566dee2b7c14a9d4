namespace Content.Clips;

/// <summary>How movements begin and end that lead from or to standing.</summary>
static class Stance
{
    public static readonly Pose Relaxed = new() { Torso = new(2), Legs = new(1, 4, 2, 0, 10), Arms = new(2, 9, 15) };
}
