namespace App.Quests;

/// <summary>What a loot box gives, on show or lying in the world.</summary>
public abstract class CollectableLootItem : CollectableItem
{
    /// <summary>Its size once it is shown.</summary>
    public Vector3 lootScale = Vector3.One;

    IOccupySpawnPoint? m_OccupySpawnPoint;

    /// <summary>What it is by its loot table.</summary>
    public virtual ILootItemSettingsItem? LootItem { get; set; }

    /// <summary>What brought it here.</summary>
    public LootItemSupport? LootItemSupport { get; private set; }

    public abstract LootCategory Category { get; }

    public virtual void SetLootSettings(ILootItemSettingsItem settings) => SetLootSettings_Internal(settings);

    public virtual void SetSpawnPosition(IOccupySpawnPoint position)
    {
        m_OccupySpawnPoint = position;
        position.SetOccupy();
    }

    public virtual void SetLootSupport(LootItemSupport support) => LootItemSupport = support;

    public virtual void ActivateLoot() => ActivateLoot_Internal();

    /// <summary>Lets the hero touch it: a metre each way once it is shown.</summary>
    public void SetCollider()
    {
        foreach (var collider in FindAllBelow<Collider>())
            collider.Destroy();
        Object.Components.Add(new BoxCollider { isTrigger = true, size = Vector3.One / lootScale });
    }

    public override void Vanish() => Despwan();

    /// <summary>Makes its place free again; called when it has been taken.</summary>
    public void Despwan()
    {
        m_OccupySpawnPoint.OrNull()?.SetFree();
        LootItemSupport.OrNull()?.Despawn();
    }

    /// <summary>Waits for as long as it takes. An amount between two bounds is decided now.</summary>
    protected virtual void SetLootSettings_Internal(ILootItemSettingsItem settings)
    {
        LootItem = settings;
        SetNameID(settings.TitleID);
        SetAutoDestroyTime(0);
        if (settings.HasRange)
            settings.SetAmount(AmountRandomizer.GetRandomAmount(settings));
    }

    protected virtual void ActivateLoot_Internal()
    {
        if (TryFindBelow(out Body? body))
            body.isKinematic = true;
        Transform.LocalScale = lootScale;
        Object.Active = true;
    }
}
