/*
 * Answers which weapon a button should show, from the saved guns, and which one the player holds,
 * from the player model. Both sources are fetched on construction, so the services must be
 * registered by then. Whether a gun type belongs to a button is left to the control's
 * FindWeaponInSettings.
 */
namespace App.GUI.Controls.Weapons;

/// <summary>Which weapons the player owns and holds.</summary>
public sealed class WeaponHelper
{
    readonly PlayerSaveEntity m_PlayerSaveEntity = ServiceLocator.Get<SaveEntities>(showError: true)!.PlayerSave;
    readonly PlayerModel m_PlayerModel = ServiceLocator.GetPlayerModel();

    public static bool HasWeapon(GunSaveEntity gun) => gun.IsOwned;

    /// <summary>The gun, else the blade.</summary>
    public static IWeapon? GetWeaponInHand(PlayerModel? player)
    {
        // A missing player, controller or gun leads on to the blade, which may be missing too;
        // then the result is null.
        var gun = player?.ShotController.OrNull()?.GetWeapon();
        return gun.Exists() ? gun : player?.meleeWeaponController.OrNull()?.GetWeapon();
    }

    /// <summary>
    /// Unknown passes as well; it is what GetSelectedGunTypeByPlayer gives for empty hands.
    /// </summary>
    public bool CanChangeIconOnGamePlayGui(GunType type) => type == GunType.Unknown || type.IsGun();

    /// <summary>
    /// Null both for a type without a save entry and for a gun that isn't owned.
    /// </summary>
    public GunSaveEntity? FindSaveGunData(GunType type) =>
        m_PlayerSaveEntity.GetGunSave(type) is { } gun && HasWeapon(gun) ? gun : null;

    /// <summary>What the button shows: the weapon that everybody has, else the first that the player owns and can use.</summary>
    public WeaponSettingsItem? FindWeaponDataInControlBySaveData(WeaponControlBase control)
    {
        if (FindAlwaysAvailableWeapon(control) is { } always)
            return always;
        // The order of the saved guns decides. Ammo matters only for grenades and bombs: an owned
        // grenade with 0 is passed over, an owned rifle with 0 is still found.
        foreach (var gun in m_PlayerSaveEntity.guns)
            if (HasWeapon(gun.SaveEntity) && (gun.SaveEntity.ammo != 0 || !gun.Type.IsGrenade() && !gun.Type.IsBomb())
                && control.FindWeaponInSettings(gun.Type) is { } found)
                return found;
        return null;
    }

    /// <summary>
    /// The order of the types decides, and the search ends at the first one the control knows.
    /// </summary>
    public WeaponSettingsItem? FindAlwaysAvailableWeapon(WeaponControlBase control) =>
        GunTypeDefinition.AlwaysAvailableTypes.Select(control.FindWeaponInSettings).FirstOrDefault(item => item is not null);

    public WeaponControlBase? FindWeaponControl(GunType type, List<WeaponControlBase> controls) =>
        controls.Find(control => control.FindWeaponInSettings(type) is not null);

    public bool HasPlayerInHandSelectedWeapon(WeaponSettingsItem item) =>
        GetWeaponInHand(m_PlayerModel).OrNull() is { } held && held.GetGunType() == item.GunType;

    public GunType GetSelectedGunTypeByPlayer() =>
        GetWeaponInHand(m_PlayerModel).OrNull()?.GetGunType() ?? GunType.Unknown;

    public GunType GetSelectedGranateTypeByPlayer() =>
        m_PlayerModel.GrenadeThrowController.OrNull()?.grenadeType ?? GunType.Unknown;
}
