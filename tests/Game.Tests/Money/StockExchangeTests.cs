/*
 * Tests the stock market from its daily prices to its buying and selling screens, in the scene
 * that MoneyTest prepares. Market and Stock fetch the manager and its first stock anew at each
 * use, so they show the state after a trade or a new day. Shares are paid from savings and not
 * from cash, which is why Own mostly gets 0 as its first number. Buy makes a purchase that
 * succeeds and returns its transaction, and Sell needs that same object to know which shares are
 * meant.
 */
namespace Game.Tests.Money;

public sealed class StockExchangeTests : MoneyTest
{
    static StockExchangeManager Market => World.Find<StockExchangeManager>()!;

    static StockExchangeMarketData Stock => Market.MarketData[0];

    /// <summary>
    /// The prices move at random, so 500 days are tried instead of one. ChangePrice must equal the
    /// real step between two days, also on a day when the price is held at a bound. Zip pairs each
    /// stock with its company by position, so both lists must keep the same order.
    /// </summary>
    [Fact]
    public void A_new_market_is_a_day_old_and_prices_never_leave_their_bounds()
    {
        Assert.Equal(1, Market.CurrentDayID);
        for (var day = 0; day < 500; day++)
        {
            var before = Market.MarketData.Select(stock => stock.MarketPrice).ToArray();
            Market.GenerateNextDay();
            foreach (var (stock, old, company) in Market.MarketData.Zip(before, Market.defaultStockObjects))
            {
                Assert.InRange(stock.MarketPrice, company.minPrice, company.maxPrice);
                Assert.Equal(stock.MarketPrice - old, stock.ChangePrice);
            }
        }
    }

    /// <summary>
    /// 25 shares at 40 cost exactly the 1000 saved and are sold, while 26 cost 1040 and are refused
    /// whole. In the last row 32767 * 70000 is 2293690000, beyond int.MaxValue. Wrapped to an int
    /// it would be negative and look affordable.
    /// </summary>
    [Theory]
    [InlineData(10, 40, 1000, 600)]
    [InlineData(25, 40, 1000, 0)]
    [InlineData(26, 40, 1000, 1000)]
    [InlineData(-3, 40, 1000, 1000)]
    [InlineData(0, 40, 1000, 1000)]
    [InlineData(32767, 70000, 1000, 1000)] // more than the largest number
    public void Shares_are_paid_whole_or_not_bought(short quantity, int price, int savings, int savingsLeft)
    {
        Own(0, savings);
        Market.Buy(new() { stockID = Stock.StockId, quantity = quantity, netCostPerUnit = price, dayID = 1 });
        Assert.Equal(savingsLeft, Market.BankDeposit);
        Assert.Equal(savingsLeft < savings ? 1 : 0, Market.OwnedTransactionData.Count);
    }

    /// <summary>
    /// Selling 4 of 10 leaves 6 and pays four times the market price. 11 or -5 are refused whole
    /// and leave all 10.
    /// </summary>
    [Theory]
    [InlineData(4, 6)]
    [InlineData(10, 0)]
    [InlineData(11, 10)]
    [InlineData(-5, 10)]
    public void Only_what_one_has_can_be_sold_and_only_once(int sold, int left)
    {
        var held = Buy(10);
        var (savings, price) = (Market.BankDeposit, Stock.MarketPrice);
        Market.Sell(held, sold);
        Assert.Equal(savings + (10 - left) * price, Market.BankDeposit);
        Assert.Equal(left, Stock.Quantity);
        // A transaction that is sold out must not pay again, even though the caller still holds
        // the object.
        if (left == 0)
            Market.Sell(held, 10);
        Assert.Equal(savings + (10 - left) * price, Market.BankDeposit);
    }

    /// <summary>
    /// The purchase is told at the price in the transaction, 10 * 120 = 1200, but the sale at the
    /// market price of the moment. Assert.Collection also demands exactly two notices in this
    /// order.
    /// </summary>
    [Fact]
    public void What_shares_cost_and_bring_is_told_like_all_other_money()
    {
        List<string> notices = [];
        ServiceLocator.SubscribeMessage(MessageID.GUI.ShowText, this, (_, text) => notices.Add((string)text!));
        Own(0, 5000);
        var bought = new TransactionSaveData { stockID = Stock.StockId, quantity = 10, netCostPerUnit = 120, dayID = 1 };
        Market.Buy(bought);
        Market.Sell(bought, 10);
        Assert.Collection(notices,
            static text => Assert.Contains("-C1,200", text),
            text => Assert.Contains("+" + CurrencyType.GameMoney.GetFormat(10 * Stock.MarketPrice), text));
    }

