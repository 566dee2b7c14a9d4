namespace Engine.Physics;

/// <summary>What the simulation of one wheel carries from step to step, and within one.</summary>
internal struct WheelState
{
    public WheelHit Ground;

    /// <summary>The body below that feels the wheel and takes it along, if it is heavy enough.</summary>
    public Body? Carrier;

    /// <summary>Below its highest place, now and one step earlier.</summary>
    public float Drop, FormerDrop;

    /// <summary>Radians a second and radians.</summary>
    public float Spin, Angle;

    /// <summary>Its directions on the ground.</summary>
    public Vector3 Forward, Right;

    /// <summary>Where the ground presses and where the tyre pulls, seen from the vehicle's centre of mass.</summary>
    public Vector3 Arm, GripArm;

    /// <summary>The part of the vehicle's inertia that it has to deal with in each direction.</summary>
    public float ForwardMass, RightMass;

    /// <summary>Given to the vehicle in this step.</summary>
    public float ForwardImpulse, RightImpulse, LoadImpulse;

    /// <summary>The latest addition to it, and what the brake took from the wheel's turning.</summary>
    public float ForwardChange, RightChange, BrakeImpulse;

    /// <summary>The share of the vehicle's weight that rests on it.</summary>
    public float Share;

    /// <summary>The brake and the ground in the last step; a sleeping vehicle wakes when they change.</summary>
    public float Brake;
    public int GroundAttachment;
    public Vector3 GroundPosition;
}
