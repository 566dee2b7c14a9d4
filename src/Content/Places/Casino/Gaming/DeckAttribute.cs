using BlackJackMiniGame;

namespace Content.Places.Casino.Gaming;

/// <summary>The method answers who makes a card. All 52 then stand at "Cards/", from "acehearts" to "kingclubs".</summary>
sealed class DeckAttribute() : ResourceAttribute("Cards")
{
    public override IEnumerable<ResourceAttribute> Companions =>
        from suit in Enum.GetValues<CardData.Suit>() from rank in Enum.GetValues<CardData.Rank>() select new Face(new(suit, rank));

    sealed class Face(CardData card) : ResourceAttribute("Cards/" + card.GetAssetName())
    {
        public override object Finish(object? built) => ((Func<CardData.Suit, CardData.Rank, Mesh>)built!)(card.suit, card.rank);
    }
}
