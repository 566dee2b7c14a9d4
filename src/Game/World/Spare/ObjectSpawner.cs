namespace App.Showpieces;

/// <summary>Marks its object for designers and does nothing.</summary>
public sealed class ObjectSpawner : Component;
