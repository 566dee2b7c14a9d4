/*
 * Tests changing cash into casino chips and back, first on a bare CurrencyExchangeManager and then
 * through the screens of loaded scenes. Counter builds the bare manager with a rate of 100 chips
 * for one of cash, while the casino scene changes at 10 to one, so the numbers of the two groups
 * differ. Open loads the casino, sets cash and chips and shows the exchange screen. Buying counts
 * its quantity in chips and selling counts it in cash, which holds for the manager as well as for
 * the screen after Switch.
 */
using App.CurrencyExchange.DataContexts;
using App.Settings.CurrencyExchange;
using Content.Money;

namespace Game.Tests.Money;

public sealed class ExchangeTests : GameTest
{
    const CurrencyType Chips = CurrencyType.RouletteMoney;

    /// <summary>
    /// At 100 chips for one of cash, 2000 chips cost 20, so 500 leaves 480. With 19 the purchase is
    /// refused whole: no smaller number of chips is sold instead. A negative quantity changes
    /// nothing either, or it would turn a purchase into a gift of cash.
    /// </summary>
    [Theory]
    [InlineData(500, 2000, 480, 2000)]
    [InlineData(20, 2000, 0, 2000)]
    [InlineData(19, 2000, 19, 0)]
    [InlineData(0, 50, 0, 0)]
    [InlineData(500, -200, 500, 0)]
    public void Chips_cost_their_rate_or_are_not_sold(int cash, int quantity, int cashLeft, int chips)
    {
        var exchange = Counter(rate: 100);
        exchange.PlayerSaveEntity.score = cash;
        exchange.Buy(Chips, quantity, isShowBuyMessage: false);
        Assert.Equal((cashLeft, chips), (exchange.Score, exchange[Chips]!.CurrentCurrencyData.ownedQuantity));
    }

    /// <summary>
    /// The wanted quantity is cash, not chips. Starting from 5 in cash and 500 chips, 3 wanted take
    /// 300 chips and leave 8 and 200. 6 would need 600 chips, so nothing changes.
    /// </summary>
    [Theory]
    [InlineData(3, 8, 200)]
    [InlineData(6, 5, 500)] // more than there is
    [InlineData(-1, 5, 500)]
    public void Cash_comes_back_for_chips_that_one_has(int wanted, int cash, int chips)
    {
        var exchange = Counter(rate: 100);
        exchange.PlayerSaveEntity.score = 5;
        exchange.Add(Chips, 500);
        exchange.Sell(Chips, wanted, isShowBuyMessage: false);
        Assert.Equal((cash, chips), (exchange.Score, exchange[Chips]!.CurrentCurrencyData.ownedQuantity));
    }

    /// <summary>
    /// 20 in cash pays for 20 * 100 = 2000 chips. 500000 would pay for 50 million, but the offer
    /// ends at 9999900, still a multiple of the rate. The last row guards the multiplication, since
    /// int.MaxValue * 100 does not fit an int.
    /// </summary>
    [Theory]
    [InlineData(20, 2000)]
    [InlineData(500000, 9999900)]
    [InlineData(int.MaxValue, 9999900)]
    public void Nobody_is_offered_more_than_he_can_pay(int cash, int most)
    {
        var exchange = Counter(rate: 100);
        exchange.PlayerSaveEntity.score = cash;
        Assert.Equal(most, exchange.GetMaxBuyQuantity(Chips));
    }

