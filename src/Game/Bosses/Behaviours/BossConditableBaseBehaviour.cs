namespace App.Bosses;

/// <summary>Times a special attack, and says when a boss may use it.</summary>
public abstract class BossConditableBaseBehaviour : StateScript
{
    /// <summary>Must hold whenever it is chosen; null when it always may be.</summary>
    public And? AttackConditions;

    /// <summary>It is used at once when these hold as well; null when only luck chooses it.</summary>
    public And? ForceCheckWhen;

    /// <summary>0 comes first.</summary>
    public int ForceCheckPriority;

    /// <summary>Seconds for which the boss rests afterwards.</summary>
    public float WaitAfterDelay;
}
