namespace App.Player;

/// <summary>
/// A house front along which somebody drives. The picture swings after him, and in a bend it would stand in that wall; pressed against it,
/// it shows his back and no street. So it swings aside, away from the wall, as far as it must. Whoever backs off is seen from farther away,
/// and for him it does so before he reaches a wall that is behind him at a slant. A lorry is seen from above the roofs of shops, which must
/// not hide it either.
/// </summary>
sealed class WallBeside
{
    /// <summary>The share of the way back that has to be free, and that for whoever backs off: he is soon there.</summary>
    const float Enough = 0.85f, EnoughBehind = 1.1f;

    /// <summary>
    /// Degrees from one place to the next that it tries, and at most, also for whoever backs off; with a wall right behind him there is
    /// none.
    /// </summary>
    const float Step = 7, Farthest = 42, FarthestBehind = 63;

    /// <summary>
    /// The share of the way there that it makes good in a second, and of that back: at the end of a wall the eye still has to get past.
    /// </summary>
    const float Rate = 8, ReturnRate = 2.5f;

    /// <summary>Degrees a second at most for lorries and for whoever backs off: from so far away more would be a whirl.</summary>
    const float Fastest = 80;

    /// <summary>Metres above the ground that are free as well, or the roof of a shop could hide him; and beside the way there.</summary>
    const float Shop = 2.5f, Beside = 0.8f;

    /// <summary>The middle of a vehicle and its rear corners, in its own frame.</summary>
    static readonly Vector3[] corners = [new(0, 1.2f, 0), new(-1, 1.2f, -2), new(1, 1.2f, -2)];

    float swing;

    /// <summary>There is a place from which he is seen.</summary>
    public bool HasWay { get; private set; }

    /// <summary>Degrees by which the picture looks to the right of where it would.</summary>
    /// <param name="from">Where he is.</param>
    /// <param name="back">From there to the eye.</param>
    /// <param name="vehicle">All of which should be seen; none for a car that goes ahead.</param>
    /// <param name="isWanted">Nobody looks around.</param>
    public float Find(Vector3 from, Vector3 back, float distance, Transform? vehicle, bool isBackingOff, bool isWanted)
    {
        var found = isWanted ? Needed(from, back, distance, vehicle, isBackingOff) : null;
        var needed = found ?? 0;
        var rate = isWanted && MathF.Abs(needed) < MathF.Abs(swing) ? ReturnRate : Rate;
        var next = Maths.Lerp(swing, needed, 1 - MathF.Exp(-rate * Time.Delta));
        swing = vehicle.Exists() ? Maths.MoveTowards(swing, next, Fastest * Time.Delta) : next;
        HasWay = found is not null;
        return swing;
    }

    /// <summary>All of his vehicle is in the picture, or at least its middle; ahead, he himself is enough.</summary>
    static float? Needed(Vector3 from, Vector3 back, float distance, Transform? vehicle, bool isBackingOff) =>
        (vehicle.Exists() ? Turn(from, back, distance, vehicle, corners.Length, isBackingOff) : null)
        ?? Turn(from, back, distance, vehicle, isBackingOff ? 1 : 0, isBackingOff);

    /// <param name="count">So many of its corners have to be seen.</param>
    static float? Turn(Vector3 from, Vector3 back, float distance, Transform? vehicle, int count, bool isBackingOff)
    {
        var (needed, farthest) = isBackingOff ? (distance * EnoughBehind, FarthestBehind) : (distance * Enough, Farthest);
        if (IsFree(0))
            return 0;
        for (var aside = Step; aside <= farthest; aside += Step)
            foreach (var side in (ReadOnlySpan<float>)[aside, -aside])
                if (IsFree(side))
                    return side;
        return null;

        bool IsFree(float aside)
        {
            var way = Vector3.Transform(back, Maths.Euler(0, aside));
            var isFree = CameraObstacles.Room(from, way, MathF.Max(distance, needed)) >= needed
                && (!isBackingOff || IsLevelFree(vehicle!, way, needed));
            for (var i = 0; isFree && i < count; i++)
                isFree = IsSeen(vehicle!.TransformPoint(corners[i]), from + way * distance);
            return isFree;
        }

        // Ahead, what else stands beside the street is soon passed, and not worth a swing.
        bool IsSeen(Vector3 corner, Vector3 eye) => isBackingOff ? CameraObstacles.IsFree(corner, eye)
            : !PhysicsQuery.Line(corner, eye, out _, 1 << Layers.Climbable, Triggers.Ignore);
    }

    static bool IsLevelFree(Transform vehicle, Vector3 way, float distance)
    {
        var (from, length) = (vehicle.Position + Vector3.UnitY * Shop, Maths.Flat(way).Length() * distance);
        return CameraObstacles.Room(from, Maths.SafeNormalize(Maths.Flat(way)), length, Beside) >= length;
    }
}
