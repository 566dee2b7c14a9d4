/*
 * Builds the four screens of the stock exchange as trees of scene objects: the market, the shares
 * held, and the forms for buying and selling. Each public method makes its pieces first, keeps
 * those it still needs in locals, and hands them to Sheeted, which lays the rows on a sheet and
 * adds the view, the controller and the keys in that order. The views get references into the very
 * pieces that stand in the rows, so a new piece has to be both placed and wired. Texts made empty
 * carry nothing yet, while fixed words are set by number through Saying.
 */
using App.GUI.Effects;
using Content.Ui;
using static Content.Screens.SceneScreens;
using static Content.Ui.Choices;
using static Content.Ui.UiKit;

namespace Content.Screens.Money;

/// <summary>The market, the player's shares, and a form for each way between them.</summary>
static class StockScreens
{
    /// <summary>
    /// Serves the two screens with a table, which pass no width to Sheeted; both forms pass 560
    /// instead.
    /// </summary>
    const float Width = 860;

    public static SceneObject Market()
    {
        // The captions that stand beside growing ones get fixed widths, so the heading of the
        // screen takes what is left of its half.
        var (day, nextDay, nextDayValue) = (Heading("").Sized(60), Caption(""), Heading("").Sized(150));
        var (deposit, balance, gainLoss, minutes) = (Text(""), Text(""), Text(""), Caption(""));
        var table = StockTables.Market(386);
        // The first button carries two labels in the end, its own caption and the minutes; the
        // second carries an effect besides its caption.
        var (shorten, held) = (Answer(290027, "Play"), Answer(290028, "Trophy"));
        // Side by side on one button.
        (shorten.FindBelow<Label>()!.alignment, Label(minutes).alignment) = (new(0, 0.5f), new(1, 0.5f));
        // Comes after the caption was looked up with FindBelow: from here on there are two labels
        // under the button, and the lookup could no longer tell which one is meant.
        shorten.Children.Add(minutes.Filling(new(0, 8, 14, 3)));
        // Has to be on the button before the view is made below, because the view fetches it from
        // there again with Find; otherwise transactionEffect would be null.
        held.Components.Add(new UISelectableColorMultiplierEffect { speed = 0.8f, toValue = 1.6f });
        var back = Back();
        // The colours for gain and loss handed to the controller are the same object that the rows
        // of the table use, so both change together.
        return Sheeted("Stock exchange", back,
            [
                Halves(Title("").Saying(290004).Growing(), Row(Caption("").Saying(290021), day, nextDay, nextDayValue)),
                Row(deposit.Growing(), balance.Growing(), gainLoss.Growing()), table,
                Row(held.Growing(), shorten.Growing(), back.Growing()),
            ],
            new StockExchangeMarketScreenView
            {
                textDay = Label(day), textNextDayText = Label(nextDay), textNextDayValue = Label(nextDayValue),
                textRewardTimeValue = Label(minutes), textDeposit = Label(deposit), textBalance = Label(balance),
                textGainLoss = Label(gainLoss),
                buttonCancel = Pressed(back), buttonReduceTime = Pressed(shorten), buttonShowOwnedTransactions = Pressed(held),
                transactionEffect = held.Find<UISelectableColorMultiplierEffect>(),
                rowsContainerView = table.Find<RowsContainerView>()!,
            },
            new StockExchangeMarketScreenViewController
            {
                reuseActionSetting = Resources.Load<ReuseActionSetting>("Settings/TradingDay")!,
                reduceTimeSound = MoneySounds.Cash,
                colorTypes = StockTables.Changes,
            });
    }

    public static SceneObject Held()
    {
        // The note has its words from the start and goes to the view as a whole object, not as a
        // label like the texts that are filled in.
        var (table, nothing, back) = (StockTables.Held(386), Text("").Saying(290029), Back());
        return Sheeted("Shares", back, [Title("").Saying(290028), table, nothing, back],
            new StockExchangeOwnedTransactionsScreenView
            {
                buttonCancel = Pressed(back), rowsContainerView = table.Find<RowsContainerView>()!, nothingNote = nothing,
            },
            new StockExchangeOwnedTransactionsScreenViewController());
    }

