namespace App.Vehicles;

public interface IHandbrakeVehicle : IEngineObject
{
    /// <summary>0 to 1.</summary>
    float HandbreakInput { get; }
}
