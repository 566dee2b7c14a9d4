/*
 * Shows the grenade count and icon from the player's variables; both are rewritten only after a
 * change, while the two buttons follow hasGrenade on each refresh.
 */
namespace App.GUI;

/// <summary>The grenades at hand: their kind and number, and the button that throws them.</summary>
public sealed class GrenadeBarSnippet : BaseSnippet
{
    public Label label = null!;
    public SceneObject? button, throwGrenadeButton;
    public Image? image, throwGrenadeImage;

    GrenadeVars grenade = null!;

    protected override void OnInitialize() => grenade = vars.player.grenade;

    protected override void OnRefresh(bool force)
    {
        if (VarIsDirty(grenade.ammo))
            label.text = grenade.ammo.Value.ToString();
        button.SetActiveSafe(grenade.hasGrenade.Value);
        throwGrenadeButton.SetActiveSafe(grenade.hasGrenade.Value);
        // The icon is looked up only after the type has changed; if the settings have none, both
        // images keep the previous picture.
        if (!VarIsDirty(grenade.type) || SettingsManager.GameSettings.GetGunIcon((GunType)grenade.type.Value) is not { } icon)
            return;
        if (image.Exists())
            image.picture = icon;
        if (throwGrenadeImage.Exists())
            throwGrenadeImage.picture = icon;
    }
}
