namespace App.Vehicles;

/// <summary>What a police car does about crimes.</summary>
public sealed class PoliceCarAI : Component; // open
