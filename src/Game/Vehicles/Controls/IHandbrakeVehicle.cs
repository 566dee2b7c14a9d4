namespace App.Vehicles;

/// <summary>A vehicle whose handbrake others hear or see.</summary>
public interface IHandbrakeVehicle : IEngineObject
{
    /// <summary>0 to 1.</summary>
    float HandbreakInput { get; }
}
