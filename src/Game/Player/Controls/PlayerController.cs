namespace App.Player;

/// <summary>Stands on the hero and turns what the player presses into what he does.</summary>
public sealed class PlayerController : Component
{
    /// <summary>Off in shops, at rest places and in menus.</summary>
    public bool controlled = true;

    /// <summary>For the hero while he stands, so that he doesn't slide down slopes.</summary>
    public PhysicsMaterial? stationaryPhysicMat;
    public PhysicsMaterial? motionPhysicMat;

    /// <summary>He obeys: not dead, lying, hit, held by a power or put out of control.</summary>
    public bool Controlled => controlled; // open

    public bool IsLyingDown { get; set; } // open
    public bool IsSitting { get; set; } // open
    public bool IsEatSitting { get; set; } // open

    public bool UseVehicle => false; // open

    public VehicleComponents? GetUsedVehicle() => null; // open

    public void LeaveVehicle() { } // open

    public void Paralyze(float duration) { } // open
}
