namespace App.Weapons;

/// <summary>Hedges and trunks that nothing destroys: shots find leaves there.</summary>
public sealed class Leafy : Component;
