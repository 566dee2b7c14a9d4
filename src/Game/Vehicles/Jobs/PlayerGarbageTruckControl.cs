namespace App.Vehicles;

/// <summary>The player's work with a refuse lorry.</summary>
public sealed class PlayerGarbageTruckControl : Component
{
    public bool CanLift => false; // open
    public bool CanPitchforkUp => false; // open
    public bool CanPitchforkDown => false; // open
    public bool CanDumpStart => false; // open
    public bool CanDumpEnd => false; // open
}
