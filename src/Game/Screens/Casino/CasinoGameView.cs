namespace App.GUI;

/// <summary>In the hall between the tables.</summary>
public sealed class CasinoGameView : BaseView
{
    public AnyGuiItem InteractionButton { get; private set; } = null!;

    public Image? InteractionIcon { get; private set; }

    public override PanelType GetViewType() => PanelType.CasinoGame;

    public override bool IsGameplayView() => true;

    protected override void OnInitialize() =>
        (InteractionButton, InteractionIcon) = (shared.interactButton, shared.interactButton.GetSnippet<Image>());

    protected override void OnShow(bool resume) => shared.Show(
        shared.playerStatsSnippet, shared.pauseButton, shared.scoreSnippet, shared.crosshair, shared.leftJoystick);
}
