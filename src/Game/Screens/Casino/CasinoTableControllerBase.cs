/*
 * Ties a casino table's screen to the running table and the chip display. The services are fetched
 * once at initialization; a subclass that overrides OnInitialize or OnShow must call the base
 * version, or the table, the exit handler or the chips are missing.
 */
using App.Minigames.CasinoMiniGames;

namespace App.GUI;

/// <summary>Keeps an eye on the chips that are played with at the table.</summary>
public abstract class CasinoTableControllerBase<ViewType> : BaseController<ViewType> where ViewType : CasinoTableViewBase
{
    MiniGameService miniGameService = null!;
    CasinoMiniGameManagerBase table = null!;

    protected override void OnInitialize()
    {
        miniGameService = ServiceLocator.Get<MiniGameService>(showError: true)!;
        table = ServiceLocator.Get<CasinoMiniGameManagerBase>(showError: true)!;
        view.onExitClick = OnExitClick;
    }

    protected override void OnShow(bool resume)
    {
        // The currency comes from the mini game's configuration and is set before the control is
        // shown.
        view.currencyExchangeMoneyControl.Initialize(miniGameService.Config.CurrencyType);
        view.currencyExchangeMoneyControl.Show();
    }

    protected override void OnRefresh(bool force)
    {
        view.currencyExchangeMoneyControl.Refresh();
        // Checked at each refresh: the way out disappears while a round is played and returns
        // after it.
        view.exitButton.Object.Active = !table.IsPlaying;
    }

    protected override void OnHide(bool suspend) => view.currencyExchangeMoneyControl.Hide();

    void OnExitClick() => ServiceLocator.SendMessage(MessageID.CasinoMiniGames.Exit, this);
}
