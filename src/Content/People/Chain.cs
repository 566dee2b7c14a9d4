namespace Content.People;

/// <summary>
/// A row of bones along which a tube of rings is bent. Rings are written in the space of the home bone and shared out between
/// the bones around each joint.
/// </summary>
sealed record Chain(HumanBone Home, float Softness, params (HumanBone Bone, float From)[] Bones)
{
    /// <summary>From the hips up; heights count from the ground.</summary>
    public static readonly Chain Trunk = new(HumanBone.Hips, 0.07f,
        (HumanBone.Hips, 0), (HumanBone.Spine, Height(HumanBone.Spine)), (HumanBone.Chest, Height(HumanBone.Chest)),
        (HumanBone.Neck, Height(HumanBone.Neck)), (HumanBone.Head, Height(HumanBone.Head)));

    /// <summary>Hangs from the shoulder joint at height 0 down.</summary>
    public static readonly Chain LeftArm = Limb(HumanBone.LeftUpperArm, HumanBone.LeftLowerArm, HumanBone.LeftHand);

    /// <summary>Hangs from the hip joint at height 0 down.</summary>
    public static readonly Chain LeftLeg = Limb(HumanBone.LeftUpperLeg, HumanBone.LeftLowerLeg, HumanBone.LeftFoot);

    /// <summary>The same limb on the right.</summary>
    public Chain Mirrored() => this with
    {
        Home = HumanSkeleton.Mirror(Home),
        Bones = [.. Bones.Select(part => (HumanSkeleton.Mirror(part.Bone), part.From))],
    };

    public Matrix4x4 Space => Home == HumanBone.Hips ? Matrix4x4.Identity : HumanSkeleton.BindMatrix(Home);

    public BoneWeight WeightAt(float y)
    {
        for (var i = 1; i < Bones.Length; i++)
        {
            var beyond = (y - Bones[i].From) * MathF.Sign(Bones[^1].From);
            if (beyond < Softness)
                return beyond < -Softness
                    ? new((int)Bones[i - 1].Bone)
                    : new((int)Bones[i - 1].Bone, (int)Bones[i].Bone, Maths.SmoothStep((beyond / Softness + 1) / 2));
        }
        return new((int)Bones[^1].Bone);
    }

    static float Height(HumanBone bone) => HumanSkeleton.Joint(bone).Y;

    static Chain Limb(HumanBone upper, HumanBone lower, HumanBone end) => new(upper, 0.045f,
        (upper, 0), (lower, Height(lower) - Height(upper)), (end, Height(end) - Height(upper)));
}
