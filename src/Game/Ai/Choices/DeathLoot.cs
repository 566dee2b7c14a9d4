namespace App.AI;

/// <summary>What somebody with a gun leaves behind.</summary>
sealed class DeathLoot
{
    /// <summary>Chances in percent.</summary>
    const float GunLoadChance = 40, HealBoxChance = 25, ArmorChance = 40;

    /// <summary>Seconds.</summary>
    const float Lifetime = 180;
    const float Aside = 0.4f;

    /// <summary>Metres above a place from where the ground below it is looked for, and below it.</summary>
    const float Above = 0.5f, Deepest = 300;

    static readonly int ground = Layers.Mask(Layers.Ground, Layers.Default, Layers.Climbable);

    readonly CollectableGunLoadFactory? gunLoads = ServiceLocator.Get<CollectableGunLoadFactory>();
    readonly CollectableMoneyFactory? money = ServiceLocator.Get<CollectableMoneyFactory>();
    readonly HealBoxFactory? healBoxes = ServiceLocator.Get<HealBoxFactory>();
    readonly CollectableArmorFactory? armors = ServiceLocator.Get<CollectableArmorFactory>();
    readonly IGameConfig config = GameConfigProvider.Instance.GameConfig;

    /// <param name="position">Whoever dies in the air or in a seat leaves it on the ground below.</param>
    public void Drop(Vector3 position, GunType gun)
    {
        if (PhysicsQuery.Ray(position + Vector3.UnitY * Above, -Vector3.UnitY, out var street, Deepest, ground, Triggers.Ignore))
            position = street.Point;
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
