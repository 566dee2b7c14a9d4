namespace App.Spawn;

/// <summary>Keeps a changing choice of vehicle templates loaded, as many as the device can hold.</summary>
public sealed class VehiclesLoader : Component;
