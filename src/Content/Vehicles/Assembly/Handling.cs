namespace Content.Vehicles.Assembly;

/// <summary>How a vehicle drives. What differs between two of them is what one feels with closed eyes.</summary>
sealed record Handling
{
    public float Mass { get; init; } = 1250;
    public CarDriveType Drive { get; init; } = CarDriveType.FrontWheelDrive;

    /// <summary>Newton metres on all driven wheels together.</summary>
    public float Torque { get; init; } = 1500;
    public float ReverseTorque { get; init; } = 950;

    /// <summary>Newton metres a wheel.</summary>
    public float Brake { get; init; } = 1000;

    /// <summary>The share of a car's braking that the player's foot adds to that. Less of it lets him feel the weight.</summary>
    public float Foot { get; init; } = 1;

    /// <summary>Kilometres an hour.</summary>
    public float TopSpeed { get; init; } = 160;

    /// <summary>Degrees.</summary>
    public float Steering { get; init; } = 36;

    /// <summary>The share of it that keys reach at speed.</summary>
    public float FastSteering { get; init; } = 0.32f;

    /// <summary>The share of a turn that the speed follows at once. Less of it lets the tail slide.</summary>
    public float Obedience { get; init; } = 0.14f;
    public float Traction { get; init; } = 0.6f;
    public float Downforce { get; init; } = 40;
    public float FrontGrip { get; init; } = 1.05f;
    public float RearGrip { get; init; } = 1.08f;

    /// <summary>
    /// Grip against sliding sideways. A rear that holds more than the front comes back by itself when the keys are let go.
    /// </summary>
    public float FrontHold { get; init; } = 1.65f;
    public float RearHold { get; init; } = 1.7f;

    /// <summary>What is left of the grip when a tyre slides ahead.</summary>
    public float SlidingGrip { get; init; } = 0.8f;

    /// <summary>Newtons a metre on each wheel.</summary>
    public float Spring { get; init; } = 24000;
    public float Damper { get; init; } = 2600;
    public float Travel { get; init; } = 0.22f;

    /// <summary>Height of the weight above the ground, and how far it lies ahead of the middle of the wheelbase.</summary>
    public float WeightHeight { get; init; } = 0.48f;
    public float WeightAhead { get; init; } = 0.12f;

    /// <summary>Of the air, for each second.</summary>
    public float Drag { get; init; } = 0.03f;
    public int Gears { get; init; } = 5;
}
