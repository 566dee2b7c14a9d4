namespace App.Powers;

/// <summary>Lifts the street into the air, draws it into one point and swallows it.</summary>
public sealed class AbilityBlackHole : AbilityGravityBase
{
    const float SoundDelay = 1;

    /// <summary>What is seen and heard of the hole.</summary>
    public SceneObject? effectTemplate;
    public Transform? centerBlackHole;

    /// <summary>Metres around the centre: lifted at the start, drawn in later on, swallowed.</summary>
    public float liftRadius = 10, absorbRadius = 15, destroyRadius = 3;
    public float humanLiftForceMultiplier = 1.5f, vehicleLiftForceMultiplier = 2.5f;

    /// <summary>Metres; what is farther away is drawn much harder.</summary>
    public float impulseRadius = 10;

    /// <summary>Seconds for which it draws and swallows.</summary>
    public float forceApplicationDuration = 9.5f;
    public AudioClip[] absorbClips = [];

    readonly DurationTimer forceApplicationTimer = new();
    AudioSource? effectAudioSource;

    Vector3 Center => centerBlackHole!.Position;

    protected override void OnActivated(Vector3 position)
    {
        m_IsIgnorePlayerInVehicles = true;
        allHumansDef = AllButBosses;
        Transform.Position = position;
        ShowEffect();
        GetTargetsInRadius(Center, liftRadius, targets);
        foreach (var target in targets)
        {
            target.Lift(LiftMultiplier(target));
            PlayRandomImpactClip(target);
        }
        forceApplicationTimer.Run(forceApplicationDuration);
    }

    protected override void OnUpdate(float deltaTime)
    {
        if (!IsRunning || !forceApplicationTimer.InProgress())
            return;
        PullAll(GravityState.ZeroGravity);
        GetTargetsInRadius(Center, absorbRadius, targets);
        PullAll(GravityState.None);
        for (var i = targets.Count - 1; i >= 0; i--)
            if (targets[i].HoldRigidbody.OrNull() is { } held && Vector3.Distance(held.Transform.Position, Center) <= destroyRadius)
                Swallow(i);
    }

    protected override void OnDeactivated()
    {
        base.OnDeactivated();
        effectTemplate.SetActiveSafe(false);
    }

    protected override float GetEnergyConsumationModifier() =>
        PlayerOwner.GetAttributeValuePercentual(AttributeType.BlackHoleEnergyCost);

    protected override void AddHumanTarget(SceneObject targetGO, List<GravityTarget> targets)
    {
        if (targetGO.Tag != Tags.Player)
            base.AddHumanTarget(targetGO, targets);
    }

    void ShowEffect()
    {
        foreach (var part in effectTemplate!.FindAllBelow<IReset>(includeInactive: true))
            part.ResetObject();
        effectTemplate.Active = true;
        effectAudioSource = effectAudioSource.OrNull() ?? effectTemplate.Find<AudioSource>();
        effectAudioSource.OrNull()?.PlayDelayed(SoundDelay);
    }

    void PullAll(GravityState from)
    {
        foreach (var target in targets)
            if (target.State == from)
            {
                target.Pull(new(Center, PullForce(target), impulseRadius));
                PlayRandomKillClip(target);
            }
    }

    /// <summary>Released first: the next life of somebody from a pool must not hang in the air.</summary>
    void Swallow(int index)
    {
        var (body, isHuman) = (targets[index].Owner, targets[index] is HumanGravityTarget);
        targets[index].Deactivate();
        targets.RemoveAt(index);
        // The police and whoever wanted him dead hear of it as of any other death.
        if (isHuman && body.Exists() && body.TryFind(out Health? health) && !health.Dead())
            health.ApplyDamage(health.MaxHealth, damageType: 0, Owner);
        if (body.Exists())
            SwallowedBody.Remove(body, Owner);
        PlayRandom(absorbClips);
    }

    float LiftMultiplier(GravityTarget target) => target switch
    {
        HumanGravityTarget => Chance.Range(1, humanLiftForceMultiplier),
        VehicleGravityTarget => Chance.Range(1.5f, vehicleLiftForceMultiplier),
        _ => 1.25f,
    };

    static float PullForce(GravityTarget target) => target switch
    {
        HumanGravityTarget => Chance.Range(25f, 40f),
        VehicleGravityTarget => Chance.Range(60, 100),
        _ => 50,
    };
}
