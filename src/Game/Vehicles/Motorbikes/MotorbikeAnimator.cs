namespace App.Vehicles;

/// <summary>A motorbike's wheels, fork and handlebar, and its lean into the curve.</summary>
public sealed class MotorbikeAnimator : Component
{
    public Transform? tiltObject;

    /// <summary>Degrees, and degrees a second.</summary>
    public float maxTiltAngle = 30, tiltSpeed = 100;

    /// <summary>The more, the less it leans.</summary>
    public float tiltCoeff = 10;
    public Wheel? backWheelCollider, frontWheelCollider;
    public Transform? frontWheel, backWheel, handles;

    /// <summary>Takes the front wheel's whole pose, from which its spin is read.</summary>
    public Transform? frontWheelHelper;

    /// <summary>Looks at the back wheel.</summary>
    public Transform? backWheelSuspension;

    float lastTiltAngle;
    bool initialized;

    protected override void OnCreated()
    {
        if (!initialized)
            SetSpeed(0, 0, Time.Delta, force: false);
    }

    /// <param name="speed">Metres a second.</param>
    /// <param name="force">Leans at once.</param>
    public void SetSpeed(float speed, float steerAngle, float deltaTime, bool force)
    {
        initialized = true;
        // Upright while its parts are put where the wheels are; with the lean at the end they come along.
        tiltObject!.LocalRotation = handles!.LocalRotation = Quaternion.Identity;
        var (backPosition, backRotation) = backWheelCollider!.Pose;
        backWheel!.SetPose(backPosition, backRotation);
        if (backWheelSuspension.Exists())
            backWheelSuspension.LookAt(backPosition);

        var (frontPosition, frontRotation) = frontWheelCollider!.Pose;
        frontWheel!.Position = frontPosition;
        frontWheelHelper!.Rotation = frontRotation;
        var angles = frontWheelHelper.LocalEulerAngles;
        frontWheel.LocalRotation = Maths.Euler(angles.X, 0);
        // With the wheel half a turn on, its angles say that it looks back.
        handles.LocalRotation = Maths.Euler(0, angles.Y is > 90 and < 270 ? angles.Y + 180 : angles.Y);

        var tilt = -Math.Clamp(speed * steerAngle * speed / tiltCoeff, -maxTiltAngle, maxTiltAngle);
        lastTiltAngle = force ? tilt : Maths.MoveTowards(lastTiltAngle, tilt, tiltSpeed * deltaTime);
        tiltObject.LocalRotation = Maths.Euler(0, 0, lastTiltAngle);
    }
}
