namespace App.Player;

/// <summary>Lets a human fall limp and get up again.</summary>
public sealed class RagdollHelper : Component, IResetable
{
    /// <summary>How much of a push by damage somebody takes who is dead, and who lives.</summary>
    const float DeadPush = 15, LivingPush = 5;

    /// <summary>Newton seconds; a heavier blow would carry a dead body over several houses.</summary>
    const float HardestPush = 200;

    /// <summary>Of blasts that throw the dead and the living: how hard, how far, and how far below the ground they seem to be.</summary>
    const float DeathBlast = 200, LivingBlast = 500, BlastRadius = 10, BlastLift = 3;

    /// <summary>A limp body hangs deep in the water at first.</summary>
    const float Buoyancy = 0.15f;

    /// <summary>So many times that lift carries it at the surface, after so many seconds.</summary>
    const float Afloat = 6.2f, RisingTime = 7;

    /// <summary>Metres under a limp body: whatever is deeper doesn't carry it.</summary>
    const float Lying = 1.5f;

    /// <summary>Metres of water in which nobody can stand, and above limp hips that drift at the surface.</summary>
    const float Throat = 1.45f, Bobbing = 0.4f;

    static readonly int solid = Layers.Seen & ~Layers.Mask(Layers.Player, Layers.Enemy, Layers.Water);

    readonly List<BodyPart> parts = [];
    PlayerAnimatorHandler animatorHandler = null!;
    Ragdoll ragdoll = null!;
    RigidbodyHelper rigidbodyHelper = null!;
    Body body = null!;
    Collider? capsule;
    SwimController? swimming;
    Health? health;
    bool standUpStarted;

    /// <summary>Only the first blow throws a dead body.</summary>
    bool canBeThrown = true;

    /// <summary>Told at every fall and every rising, also of somebody who lies already.</summary>
    public event Action<bool>? OnRaggdolled;

    public event Action? OnStandUpDone;

    /// <summary>Lies or is getting up. Writing it lets him fall or rise.</summary>
    public bool Ragdolled
    {
        get => State != RagdollState.animated || standUpStarted;
        set
        {
            if (value)
                Fall();
            else if (Rise())
                return;
            OnRaggdolled?.Invoke(value);
        }
    }

    public RagdollState State =>
        ragdoll.IsLimp ? RagdollState.ragdolled : ragdoll.IsBlending ? RagdollState.blendToAnim : RagdollState.animated;

    public bool VeryRagdolled => ragdoll.IsLimp;

    public bool StandingUp => ragdoll.IsBlending || standUpStarted && IsRising;

    /// <summary>Whoever still falls has nothing to get up from, and in deep water only swimmers come to themselves.</summary>
    public bool CanRise => IsAdrift ? swimming.Exists() : !IsFalling;

    public bool IsAdrift => DeepWater.Exists();

    /// <summary>Where his body is. A limp one flies and rolls away from him; he follows it only when he gets up.</summary>
    public Vector3 Whereabouts => VeryRagdolled ? HipsTransform.Position : Transform.Position;

    public List<BodyPart> BodyParts => parts;

    /// <summary>The same. Both names are in use.</summary>
    public List<BodyPart> bodyParts => parts;

    public Transform HipsTransform => animatorHandler.Animator.GetBone(HumanBone.Hips)!;

    /// <summary>The hips, of another skeleton while another body is shown.</summary>
    public Transform? pelvis { get; set; }

    /// <summary>Nothing is below him yet. Whoever has got below the street finds nothing there, and doesn't wait for it.</summary>
    bool IsFalling => (ragdoll.GroundBelow is not { } ground || HipsTransform.Position.Y - ground >= Lying)
        && Footing.IsAbove(HipsTransform, solid);

    /// <summary>The water that carries his body, if he can't stand in it.</summary>
    Water? DeepWater
    {
        get
        {
            var hips = HipsTransform.Position;
            var water = WaterManager.At(hips - Vector3.UnitY * Bobbing);
            return water.Exists() && !water.IsUnderwaterBlocked(hips)
                && (ragdoll.GroundBelow is not { } ground || water.WaterSurfaceYpos - ground >= Throat)
                ? water : null;
        }
    }

    bool IsRising =>
        animatorHandler.StandUpFromBackState.RunningNowOrNext || animatorHandler.StandUpFromBellyState.RunningNowOrNext;

    bool IsDead => health.Exists() && health.Dead();

    protected override void OnCreated()
    {
        animatorHandler = this.GetComponentSafe<PlayerAnimatorHandler>()!;
        ragdoll = this.GetComponentSafe<Ragdoll>()!;
        rigidbodyHelper = this.GetComponentSafe<RigidbodyHelper>()!;
        body = this.GetComponentSafe<Body>()!;
        capsule = Find<CapsuleCollider>();
        swimming = Find<SwimController>();
        health = Find<Health>();
        pelvis = HipsTransform;
        // That is up to <see cref="SetMainBody"/>, as others may hold it, too.
        ragdoll.switchesBody = false;
        foreach (var bone in FindAllBelow<Body>(includeInactive: true))
            if (bone.Object.Tag == Tags.RagdollPart)
                parts.Add(PartOf(bone));
    }

