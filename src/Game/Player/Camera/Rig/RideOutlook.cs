using App.Vehicles;

namespace App.Player;

/// <summary>
/// From how far behind a vehicle the picture is taken, and from how high. While a car backs off, the eye goes up and back, so that its
/// driver sees the ground behind it. Whoever only brakes keeps his picture, and so does whoever stands or is taken back a little.
/// </summary>
sealed class RideOutlook(RigMotor main, RigFollowMotor follow)
{
    /// <summary>
    /// Seconds for which a car has to go back before the picture follows, that it takes then, and that it takes to be behind him again as
    /// soon as he wants to drive ahead.
    /// </summary>
    const float Patience = 0.4f, Duration = 0.9f, Return = 0.6f;

    /// <summary>
    /// Seconds from letting go of the key until he sees the street again; shorter, and the picture would go to and fro while he parks.
    /// </summary>
    const float Rest = 1;

    /// <summary>Metres a second with which it goes ahead to what he has to see, and back.</summary>
    const float LeaningForward = 6;

    /// <summary>Metres a second from which a car goes somewhere, whatever its driver wants.</summary>
    const float Rolling = 1;

    /// <summary>How much less it counts that he wants to go back while the car still stands: he may only be braking.</summary>
    const float Wish = 0.25f;

    /// <summary>
    /// Behind a car that backs off the eye goes back by this share of its usual distance, but by so many metres at most. More, and its
    /// driver would see little but asphalt.
    /// </summary>
    const float Farther = 0.5f, Farthest = 4;

    /// <summary>
    /// Degrees that it is then above a low one, to look over the roof of the next car, and by which it looks still farther down.
    /// </summary>
    const float Pitch = 22, Tilt = 5;

    /// <summary>
    /// Degrees by which it looks farther down at most while a low vehicle stands, for he must see what holds it; and metres a second from
    /// which he sees the street as usual.
    /// </summary>
    const float MostDown = 4, OnTheWay = 8;

    /// <summary>
    /// Degrees of a slope up to which the street counts as level, and by which the picture follows it at most; and the share by which it
    /// also looks up: whoever drives uphill would see only grass.
    /// </summary>
    const float Level = 3, SteepestSlope = 16, LookingUp = 0.35f;

    /// <summary>Of the way over a high roof, the share by which the eye still looks as far ahead as from below.</summary>
    const float LookingAhead = 0.2f;

    /// <summary>
    /// The share by which it is farther away from a high vehicle that is slow, so that all of it is in the picture; and between how many
    /// metres a second it comes nearer, for there speed widens the picture.
    /// </summary>
    const float Whole = 0.08f, Narrow = 6, Wide = 18;

    /// <summary>Metres to a bridge at its side above which the eye doesn't rise: that would fill half the picture.</summary>
    const float BesideBridge = 3;

    /// <summary>Metres before vehicle and eye in which a bridge already brings the picture down, and that stay free below it.</summary>
    const float Lookout = 16, Clearance = 0.25f;

    float backing, backFor, restFor;
    bool isBackingOff;

    /// <summary>Degrees by which the eye has risen over a high roof and looks as far ahead as before, and those of the slope.</summary>
    float risen, slope;

    /// <summary>How much speed has widened the picture: 1 is enough for a high vehicle.</summary>
    float widening;

    /// <summary>From which he sees his work, -1 or 1; 0 while he does none.</summary>
    int side;

