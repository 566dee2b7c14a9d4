using BlackJackMiniGame;

namespace App.GUI;

public sealed class BlackJackCasinoMiniGameViewController : CasinoTableControllerBase<BlackJackCasinoMiniGameView>
{
    protected override bool IsPlaying => ServiceLocator.Get<QvPlayer>().OrNull() is { IsPlaying: true };
}
