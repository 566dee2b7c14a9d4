namespace App.Bosses;

/// <summary>Sends the tails of a boss after people and cars, and tells his brain what they have caught.</summary>
public sealed class BossTailsManager : Component
{
    public ParticleSystem? eatingBloodParticles;

    Boss owner = null!;
    BossBlackboard blackboard = null!;
    BossTailController[] tails = [];

    public event Action<BossTailController, SceneObject>? OnAttackStart;

    public event Action<BossTailController>? OnEating;

    /// <summary>The last one has let go.</summary>
    public event Action<BossTailController>? OnAttackEnd;

    public bool IsUsed => ActiveTail.Exists();

    /// <summary>The first one that holds somebody.</summary>
    public BossTailController? ActiveTail
    {
        get
        {
            foreach (var tail in tails)
                if (tail.IsUsed)
                    return tail;
            return null;
        }
    }

    public void Initialize(Boss owner, BossBlackboard blackboard)
    {
        (this.owner, this.blackboard) = (owner, blackboard);
        tails = [.. owner.FindAllBelow<BossTailController>(includeInactive: true)];
        foreach (var tail in tails)
        {
            tail.OnStart += (one, victim) => OnAttackStart?.Invoke(one, victim);
            tail.OnEating += Eat;
            tail.OnSpitting += _ => this.owner.PlaySpittingSound();
            tail.OnEnd += End;
        }
    }

    public bool CanUse()
    {
        foreach (var tail in tails)
            if (tail.CanBeUsed)
                return true;
        return false;
    }

    /// <summary>All of them that reach somebody.</summary>
    public void Use()
    {
        var isBackward = Chance.Value <= 0.5f;
        for (var i = 0; i < tails.Length; i++)
            if (tails[isBackward ? tails.Length - 1 - i : i] is var tail && tail.CanBeUsed)
                tail.TryUse();
    }

    /// <summary>Before the boss goes, for whoever hangs below him would go with him.</summary>
    public void DropAll()
    {
        foreach (var tail in tails)
            tail.Drop();
    }

    /// <summary>An attack that found nobody is over at once.</summary>
    protected override void OnFrame()
    {
        if (blackboard is { IsTailAttack: true } && !IsUsed)
            blackboard.ActiveSpecialAttack = null;
    }

    void Eat(BossTailController tail)
    {
        eatingBloodParticles.OrNull()?.Play();
        owner.PlayEatingSound();
        OnEating?.Invoke(tail);
    }

    void End(BossTailController tail)
    {
        if (!IsUsed)
            OnAttackEnd?.Invoke(tail);
    }
}
