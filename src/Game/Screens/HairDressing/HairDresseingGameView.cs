namespace App.GUI;

/// <summary>While the player walks around the salon: how far he is, and whom he can see to.</summary>
public sealed class HairDresseingGameView : WalkedPlaceViewBase
{
    public Label textLevelCaptionText = null!, textLevelProgressValue = null!;
    public Label textCostsCaptionText = null!, textCostsProgressValue = null!;
    public ProgressBar progressBarlevel = null!, progressBarCosts = null!;
    public Button hairDresserPlayerGuideButton = null!;

    public override PanelType GetViewType() => PanelType.HairDresseingGame;

    protected override void OnShow(bool resume)
    {
        shared.interactButton.Active = false;
        shared.Show(shared.scoreSnippet, shared.crosshair, shared.leftJoystick);
    }
}
