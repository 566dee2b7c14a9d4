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

    /// <summary>While the wheel turns the chips stay where they are.</summary>
    public void ClearHistory()
    {
        SwitchButtons(false);
        for (var left = history.Count; left > 0; left--)
            Undo();
    }

    public void ClearBets()
    {
        if (!ResultManager.Instance.betsEnabled)
            return;
        ClearHistory();
        totalBet = 0;
    }

    protected override void OnFirstFrame() => ClearHistory();

    void SwitchButtons(bool areOn) => spinButton.interactable = undoButton.interactable = clearButton.interactable = areOn;
}
