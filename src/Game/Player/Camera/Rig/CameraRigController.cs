namespace App.Player;

/// <summary>
/// Carries the main camera about its anchor, as the active motor says. The look pad swings it around, walls push it closer, and
/// whoever stands in front of it fades before one sees his inside.
/// </summary>
[CreationOrder(WakeOrder.Cameras)]
public sealed class CameraRigController : Component
{
    /// <summary>The nearest it comes when something is in the way.</summary>
    public float minimumCollisionDistance = 0.5f;

    /// <summary>People and things in flight pass through the picture; they do not push the camera.</summary>
    const int Walls = Layers.Seen & ~(1 << Layers.Player | 1 << Layers.Enemy | 1 << Layers.Impact);

    const int Vehicles = 1 << Layers.Impact;

    /// <summary>Keeps the corners of the near plane out of walls, in metres.</summary>
    const float Radius = 0.17f;

    /// <summary>Whoever moves on by more metres in one frame was set down somewhere else.</summary>
    const float Leap = 3;

    /// <summary>Metres that the picture may stay behind somebody who falls or shoots up.</summary>
    const float Lag = 0.4f;

    /// <summary>How fast the picture glides from one motor's place to the next, and back out after a wall.</summary>
    const float GlideRate = 5, OutwardRate = 4;

    readonly RigMotor[] motors;
    readonly Collider[] touched = new Collider[1];
    RigInputSource? input;
    Vector3 anchor, drift;
    Vector2 shoulder;
    float distance, free;

    public CameraRigController()
    {
        var main = new RigMotor("3rd Person Fixed");
        var still = new RigMotor("3rd Person Fixed Kinematic") { Distance = 4.8f, Shoulder = new(0, 0.5f) };
        motors =
        [
            main, still, new RigFollowMotor("3rd Person Follow") { Shoulder = new(0, 0.3f) },
            new RigMotor("1st Person View") { Distance = 0, Shoulder = new(0, 1.85f), IsImmediate = true },
            new RigTransitionMotor("Targeting In", main), new RigTransitionMotor("Targeting Out", still),
        ];
        ActiveMotor = main;
        (distance, free, shoulder) = (main.Distance, main.Distance, main.Shoulder);
    }

    public CameraAnchor? Anchor { get; set; }

    /// <summary>Vehicles may pass between it and the anchor, but it does not look out of one.</summary>
    public bool StaysOutOfVehicles { get; set; }

    /// <summary>Hangs below the rig.</summary>
    public Camera? Camera { get; set; }

    public RigMotor ActiveMotor { get; private set; }

    public float Yaw { get; set; }

    public float Pitch { get; set; } = 8;

    /// <summary>From the point it turns about to the eye, after walls.</summary>
    public float FreeDistance => free;

    public T? GetMotor<T>(string name) where T : RigMotor => Array.Find(motors, motor => motor.Name == name) as T;

    public void ActivateMotor(RigMotor motor)
    {
        if (motor == ActiveMotor)
            return;
        if (motor.IsImmediate || ActiveMotor.IsImmediate)
            (distance, free, shoulder) = (motor.Distance, motor.Distance, motor.Shoulder);
        ActiveMotor = motor;
        motor.Begin();
    }

