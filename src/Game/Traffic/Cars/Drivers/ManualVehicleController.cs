namespace App.Traffic;

/// <summary>Drives a car as another script says.</summary>
public sealed class ManualVehicleController : AbstractAIScript
{
    IVehicleController controls = null!;
    AIVehicleModesHandler modes = null!;
    SkidBrake skidBrake = null!;

    /// <summary>Throttle.</summary>
    public float VerticalInput { get; set; }

    /// <summary>Steering.</summary>
    public float HorizontalInput { get; set; }

    /// <summary>The brake pedal, 0 to 1.</summary>
    public float BrakeInput { get; set; }

    /// <summary>0 to 1.</summary>
    public float HandbrakeInput { get; set; }

    protected override void OnCreated()
    {
        controls = ComponentsRoot.GetComponentSafe<IVehicleController>()!;
        modes = this.GetComponentSafe<AIVehicleModesHandler>()!;
        skidBrake = this.GetComponentSafe<SkidBrake>()!;
    }

    protected override void OnPhysicsStep()
    {
        // Somebody else drives, or nobody.
        if (!modes.Enabled)
            return;
        // Steering, throttle, brake, handbrake; the brake counts below 0.
        if (skidBrake.IsBreaking())
            controls.Move(HorizontalInput, 0, -1, 1);
        else
            controls.Move(HorizontalInput, VerticalInput, -BrakeInput, HandbrakeInput);
    }
}
