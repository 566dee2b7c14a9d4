namespace RouletteGame;

/// <summary>A field of the cloth, or a line between fields, on which chips can be put.</summary>
public sealed class BetSpace : Component, IPointerEnter, IPointerExit, IPointerClick
{
    /// <summary>Whoever covers all of these wins as much as he has bet.</summary>
    public const int numLenght = 36;

    /// <summary>-1 is the double zero.</summary>
    public int[] winningNumbers = [1];

    /// <summary>What lights up together with the field: the numbers that it covers.</summary>
    public MeshRenderer[] betSpaceRender = [];

    MeshRenderer mesh = null!;
    RouletteManager manager = null!;

    public ChipStack chipStack { get; private set; } = null!;

    bool CanContinue => !manager.IsCurrencyExchangeViewActive;

    public void OnPointerEnter(PointerEvent pointer)
    {
        if (!CanContinue)
            return;
        ToolTipManager.instance.target = chipStack;
        Light(true);
    }

    public void OnPointerExit(PointerEvent pointer) => Light(false);

    public void OnPointerClick(PointerEvent pointer)
    {
        var chip = ChipManager.Instance.GetSelectedValue();
        if (!CanContinue || !ResultManager.Instance.betsEnabled || !BalanceManager.instance.CanBet(chip))
            return;
        AudioManager.instance.Play("chip", 1);
        BetHistoryManager.instance.Add(chipStack, chip);
        chipStack.Add(chip);
    }

    /// <summary>What the field brings, the bet itself included. It keeps the chips that are won until they are collected.</summary>
    public int ResolveBet(int result)
    {
        if (winningNumbers.Contains(result))
            return chipStack.Win(numLenght / winningNumbers.Length);
        chipStack.Clear();
        return 0;
    }

    protected override void OnFirstFrame()
    {
        mesh = Find<MeshRenderer>()!;
        manager = ServiceLocator.Get<RouletteManager>(showError: true)!;
        chipStack = Resources.Load<ChipStack>("chipstack")!.Instantiate(Transform.Position, Transform.Rotation, Object.Parent);
        ResultManager.Instance.RegisterBetSpace(this);
        Light(false);
    }

    void Light(bool isOn)
    {
        mesh.Enabled = isOn;
        foreach (var number in betSpaceRender)
            number.Enabled = isOn;
    }
}
