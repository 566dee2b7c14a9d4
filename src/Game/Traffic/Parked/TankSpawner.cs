namespace App.Spawn;

/// <summary>Sets tanks down at some of their places.</summary>
public sealed class TankSpawner : RandomVehicleSpawner;
