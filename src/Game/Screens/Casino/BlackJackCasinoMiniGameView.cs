namespace App.GUI;

/// <summary>Around the blackjack table, which has its own buttons: the way out, and the player's chips.</summary>
public sealed class BlackJackCasinoMiniGameView : BaseView
{
    public Button exitButton = null!;
    public CurrencyExchangeMoneyControl currencyExchangeMoneyControl = null!;

    public Action? onExitClick { get; set; }

    public override PanelType GetViewType() => PanelType.BlackJackGame;

    public override bool IsGameplayView() => true;

    protected override void OnInitialize() => Bind(exitButton, () => onExitClick);

    protected override void OnShow(bool resume) => shared.Show(shared.pauseButton);
}
