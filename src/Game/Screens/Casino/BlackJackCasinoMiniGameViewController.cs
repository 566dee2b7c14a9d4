namespace App.GUI;

public sealed class BlackJackCasinoMiniGameViewController : CasinoTableControllerBase<BlackJackCasinoMiniGameView>;
