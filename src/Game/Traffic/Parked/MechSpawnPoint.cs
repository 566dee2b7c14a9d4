namespace App.Spawn;

/// <summary>A place at which a mech may stand.</summary>
public sealed class MechSpawnPoint : RandomVehicleSpawnPoint;
