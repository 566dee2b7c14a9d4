using System.Collections;

namespace App.Quests;

/// <summary>Lays out the same things whenever the player comes into the city and a payout is due.</summary>
public sealed class GameEventLootItemsGeneratorBase : GameEventGeneratorBase
{
    /// <summary>Of the catalogue of loot items; those that it doesn't know are left out.</summary>
    [SettingsID(typeof(LootItemsSettingsAsset))] public string[] m_LootItemIDs = [];

    public float m_SpawnDelay = 5;

    const float SecondsToEnd = 0.1f;

    protected override string CheckMessage => MessageID.GameEvents.GeneratorCheck;

    protected override float SpawnDelay => m_SpawnDelay;

    protected override List<string> Untaken => PlayerSave.untakenFinds;

    private protected override void CheckOnStart(GameEventProgress progress)
    {
        if (!progress.HasBegun)
            return;
        if (!progress.IsMaxRepeatedExceeded)
        {
            if (!progress.Check().IsTargetReceived)
                LayOutUntaken();
        }
        else if (!progress.IsTerminated)
            State = SpawnerStateType.GameEventDone;
    }

    private protected override IEnumerator? GetStep(GameEventProgress progress) =>
        State == SpawnerStateType.GameEventDone ? GameEventDone_Internal(progress) : base.GetStep(progress);

    /// <summary>They take the place of those that nobody has picked up.</summary>
    protected override IEnumerable<ILootItemSettingsItem> ChooseItems()
    {
        Untaken.Clear();
        return m_LootItemIDs.Select(static id => SettingsManager.LootItemsSettings[id]).OfType<ILootItemSettingsItem>();
    }

    /// <summary>Weapons are only lent.</summary>
    protected override void OnSpawned(CollectableLootItem item)
    {
        base.OnSpawned(item);
        (item as CollectableLootItemWeapon).OrNull()?.SetIsFromGameEvent(true);
    }

    private protected override void OnSpawnItemsDone(GameEventProgress progress) =>
        State = progress.IsMaxRepeatedExceeded ? SpawnerStateType.GameEventDone : SpawnerStateType.WaitingToSpawnTime;

    private protected override void OnUsedUp(GameEventProgress progress) =>
        State = progress.IsTerminated ? SpawnerStateType.None : SpawnerStateType.GameEventDone;

    IEnumerator GameEventDone_Internal(GameEventProgress progress)
    {
        progress.Terminate();
        yield return new WaitRealSeconds(SecondsToEnd);
        State = SpawnerStateType.None;
    }
}
