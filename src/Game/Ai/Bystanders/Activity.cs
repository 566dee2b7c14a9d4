namespace App.AI;

/// <summary>One person busy with an <see cref="Occupation"/>. What he holds appears with it and is gone afterwards.</summary>
sealed class Activity(AbstractAIScript person)
{
    /// <summary>Seconds from one movement to the next, and for which one goes on that has no end.</summary>
    const float Change = 0.45f, ShortestRound = 6, LongestRound = 14;

    static readonly NameHash standing = "Base Layer.Grounded", sitting = "Base Layer.RestMachine.Sit";

    readonly PlayerAnimatorHandler? animator = person.ComponentsRoot.Find<PlayerAnimatorHandler>();
    readonly Hands hands = new(person);
    Occupation? occupation;
    NameHash movement;
    float changesAt;
    bool isSeated, isInterlude;

    /// <summary>He can do something else with his hands for a moment.</summary>
    public bool IsFreeHanded =>
        occupation is not null && !isSeated && hands.AreEmpty && !isInterlude && !animator!.Animator.IsInTransition();

    /// <param name="isUnderWay">He has been at it for a while.</param>
    public void Begin(Occupation? occupation, bool isSeated, bool isUnderWay)
    {
        End();
        if (!animator.Exists() || occupation is null)
            return;
        (this.occupation, this.isSeated, movement) = (occupation, isSeated, default);
        // Whoever sits down does that first.
        if (!isSeated)
            // Neighbours who do the same aren't at the same moment of it.
            Move(isUnderWay ? 0 : Change, isUnderWay ? Chance.Value * 0.9f : 0);
    }

    public void Update()
    {
        if (occupation is null || animator!.Animator.IsInTransition())
            return;
        var state = animator.Animator.GetState().PathHash;
        if (state == movement.Value
            ? (isInterlude || occupation.States.Length > 1) && Time.Now > changesAt : !isSeated || state == sitting.Value)
            Move(Change, 0);
    }

    /// <summary>Does this for so many seconds and then goes on.</summary>
    public void Interrupt(NameHash gesture, float seconds)
    {
        (movement, changesAt, isInterlude) = (gesture, Time.Now + seconds, true);
        animator!.Animator.CrossFadeSeconds(gesture, Change);
    }

    /// <param name="isFrightened">Then his hands open.</param>
    public void End(bool isFrightened = false)
    {
        hands.Empty(isFrightened);
        if (occupation is null)
            return;
        occupation = null;
        Pause();
    }

    /// <summary>Keeps what he holds; the next update goes on. Whoever sits gets up by himself.</summary>
    public void Pause()
    {
        if (!isSeated && animator.Exists() && !animator.Animator.IsInTransition()
            && animator.Animator.GetState().PathHash == movement.Value)
            animator.Animator.CrossFadeSeconds(standing, Change);
    }

    void Move(float change, float from)
    {
        if (hands.AreEmpty)
            foreach (var thing in occupation!.things)
                hands.Take(thing);
        isInterlude = false;
        movement = Chance.Of(occupation!.States);
        changesAt = Time.Now + Chance.Range(ShortestRound, LongestRound);
        animator!.Animator.CrossFadeSeconds(movement, change, time: from);
    }
}
