using static BlackJackMiniGame.CardData.Rank;

namespace BlackJackMiniGame;

/// <summary>The cards in the shoe; the first one is dealt next.</summary>
public sealed class CardDeck : Component
{
    List<CardData> deck = [];

    public CardData GetCard()
    {
        var card = deck[0];
        deck.RemoveAt(0);
        return card;
    }

    /// <summary>Throws away what is left and mixes so many new decks.</summary>
    public void Shuffle(int deckCount)
    {
        deck.Clear();
        for (var i = 0; i < Math.Max(1, deckCount); i++)
            AddDeck();
        RandomiseDeck();
    }

    public void AddDeck()
    {
        foreach (var suit in Enum.GetValues<CardData.Suit>())
            foreach (var rank in Enum.GetValues<CardData.Rank>())
                deck.Add(new(suit, rank));
    }

    public void RandomiseDeck() => deck = FisherYatesCardDeckShuffle(deck);

    /// <summary>To try a certain game: a natural against a pair of sevens.</summary>
    public void BlackjackTestDeck()
    {
        for (var i = 0; i < 10; i++)
            foreach (var rank in new[] { Ace, Seven, King, Seven, Seven, Seven, Seven })
                deck.Add(new(CardData.Suit.Diamonds, rank));
    }

    public static List<CardData> FisherYatesCardDeckShuffle(List<CardData> cards)
    {
        cards.Shuffle();
        return cards;
    }
}
