namespace App.Weapons;

/// <summary>Something that can hold off damage completely: a shield, or a power that works as one.</summary>
public interface IDamageBlocker : IEngineObject
{
    bool IsDamageBlocked(float damage);
}
