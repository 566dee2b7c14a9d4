namespace App.Weapons;

/// <summary>Trunks that nothing destroys: shots find leaves there.</summary>
public sealed class Leafy : Component;
