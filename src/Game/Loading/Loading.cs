namespace App.Core;

/// <summary>Marks what belongs to loading.</summary>
public sealed class Loading : Component;