    /// <summary>Behind whatever it follows.</summary>
    public void LookAhead(Transform target) => (anchor, Yaw, free) = (target.Position, target.EulerAngles.Y, distance);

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
            Camera.Subject = null;
    }

    protected override void OnLateFrame()
    {
        if (!Anchor.Exists())
            return;
        Anchor.Place();
        ActiveMotor.Turn(this, input.Exists() ? new(input.ViewX, input.ViewY) : default);
        Glide();
        FollowAnchor();
        var rotation = Maths.Euler(Pitch, Yaw);
        // Each way begins where the last one ended, and the first one in the body itself, which is in no wall.
        var neck = Toward(Anchor.Goal, anchor + Vector3.UnitY * shoulder.Y);
        var eye = Toward(neck, neck + Vector3.Transform(Vector3.UnitX, rotation) * shoulder.X);
        var back = Vector3.Transform(-Vector3.UnitZ, rotation);
        var room = ThisSideOfWater(eye, back, FreeWay(eye, back, distance, Radius));
        // Before a wall at once, out again gently.
        free = Math.Min(room, Maths.Lerp(free, room, OutwardRate * Time.Delta));
        if (StaysOutOfVehicles && IsIn(Vehicles, eye + back * free, Radius + 0.02f))
            free = FreeWay(eye, back, free, Radius, Vehicles);
        Transform.SetPose(OverTheRoof(OutOfThings(eye, back, room)), rotation);
        if (Camera.Exists())
            Camera.Subject = anchor;
    }

    /// <summary>
    /// Now and then the body itself leans into a wall or a car, which then stops no sweep. The picture waits until it is out again
    /// or, where it cannot stay either, looks from elsewhere on its way.
    /// </summary>
    Vector3 OutOfThings(Vector3 eye, Vector3 back, float room)
    {
        var things = StaysOutOfVehicles ? Walls | Vehicles : Walls;
        var (place, last) = (eye + back * free, Transform.Position);
        if (!IsIn(things, place, Radius / 2))
            return place;
        if (Vector3.Distance(place, last) < Leap && !IsIn(things, last, Radius / 2))
            return last;
        for (var part = 1f; part >= 0; part -= 0.125f)
            if (!IsIn(things, eye + back * (room * part), Radius / 2))
                return eye + back * (free = room * part);
        return place;
    }

    /// <summary>A driver who backs up to a wall sees over his own car, not out of its inside.</summary>
    Vector3 OverTheRoof(Vector3 place)
    {
        const float step = 0.25f, highest = 3;
        if (StaysOutOfVehicles || free > distance / 2 || !IsIn(Vehicles, place, Radius))
            return place;
        for (var up = step; up <= highest; up += step)
            if (!IsIn(Walls | Vehicles, place + Vector3.UnitY * up, Radius))
                return place + Vector3.UnitY * up;
        return place;
    }

    void Glide()
    {
        var part = 1 - MathF.Exp(-GlideRate * Time.Delta);
        distance = Maths.Lerp(distance, ActiveMotor.Distance, part);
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

    /// <summary>Nobody can see through the surface: with a diver it stays below, with a swimmer above.</summary>
    static float ThisSideOfWater(Vector3 from, Vector3 direction, float distance)
    {
        var isInside = WaterManager.IsInsideWater(from);
        if (WaterManager.IsInsideUnderwaterBlocker(from) || WaterManager.IsInsideWater(from + direction * distance) == isInside)
            return distance;
        var way = 0f;
        for (var part = distance / 2; part > Radius; part /= 2)
            if (WaterManager.IsInsideWater(from + direction * (way + part)) == isInside)
                way += part;
        return MathF.Max(0, way - Radius);
    }

    /// <summary>As far as walls allow. A little thicker, so that the next way does not begin inside the wall that stops this one.</summary>
    static Vector3 Toward(Vector3 from, Vector3 to)
    {
        var way = to - from;
        var distance = way.Length();
        return distance < 0.001f ? to : from + way / distance * FreeWay(from, way / distance, distance, Radius + 0.04f);
    }

    bool IsIn(int things, Vector3 eye, float radius) => PhysicsQuery.OverlapSphere(eye, radius, touched, things, Triggers.Ignore) > 0;

    static float FreeWay(Vector3 from, Vector3 direction, float distance, float radius, int mask = Walls)
    {
        if (distance <= 0)
            return 0;
        if (PhysicsQuery.SphereCast(from, radius, direction, out var hit, distance, mask, Triggers.Ignore))
            distance = hit.Distance;
        // A sweep leaves out walls that it touches from the start; a ray does not.
        return PhysicsQuery.Ray(from, direction, out var wall, distance + radius, mask, Triggers.Ignore)
            ? MathF.Max(0, wall.Distance - radius) : distance;
    }
}
