namespace App.Player;

/// <summary>
/// A house front along which somebody drives. The picture swings after him, and in a bend it would stand in that wall; pressed against it,
/// it shows his back and no street. So it swings aside, away from the wall, as far as it must.
/// </summary>
sealed class WallBeside
{
    /// <summary>The share of the way back that has to be free.</summary>
    const float Enough = 0.85f;

    /// <summary>Degrees from one place to the next that it tries, and at most; with a wall right behind him there is none.</summary>
    const float Step = 7, Farthest = 42;

    /// <summary>
    /// The share of the way there that it makes good in a second, and of that back: at the end of a wall the eye still has to get past.
    /// </summary>
    const float Rate = 8, ReturnRate = 2.5f;

    /// <summary>The middle of a vehicle and its rear corners, in its own frame.</summary>
    static readonly Vector3[] corners = [new(0, 1.2f, 0), new(-1, 1.2f, -2), new(1, 1.2f, -2)];

    float swing;

    /// <summary>Degrees by which the picture looks to the right of where it would.</summary>
    /// <param name="from">Where he is.</param>
    /// <param name="back">From there to the eye.</param>
    /// <param name="isWanted">Nobody looks around.</param>
    /// <param name="vehicle">If the eye is so high above it that the roof of a shop could hide it.</param>
    public float Find(Vector3 from, Vector3 back, float distance, bool isWanted, Transform? vehicle)
    {
        var needed = isWanted ? Needed(from, back, distance, vehicle) : 0;
        var rate = isWanted && MathF.Abs(needed) < MathF.Abs(swing) ? ReturnRate : Rate;
        swing = Maths.Lerp(swing, needed, 1 - MathF.Exp(-rate * Time.Delta));
        return swing;
    }

    /// <summary>All of his vehicle is in the picture, or at least its middle.</summary>
    static float Needed(Vector3 from, Vector3 back, float distance, Transform? vehicle) => vehicle.Exists()
        ? Turn(from, back, distance, vehicle, corners.Length) ?? Turn(from, back, distance, vehicle, 1) ?? 0
        : Turn(from, back, distance, null, 0) ?? 0;

    /// <param name="count">So many of its corners have to be seen.</param>
    static float? Turn(Vector3 from, Vector3 back, float distance, Transform? vehicle, int count)
    {
        if (IsFree(0))
            return 0;
        for (var aside = Step; aside <= Farthest; aside += Step)
            foreach (var side in (ReadOnlySpan<float>)[aside, -aside])
                if (IsFree(side))
                    return side;
        return null;

        bool IsFree(float aside)
        {
            var way = Vector3.Transform(back, Maths.Euler(0, aside));
            var isFree = CameraObstacles.Room(from, way, distance) >= distance * Enough;
            for (var i = 0; isFree && i < count; i++)
                isFree = CameraObstacles.IsFree(vehicle!.TransformPoint(corners[i]), from + way * distance);
            return isFree;
        }
    }
}
