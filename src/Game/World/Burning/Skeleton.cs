namespace App.Player.SkeletonEffect;

public sealed class Skeleton : Component
{
    /// <summary>Where the smouldering of the body moves to.</summary>
    public SceneObject fireParent = null!;
}
