namespace App.Player;

/// <summary>
/// What the world leaves of a picture: the way from the hero's neck over his shoulder and back to the eye.
/// <para>
/// Its steps stand in <see cref="GoBack"/>, and each relies on those before it. Walls come first, as only they are looked through: what
/// lies behind such a wall counts from then on. So the water comes after them, and then vehicles, of which only the one matters in which
/// the way would end. Now there is a place, and it gives way: out of what the body itself leans into, aside from walls, and then up over
/// the roof of his own car, as a wall may have moved it against that. Whoever sinks takes the picture along at last, or the roof would
/// lift it out of the water again. In a room that is made to be looked into, that room's measures hold in place of all this.
/// </para>
/// <para>
/// People don't. What becomes of those in the way is up to <see cref="RigCamera"/>, once the picture has its place. In a fight it moves
/// aside and looks past them (<see cref="LookPast"/>). Elsewhere they turn to glass, as vehicles do (<see cref="ClearSight"/>). Right
/// before the lens everybody fades, the hero too (<see cref="NearFade"/>). While somebody talks, the picture goes to where nobody stands
/// before his face (<see cref="TalkShot"/>).
/// </para>
/// </summary>
sealed class EyeWay
{
    /// <summary>How fast the picture glides back out after a wall.</summary>
    const float OutwardRate = 4;

    /// <summary>Metres over the middle of a vehicle that goes under, and by which the picture is lowered at most to go with it.</summary>
    const float RoofHeight = 1.2f, DeepestDip = 6;

    readonly CameraRigController rig;
    readonly CameraObstacles obstacles = new();
    readonly OwnRoof roof = new();
    readonly WallBehind wall = new();
    readonly WallBeside front = new();
    readonly AlongFront along = new();
    readonly BackingOff backing;

    /// <summary>Where the picture was last taken from, but for walls beside it and the roof.</summary>
    Vector3 place;

    /// <summary>Degrees like those of the rig, which knows nothing of walls.</summary>
    float yaw;

    /// <summary>How much of the way to his shoulder the picture has gone: 0 is straight behind him.</summary>
    float aside = 1;

    /// <summary>Metres from his neck to the right at which the picture was last taken.</summary>
    float sideways;

    public EyeWay(CameraRigController rig) => (this.rig, backing) = (rig, new(rig, wall));

    /// <summary>Metres from his shoulder back to the eye.</summary>
    public float Length { get; set; }

    Vector3 Hero => rig.Anchor!.Goal;

    /// <summary>The picture is that of his own eyes, which stay where they are.</summary>
    bool IsThroughHisEyes => rig.ActiveMotor.IsImmediate;

    bool IsSeenAsOnFoot => !rig.IsInside && !IsThroughHisEyes;

    /// <param name="anchor">At which the picture looks. It glides after the hero.</param>
    /// <param name="shoulder">Metres to the right of that and above it.</param>
    /// <param name="distance">Metres that the eye would be behind it if nothing were in the way.</param>
    public void Go(Vector3 anchor, Vector2 shoulder, float distance)
    {
        KnowOwnVehicle();
        // Each way begins where the last one ended, and the first one in the body itself, which is in no wall.
        var body = backing.IsOn ? rig.Ridden!.Transform.Position with { Y = Hero.Y } : Hero;
        // All of it goes off the front along which he drives, or the next house would stop it.
        var offFront = along.Beside(body, Vector3.Transform(Vector3.UnitX, Maths.Euler(0, rig.Yaw))) - body;
        var neck = CameraObstacles.Toward(body + offFront, anchor + Vector3.UnitY * shoulder.Y + offFront,
            backing.IsOn ? BackingOff.OffWalls : CameraObstacles.Touching);
        yaw = rig.Yaw + backing.PastWalls(front, neck, Vector3.Transform(-Vector3.UnitZ, Maths.Euler(rig.Pitch, rig.Yaw)), distance,
            isWanted: rig.IsInside && rig.ActiveMotor is RigFollowMotor);
        var rotation = Maths.Euler(rig.Pitch, yaw);
        var seesStreet = rig.ActiveMotor is RigFollowMotor { SeesStreet: true } && !(backing.LooksThrough && wall.IsOpen);
        along.Feel(seesStreet ? rig.Ridden.OrNull()?.Transform : null, rotation, backing.IsOn);
        var start = CameraObstacles.Toward(neck, neck + Vector3.Transform(Vector3.UnitX, rotation) * shoulder.X);
        var back = Vector3.Transform(-Vector3.UnitZ, rotation);
        var room = wall.FindRoom(Hero, isWanted: !rig.Ridden.Exists() && !IsThroughHisEyes);
        start = BesideThings(neck, start, back, distance, areWallsFelt: IsSeenAsOnFoot && !room.Exists());
        if (!room.Exists())
            GoBack(neck, start, back, distance, rotation);
        else if (room.isPit)
            LookInto(room, back);
        else
            GoBackIn(room, start, back, distance, rotation);
        if (rig.Camera.Exists())
            LeaveOut(rig.Camera, neck);
    }

