namespace App.Traffic;

/// <summary>Knows every car that drives by itself.</summary>
public sealed class VehiclesManager : Component
{
    /// <summary>Things in the lanes of which all drivers know.</summary>
    const int MostObstructions = 8;

    /// <summary>Metres before it from which one reckons with it, and seconds more of driving.</summary>
    const float Sight = 14, Reaction = 1;

    readonly List<RoadSeeker> seekers = new(32);
    readonly Obstruction[] obstructions = [.. Enumerable.Range(0, MostObstructions).Select(static _ => new Obstruction())];

    /// <summary>Those who are stuck think of their way out, one after the other.</summary>
    internal Manoeuvre Manoeuvre { get; } = new();

    public void Register(RoadSeeker seeker) => seekers.AddUnique(seeker);

    public void Unregister(RoadSeeker seeker) => seekers.Remove(seeker);

    /// <summary>The next thing that stands in a car's lane, as somebody has found out.</summary>
    internal Obstruction? ObstructionBefore(RoadSeeker seeker)
    {
        foreach (var one in obstructions)
            if (one.Ahead(seeker) is > 0 and var ahead && ahead < Sight + seeker.Speed * Reaction && !one.IsOver)
                return one;
        return null;
    }

    /// <summary>Somebody has to go around something.</summary>
    internal Obstruction Report(RoadSeeker finder, Collider thing)
    {
        if (ObstructionBefore(finder) is { } known)
            return known;
        var longestAgo = obstructions[0];
        foreach (var one in obstructions)
            if (one.IsOver || !longestAgo.IsOver && one.Since < longestAgo.Since)
                longestAgo = one;
        longestAgo.Begin(finder, thing);
        return longestAgo;
    }

    /// <summary>Metres to where a car has to stop to let somebody else get past something.</summary>
    internal float RoomBeforeNarrows(RoadSeeker seeker)
    {
        var room = float.MaxValue;
        foreach (var one in obstructions)
            if (!one.IsOver)
                room = MathF.Min(room, one.RoomBefore(seeker));
        return room;
    }

    /// <summary>Somebody who has waited on the other lane drives on.</summary>
    internal bool IsAnySetOutFor(Obstruction obstruction)
    {
        foreach (var car in seekers)
            if (obstruction.IsSetOutFor(car))
                return true;
        return false;
    }

    /// <summary>Somebody is still there who comes the other way.</summary>
    internal bool IsTaken(Obstruction obstruction)
    {
        foreach (var car in seekers)
            if (obstruction.IsTakenBy(car))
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

    /// <summary>The lane's begin isn't full of cars that stand, be it before something around which they will have to drive.</summary>
    public bool HasRoom(TrafficRoute lane, float length)
    {
        const float standing = 1.5f, gap = 2;
        foreach (var car in seekers)
            if (car.Route == lane && (car.Enabled || car.IsAstray && car.IsOnLane) && car.GetSeekPosition() - car.length < length + gap
                && car.Speed < standing)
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
}
