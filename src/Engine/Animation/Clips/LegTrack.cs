namespace Engine.Animation;

/// <summary>
/// The way of one foot through a clip, in the space of the person: as the poses have it, then as the ground wants it.
/// </summary>
internal sealed class LegTrack
{
    static readonly Vector3 heel = new(0, -HumanSkeleton.AnkleHeight, -0.06f);

    /// <summary>The joint of the toes, which the sole keeps above the ground at any slope of the foot.</summary>
    static readonly Vector3 ball = HumanSkeleton.Offset(HumanBone.LeftToes);
    static readonly float sole = HumanSkeleton.AnkleHeight + ball.Y;

    /// <summary>From the ball of the foot to the tip of the shoe.</summary>
    const float ToesLength = 0.09f;

    /// <summary>Frames of a swing that the clip does not show whole.</summary>
    const int OpenSwing = 20;

    readonly ClipFrames frames;
    readonly HumanBone upperLeg;
    readonly bool[] planted;

    /// <summary>How far each frame is under the rule of the ground, 0 to 1.</summary>
    readonly float[] grounded;

    public readonly Vector3[] Hips, Ankles;
    public readonly Quaternion[] Feet;

    public LegTrack(ClipFrames frames, HumanBone upperLeg)
    {
        this.frames = frames;
        this.upperLeg = upperLeg;
        planted = new bool[frames.Count];
        grounded = new float[frames.Count];
        Hips = new Vector3[frames.Count];
        Ankles = new Vector3[frames.Count];
        Feet = new Quaternion[frames.Count];
        for (var i = 0; i < frames.Count; i++)
            FollowPose(i);
    }

    HumanBone LowerLeg => upperLeg + 2;
    HumanBone Foot => upperLeg + 4;
    HumanBone Toes => upperLeg + (HumanBone.LeftToes - HumanBone.LeftUpperLeg);

    /// <summary>
    /// Keeps the foot on one spot of the ground from one frame to another; in a loop the last may lie beyond its end.
    /// </summary>
    /// <param name="raise">How far the toes are raised against the ground in each frame, in degrees.</param>
    public void Plant(int from, int to, float[] raise)
    {
        var (spot, ahead) = (Vector3.Zero, Vector3.Zero);
        for (var i = from; i <= to; i++)
        {
            var (way, heading) = Root(i);
            var turn = Maths.Euler(0, heading);
            var forward = Maths.SafeNormalize(Maths.Flat(Vector3.Transform(Vector3.UnitZ, Feet[Inside(i)])));
            spot += way + Vector3.Transform(Ankles[Inside(i)] + forward * ball.Z, turn);
            ahead += Vector3.Transform(forward, turn);
        }
        spot = Maths.Flat(spot / (to - from + 1));
        var direction = Maths.LookRotation(ahead);
        for (var i = from; i <= to; i++)
        {
            var (way, heading) = Root(i);
            var back = Maths.Euler(0, -heading);
            Stand(Inside(i), Maths.Flat(Vector3.Transform(spot - way, back)), back * direction, raise[Inside(i)]);
        }
    }

    /// <summary>The end of a loop is its start.</summary>
    public void CloseLoop()
    {
        var (from, to) = planted[0] ? (0, frames.Count - 1) : (frames.Count - 1, 0);
        (Ankles[to], Feet[to], planted[to], grounded[to]) = (Ankles[from], Feet[from], planted[from], grounded[from]);
    }

    /// <summary>In the air the foot leaves one spot and comes to the next without a jump, and stays above the ground.</summary>
    public void Swing(bool loop)
    {
        var shifts = new (Vector3 Move, Quaternion Turn)[frames.Count];
        for (var i = 0; i < frames.Count; i++)
            if (planted[i])
            {
                var (ankle, foot) = (Ankles[i], Feet[i]);
                FollowPose(i);
                shifts[i] = (ankle - Ankles[i], foot * Quaternion.Conjugate(Feet[i]));
                (Ankles[i], Feet[i]) = (ankle, foot);
            }
        for (var i = 0; i < frames.Count; i++)
            if (!planted[i])
            {
                var (before, after) = (Distance(i, -1, loop), Distance(i, 1, loop));
                var (near, away) = before <= after ? (i - before, before) : (i + after, after);
                if (away == int.MaxValue)
                    continue;
                var swing = before == int.MaxValue || after == int.MaxValue ? OpenSwing : before + after;
                var share = Maths.SmoothStep(1 - away * 2f / swing);
                grounded[i] = share;
                var (move, turn) = shifts[Inside(near)];
                Ankles[i] += move * share;
                Feet[i] = Quaternion.Slerp(Quaternion.Identity, turn, share) * Feet[i];
                Ankles[i].Y = MathF.Max(Ankles[i].Y, HeightOver(Feet[i]));
            }
    }

