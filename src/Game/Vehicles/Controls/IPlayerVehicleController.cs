namespace App.Vehicles;

/// <summary>Brings the player's keys to a vehicle while it is enabled.</summary>
public interface IPlayerVehicleController : IEngineObject
{
    bool Enabled { get; set; }
}
