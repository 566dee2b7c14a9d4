namespace Content.Places.RingHall.Fighters;

/// <summary>
/// Takes blows on his gloves: as long as he waits for his turn, and for a while after one has got through. To hit him one has to
/// come from the side, or at the moment at which he strikes himself.
/// </summary>
sealed class Guard : Component, IDamageBlocker
{
    /// <summary>Seconds for which he covers up after a blow.</summary>
    public float shelter = 2;

    /// <summary>Degrees to each side that the gloves cover.</summary>
    const float Cover = 50;

    AdvancedFightController fists = null!;
    HitHandler hits = null!;
    RagdollHelper balance = null!;
    FighterFightAIModule mind = null!;
    AudioSource voice = null!;
    AudioClip thud = null!;
    float lastBlow = float.MinValue;

    bool IsUp => !balance.Ragdolled && !hits.RunningKinematic
        && (Time.Now - lastBlow < shelter || fists.GetMovementHandler.Definition is null && !hits.Running);

    public bool IsDamageBlocked(float damage)
    {
        var isBlocked = IsUp && mind.Target.OrNull() is { } opponent
            && Vector3.Dot(Maths.SafeNormalize(Maths.Flat(opponent.Transform.Position - Transform.Position)), Transform.Forward)
                > MathF.Cos(Cover * Maths.DegreesToRadians);
        if (isBlocked)
            voice.PlayOneShot(thud, 0.4f);
        return isBlocked;
    }

    protected override void OnCreated()
    {
        (fists, hits, balance) = (Find<AdvancedFightController>()!, Find<HitHandler>()!, Find<RagdollHelper>()!);
        mind = FindBelow<FighterFightAIModule>(includeInactive: true)!;
        (voice, thud) = (Find<AudioSource>()!, Resources.Load<AudioClip>("Sounds/Impacts/Earth")!);
        Find<Health>()!.OnDamage += (_, _, _) => lastBlow = Time.Now;
    }
}
