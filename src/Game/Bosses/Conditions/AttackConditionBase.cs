namespace App.Bosses;

/// <summary>Something that must hold before a boss may use a special attack. Trees of them are written
/// with <see cref="And"/> and <see cref="Or"/>.</summary>
public abstract class AttackConditionBase : Asset
{
    /// <summary>Turns the answer round.</summary>
    public bool Not;

    public Boss Owner { get; private set; } = null!;

    /// <summary>Has answered already what is the same for all attacks; the manager's own
    /// conditions have none and find out themselves.</summary>
    public BossSpecialAttacksManager? SpecialManager { get; private set; }

    public BossTargetManager TargetManager { get; private set; } = null!;

    public ISpecialAttackType? RelatedAttack { get; private set; }

    public bool Initialized { get; private set; }

    public virtual void Initialize(
        Boss owner, ISpecialAttackType? relatedAttack, BossTargetManager targetManager, BossSpecialAttacksManager? specialManager)
    {
        (Owner, RelatedAttack, TargetManager, SpecialManager) = (owner, relatedAttack, targetManager, specialManager);
        Initialized = true;
    }

    public virtual void Deinitialize() => Initialized = false;

    public bool Validate(SceneObject? target) => ValidateInner(target) != Not;

    /// <summary>Before <see cref="Not"/>.</summary>
    public virtual bool ValidateInner(SceneObject? target) => target.Exists();

    /// <summary>The attack begins.</summary>
    public virtual void OnConditionAccepted() { }

    public override string ToString() => GetType().Name;

    protected bool IsPlayer(SceneObject? target) => target.Exists() && target == Owner.Player.Object;
}
