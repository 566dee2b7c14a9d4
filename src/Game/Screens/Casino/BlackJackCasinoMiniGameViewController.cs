namespace App.GUI;

/// <summary>At the blackjack table, which has its own buttons.</summary>
public sealed class BlackJackCasinoMiniGameViewController : CasinoTableControllerBase<BlackJackCasinoMiniGameView>;
