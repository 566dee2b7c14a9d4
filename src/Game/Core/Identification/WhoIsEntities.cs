/*
 * Describes each kind by its root tag and, where given, the tag of its child colliders. WhoIs
 * matches against these definitions and WhoIsMasks groups the same objects, so a kind must come
 * from the same instance to compare equal.
 */
namespace App.Core;

/// <summary>The kinds of things that can be told apart.</summary>
public sealed class WhoIsEntities
{
    public WhoIsItemDefinition Player { get; } = new(Tags.Player);
    public WhoIsItemDefinition Enemy { get; } = new(Tags.Enemy);
    /// <summary>
    /// Shares the root tag of Player but also accepts limbs: a collider tagged RagdollPart below a
    /// Player object leads up to that object, which the plain Player definition would not find.
    /// </summary>
    public WhoIsItemDefinition RagdollablePlayer { get; } = new(Tags.Player, Tags.RagdollPart);
    public WhoIsItemDefinition RagdollableEnemy { get; } = new(Tags.Enemy, Tags.RagdollPart);
    public WhoIsItemDefinition RagdollPart { get; } = new(Tags.RagdollPart);
    public WhoIsItemDefinition Vehicle { get; } = new(Tags.Vehicle, Tags.VehicleCollider);
    public WhoIsItemDefinition FallenVehiclePart { get; } = new(Tags.FallenVehiclePart);
    /// <summary>
    /// A collider on the top object does not count, only one tagged GyroboardCollider below it.
    /// ResolveGameObject still matches the root tag.
    /// </summary>
    public WhoIsItemDefinition Gyroboard { get; } = new(Tags.Gyroboard, Tags.GyroboardCollider, hasColliderOnRoot: false);
    public WhoIsItemDefinition Bicycle { get; } = new(Tags.Bicycle, Tags.BicycleCollider, hasColliderOnRoot: false);
    public WhoIsItemDefinition Skateboard { get; } = new(Tags.Skateboard, Tags.SkateboardCollider, hasColliderOnRoot: false);
    public WhoIsItemDefinition Breakable { get; } = new(Tags.Breakable);
    public WhoIsItemDefinition Dog { get; } = new(Tags.Dog);
    public WhoIsItemDefinition Boss { get; } = new(Tags.Boss);
    public WhoIsItemDefinition DestroyableVegetation { get; } = new(Tags.DestroyableVegetation);
    public WhoIsItemDefinition Foliage { get; } = new(Tags.Foliage);

    /// <summary>The surface, not the volume.</summary>
    public WhoIsItemDefinition Water { get; } = new(Tags.WaterSplash);
    public WhoIsItemDefinition UnderwaterBlocker { get; } = new(Tags.UnderwaterBlocker);
    public WhoIsItemDefinition Grass { get; } = new(Tags.Grass);
    public WhoIsItemDefinition Bullet { get; } = new(Tags.Bullet);
}
