namespace App.Quests;

/// <summary>Any gun, or ammunition for it when the player has it already.</summary>
public sealed class WeaponReward
{
    /// <summary>{0} is the weapon's name.</summary>
    public string weaponText = "{0} + Ammo", ammoOnlyText = "Ammo for {0}";

    /// <summary>Answers what the player has got, in words; null without any weapon to give.</summary>
    public string? Give(PlayerSaveEntity save)
    {
        var templates = ServiceLocator.Get<PrefabsContainer>().OrNull()?.gunPrefabs.GetSortedWeaponLauncherPrefabs();
        var guns = save.guns.FindAll(gun => gun.SaveEntity.IsGun && templates?.ContainsKey(gun.Type) == true);
        if (guns.Count == 0)
            return null;
        var gun = Chance.Of(guns).SaveEntity;
        var weapon = templates![gun.GunType].Find<IWeapon>()!;
        var text = gun.buyed ? ammoOnlyText : weaponText;
        gun.buyed = true;
        gun.ammo = gun.ammo.PlusSaturated(weapon.GetAmmo());
        gun.ammoReserve = gun.ammoReserve.PlusSaturated(weapon.GetAmmoCommonReserve());
        gun.Save();
        return string.Format(text, weapon.GetGunName());
    }
}
