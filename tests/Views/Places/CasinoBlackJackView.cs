/*
 * Plays one hand by clicking buttons and tapping chips by name. The score is set to 100 before the
 * exchange is used, then chips are laid, cards dealt, and the player stands.
 */
using App.GUI;
using App.Save;
using BlackJackMiniGame;

namespace Views.Places;

/// <summary>A hand of blackjack from the bet to the payout, as a player's mouse does it.</summary>
public sealed class CasinoBlackJackView : TableView
{
    public override string Scene => SceneNames.BlackJackScene;

    public override IReadOnlyList<Step> Steps =>
    [
        Do(() => World.Find<SaveEntities>()!.PlayerSave.score = 100), Wait(2), Picture("exchange"),
        Click(() => Exchange.buyButton), Click(() => Exchange.cancelButton), Wait(0.5f), Picture("table"),
        Tap("pinkchip"), Tap("redchip"), Tap("redchip"), Tap("greenchip"), Tap("bluechip"), Picture("bet"),
        Click(() => States.dealButton), Film("deal", frames: 9, secondsBetween: 0.25f),
        Wait(0.5f), Picture("cards"),
        Click(() => States.standButton), Film("dealer", frames: 12, secondsBetween: 0.5f),
    ];

    /// <summary>
    /// Found anew on each use, and only from within lambdas, so listing the steps needs no screen
    /// yet.
    /// </summary>
    static CurrencyExchangeScreenView Exchange => World.Find<CurrencyExchangeScreenView>()!;

    static QvUIStates States => World.Find<QvUIStates>()!;
}
