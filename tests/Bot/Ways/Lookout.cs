namespace Bots;

/// <summary>What a driver sees of the others: who stands in his way or will cross it, and on which side he passes them.</summary>
sealed class Lookout
{
    /// <summary>Metres to the right of the lane: what he would like best comes first.</summary>
    static readonly float[] lines = [0, -1.5f, -3, -4.5f, 1.5f];

    /// <summary>Seconds from one look to the next, and metres a second at which he moves over.</summary>
    const float Reaction = 0.25f, MovingOver = 4;

    /// <summary>Seconds that he looks ahead, and metres more; metres that he leaves before a bumper.</summary>
    const float Foresight = 2, Nearest = 10, Gap = 3;

    /// <summary>Metres from one point at which he looks to the next, and from the middle of his vehicle to where he looks first.</summary>
    const float Step = 3, Bumper = 4;

    /// <summary>Metres a second of whoever drives, and of one who is about to start.</summary>
    const float Driving = 2, Slowly = 3;

    /// <summary>Metres of room around his own middle, and half the length of a car and of a bus or a lorry, which weighs more.</summary>
    const float Room = 2.2f, Car = 2.3f, Lorry = 4.2f, HeavyFrom = 5000;

    static readonly Vector3 half = new(1.35f, 0.4f, Step / 2);

    readonly Collider[] seen = new Collider[16];
    readonly List<SceneObject> vehicles = new(64);
    readonly List<Body> others = new(64);
    float wish, free = float.MaxValue, nextLook;

    /// <summary>Metres to the right of the lane.</summary>
    public float Aside { get; private set; }

    /// <summary>Metres a second with which he hits nobody.</summary>
    public float Look(Bot bot, LanesAhead lanes, Transform car, float speed, float grip)
    {
        if (bot.Elapsed >= nextLook || bot.Elapsed < nextLook - Reaction)
        {
            nextLook = bot.Elapsed + Reaction;
            Choose(lanes, car, MathF.Max(speed, Slowly));
        }
        Aside = Maths.MoveTowards(Aside, wish, MovingOver * Time.PhysicsStep);
        return MathF.Sqrt(2 * grip * MathF.Max(0, free - Gap));
    }

    /// <summary>Somebody who drives would meet him on the straight way to a place, as on the other side of the street.</summary>
    public bool IsCrossed(Transform car, Vector3 place)
    {
        var way = Maths.Flat(place - car.Position);
        Observe(car, way.Length() + Nearest * 2);
        for (var metres = Bumper; metres < way.Length(); metres += Step)
            if (IsMet(car.Position + Vector3.Normalize(way) * metres, metres / Slowly))
                return true;
        return false;
    }

    /// <summary>Some vehicle stands right before his bumper, so that he has to back out first.</summary>
    public bool IsBoxedIn(Transform car, Body body) => IsVehicleAt(car, body, 1);

    /// <summary>Some vehicle stands right behind him, so that he can't back out.</summary>
    public bool IsBoxedInBehind(Transform car, Body body) => IsVehicleAt(car, body, -1);

    bool IsVehicleAt(Transform car, Body body, float end)
    {
        const float Ahead = 0.8f;
        var bumper = body.mass > HeavyFrom ? Lorry : Car;
        var count = PhysicsQuery.OverlapBox(car.TransformPoint(new(0, 0.9f, end * (bumper + Ahead))), new(0.9f, 0.4f, Ahead), car.Rotation,
            seen, Layers.Seen, Triggers.Ignore);
        for (var i = 0; i < count; i++)
            if (!seen[i].Object.IsBelow(car.Object) && seen[i].TryFindAbove(out VehicleComponents? _))
                return true;
        return false;
    }

    void Choose(LanesAhead lanes, Transform car, float speed)
    {
        var horizon = Nearest + speed * Foresight;
        Observe(car, horizon * 2);
        (free, var best) = (Free(lanes, car, speed, 0, horizon), 0f);
        if (free < horizon && Free(lanes, car, speed, wish, horizon) is var kept && kept > free)
            (free, best) = (kept, wish);
        foreach (var line in lines)
            if (free < horizon && Free(lanes, car, speed, line, horizon) is var way && way > free + Gap)
                (free, best) = (way, line);
        wish = best;
        if (free >= horizon)
            free = float.MaxValue;
    }

    /// <summary>Those who drive near him.</summary>
    void Observe(Transform car, float sight)
    {
        others.Clear();
        World.FindAllByTag(Tags.Vehicle, vehicles);
        foreach (var vehicle in vehicles)
            if (vehicle != car.Object && Vector3.Distance(vehicle.Transform.Position, car.Position) < sight
                && vehicle.TryFind(out Body? body) && body.Velocity.Length() > Driving)
                others.Add(body);
    }

    /// <summary>Metres until he meets somebody on this line.</summary>
    float Free(LanesAhead lanes, Transform car, float speed, float aside, float horizon)
    {
        for (var metres = Bumper; metres < horizon; metres += Step)
        {
            var point = lanes.PointBeside(metres, aside);
            if (IsBlocked(car, point, Maths.Euler(0, lanes.HeadingAt(metres))) || IsMet(point, (metres - Bumper) / speed))
                return metres - Bumper;
        }
        return horizon;
    }

    /// <summary>By what stands there.</summary>
    bool IsBlocked(Transform car, Vector3 point, Quaternion heading)
    {
        var count = PhysicsQuery.OverlapBox(point + Vector3.UnitY * 0.9f, half, heading, seen,
            Layers.Seen & ~Layers.Mask(Layers.Ground, Layers.Road, Layers.Water, Layers.Player), Triggers.Ignore);
        for (var i = 0; i < count; i++)
            if (!seen[i].Object.IsBelow(car.Object) && !(seen[i].TryFindAbove(out Body? other) && others.Contains(other)))
                return true;
        return false;
    }

    /// <summary>Somebody will be there in so many seconds if he goes on as he does.</summary>
    bool IsMet(Vector3 point, float seconds)
    {
        foreach (var other in others)
        {
            var way = Vector3.Transform(point - other.Transform.Position - other.Velocity * seconds,
                Quaternion.Conjugate(other.Transform.Rotation));
            if (MathF.Abs(way.X) < Room && MathF.Abs(way.Z) < Room + (other.mass > HeavyFrom ? Lorry : Car))
                return true;
        }
        return false;
    }
}
