/*
 * Clicks at random on a casino table for ten minutes of game time and keeps books beside the game.
 * The books add up chips, cash at ten chips each and the stakes on the table, and Play compares
 * that sum after each frame. Changing money or laying a bet only moves value within the sum; a
 * settled game changes it by the payout less the stakes. Each test hands Play its own stakes,
 * isSettled and payout, and the payouts are worked out here from the cards or the number.
 */
using App.CurrencyExchange.Managers;
using BlackJackMiniGame;
using Bots;
using RouletteGame;

namespace Game.Tests.Casino;

/// <summary>
/// Somebody plays at random, changes money in between and clicks twice where once would do. What he owns only ever changes by what
/// the cards and the ball say.
/// </summary>
public sealed class TableBooksTests : GameTest
{
    const float Minutes = 10;
    const int LeastGames = 10;
    const int ChipsForCash = 10;

    [Theory]
    [InlineData(15)]
    [InlineData(120)]
    public void Blackjack_neither_takes_nor_gives_a_chip_too_many(int framesPerSecond)
    {
        Open(SceneNames.BlackJackScene);
        var (player, dealer) = (World.Find<QvPlayer>()!, World.Find<QvDealer>()!);
        var tookEvenMoney = false;
        var games = Play(framesPerSecond, CurrencyType.BlackJackMoney,
            stakes: () =>
            {
                // Before the deal the bet has not yet left the player's chips, and after the end
                // it is settled; counted then, it would spoil the sum.
                if (player.endingGame || player.standardHand.tableCards.Count == 0)
                    return 0;
                // Remembered from the last frame of the running hand, as payout is asked only
                // after it.
                tookEvenMoney = player.evenMoney;
                return player.currentBet + player.splitBet;
            },
            isSettled: () => player.endingGame, payout: () => tookEvenMoney ? player.currentBet * 2 : Payout(player, dealer));
        Assert.InRange(games, LeastGames, int.MaxValue);
    }

    [Theory]
    [InlineData(15)]
    [InlineData(120)]
    public void Roulette_neither_takes_nor_gives_a_chip_too_many(int framesPerSecond)
    {
        Open(SceneNames.RouletteScene);
        Run(0.1f);
        var (table, fields) = (ResultManager.Instance, World.FindAll<BetSpace>());
        var bets = new int[fields.Count];
        var games = Play(framesPerSecond, CurrencyType.RouletteMoney,
            stakes: () =>
            {
                if (!table.betsEnabled && !table.spinning)
                    return 0;
                // Kept in bets because payout needs the stacks as they were last seen before the
                // game was settled.
                for (var i = 0; i < bets.Length; i++)
                    bets[i] = fields[i].chipStack.value;
                return bets.Sum();
            },
            isSettled: () => !table.betsEnabled && !table.spinning,
            payout: () => fields.Select((field, i) =>
                field.winningNumbers.Contains(table.result) ? bets[i] * (36 / field.winningNumbers.Length) : 0).Sum());
        Assert.InRange(games, LeastGames, int.MaxValue);
    }

    /// <summary>Answers how many games were settled.</summary>
    /// <param name="stakes">The chips on the table that still belong to the player.</param>
    int Play(int framesPerSecond, CurrencyType chips, Func<int> stakes, Func<bool> isSettled, Func<int> payout)
    {
        var (exchange, random) = (World.Find<CurrencyExchangeManager>()!, new Random(framesPerSecond));
        exchange.PlayerSaveEntity.score = 100_000;
        var (games, wasSettled, staked) = (0, isSettled(), stakes());
        var owned = Owned();
        var views = World.Find<ViewsManager>()!;
        var frames = Minutes * 60 * framesPerSecond;
        // Whoever clicks at random may need longer for so many.
        for (var frame = 0; frame < frames || games < LeastGames && frame < frames * 2; frame++)
        {
            // Odd frames release and even ones press with a chance of 8 in framesPerSecond, which
            // makes about four clicks a second at 15 frames as at 120.
            if (frame % 2 == 1)
                Hands.Release(Key.MouseLeft);
            else if (random.Next(framesPerSecond) < 8)
            {
                // One in three clicks hits the same thing as the last.
                if (random.Next(3) > 0)
                    Hands.MoveMouse(Gamble.AnyOffer(random));
                Hands.Hold(Key.MouseLeft);
            }
            Loop.Frame(1f / framesPerSecond);
            // Only the change to settled counts, so a game that stays settled for many frames is
            // booked once.
            if (isSettled() && !wasSettled)
            {
                games++;
                // The stake is that of the frame before, as stakes() is 0 by now: a bet of 25 that
                // wins returns 50, so the sum grows by 25.
                owned += payout() - staked;
            }
            // Else he would stand there most of the time.
            if (views.GetActiveView() is CurrencyExchangeScreenView counter && random.Next(framesPerSecond) == 0)
                counter.Cancel!();
            (wasSettled, staked) = (isSettled(), stakes());
            Assert.Equal(owned, Owned());
            // The sum alone would not show chips below zero that cash or stakes make up for.
            Assert.True(exchange[chips]!.CurrentCurrencyData.ownedQuantity >= 0);
        }
        return games;

        long Owned() => exchange[chips]!.CurrentCurrencyData.ownedQuantity + exchange.Score * ChipsForCash + stakes();
    }

    static int Payout(QvPlayer player, QvDealer dealer)
    {
        var house = Count(dealer);
        var isNatural = dealer.tableCards.Count == 2 && house == 21;
        // The current bet includes the insurance, so that part is taken off before the hand is
        // judged; only a dealer's natural pays it out.
        return (isNatural ? player.insuredBet * 2 : 0) + Of(player.standardHand, player.currentBet - player.insuredBet)
            + Of(player.splitHand, player.splitBet);

        int Of(QvHand hand, int bet)
        {
            var own = Count(hand);
            // An unused split hand has no cards, counts 0 and brings nothing.
            if (own is 0 or > 21)
                return 0;
            // A natural brings 25 * 2 + 25 / 2 = 62 for a bet of 25, or just the bet against a
            // dealer's natural.
            if (hand.tableCards.Count == 2 && own == 21)
                return isNatural ? bet : bet * 2 + bet / 2;
            if (isNatural)
                return 0;
            return house > 21 || own > house ? bet * 2 : own == house ? bet : 0;
        }
    }

    /// <summary>The best way to count a hand, by trying all.</summary>
    static int Count(QvHand hand)
    {
        var sums = new List<int> { 0 };
        foreach (var card in hand.tableCards)
            sums = card.cardData.rank == CardData.Rank.Ace
                ? [.. sums.Select(static sum => sum + 1), .. sums.Select(static sum => sum + 11)]
                : [.. sums.Select(sum => sum + Math.Min(10, (int)card.cardData.rank + 1))];
        // The highest sum up to 21, else the lowest: ace, ace and 7 give 9, 19, 19 and 29, hence
        // 19; ten, 5 and 8 give only 23.
        return sums.Where(static sum => sum <= 21).DefaultIfEmpty(sums.Min()).Max();
    }

    static void Open(string table)
    {
        SceneLoader.Load(table);
        Run(0.1f);
    }
}
