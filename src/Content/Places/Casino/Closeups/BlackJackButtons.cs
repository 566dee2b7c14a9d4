/*
 * Lays out the screen controls of the blackjack table and ties them to the game. Clicks go
 * straight to methods of the game and the chip manager, while the buttons, panels and labels are
 * stored in the shared QvUIStates, through which the rules reach them. Build also attaches that
 * object to the screen it returns, so it enters the scene here.
 */
using BlackJackMiniGame;
using Content.Ui;
using static Content.Ui.Choices;
using static Content.Ui.Controls;
using static Content.Ui.UiKit;

namespace Content.Places.Casino.Closeups;

/// <summary>What the player can do with his hand, below, and what he is asked or told, in the middle.</summary>
static class BlackJackButtons
{
    const float Width = 160;

    public static SceneObject Build(QvUIStates states, QvBlackjackGame game, QvChipManager bets)
    {
        // Clear is kept as a whole scene object, since states.clearButton takes that, whereas the
        // other moves are stored as their Button component.
        var (deal, stand, clear) = (Action(11107, game.Deal, UiStyle.Primary), Action(11110, game.Stand), Action(11109, bets.ClearBet));
        var (twice, split) = (Action(11111, game.DoubleDown), Action(11112, game.Split));
        var (yes, no) = (Action(11105, game.InsuranceYes, UiStyle.Primary), Action(11106, game.InsuranceNo));
        (yes.Name, no.Name) = ("YesButton", "NoButton");
        // Both start empty; their labels are handed to the states below, to be filled during play.
        var (question, winnings) = (Heading(""), Title(""));
        question.Find<Label>()!.alignment = winnings.Find<Label>()!.alignment = new(0.5f, 0.5f);
        winnings.Find<Label>()!.color = UiStyle.Primary;

        (states.dealButton, states.standButton, states.clearButton) = (deal.Find<Button>()!, stand.Find<Button>()!, clear);
        (states.doubleDownButton, states.splitButton) = (twice.Find<Button>()!, split.Find<Button>()!);
        (states.insurancePanel, states.insuranceText) =
            (Sheet(520, question, Row(yes.Growing(), no.Growing())).At(0.5f, 0.5f, 0, 60), question.Find<Label>()!);
        (states.gameOverPanel, states.gameOverText) = (Card(winnings).Sized(340).At(0, 0, 24, 24), winnings.Find<Label>()!);
        // Clear and stand take turns.
        var moves = Column(deal, clear, stand, twice, split).Sized(Width, UiStyle.ControlHeight * 4 + UiStyle.Small * 3);
        // The panels are passed to the screen as well as to the states: both must hold the same
        // objects. The deal button comes first for the keys.
        return Screen("Table buttons", moves.At(1, 0, -24, 24), states.insurancePanel, states.gameOverPanel)
            .With(states).With(new ScreenKeys { first = states.dealButton });
    }

    /// <summary>
    /// The caption comes from the text with this number, so the button itself is made with an empty
    /// one.
    /// </summary>
    static SceneObject Action(int textID, Action move, Color? color = null)
    {
        var button = TextButton("", color).Saying(textID).With(Sounding()).Sized(Width);
        button.Find<Button>()!.Clicked.Add(move);
        return button;
    }
}
