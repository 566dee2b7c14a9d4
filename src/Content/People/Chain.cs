namespace Content.People;

/// <summary>
/// A row of bones along which a tube of rings is bent. Rings are written in the space of the home bone and shared out between
/// the bones around each joint.
/// </summary>
/// <param name="Bones">Each with the height at which it takes over, and how far around it both bones pull.</param>
sealed record Chain(HumanBone Home, params (HumanBone Bone, float From, float Softness)[] Bones)
{
    /// <summary>Above it, cloth follows the hips.</summary>
    const float HipLine = 0.97f;

    /// <summary>From the hips up; heights count from the ground.</summary>
    public static readonly Chain Trunk = new(HumanBone.Hips,
        (HumanBone.Hips, 0, 0), (HumanBone.Spine, Height(HumanBone.Spine), 0.07f),
        (HumanBone.Chest, Height(HumanBone.Chest), 0.07f),
        (HumanBone.Neck, Height(HumanBone.Neck), 0.04f), (HumanBone.Head, Height(HumanBone.Head), 0.03f)) { Sides = 10 };

    /// <summary>A shirt that hangs over trousers: its end gives way to the thighs.</summary>
    public static readonly Chain Hem = Trunk with { Legs = 0.5f };

    /// <summary>Cloth around both legs.</summary>
    public static readonly Chain Skirt = Trunk with { Legs = 1 };

    /// <summary>In the space of the head.</summary>
    public static readonly Chain Head = new(HumanBone.Head, (HumanBone.Head, 0, 0)) { Sides = 12 };

    public static readonly Chain HairTail = Head with { Sides = 6 };

    /// <summary>Hangs from the shoulder joint at height 0 down; its beginning stays with the shoulder.</summary>
    public static readonly Chain LeftArm = new(HumanBone.LeftUpperArm,
        (HumanBone.LeftShoulder, 1, 0), (HumanBone.LeftUpperArm, -0.046f, 0.016f), (HumanBone.LeftLowerArm, -0.285f, 0.045f),
        (HumanBone.LeftHand, -0.545f, 0.02f));

    /// <summary>Hangs from the hip joint at height 0 down; its beginning stays with the hips.</summary>
    public static readonly Chain LeftLeg = new(HumanBone.LeftUpperLeg,
        (HumanBone.Hips, 1, 0), (HumanBone.LeftUpperLeg, 0, 0.06f), (HumanBone.LeftLowerLeg, -0.42f, 0.055f),
        (HumanBone.LeftFoot, -0.84f, 0.03f)) { Sides = 7 };

    /// <summary>Runs from the heel to the toes as if it hung: ahead is down, and up is forward.</summary>
    public static readonly Chain LeftFoot = new(HumanBone.LeftFoot, (HumanBone.LeftFoot, 1, 0),
        (HumanBone.LeftToes, -0.125f, 0.03f))
    {
        Lying = true,
    };

    public static readonly Chain LeftHand = new(HumanBone.LeftHand, (HumanBone.LeftHand, 0, 0));

    public static readonly Chain LeftThumb = LeftHand with { Sides = 4 };

    /// <summary>How many corners its rings have.</summary>
    public int Sides { get; init; } = 6;

    public bool Lying { get; init; }

    /// <summary>How far the legs carry along what lies below the hips.</summary>
    public float Legs { get; init; }

    /// <summary>The same limb on the right.</summary>
    public Chain Mirrored() => this with
    {
        Home = HumanSkeleton.Mirror(Home),
        Bones = [.. Bones.Select(part => part with { Bone = HumanSkeleton.Mirror(part.Bone) })],
    };

    /// <summary>From the rings into the standing person.</summary>
    public Matrix4x4 Space => Matrix4x4.CreateFromQuaternion(Maths.Euler(Lying ? -90 : 0, 0))
        * Matrix4x4.CreateTranslation(Home == HumanBone.Hips ? Vector3.Zero : HumanSkeleton.Joint(Home));

    /// <summary>Bends best where a ring stands at a joint.</summary>
    public bool HasJointAt(float y) => Array.Exists(Bones, part => MathF.Abs(part.From - y) < 0.01f);

    /// <param name="x">To the right of the middle.</param>
    /// <param name="z">Ahead of it.</param>
    public BoneWeight WeightAt(float y, float x = 0, float z = 0)
    {
        if (Legs > 0 && y < HipLine)
            return BetweenLegs(x, z, Legs * MathF.Min((HipLine - y) / 0.12f, 1));
        var direction = Bones.Length > 1 && Bones[^1].From < Bones[0].From ? -1 : 1;
        for (var i = 1; i < Bones.Length; i++)
        {
            var beyond = (y - Bones[i].From) * direction;
            var softness = Bones[i].Softness;
            if (beyond < softness)
                return beyond < -softness
                    ? new((int)Bones[i - 1].Bone)
                    : new((int)Bones[i - 1].Bone, (int)Bones[i].Bone, Maths.SmoothStep((beyond / softness + 1) / 2));
        }
        return new((int)Bones[^1].Bone);
    }

    /// <summary>A skirt goes with both legs. The end of a shirt gives way ahead and stays where it is behind.</summary>
    static BoneWeight BetweenLegs(float x, float z, float share)
    {
        if (share >= 1)
            return new((int)HumanBone.LeftUpperLeg, (int)HumanBone.RightUpperLeg, Maths.SmoothStep(x / 0.24f + 0.5f));
        var leg = x < 0 ? HumanBone.LeftUpperLeg : HumanBone.RightUpperLeg;
        return new((int)HumanBone.Hips, (int)leg, z < -0.02f ? 0 : share * MathF.Min(MathF.Abs(x) / 0.08f, 1));
    }

    static float Height(HumanBone bone) => HumanSkeleton.Joint(bone).Y;
}
