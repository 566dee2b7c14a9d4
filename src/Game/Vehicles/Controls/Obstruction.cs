namespace App.Vehicles;

/// <summary>
/// What a vehicle has touched and can't push: something built, or much heavier. Whoever helps its driver past that asks here whether it
/// stands before the vehicle and holds it, or beside it.
/// </summary>
sealed class Obstruction
{
    /// <summary>How much a touch pushes along the vehicle at least that holds it, and how much aside where it is beside it.</summary>
    const float Holding = 0.25f, Aside = 0.5f;

    /// <summary>How much a touch looks up or down at most: the ground leaves room to turn.</summary>
    const float Upright = 0.5f;

    /// <summary>
    /// Seconds for which a touch counts: then the vehicle is past, and drives straight on. Beside a wall it bounces a little, and farther
    /// off a lorry that it has pushed against.
    /// </summary>
    const float Lasting = 0.1f, Bouncing = 0.15f, OffLorry = 0.8f;

    /// <summary>
    /// How many times as heavy something is that isn't pushed; the same for a car whose driver brakes; and for any that a driver who steers
    /// wants to get past.
    /// </summary>
    const float Heavier = 3, Braked = 1.5f, Alike = 0.6f;

    /// <summary>Kilograms from which a vehicle is a lorry, and stands like a wall to any other beside it.</summary>
    internal const float Lorry = 5000;

    /// <summary>Metres to a side up to which something heavy is before its middle, and its driver chooses where he gets past.</summary>
    const float Middle = 0.5f;

    /// <summary>
    /// How much a wall pushes aside at least along which it slips where its driver steers, and backwards by itself; and for how many
    /// seconds that counts: a crash turns it square to it.
    /// </summary>
    const float Slanting = 0.12f, Slipping = 0.33f, Crash = 1;

    /// <summary>
    /// What else decides to which side it gets along a wall, on the scale of that push: where he steered last, where the wall ends soon,
    /// and that the lane before a house leads to the left.
    /// </summary>
    const float Wish = 0.5f, End = 0.3f, Traffic = 0.1f;

    /// <summary>
    /// Seconds without a touch after which it has left a wall, and how much it looks into that at most while it drives along, as a cosine.
    /// </summary>
    const float Left = 0.7f, Along = 0.15f;

    /// <summary>Metres by which the ground rises at most where a vehicle gets over it.</summary>
    const float Kerb = 0.4f;

    internal static readonly int Walls = Layers.Mask(Layers.Default, Layers.Climbable, Layers.Ground, Layers.Impact);

    /// <summary>See <see cref="WayRound"/>.</summary>
    Vector3 place, face;

    /// <summary>How much it was pushed to the right at most, -1 to 1.</summary>
    float slant;

    /// <summary>What holds it can be moved, though not by this vehicle, and its middle lies so many metres to the right.</summary>
    float? heavyAside;

    float feltAt = float.MinValue, besideUntil = float.MinValue;

    /// <summary>Since the last step, in the world; the normals point at the vehicle.</summary>
    internal List<(Vector3 Point, Vector3 Normal)> Touches { get; } = new(8);

    /// <summary>It is no wall, but would be a long push.</summary>
    internal bool IsHeavy => IsFelt && heavyAside is not null;

    /// <summary>Metres a second along the vehicle with which it drives on before it.</summary>
    internal float Pace { get; private set; }

    /// <summary>It is so long that nobody gets past both of its ends.</summary>
    internal bool IsLorry { get; private set; }

    /// <summary>It holds the vehicle.</summary>
    internal bool IsFelt => Time.PhysicsNow <= feltAt + Lasting;

    internal bool IsBeside => Time.PhysicsNow <= besideUntil;

    /// <summary>Where something was beside it last: -1 is to the left, 1 to the right.</summary>
    internal int Side { get; private set; }

    /// <summary>Walls, posts, and what else stands there for good, like a dumpster. Of the ground that is a skip, and no kerb.</summary>
    /// <param name="height">At which the vehicle meets it.</param>
    internal static bool IsBuilt(Collider thing, float height) =>
        thing.Object.Layer == Layers.Ground ? thing is BoxCollider && thing.Bounds.Max.Y > height + Kerb
            : (Walls & 1 << thing.Object.Layer) != 0 && !(thing.Object.Layer == Layers.Impact && thing.Body.Exists());

