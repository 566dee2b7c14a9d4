namespace Engine.Animation;

/// <summary>
/// A movement of a person, written as a few poses over time.
/// <code>
/// static readonly Pose contact = new()
/// {
///     Torso = new(4, -6), LeftLeg = new(25, Knee: 5, Foot: 15), RightLeg = new(-22, Knee: 10, Foot: -25),
///     LeftArm = new(-20, 6, 10), RightArm = new(22, 6, 25),
/// };
///
/// [Asset("Clips/Walk")]
/// static AnimationClip Walk() => new PoseClip("Walk", 1.0f)
/// {
///     loop = true,
///     mirrored = true,                                   // write the left step, get the right one
///     velocity = new(0, 0, 1.5f),                        // metres a second; the feet are made to fit
///     Keys = { { 0, contact }, { 0.25f, passing } },
///     Steps = { { HumanBone.LeftFoot, 0, 0.6f } },       // on the ground, without sliding
///     Events = { { 0.1f, "LeftFootSplash" } },
/// };
/// </code>
/// Standing clips need no steps: both feet stay where they are and the legs follow the hips. Look at a clip with
/// <see cref="FilmStrip"/>. A clip for an additive layer (breathing, leaning) holds only what it adds to the pose below.
/// </summary>
public sealed class PoseClip(string name, float length) : AnimationClip(name, length)
{
    public PoseKeys Keys { get; } = [];

    /// <summary>Without any, both feet stand all the time unless <see cref="feetFree"/> is set.</summary>
    public StepList Steps { get; } = [];

    /// <summary>Keys and steps lie before 0.5; the second half repeats them with left and right exchanged.</summary>
    public bool mirrored;

    /// <summary>Jumps, falls, seats and additive clips: the legs are exactly as written.</summary>
    public bool feetFree;

    /// <summary>Carries the person on, in metres a second along the person's own axes.</summary>
    public Vector3 velocity;

    /// <summary>Somebody else carries the person on at <see cref="velocity"/>; the clip only makes the feet fit.</summary>
    public bool inPlace;

    /// <summary>Turns the person to the right, in degrees over the whole clip.</summary>
    public float turn;

    /// <summary>The person goes over the ground where the hips go: rolls, lunges, leaps.</summary>
    public bool carriedByHips;

    internal override IEnumerable<string> Parts => HumanSkeleton.BoneNames;

    private protected override ClipFrames Bake()
    {
        var path = new PosePath(this);
        var frames = new ClipFrames(ClipFrames.CountFor(Length), [.. Enumerable.Range(0, HumanSkeleton.BoneCount)], [0], []);
        var start = path.At(0).Move;
        for (var i = 0; i < frames.Count; i++)
        {
            var time = (float)i / (frames.Count - 1);
            // The end of a loop is its start.
            var pose = path.At(loop && i == frames.Count - 1 ? 0 : time);
            pose.Write(frames.TurnsOf(i));
            frames.Moves[i] = pose.Move;
            frames.Way[i] = velocity * (time * Length);
            frames.Heading[i] = turn * time;
            if (carriedByHips)
            {
                var way = Maths.Flat(pose.Move - start);
                frames.Way[i] += way;
                frames.Moves[i] -= way;
            }
        }
        if (!feetFree)
            new FootSolver(this, frames, path).Run();
        if (inPlace)
            Array.Clear(frames.Way);
        frames.Finish();
        return frames;
    }
}
