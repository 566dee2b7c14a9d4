namespace App.Vehicles;

/// <summary>Marks a wheel of an aeroplane: what it rolls on, and what hits the ground when the springs give in.</summary>
public sealed class AirplaneWheel : Component
{
    /// <summary>Metres.</summary>
    const float NearGround = 1;

    static readonly int ground = Layers.Mask(Layers.Ground);

    public Collider? Collider { get; private set; }

    public Wheel? WheelCollider { get; private set; }

    protected override void OnCreated()
    {
        Collider = Find<Collider>();
        WheelCollider = Find<Wheel>();
    }

    public bool IsGrounded() => !PhysicsUtils.IsValidPosition(Transform.Position, NearGround, ground);
}
