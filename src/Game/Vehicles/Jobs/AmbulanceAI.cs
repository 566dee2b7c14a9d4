namespace App.Vehicles;

/// <summary>What an ambulance does about the hurt.</summary>
public sealed class AmbulanceAI : Component; // open
