namespace App.Player;

/// <summary>
/// Carries the main camera about its anchor, as the active motor says, and the look pad swings it around. What then stands in the way
/// is up to <see cref="EyeWay"/>. It goes first in each frame: whatever else moves the picture relies on its place.
/// </summary>
[CreationOrder(WakeOrder.Cameras - 1)]
public sealed class CameraRigController : Component
{
    /// <summary>Metres behind the hero to which it goes back at least after a ride. Walls may still bring it nearer.</summary>
    public float minimumCollisionDistance = 0.5f;

    /// <summary>Degrees.</summary>
    const float UsualPitch = 8;

    /// <summary>Whoever moves on by more metres in one frame was set down somewhere else.</summary>
    internal const float Leap = 3;

    /// <summary>Metres that the picture may stay behind somebody who falls or shoots up.</summary>
    const float Lag = 0.4f;

    /// <summary>How fast the picture glides from one motor's place to the next.</summary>
    const float GlideRate = 5;

    /// <summary>By so many metres a vehicle is broader than a person, to each side.</summary>
    const float VehicleBreadth = 0.8f;

    /// <summary>And for each degree by which he looks farther down while he backs off, for then he has to see what is about it.</summary>
    const float BackingBreadth = 0.15f;

    /// <summary>Metres from the ground up to which he then sees what stands behind him.</summary>
    const float Stump = 0.8f;

    /// <summary>Metres from the ground to the middle of a lorry or a mech.</summary>
    const float HighMiddle = 2;

    /// <summary>Metres before a lorry up to which its driver sees the street past bridges.</summary>
    const float Outlook = 30;

    readonly RigMotor[] motors;
    readonly EyeWay way;
    RigInputSource? input;
    Vector3 anchor, drift;
    Vector2 shoulder;
    float distance;

    public CameraRigController()
    {
        var main = new RigMotor("3rd Person Fixed");
        // For fights that move two bodies as one: a little farther away, and from straight behind.
        var still = new RigMotor("3rd Person Fixed Kinematic") { Distance = 4.8f, Shoulder = new(0, 0.5f) };
        motors =
        [
            main, still, new RigFollowMotor("3rd Person Follow") { Shoulder = new(0, 0.3f) },
            new RigMotor("1st Person View") { Distance = 0, Shoulder = new(0, 1.85f), IsImmediate = true },
            new RigTransitionMotor("Targeting In", main), new RigTransitionMotor("Targeting Out", still),
        ];
        ActiveMotor = main;
        way = new(this) { Length = main.Distance };
        (distance, shoulder) = (main.Distance, main.Shoulder);
    }

    public CameraAnchor? Anchor { get; set; }

    /// <summary>The vehicle in which the hero sits, or whose door he is at. It stays his until he is clear of it.</summary>
    public Body? Ridden
    {
        get;
        set
        {
            if (value == field)
                return;
            field = value;
            IsInside = value.Exists() && !(value.TryFind(out VehicleComponents? hub) && hub.IsStreetVehicle);
        }
    }

    /// <summary>Whoever stands on a board or sits on a bicycle is seen as on foot.</summary>
    internal bool IsInside { get; private set; }

    /// <summary>Hangs below the rig.</summary>
    public Camera? Camera { get; set; }

    public RigMotor ActiveMotor { get; private set; }

    public float Yaw { get; set; }

    public float Pitch { get; set; } = UsualPitch;

    /// <summary>Degrees by which the eye looks farther down than to the anchor.</summary>
    internal float Tilt { get; private set; }

    /// <summary>From the point it turns about to the eye, after walls.</summary>
    public float FreeDistance => way.Length;

    public T? GetMotor<T>(string name) where T : RigMotor => Array.Find(motors, motor => motor.Name == name) as T;

    public void ActivateMotor(RigMotor motor)
    {
        if (motor == ActiveMotor)
            return;
        if (motor.IsImmediate || ActiveMotor.IsImmediate)
            (distance, way.Length, shoulder) = (motor.Distance, motor.Distance, motor.Shoulder);
        ActiveMotor = motor;
        motor.Begin();
    }

    /// <summary>Behind whatever it follows, a little down.</summary>
    public void LookAhead(Transform target) =>
        (anchor, Yaw, Pitch, way.Length) = (target.Position, target.EulerAngles.Y, UsualPitch, distance);

    /// <summary>Brings a point into the middle of the picture.</summary>
    public void TurnTo(Vector3 point)
    {
        var angles = Maths.EulerOf(Maths.LookRotation(point - Transform.Position));
        (Pitch, Yaw) = (Maths.DeltaAngle(0, angles.X), angles.Y);
    }

    protected override void OnCreated() => input = Find<RigInputSource>();

    protected override void OnDisabled()
    {
        if (Camera.Exists())
            (Camera.Subject, Camera.Goal, Camera.Hidden, Camera.KeptHeight, Camera.Room, Camera.Cut, Camera.Foot) =
                (null, null, null, float.MinValue, null, null, null);
    }

    protected override void OnLateFrame()
    {
        if (!Anchor.Exists())
            return;
        Anchor.Place();
        ActiveMotor.Turn(this, input.Exists() ? new(input.ViewX, input.ViewY) : default);
        Glide();
        FollowAnchor();
        way.Go(anchor, shoulder, distance);
        if (!Camera.Exists())
            return;
        // The picture of a high vehicle turns about a point above its roof. What hides the rest of it opens, too.
        var above = IsInside && Ridden.Exists() ? MathF.Max(0, anchor.Y - Ridden.Transform.Position.Y - HighMiddle) : 0;
        (Camera.Subject, Camera.SubjectBreadth) = (anchor - Vector3.UnitY * above,
            Ridden.Exists() ? VehicleBreadth + above + MathF.Max(0, Tilt) * BackingBreadth : 0);
        Camera.Goal = ActiveMotor.SeesPastBridges && Ridden.Exists()
            ? Ridden.Transform.Position + Maths.Flat(Transform.Forward) * Outlook : null;
        Camera.KeptHeight = Ridden.Exists() && ActiveMotor.ThroughWalls > 0 ? Ridden.Transform.Position.Y + Stump : float.MinValue;
    }

    void Glide()
    {
        var part = 1 - MathF.Exp(-GlideRate * Time.Delta);
        distance = Maths.Lerp(distance, ActiveMotor.Distance, part);
        Tilt = Maths.Lerp(Tilt, ActiveMotor.Tilt, part);
        shoulder = Vector2.Lerp(shoulder, ActiveMotor.Shoulder, part);
    }

    /// <summary>Only steps up and down are smoothed; on the level the camera keeps up exactly.</summary>
    void FollowAnchor()
    {
        var point = Anchor!.Transform.Position;
        if ((point - anchor).Length() > Leap)
            anchor = point;
        var height = Maths.SmoothDamp(anchor, point, ref drift, 0.1f, Time.Delta).Y;
        anchor = point with { Y = Math.Clamp(height, point.Y - Lag, point.Y + Lag) };
    }
}
