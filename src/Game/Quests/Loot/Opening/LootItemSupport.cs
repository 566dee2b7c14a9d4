/*
 * Leads one spawned thing through a chain of actions. After Initialize and StartSpawningProcess,
 * OnFrame asks GetStep for the coroutine of the current action whenever the one before is over,
 * and that coroutine sets the next action. FlyingMissile leads to Spawnning and Spawned, where the
 * chain rests until Despawn is called; Despawning then leads to Despawned, which destroys the
 * object.
 */
using System.Collections;

namespace App.Quests;

/// <summary>Carries a thing out of a box in, and away again: a light arrives, and out of it comes the thing.</summary>
public class LootItemSupport : LootSystemEffectProvider
{
    /// <summary>Where the thing hangs.</summary>
    public Transform lootItemPosition = null!;

    LootItemSupportActionType m_CurrentActionType;
    Vector3 m_OriginalScale;
    TimedStep step;

    public CollectableLootItem? CollectableLootItem { get; private set; }

    public void Initialize(CollectableLootItem item)
    {
        CollectableLootItem = item;
        RarityType = item.LootItem!.Rarity;
    }

    public void StartSpawningProcess() => m_CurrentActionType = LootItemSupportActionType.FlyingMissile;

    public void Spawn() => m_CurrentActionType = LootItemSupportActionType.Spawnning;

    /// <summary>Somebody may stand where it comes down and take the thing before it has quite arrived.</summary>
    public void Despawn()
    {
        // The running step has to stop first: an arrival that went on would end by setting its own
        // next action over Despawning, and the thing would stay.
        step.Break();
        m_CurrentActionType = LootItemSupportActionType.Despawning;
    }

    protected override void OnFirstFrame()
    {
        // The size is kept before it is set to zero, since Arrive and ShowItem need it to make the
        // carrier visible again.
        m_OriginalScale = Transform.LocalScale;
        Transform.LocalScale = Vector3.Zero;
    }

    protected override void OnFrame()
    {
        if (step.IsDone && GetStep() is { } next)
            step.Begin(this, next);
    }

    IEnumerator? GetStep() => m_CurrentActionType switch
    {
        LootItemSupportActionType.FlyingMissile => Arrive(),
        LootItemSupportActionType.Spawnning => Play(LootItemSupportActionType.Spawned, ShowItem),
        LootItemSupportActionType.Despawning =>
            Play(LootItemSupportActionType.Despawned, () => CollectableLootItem.OrNull()?.Object.Destroy()),
        LootItemSupportActionType.Despawned => Vanish(),
        _ => null,
    };

    IEnumerator Arrive()
    {
        Transform.LocalScale = m_OriginalScale;
        yield return PlayEffect(m_CurrentActionType);
        Spawn();
    }

    IEnumerator Play(LootItemSupportActionType next, Action onBegun)
    {
        // onBegun runs with the first effect that plays, but the action changes only after the
        // last delay.
        yield return PlayEffect(m_CurrentActionType, onBegun);
        m_CurrentActionType = next;
    }

    IEnumerator Vanish()
    {
        yield return null;
        Object.Destroy();
    }

    void ShowItem()
    {
        Transform.LocalScale = m_OriginalScale;
        CollectableLootItem.OrNull()?.ActivateLoot();
    }
}

/// <summary>
/// The names are also keys: PlayEffect looks for them in lower case, "flyingmissile" for
/// FlyingMissile, so a renamed member no longer finds its effects.
/// </summary>
public enum LootItemSupportActionType
{
    Default = 0,
    FlyingMissile = 5,
    Spawnning = 10,
    Spawned = 20,
    Despawning = 25,
    Despawned = 26,
}
