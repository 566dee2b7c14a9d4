namespace App.Vehicles.Car.Firetruck;

/// <summary>Turns a cannon on a roof to where the player looks, or to whatever burns.</summary>
public class TankTowerControl : Component, ITankTowerControl
{
    /// <summary>Degrees a second, of the turret and of the cannon.</summary>
    public float horizontalSpeed = 1.5f, verticalSpeed = 3;

    /// <summary>Degrees, positive down; the last one is added to where the camera looks.</summary>
    public float minCannonAngle = -10, maxCannonAngle = 60, cannonAngleOffset;

    /// <summary>Turns with the vehicle.</summary>
    public Transform? cameraRotator;
    public Transform? cannonTransform;

    /// <summary>The aim point, below the same object as the turret.</summary>
    public Transform? virtualTarget;

    Transform? _camera;
    Vector3 initialEuler, initialCannonEuler;

    /// <summary>What the aim point follows.</summary>
    public Transform? targetTransform { get; set; }

    [Authored] public TankTowerState CurrentTankTowerState { get; private set; } = TankTowerState.PlayerControl;

    protected override void OnFirstFrame()
    {
        _camera = ServiceLocator.GetGameObject(Tags.MainCamera).OrNull()?.Transform;
        initialEuler = Transform.LocalEulerAngles;
        initialCannonEuler = cannonTransform!.LocalEulerAngles;
    }

    protected override void OnFrame()
    {
        switch (CurrentTankTowerState)
        {
            case TankTowerState.Home:
                Turn(Maths.Euler(initialEuler), Maths.Euler(initialCannonEuler));
                break;
            case TankTowerState.PlayerControl when _camera.Exists():
                var (eye, vehicle) = (_camera.EulerAngles, cameraRotator!.EulerAngles);
                Aim(cannonAngleOffset + eye.X - vehicle.X, eye.Y - vehicle.Y);
                break;
            case TankTowerState.Target when virtualTarget.Exists():
                if (targetTransform.Exists())
                    virtualTarget.Position = targetTransform.Position;
                var aim = Maths.EulerOf(Maths.LookRotation(virtualTarget.LocalPosition - Transform.LocalPosition));
                Aim(aim.X, aim.Y);
                break;
        }
    }

    public void SetState(TankTowerState state) => CurrentTankTowerState = state;

    /// <summary>How far the cannon really rises when it is to rise so far.</summary>
    protected virtual Quaternion Raise(Quaternion cannon) => cannon;

    void Aim(float pitch, float yaw) => Turn(Maths.Euler(initialEuler with { Y = yaw }),
        Raise(Maths.Euler(initialCannonEuler with { X = Math.Clamp(Maths.DeltaAngle(0, pitch), minCannonAngle, maxCannonAngle) })));

    void Turn(Quaternion turret, Quaternion cannon)
    {
        Transform.LocalRotation = Maths.RotateTowards(Transform.LocalRotation, turret, horizontalSpeed * Time.Delta);
        cannonTransform!.LocalRotation = Maths.RotateTowards(cannonTransform.LocalRotation, cannon, verticalSpeed * Time.Delta);
    }
}
