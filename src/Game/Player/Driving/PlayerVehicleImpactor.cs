namespace App.Player;

/// <summary>The hero's fist, for as long as it dents vehicles.</summary>
public sealed class PlayerVehicleImpactor : Component, IImpactor
{
    public float forceMultiplier = 3;

    public Vector3 Force => -Transform.Up + PhysicsWorld.Gravity * forceMultiplier;

    /// <summary>A punch has hit a vehicle.</summary>
    public void ProcessImpact() { } // open
}
