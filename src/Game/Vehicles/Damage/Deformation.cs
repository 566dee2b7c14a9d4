namespace App.Vehicles;

/// <summary>Damage of a vehicle whose meshes take dents.</summary>
public sealed class Deformation : VehicleDeformationBase
{
    public bool isTankSquashAreaCollision;

    public void Crash() { } // open
    public void OnTankSquashAreaTrigger() { } // open
}
