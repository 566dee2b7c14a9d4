/*
 * Plays hands at the loaded blackjack table, some with cards fixed by the test and some through
 * buttons and keys, and checks scores, payouts and what the views say. OpenTable comes first in
 * every test and shows the game view; where a bet is laid, Win gives the player chips and
 * ChipClicked lays them before the deal. As the cards of a real deal are left to chance,
 * FinishHand brings such a hand to its end whatever they are.
 */
using BlackJackMiniGame;
using static BlackJackMiniGame.CardData.Rank;
using static BlackJackMiniGame.HandOutcome;
using Rank = BlackJackMiniGame.CardData.Rank;

namespace Game.Tests.Casino;

public sealed class BlackJackTests : GameTest
{
    /// <summary>
    /// Blackjack returns 5 * 2 + 5 / 2 = 12 in whole chips, and only two cards make one: a dealer's
    /// ace and queen beat three sevens. A player who busts loses even when the dealer busts too, as
    /// 23 against 26 shows.
    /// </summary>
    public static TheoryData<Rank[], Rank[], int, HandOutcome, int> Endings => new()
    {
        // The player's cards and score, the dealer's cards; what that is, and what comes back for a bet of 5.
        { [Ace, King], [Ten, Seven], 21, Blackjack, 12 },
        { [Ace, King], [Ace, Queen], 21, Push, 5 },
        { [Ace, King], [Five, Six, Ten], 21, Blackjack, 12 },
        { [Seven, Seven, Seven], [Ace, Queen], 21, Lose, 0 },
        { [Seven, Seven, Seven], [Five, Six, Ten], 21, Push, 5 },
        { [King, Ace, Ace], [Ten, Seven], 12, Lose, 0 },
        { [Ace, Ace, Seven], [Ten, Seven], 19, Win, 10 },
        { [Ten, Five, Eight], [Ten, Six, King], 23, Bust, 0 },
        { [Ten, Two], [Ten, Six, King], 12, Win, 10 },
    };

    [Theory]
    [MemberData(nameof(Endings))]
    public void A_hand_is_worth_what_its_cards_say(Rank[] own, Rank[] dealers, int score, HandOutcome outcome, int payout)
    {
        OpenTable();
        var (hand, dealer) = (World.Find<QvPlayer>()!.standardHand, World.Find<QvDealer>()!);
        foreach (var rank in own)
            hand.DealCard(new(CardData.Suit.Hearts, rank));
        foreach (var rank in dealers)
            dealer.DealCard(new(CardData.Suit.Spades, rank)).triggerName = Card.REVEAL;
        // Settle takes the dealer's score as an argument, so it has to be counted after his last
        // card.
        dealer.CalculateScore();
        hand.stand = true;

        Assert.Equal(payout, hand.Settle(bet: 5, dealer.currentScore, dealer.IsNatural21));

        Assert.Equal((score, outcome), (hand.currentScore, hand.Outcome));
    }

    [Fact]
    public void The_table_deals_pays_and_offers_the_same_bet_again()
    {
        OpenTable();
        var (player, buttons) = (World.Find<QvPlayer>()!, World.Find<QvUIStates>()!);
        player.Win(100);
        World.Find<QvChipManager>()!.ChipClicked(25);
        buttons.dealButton.Clicked.Raise();
        Assert.Equal(75, player.GetQuantity());
        FinishHand(player, buttons);
        // The winnings include the stake: a push would bring back 25 and make 75 + 25 = 100.
        var (winnings, balance) = (player.totalWinnings, player.GetQuantity());
        Assert.Equal(75 + winnings, balance);
        RunUntil(() => player.IsPlacingBet);
        // The same 25 are only proposed: the bet is set while the balance is still whole.
        Assert.Equal((25, balance), (player.currentBet, player.GetQuantity()));
    }

    [Fact]
    public void Enter_deals_as_the_mouse_does()
    {
        OpenTable();
        var player = World.Find<QvPlayer>()!;
        player.Win(100);
        World.Find<QvChipManager>()!.ChipClicked(25);
        Run(0.1f);
        Hands.Tap(Key.Enter);
        Run(0.1f);
        // A bet that is merely laid leaves the balance at 100, so 75 proves that the key has
        // dealt.
        Assert.Equal(75, player.GetQuantity());
    }

    [Fact]
    public void Whoever_has_been_to_the_exchange_in_the_middle_of_a_hand_still_reads_what_his_button_does()
    {
        OpenTable();
        var (player, button) = (World.Find<QvPlayer>()!, World.Find<QvUIStates>()!.dealButton);
        player.Win(100);
        World.Find<QvChipManager>()!.ChipClicked(25);
        button.Clicked.Raise();
        RunUntil(() => button.interactable);
        World.Find<CurrencyExchangeMoneyControl>()!.currencyExchangeButton!.Clicked.Raise();
        Run(0.5f);
        Press(0.5f, Key.Escape);
        Assert.True(World.Find<ViewsManager>()!.CompareActiveViewType(PanelType.BlackJackGame));
        // During a hand the deal button serves as Hit; the way through the exchange and back must
        // not change its label.
        Assert.Equal("Hit", button.FindBelow<Label>()!.text);
    }

    [Fact]
    public void Whoever_pauses_in_the_middle_of_a_hand_is_warned_that_the_menu_costs_his_bet()
    {
        OpenTable();
        var player = World.Find<QvPlayer>()!;
        player.Win(100);
        World.Find<QvChipManager>()!.ChipClicked(25);
        Press(0.5f, Key.Escape);
        Assert.DoesNotContain("bet", World.Find<PauseView>()!.remark.Value);
        // The second Escape closes the pause again, so that the deal happens at the open table.
        Press(0.5f, Key.Escape);
        World.Find<QvUIStates>()!.dealButton.Clicked.Raise();
        RunUntil(() => player.IsPlaying);
        Press(0.5f, Key.Escape);
        Assert.Contains("bet", World.Find<PauseView>()!.remark.Value);
    }

    [Fact]
    public void Nobody_walks_away_from_his_bet()
    {
        OpenTable();
        var (player, buttons) = (World.Find<QvPlayer>()!, World.Find<QvUIStates>()!);
        player.Win(100);
        World.Find<QvChipManager>()!.ChipClicked(25);
        buttons.dealButton.Clicked.Raise();
        Run(0.1f);
        Hands.Tap(Key.E);
        // A whole second gives a wrongly granted exit time to show itself.
        Run(1);
        Assert.Equal(SceneNames.BlackJackScene, SceneLoader.ActiveScene.Name);

        FinishHand(player, buttons);
        Run(0.1f);
        Hands.Tap(Key.E);
        RunUntil(() => SceneLoader.ActiveScene.Name == SceneNames.Casino);
    }

    static void FinishHand(QvPlayer player, QvUIStates buttons)
    {
        // A hand can end before the player gets a turn, so either sign ends the wait, and only an
        // unfinished hand is stood.
        RunUntil(() => buttons.standButton.interactable || player.endingGame);
        if (!player.endingGame)
            buttons.standButton.Clicked.Raise();
        RunUntil(() => player.endingGame);
    }

    static void OpenTable()
    {
        SceneLoader.Load(SceneNames.BlackJackScene);
        // By then the table is clean, and whoever has no chips has been led to the exchange.
        Run(1.5f);
        World.Find<ViewsManager>()!.ShowView(PanelType.BlackJackGame);
    }
}
