namespace App.Traffic;

/// <summary>Knows every car that drives by itself.</summary>
public sealed class VehiclesManager : Component
{
    /// <summary>Metres around an obstacle, and seconds, in which others know of it from the one who drove around it last.</summary>
    const float ObstacleRadius = 10, ObstacleMemory = 30;

    readonly List<RoadSeeker> seekers = new(32);
    readonly List<Obstacle> obstacles = new(8);
    readonly List<Narrows> narrows = new(8);

    /// <summary>Those who are stuck think of their way out, one after the other.</summary>
    internal Manoeuvre Manoeuvre { get; } = new();

    public void Register(RoadSeeker seeker) => seekers.AddUnique(seeker);

    public void Unregister(RoadSeeker seeker) => seekers.Remove(seeker);

    /// <summary>Somebody drives around something here.</summary>
    public void ShowWayAround(Vector3 place)
    {
        obstacles.RemoveAll(static obstacle => Time.Now - obstacle.SeenAt > ObstacleMemory);
        for (var i = 0; i < obstacles.Count; i++)
            if (obstacles[i].IsNear(place))
            {
                obstacles[i] = obstacles[i] with { SeenAt = Time.Now };
                return;
            }
        obstacles.Add(new(place, Time.Now, Time.Now));
    }

    /// <summary>Others have driven around something here just now.</summary>
    public bool IsWayAroundKnown(Vector3 place) => ObstructedFor(place) > 0;

    /// <summary>Seconds since the first car had to look for a way around something here; 0 where nobody has.</summary>
    public float ObstructedFor(Vector3 place)
    {
        foreach (var obstacle in obstacles)
            if (Time.Now - obstacle.SeenAt < ObstacleMemory && obstacle.IsNear(place))
                return Time.Now - obstacle.Since;
        return 0;
    }

    /// <summary>Called again and again by somebody who gets past something here, on the lane of those who come towards him.</summary>
    public void AskForRoom(RoadSeeker seeker, Vector3 place)
    {
        for (var i = narrows.Count - 1; i >= 0; i--)
            if (narrows[i].IsOver || narrows[i].By == seeker)
                narrows.RemoveAt(i);
        narrows.Add(new(seeker, place, Time.Now));
    }

    /// <summary>Metres to where a car has to stop to let somebody else get past something.</summary>
    public float RoomBeforeNarrows(RoadSeeker seeker)
    {
        var room = float.MaxValue;
        foreach (var narrow in narrows)
            if (!narrow.IsOver && narrow.By != seeker)
                room = MathF.Min(room, narrow.RoomBefore(seeker));
        return room;
    }

    /// <summary>Somebody is still there who comes the other way.</summary>
    /// <param name="heading">Of whoever asked for room there.</param>
    public bool IsNarrowsTaken(Vector3 place, Vector3 heading)
    {
        foreach (var car in seekers)
            if (Vector3.DistanceSquared(car.Place, place) < Narrows.Inside * Narrows.Inside
                && Vector3.Dot(car.ComponentsRoot.Forward, heading) < -0.5f && car.Object.ActiveInHierarchy)
                return true;
        return false;
    }

    /// <summary>The car ahead on this lane or the next.</summary>
    public RoadSeeker? GetNext(RoadSeeker seeker, float maxDistance)
    {
        if (NearestOn(seeker.Route, seeker, seeker.GetSeekPosition(), maxDistance).OrNull() is { } ahead)
            return ahead;
        if (!seeker.NextRoute.Exists())
            return null;
        var rest = seeker.Road!.Length - seeker.GetSeekPosition();
        return rest > maxDistance ? null : NearestOn(seeker.NextRoute, seeker, 0, maxDistance - rest);
    }

    /// <summary>The lane's begin isn't full of cars that stand.</summary>
    public bool HasRoom(TrafficRoute lane, float length)
    {
        const float standing = 1.5f, gap = 2;
        foreach (var car in seekers)
            if (car.Route == lane && car.Enabled && car.GetSeekPosition() - car.length < length + gap && car.Speed < standing)
                return false;
        return true;
    }

    /// <summary>On this way across a crossing somebody drives who is on no lane: around something, or to one who needs help.</summary>
    public bool IsAnyAstray(TrafficRoute crossing, RoadSeeker self)
    {
        if (crossing.mustBeEmptyRoutes.Length == 0)
            return false;
        foreach (var car in seekers)
            if (car != self && car.IsAstray && car.Obstructs(crossing))
                return true;
        return false;
    }

    /// <summary>A car drives towards that place and is there within so many seconds.</summary>
    public bool IsAnyComing(Vector3 place, float seconds)
    {
        const float width = 3;
        foreach (var car in seekers)
        {
            var (way, speed) = (place - car.ComponentsRoot.Position, car.Speed);
            var ahead = Vector3.Dot(way, car.ComponentsRoot.Forward);
            if (speed > 1 && ahead > 0 && ahead < speed * seconds + width
                && way.LengthSquared() - ahead * ahead < width * width)
                return true;
        }
        return false;
    }

    /// <summary>Here one is out of the way of a car that will be where the next step leads within so many seconds.</summary>
    public bool LeadsBeforeCar(Vector3 here, Vector3 step, float seconds)
    {
        // Metres from its side. Whoever is nearer to its way than the lesser of them is felt by a fast car, which brakes for him.
        const float safe = 1.3f, narrow = 0.6f;
        foreach (var car in seekers)
            if (car.Speed > 1 && (car.IsAt(step, safe) || car.Reaches(step, seconds, safe)) && !car.Reaches(here, seconds, narrow))
                return true;
        return false;
    }

    RoadSeeker? NearestOn(TrafficRoute? route, RoadSeeker self, float from, float maxDistance)
    {
        RoadSeeker? nearest = null;
        var least = maxDistance;
        foreach (var other in seekers)
        {
            var ahead = other.GetSeekPosition() - from;
            if (other == self || other.Route != route || !other.IsOnLane || ahead > least
                || ahead < 0 && route == self.Route)
                continue;
            (nearest, least) = (other, ahead);
        }
        return nearest;
    }

    readonly record struct Narrows(RoadSeeker By, Vector3 Place, float AskedAt)
    {
        /// <summary>Metres before it and beside it, seconds for which it holds, and metres a second squared with which one stops in time.</summary>
        public const float Before = 11, Inside = 9.5f;
        const float Beside = 2, Memory = 0.5f, Braking = 4;

        public bool IsOver => Time.Now - AskedAt > Memory;

        /// <summary>Whoever is there already, or can't stop any more, drives on.</summary>
        public float RoomBefore(RoadSeeker seeker)
        {
            var (way, ahead) = (Place - seeker.Place, seeker.ComponentsRoot.Forward);
            var room = Vector3.Dot(way, ahead) - Before;
            return room > seeker.Speed * seeker.Speed / (2 * Braking) - 1 && (way - ahead * (room + Before)).Length() < Beside ? room : float.MaxValue;
        }
    }

    readonly record struct Obstacle(Vector3 Place, float Since, float SeenAt)
    {
        public bool IsNear(Vector3 place) => Vector3.DistanceSquared(Place, place) < ObstacleRadius * ObstacleRadius;
    }
}
