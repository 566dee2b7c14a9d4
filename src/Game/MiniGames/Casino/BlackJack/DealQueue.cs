namespace BlackJackMiniGame;

/// <summary>Lets one card fly or turn after the other.</summary>
public sealed class DealQueue(DealQueue.FinishedDealing finishedDealing)
{
    readonly Queue<Card> processList = new();

    /// <summary>All cards lie where they belong.</summary>
    public delegate void FinishedDealing();

    public bool processing => processList.Count > 0;

    public void DealCard(Card card)
    {
        processList.Enqueue(card);
        if (processList.Count == 1)
            AnimateToPosition(card);
    }

    /// <summary>For a card that has its place already.</summary>
    public void AnimateCard(Card card, string animationName, Card.FinishedAnimating callback)
    {
        (card.triggerName, card.animatingCallback) = (animationName, callback);
        DealCard(card);
    }

    void AnimateToPosition(Card card)
    {
        card.Animate(card.triggerName);
        card.MoveToPosition(OnFinishedMoving);
    }

    void OnFinishedMoving(Card card)
    {
        processList.Dequeue();
        if (processList.TryPeek(out var next))
            AnimateToPosition(next);
        else
            finishedDealing();
    }
}