    [Fact]
    public void The_casinos_counter_changes_money_both_ways()
    {
        SceneLoader.Load(SceneNames.Casino);
        Run(0.2f);
        var (save, views) = (World.Find<SaveEntities>()!.PlayerSave, World.Find<ViewsManager>()!);
        save.score = 30;
        views.ShowView(PanelType.CurrencyExchange, new CurrencyExchangeDataContext(Chips));
        Run(0.1f);
        var view = World.Find<CurrencyExchangeScreenView>()!;
        // The screen opens with the most that one can pay for: 30 in cash at 10 chips each.
        Assert.Equal(300, view.quantityControl.Quantity);
        view.Buy!();
        Run(0.1f);
        Assert.Equal((0, 0), (save.score, view.quantityControl.Quantity));
        view.Switch!();
        Run(0.1f);
        // After the switch the quantity counts cash again, so the 300 chips just bought show as 30
        // and selling them restores the starting sum.
        Assert.Equal(30, view.quantityControl.Quantity);
        view.Buy!();
        Assert.Equal(30, save.score);
        view.Cancel!();
        Assert.Equal(PanelType.CasinoGame, views.GetActiveView()!.GetViewType());

        // Whoever has nothing at all reads why, and Enter takes him back.
        save.score = 0;
        // The chips were all sold above, so neither direction has anything to change.
        views.ShowView(PanelType.CurrencyExchange, new CurrencyExchangeDataContext(Chips));
        Run(0.1f);
        Assert.Equal(("Not enough cash: 1 more needed", view.cancelButton.Object), (view.costsText.text, Selection.Current));
    }

    /// <summary>
    /// Plays a counter at a table for two rounds, both without chips. In the first it must open the
    /// exchange by itself, in the second the game must stay on screen, or a player who declines
    /// could never stay at the table.
    /// </summary>
    [Fact]
    public void Whoever_comes_to_a_table_without_chips_is_led_to_the_exchange_once()
    {
        SceneLoader.Load(SceneNames.Casino);
        Run(0.2f);
        var views = World.Find<ViewsManager>()!;
        var counter = Place(new CurrencyExchangeMoneyControl { currencyValue = Place(new Label()) });
        counter.Initialize(Chips);
        counter.Show();
        foreach (var expected in new[] { PanelType.CurrencyExchange, PanelType.Game })
        {
            // Refresh is called after each frame for 1.2 seconds, so the counter may take a moment
            // before it leads the player away. The second round waits as long, to catch a repeat
            // that comes late.
            for (var time = 0f; time < 1.2f; time += Picture)
            {
                Run(Picture);
                counter.Refresh();
            }
            Assert.Equal(expected, views.GetActiveView()!.GetViewType());
            views.ShowView(PanelType.Game);
        }
        World.Find<CurrencyExchangeManager>()!.Add(Chips, 2500);
        counter.Refresh();
        Assert.Equal("2,500", counter.currencyValue.text);
    }

    /// <summary>
    /// Follows the whole way: a click on the buy button without cash opens the offer, Enter accepts
    /// it, the video pays Economy.Video, and the exchange comes back by itself.
    /// </summary>
    [Theory]
    [InlineData(SceneNames.Casino)]
    [InlineData(SceneNames.RouletteScene)]
    public void Whoever_wants_chips_and_has_no_cash_is_offered_a_video(string scene)
    {
        SceneLoader.Load(scene);
        Run(0.3f);
        var (save, views) = (World.Find<SaveEntities>()!.PlayerSave, World.Find<ViewsManager>()!);
        save.score = 0;
        views.ShowView(PanelType.CurrencyExchange, new CurrencyExchangeDataContext(Chips));
        Run(ScreenChange);
        World.Find<CurrencyExchangeScreenView>()!.buyButton.OnPointerClick(new());
        Run(ScreenChange);
        Assert.Equal(PanelType.NoIAPOffers, views.GetActiveView()!.GetViewType());
        Press(Key.Enter);
        // The payment and the return of the screen come at no fixed frame, so both are awaited
        // with a limit in place of a fixed run.
        RunUntil(() => save.score == Economy.Video, 20);
        RunUntil(() => views.GetActiveView()!.GetViewType() == PanelType.CurrencyExchange, 5);
        Assert.Empty(Log.Errors);
    }

