using RouletteGame;
using AudioManager = RouletteGame.AudioManager;

namespace App.GUI;

public sealed class RouletteCasinoMiniGameViewController : BaseController<RouletteCasinoMiniGameView>
{
    MiniGameService miniGameService = null!;

    public void SetActiveButtons(bool areActive) => view.buttons.Active = areActive;

    protected override void OnInitialize()
    {
        miniGameService = ServiceLocator.Get<MiniGameService>(showError: true)!;
        (view.onSpinClick, view.onExitClick) = (OnSpinClick, OnExitClick);
    }

    protected override void OnShow(bool resume)
    {
        view.currencyExchangeMoneyControl.Initialize(miniGameService.Config.CurrencyType);
        view.currencyExchangeMoneyControl.Show();
    }

    protected override void OnRefresh(bool force) => view.currencyExchangeMoneyControl.Refresh();

    protected override void OnHide(bool suspend) => view.currencyExchangeMoneyControl.Hide();

    void OnSpinClick()
    {
        view.resultText.text = "";
        SetActiveButtons(false);
        ServiceLocator.SendMessage(MessageID.Roulette.Spin, this);
        AudioManager.instance.PlayButtonSound(0.3f);
    }

    void OnExitClick()
    {
        BetHistoryManager.instance.ClearBets();
        ServiceLocator.SendMessage(MessageID.CasinoMiniGames.Exit, this);
    }
}