    /// <summary>Turns the bones of the leg so that the foot is where the track has it.</summary>
    public void Apply(int frame)
    {
        var bones = frames.TurnsOf(frame);
        var hips = bones[(int)HumanBone.Hips];
        var (upper, lower) = LimbReach.Solve(Hips[frame], hips * bones[(int)upperLeg],
            HumanSkeleton.Offset(LowerLeg), HumanSkeleton.Offset(Foot), 1, Ankles[frame]);
        bones[(int)upperLeg] = Quaternion.Conjugate(hips) * upper;
        bones[(int)LowerLeg] = lower;
        bones[(int)Foot] = Quaternion.Conjugate(upper * lower) * Feet[frame];
        bones[(int)Toes] = Quaternion.Slerp(bones[(int)Toes], FlatToes(Feet[frame]), MathF.Max(grounded[frame], Pressed(frame)));
    }

    /// <summary>How much the ground bends the toes of a foot that is lifted or put down: wholly when it stands on its ball.</summary>
    float Pressed(int frame) =>
        1 - Math.Clamp((Ankles[frame].Y + Vector3.Transform(ball, Feet[frame]).Y - sole) / ToesLength, 0, 1);

    void FollowPose(int frame)
    {
        var bones = frames.TurnsOf(frame);
        var hips = bones[(int)HumanBone.Hips];
        var upper = hips * bones[(int)upperLeg];
        var lower = upper * bones[(int)LowerLeg];
        Hips[frame] = HumanSkeleton.Joint(HumanBone.Hips) + frames.Moves[frame]
                                                          + Vector3.Transform(HumanSkeleton.Offset(upperLeg), hips);
        Ankles[frame] = Hips[frame] + Vector3.Transform(HumanSkeleton.Offset(LowerLeg), upper)
                                    + Vector3.Transform(HumanSkeleton.Offset(Foot), lower);
        Feet[frame] = lower * bones[(int)Foot];
    }

    /// <summary>Raised toes rest on the heel, a raised heel on the ball of the foot.</summary>
    void Stand(int frame, Vector3 spot, Quaternion direction, float raise)
    {
        var foot = direction * Maths.Euler(-raise, 0);
        var (rest, height) = raise > 0 ? (heel, 0) : (ball, sole);
        var ground = spot + Vector3.Transform(Maths.Flat(rest - ball), direction) + Vector3.UnitY * height;
        Ankles[frame] = ground - Vector3.Transform(rest, foot);
        Feet[frame] = foot;
        planted[frame] = true;
        grounded[frame] = 1;
    }

    int Distance(int frame, int step, bool loop)
    {
        for (var away = 1; away < frames.Count; away++)
        {
            var at = frame + away * step;
            if (!loop && (at < 0 || at >= frames.Count))
                break;
            if (planted[Inside(at)])
                return away;
        }
        return int.MaxValue;
    }

    /// <summary>The last frame of a loop is the first one again.</summary>
    int Inside(int frame) => frame >= 0 && frame < frames.Count ? frame : (frame + frames.Count - 1) % (frames.Count - 1);

    (Vector3 Way, float Heading) Root(int frame)
    {
        var (way, heading) = (frames.Way[Inside(frame)], frames.Heading[Inside(frame)]);
        return frame < frames.Count
            ? (way, heading)
            : (frames.Way[^1] + Vector3.Transform(way, Maths.Euler(0, frames.Heading[^1])), frames.Heading[^1] + heading);
    }

    static float HeightOver(Quaternion foot) =>
        -MathF.Min(Vector3.Transform(heel, foot).Y, Vector3.Transform(ball, foot).Y - sole);

    static Quaternion FlatToes(Quaternion foot)
    {
        var slope = Vector3.Transform(Vector3.UnitZ, foot).Y;
        return slope < 0
            ? Quaternion.CreateFromAxisAngle(Vector3.UnitX, -MathF.Asin(Math.Clamp(-slope, 0, 1))) : Quaternion.Identity;
    }
}
