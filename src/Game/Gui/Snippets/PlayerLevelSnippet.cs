/*
 * Writes the level to its label when it changes, and turns a press of the button into a ShowSkills
 * message, so this snippet needs no link to the skills screen.
 */
namespace App.GUI;

/// <summary>The hero's level, and the way to his skills.</summary>
public sealed class PlayerLevelSnippet : BaseSnippet
{
    public Label textLevel = null!;
    public Button? button;

    PlayerVars playerVars = null!;

    protected override void OnInitialize()
    {
        playerVars = vars.player;
        button.AddClickListener(() => ServiceLocator.SendMessage(MessageID.GUI.ShowSkills, this));
    }

    protected override void OnRefresh(bool force)
    {
        if (VarIsDirty(playerVars.level))
            textLevel.text = playerVars.level.Value.ToString();
    }
}
