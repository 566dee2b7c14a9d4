namespace App.GUI;

/// <summary>
/// The dot in the middle, there while the hero has something to aim with: a gun, a power, or what his vehicle carries. Vehicles
/// without weapons have a screen that hides it.
/// </summary>
public sealed class AimDot : BaseSnippet
{
    public Image dot = null!;

    protected override void OnRefresh(bool force)
    {
        var weapon = vars.player.weapon;
        dot.Enabled = weapon.hasWeapon.Value && !weapon.isMeleeWeapon.Value || IsDriving()
            || ServiceLocator.GetPlayerModel().Agent.OrNull()?.AbilityManager.OrNull()?.HasAimedPower == true;
    }

    static bool IsDriving() => (ServiceLocator.GetPlayerModel().PlayerMonitor.OrNull()?.GetVehicle()).Exists();
}
