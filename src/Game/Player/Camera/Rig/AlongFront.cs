namespace App.Player;

/// <summary>
/// Whoever drives close to a house front would see its wall on half of the picture. So the eye goes aside and looks a little into the
/// street, and his vehicle is seen next to the wall.
/// </summary>
sealed class AlongFront
{
    /// <summary>Metres from the middle of a vehicle to a wall that is close.</summary>
    const float Close = 3.2f;

    /// <summary>Metres by which it counts as closer at most: a motorbike would leave the middle of the picture.</summary>
    const float Closest = 1.8f;

    /// <summary>
    /// Metres by which the eye goes aside and degrees by which it turns, for each metre that the wall is closer. More, and the vehicle
    /// would be at the edge of the picture.
    /// </summary>
    const float Aside = 0.15f, Turning = 3;

    /// <summary>More of both for whoever backs off: he is seen from farther away, and the wall would fill more of the picture.</summary>
    const float MoreAside = 0.35f, MoreTurning = 2.5f;

    /// <summary>The share of the way there that it makes good in a second.</summary>
    const float Rate = 3;

    /// <summary>Metres above the ground: a hedge or a fence hides no street.</summary>
    const float Height = 1.5f;

    /// <summary>Metres before the vehicle at which a wall is felt for: a pillar alone moves little.</summary>
    static readonly float[] places = [-3, 0, 4, 8];

    /// <summary>Metres by which a wall is closer, negative to the right.</summary>
    float closeness;

    /// <summary>How much of its place behind somebody who backs off the picture has reached.</summary>
    float backing;

    /// <summary>Degrees by which the picture looks to the right of where it would.</summary>
    public float Turn => closeness * (Turning + backing * MoreTurning);

    /// <param name="vehicle">None while nobody drives, or he looks around.</param>
    /// <param name="way">As the picture looks.</param>
    public void Feel(Transform? vehicle, Quaternion way, bool isBackingOff)
    {
        var wanted = 0f;
        if (vehicle.Exists())
        {
            var right = Vector3.Transform(Vector3.UnitX, way);
            var ahead = Vector3.Cross(right, Vector3.UnitY);
            foreach (var place in places)
            {
                var from = vehicle.Position + Vector3.UnitY * Height + ahead * (isBackingOff ? -place : place);
                wanted += (Closeness(from, -right) - Closeness(from, right)) / places.Length;
            }
        }
        var part = 1 - MathF.Exp(-Rate * Time.Delta);
        closeness = Maths.Lerp(closeness, Math.Clamp(wanted, -Closest, Closest), part);
        backing = Maths.Lerp(backing, isBackingOff ? 1 : 0, part);
    }

    /// <summary>As far as walls on the other side allow.</summary>
    public Vector3 Beside(Vector3 eye, Vector3 right)
    {
        var way = right * MathF.Sign(closeness);
        return closeness == 0 ? eye : eye + way * CameraObstacles.Room(eye, way, MathF.Abs(closeness) * (Aside + backing * MoreAside));
    }

    static float Closeness(Vector3 from, Vector3 side) =>
        CameraObstacles.TryFindWall(from, side, Close, out var wall) ? Close - wall.Distance : 0;
}
