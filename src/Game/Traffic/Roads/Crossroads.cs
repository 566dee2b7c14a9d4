namespace App.Traffic;

/// <summary>Marks the object that holds a crossing's connectors and lanes.</summary>
public sealed class Crossroads : Component;
