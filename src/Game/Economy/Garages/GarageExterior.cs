namespace App.Garages;

/// <summary>Ground before the door on which vehicles are kept as well.</summary>
public sealed class GarageExterior : GarageInterior;
