namespace App.AI;

/// <summary>One person busy with an <see cref="Occupation"/>. What he holds appears with it and is gone afterwards.</summary>
sealed class Activity(AbstractAIScript person)
{
    /// <summary>Seconds from one movement to the next, and for which one goes on that has no end.</summary>
    const float Change = 0.45f, ShortestRound = 6, LongestRound = 14;

    static readonly NameHash usual = "Base Layer.Grounded";

    readonly PlayerAnimatorHandler? animator = person.ComponentsRoot.Find<PlayerAnimatorHandler>();
    readonly SmartPooler? pooler = ServiceLocator.Get<SmartPooler>();
    readonly List<Poolable> things = new(2);
    Occupation? occupation;
    NameHash movement;
    float changesAt;

    /// <param name="isUnderWay">He has been at it for a while.</param>
    public void Begin(Occupation? occupation, bool isUnderWay)
    {
        End();
        if (!animator.Exists() || occupation is null)
            return;
        this.occupation = occupation;
        foreach (var thing in occupation.things)
            Take(thing);
        Move(isUnderWay ? 0 : Change, isUnderWay ? Chance.Value * 0.9f : 0);
    }

    public void Update()
    {
        if (occupation is null || animator!.Animator.IsInTransition())
            return;
        var state = animator.Animator.GetState();
        if (state.PathHash != movement.Value || occupation.States.Length > 1 && Time.Now > changesAt)
            Move(Change, 0);
    }

    public void End()
    {
        if (occupation is null)
            return;
        occupation = null;
        foreach (var thing in things)
            if (thing.Exists())
                thing.Push();
        things.Clear();
        Pause();
    }

    /// <summary>Keeps what he holds; the next update goes on.</summary>
    public void Pause()
    {
        if (animator.Exists() && !animator.Animator.IsInTransition() && animator.Animator.GetState().PathHash == movement.Value)
            animator.Animator.CrossFadeSeconds(usual, Change);
    }

    void Move(float change, float from)
    {
        movement = Chance.Of(occupation!.States);
        changesAt = Time.Now + Chance.Range(ShortestRound, LongestRound);
        animator!.Animator.CrossFadeSeconds(movement, change, time: from);
    }

    void Take(Held template)
    {
        if (!pooler.Exists() || animator!.Animator.GetBone(template.on).OrNull() is not { } bone)
            return;
        var thing = pooler.Pop(template.Object, bone.Position, bone.Rotation, out var poolable);
        thing.SetParent(bone.Object);
        thing.Transform.SetLocalPose(template.Transform.LocalPosition, template.Transform.LocalRotation);
        things.Add(poolable);
    }
}
