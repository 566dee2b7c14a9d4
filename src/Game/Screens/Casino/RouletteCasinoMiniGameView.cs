namespace App.GUI;

/// <summary>Around the roulette table.</summary>
public sealed class RouletteCasinoMiniGameView : BaseView
{
    public Label resultText = null!;
    public Button exitButton = null!, spinButton = null!;

    /// <summary>All that one bets with. The table shows it again after the result.</summary>
    public SceneObject buttons = null!;
    public CurrencyExchangeMoneyControl currencyExchangeMoneyControl = null!;

    public Action? onSpinClick { get; set; }

    public Action? onExitClick { get; set; }

    public override PanelType GetViewType() => PanelType.RouletteGame;

    public override bool IsGameplayView() => true;

    protected override void OnInitialize()
    {
        Bind(spinButton, () => onSpinClick);
        Bind(exitButton, () => onExitClick);
    }

    protected override void OnShow(bool resume) => shared.Show(shared.pauseButton);
}
