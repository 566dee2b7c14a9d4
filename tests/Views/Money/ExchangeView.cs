/*
 * Opens the counter for roulette money with a score of 1240, and pictures it before and after a
 * purchase is tried. The same screen is then switched over to selling, so the steps build on each
 * other.
 */
using App.Core;
using App.CurrencyExchange.DataContexts;
using App.CurrencyExchange.Enums;
using App.GUI;
using App.Save;

namespace Views.Money;

/// <summary>The casino's counter.</summary>
public sealed class ExchangeView : View
{
    public override string Scene => SceneNames.Casino;

    public override IReadOnlyList<Step> Steps =>
    [
        Do(() => World.Find<SaveEntities>()!.PlayerSave.score = 1240), Wait(0.5f),
        Do(() => World.Find<ViewsManager>()!.ShowView(
            PanelType.CurrencyExchange, new CurrencyExchangeDataContext(CurrencyType.RouletteMoney))),
        Wait(0.6f), Picture("buy"),
        Do(() => World.Find<CurrencyExchangeScreenView>()!.Buy!()), Wait(0.6f), Picture("no-cash"),
        Do(() => World.Find<CurrencyExchangeScreenView>()!.Switch!()), Wait(0.3f), Picture("sell"),
    ];
}
