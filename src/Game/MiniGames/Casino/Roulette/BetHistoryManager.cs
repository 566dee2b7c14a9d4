namespace RouletteGame;

/// <summary>Remembers the chips in the order in which they were put down, and takes them back the other way round.</summary>
public sealed class BetHistoryManager : Component
{
    public Button spinButton = null!, undoButton = null!, clearButton = null!;

    readonly Stack<(ChipStack Stack, int Value)> history = new();
    int totalBet;

    public static BetHistoryManager instance => ServiceLocator.Get<BetHistoryManager>(showError: true)!;

    public void Add(ChipStack stack, int value)
    {
        totalBet = totalBet.PlusSaturated(value);
        history.Push((stack, value));
        SwitchButtons(true);
    }

    public void Undo()
    {
        if (!ResultManager.Instance.betsEnabled || !history.TryPop(out var last))
            return;
        totalBet -= last.Value;
        last.Stack.Remove(last.Value);
        spinButton.interactable &= totalBet > 0;
        undoButton.interactable = clearButton.interactable = history.Count > 0;
    }

    /// <summary>What lies on the cloth goes back to the player, unless the ball has been thrown for it.</summary>
    public void ClearHistory()
    {
        while (ResultManager.Instance.betsEnabled && history.Count > 0)
            Undo();
        history.Clear();
        totalBet = 0;
        SwitchButtons(false);
    }

    public void ClearBets()
    {
        if (ResultManager.Instance.betsEnabled)
            ClearHistory();
    }

    protected override void OnFirstFrame() => ClearHistory();

    void SwitchButtons(bool areOn) => spinButton.interactable = undoButton.interactable = clearButton.interactable = areOn;
}