    void LeaveOut(Camera camera, Vector3 neck)
    {
        (camera.Room, camera.Foot) = (null, null);
        if (backing.LooksThrough)
            (camera.Cut, camera.Foot) = WallBehind.LeftOut(rig.Ridden!.Transform, rig.Transform.Position);
        else
            (camera.Room, camera.Cut) = wall.LeftOut(neck, rig.Transform.Position, IsSeenAsOnFoot);
    }

    /// <summary>
    /// Along the side of a lorry or past the corner of a house there is room behind him, but none behind the shoulder on that side. So the
    /// picture goes only as far aside as costs little of that room.
    /// </summary>
    Vector3 BesideThings(Vector3 neck, Vector3 shoulder, Vector3 back, float distance, bool areWallsFelt)
    {
        const float worth = 0.8f, finest = 0.03f;
        // Through a wall right behind him it looks in any case, and of one into which he leans nobody can tell where it ends.
        areWallsFelt = areWallsFelt && !obstacles.IsIn(neck, CameraObstacles.Radius, CameraObstacles.Walls)
            && CameraObstacles.Room(neck, back, distance) > WallBehind.Tight;
        var wanted = RoomBehind(0) * worth;
        var free = 1f;
        if (RoomBehind(free) < wanted)
        {
            free = 0;
            for (var part = 0.5f; part > finest; part /= 2)
                if (RoomBehind(free + part) >= wanted)
                    free += part;
        }
        // Out of the cab at once, back over the shoulder gently.
        aside = MathF.Min(free, Maths.Lerp(aside, free, OutwardRate * Time.Delta));
        return Vector3.Lerp(neck, shoulder, aside);

        float RoomBehind(float share)
        {
            var from = Vector3.Lerp(neck, shoulder, share);
            return obstacles.RoomBesideVehicles(from, back, areWallsFelt ? CameraObstacles.Room(from, back, distance) : distance);
        }
    }

    void GoBack(Vector3 neck, Vector3 start, Vector3 back, float distance, Quaternion rotation)
    {
        var beforeWall = CameraObstacles.Room(start, back, distance);
        var reach = backing.ReachThrough(start, back, beforeWall, distance, Length)
            ?? wall.Reach(start, back, beforeWall, distance, isWanted: IsSeenAsOnFoot);
        reach = CameraObstacles.ThisSideOfWater(start, back, reach);
        // Before a wall at once, out again gently.
        var next = Math.Min(reach, Maths.Lerp(Length, reach, OutwardRate * Time.Delta));
        Length = obstacles.BeforeVehicles(start, back, next);
        if (Length < next)
            Length = BehindVehicles(start, back, next, reach) ?? Length;
        place = wall.IsOpen ? start + back * Length : OutOfThings(start, back, reach);
        // Walls are felt for on this side of one that is looked through. Close behind the hero there is little to move aside for.
        var (end, right) = (wall.IsOpen ? start + back * MathF.Min(Length, beforeWall) : place, Vector3.Transform(Vector3.UnitX, rotation));
        var eye = place + right * MathF.Min(1, Length)
            * (IsSeenAsOnFoot ? CameraObstacles.BesideWalls(start, end, right) : CameraObstacles.BesideFacades(end, right));
        eye = roof.Over(GlideAside(neck, eye, right), MathF.Max(0, distance - Length));
        var pitch = rig.Pitch + rig.Tilt * backing.Ground(beforeWall, Length, distance);
        if (rig.IsInside || !rig.Ridden.Exists() && !IsThroughHisEyes)
            rotation = Maths.Euler(roof.Lower(pitch, eye, Vector3.Transform(Vector3.UnitZ, Maths.Euler(0, yaw)),
                rig.IsInside ? null : Hero), yaw + along.Turn);
        rig.Transform.SetPose(rig.Ridden.Exists() ? WithTheSunken(rig.Ridden.Transform.Position, eye) : eye, rotation);
    }