    public static SceneObject Buy()
    {
        // Collects the lines of the form. Build is called only when the rows are put together,
        // after every Line and Question.
        var form = new Form();
        var (name, price, savings) = (form.Line(), form.Line(), form.Line());
        // Tuples are evaluated from left to right, so the form gets name, price, savings, quantity
        // and total in this order. Question returns the caption and hands out the input field and
        // the text for the largest quantity.
        var (quantity, total) = (form.Question(out var field, out var most), form.Line());
        var (slots, more) = (Text(""), Answer(290030, "Play"));
        var (buy, back) = (Answer(290031, "Check", UiStyle.Primary), Back());
        // The keys start in the quantity field, and the buy button is passed as what follows
        // typing, so a quantity can be entered and confirmed without the mouse.
        return Sheeted("Buy", back, [Title("").Saying(290032), form.Build(), slots, more, Row(buy.Growing(), back.Growing())],
            new StockExchangeBuyScreenView
            {
                buttonCancel = Pressed(back), buyButton = Pressed(buy), rewardButton = Pressed(more), freeSlots = Label(slots),
                nameText = name.Caption, nameValue = name.Value, pricePerUnitText = price.Caption,
                pricePerUnitValue = price.Value,
                depositMoneyText = savings.Caption, depositMoneyValue = savings.Value, quantityText = quantity,
                quantityValue = field,
                maxQuantityValue = most, totalPriceText = total.Caption, totalPriceValue = total.Value,
            },
            new StockExchangeBuyScreenViewController
            {
                cashSound = MoneySounds.Cash, failedSound = MoneySounds.Failed, rewardSound = MoneySounds.Cash,
            }, width: 560, first: field, next: buy);
    }

    public static SceneObject Sell()
    {
        var form = new Form();
        var (name, price, paid) = (form.Line(), form.Line(), form.Line());
        // Stands between the two groups of lines on purpose: the calls on the form run name,
        // price, paid, quantity, costs, gain or loss, total. Moving this statement moves the
        // question among them.
        var quantity = form.Question(out var field, out var most);
        var (costs, gainLoss, total) = (form.Line(), form.Line(), form.Line());
        var (sell, back) = (Answer(290033, "Check", UiStyle.Primary), Back());
        // Unlike buying, the keys start on the sell button and not in the field, and no button is
        // named for after typing, so afterTyping stays null.
        return Sheeted("Sell", back, [Title("").Saying(290034), form.Build(), Row(sell.Growing(), back.Growing())],
            new StockExchangeSellScreenView
            {
                buttonCancel = Pressed(back), sellButton = Pressed(sell), nameText = name.Caption, nameValue = name.Value,
                pricePerUnitText = price.Caption, pricePerUnitValue = price.Value, netCostPerUnitText = paid.Caption,
                netCostPerUnitValue = paid.Value, quantityText = quantity, quantityValue = field, maxQuantityValue = most,
                netCostsText = costs.Caption, netCostsValue = costs.Value, gainLossText = gainLoss.Caption,
                gainLossValue = gainLoss.Value,
                totalSellPriceText = total.Caption, totalPriceValue = total.Value,
            },
            new StockExchangeSellScreenViewController
            {
                colorTypes = StockTables.Changes, cashSound = MoneySounds.Cash, failedSound = MoneySounds.Failed,
            }, width: 560, first: Pressed(sell));
    }

    /// <summary>
    /// Without a first control the keys start on the back button, as on the market and the list of
    /// shares, so back must carry a Button and must also stand in one of the rows. Without a next
    /// piece afterTyping is null. The width goes to the sheet alone; its place in the middle is the
    /// same for all four screens.
    /// </summary>
    static SceneObject Sheeted(
        string name, SceneObject back, SceneObject[] rows, Component view, Component controller,
        float width = Width, Control? first = null, SceneObject? next = null) =>
        Waiting(Screen(name, Veil(), Sheet(width, rows).At(0.5f, 0.5f))).With(view).With(controller)
            .With(new ScreenKeys { first = first.OrNull() ?? Pressed(back), afterTyping = next.OrNull()?.Find<Button>() });

    /// <summary>
    /// Makes a new button at each call, so no two screens share one. The key is passed by name
    /// because the style before it is left out.
    /// </summary>
    static SceneObject Back() => Answer(31207, "Back", key: "Back");

    /// <summary>
    /// The exclamation mark checks nothing at run time: a piece without a Button gives null here,
    /// and that shows only where the button is used.
    /// </summary>
    static Button Pressed(SceneObject button) => button.Find<Button>()!;

    /// <summary>
    /// For pieces that are themselves text. The caption of a button is fetched with FindBelow
    /// instead, as in Market.
    /// </summary>
    static Label Label(SceneObject words) => words.Find<Label>()!;
}
