namespace App.Player.SkeletonEffect;

/// <summary>The skeletons for each way to die, and how they take over the pose of a body.</summary>
public sealed class SkeletonMappingAsset : Asset
{
    public SceneObject? skeletonPrefab, burnedSkeletonPrefab, greenSkeletonPrefab, electrifiedSkeletonPrefab;
    public SceneObject? skeletonFirePrefab, greenSkeletonFirePrefab;
    public SkeletonMappingItem[] items = [];
}
