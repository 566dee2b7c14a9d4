namespace App.Houses;

/// <summary>A piece of furniture stands there, facing the same way.</summary>
public sealed class FurnitureSpawnPoint : SpawnPoint;