    protected override void OnFrame()
    {
        if (!standUpStarted || StandingUp)
            return;
        standUpStarted = false;
        OnStandUpDone?.Invoke();
    }

    public void SetRagdollVelocity(Vector3 velocity) => ragdoll.Throw(velocity);

    public float GetTotalBodyMass()
    {
        var mass = 0f;
        foreach (var part in parts)
            mass += part.rigidbody!.mass;
        return mass;
    }

    /// <summary>The blow that killed somebody throws him away from whoever looks; the hero flies towards the eye.</summary>
    public void AddForceBody(float damage)
    {
        if (damage > 0 && TryThrowDead().OrNull() is { } hips)
            hips.AddForce(
                ViewDirections.Now.Forward * (MathF.Min(damage * DeadPush, HardestPush) * (Object.Tag == Tags.Player ? -1 : 1)),
                ForceMode.Impulse);
    }

    /// <summary>Throws somebody to the ground who lives on.</summary>
    public void AddForceBodyLife(float damage)
    {
        if (IsDead)
            return;
        Ragdolled = true;
        var hips = FreeHips();
        hips.AddForce(ViewDirections.Now.Forward * (damage * LivingPush), ForceMode.Impulse);
        hips.AddExplosionForce(LivingBlast, Transform.Position, BlastRadius, BlastLift, ForceMode.Impulse);
    }

    public void Explosion(Vector3 explosionPos) =>
        TryThrowDead().OrNull()?.AddExplosionForce(DeathBlast, explosionPos, BlastRadius, BlastLift, ForceMode.Impulse);

    public void ResetStates()
    {
        if (ragdoll.IsLimp)
        {
            SwitchParts(limp: false);
            SetMainBody(free: true);
        }
        ragdoll.Reset();
        standUpStarted = false;
        canBeThrown = true;
    }

    /// <summary>The same, where his body is.</summary>
    public void ResetInPlace()
    {
        var place = Whereabouts;
        ResetStates();
        Transform.Position = place;
    }

    void Fall()
    {
        if (State != RagdollState.animated)
            return;
        ragdoll.Fall();
        SetMainBody(free: false);
        SwitchParts(limp: true);
    }

    /// <summary>Answers whether the person swims now instead of standing up.</summary>
    bool Rise()
    {
        if (!ragdoll.IsLimp)
            return false;
        var water = DeepWater;
        SwitchParts(limp: false);
        SetMainBody(free: true);
        if (swimming.Exists() && water.Exists())
        {
            ragdoll.Float();
            body.Velocity = Vector3.Zero;
            swimming.ComeToIn(water);
            return true;
        }
        ragdoll.StandUp();
        // The street is at 0, and nobody gets up below it, but for the tunnel under the sea.
        if (Transform.Position.Y < 0 && !WaterManager.IsInsideUnderwaterBlocker(Transform.Position))
            Transform.Position = Transform.Position with { Y = 0 };
        body.Velocity = Vector3.Zero;
        standUpStarted = true;
        return false;
    }

    void SetMainBody(bool free)
    {
        rigidbodyHelper.SetKinematic(!free, this);
        if (capsule.Exists())
            capsule.Enabled = free;
    }

    void SwitchParts(bool limp)
    {
        canBeThrown = true;
        foreach (var part in parts)
            part.waterUpForce!.Enabled = limp;
        animatorHandler.ResetRagdollDependendingParam(!limp);
    }

    Body? TryThrowDead()
    {
        if (!canBeThrown || !IsDead)
            return null;
        // Or he would fall only after the push, and lose it.
        Ragdolled = true;
        canBeThrown = false;
        return FreeHips();
    }

    Body FreeHips()
    {
        var hips = pelvis!.GetComponentSafe<Body>()!;
        hips.isKinematic = false;
        if (pelvis!.TryFind(out BoxCollider? box))
            (box.isTrigger, box.Enabled) = (false, true);
        return hips;
    }

    static BodyPart PartOf(Body bone)
    {
        var part = new BodyPart
        {
            transform = bone.Transform, rigidbody = bone, collider = bone.Find<Collider>(), dragOriginal = bone.drag,
            waterUpForce = new CustomWaterUpforce
            {
                upForceMultiplier = Buoyancy, curve = new() { { 0, 1 }, { 1, Afloat } }, timeMultiplier = 1 / RisingTime, Enabled = false,
            },
        };
        part.rigidbodyStateHolder.Initialize(bone);
        bone.Object.Components.Add(part.waterUpForce);
        return part;
    }
}
