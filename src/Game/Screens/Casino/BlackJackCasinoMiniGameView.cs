namespace App.GUI;

/// <summary>The blackjack table has its own buttons.</summary>
public sealed class BlackJackCasinoMiniGameView : CasinoTableViewBase
{
    public override PanelType GetViewType() => PanelType.BlackJackGame;
}
