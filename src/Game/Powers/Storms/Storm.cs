namespace App.Powers;

/// <summary>Marks a storm; it does nothing by itself.</summary>
public sealed class Storm : Component;
