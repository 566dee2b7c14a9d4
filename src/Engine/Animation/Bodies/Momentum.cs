namespace Engine.Animation;

/// <summary>
/// The mass of a body's limbs: they gather speed instead of jumping into another pose, wherever clips and blends leave a gap. What
/// a clip does by itself stays as hard as it is, so a blow still lands with all its force.
/// </summary>
internal sealed class Momentum
{
    /// <summary>Degrees, and metres, a second squared.</summary>
    const float MostTurn = 25000, MostMove = 70;

    /// <summary>Of the way that is left, the most that goes in one frame, so that nothing arrives with a jolt.</summary>
    const float Closing = 0.6f;

    readonly Motion[] turns = new Motion[HumanSkeleton.BoneCount];
    readonly Quaternion[] poses = new Quaternion[HumanSkeleton.BoneCount];
    Motion move;
    Vector3 hips;
    long frame = -2;

    public void Carry(PoseSum pose, ReadOnlySpan<int> parts)
    {
        var goesOn = frame == Time.FrameCount - 1;
        frame = Time.FrameCount;
        foreach (var part in parts)
        {
            // Bones have the lowest numbers; what else a clip moves has no mass.
            if (part >= HumanSkeleton.BoneCount)
                break;
            var goal = Quaternion.Normalize(pose.Turns[part]);
            if (goesOn)
                goal = Quaternion.Slerp(poses[part], goal, turns[part].Go(Maths.Angle(poses[part], goal), MostTurn));
            pose.Turns[part] = poses[part] = goal;
        }
        if (goesOn)
            pose.Moves[0] = Vector3.Lerp(hips, pose.Moves[0], move.Go(Vector3.Distance(hips, pose.Moves[0]), MostMove));
        hips = pose.Moves[0];
    }

    /// <summary>How fast one thing goes, and whether it has yet to catch up with its clip.</summary>
    struct Motion
    {
        float speed;
        bool isBehind;

        /// <summary>The share of the way that it covers in this frame.</summary>
        public float Go(float way, float mostGain)
        {
            var (time, gain) = (Time.Delta, mostGain * Time.Delta);
            // Once behind it has gathered speed: measured by that, it would jump the last bit.
            isBehind = isBehind ? way > gain * time : way > (speed + gain) * time;
            var step = isBehind ? MathF.Min((speed + gain) * time, way * Closing) : way;
            speed = step / time;
            return isBehind ? step / way : 1;
        }
    }
}
