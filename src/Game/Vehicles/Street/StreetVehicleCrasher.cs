namespace App.Vehicles;

/// <summary>Throws the rider off when his vehicle hits something hard, and lets it fall.</summary>
public sealed class StreetVehicleCrasher : Component
{
    /// <summary>Damage that throws the rider off.</summary>
    const float CriticalDamage = 50;

    /// <summary>Newton seconds, sideways and ahead, for an upright vehicle.</summary>
    const float HardHit = 800, HardVehicleHit = 600;

    /// <summary>Degrees of tilt at which <see cref="minImpulseMultiplier"/> counts fully.</summary>
    const float FullTilt = 130;

    /// <summary>Kilometres an hour between a vehicle and a rider without a player, and of one that pushes him over.</summary>
    const float FastestTouch = 7, FastestPush = 2;

    /// <summary>The share of a rider's size that no vehicle gets into.</summary>
    const float Core = 0.5f;

    /// <summary>Metres a second of a rider whom a blow throws off, and newton seconds on what he rode.</summary>
    const float ThrownSpeed = 15, ThrownImpulse = 50;

    /// <summary>Metres around a rider of the city in which he looks out for vehicles, and physics
    /// steps before a hit in which he falls.</summary>
    const float Surroundings = 1.6f, StepsBefore = 2;

    static readonly int vehicles = Layers.Mask(Layers.Impact);
    static readonly Collider[] near = new Collider[64], hit = new Collider[64];

    /// <summary>For a vehicle that lies; less throws its rider off sooner.</summary>
    public float minImpulseMultiplier = 1;

    readonly DurationTimer preventCrashTimer = new();
    StreetVehicleModesHelper modes = null!;
    Body body = null!;
    Health health = null!;
    NavigationAgent? agent;
    BoxCollider? riderCollider;
    Vector3 lastVelocity;

    /// <summary>The rider was thrown off.</summary>
    public event Action? OnCrash;

    public VehicleComponents Components { get; private set; } = null!;

    protected override void OnCreated()
    {
        Components = this.GetComponentSafe<VehicleComponents>()!;
        modes = this.GetComponentSafe<StreetVehicleModesHelper>()!;
        body = this.GetComponentSafe<Body>()!;
        health = this.GetComponentSafe<Health>()!;
        agent = Find<NavigationAgent>();
        riderCollider = modes.playerStateColliders.OrNull()?.FindBelow<BoxCollider>(includeInactive: true);
        health.OnDamage += TakeDamage;
    }

    protected override void OnDestroyed() => health.OnDamage -= TakeDamage;

    protected override void OnPhysicsStep()
    {
        var isCitys = modes.Mode == StreetVehicleMode.AI && agent.Exists();
        lastVelocity = isCitys ? agent!.Velocity : body.Velocity;
        if (isCitys && riderCollider.Exists() && !preventCrashTimer.InProgress() && IsAboutToBeHit(riderCollider))
            Crash();
    }

    protected override void OnCollisionEnter(Collision collision)
    {
        if (preventCrashTimer.InProgress())
            return;
        if (modes.Mode == StreetVehicleMode.AI)
            TouchRiderOfTheCity(collision);
        else if (IsHard(collision))
            Crash();
    }

    /// <summary>For so many seconds hits do nothing; damage still does.</summary>
    public void PreventCrash(float duration) => preventCrashTimer.Run(duration);

    public void Crash() => Throw(lastVelocity);

    /// <summary>By somebody who comes gliding at this speed; only riders of the city fall by it.</summary>
    public void TakeAlong(Vector3 velocity)
    {
        if (modes.Mode == StreetVehicleMode.AI && !preventCrashTimer.InProgress())
            Throw(Vector3.Lerp(lastVelocity, velocity, 0.5f));
    }

    void Throw(Vector3 velocity)
    {
        if (ThrowOff(velocity).Exists())
        {
            body.Velocity = velocity;
            OnCrash?.Invoke();
        }
        modes.SetFreeState();
    }

    AbstractVehicleDriver? ThrowOff(Vector3 velocity)
    {
        var rider = Components.KickOffCurrentDriver(relocateCharacter: false, relocateForward: false);
        rider.OrNull()?.Find<RagdollHelper>().OrNull()?.SetRagdollVelocity(velocity);
        return rider;
    }

    bool IsHard(in Collision collision)
    {
        var impulse = Maths.Flat(Transform.InverseTransformDirection(collision.Normal * collision.Impulse)).Length();
        var tilt = Maths.Lerp(1, minImpulseMultiplier, Maths.Angle(Transform.Up, Vector3.UnitY) / FullTilt);
        return impulse > (collision.OtherObject.Tag == Tags.Vehicle ? HardVehicleHit : HardHit) * tilt;
    }

    /// <summary>Somebody who is led along his way can't be pushed, and vehicles don't feel him:
    /// he has to fall before they touch him.</summary>
    bool IsAboutToBeHit(BoxCollider rider)
    {
        var middle = rider.Transform.TransformPoint(rider.center);
        var count = PhysicsQuery.OverlapSphere(middle, Surroundings, near, vehicles, Triggers.Ignore);
        for (var i = 0; i < count; i++)
        {
            if (!near[i].TryFindAbove(out Body? other) || other == body || other.Object.Tag != Tags.Vehicle)
                continue;
            var motion = other.Velocity - lastVelocity;
            // However slowly they met, nobody rides on through a vehicle.
            if (Touches(near[i], middle, rider.size * Core, rider.Transform.Rotation))
                return true;
            var next = middle - motion * (StepsBefore * Time.PhysicsStep);
            if (other.Velocity.Length() * Maths.KilometresPerHour > FastestPush
                && Touches(near[i], next, rider.size, rider.Transform.Rotation))
                return true;
            // Into a standing one he has to ride: beside it he may turn, though his wheels brush against it.
            if (motion.Length() * Maths.KilometresPerHour > FastestTouch && Touches(near[i],
                    next - Maths.SafeNormalize(motion) * (rider.size.Z * (1 - Core) / 2), rider.size * Core, rider.Transform.Rotation))
                return true;
        }
        return false;
    }

    static bool Touches(Collider vehicle, Vector3 middle, Vector3 size, Quaternion rotation) =>
        Array.IndexOf(hit, vehicle, 0, PhysicsQuery.OverlapBox(middle, size / 2, rotation, hit, vehicles, Triggers.Ignore)) >= 0;

    void TouchRiderOfTheCity(in Collision collision)
    {
        if (collision.OtherObject.Tag != Tags.Vehicle)
            return;
        var speed = MathF.Abs(Vector3.Dot(lastVelocity - (collision.OtherBody.OrNull()?.Velocity ?? default), collision.Normal));
        if (speed * Maths.KilometresPerHour > FastestTouch)
            Crash();
    }

    void TakeDamage(float damage, int damageType, SceneObject? agressor)
    {
        // It never breaks: the next hit has to reach its rider, too.
        if (health.GetCurrentHealthNumeric() <= 0)
            health.ResetHealth(1);
        if (damage <= CriticalDamage)
            return;
        var away = Vector3.UnitY;
        if (Object.Tag != Tags.Player && ServiceLocator.GetPlayerModel().Transform.OrNull() is { } player)
            away = Maths.SafeNormalize(Transform.Position - player.Position);
        if (ThrowOff(away * ThrownSpeed).OrNull() is { } rider)
        {
            rider.Find<Health>().OrNull()?.ApplyDamage(damage, damageType, agressor);
            OnCrash?.Invoke();
        }
        body.AddForce(away * ThrownImpulse, ForceMode.Impulse);
    }
}
