namespace RouletteGame;

/// <summary>Decides when bets are taken, and settles all of them when the ball rests.</summary>
public sealed class ResultManager
{
    readonly List<BetSpace> betSpaces = [];

    public static ResultManager Instance => ServiceLocator.GetModel(static () => new ResultManager());

    public bool spinning { get; private set; }

    public bool betsEnabled { get; private set; } = true;

    /// <summary>-1 is the double zero.</summary>
    public int result { get; private set; }

    public void Reset() => (spinning, betsEnabled) = (false, true);

    public void RegisterBetSpace(BetSpace space) => betSpaces.Add(space);

    public void BeginSpin()
    {
        (spinning, betsEnabled) = (true, false);
        BalanceManager.instance.Stake();
        ClearResult();
    }

    public void SetResult(int number)
    {
        if (!spinning)
            return;
        (spinning, result) = (false, number);
        var total = betSpaces.Aggregate(0, (sum, space) => sum.PlusSaturated(space.ResolveBet(number)));
        Light(true);
        total = SkillBonusProvider.GetResultWithSkillBonus(total, AttributeType.GamblingWinReward, isPercentual: true);
        BalanceManager.instance.Win(total);
        BetHistoryManager.instance.ClearHistory();
        ServiceLocator.Get<WinSequence>(showError: true)!.ShowResult(number, total);
    }

    public void ClearResult() => Light(false);

    /// <summary>Chips that are still on their way to the player would be paid again if he could take them back.</summary>
    public void EnableBets()
    {
        foreach (var space in betSpaces)
            space.chipStack.Clear();
        betsEnabled = true;
    }

    void Light(bool isOn)
    {
        var mark = World.FindByName($"high{(result < 0 ? "00" : result)}").OrNull()?.Find<MeshRenderer>();
        if (mark.Exists())
            mark.Enabled = isOn;
    }
}
