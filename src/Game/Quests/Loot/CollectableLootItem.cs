namespace App.Quests;

/// <summary>What a loot box gives, lying in the world.</summary>
public abstract class CollectableLootItem : CollectableItem
{
    IOccupySpawnPoint? occupiedPosition;

    /// <summary>What it is by its loot table.</summary>
    public virtual ILootItemSettingsItem? LootItem { get; set; }

    public abstract LootCategory Category { get; }

    public virtual void SetLootSettings(ILootItemSettingsItem settings) => SetLootSettings_Internal(settings);

    public virtual void SetSpawnPosition(IOccupySpawnPoint position)
    {
        occupiedPosition = position;
        position.SetOccupy();
    }

    /// <summary>Makes its place free again; called when it has been taken.</summary>
    public void Despwan() => occupiedPosition.OrNull()?.SetFree(); // open

    protected virtual void SetLootSettings_Internal(ILootItemSettingsItem settings) => LootItem = settings;
}
