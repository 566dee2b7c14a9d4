/*
 * Pairs a spawn point, which may be null, with a label for its purpose. A subclass supplies the
 * label through GetSpawnPointDefinition, so it is fixed by the class and not set in a field.
 */
namespace App.Spawn;

/// <summary>Says what a spot is for at which the player can arrive.</summary>
public abstract class PlayerSpawnPointProviderBase : Component
{
    public SpawnPoint? spawnPoint;

    public SpawnPoint? SpawnPoint => spawnPoint;

    public SpawnPointDefinition SpawnPointDefinition => GetSpawnPointDefinition();

    protected abstract SpawnPointDefinition GetSpawnPointDefinition();
}

public sealed class ReturnHairDressingPlayerSpawnPointProvider : PlayerSpawnPointProviderBase
{
    protected override SpawnPointDefinition GetSpawnPointDefinition() => SpawnPointDefinition.ReturnFromHairDressingMiniGame;
}

public enum SpawnPointDefinition
{
    Default = 0,
    ReturnFromHairDressingMiniGame = 1,
}
