namespace App.GUI;

/// <summary>While the player walks around the salon: how far he is, and whom he can see to.</summary>
public sealed class HairDresseingGameView : BaseView
{
    public Label textLevelCaptionText = null!, textLevelProgressValue = null!;
    public Label textCostsCaptionText = null!, textCostsProgressValue = null!;
    public ProgressBar progressBarlevel = null!, progressBarCosts = null!;
    public Button hairDresserPlayerGuideButton = null!;

    public AnyGuiItem InteractionButton { get; private set; } = null!;

    public Image? InteractionIcon { get; private set; }

    public override PanelType GetViewType() => PanelType.HairDresseingGame;

    public override bool IsGameplayView() => true;

    protected override void OnInitialize()
    {
        InteractionButton = shared.interactButton;
        InteractionIcon = InteractionButton.GetSnippet<Image>();
    }

    protected override void OnShow(bool resume)
    {
        shared.interactButton.Active = false;
        shared.Show(shared.scoreSnippet, shared.crosshair, shared.leftJoystick);
    }
}
