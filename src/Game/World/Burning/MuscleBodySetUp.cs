namespace App.Player.SkeletonEffect;

/// <summary>A body that can take the place of a person's own.</summary>
public sealed class MuscleBodySetUp : Component
{
    /// <summary>What is seen of it.</summary>
    public SceneObject? meshRendererGO;
}
