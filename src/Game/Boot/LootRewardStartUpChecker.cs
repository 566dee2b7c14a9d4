/*
 * Hands out the configured starting loot boxes and notes that in the player's save, so that later
 * starts skip it. IsAllowedExecution_Internal has to run before Execute_Internal, because it
 * fetches the save entity in which the flag is set.
 */
namespace App.Core;

/// <summary>Gives a new player the first loot boxes, where the edition has any.</summary>
public sealed class LootRewardStartUpChecker : StartUpCheckerBase<LootStartRewardSystemSettings>
{
    LootSystemSaveEntity lootSystemSaveEntity = null!;

    /// <summary>After the boxes were given.</summary>
    public event EventHandler? OnExecuted;

    public bool ExecutedInThisLaunchGame { get; private set; }

    protected override void Initialize_Internal(RewardSystemSettings[] settings)
    {
        base.Initialize_Internal(settings);
        // The base call fills Settings, so the delay can only be read after it; without settings
        // it is 0.
        StartDelay = Settings?.startDelay ?? 0;
    }

    protected override bool IsAllowedExecution_Internal()
    {
        if (!GameConfigProvider.Instance.GameConfig.IsAllowedLoots)
            return false;
        lootSystemSaveEntity = ServiceLocator.Get<SaveEntities>(showError: true)!.PlayerSave.lootSystemSaveEntity;
        return !lootSystemSaveEntity.Record.lootRewardSystemSaveData.hasReceivedStartLootRewards;
    }

    protected override void Execute_Internal()
    {
        foreach (var id in Settings!.lootBoxIDs)
            if (SettingsManager.LootBoxSettings[id] is { } box)
                LootSystemManager.Instance.ReceiveReward(
                    new() { lootBoxID = box.id, rarityType = box.rarity }, Settings.rarityTextColors);
        // Set and saved after the boxes are handed over but before the event, so listeners already
        // find them marked as received.
        lootSystemSaveEntity.Record.lootRewardSystemSaveData.hasReceivedStartLootRewards = true;
        lootSystemSaveEntity.Save();
        ExecutedInThisLaunchGame = true;
        OnExecuted?.Invoke(this, EventArgs.Empty);
    }
}
