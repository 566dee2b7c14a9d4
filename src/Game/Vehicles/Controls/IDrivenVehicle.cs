namespace App.Vehicles;

/// <summary>What its driver does with a vehicle, as others see it by its lamps.</summary>
public interface IDrivenVehicle : IEngineObject
{
    /// <summary>0 to 1.</summary>
    float BrakeInput { get; }

    /// <summary>-1 backwards to 1 forwards.</summary>
    float AccelInput { get; }

    /// <summary>The share of the full lock: -1 left to 1 right.</summary>
    float SteerInput { get; }
}
