namespace App.Vehicles;

/// <summary>Throws a motorbike's rider off in a hard hit.</summary>
public sealed class MotorbikeCrasher : Component
{
    /// <summary>Newton seconds, not counting what presses up or down.</summary>
    public float commonCrashImpulse = 5000, vehicleCrashImpulse = 4000;

    /// <summary>
    /// How many times its weight counts for the rider what was torn out of the ground, and the share of the hit that he feels at most.
    /// </summary>
    const float Rooted = 2.5f, Torn = 0.8f;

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
        var impulse = Maths.Flat(collision.Normal).Length() * collision.Impulse * FirmnessOf(collision);
        if (impulse <= (collision.Other.Object.Tag == Tags.Vehicle ? vehicleCrashImpulse : commonCrashImpulse))
            return;
        Components.ThrowOffDriver(relocateCharacter: false).OrNull()?.Find<RagdollHelper>().OrNull()?.SetRagdollVelocity(lastVelocity);
    }

    /// <summary>Street furniture has stopped him like a wall before it gave way. It has a body only since then.</summary>
    float FirmnessOf(in Collision collision) => !collision.OtherBody.Exists() && collision.OtherObject.TryFind(out Body? fallen)
        ? MathF.Min(Torn, Rooted * fallen.mass / (fallen.mass + body.mass)) : 1;
}
