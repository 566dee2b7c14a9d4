namespace App.Player;

/// <summary>The hero's fist, solid for as long as it can dent a vehicle.</summary>
public sealed class PlayerVehicleImpactor : Component, IImpactor
{
    const float ImpactSeconds = 0.5f, DefaultRadius = 0.25f;

    /// <summary>Each dents as much as another ten metres a second.</summary>
    public float forceMultiplier = 3;

    /// <summary>Sheet metal under a fist.</summary>
    public AudioSource? sound;

    readonly Collider[] colliders = new Collider[16];
    Collider fist = null!;
    float radius, timer;
    bool isHit;

    public Vector3 Force => PhysicsWorld.Gravity * forceMultiplier - Transform.Up;

    protected override void OnCreated()
    {
        fist = this.GetComponentSafe<Collider>()!;
        if (Object.Root.TryFind(out Collider? own))
            fist.IgnoreCollision(own);
        radius = fist is SphereCollider sphere ? sphere.radius : DefaultRadius;
        fist.Enabled = false;
    }

    protected override void OnFrame()
    {
        if (timer == 0)
        {
            fist.Enabled = false;
            return;
        }
        timer = MathF.Max(0, timer - Time.Delta);
        if (isHit)
            return;
        fist.Enabled = isHit = IsVehicleInReach();
        if (isHit)
            sound.OrNull()?.Play();
    }

    /// <summary>A punch has hit a vehicle.</summary>
    public void ProcessImpact() => (timer, isHit) = (ImpactSeconds, false);

    bool IsVehicleInReach()
    {
        var count = PhysicsQuery.OverlapSphere(Transform.Position, radius, colliders, 1 << Layers.Impact);
        return Array.Exists(colliders[..count], static found => found.Object.Tag == Tags.VehicleCollider);
    }
}
