namespace App.GUI;

/// <summary>Turns what happens in the game into short words and signs on the HUD.</summary>
public sealed class CommonHud : Component
{
    const int AmmunitionID = 4122;

    public static string GetCollectAmmoText(int ammo, string weaponName) =>
        $"+{ammo:N0} {LocalizationManager.GetLocalizedText(AmmunitionID).ToLowerInvariant()} {weaponName}";

    public static string GetCollectGrenadeTypeText(int ammo, string weaponName) => $"+{ammo:N0} {weaponName}";

    public static string GetCollectWeaponText(string weaponName) => weaponName;
}
