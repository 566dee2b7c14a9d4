namespace App.Player;

/// <summary>Decides when a human falls and when he gets up.</summary>
public sealed class RagdollInteractor : Component, IResetable
{
    const float SecondsDown = 2;

    /// <summary>Metres a second; whoever still slides tries again later.</summary>
    const float StillSliding = 0.2f;

    /// <summary>Metres a second; whoever is faster can't get up before his time.</summary>
    const float Rolling = 1;

    /// <summary>km/h; slower vehicles only push.</summary>
    const float DangerousSpeed = 20;

    /// <summary>km/h; whoever isn't held where he stands is only pushed along by a faster one.</summary>
    const float Stopped = 4;

    /// <summary>Seconds for which he withstands a player who keeps his foot down, and in which a push may let up.</summary>
    const float Firmness = 0.4f, PushPause = 0.2f;

    /// <summary>The same for somebody whom a vehicle pushes along and against a wall.</summary>
    const float JammedFirmness = 0.1f;

    /// <summary>
    /// Cosine of the widest angle between a push and the vehicle's way: a slanted corner catches on people, a side doesn't.
    /// </summary>
    const float InTheWay = 0.2f;

    /// <summary>Newton seconds in a step. Whoever stands at its side feels less, unless it is steered against him.</summary>
    const float Jammed = 50;

    public List<AudioClip> deathSoundClips = [];

    /// <summary>Seconds after which he gets up already if he has come to rest.</summary>
    public float shortestRest = SecondsDown;

    static readonly Collider[] over = new Collider[8];

    RagdollHelper ragdollHelper = null!;
    Health health = null!;
    HitHandler? hitHandler;
    Body body = null!;
    AudioSource? voice;
    GlideController? glide;
    AudioClip? scream;
    bool isPlayer, hasScreamed;
    float pushedSince, pushedLast;

    /// <summary>Nobody else has said for how long he lies.</summary>
    bool isFreeToRise;

    /// <summary>While set, he stays down.</summary>
    public bool standUpBlocked { get; set; }

    public DurationTimer standUpTimer { get; } = new();

    protected override void OnCreated()
    {
        ragdollHelper = this.GetComponentSafe<RagdollHelper>()!;
        health = this.GetComponentSafe<Health>()!;
        body = this.GetComponentSafe<Body>()!;
        hitHandler = Find<HitHandler>();
        voice = Find<AudioSource>();
        voice.OrNull()?.Place = () => ragdollHelper.Whereabouts;
        isPlayer = Object.Tag == Tags.Player;
        ragdollHelper.OnRaggdolled += HandleRagdoll;
        if (deathSoundClips.Count > 0)
            scream = Chance.Of(deathSoundClips);
    }

    protected override void OnDestroyed() => ragdollHelper.OnRaggdolled -= HandleRagdoll;

    public void SetStandUpTimer(float time)
    {
        isFreeToRise = false;
        standUpTimer.Run(time);
    }

    /// <summary>By something that follows a path: its body tells no speed of its own.</summary>
    public void BeRunOver(SceneObject by, Vector3 velocity)
    {
        var speed = velocity.Length() * Maths.KilometresPerHour;
        if (ragdollHelper.Ragdolled || speed <= DangerousSpeed)
            return;
        BeHit(by, velocity, RunOver.Damage(speed), DamageTypes.HitByVehicle, share: 0.8f);
        CryOut();
    }

    public void ResetStates()
    {
        standUpTimer.Stop();
        standUpBlocked = false;
    }

    protected override void OnFrame()
    {
        hasScreamed &= health.Dead();
        if (health.Dead())
            Die();
        else if (!standUpBlocked)
            TryStandUp();
    }

    /// <summary>A car that only pushed him at first has become fast. On a roof he just rides along.</summary>
    protected override void OnCollisionStay(Collision collision)
    {
        if (MathF.Abs(collision.Normal.Y) >= 0.5f || !collision.OtherBody.Exists())
            return;
        var speed = collision.OtherBody.Velocity.Length() * Maths.KilometresPerHour;
        if (speed > DangerousSpeed)
            OnCollisionEnter(collision);
        else if (!ragdollHelper.Ragdolled && (body.isKinematic || speed < Stopped) is var stands && HoldsUp(collision, stands))
            Withstand(stands ? Firmness : JammedFirmness);
    }

    /// <summary>Nobody does while the player keeps his foot off.</summary>
    /// <param name="stands">Else he is pushed along, which holds the vehicle only where he is jammed.</param>
    static bool HoldsUp(in Collision collision, bool stands)
    {
        var way = PlayersPush.DirectionOf(collision.OtherBody!);
        return way != Vector3.Zero && (stands && Vector3.Dot(way, collision.Normal) > InTheWay || collision.Impulse > Jammed);
    }

    protected override void OnCollisionEnter(Collision collision)
    {
        if (ragdollHelper.Ragdolled)
            return;
        if (WhoIs.Resolve(collision.Other, WhoIs.Masks.AllVehicles) is { IsEmpty: false } vehicle)
            MeetVehicle(vehicle, collision);
        else if (WhoIs.Compare(collision.Other, isPlayer ? WhoIs.Entities.Enemy : WhoIs.Entities.Player) && IsGlideCrash)
            CrashInto(collision);
    }

    bool IsGlideCrash => (glide.Exists() ? glide : glide = ServiceLocator.GetPlayerModel().GlideController).OrNull()?.Crashable() == true;

