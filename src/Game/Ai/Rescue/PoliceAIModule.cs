namespace App.AI;

/// <summary>Looks into dead bodies, then returns to the police car.</summary>
public sealed class PoliceAIModule : AbstractAIScript, IResetable
{
    /// <summary>The car or bike of this officer.</summary>
    public VehicleComponents? MyVehicle { get; set; }

    public DeathTarget DeathTarget { get; set; }

    public void ResetStates() { } // open
}
