/*
 * Builds the window of a cash machine: two accounts with a button each to move money across, and
 * below them the ways to the exchange, to the hacking and out. Build makes the amounts and buttons
 * itself and lends them to Account and Note for the layout, because the view needs the same
 * objects afterwards.
 */
using Content.Ui;
using static Content.Screens.SceneScreens;
using static Content.Ui.Choices;
using static Content.Ui.UiKit;

namespace Content.Screens.Money;

/// <summary>Cash on the left, savings on the right, and below them the ways to more.</summary>
static class CashMachineScreen
{
    /// <summary>
    /// Half of what is left inside the sheet after its two margins and the gap between the cards,
    /// so that both fit side by side.
    /// </summary>
    const float Width = 680, AccountWidth = (Width - 2 * UiStyle.Large - UiStyle.Medium) / 2;

    public static SceneObject Build()
    {
        var (cash, savings) = (Title(""), Title(""));
        // The arrows follow the layout: depositing moves cash to the right, where the savings
        // stand.
        var (deposit, withdraw) = (Answer(290002, "ArrowRight"), Answer(290003, "ArrowLeft"));
        var (trade, hack) = (Choice(290004, "Trophy"), Choice(290005, "Lock"));
        // Note also hangs each one on its choice, so this line must come before the sheet is of
        // any use. Both go to the view as objects.
        var (noSavings, empty) = (Note(trade, 290006), Note(hack, 290007));
        var close = Choice(31207, "Back").Keyed("Back");
        var sheet = Sheet(Width,
            Row(Coin(34), Title("").Saying(25200).Growing()),
            Row(Account(290000, cash, deposit), Account(290001, savings, withdraw)), Column(trade, hack, close)).At(0.5f, 0.5f);
        return Waiting(Screen("Cash machine", Veil(), sheet))
            .With(new ATMOfferView
            {
                buttonDeposit = deposit.Find<Button>(), buttonWithdraw = withdraw.Find<Button>(),
                buttonHack = hack.Find<Button>(),
                buttonStockExchange = trade.Find<Button>(), buttonClose = close.Find<Button>(),
                textToDeposit = cash.Find<Label>()!, textToWithdraw = savings.Find<Label>()!, emptyNote = empty,
                noSavingsNote = noSavings,
            })
            .With(new ATMOfferViewController { failedSound = MoneySounds.Failed })
            .With(new ScreenKeys { first = deposit.Find<Button>() });
    }

    static SceneObject Account(int name, SceneObject amount, SceneObject move) =>
        Card(Caption("").Saying(name), amount, move).Sized(AccountWidth).Growing();

    /// <summary>At the right end: why it cannot be had.</summary>
    static SceneObject Note(SceneObject choice, int textID)
    {
        var note = Caption("").Saying(textID);
        note.Find<Label>()!.alignment = new(1, 0.5f);
        choice.Children.Add(note.Filling(new(0, 0, 14, 0)));
        return note;
    }
}
