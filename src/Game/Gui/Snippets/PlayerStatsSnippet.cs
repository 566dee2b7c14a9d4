/*
 * Passes health, armour and energy from the player's variables to three bars. Each has its own
 * dirty check, so a change of one leaves the other two bars untouched.
 */
namespace App.GUI;

/// <summary>Health, armour and energy.</summary>
public sealed class PlayerStatsSnippet : BaseSnippet
{
    public ProgressBar healthBar = null!, armorBar = null!, energyBar = null!;

    PlayerVars playerVars = null!;

    protected override void OnInitialize() => playerVars = vars.player;

    protected override void OnRefresh(bool force)
    {
        if (VarIsDirty(playerVars.health))
            healthBar.SetProgress(playerVars.health.Value);
        if (VarIsDirty(playerVars.armor))
            armorBar.SetProgress(playerVars.armor.Value);
        if (VarIsDirty(playerVars.energy))
            energyBar.SetProgress(playerVars.energy.Value);
    }
}
