namespace App.Quests;

/// <summary>Brings things out of boxes into the world.</summary>
public sealed class LootSpawnerBase : Component
{
    /// <summary>What carries them.</summary>
    public LootItemSupport supportTemplate = null!;

    /// <summary>None for something that can't be seen.</summary>
    /// <param name="isCreateCollider">The hero takes it by touching it.</param>
    public LootItemSupport? SpawnLootItem(ILootItemSettingsItem? item, LootSpawnPosition? position, bool isCreateCollider)
    {
        if (item is null || !position.Exists() || !HasResourcePath(item))
            return null;
        var support = supportTemplate.Instantiate(position.Object);
        support.Transform.LocalPosition = Vector3.Zero;
        var thing = Resources.Load<SceneObject>(item.ResourcePath)!.Instantiate(support.Object);
        thing.Transform.Position = support.lootItemPosition.Position;
        var loot = thing.Find<CollectableLootItem>()!;
        loot.SetLootSettings(item);
        loot.SetLootSupport(support);
        loot.SetSpawnPosition(position);
        if (isCreateCollider)
            loot.SetCollider();
        thing.Transform.LocalScale = Vector3.Zero;
        support.Initialize(loot);
        support.StartSpawningProcess();
        return support;
    }

    public static bool HasResourcePath(ILootItemSettingsItem item) => item.ResourcePath.HasValue();
}
