/*
 * Feeds the animator's gyroboard states and flag into the mounting sequence of MountDriver, whose
 * Step does the work of getting on, riding and getting off.
 */
namespace App.Player;

/// <summary>How a person uses gyroboards.</summary>
public sealed class GyroboardDriver : MountDriver
{
    public override VehicleType DriverType => VehicleType.Gyroboard;

    public override CharacterMode CharacterMode => CharacterMode.Gyroboard;

    protected override AnimatorState SittingState => AnimatorHandler.StandingOnGyroboardState;

    protected override AnimatorState GetOnState => AnimatorHandler.GetOnGyroboardState;

    protected override AnimatorState GetOffState => AnimatorHandler.GetOffGyroboardState;

    protected override AnimatorState? ThrowOutState => AnimatorHandler.ThrowOutGyroboardDriverState;

    /// <summary>
    /// Clip time is past 0 at once, so he moves to the board from the clip's start, not after 0.4
    /// of it.
    /// </summary>
    protected override float MovesAfter => 0;

    protected override bool UseVehicle
    {
        get => AnimatorHandler.UseGyroboard;
        set => AnimatorHandler.UseGyroboard = value;
    }
}
