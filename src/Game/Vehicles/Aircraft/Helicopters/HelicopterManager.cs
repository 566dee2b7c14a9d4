namespace App.Vehicles;

/// <summary>
/// Takes a helicopter up before its pilot may steer it, and down again before he gets out. Also shows what its rotor does.
/// </summary>
public sealed class HelicopterManager : Component
{
    /// <summary>Somebody flies it. Who sits down sets it; it ends with the landing.</summary>
    public bool active;

    /// <summary>World height at which the pilot takes over.</summary>
    public float minY;

    /// <summary>Metres below it in which there must be dry ground to land.</summary>
    public float landDistance = 30;

    /// <summary>Metres a second.</summary>
    public float raisingSpeed = 2;

    /// <summary>Newtons downwards.</summary>
    public float landForce;

    /// <summary>Seconds.</summary>
    public float landDuration = 3;

    /// <summary>Solid while it flies.</summary>
    public SceneObject? areaCollider;

    /// <summary>The rotor, seen turning; on the other object it is seen standing.</summary>
    public SceneObject? propelerBlur;
    public RotateObject? propelerRotator;

    /// <summary>Metres above the ground from which it has landed.</summary>
    const float Touching = 3;

    /// <summary>The share of its speed over the ground that a landing takes in a second.</summary>
    const float Braking = 3;

    const int NoRoomText = 31284, TooHighText = 31285;

    static readonly int landable = Layers.Mask(Layers.Default, Layers.Impact, Layers.Climbable, Layers.Ground);

    readonly RayHit[] hits = new RayHit[4];
    readonly DurationTimer landingTimer = new();
    Body body = null!;
    Health? health;
    HelicopterController? controls;
    TiltController? tilt;
    AudioSource? sound;
    Renderer? stillRotor;
    Collider? groundCollider;
    bool raising, landing, hasLanded;

    /// <summary>On its way down. Whoever asks again changes nothing.</summary>
    public bool IsLanding => landing;

    bool IsDead => health.Exists() && health.Dead();

    public bool CanLand() => active && !raising && !landing && !IsDead && IsGroundWithin(landDistance);

    public void Land()
    {
        if (!CanLand())
            return;
        landing = true;
        // Keys that are still held would carry it off, or keep it in the air.
        controls.OrNull()?.Enabled = false;
        areaCollider.SetActiveSafe(false);
        groundCollider.OrNull()?.Enabled = false;
        landingTimer.Run(landDuration);
    }

    /// <summary>To a pilot who wants to land where it can't.</summary>
    public void ExplainRefusal()
    {
        if (active && !raising && !landing && !IsDead)
            Tell(TooHighText);
    }

    public void Kill() => health.OrNull()?.Kill(0, null);

    protected override void OnCreated()
    {
        body = this.GetComponentSafe<Body>()!;
        health = FindBelow<Health>(includeInactive: true);
        controls = this.GetComponentSafe<HelicopterController>();
        tilt = FindBelow<TiltController>(includeInactive: true);
        sound = Find<AudioSource>();
        stillRotor = propelerRotator.OrNull()?.Find<Renderer>();
        groundCollider = ServiceLocator.GetGameObject(Tags.HeliGroundCollider).OrNull()?.Find<Collider>();
    }

    protected override void OnFrame()
    {
        if (IsDead)
        {
            areaCollider.SetActiveSafe(false);
            return;
        }
        // Somebody has just sat down: the rotor stands yet.
        if (active && propelerRotator.Exists() && !propelerRotator.Enabled)
            Start();
        if (!landing)
            areaCollider.SetActiveSafe(active);
        ShowRotor();
        if (!active)
            Rest();
        if (landingTimer.TryFinish())
            EndLanding();
    }

    protected override void OnPhysicsStep()
    {
        if (IsDead)
            return;
        if (raising)
            Raise();
        else if (landing)
            body.AddForce(-Vector3.UnitY * landForce - Maths.Flat(body.Velocity) * (Braking * body.mass));
    }

    /// <summary>Between towers, beyond the edge of a roof, or over water, it rises again: nobody gets out in the air.</summary>
    void EndLanding()
    {
        landing = false;
        if (!active || IsGroundWithin(Touching))
        {
            active = false;
            hasLanded = true;
            return;
        }
        raising = body.isKinematic = true;
        Tell(NoRoomText);
    }

    void Tell(int text) => ServiceLocator.SendMessage(MessageID.GUI.ShowText, this, LocalizationManager.GetLocalizedText(text));

    /// <param name="distance">Metres below it. The ray begins higher, for its skids may have sunk in a little.</param>
    bool IsGroundWithin(float distance)
    {
        // A pool on a roof is no deeper than a puddle.
        const float deepest = 0.3f;
        var count = PhysicsQuery.RayAll(Transform.Position + Vector3.UnitY, -Vector3.UnitY, hits, distance + 1, landable);
        foreach (var hit in hits.AsSpan(0, count))
            if (hit.Collider.Body != body && !WaterManager.IsInsideWater(hit.Point + Vector3.UnitY * deepest))
                return true;
        return false;
    }

    void Start()
    {
        raising = body.isKinematic = true;
        if (sound.Exists() && !sound.IsPlaying)
            sound.Play();
    }

    void ShowRotor()
    {
        propelerBlur.SetActiveSafe(active);
        propelerRotator.OrNull()?.Enabled = active;
        tilt.OrNull()?.Enabled = active;
        stillRotor.OrNull()?.Enabled = !active;
    }

    void Rest()
    {
        raising = false;
        controls.OrNull()?.Enabled = false;
        StandOn();
        sound.OrNull()?.Stop();
    }

    /// <summary>It may have landed on a car that drives off.</summary>
    void StandOn()
    {
        const float standing = 0.6f, still = 0.1f;
        if (hasLanded && !IsGroundWithin(standing))
            (body.isKinematic, body.useGravity) = (false, true);
        else if (body.Velocity.Length() < still)
            body.isKinematic = true;
    }

    void Raise()
    {
        if (Transform.Position.Y < minY)
        {
            Transform.Position =
                Maths.MoveTowards(Transform.Position, Transform.Position with { Y = minY }, Time.PhysicsStep * raisingSpeed);
            return;
        }
        raising = false;
        controls.OrNull()?.Enabled = active;
        // It may have come down from a car's roof.
        body.isKinematic = body.useGravity = false;
        groundCollider.OrNull()?.Enabled = true;
    }
}