    [Fact]
    public void A_sale_that_the_account_cannot_hold_is_refused()
    {
        var held = Buy(10);
        // Must follow the purchase, because Buy sets the savings itself. Only 5 more fit into the
        // account, so ten shares at a price of 1 would already be too many.
        Own(0, int.MaxValue - 5);
        Assert.False(Market.CanSell(held, 10));
        Market.Sell(held, 10);
        Assert.Equal(int.MaxValue - 5, Market.BankDeposit);
        Assert.Single(Market.OwnedTransactionData);
    }

    [Fact]
    public void A_player_buys_and_sells_on_the_screens()
    {
        Own(0, 5000);
        Open(PanelType.StockExchangeMarket);
        Click(World.Find<StockMarketViewDataRowHolder>()!.Find<Button>());
        Assert.Equal(PanelType.StockExchangeBuyTransaction, Shown);
        var form = World.Find<StockExchangeBuyScreenView>()!;
        // The form opens with the most whole shares that the savings can pay, so the division
        // drops the rest.
        Assert.Equal((5000 / Stock.MarketPrice).ToString(), form.quantityValue.text);
        // A lone minus, nothing at all, a negative number and more than one can pay must each lock
        // the button instead of raising an error.
        foreach (var nonsense in new[] { "-4", "", "99999", "-" })
        {
            form.quantityValue.text = nonsense;
            Run(0.05f);
            Assert.False(form.buyButton!.interactable);
        }
        form.quantityValue.text = "7";
        Run(0.05f);
        Click(form.buyButton);
        Assert.Equal(PanelType.StockExchangeMarket, Shown);
        Assert.Equal(5000 - 7 * Stock.MarketPrice, Market.BankDeposit);

        Click(World.Find<StockExchangeMarketScreenView>()!.buttonShowOwnedTransactions);
        Click(World.Find<StockTransactionDataRowHolder>()!.Find<Button>());
        var sale = World.Find<StockExchangeSellScreenView>()!;
        // The valid 7 comes last on purpose, since the text stays in the field and is what the
        // click below sells.
        foreach (var (quantity, isSold) in new[] { ("", false), ("0", false), ("7", true) })
        {
            sale.quantityValue.text = quantity;
            Run(0.05f);
            Assert.Equal(isSold, sale.sellButton!.interactable);
        }
        Click(sale.sellButton);
        Assert.Equal(PanelType.StockExchageOwnedTransactions, Shown);
        // No day has passed between purchase and sale, so the price is the same and the savings
        // return to 5000.
        Assert.Equal(5000, Market.BankDeposit);
        Assert.Empty(Log.Errors);
    }

    /// <summary>
    /// Backspace must only edit while the field is selected, and must not act as a way back like
    /// Escape. Of "123" two presses leave "1", neither more for the key and its character together
    /// nor fewer for sharing a frame.
    /// </summary>
    [Fact]
    public void Backspace_in_the_quantity_corrects_it_and_leaves_the_form_open()
    {
        Own(0, 5000);
        Open(PanelType.StockExchangeBuyTransaction, Stock);
        var quantity = World.Find<StockExchangeBuyScreenView>()!.quantityValue;
        quantity.text = "123";
        Selection.Select(quantity.Object);
        Press(Key.Right);
        // So fast that both fall into one frame.
        for (var press = 0; press < 2; press++)
            Hands.Tap(Key.Backspace);
        // The keys were tapped above and their characters follow here, so the field gets both
        // forms of the same two presses.
        Hands.Type("\b\b");
        Run(0.3f);
        Assert.Equal((PanelType.StockExchangeBuyTransaction, "1"), (Shown, quantity.text));
        Press(Key.Escape);
        Assert.Equal(PanelType.StockExchangeMarket, Shown);
    }

    /// <summary>
    /// The clock jumps ahead by 31 minutes while another screen is shown. Going from day 1 to day 4
    /// means a day lasts ten minutes, and the minute left over makes the next day 9 minutes away.
    /// </summary>
    [Fact]
    public void Days_pass_while_nobody_looks()
    {
        Open(PanelType.StockExchangeMarket);
        Open(PanelType.Game);
        ((SetClock)Clock.Source).Now += TimeSpan.FromMinutes(31);
        Open(PanelType.StockExchangeMarket);
        Assert.Equal(4, Market.CurrentDayID);
        Assert.Contains("9", World.Find<StockExchangeMarketScreenView>()!.textNextDayValue.text);
    }

    /// <summary>
    /// Overwrites the balances with 0 in cash and 100000 saved, so a test that needs other sums
    /// must set them afterwards. It buys at the current market price and fails at once if the
    /// market refuses.
    /// </summary>
    static TransactionSaveData Buy(short quantity)
    {
        Own(0, 100000);
        var bought = new TransactionSaveData
        {
            stockID = Stock.StockId, quantity = quantity, netCostPerUnit = Stock.MarketPrice, dayID = Market.CurrentDayID,
        };
        Assert.True(Market.Buy(bought));
        return bought;
    }
}
