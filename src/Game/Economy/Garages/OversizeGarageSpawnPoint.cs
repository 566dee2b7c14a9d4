namespace App.Garages;

/// <summary>Large enough for a lorry.</summary>
public sealed class OversizeGarageSpawnPoint : GarageSpawnPoint;
