namespace App.GUI;

/// <summary>Around a table at which the player sits: the way out, and his chips.</summary>
public abstract class CasinoTableViewBase : BaseView
{
    public Button exitButton = null!;
    public CurrencyExchangeMoneyControl currencyExchangeMoneyControl = null!;

    public Action? onExitClick { get; set; }

    public override bool IsGameplayView() => true;

    protected override void OnInitialize() => Bind(exitButton, () => onExitClick);

    protected override void OnShow(bool resume) => shared.Show(shared.pauseButton);
}
