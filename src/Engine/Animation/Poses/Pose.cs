using System.Runtime.InteropServices;

namespace Engine.Animation;

/// <summary>
/// How a person holds the body, in degrees that mean the same on both sides. All zero is standing at attention. Poses are
/// plain values: vary one with <c>guard with { RightArm = new(85, 5) }</c>, turn it around with <see cref="Mirrored"/>.
/// </summary>
[StructLayout(LayoutKind.Sequential)]
public record struct Pose
{
    /// <summary>The shift, three parts of the trunk, two arms and two legs.</summary>
    internal const int NumberCount = 3 + 3 * 3 + 2 * 7 + 2 * 6;

    /// <summary>Shifts the hips, in metres. While feet are planted the legs follow: -0.2 up is a crouch.</summary>
    public Vector3 Move;

    /// <summary>Turns the whole person about the hips.</summary>
    public TrunkPose Hips;

    /// <summary>Bends spine and chest, half each.</summary>
    public TrunkPose Torso;

    /// <summary>Turns neck and head, the head a little more.</summary>
    public TrunkPose Head;

    public ArmPose LeftArm;
    public ArmPose RightArm;
    public LegPose LeftLeg;
    public LegPose RightLeg;

    public ArmPose Arms
    {
        init => LeftArm = RightArm = value;
    }

    public LegPose Legs
    {
        init => LeftLeg = RightLeg = value;
    }

    /// <summary>The same pose with left and right exchanged.</summary>
    public readonly Pose Mirrored() => new()
    {
        Move = Move with { X = -Move.X },
        Hips = Hips.Mirrored(),
        Torso = Torso.Mirrored(),
        Head = Head.Mirrored(),
        LeftArm = RightArm,
        RightArm = LeftArm,
        LeftLeg = RightLeg,
        RightLeg = LeftLeg,
    };

    /// <summary>The rotations of the bones, by bone number.</summary>
    internal readonly void Write(Span<Quaternion> bones)
    {
        bones[(int)HumanBone.Hips] = Hips.Rotation(1);
        bones[(int)HumanBone.Spine] = bones[(int)HumanBone.Chest] = Torso.Rotation(0.5f);
        bones[(int)HumanBone.Neck] = Head.Rotation(0.4f);
        bones[(int)HumanBone.Head] = Head.Rotation(0.6f);
        LeftArm.Write(bones, HumanBone.LeftShoulder, -1);
        RightArm.Write(bones, HumanBone.RightShoulder, 1);
        LeftLeg.Write(bones, HumanBone.LeftUpperLeg, -1);
        RightLeg.Write(bones, HumanBone.RightUpperLeg, 1);
    }

    /// <summary>All numbers of the pose in a row, so that curves can run through them.</summary>
    internal static Span<float> Numbers(ref Pose pose) => MemoryMarshal.CreateSpan(ref pose.Move.X, NumberCount);
}
