namespace App.AI;

/// <summary>Revives the dead, then returns to the ambulance.</summary>
public sealed class RescuerAIModule : AbstractAIScript, IResetable
{
    public VehicleComponents? MyVehicle { get; set; }

    public DeathTarget DeathTarget { get; set; }

    public void ResetStates() { } // open
}
