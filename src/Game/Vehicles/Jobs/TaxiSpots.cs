namespace App.Vehicles;

/// <summary>Where customers wait for the player's taxi, and where they want to go.</summary>
public sealed class TaxiSpots : Component
{
    public Transform? TargetSpot { get; set; } // open

    /// <summary>The customer has been picked up.</summary>
    public bool TargetIsDestination { get; set; } // open
}
