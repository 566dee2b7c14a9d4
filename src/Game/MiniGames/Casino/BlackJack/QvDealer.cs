namespace BlackJackMiniGame;

/// <summary>Shows one card, and draws by a fixed rule.</summary>
public sealed class QvDealer : QvHand
{
    static readonly NameHash dealing = "Dealing", praise = "Praise";

    /// <summary>Whose hands deal.</summary>
    public Animator person = null!;

    public bool IsEnded => BlackJackRules.DealerStands(currentScore);

    public bool HasFacedownCard => GetFacedownCard().Exists();

    /// <summary>An ace, and a card that nobody has seen yet.</summary>
    public bool MayHaveNatural21 => HasFacedownCard && tableCards[0].cardData.rank == CardData.Rank.Ace;

    public Card? GetFacedownCard() => tableCards.Count == 2 && tableCards[1].IsFacedown ? tableCards[1] : null;

    public void MoveHands(bool areBusy) => person.SetBool(dealing, areBusy);

    public void Congratulate() => person.SetTrigger(praise);

    protected override string GetFlipType() => tableCards.Count == 1 ? Card.FLIP_DOWN : Card.FLIP_UP;
}
