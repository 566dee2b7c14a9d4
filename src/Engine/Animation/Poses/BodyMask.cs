/*
 * Holds one flag per bone, which PoseSum.Lay asks for through Covers to decide whether a layer
 * reaches a part. The ready-made masks are built by Below from the bones at their top.
 */
namespace Engine.Animation;

/// <summary>The bones of a person that a layer moves.</summary>
[SharedAsset]
public sealed class BodyMask
{
    readonly bool[] covered = new bool[HumanSkeleton.BoneCount];

    BodyMask(IEnumerable<HumanBone> bones)
    {
        foreach (var bone in bones)
            covered[(int)bone] = true;
    }

    public static BodyMask UpperBody { get; } = Below(HumanBone.Spine);

    public static BodyMask LeftArm { get; } = Below(HumanBone.LeftShoulder);

    public static BodyMask RightArm { get; } = Below(HumanBone.RightShoulder);

    public static BodyMask Arms { get; } = Below(HumanBone.LeftShoulder, HumanBone.RightShoulder);

    /// <summary>These bones and everything that hangs on them.</summary>
    public static BodyMask Below(params HumanBone[] bones)
    {
        var found = bones.ToHashSet();
        // One pass is enough because parents come first: a bone added here is already found when
        // its children are checked.
        foreach (var bone in HumanSkeleton.ParentsFirst)
            if (found.Contains(HumanSkeleton.Parent(bone)))
                found.Add(bone);
        return new(found);
    }

    /// <summary>
    /// Parts numbered after the bones are never covered, so a masked layer leaves them alone.
    /// </summary>
    internal bool Covers(int part) => part < covered.Length && covered[part];
}
