using System.Collections.Immutable;

namespace Engine.Animation;

/// <summary>
/// The one skeleton that every person shares: 1.8 m tall, soles on y 0, looking along z.
/// <para>
/// The neutral pose is standing at attention with hanging arms. In it no bone is turned: every bone's axes are the person's
/// own (x right, y up, z forward), limbs run down along -y, the spine up along +y, the toes forward along +z, the palms face
/// the thighs. A rotation of a bone is therefore what it looks like, and "none" is neutral.
/// </para>
/// </summary>
public static class HumanSkeleton
{
    public const int BoneCount = 21;
    public const float Height = 1.8f;

    /// <summary>How high the ankle sits above the sole.</summary>
    public const float AnkleHeight = 0.08f;

    static readonly HumanBone[] parents = new HumanBone[BoneCount];
    static readonly Vector3[] joints = new Vector3[BoneCount];

    static HumanSkeleton()
    {
        Bone(HumanBone.Hips, HumanBone.Hips, 0, 0.96f, 0);
        Bone(HumanBone.Spine, HumanBone.Hips, 0, 1.07f, 0);
        Bone(HumanBone.Chest, HumanBone.Spine, 0, 1.22f, 0);
        Bone(HumanBone.Neck, HumanBone.Chest, 0, 1.48f, -0.01f);
        Bone(HumanBone.Head, HumanBone.Neck, 0, 1.56f, 0.005f);
        Pair(HumanBone.LeftShoulder, HumanBone.Chest, 0.04f, 1.425f, 0);
        Pair(HumanBone.LeftUpperArm, HumanBone.LeftShoulder, 0.185f, 1.425f, 0);
        Pair(HumanBone.LeftLowerArm, HumanBone.LeftUpperArm, 0.185f, 1.14f, 0);
        Pair(HumanBone.LeftHand, HumanBone.LeftLowerArm, 0.185f, 0.88f, 0);
        Pair(HumanBone.LeftUpperLeg, HumanBone.Hips, 0.095f, 0.92f, 0);
        Pair(HumanBone.LeftLowerLeg, HumanBone.LeftUpperLeg, 0.095f, 0.5f, 0);
        Pair(HumanBone.LeftFoot, HumanBone.LeftLowerLeg, 0.095f, AnkleHeight, 0);
        Pair(HumanBone.LeftToes, HumanBone.LeftFoot, 0.095f, 0.025f, 0.135f);
    }

    /// <summary>Every bone after the one it hangs on.</summary>
    public static ImmutableArray<HumanBone> ParentsFirst { get; } =
    [
        HumanBone.Hips, HumanBone.Spine, HumanBone.Chest, HumanBone.Neck, HumanBone.Head,
        HumanBone.LeftShoulder, HumanBone.LeftUpperArm, HumanBone.LeftLowerArm, HumanBone.LeftHand,
        HumanBone.RightShoulder, HumanBone.RightUpperArm, HumanBone.RightLowerArm, HumanBone.RightHand,
        HumanBone.LeftUpperLeg, HumanBone.LeftLowerLeg, HumanBone.LeftFoot, HumanBone.LeftToes,
        HumanBone.RightUpperLeg, HumanBone.RightLowerLeg, HumanBone.RightFoot, HumanBone.RightToes,
    ];

    /// <summary>The names of the bone objects, by bone number.</summary>
    public static string[] BoneNames { get; } = Enum.GetNames<HumanBone>();

    /// <summary>The hips answer themselves.</summary>
    public static HumanBone Parent(HumanBone bone) => parents[(int)bone];

    /// <summary>Where the joint is in the neutral pose, from the point between the soles.</summary>
    public static Vector3 Joint(HumanBone bone) => joints[(int)bone];

    /// <summary>Where the joint is, seen from the bone above. The same in every pose.</summary>
    public static Vector3 Offset(HumanBone bone) =>
        bone == HumanBone.Hips ? joints[0] : joints[(int)bone] - joints[(int)Parent(bone)];

    /// <summary>The other side's bone; a bone in the middle answers itself.</summary>
    public static HumanBone Mirror(HumanBone bone) => bone switch
    {
        HumanBone.Hips or HumanBone.Spine or HumanBone.Chest or HumanBone.Neck or HumanBone.Head => bone,
        _ => IsLeft(bone) ? bone + 1 : bone - 1,
    };

    public static bool IsLeft(HumanBone bone) => BoneNames[(int)bone].StartsWith("Left", StringComparison.Ordinal);

    /// <summary>
    /// The bones as objects in the neutral pose, hips first. Put them below the character; weapons, bodies and effects
    /// hang on them like on any object.
    /// </summary>
    public static SceneObject Build()
    {
        var bones = new SceneObject[BoneCount];
        foreach (var bone in ParentsFirst)
        {
            bones[(int)bone] = new SceneObject(BoneNames[(int)bone]) { Transform = { LocalPosition = Offset(bone) } };
            if (bone != HumanBone.Hips)
                bones[(int)parents[(int)bone]].Children.Add(bones[(int)bone]);
        }
        return bones[0];
    }

    /// <summary>The bones found below an object, by bone number: what a skinned mesh hangs on.</summary>
    public static SceneObject[] BonesBelow(SceneObject root)
    {
        var hips = FindHips(root).OrNull() ?? throw new ArgumentException($"'{root.Name}' has no skeleton.");
        return [.. BoneNames.Select(name => Named(hips, name, activeOnly: false).OrNull()
            ?? throw new ArgumentException($"'{root.Name}' has no bone {name}."))];
    }

    /// <summary>A hidden skeleton makes room for the one that replaces it.</summary>
    internal static SceneObject? FindHips(SceneObject root) =>
        Named(root, nameof(HumanBone.Hips), activeOnly: true).OrNull() ?? Named(root, nameof(HumanBone.Hips), activeOnly: false);

    static SceneObject? Named(SceneObject at, string name, bool activeOnly)
    {
        if (at.Name == name)
            return at;
        foreach (var child in at.Children)
            if ((child.Active || !activeOnly) && Named(child, name, activeOnly).OrNull() is { } found)
                return found;
        return null;
    }

    static void Pair(HumanBone left, HumanBone parent, float x, float y, float z)
    {
        Bone(left, parent, -x, y, z);
        Bone(left + 1, Mirror(parent), x, y, z);
    }

    static void Bone(HumanBone bone, HumanBone parent, float x, float y, float z)
    {
        parents[(int)bone] = parent;
        joints[(int)bone] = new(x, y, z);
    }
}
