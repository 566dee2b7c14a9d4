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

    /// <summary>Degrees.</summary>
    const float UsualPitch = 8;

    /// <summary>Whoever moves on by more metres in one frame was set down somewhere else.</summary>
    const float Leap = 3;

    /// <summary>Metres that the picture may stay behind somebody who falls or shoots up.</summary>
    const float Lag = 0.4f;

    /// <summary>How fast the picture glides from one motor's place to the next, and back out after a wall.</summary>
    const float GlideRate = 5, OutwardRate = 4;

    /// <summary>Metres over the middle of a vehicle that goes under, and by which the picture is lowered at most to go with it.</summary>
    const float RoofHeight = 1.2f, DeepestDip = 6;

    /// <summary>By so many metres a vehicle is broader than a person, to each side.</summary>
    const float VehicleBreadth = 0.8f;

    readonly RigMotor[] motors;
    readonly CameraObstacles obstacles = new();
    readonly OwnRoof roof = new();
    readonly WallBehind wall = new();
    RigInputSource? input;
    OpenRoom? openRoom;
    Vector3 anchor, drift;

    /// <summary>Where the picture was last taken from, but for the roof in the way.</summary>
    Vector3 place;

    Vector2 shoulder;
    float distance, free;

    /// <summary>Whoever stands on a board or sits on a bicycle is seen as on foot.</summary>
    bool isInside;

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

    /// <summary>The vehicle in which the hero sits, or whose door he is at. It stays his until he is clear of it.</summary>
    public Body? Ridden
    {
        get;
        set
        {
            if (value == field)
                return;
            field = value;
            isInside = value.Exists() && !(value.TryFind(out VehicleComponents? hub) && hub.IsStreetVehicle);
        }
    }

    /// <summary>Hangs below the rig.</summary>
    public Camera? Camera { get; set; }

    public RigMotor ActiveMotor { get; private set; }

    public float Yaw { get; set; }

    public float Pitch { get; set; } = UsualPitch;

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

    /// <summary>Behind whatever it follows, a little down.</summary>
    public void LookAhead(Transform target) =>
        (anchor, Yaw, Pitch, free) = (target.Position, target.EulerAngles.Y, UsualPitch, distance);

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
            (Camera.Subject, Camera.Room, Camera.Cut) = (null, null, null);
    }

    protected override void OnLateFrame()
    {
        if (!Anchor.Exists())
            return;
        Anchor.Place();
        KnowOwnVehicle();
        ActiveMotor.Turn(this, input.Exists() ? new(input.ViewX, input.ViewY) : default);
        Glide();
        FollowAnchor();
        var rotation = Maths.Euler(Pitch, Yaw);
        // Each way begins where the last one ended, and the first one in the body itself, which is in no wall.
        var neck = CameraObstacles.Toward(Anchor.Goal, anchor + Vector3.UnitY * shoulder.Y);
        var eye = CameraObstacles.Toward(neck, neck + Vector3.Transform(Vector3.UnitX, rotation) * shoulder.X);
        var back = Vector3.Transform(-Vector3.UnitZ, rotation);
        openRoom = Ridden.Exists() || ActiveMotor.IsImmediate ? null : OpenRoom.Around(Anchor.Goal, openRoom);
        if (openRoom.Exists())
        {
            LookInto(openRoom, eye, back, rotation);
            return;
        }
        var (isOnFoot, beforeWall) = (!isInside && !ActiveMotor.IsImmediate, CameraObstacles.Room(eye, back, distance));
        var room = CameraObstacles.ThisSideOfWater(eye, back, wall.Reach(eye, back, beforeWall, distance, isOnFoot));
        // Before a wall at once, out again gently.
        free = obstacles.BeforeVehicles(eye, back, Math.Min(room, Maths.Lerp(free, room, OutwardRate * Time.Delta)));
        place = wall.IsOpen ? eye + back * free : OutOfThings(eye, back, room);
        // Somebody's own eyes stay where they are.
        var aside = CameraObstacles.BesideWalls(wall.IsOpen ? eye + back * MathF.Min(free, beforeWall) : place,
            Vector3.Transform(Vector3.UnitX, rotation)) * MathF.Min(1, free);
        var seat = roof.Over(place + aside, MathF.Max(0, distance - free));
        if (isInside || !Ridden.Exists() && !ActiveMotor.IsImmediate)
            rotation = Maths.Euler(roof.Lower(Pitch, seat, Vector3.Transform(Vector3.UnitZ, Maths.Euler(0, Yaw)),
                isInside ? null : Anchor.Goal), Yaw);
        Transform.SetPose(Ridden.Exists() ? WithTheSunken(Ridden.Transform.Position, seat) : seat, rotation);
        ShowSubject(null, isOnFoot ? WallBehind.Between(neck, Transform.Position) : null);
    }

    /// <summary>Through its wall, if there is no other place.</summary>
    void LookInto(OpenRoom room, Vector3 eye, Vector3 back, Quaternion rotation)
    {
        var reach = room.Reach(eye, back, distance);
        free = Math.Min(reach, Maths.Lerp(free, room.ReachOverSteps(eye, back, reach), OutwardRate * Time.Delta));
        Transform.SetPose(place = room.BetweenWalls(eye + back * free, back), rotation);
        ShowSubject(room.Seen, null);
    }

    void ShowSubject(Bounds? room, WallCut? walls)
    {
        if (Camera.Exists())
            (Camera.Subject, Camera.SubjectBreadth, Camera.Room, Camera.Cut) =
                (anchor, Ridden.Exists() ? VehicleBreadth : 0, room, walls);
    }

    void KnowOwnVehicle()
    {
        if (Ridden.Exists() || !roof.Covers(Anchor!.Goal))
            (obstacles.Own, roof.Vehicle) = (Ridden, Ridden.OrNull()?.Transform);
    }

    /// <summary>
    /// Now and then the body itself leans into a wall or a car, which then stops no sweep. The picture waits until it is out again
    /// or, where it cannot stay either, looks from elsewhere on its way.
    /// </summary>
    Vector3 OutOfThings(Vector3 eye, Vector3 back, float room)
    {
        var wanted = eye + back * free;
        if (!obstacles.IsIn(wanted))
            return wanted;
        if (Vector3.Distance(wanted, place) < Leap && !obstacles.IsIn(place))
            return place;
        for (var part = 1f; part >= 0; part -= 0.125f)
            if (!obstacles.IsIn(eye + back * (room * part)))
                return eye + back * (free = room * part);
        return wanted;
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

    /// <summary>Whoever goes under with his vehicle sees it: the picture follows through the surface.</summary>
    static Vector3 WithTheSunken(Vector3 vehicle, Vector3 eye)
    {
        if (!WaterManager.IsInsideWater(vehicle + Vector3.UnitY * RoofHeight))
            return eye;
        for (var depth = 0f; depth < DeepestDip; depth += CameraObstacles.Radius)
            if (WaterManager.IsInsideWater(eye - Vector3.UnitY * depth))
                return eye - Vector3.UnitY * (depth > 0 ? depth + CameraObstacles.Radius : 0);
        return eye;
    }
}
