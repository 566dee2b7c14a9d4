namespace App.Player;

/// <summary>One way in which the rig looks at its anchor. This one stays as it is and lets the player look around.</summary>
public class RigMotor(string name)
{
    float targetYaw, targetPitch, targetSpeed;

    public string Name { get; } = name;

    /// <summary>Metres behind the anchor.</summary>
    public float Distance { get; set; } = 4.2f;

    public float MaxDistance { get; set; } = 4.2f;

    /// <summary>Degrees; a positive pitch looks down.</summary>
    public float MinPitch { get; set; } = -50;

    public float MaxPitch { get; set; } = 75;

    /// <summary>Degrees by which it looks farther down than to its anchor.</summary>
    public float Tilt { get; set; }

    /// <summary>Metres to the right of the anchor and above it.</summary>
    public Vector2 Shoulder { get; init; } = new(0.45f, 0.6f);

    /// <summary>
    /// Whoever backs off in a vehicle, or works with it, sees it from behind whatever wall is there: from so many metres away, for of the
    /// ground farther behind nothing is to be seen. 0 for anybody else.
    /// </summary>
    public float ThroughWalls { get; set; }

    /// <summary>Whoever drives a lorry sees the street through bridges and leaves as high as his eye.</summary>
    public bool SeesPastBridges { get; set; }

    /// <summary>The picture jumps there and back again.</summary>
    public bool IsImmediate { get; init; }

    /// <summary>Turns there by itself; it is done when it arrives or when the player looks elsewhere.</summary>
    /// <param name="yaw">From <see cref="Heading"/>.</param>
    /// <param name="speed">Degrees a second.</param>
    public void SetTarget(float yaw, float pitch, float speed) => (targetYaw, targetPitch, targetSpeed) = (yaw, pitch, speed);

    public void ClearTarget() => targetSpeed = 0;

    internal virtual void Begin() { }

    /// <param name="look">How far the player swings the view, in degrees.</param>
    internal virtual void Turn(CameraRigController rig, Vector2 look)
    {
        if (look != default)
            ClearTarget();
        rig.Yaw += look.X;
        rig.Pitch -= look.Y;
        if (targetSpeed > 0)
            TurnToTarget(rig);
        rig.Pitch = Math.Clamp(rig.Pitch, MinPitch, MaxPitch);
    }

    /// <summary>Whence targets are counted.</summary>
    protected virtual float Heading(CameraRigController rig) => 0;

    void TurnToTarget(CameraRigController rig)
    {
        var (yaw, most) = (Heading(rig) + targetYaw, targetSpeed * Time.Delta);
        rig.Yaw = Maths.MoveTowardsAngle(rig.Yaw, yaw, most);
        rig.Pitch = Maths.MoveTowards(rig.Pitch, targetPitch, most);
        if (Maths.DeltaAngle(rig.Yaw, yaw) == 0 && rig.Pitch == targetPitch)
            ClearTarget();
    }
}
