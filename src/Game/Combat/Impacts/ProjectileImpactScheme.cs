/*
 * Holds the prefabs among which ImpactTemplateHelper chooses by what was hit; a chosen slot that
 * is null leaves the hit without a template.
 */
namespace App.Weapons;

/// <summary>What a hit looks like, by surface.</summary>
public sealed class ProjectileImpactScheme : Asset
{
    public SceneObject? concreteImpactPrefab;
    public SceneObject? metalImpactPrefab;
    public SceneObject? bloodImpactPrefab;
    public SceneObject? foliageImpactPrefab;
    public SceneObject? glassImpactPrefab;
    public SceneObject? glassImpactFxPrefab;
    public SceneObject? waterImpactPrefab;
    public SceneObject? dirtImpactPrefab;
}
