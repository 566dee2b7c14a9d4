namespace App.Vehicles;

/// <summary>The sound of an engine, by its revs.</summary>
public sealed class CarAudio : Component; // open
