/*
 * Plays four million games of blackjack by fixed tables of moves and checks that they return no
 * more than was staked, even with the highest level of luck. The loaded scene supplies the shoe;
 * after that no scene is needed and BlackJackRules scores the hands. A game draws its cards,
 * splits if the pair table says so, plays the hands by the hard or soft table, lets the dealer
 * draw and adds to the sums staked and won. FillShoe must come first, since Draw takes its cards
 * from shoe.
 */
using BlackJackMiniGame;
using static BlackJackMiniGame.BlackJackRules;

namespace Game.Tests.Casino;

/// <summary>Somebody who has learned the best moves by heart, and whatever brings luck.</summary>
public sealed class BestMovesTests : GameTest
{
    const int Games = 4_000_000, Bet = 1000;

    /// <summary>The share by which luck may still err in so many games.</summary>
    const double Error = 0.001;

    const string Stand = "SSSSSSSSSS";

    /// <summary>Against each first card of the dealer, 2 to 10 and the ace: stand or double. Else he takes a card.</summary>
    static readonly Dictionary<int, string> hard = new()
    {
        [9] = "HDDDDHHHHH", [10] = "DDDDDDDDHH", [11] = "DDDDDDDDHH", [12] = "HHSSSHHHHH", [13] = "SSSSSHHHHH", [14] = "SSSSSHHHHH",
        [15] = "SSSSSHHHHH", [16] = "SSSSSHHHHH", [17] = Stand, [18] = Stand, [19] = Stand, [20] = Stand,
    };

    /// <summary>With an ace that counts 11.</summary>
    static readonly Dictionary<int, string> soft = new()
    {
        [13] = "HHHHDHHHHH", [14] = "HHHDDHHHHH", [15] = "HHHDDHHHHH", [18] = "SSSSSSSHHH", [19] = Stand, [20] = Stand,
    };

    /// <summary>Which pairs to split, by the value of a card.</summary>
    static readonly Dictionary<int, string> pairs = new()
    {
        [1] = "PPPPPPPPPP", [2] = "PPPPPP----", [3] = "PPPPPP----", [4] = "---PP-----", [6] = "PPPPP-----", [7] = "PPPPPP----",
        [8] = "PPPPPPPP--", [9] = "PPPPP-PP--",
    };

    CardData[] shoe = [];
    /// <summary>
    /// Cards before this index are out; a new game sets it to 0, which puts all back without
    /// sorting them.
    /// </summary>
    int dealt;

    /// <param name="insuredFrom">The least score with which he insures his bet when the dealer shows an ace.</param>
    [Theory]
    [InlineData(Most)]
    [InlineData(9)]
    public void Blackjack_pays_out_no_more_than_it_takes(int insuredFrom)
    {
        FillShoe();
        var luck = SettingsManager.SkillSettings.items.First(static skill => skill.id == "luckyHand").levels[^1].Data[0].Value;
        // Four million bets of 1000 come to 4 billion, more than an int holds.
        var (staked, won) = (0L, 0L);
        for (var game = 0; game < Games; game++)
            Play(insuredFrom, ref staked, ref won);

        // Luck is a percentage on top of the winnings: at 2, 970 back from 1000 staked count as
        // 989.4, a share of 0.9894.
        Assert.InRange(won * (1 + luck / 100.0) / staked, 0.98, 1 + Error);
    }

    /// <summary>As many decks as lie on the table.</summary>
    void FillShoe()
    {
        SceneLoader.Load(SceneNames.BlackJackScene);
        Run(0.1f);
        var deck = World.Find<CardDeck>()!;
        var decks = World.Find<QvBlackjackGame>()!.deckCount;
        deck.Shuffle(decks);
        shoe = [.. Enumerable.Range(0, decks * 52).Select(_ => deck.GetCard())];
    }

    void Play(int insuredFrom, ref long staked, ref long won)
    {
        dealt = 0;
        var (first, shown, second, hidden) = (Draw(), Draw(), Draw(), Draw());
        // A 2 gives column 0, a ten or a picture 8, the ace 9.
        var against = shown.rank == CardData.Rank.Ace ? 9 : shown.GetValue() - 2;
        // Ranks are compared, not values, so a king and a ten are no pair; two tens have no row
        // and stay together as well.
        var isSplit = first.rank == second.rank && pairs.TryGetValue(first.GetValue(), out var splits) && splits[against] == 'P';
        var score = Hand.Of(first, second).Score;
        // With insuredFrom equal to Most no score fits both bounds, so that player never insures.
        var insured = shown.rank == CardData.Rank.Ace && score >= insuredFrom && score < Most ? InsurancePrice(Bet) : 0;
        Hand[] hands = isSplit ? [Hand.Of(first, Draw()), Hand.Of(second, Draw())] : [Hand.Of(first, second)];
        for (var i = 0; i < hands.Length; i++)
            Play(ref hands[i], against);

        var dealer = Hand.Of(shown, hidden);
        var isNatural = dealer.IsNatural;
        while (!DealerStands(dealer.Score))
            dealer.Add(Draw());
        staked += insured;
        won += InsurancePayout(insured, isNatural);
        foreach (var hand in hands)
        {
            staked += hand.Bet;
            won += Payout(Judge(hand.Score, hand.IsNatural, dealer.Score, isNatural), hand.Bet);
        }
    }

    void Play(ref Hand hand, int against)
    {
        while (hand.Score < Most)
        {
            // A score without a row means another card, for instance hard 8 or soft 17.
            var move = (hand.IsSoft ? soft : hard).TryGetValue(hand.Score, out var moves) ? moves[against] : 'H';
            if (move == 'S')
                return;
            // Where doubling is not allowed, a D is an ordinary card and the hand plays on.
            var doubles = move == 'D' && CanDouble(hand.Cards, hand.Score);
            hand.Add(Draw());
            if (!doubles)
                continue;
            hand.Bet *= 2;
            return;
        }
    }

    /// <summary>Any of those that are left.</summary>
    CardData Draw()
    {
        // One step of a Fisher-Yates shuffle: the drawn card is swapped to the front of the
        // remaining ones, so it cannot come twice in a game.
        var drawn = Chance.Range(dealt, shoe.Length);
        (shoe[dealt], shoe[drawn]) = (shoe[drawn], shoe[dealt]);
        return shoe[dealt++];
    }

    struct Hand
    {
        int sum;
        bool hasAce;

        public int Bet, Cards;

        public readonly int Score => BlackJackRules.Score(sum, hasAce);

        /// <summary>
        /// An ace adds 1 to sum, so a higher score means that one counts 11: ace and 6 have sum 7
        /// and score 17.
        /// </summary>
        public readonly bool IsSoft => Score > sum;

        public readonly bool IsNatural => BlackJackRules.IsNatural(Cards, Score);

        public static Hand Of(CardData one, CardData other)
        {
            var hand = new Hand { Bet = BestMovesTests.Bet };
            hand.Add(one);
            hand.Add(other);
            return hand;
        }

        public void Add(CardData card)
        {
            (sum, hasAce) = (sum + card.GetValue(), hasAce || card.rank == CardData.Rank.Ace);
            Cards++;
        }
    }
}
