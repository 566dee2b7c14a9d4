/*
 * Writes the boss's name to a label and his health to a bar, each only when that variable has
 * changed since this snippet last looked.
 */
namespace App.GUI;

/// <summary>Name and health of the boss who fights now.</summary>
public sealed class BossStatsSnippet : BaseSnippet
{
    public ProgressBar healthBar = null!;
    public Label bossName = null!;

    BossVars bossVars = null!;

    protected override void OnInitialize() => bossVars = vars.boss;

    protected override void OnRefresh(bool force)
    {
        if (VarIsDirty(bossVars.name))
            bossName.text = bossVars.name.Value!;
        if (VarIsDirty(bossVars.health))
            healthBar.SetProgress(bossVars.health.Value);
    }
}
