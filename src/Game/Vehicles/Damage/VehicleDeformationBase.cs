namespace App.Vehicles;

/// <summary>What happens to people, doors and wheels when a vehicle's body is damaged.</summary>
public abstract class VehicleDeformationBase : Component, IRepairable
{
    public void Repair() { } // open
    public void EnableDoors(bool isEnabled) { } // open
    public void DestroyDoors() { } // open
    public void LockTheDoor() { } // open
}