    [Theory]
    [InlineData(CurrencyType.RouletteMoney, "roulette chips")]
    [InlineData(CurrencyType.BlackJackMoney, "blackjack chips")]
    public void The_exchange_in_the_casinos_hall_sells_both_kinds_of_chips(CurrencyType kind, string chips)
    {
        SceneLoader.Load(SceneNames.Casino);
        Run(0.5f);
        World.Find<SaveEntities>()!.PlayerSave.score = 100;
        var window = World.FindAll<ExchangeCounter>().Find(window => window.chips == kind)!.Transform;
        // The offset is in the window's own space, so the hero stands 0.4 before it whichever way
        // the window is turned. The camera is turned as well before E is pressed.
        World.FindByTag(Tags.Player)!.Transform.Position = window.TransformPoint(new(0, 0.02f, -0.4f));
        World.Find<CameraRigController>()!.Yaw = 90;
        Run(1);
        Press(Key.E);
        Run(0.5f);
        var views = World.Find<ViewsManager>()!;
        Assert.Equal(PanelType.CurrencyExchange, views.GetActiveView()!.GetViewType());
        Assert.Contains(chips, World.Find<CurrencyExchangeScreenView>()!.exchangeText.text);

        World.Find<CurrencyExchangeScreenView>()!.Cancel!();
        Run(0.5f);
        Assert.Equal(PanelType.CasinoGame, views.GetActiveView()!.GetViewType());
    }

    /// <summary>
    /// 1000 chips cost 100, so one purchase leaves 4900 of 5000. If the second click counted too,
    /// it would buy whatever quantity the screen offers next, which is all the rest.
    /// </summary>
    [Fact]
    public void A_double_click_changes_what_was_chosen_and_not_all_the_rest_as_well()
    {
        var view = Open(cash: 5000, chips: 0);
        view.quantityControl.Quantity = 1000;
        for (var click = 0; click < 2; click++)
        {
            view.buyButton.OnPointerClick(new());
            Run(0.2f);
        }
        Assert.Equal(4900, World.Find<SaveEntities>()!.PlayerSave.score);

        // Once the pause is over a click counts again. It takes the newly offered quantity, the
        // most that 4900 can pay, and so leaves no cash.
        Run(0.5f);
        view.buyButton.OnPointerClick(new());
        Assert.Equal(0, World.Find<SaveEntities>()!.PlayerSave.score);
    }

    /// <summary>
    /// 9 chips are one short of the 10 for one of cash. The button must stay usable all the same,
    /// because with nothing to change it leads to the video.
    /// </summary>
    [Fact]
    public void Whoever_has_too_few_chips_for_one_of_cash_is_offered_a_video() =>
        Assert.True(Open(cash: 0, chips: 9).buyButton.interactable);

    /// <summary>
    /// Cash is set outright, but chips are added to those the save already holds. Both are in place
    /// before the screen is shown, so it opens with quantities that fit them.
    /// </summary>
    static CurrencyExchangeScreenView Open(int cash, int chips)
    {
        SceneLoader.Load(SceneNames.Casino);
        Run(0.2f);
        World.Find<SaveEntities>()!.PlayerSave.score = cash;
        World.Find<CurrencyExchangeManager>()!.Add(Chips, chips);
        World.Find<ViewsManager>()!.ShowView(PanelType.CurrencyExchange, new CurrencyExchangeDataContext(Chips));
        Run(0.5f);
        return World.Find<CurrencyExchangeScreenView>()!;
    }

    /// <summary>
    /// Places the saves before the manager that works on them and gives it a single currency. The
    /// check for 0 chips at the end lets the tests compare plain totals instead of differences.
    /// </summary>
    static CurrencyExchangeManager Counter(int rate)
    {
        Place(new SaveEntities());
        var exchange = Place(new CurrencyExchangeManager
        {
            currencyExchangeManagerSettings = new()
            {
                currencyExchangeRateSettings = [new() { currencyType = Chips, currencyQuantityPerDollar = rate }],
            },
        });
        Assert.Equal(0, exchange[Chips]!.CurrentCurrencyData.ownedQuantity);
        return exchange;
    }
}
