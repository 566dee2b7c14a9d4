namespace App.Powers;

/// <summary>
/// What a caught body asks of its tornado. Ratios are forces for each kilogram, lifts are degrees.
/// Nobody asks for back forces yet.
/// </summary>
public interface ITornado : IEngineObject
{
    Body TornadoRigidBody { get; }
    Vector3 TornadoPosition { get; }
    bool ReleaseObjectOnExitTrigger { get; }
    float RotateForceRatio { get; }
    float SpringStrengthRatio { get; }
    float HumanTornadoLift { get; }
    float HumanBackForce { get; }
    Vector3 HumanRotationAxis { get; }
    float VehicleTornadoLift { get; }
    float VehicleBackForce { get; }
    Vector3 VehicleRotationAxis { get; }
}
