namespace App.Core;

/// <summary>Marks what belongs to loading. Nobody looks for it yet.</summary>
public sealed class Loading : Component;
