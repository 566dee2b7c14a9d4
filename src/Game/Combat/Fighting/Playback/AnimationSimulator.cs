namespace App.Fighting;

/// <summary>
/// Two hidden figures that act out a grab for the two real bodies, who copy them. There is one pair a scene, so there is one
/// grab at a time.
/// </summary>
public sealed class AnimationSimulator : Component
{
    /// <summary>Frames for which a stopped figure still stands at attention before it is hidden.</summary>
    const int FramesUntilHidden = 2;

    /// <summary>Metres between the two of a grab, before they come closer.</summary>
    const float Distance = 1;

    /// <summary>Share of the approach that the victim makes.</summary>
    const float VictimShare = 0.75f;

    static readonly Collider[] found = new Collider[32];

    /// <summary>The attacker's figure.</summary>
    public Animator animator = null!;
    public Animator victimAnimator = null!;

    /// <summary>Between the two, looking as the attacker does: the frame in which a grab's room is tested.</summary>
    public Transform cameraAnchor = null!;

    readonly int tposeHash = Animator.Hash("Base Layer.tpose");
    int stopAnimatorHelper, stopVictimAnimatorHelper;

    public bool IsRunning => animator.Object.Active || victimAnimator.Object.Active;

    public void RunSimulation(int state) => Run(animator, state, ref stopAnimatorHelper);

    public void RunVictimSimulation(int state) => Run(victimAnimator, state, ref stopVictimAnimatorHelper);

    public void StopSimulation() => Run(animator, tposeHash, ref stopAnimatorHelper, FramesUntilHidden);

    public void StopVictimSimulation() => Run(victimAnimator, tposeHash, ref stopVictimAnimatorHelper, FramesUntilHidden);

    /// <summary>Puts the figures where the two bodies are, face to face at the distance of the movement.</summary>
    /// <param name="closer">Metres by which they stand nearer than usual.</param>
    public void Place(Transform attacker, Transform victim, float closer)
    {
        var (one, other) = (animator.Transform, victimAnimator.Transform);
        var ahead = Maths.SafeNormalize(Maths.Flat(victim.Position - attacker.Position));
        if (ahead == Vector3.Zero)
            ahead = Maths.SafeNormalize(Maths.Flat(attacker.Forward));
        var start = attacker.Position with { Y = victim.Position.Y };
        one.SetPose(start + ahead * (1 - VictimShare) * closer, Maths.LookRotation(ahead));
        other.SetPose(start + ahead * (Distance - VictimShare * closer), Maths.LookRotation(-ahead));
        cameraAnchor.SetPose(one.Position + ahead * (Distance / 2), one.Rotation);
    }

    /// <summary>The figures stop when the bodies do.</summary>
    public void Pause(float seconds)
    {
        animator.Object.AddUniqueComponent<HitPause>().Begin(seconds);
        victimAnimator.Object.AddUniqueComponent<HitPause>().Begin(seconds);
    }

    /// <summary>Nothing that stands fast and no vehicle reaches into the capsule.</summary>
    public bool HasRoom(CapsuleDefinition capsule)
    {
        var count = PhysicsQuery.OverlapCapsule(cameraAnchor.TransformPoint(capsule.start),
            cameraAnchor.TransformPoint(capsule.end), capsule.radius, found, triggers: Triggers.Ignore);
        for (var i = 0; i < count; i++)
            if (!found[i].Body.Exists() || WhoIs.Compare(found[i], WhoIs.Entities.Vehicle))
                return false;
        return true;
    }

    protected override void OnCreated()
    {
        StopSimulation();
        StopVictimSimulation();
    }

    protected override void OnFrame()
    {
        Hide(animator, ref stopAnimatorHelper);
        Hide(victimAnimator, ref stopVictimAnimatorHelper);
    }

    static void Run(Animator figure, int state, ref int framesLeft, int frames = 0)
    {
        figure.Object.Active = true;
        figure.Play(state);
        framesLeft = frames;
    }

    static void Hide(Animator figure, ref int framesLeft)
    {
        if (framesLeft > 0 && --framesLeft == 0)
            figure.Object.Active = false;
    }
}
