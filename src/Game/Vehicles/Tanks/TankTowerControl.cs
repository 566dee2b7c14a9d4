/*
 * Turns turret and gun a little each frame, by a state that SetState or RotateToTarget chooses.
 * Home leads both back to the angles they had at creation, PlayerControl follows the shared
 * virtual target, Target keeps to the point last given, and any other state leaves them as they
 * are. Aiming needs localVirtualTarget; going home does not.
 */
namespace App.Vehicles;

/// <summary>Turns a tank's turret and raises its gun towards an aim point, as fast as they can.</summary>
public sealed class TankTowerControl : Component, ITankTowerControl
{
    /// <summary>Degrees a second, of the turret and of the gun.</summary>
    public float horizontalSpeed = 1.5f, verticalSpeed = 3;

    /// <summary>Degrees, positive down.</summary>
    public float minCannonAngle = -10, maxCannonAngle = 60;
    public Transform? cannonTransform;

    /// <summary>The aim point, below the same object as the turret.</summary>
    public Transform? localVirtualTarget;

    Transform? virtualTarget;
    Vector3 initialEuler, initialCannonEuler;

    [Authored] public TankTowerState CurrentTankTowerState { get; private set; } = TankTowerState.PlayerControl;

    protected override void OnCreated()
    {
        initialEuler = Transform.LocalEulerAngles;
        initialCannonEuler = cannonTransform.Exists() ? cannonTransform.LocalEulerAngles : default;
    }

    protected override void OnFirstFrame() => virtualTarget = ServiceLocator.GetGameObject(Tags.VirtualTarget).OrNull()?.Transform;

    protected override void OnFrame()
    {
        if (CurrentTankTowerState == TankTowerState.Home)
            Turn(initialEuler, initialCannonEuler);
        if (CurrentTankTowerState is not (TankTowerState.PlayerControl or TankTowerState.Target) || !localVirtualTarget.Exists())
            return;
        // Without a virtual target it aims at wherever the local one stands.
        if (CurrentTankTowerState == TankTowerState.PlayerControl && virtualTarget.Exists())
            localVirtualTarget.Position = virtualTarget.Position;
        var aim = Maths.EulerOf(Maths.LookRotation(localVirtualTarget.LocalPosition - Transform.LocalPosition));
        // DeltaAngle brings the angle into -180 to 180 before the clamp: 350 becomes -10 and is
        // kept, whereas 350 itself would be clamped to 60, the gun's lowest.
        var pitch = Math.Clamp(Maths.DeltaAngle(0, aim.X), minCannonAngle, maxCannonAngle);
        // The turret takes only the heading and the gun only the pitch; their other angles stay as
        // at creation.
        Turn(initialEuler with { Y = aim.Y }, initialCannonEuler with { X = pitch });
    }

    public void SetState(TankTowerState state) => CurrentTankTowerState = state;

    public void RotateToTarget(Vector3 position)
    {
        if (localVirtualTarget.Exists())
            localVirtualTarget.Position = position;
        CurrentTankTowerState = TankTowerState.Target;
    }

    void Turn(Vector3 turret, Vector3 cannon)
    {
        // At 1.5 degrees a second, a quarter turn takes 60 seconds.
        Transform.LocalRotation = Maths.RotateTowards(Transform.LocalRotation, Maths.Euler(turret), horizontalSpeed * Time.Delta);
        if (cannonTransform.Exists())
            cannonTransform.LocalRotation =
                Maths.RotateTowards(cannonTransform.LocalRotation, Maths.Euler(cannon), verticalSpeed * Time.Delta);
    }
}
