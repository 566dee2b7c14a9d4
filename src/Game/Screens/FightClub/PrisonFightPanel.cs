namespace App.GUI;

/// <summary>A screen of the fight club: of the HUD only the player's cash stays, and the show goes on behind it.</summary>
public abstract class PrisonFightPanel : BaseAnimatedView
{
    public override bool IsGameplayView() => true;

    protected override void OnShow(bool resume) => shared.Show(shared.scoreSnippet);
}
