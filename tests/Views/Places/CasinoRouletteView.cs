/*
 * Plays roulette by tapping chips and fields by name. A tapped chip comes before the fields on
 * which it is laid. After the bets, an undo and the spin, the steps wait on the result manager,
 * for up to 25 seconds, before they picture the result. A second round then fills much of the
 * table.
 */
using App.GUI;
using App.Save;
using RouletteGame;

namespace Views.Places;

/// <summary>Chips on some fields, one taken back, and a spin to its end.</summary>
public sealed class CasinoRouletteView : TableView
{
    public override string Scene => SceneNames.RouletteScene;

    /// <summary>
    /// In the last round the first six numbers get one chip, 1 to 6, and Range(7, 20) gives another
    /// to 7 up to 26.
    /// </summary>
    public override IReadOnlyList<Step> Steps =>
    [
        Do(() => World.Find<SaveEntities>()!.PlayerSave.score = 100), Wait(2), Click(() => Exchange.buyButton),
        Click(() => Exchange.cancelButton), Wait(0.5f), Picture("table"),
        Tap("redchip"), Tap("Straight 17"), Tap("Straight 17"), Tap("Straight 17"), Tap("Split 17 20"), Tap("RED"), Tap("BLACK"),
        Tap("1st 12"), Tap("Corner 25 26 28 29"), Picture("bets"),
        Click(() => Bets.undoButton), Tap("ODD"), Picture("odd"),
        Click(() => Bets.spinButton), Film("spin", frames: 12, secondsBetween: 0.5f),
        Await(() => !ResultManager.Instance.spinning, seconds: 25), Picture("result"), Wait(1.5f),
        Film("collect", frames: 9, secondsBetween: 0.2f),
        Wait(0.5f), Picture("again"),
        // Somebody who wants it all.
        Tap("pinkchip"), .. Enumerable.Range(1, 36).Select(number => Tap($"Straight {number}")).Take(6), Tap("blueskychip"), Tap("RED"),
        Tap("greenchip"), .. Enumerable.Range(7, 20).Select(number => Tap($"Straight {number}")), Picture("full"),
    ];

    static CurrencyExchangeScreenView Exchange => World.Find<CurrencyExchangeScreenView>()!;

    static BetHistoryManager Bets => BetHistoryManager.instance;
}