    public void Update(VehicleComponents vehicle, Body? body, CameraAnchor anchor)
    {
        var speed = body.Exists() ? Vector3.Dot(body.Velocity, vehicle.Transform.Forward) : 0;
        var pedals = VehicleInputsHelper.GetVerticalInput();
        follow.KeepsLook &= pedals == 0 && MathF.Abs(speed) < Rolling;
        if (vehicle.cameraViewSetting is not { } view)
            return;
        if (vehicle.type is VehicleType.Car or VehicleType.Bike && body.Exists())
            Feel(pedals, speed);
        // What he works with is before him.
        if (!isBackingOff || vehicle.WorkingPitch is not null)
            backing = MathF.Max(0, backing - Time.Delta / Return);
        else if (restFor == 0)
            backing = MathF.Min(1, backing + Time.Delta / Duration);
        var share = Maths.SmoothStep(backing);
        main.SeesPastBridges = follow.SeesPastBridges = vehicle.type == VehicleType.Car && view.rise > 0;
        main.ThroughWalls = follow.ThroughWalls = backing > 0 || vehicle.WorkingYaw != 0 ? view.distance : 0;
        var ahead = Maths.Lerp(vehicle.WorkingAhead > 0 ? vehicle.WorkingAhead : view.ahead,
            -MathF.Min(Farthest, view.distance * Farther), share);
        anchor.Ahead = Maths.MoveTowards(anchor.Ahead, ahead, LeaningForward * Time.Delta);
        var isHigh = view.rise > 0;
        main.Distance = follow.Distance = view.distance * (isHigh ? 1 + Whole * (1 - widening) : 1);
        follow.SeesStreet = vehicle.type is VehicleType.Car or VehicleType.Bike && vehicle.WorkingPitch is null;
        var down = isHigh ? 0 : Slowness(body) * MathF.Min(MostDown, view.pitch - CameraViewSetting.UsualPitch);
        var pitch = isBackingOff && !isHigh ? Pitch : view.pitch + down;
        var rise = vehicle.WorkingPitch is not null ? 0 : view.rise;
        for (var side = -1; side <= 1 && rise > 0; side++)
            rise = MathF.Max(0, BelowBridges(pitch + rise, anchor, side * BesideBridge) - pitch);
        follow.RestingPitch = vehicle.WorkingPitch ?? BelowBridges(pitch, anchor) + rise + slope;
        var part = 1 - MathF.Exp(-RigFollowMotor.PitchRate * Time.Delta);
        (risen, slope) = (Maths.Lerp(risen, rise, part), Maths.Lerp(slope, SlopeBelow(vehicle.Transform), part));
        widening = Maths.Lerp(widening, Maths.SmoothStep(Maths.InverseLerp(Narrow, Wide, speed)), part);
        main.Tilt = follow.Tilt = Tilt * share - risen * LookingAhead + MathF.Min(0, slope) * LookingUp;
    }

    /// <summary>Degrees to the right of his way at which he sees his work, or to the left where the eye has more room for that.</summary>
    public float Aside(VehicleComponents vehicle, CameraAnchor anchor)
    {
        if (vehicle.WorkingYaw == 0)
            side = 0;
        else if (side == 0)
            side = Room(1) >= Room(-1) ? 1 : -1;
        return side * vehicle.WorkingYaw;

        // On its way there, too, it would show only the inside of a house.
        float Room(int side)
        {
            var room = main.Distance;
            for (var part = 0.25f; part <= 1; part += 0.25f)
                room = CameraObstacles.Room(anchor.Goal, Vector3.Transform(-Vector3.UnitZ,
                    Maths.Euler(vehicle.WorkingPitch ?? 0, vehicle.Transform.EulerAngles.Y + side * vehicle.WorkingYaw * part)), room);
            return room;
        }
    }

    public void End()
    {
        side = 0;
        (backing, backFor, restFor, isBackingOff, risen, slope, widening) = (0, 0, 0, false, 0, 0, 0);
        (main.Tilt, follow.Tilt, follow.SeesStreet, follow.KeepsLook) = (0, 0, false, false);
        (main.ThroughWalls, follow.ThroughWalls, main.SeesPastBridges, follow.SeesPastBridges) = (0, 0, false, false);
    }

    /// <param name="pedals">Whoever stands with a wall behind him wants to go back as well.</param>
    /// <param name="speed">Ahead.</param>
    void Feel(int pedals, float speed)
    {
        (backFor, restFor) = pedals < 0 ? (backFor + (speed < -Rolling ? 1 : Wish) * Time.Delta, 0f) : (0f, restFor + Time.Delta);
        if (pedals > 0 || speed > Rolling || restFor > Rest)
            (isBackingOff, backFor) = (false, 0);
        else if (backFor > Patience)
            isBackingOff = true;
    }

    /// <summary>Degrees, downhill.</summary>
    static float SlopeBelow(Transform vehicle)
    {
        var slope = Maths.DeltaAngle(0, vehicle.EulerAngles.X);
        return MathF.CopySign(Math.Clamp(MathF.Abs(slope) - Level, 0, SteepestSlope), slope);
    }

    /// <summary>1 is a vehicle that stands, 0 one that is on its way.</summary>
    static float Slowness(Body? body) => body.Exists() ? Math.Clamp(1 - body.Velocity.Length() / OnTheWay, 0, 1) : 0;

    /// <summary>A bridge between the eye and a high vehicle would press the picture onto its roof.</summary>
    /// <param name="aside">Metres to the right.</param>
    float BelowBridges(float pitch, CameraAnchor anchor, float aside = 0)
    {
        if (pitch <= CameraViewSetting.UsualPitch)
            return pitch;
        var (from, ahead, distance) = (anchor.Goal + anchor.Transform.Right * aside, anchor.Transform.Forward, follow.Distance);
        var room = distance * MathF.Sin(pitch * Maths.DegreesToRadians) + Clearance;
        room = CameraObstacles.Headroom(from, -ahead * (distance + Lookout), CameraObstacles.Headroom(from, ahead * Lookout, room));
        return MathF.Max(CameraViewSetting.UsualPitch,
            MathF.Asin(MathF.Max(0, room - Clearance) / distance) * Maths.RadiansToDegrees);
    }
}
