using App.CurrencyExchange.DataContexts;
using BlackJackMiniGame;

namespace App.Minigames.CasinoMiniGames.BlackJackMiniGame;

/// <summary>The exchange takes the place of everything else that is written on and before the table.</summary>
public sealed class BlackJackManager : CasinoMiniGameManagerBase
{
    public SceneObject worldCanvas = null!, overlayCanvas = null!;

    public override bool IsPlaying => ServiceLocator.Get<QvPlayer>().OrNull() is { IsPlaying: true };

    protected override void OnCurrencyExchangeChangeActiveState_Internal(CurrencyExchangeStateDataContext state) =>
        worldCanvas.Active = overlayCanvas.Active = !state.IsActive;
}
