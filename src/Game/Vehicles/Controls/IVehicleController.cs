namespace App.Vehicles;

/// <summary>What drives a vehicle with an engine, be it the player or a driver of the city.</summary>
public interface IVehicleController : IEngineObject
{
    /// <param name="steering">-1 left to 1 right.</param>
    /// <param name="accel">-1 backwards to 1 forwards.</param>
    /// <param name="footbrake">0 to -1, which is full.</param>
    /// <param name="handbrake">0 to 1.</param>
    void Move(float steering, float accel, float footbrake, float handbrake);

    /// <summary>A cheaper way of driving for the city's traffic.</summary>
    void SetOptimizedForAI(bool isOptimized);

    /// <summary>The next <see cref="SteerHelper"/> counts a turn from here on.</summary>
    void UpdateOldRotation();

    /// <summary>Leads the speed into the turn that the vehicle has made since the last call.</summary>
    void SteerHelper();

    /// <summary>Whether <see cref="Move"/> must be called in every physics step.</summary>
    bool MoveEachFrame();
}
