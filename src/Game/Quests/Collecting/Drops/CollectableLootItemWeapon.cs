/*
 * Weapon loot that hands its gunLoad to WeaponCollectService; as AmmoSettings is null, a weapon
 * already owned pays out the ammunition of that load.
 */
namespace App.Quests;

public sealed class CollectableLootItemWeapon : CollectableLootItem, ICollectableWeapon
{
    public GunLoad gunLoad;

    public override LootCategory Category => LootCategory.Weapon;

    public GunLoad GunLoad => gunLoad;

    public AmmoSettings? AmmoSettings => null;

    public void SetIsFromGameEvent(bool isFromGameEvent) => gunLoad.isFromGameEvent = isFromGameEvent;
}
