namespace App.Minigames.HairDressing;

/// <summary>Where customers come from or go to.</summary>
public sealed class CustomerSpawnPoint : SpawnPoint;
