namespace App.Showpieces;

#pragma warning disable CS8981 // The compiler warns of names in small letters alone: it may want them for itself one day.

/// <summary>Marks its object for designers and does nothing.</summary>
public sealed class tree : Component;
