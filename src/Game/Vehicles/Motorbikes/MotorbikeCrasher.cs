namespace App.Vehicles;

/// <summary>Throws a motorbike's rider off in a hard hit.</summary>
public sealed class MotorbikeCrasher : Component
{
    /// <summary>Newton seconds, not counting what presses up or down.</summary>
    public float commonCrashImpulse = 5000, vehicleCrashImpulse = 4000;

    /// <summary>
    /// How many times its weight counts for the rider what was torn out of the ground, and the share of the hit that he feels at most of
    /// that, of a trunk and of what he only grazes: he gets past all of them.
    /// </summary>
    const float Rooted = 3.1f, Passed = 0.82f;

    /// <summary>The share of a hit on a car that throws him off another motorbike: that gives way, and he flies on over it.</summary>
    const float Toppled = 0.48f;

    /// <summary>
    /// Kilograms of a fence. He rides on at any speed through whatever is no heavier and breaks where a wall would only just throw him
    /// off: a lamp or a bollard is firmer.
    /// </summary>
    const float Light = 70;

    /// <summary>Metres: whatever is no broader is a trunk or a post.</summary>
    const float Slim = 0.8f;

    /// <summary>
    /// Metres from the middle of the bike to its nose, that have to be free behind what only grazes that, and by which one looks above the
    /// touch: a bumper is hit with its lower edge.
    /// </summary>
    const float Nose = 0.8f, Behind = 0.4f, Above = 0.05f;

    /// <summary>Metres by which he leaves the saddle at once, or his legs would hold him on the bike.</summary>
    const float Leap = 0.6f;

    /// <summary>
    /// Metres a second with which he flies on at most, as the hit has taken its share, upwards and to the side: he comes down over a bonnet
    /// or beside his bike, and not far from it.
    /// </summary>
    const float Ahead = 7, Upwards = 2, Aside = 3;

    Body body = null!;
    Vector3 lastVelocity;

    public VehicleComponents Components { get; private set; } = null!;

    protected override void OnCreated()
    {
        Components = this.GetComponentSafe<VehicleComponents>()!;
        body = this.GetComponentSafe<Body>()!;
    }

    protected override void OnPhysicsStep() => lastVelocity = body.Velocity;

    protected override void OnCollisionEnter(Collision collision)
    {
        // At the end of the world he only stops, on open grass: nobody sees that wall.
        if (collision.Other.Object.Layer == Layers.IgnoreRaycast)
            return;
        if (IsHard(collision))
            Throw(Components.ThrowOffDriver(relocateCharacter: false).OrNull()?.Find<RagdollHelper>(), PlaceOf(collision).X > 0 ? -1 : 1);
    }

    bool IsHard(in Collision collision)
    {
        var impulse = Maths.Flat(collision.Normal).Length() * collision.Impulse;
        if ((collision.OtherBody.OrNull()?.Find<MotorbikeControl>()).Exists())
            return impulse > vehicleCrashImpulse * Toppled;
        var least = collision.Other.Object.Tag == Tags.Vehicle ? vehicleCrashImpulse : commonCrashImpulse;
        return impulse > least && impulse * FirmnessOf(collision) > least;
    }

    /// <param name="side">Away from what he hit: -1 is to the left, 1 to the right.</param>
    void Throw(RagdollHelper? rider, int side)
    {
        if (!rider.Exists())
            return;
        rider.Transform.Position += Vector3.UnitY * Leap;
        rider.SetRagdollVelocity(Maths.MoveTowards(Vector3.Zero, lastVelocity, Ahead) + Vector3.UnitY * Upwards
            + Transform.Right * (side * Aside));
    }

    float FirmnessOf(in Collision collision)
    {
        // Street furniture has stopped him like a wall before it gave way.
        if (!collision.OtherBody.Exists() && collision.OtherObject.Find<BreakableItem>().OrNull() is { IsBroken: true } prop)
            return prop.mass <= Light && prop.breakMomentum < commonCrashImpulse ? 0
                : MathF.Min(Passed, Rooted * prop.mass / (prop.mass + body.mass));
        var size = collision.Other.Bounds.Size;
        var isSlim = !collision.OtherBody.Exists() && MathF.Max(size.X, size.Z) < Slim;
        return isSlim || IsGraze(PlaceOf(collision)) ? Passed : 1;
    }

    /// <summary>Nothing stands before the middle of its nose.</summary>
    bool IsGraze(Vector3 place) => place.Z > Nose && !PhysicsQuery.Ray(Transform.TransformPoint(new(0, place.Y + Above, 0)),
        Transform.Forward, out _, place.Z + Behind, triggers: Triggers.Ignore);

    /// <summary>Where it was hit, in its own frame.</summary>
    Vector3 PlaceOf(in Collision collision) =>
        collision.Points.Count > 0 ? Transform.InverseTransformPoint(collision.Points[0]) : default;
}
