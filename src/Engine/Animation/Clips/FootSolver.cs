namespace Engine.Animation;

/// <summary>
/// Makes the legs of a clip fit the ground: planted feet stay on their spot while the person moves on, and the hips sink
/// where a leg would have to be longer than it is.
/// </summary>
internal sealed class FootSolver(PoseClip clip, ClipFrames frames, PosePath path)
{
    readonly LegTrack left = new(frames, HumanBone.LeftUpperLeg);
    readonly LegTrack right = new(frames, HumanBone.RightUpperLeg);

    int Last => frames.Count - 1;

    public void Run()
    {
        PlantFeet();
        left.Swing(clip.loop);
        right.Swing(clip.loop);
        LowerHips();
        for (var i = 0; i < frames.Count; i++)
        {
            left.Apply(i);
            right.Apply(i);
        }
    }

    void PlantFeet()
    {
        var raises = Enumerable.Range(0, frames.Count).Select(i => path.At(clip.loop && i == Last ? 0 : (float)i / Last))
            .ToArray();
        var leftRaise = Array.ConvertAll(raises, pose => pose.LeftLeg.Foot);
        var rightRaise = Array.ConvertAll(raises, pose => pose.RightLeg.Foot);
        if (clip.Steps.Count == 0)
        {
            left.Plant(0, Last, leftRaise);
            right.Plant(0, Last, rightRaise);
        }
        foreach (var (foot, from, to) in clip.Steps)
        {
            Plant(foot == HumanBone.LeftFoot, from, to);
            if (clip.mirrored)
                Plant(foot != HumanBone.LeftFoot, from + 0.5f, to + 0.5f);
        }
        if (clip.loop)
        {
            left.CloseLoop();
            right.CloseLoop();
        }

        void Plant(bool isLeft, float from, float to)
        {
            // A step that lies wholly in the next round belongs to this one.
            if (clip.loop && from >= 1)
                (from, to) = (from - 1, to - 1);
            var (first, last) = ((int)MathF.Ceiling(from * Last - 0.01f), (int)MathF.Floor(to * Last + 0.01f));
            (isLeft ? left : right).Plant(first, clip.loop ? last : Math.Min(last, Last), isLeft ? leftRaise : rightRaise);
        }
    }

    void LowerHips()
    {
        var drops = new float[frames.Count];
        for (var i = 0; i < frames.Count; i++)
            drops[i] = MathF.Max(Missing(left, i), Missing(right, i));
        for (var i = 0; i < frames.Count; i++)
        {
            // The widest need nearby, then its mean, so that the hips glide and no leg is left short.
            var drop = 0f;
            for (var near = -2; near <= 2; near++)
                drop += Widest(i + near) / 5;
            var down = new Vector3(0, drop, 0);
            frames.Moves[i] -= down;
            left.Hips[i] -= down;
            right.Hips[i] -= down;
        }

        float Widest(int at) => MathF.Max(MathF.Max(drops[Inside(at - 1)], drops[Inside(at)]), MathF.Max(drops[Inside(at + 1)],
            MathF.Max(drops[Inside(at - 2)], drops[Inside(at + 2)])));
    }

    /// <summary>How far the hips have to come down for the leg to reach its foot.</summary>
    static float Missing(LegTrack leg, int frame)
    {
        var length = LegLength * LimbReach.MostStretch;
        var way = leg.Hips[frame] - leg.Ankles[frame];
        var aside = way.X * way.X + way.Z * way.Z;
        return MathF.Max(0, way.Y - MathF.Sqrt(MathF.Max(0, length * length - aside)));
    }

    static float LegLength { get; } =
        -HumanSkeleton.Offset(HumanBone.LeftLowerLeg).Y - HumanSkeleton.Offset(HumanBone.LeftFoot).Y;

    int Inside(int frame) => clip.loop ? (frame + Last * 2) % Last : Math.Clamp(frame, 0, Last);
}
