namespace App.Showpieces;

#pragma warning disable CS8981 // Authored data calls it by this name.

/// <summary>Marks its object for designers and does nothing.</summary>
public sealed class tree : Component;
