/*
 * Builds the casino's screens: a bare one for the hall, and one each for blackjack and roulette.
 * Both tables share the same way out and the same card of chips, made anew for each by Leave and
 * Chips, and their views receive the buttons from these. Roulette has more to wire: its buttons,
 * labels and panels go to the bet history, the tooltip, the win sequence and the view, which all
 * have to hold the same objects that lie on the screen.
 */
using Content.Ui;
using RouletteGame;
using static Content.Screens.SceneScreens;
using static Content.Screens.ShopScreens;
using static Content.Ui.Choices;
using static Content.Ui.Controls;
using static Content.Ui.UiKit;

namespace Content.Screens;

/// <summary>What lies over the hall and over the tables of the casino.</summary>
static class CasinoScreens
{
    /// <summary>
    /// RouletteText is the first of four texts in a row: 11120 for spin, 11121 for undo, 11122 for
    /// clear and 11123 beside the win.
    /// </summary>
    const int LeaveText = 31110, ExchangeText = 31111, RouletteText = 11120;

    /// <summary>
    /// Sets both the labels per colour and the height of their columns, 8 * 30 = 240.
    /// </summary>
    const int HistoryRows = 8;
    const float BetWidth = 150;

    public static SceneObject Hall() => PlayScreens.Played("Casino").With(new CasinoGameView()).With(new CasinoGameViewController());

    public static SceneObject BlackJack()
    {
        var (leave, chips) = (Leave(), Chips());
        return Waiting(Screen("Blackjack", leave, chips), order: 0)
            .With(new BlackJackCasinoMiniGameView
            {
                exitButton = leave.Find<Button>()!, currencyExchangeMoneyControl = chips.Find<CurrencyExchangeMoneyControl>()!,
            })
            .With(new BlackJackCasinoMiniGameViewController());
    }

    /// <summary>The table's own managers stay awake while another screen lies over it.</summary>
    public static SceneObject Roulette()
    {
        var (leave, chips, result, win) = (Leave(), Chips(), Floating("", 64), Title(""));
        var spin = Bet(RouletteText, UiStyle.Primary).Pressed("ShopBuy", UiStyle.Ink);
        var (undo, clear) = (Bet(RouletteText + 1), Bet(RouletteText + 2));
        // As wide as three buttons and the two gaps between them: a fourth button needs another
        // width and another gap here.
        var buttons = Row(undo, clear, spin).Sized(BetWidth * 3 + UiStyle.Medium * 2, UiStyle.ControlHeight).At(0.5f, 0, 0, 24);
        var (red, black) = (History(UiStyle.Danger), History(UiStyle.Text));
        var winPanel = Card(Row(Heading("").Saying(RouletteText + 3).Growing(), win)).Sized(300).At(0.5f, 0, 0, 20);
        var count = Floating("", UiStyle.BodySize);
        // A pivot below the lower edge lifts the box off its point: 0.6 of its height of 30 leaves
        // 18 units between them.
        var toolTip = Piece("Count", new UiRect { anchorMin = default, anchorMax = default, pivot = new(0.5f, -0.6f) }).Sized(90, 30);
        toolTip.Children.Add(count.Filling());
        // Both start hidden. The components that hold them sit on the root and not on these two,
        // so they are awake to show them.
        winPanel.Active = toolTip.Active = false;
        result.Sized(130, 80).At(0, 0, 24, 16).Upright(static result => result.At(0, 0, 24, 80));

        // Made before the screen, because two buttons call its methods and the view takes its spin
        // button from it.
        var bets = new BetHistoryManager
        {
            spinButton = spin.Find<Button>()!, undoButton = undo.Find<Button>()!, clearButton = clear.Find<Button>()!,
        };
        // Undo and clear act on the bets directly. Spin gets no handler here; it is only handed to
        // the bets and to the view.
        undo.Find<Button>()!.Clicked.Add(bets.Undo);
        clear.Find<Button>()!.Clicked.Add(bets.ClearBets);
        var screen = Waiting(Screen("Roulette", leave, chips, buttons, winPanel, toolTip, result,
            Row(Column([.. red]).Sized(44), Column([.. black]).Sized(44)).Sized(110, HistoryRows * 30).At(0, 1, 24, -130)), order: 0)
            .With(new RouletteCasinoMiniGameView
            {
                resultText = result.Find<Label>()!, exitButton = leave.Find<Button>()!, spinButton = bets.spinButton, buttons = buttons,
                currencyExchangeMoneyControl = chips.Find<CurrencyExchangeMoneyControl>()!,
            })
            .With(new RouletteCasinoMiniGameViewController());
        // The screen is a child of this root and not the root itself: components added to the
        // screen instead would stop whenever it is turned off.
        return new("WinSequence")
        {
            Components =
            {
                bets, new ToolTipManager { toolTip = toolTip, toolTipText = count.Find<Label>()! },
                new WinSequence
                {
                    redHistoryGrid = [.. red.Select(number => number.Find<Label>()!)], winPanel = winPanel, winText = win.Find<Label>()!,
                    blackHistoryGrid = [.. black.Select(number => number.Find<Label>()!)], resultText = result.Find<Label>()!,
                    buttons = buttons,
                },
            },
            Children = { screen },
        };
    }

    static SceneObject Bet(int textID, Color? color = null) => TextButton("", color).Saying(textID).Sized(BetWidth);

    /// <summary>
    /// Gathered into an array at once, since the labels are used twice, in a column and in the win
    /// sequence's grid. A lazy sequence would make a second set for the grid, which nobody sees.
    /// </summary>
    static SceneObject[] History(Color color) => [.. Enumerable.Range(0, HistoryRows).Select(_ =>
    {
        var number = Floating("", UiStyle.BodySize).Sized(height: 22);
        number.Find<Label>()!.color = color;
        return number;
    })];

    static SceneObject Leave() => Answer(LeaveText, "Back").Pressed("Interact", UiStyle.Primary).Sized(170).At(0, 1, 24, -70);

    /// <summary>How many the player has, and the way to more or back to cash.</summary>
    static SceneObject Chips()
    {
        var (sign, number) = (Picture("Dice", 26, UiStyle.Primary), Title(""));
        var exchange = Answer(ExchangeText, "Restart").Sized(190);
        // A long number shrinks on its one line, against the right edge, and does not break or
        // push the card wider.
        var label = number.Find<Label>()!;
        (label.alignment, label.wraps, label.overflow) = (new(1, 0.5f), false, TextOverflow.Shrink);
        return Card(Row(sign, number.Growing()), exchange).Sized(218).At(1, 1, -24, -24).With(new CurrencyExchangeMoneyControl
        {
            icon = sign.Find<Image>(), currencyValue = label, currencyExchangeButton = exchange.Find<Button>(),
        });
    }
}
