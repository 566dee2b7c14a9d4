namespace App.AI;

/// <summary>What somebody with a gun leaves behind.</summary>
sealed class DeathLoot
{
    /// <summary>Chances in percent.</summary>
    const float GunLoadChance = 40, HealBoxChance = 25, ArmorChance = 40;

    /// <summary>Seconds.</summary>
    const float Lifetime = 180;
    const float Aside = 0.4f;

    readonly CollectableGunLoadFactory? gunLoads = ServiceLocator.Get<CollectableGunLoadFactory>();
    readonly CollectableMoneyFactory? money = ServiceLocator.Get<CollectableMoneyFactory>();
    readonly HealBoxFactory? healBoxes = ServiceLocator.Get<HealBoxFactory>();
    readonly CollectableArmorFactory? armors = ServiceLocator.Get<CollectableArmorFactory>();
    readonly IGameConfig config = GameConfigProvider.Instance.GameConfig;

    public void Drop(Vector3 position, GunType gun)
    {
        if (Chance.Range(0f, 100) <= GunLoadChance)
            Place(gunLoads.OrNull()?.Create(gun), position - Vector3.UnitX * Aside);
        if (Chance.Range(0f, 100) <= config.KillMoneyPercentage)
            Place(money.OrNull()?.Create(Chance.Range(config.MinKillMoney, config.MaxKillMoney + 1)).Object,
                position + Vector3.UnitX * Aside);
        var luck = Chance.Range(0f, 100);
        if (luck <= HealBoxChance)
            Place(healBoxes.OrNull()?.Create(), position);
        else if (luck <= ArmorChance)
            Place(armors.OrNull()?.Create(), position);
    }

    static void Place(SceneObject? pickup, Vector3 position)
    {
        if (!pickup.Exists())
            return;
        pickup.Transform.Position = position;
        // The pickup's own patience is shorter.
        pickup.Find<CollectableItem>().OrNull()?.SetAutoDestroyTime(0);
        pickup.Destroy(Lifetime);
    }
}
