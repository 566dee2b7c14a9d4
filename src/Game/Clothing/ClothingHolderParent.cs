namespace App.Clothing;

/// <summary>Where things to wear are hung that come from a catalogue.</summary>
public sealed class ClothingHolderParent : Component;
