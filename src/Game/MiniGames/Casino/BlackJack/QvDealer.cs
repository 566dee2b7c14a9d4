namespace BlackJackMiniGame;

/// <summary>Shows one card, and draws by a fixed rule.</summary>
public sealed class QvDealer : QvHand
{
    /// <summary>He draws up to this score.</summary>
    const int LastDraw = 16;

    public bool IsEnded => currentScore > LastDraw;

    public bool HasFacedownCard => GetFacedownCard().Exists();

    /// <summary>An ace, and a card that nobody has seen yet.</summary>
    public bool MayHaveNatural21 => HasFacedownCard && tableCards[0].cardData.rank == CardData.Rank.Ace;

    public Card? GetFacedownCard() => tableCards.Count == 2 && tableCards[1].IsFacedown ? tableCards[1] : null;

    protected override string GetFlipType() => tableCards.Count == 1 ? Card.FLIP_DOWN : Card.FLIP_UP;
}
