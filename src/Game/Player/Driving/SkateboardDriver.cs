namespace App.Player;

/// <summary>How a person uses skateboards.</summary>
public sealed class SkateboardDriver : MountDriver
{
    /// <summary>Seconds from the handle to the jump onto the board.</summary>
    const float StartAfter = 0.5f;

    const string RidingTag = "ActiveSkateboard";

    readonly DurationTimer startSkateboardTimer = new();

    public override VehicleType DriverType => VehicleType.Skateboard;

    public override CharacterMode CharacterMode => CharacterMode.Skateboard;

    protected override AnimatorState SittingState => AnimatorHandler.SkateboardGroundedState;

    protected override AnimatorState GetOnState => AnimatorHandler.GetOnSkateboardState;

    protected override AnimatorState GetOffState => AnimatorHandler.GetOffSkateboardState;

    protected override AnimatorState? ThrowOutState => AnimatorHandler.ThrowOutSkateboardDriverState;

    protected override float MovesAfter => 0;

    protected override bool UseVehicle
    {
        get => AnimatorHandler.UseSkateboard;
        set => AnimatorHandler.UseSkateboard = value;
    }

    protected override void OnFirstFrame()
    {
        // People of the city only ride ahead; the player's board tells which way he looks.
        if (!isPlayer)
            AnimatorHandler.SkaterDirection.ForceValue(1);
    }

    protected override bool SittingIn() => AnimatorHandler.ThrowOutVictim || AnimatorHandler.Animator.GetState().Tag == RidingTag;

    protected override void OnApproach(VehicleComponents vehicle) { }

    protected override void OnHandleReached()
    {
        if ((Vehicle.OrNull()?.skateboardAnimatorHandler).OrNull() is { } board)
            board.Enabled = true;
        startSkateboardTimer.Run(StartAfter);
    }

    protected override void OnGettingOn(VehicleComponents vehicle)
    {
        if (!startSkateboardTimer.TryFinish())
            return;
        AnimatorHandler.TriggerStartSkateboard();
        vehicle.skateboardAnimatorHandler.OrNull()?.TriggerStart();
    }

    protected override void Hold(VehicleComponents vehicle) { }

    /// <summary>Jumps and pushes lift the rider's feet off the place where they stand at rest.</summary>
    protected override void OnLateFrame()
    {
        if (SittingInVehicle && (Vehicle.OrNull()?.sitPoint).OrNull() is { } feet)
            feet.LocalPosition = Vector3.UnitY * AnimatorHandler.SkaterYOffset;
    }
}
