namespace App.Player;

/// <summary>
/// The wall at the hero's back. Where it leaves too little room behind him, the camera stays there all the same and looks through it, so
/// that he is seen as ever, and the view goes wherever the player turns it. Rooms that are made for it tell how far; any
/// other wall is felt for.
/// </summary>
sealed class WallBehind
{
    /// <summary>Metres to where it stays behind him though a wall is nearer. From farther out one would see the street, too.</summary>
    public const float Nearest = 2.4f;

    /// <summary>
    /// Metres above the ground up to which a driver sees the foot of the wall towards which he backs off, and at which that is felt for:
    /// the eye may be above its roof.
    /// </summary>
    const float Foot = 0.5f, Bonnet = 1.2f;

    /// <summary>Metres by which balconies and signs stand out from the wall below them.</summary>
    const float Protruding = 2;

    /// <summary>Metres that it keeps from floor and ceiling.</summary>
    public const float Clearance = 0.2f;

    /// <summary>Metres behind him that are too few.</summary>
    public const float Tight = 1.6f;

    /// <summary>Metres before a wall within which pillars, lamps and what shops hang out would stand before the lens.</summary>
    const float Relief = 0.35f;

    /// <summary>Metres below him down to which the floor is looked for.</summary>
    const float Deepest = 30;

    /// <summary>Metres below the neck to where a swimmer is in the water, and nobody who stands on a quay.</summary>
    const float Afloat = 1.5f;

    /// <summary>Degrees from the way back to where the walls of a corner are found, those before him last.</summary>
    static readonly float[] sides = [0, 50, -50, 100, -100, 150, -150];

    OpenRoom? room;

    /// <summary>The camera goes through it.</summary>
    public bool IsOpen { get; private set; }

    /// <summary>In which he is.</summary>
    public OpenRoom? FindRoom(Vector3 hero, bool isWanted) => room = isWanted ? OpenRoom.Around(hero, room) : null;

    /// <summary>How straight a driver backs up to a wall, as a cosine: 0 is along it. Where there is none, nothing is beside him.</summary>
    /// <param name="back">From his vehicle to the eye.</param>
    public static float Straightness(Transform vehicle, Vector3 back, float distance) =>
        CameraObstacles.TryFindWall(vehicle.Position + Vector3.UnitY * Bonnet, Maths.Flat(back), distance, out var wall)
            ? MathF.Abs(Vector3.Dot(wall.Normal, Maths.SafeNormalize(Maths.Flat(back)))) : 1;

    /// <summary>How far back the eye can go.</summary>
    /// <param name="room">Before the wall.</param>
    /// <param name="isWanted">Not at the wheel, nor through his own eyes.</param>
    public float Reach(Vector3 from, Vector3 back, float room, float distance, bool isWanted)
    {
        var reach = isWanted && room < (IsOpen ? Nearest : Tight)
            ? MathF.Min(MathF.Min(distance, Nearest), CameraObstacles.ToFloor(from, back, Nearest + Clearance) - Clearance) : 0;
        IsOpen = reach > room;
        return IsOpen ? reach : room;
    }

    /// <summary>The same for a vehicle that backs off: all the way, unless it is a ceiling or a bridge that ends its room.</summary>
    /// <param name="enough">Metres through a wall; 0 for all the way.</param>
    public float ReachAtWheel(Transform vehicle, Vector3 from, Vector3 back, float room, float distance, float enough)
    {
        from.Y = vehicle.Position.Y + Bonnet;
        if (enough > 0)
            distance = MathF.Min(enough, distance);
        IsOpen = room < distance
            && CameraObstacles.TryFindWall(from, Maths.Flat(back), Maths.Flat(back).Length() * room + Protruding, out _);
        return IsOpen ? distance : room;
    }

    /// <summary>What is left out of the picture because it stands between him and the eye.</summary>
    public (Bounds? Room, WallCut? Cut) LeftOut(Vector3 neck, Vector3 eye, bool isWanted) =>
        room.Exists() ? (room.Seen, null) : (null, isWanted ? Between(neck, eye, Nearest + Clearance, out _) : null);

    /// <summary>The same for a vehicle that backs off, and the house whose foot stays.</summary>
    public static (WallCut? Cut, HouseFoot? Foot) LeftOut(Transform vehicle, Vector3 eye)
    {
        var middle = vehicle.Position + Vector3.UnitY * Bonnet;
        var level = eye with { Y = middle.Y };
        return Between(middle, level, Vector3.Distance(middle, eye), out var wall) is { } cut
            ? (cut with { Floor = cut.Floor + Foot }, new(RowOf(wall), PlaneOf(wall, relief: 0))) : default;
    }

    /// <summary>A house and its neighbours in the same front.</summary>
    static Bounds RowOf(in RayHit wall)
    {
        const float step = 6, farthest = 18, before = 1;
        var (row, free) = (wall.Collider.Bounds, Maths.SafeNormalize(Maths.Flat(wall.Normal)));
        for (var aside = -farthest; aside <= farthest; aside += step)
            if (CameraObstacles.TryFindWall(wall.Point + free * before + Vector3.Cross(free, Vector3.UnitY) * aside, -free, before * 2,
                out var other))
                row = row.With(other.Collider.Bounds);
        return row;
    }

    /// <param name="farthest">Metres to the second wall of a corner.</param>
    /// <param name="wall">The first between them.</param>
    static WallCut? Between(Vector3 neck, Vector3 eye, float farthest, out RayHit wall)
    {
        var floor = CameraObstacles.ToFloor(neck, -Vector3.UnitY, Deepest);
        // Of a swimmer one sees the head, and the water about it stays.
        if (CameraObstacles.ThisSideOfWater(neck, -Vector3.UnitY, Afloat) is var surface && surface < Afloat)
            (neck.Y, floor) = (neck.Y - surface, 0);
        var way = eye - neck;
        if (!CameraObstacles.TryFindWall(neck, way, way.Length() + CameraObstacles.Radius, out wall))
            return null;
        var (first, second) = (PlaneOf(wall), default(Plane));
        foreach (var side in sides)
            if (!CameraObstacles.TryFindWall(neck, Vector3.Transform(Maths.Flat(way), Maths.Euler(0, side)), farthest, out var corner))
                continue;
            else if (PlaneOf(corner) is var other && IsAlong(other, first))
                first = NearerTo(neck, other, first);
            else if (second == default || IsAlong(other, second))
                second = NearerTo(neck, other, second);
            // The eye may be before one side wall and behind the other.
            else if (Plane.DotCoordinate(second, eye) >= 0)
                second = other;
        return new(first, second, neck.Y - floor);
    }

    static Plane PlaneOf(in RayHit wall, float relief = Relief)
    {
        var free = Maths.SafeNormalize(Maths.Flat(wall.Normal));
        return new(free, -Vector3.Dot(free, wall.Point) - relief);
    }

    static bool IsAlong(Plane wall, Plane other) => Vector3.Dot(wall.Normal, other.Normal) > 0.9f;

    static Plane NearerTo(Vector3 neck, Plane wall, Plane other) =>
        other == default || Plane.DotCoordinate(wall, neck) < Plane.DotCoordinate(other, neck) ? wall : other;
}
