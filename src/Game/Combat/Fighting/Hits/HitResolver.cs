namespace App.Fighting;

/// <summary>Knows the reaction to every strike; one a scene.</summary>
public sealed class HitResolver : Component
{
    public FightMovementDefinitions? definitions;

    public FightMovementDefinition? ResolveHit(FightHitDefinition hit, Transform aggressor, Transform victim) => null; // open

    public FightMovementDefinition? ResolveCustomMovementDefinition(string id) =>
        definitions?.customHitDefinitions.Find(movement => movement.tid == id);
}