    /// <summary>Whoever falls first touches nothing any more, so he takes the other one along.</summary>
    void CrashInto(Collision collision)
    {
        const float damage = 15, share = 0.5f;
        var velocity = body.Velocity;
        BeHit(collision, damage, DamageTypes.GlideCrash, share);
        if (collision.OtherObject.TryFind(out RagdollInteractor? other) && !other.ragdollHelper.Ragdolled)
            other.BeHit(Object, velocity, damage, DamageTypes.GlideCrash, share);
    }

    /// <summary>Nobody holds a car for long.</summary>
    void Withstand(float firmness)
    {
        var now = Time.PhysicsNow;
        if (now > pushedLast + PushPause)
            pushedSince = now;
        pushedLast = now;
        if (now < pushedSince + firmness)
            return;
        Topple();
    }

    /// <summary>He falls, unhurt.</summary>
    void Topple()
    {
        ragdollHelper.Ragdolled = true;
        CryOut();
    }

    void MeetVehicle(WhoIsResult vehicle, Collision collision)
    {
        // Whoever sits or leans somewhere is held there, and has stopped the vehicle.
        var isHeld = body.isKinematic && collision.OtherBody.Exists();
        var speed = (isHeld ? collision.RelativeVelocity : collision.OtherBody.OrNull()?.Velocity ?? default).Length()
            * Maths.KilometresPerHour;
        var isUnhurt = speed <= DangerousSpeed && !(isPlayer && IsGlideCrash);
        // Else he would stop a player who keeps his foot down, like a post.
        if (isUnhurt && !(isHeld && speed > Stopped && HoldsUp(collision, stands: true)))
            return;
        if (isHeld)
            BreakableItem.GiveWay(collision, body.mass);
        if (isUnhurt)
        {
            Topple();
            return;
        }
        // As with people, he takes the rider along before he touches nothing any more.
        if (isPlayer && IsGlideCrash)
            collision.OtherBody.OrNull()?.Find<StreetVehicleCrasher>().OrNull()?.TakeAlong(body.Velocity);
        if (vehicle.Compare(WhoIs.Masks.AllStreetVehicles))
            BeHit(collision, damage: 15, DamageTypes.HitByVehicle, share: 0.5f);
        else
            BeHit(collision, RunOver.Damage(speed), DamageTypes.HitByVehicle, share: 0.8f);
        CryOut();
    }

    /// <param name="share">Of the other's speed that is passed on.</param>
    void BeHit(Collision collision, float damage, int damageType, float share) =>
        BeHit(collision.OtherObject, collision.OtherBody.OrNull()?.Velocity ?? default, damage, damageType, share);

    void BeHit(SceneObject by, Vector3 otherVelocity, float damage, int damageType, float share)
    {
        var velocity = Vector3.Lerp(body.Velocity, otherVelocity, share);
        ragdollHelper.Ragdolled = true;
        health.ApplyDamage(damage, damageType, by);
        ragdollHelper.SetRagdollVelocity(velocity);
    }

    void Die()
    {
        // Whoever is brought back gets up like anybody else who has fallen.
        standUpTimer.Stop();
        // The blow that killed him throws him down when it has played.
        if (hitHandler.Exists() && hitHandler.Running && hitHandler.WillRagdoll)
            return;
        ragdollHelper.Ragdolled = true;
        if (hasScreamed || !voice.Exists() || voice.IsPlaying)
            return;
        hasScreamed = true;
        Scream();
    }

    void CryOut()
    {
        if (voice.Exists() && !voice.IsPlaying)
            Scream();
    }

    void Scream() => voice.OrNull()?.PlayOneShot(scream);

    void TryStandUp()
    {
        if (standUpTimer.Done() || HasRecovered)
            if (ragdollHelper.Ragdolled)
            {
                var isMoving = IsFasterThan(StillSliding);
                // Somebody may also hang over an edge for good.
                var canRise = (ragdollHelper.CanRise || !isMoving && !ragdollHelper.IsAdrift) && !IsDrivenOver();
                if (standUpTimer.Done() && (isMoving || !canRise))
                    standUpTimer.Run(SecondsDown);
                if (canRise && ragdollHelper.VeryRagdolled)
                    ragdollHelper.Ragdolled = false;
            }
            else if (!ragdollHelper.StandingUp)
                standUpTimer.Stop();
        if (!standUpTimer.Running() && ragdollHelper.Ragdolled)
            standUpTimer.Run(SecondsDown);
    }

    /// <summary>He would throw it into the air.</summary>
    bool IsDrivenOver()
    {
        const float above = 0.8f, girth = 1.1f;
        var count = PhysicsQuery.OverlapSphere(ragdollHelper.Whereabouts + Vector3.UnitY * above, girth, over,
            Layers.Mask(Layers.Impact), Triggers.Ignore);
        for (var i = 0; i < count; i++)
            if (over[i].Body.OrNull()?.Velocity.Length() > Rolling)
                return true;
        return false;
    }

    bool HasRecovered => isFreeToRise && ragdollHelper.VeryRagdolled && standUpTimer.Done(shortestRest / SecondsDown)
        && !IsFasterThan(Rolling);

    bool IsFasterThan(float speed) => ragdollHelper.HipsTransform.TryFind(out Body? hips) && hips.Velocity.Length() > speed;

    void HandleRagdoll(bool isRagdolled)
    {
        isFreeToRise = isRagdolled;
        if (isRagdolled && !health.Dead())
            standUpTimer.Run(SecondsDown);
    }
}
