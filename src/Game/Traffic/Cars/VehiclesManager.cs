/*
 * Answers spacing questions for self-driving cars from one list of seekers, which cars join
 * through Register and leave through Unregister. Each query scans the whole list: GetNext and
 * HasRoom measure along lanes by seek position, IsAnyComing straight through space.
 */
namespace App.Traffic;

/// <summary>Knows every car that drives by itself.</summary>
public sealed class VehiclesManager : Component
{
    readonly List<RoadSeeker> seekers = new(32);

    public void Register(RoadSeeker seeker) => seekers.AddUnique(seeker);

    public void Unregister(RoadSeeker seeker) => seekers.Remove(seeker);

    /// <summary>The car ahead on this lane or the next.</summary>
    public RoadSeeker? GetNext(RoadSeeker seeker, float maxDistance)
    {
        if (NearestOn(seeker.Route, seeker, seeker.GetSeekPosition(), maxDistance).OrNull() is { } ahead)
            return ahead;
        if (!seeker.NextRoute.Exists())
            return null;
        var rest = seeker.Road!.Length - seeker.GetSeekPosition();
        // What is left of the range goes on into the next lane: with 40 m allowed and 15 m to the
        // lane's end, cars up to 25 m into it count.
        return rest > maxDistance ? null : NearestOn(seeker.NextRoute, seeker, 0, maxDistance - rest);
    }

    /// <summary>The lane's begin isn't full of cars that stand.</summary>
    public bool HasRoom(TrafficRoute lane, float length)
    {
        const float standing = 1.5f, gap = 2;
        // For a length of 5, a standing car 4 m long at position 10 blocks, as 10 - 4 is less than
        // 5 + 2.
        foreach (var car in seekers)
            if (car.Route == lane && car.Enabled && car.GetSeekPosition() - car.length < length + gap && car.Speed < standing)
                return false;
        return true;
    }

    /// <summary>A car drives towards that place and is there within so many seconds.</summary>
    public bool IsAnyComing(Vector3 place, float seconds)
    {
        const float width = 3;
        foreach (var car in seekers)
        {
            var (way, speed) = (place - car.ComponentsRoot.Position, car.Speed);
            var ahead = Vector3.Dot(way, car.ComponentsRoot.Forward);
            // At 10 m/s and 2 s it looks 23 m ahead; Pythagoras gives the sideways distance, kept
            // squared.
            if (speed > 1 && ahead > 0 && ahead < speed * seconds + width
                && way.LengthSquared() - ahead * ahead < width * width)
                return true;
        }
        return false;
    }

    RoadSeeker? NearestOn(TrafficRoute? route, RoadSeeker self, float from, float maxDistance)
    {
        RoadSeeker? nearest = null;
        var least = maxDistance;
        foreach (var other in seekers)
        {
            var ahead = other.GetSeekPosition() - from;
            // Shrinking least to each find leaves the nearest at the end.
            if (other == self || other.Route != route || !other.Enabled || ahead > least
                || ahead < 0 && route == self.Route)
                continue;
            (nearest, least) = (other, ahead);
        }
        return nearest;
    }
}
