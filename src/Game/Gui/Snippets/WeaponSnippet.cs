namespace App.GUI;

/// <summary>What the hero has in his hands, with the rounds in it and those in his pockets.</summary>
public sealed class WeaponSnippet : BaseSnippet
{
    const int FistsID = 4007, KatanasID = 21076;

    public Label text = null!;
    public Image? image;

    /// <summary>Heard when he takes something else into his hands.</summary>
    public AudioClip? change;

    WeaponVars weapon = null!;

    /// <summary>What he fights with when he has chosen nothing.</summary>
    static string OwnText => LocalizationManager.GetLocalizedText(
        ServiceLocator.GetPlayerModel().ShotController.OrNull()?.defaultFightType == FightType.DoubleKatana ? KatanasID : FistsID);

    protected override void OnInitialize() => weapon = vars.player.weapon;

    protected override void OnRefresh(bool force)
    {
        if (VarIsDirty(weapon.hasWeapon, weapon.name, weapon.ammo, weapon.ammoReserve))
            text.text = !weapon.hasWeapon.Value ? OwnText
                : weapon.isMeleeWeapon.Value ? weapon.name.Value!
                : $"{weapon.name.Value} {weapon.ammo.Value}/{weapon.ammoReserve.Value}";
        if (!image.Exists() || !VarIsDirty(weapon.hasWeapon, weapon.type))
            return;
        if (!force)
            ServiceLocator.Get<CameraSounds>().OrNull()?.PlayOneShot(change);
        var picture = weapon.hasWeapon.Value ? SettingsManager.GameSettings.GetGunIcon((GunType)weapon.type.Value) : null;
        image.Object.Active = picture is not null;
        image.picture = picture;
    }
}
