namespace App.Spawn;

/// <summary>Marks a place and a way to face there.</summary>
public class SpawnPoint : BaseBehaviour;
