namespace App.Spawn;

/// <summary>Which share of a category's vehicles is loaded at a time.</summary>
public sealed record BatchInfo(VehicleCategory Category, float BatchSize = 0.33f);
