namespace Content.Places.RingHall.Fighters;

/// <summary>
/// Keeps his guard up and throws a few blows now and then: at a bag, at a partner who answers in his turn, or at the air.
/// </summary>
sealed class Boxer : Component, IPunched
{
    public IPunched? partner;

    /// <summary>Seconds between two rounds of blows.</summary>
    public float shortestBreath = 0.9f, longestBreath = 2.6f;

    /// <summary>In one go.</summary>
    public int mostBlows = 3;

    static readonly NameHash grounded = "Base Layer.Grounded", guard = "IdleSubBlend";

    static readonly NameHash[] blows =
    [
        "AdvancedFightMachine.Jab", "AdvancedFightMachine.Jab", "AdvancedFightMachine.Cross", "AdvancedFightMachine.Uppercut",
        "AdvancedFightMachine.RoundKick",
    ];

    Animator animator = null!;
    RagdollHelper balance = null!;
    AudioClip swing = null!, hit = null!;
    int blowsLeft;
    float nextBlow;

    public void TakePunch(Vector3 push)
    {
        if (balance.Ragdolled)
            return;
        animator.CrossFadeSeconds("AdvancedFightMachine.HitHighFrontWeak", 0.06f);
        // Now it is his turn.
        Breathe();
    }

    protected override void OnCreated()
    {
        (animator, balance) = (Find<Animator>()!, Find<RagdollHelper>()!);
        swing = Resources.Load<AudioClip>("Sounds/Fighting/Whoosh")!;
        hit = Resources.Load<AudioClip>("Sounds/Fighting/Punch")!;
        animator.rootMotion = false;
        animator.SetFloat(guard, 1);
        animator.SetBool("OnGround", true);
        nextBlow = Time.Now + Chance.Range(0, longestBreath);
    }

    protected override void OnFrame()
    {
        if (balance.Ragdolled || Time.Now < nextBlow || animator.IsInTransition() || animator.GetState().PathHash != grounded.Value)
            return;
        animator.CrossFadeSeconds(Chance.Of(blows), 0.08f);
        blowsLeft--;
        if (blowsLeft <= 0)
            Breathe();
    }

    void Breathe() =>
        (blowsLeft, nextBlow) = (Chance.Range(1, mostBlows + 1), Time.Now + Chance.Range(shortestBreath, longestBreath));

    /// <summary>Told by the clip.</summary>
    void OnSwing() => Find<AudioSource>()!.PlayOneShot(swing, 0.5f);

    /// <summary>Told by the clip.</summary>
    void OnStrike()
    {
        if (!partner.Exists())
            return;
        partner.TakePunch(Transform.Forward);
        Find<AudioSource>()!.PlayOneShot(hit);
    }
}
