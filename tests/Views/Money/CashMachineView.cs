/*
 * Walks up to a cash machine, then goes through its offer, the savings, the hacking puzzle and the
 * stock exchange, with a picture at each stage. Keys and direct calls to the views' own callbacks
 * take turns. The order matters: money is earned before the offer is pictured, and shares are
 * bought before the screens that list them.
 */
using App.Core;
using App.GUI;
using App.Save;
using App.StockExchange;
using Content.City.Plan;

namespace Views.Money;

/// <summary>A machine in the street, and everything that comes out of it.</summary>
public sealed class CashMachineView : View
{
    public override string Scene => SceneNames.GameScene;

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(0.5f), .. Approach(along: 20, away: 2), Picture("from-20-m"), .. Approach(along: 1, away: 0.8f), Do(Earn),
        Wait(0.6f),
        Picture("offer"),
        Press(Key.E), Wait(0.5f), Picture("no-savings"), Press(Key.Enter), Wait(0.3f), Picture("savings"),
        Do(() => World.Find<ATMOfferView>()!.Close!(ATMOfferView.Result.Hack)), Wait(1), Pick(right: true), Pick(right: true),
        Wait(4),
        Pick(right: false), Wait(0.1f), Picture("hacking"), Wait(8.5f), Picture("hacking-late"),
        Pick(right: true), Pick(right: true), Pick(right: true), Wait(0.5f), Picture("hacked"),
        Press(Key.Down), Press(Key.Enter), Wait(6), Picture("doubled"),
        Press(Key.E), Do(() => World.Find<ATMOfferView>()!.Close!(ATMOfferView.Result.StockExchange)), Wait(0.8f),
        Picture("market"),
        .. Show(PanelType.StockExchageOwnedTransactions, "no-shares"), Do(Invest),
        .. Show(PanelType.StockExchangeMarket, "market-with-shares"),
        .. Show(PanelType.StockExchageOwnedTransactions, "shares"),
        .. Show(PanelType.StockExchangeBuyTransaction, "buy", () => Market.MarketData[3]),
        .. Show(PanelType.StockExchageSellTransaction, "sell", () => Market.OwnedTransactionData[0]),
    ];

    static StockExchangeManager Market => World.Find<StockExchangeManager>()!;

    /// <summary>On the pavement beside the first machine, looking at it.</summary>
    static Step[] Approach(float along, float away)
    {
        var place = CityLayout.Place(PlaceKind.CashMachine);
        var facing = Maths.Euler(0, place.Yaw);
        // The offset is in the machine's own axes. For a machine at yaw 0, along 1 and away 0.8
        // give a way back of (-1, -0.8) and so a yaw of about -129 degrees.
        var from = place.Position + Vector3.Transform(new(along, 0.3f, away), facing);
        var way = place.Position - from;
        var yaw = MathF.Atan2(way.X, way.Z) * 180 / MathF.PI;
        return [Put(from, yaw), Face(yaw), Wait(0.5f)];
    }

    /// <summary>
    /// The context is a function because it must be read when the step runs: the first owned
    /// transaction exists only after Invest.
    /// </summary>
    static Step[] Show(PanelType screen, string name, Func<object>? context = null) =>
        [Do(() => World.Find<ViewsManager>()!.ShowView(screen, context?.Invoke())), Wait(0.8f), Picture(name)];

    static Step Pick(bool right) => Do(() =>
    {
        var view = World.Find<HackingScreenView>()!;
        var wanted = view.PuzzleValues.First(value => value != 0);
        // Compares "is it the wanted value" with right. With 3 wanted among 5, 3, 7, a right pick
        // gives index 1 and a wrong one index 0, the first that differs.
        view.PickSolution!(view.SolutionValues.FindIndex(value => value == wanted == right));
    });

    static void Earn()
    {
        var save = World.Find<SaveEntities>()!.PlayerSave;
        save.score = 12480;
        save.Save();
    }

    static void Invest()
    {
        foreach (var stock in new[] { Market.MarketData[1], Market.MarketData[4], Market.MarketData[6] })
            Market.Buy(new()
            {
                stockID = stock.StockId, dayID = Market.CurrentDayID, quantity = 8, netCostPerUnit = stock.MarketPrice,
            });
        // The days pass after the purchases, which therefore keep the day on which they were made.
        for (var day = 0; day < 3; day++)
            Market.GenerateNextDay();
    }
}
