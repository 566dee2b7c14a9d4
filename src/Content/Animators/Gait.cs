using Content.Clips;

namespace Content.Animators;

/// <summary>How somebody stands and moves on foot.</summary>
/// <param name="RunsFrom">How far the stick has to be pushed to run at full speed.</param>
/// <param name="Vigour">How much faster than others he gets up from the ground.</param>
sealed record Gait(Motion Stand, Motion Walk, Motion Run, Motion Sprint, float RunsFrom = 1, float Vigour = 1)
{
    /// <summary>Whoever hurries to somebody is hardly slower than one who flees.</summary>
    public static Gait Relaxed => new(Idling.Idle, Walking.Walk, Walking.Run, Walking.Sprint, RunsFrom: 0.75f);

    public static Gait Heroic => new(Idling.HeroIdle, Walking.Walk, Walking.HeroRun, Walking.Sprint, Vigour: 1.9f);

    /// <summary>Forward is the stick: half is a walk, 1 a run, 2 a sprint. Turn is the way still to turn, in radians.</summary>
    public Motion Moving(Motion stand) => new Blend("Forward")
    {
        { 0, new Blend("Turn") { { -1.2f, Turning.Left }, { -0.25f, stand }, { 0.25f, stand }, { 1.2f, Turning.Right } } },
        { 0.07f, Walking.Creep },
        { 0.2f, Walking.Amble },
        { 0.5f, Walk },
        { RunsFrom, Run },
        { 1.01f, Run },
        { 2, Sprint },
    };

    /// <summary>Eyes and weapon stay ahead while the feet go anywhere, with a sprint twice as fast.</summary>
    public static Motion Strafing { get; } =
        new Blend("Forward") { { 1, Clips.Strafing.Anywhere("Strafe", 1) }, { 2, Clips.Strafing.Anywhere("Dodge", 2) } };
}