    /// <summary>Call it for what touches the vehicle.</summary>
    internal void Feel(Body vehicle, in Collision touch, bool isSteering)
    {
        if (touch.Points.Count == 0)
            return;
        var (other, push) = (touch.OtherBody, Vector3.Dot(touch.Normal, vehicle.Transform.Right));
        var isBuilt = !other.Exists() && IsBuilt(touch.Other, touch.Points[0].Y);
        var isWall = isBuilt || other.Exists() && other.mass > MathF.Min(vehicle.mass * Heavier, Lorry);
        if (isWall && MathF.Abs(push) > Aside)
            (besideUntil, Side) = (Time.PhysicsNow + (isBuilt ? Bouncing : OffLorry), -MathF.Sign(push));
        if (MathF.Abs(touch.Normal.Y) > Upright || CanPush(vehicle, other, isSteering)
            || touch.Other.Find<BreakableItem>().OrNull()?.FallsBefore(vehicle) == true)
            return;
        for (var i = 0; i < touch.Points.Count; i++)
            Touches.Add((touch.Points[i], touch.Normal));
        if (!isBuilt && !other.Exists() || MathF.Abs(Vector3.Dot(touch.Normal, vehicle.Transform.Forward)) <= Holding)
            return;
        if (Time.PhysicsNow > feltAt + Crash || MathF.Abs(push) > MathF.Abs(slant))
            slant = push;
        (feltAt, place, face) = (Time.PhysicsNow, vehicle.Transform.InverseTransformPoint(touch.Points[0]), touch.Normal);
        IsLorry = other.Exists() && other.mass > Lorry;
        heavyAside = other.Exists() ? vehicle.Transform.InverseTransformPoint(other.WorldCenterOfMass).X : null;
        Pace = other.Exists() ? Vector3.Dot(other.Velocity, vehicle.Transform.Forward) : 0;
    }

    /// <summary>What held it last still lies before it, or behind it on its way back.</summary>
    internal bool IsAhead(Body vehicle, float throttle) => Time.PhysicsNow <= feltAt + Left
        && Vector3.Dot(vehicle.Transform.Forward, face) * MathF.Sign(throttle) < -Along;

    /// <summary>What holds it pushes it that way.</summary>
    internal bool IsSlanting(int way) => slant * way > Slanting;

    /// <summary>-1 is to the left, 1 to the right. 0 is neither: it is driven away from there, or backs up to a wall.</summary>
    /// <param name="wheel">Any of the outer ones.</param>
    /// <param name="steering">Where its driver wants to get past.</param>
    /// <param name="wanted">Where he steered last, on the same scale as the way.</param>
    /// <param name="isWall">It gets along there, and not past it.</param>
    internal int FindWay(Body vehicle, float throttle, Wheel wheel, float steering, int wanted, out bool isWall)
    {
        isWall = false;
        if (!IsFelt || place.Z * throttle <= 0)
            return 0;
        if (heavyAside is { } aside)
            return steering != 0 && MathF.Abs(aside) < Middle ? MathF.Sign(steering) : aside > 0 ? -1 : 1;
        if (new WayRound(vehicle, place, face).Find(wheel, MathF.Sign(steering), out var nearerEnd) is var way and not 0)
            return way;
        isWall = true;
        // Whoever backs up to a house may want to stand there.
        if (throttle < 0)
            return MathF.Abs(slant) > Slipping ? MathF.Sign(slant) : 0;
        return slant + Wish * wanted + End * nearerEnd > Traffic ? 1 : -1;
    }

    /// <summary>The same for a post or the corner of a house only. Any wall is 0.</summary>
    /// <param name="wanted">The side that it takes if it can, and else the nearer one.</param>
    internal int FindWayRound(Body vehicle, Wheel wheel, int wanted = 0) =>
        new WayRound(vehicle, place, face).Find(wheel, wanted, out _);

    /// <summary>Motorbikes get past a car and cars past a bus, which would be a long push.</summary>
    static bool CanPush(Body vehicle, Body? other, bool isSteering) => other.Exists() && other.mass < vehicle.mass * (isSteering ? Alike
        : (other.Find<VehicleComponents>().OrNull()?.Driver).Exists() ? Braked : Heavier);
}