    /// <summary>There may be room only behind a vehicle, which it would never pass gently. It goes no farther than it must.</summary>
    float? BehindVehicles(Vector3 start, Vector3 back, float next, float reach)
    {
        const float step = 0.2f;
        for (var way = next + step; way < reach + step; way += step)
            if (MathF.Min(way, reach) is var end && obstacles.BeforeVehicles(start, back, end) >= end)
                return end;
        return null;
    }

    /// <summary>
    /// Whoever runs past a corner sees the picture glide aside. Where a wall would fill it meanwhile, as in a fast turn, it goes at once,
    /// but only as far as it must.
    /// </summary>
    Vector3 GlideAside(Vector3 neck, Vector3 eye, Vector3 right)
    {
        // As a share of the way, and in metres.
        const float finest = 0.05f, clearance = 0.5f;
        var wanted = Vector3.Dot(eye - neck, right);
        var rest = IsSeenAsOnFoot ? Maths.Lerp(sideways, wanted, OutwardRate * Time.Delta) - wanted : 0;
        // What it will stand in is looked through.
        if (rest != 0 && !obstacles.IsIn(eye) && !IsClear(rest))
        {
            var clear = 0f;
            for (var part = 0.5f; part > finest; part /= 2)
                if (IsClear(rest * (clear + part)))
                    clear += part;
            rest *= clear;
        }
        sideways = wanted + rest;
        return eye + right * rest;

        bool IsClear(float aside)
        {
            var between = eye + right * aside;
            // While it looks through a wall, it may stand in whatever lies behind one.
            return wall.IsOpen
                ? !obstacles.IsIn(between) || CameraObstacles.TryFindWall(neck, between - neck, Vector3.Distance(neck, between), out _)
                : !obstacles.IsIn(between, clearance) && CameraObstacles.IsFree(neck, between);
        }
    }

    /// <summary>Through its wall, if there is no other place.</summary>
    void GoBackIn(OpenRoom room, Vector3 start, Vector3 back, float distance, Quaternion rotation)
    {
        var reach = room.Reach(start, back, distance);
        Length = Math.Min(reach, Maths.Lerp(Length, room.ReachOverSteps(start, back, reach), OutwardRate * Time.Delta));
        place = room.BetweenWalls(start + back * Length, back);
        rig.Transform.SetPose(place, rotation);
    }

    void LookInto(OpenRoom pit, Vector3 back)
    {
        place = pit.Above(back);
        var way = pit.Transform.Position - place;
        rig.Transform.SetPose(place, Maths.Euler(
            MathF.Atan2(-way.Y, Maths.Flat(way).Length()) * Maths.RadiansToDegrees, rig.Yaw));
    }

    void KnowOwnVehicle()
    {
        if (rig.Ridden.Exists() || !roof.Covers(Hero))
            (obstacles.Own, roof.Vehicle) = (rig.Ridden, rig.Ridden.OrNull()?.Transform);
    }

    /// <summary>
    /// Now and then the body itself leans into a wall or a car, which then stops no sweep. The picture waits until it is out again
    /// or, where it cannot stay either, looks from elsewhere on its way.
    /// </summary>
    Vector3 OutOfThings(Vector3 start, Vector3 back, float reach)
    {
        var wanted = start + back * Length;
        if (!obstacles.IsIn(wanted))
            return wanted;
        if (Vector3.Distance(wanted, place) < CameraRigController.Leap && !obstacles.IsIn(place))
            return place;
        for (var part = 1f; part >= 0; part -= 0.125f)
            if (!obstacles.IsIn(start + back * (reach * part)))
            {
                Length = reach * part;
                return start + back * Length;
            }
        return wanted;
    }

    /// <summary>Whoever goes under with his vehicle sees it: the picture follows through the surface.</summary>
    static Vector3 WithTheSunken(Vector3 vehicle, Vector3 eye)
    {
        var top = vehicle + Vector3.UnitY * RoofHeight;
        if (!WaterManager.IsInsideWater(top) || WaterManager.IsInsideUnderwaterBlocker(top))
            return eye;
        for (var depth = 0f; depth < DeepestDip; depth += CameraObstacles.Radius)
            if (WaterManager.IsInsideWater(eye - Vector3.UnitY * depth))
                return eye - Vector3.UnitY * (depth > 0 ? depth + CameraObstacles.Radius : 0);
        return eye;
    }
}
