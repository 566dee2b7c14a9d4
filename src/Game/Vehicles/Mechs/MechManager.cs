namespace App.Vehicles;

/// <summary>The state of a mech.</summary>
public sealed class MechManager : Component; // open
