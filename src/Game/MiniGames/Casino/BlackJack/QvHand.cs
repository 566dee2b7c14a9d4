namespace BlackJackMiniGame;

/// <summary>Cards that lie side by side, and what they are worth.</summary>
public abstract class QvHand : Component
{
    /// <summary>Keeps the cards from lying in each other.</summary>
    const float CardHeight = 0.0001f;

    /// <summary>Lies where the first card will.</summary>
    public SceneObject startCard = null!;
    public Label scoreOutput = null!;
    public SceneObject scorePanel = null!;

    /// <summary>From one card back to the one before it.</summary>
    public float cardXShift = -0.3f, cardZShift = -0.19f;

    readonly List<Card> cards = [];
    Vector3 nextTransformPosition;

    public int currentScore { get; private set; }

    /// <summary>In the order in which they were dealt.</summary>
    public IReadOnlyList<Card> tableCards => cards;

    public bool IsBust => currentScore > BlackJackRules.Most;

    /// <summary>Two cards that are 21, face down or not.</summary>
    public bool IsNatural21 => BlackJackRules.IsNatural(cards.Count, Count(cards));

    Vector3 CardShift => -new Vector3(cardXShift, -CardHeight, cardZShift);

    public Card DealCard(CardData data) => InitialiseInShoe(data);

    /// <summary>The card still lies in the shoe, but counts.</summary>
    public Card InitialiseInShoe(CardData data)
    {
        var card = Resources.Load<Card>("Card")!.Instantiate();
        QvTableResetManager.AddCard(card);
        LinkCardWithData(card, data);
        AddCardToHand(card);
        return card;
    }

    public void AddCardToHand(Card card)
    {
        card.Object.SetParent(startCard.Parent);
        SetupPosition(card);
        cards.Add(card);
        CalculateScore();
    }

    public void CalculateScore() => currentScore = Count(cards.Where(static card => !card.IsFacedown));

    public void UpdateScoreView()
    {
        scorePanel.Active = currentScore > 0;
        scoreOutput.text = currentScore.ToString();
        scoreOutput.color = IsBust ? UiStyle.Danger : Color.White;
    }

    public void ResetScore()
    {
        currentScore = 0;
        UpdateScoreView();
    }

    public void ResetPositionForSplit() => nextTransformPosition = startCard.Transform.Position + CardShift;

    public virtual void ResetHand()
    {
        nextTransformPosition = startCard.Transform.Position;
        foreach (var card in cards)
        {
            QvTableResetManager.RemoveCard(card);
            card.Object.Destroy();
        }
        cards.Clear();
        ResetScore();
    }

    /// <summary>The way in which the next card comes onto the table.</summary>
    protected virtual string GetFlipType() => Card.FLIP_UP;

    protected override void OnCreated() => startCard.Active = false;

    /// <summary>Takes a card out; it stays on the table.</summary>
    protected Card Release(int index)
    {
        var card = cards[index];
        cards.RemoveAt(index);
        CalculateScore();
        return card;
    }

    void SetupPosition(Card card)
    {
        (card.endPosition, card.triggerName) = (nextTransformPosition, GetFlipType());
        nextTransformPosition += CardShift;
    }

    static void LinkCardWithData(Card card, CardData data)
    {
        card.cardData = data;
        card.FindBelow<MeshRenderer>()!.mesh = data.GetMesh();
    }

    static int Count(IEnumerable<Card> cards)
    {
        var (sum, hasAce) = (0, false);
        foreach (var card in cards)
        {
            sum += card.cardData.GetValue();
            hasAce |= card.cardData.rank == CardData.Rank.Ace;
        }
        return BlackJackRules.Score(sum, hasAce);
    }
}
