namespace App.Vehicles;

/// <summary>Kills whoever sits in a vehicle.</summary>
public sealed class CharactersInVehicle : Component
{
    public void Kill() { } // open
    public void KickOffDriver() { } // open
    public void KickOffPassenger() { } // open
}
