namespace App.Player.SkeletonEffect;

/// <summary>What is left of somebody whom fire has eaten; it falls as he fell.</summary>
public sealed class Skeleton : Component
{
    /// <summary>Where the smouldering of the body moves to.</summary>
    public SceneObject fireParent = null!;

    SceneObject[]? bones;

    /// <summary>Takes over the pose of a body, and how fast its parts move.</summary>
    public void Copy(Animator body, SkeletonMappingItem[] items)
    {
        bones ??= HumanSkeleton.BonesBelow(Object);
        foreach (var item in items)
        {
            var (from, to) = (body.GetBone(item.bone), bones[(int)item.bone]);
            if (!from.Exists())
                continue;
            to.Transform.SetPose(from.Position, from.Rotation * item.difference);
            if (from.TryFind(out Body? flesh) && to.TryFind(out Body? bone))
                bone.Velocity = flesh.Velocity;
        }
    }
}
