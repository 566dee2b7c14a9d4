namespace BlackJackMiniGame;

/// <summary>Turns taps on chips into a bet, and shows the bets on the cloth.</summary>
public sealed class QvChipManager : Component
{
    /// <summary>From the most valuable one down.</summary>
    public static readonly Chip[] CHIPS =
    [
        new(100, "pinkchip"), new(50, "blueskychip"), new(25, "redchip"), new(10, "orangechip"), new(5, "greenchip"),
        new(1, "bluechip"),
    ];

    public QvPlayer player = null!;
    public List<QvChipMaterial> chipMaterials = [];

    List<QvChipStack> stacks = [];

    public readonly record struct Chip(int value, string name);

    public void ChipClicked(int value)
    {
        player.AddBet(value);
        UpdateStacks();
    }

    public void ClearBet()
    {
        player.ClearBet();
        ResetStacks();
    }

    public void UpdateStacks() => stacks.ForEach(static stack => stack.UpdateChips());

    public void ResetStacks() => stacks.ForEach(static stack => stack.ResetChips());

    /// <summary>Which chips go to the player when the table is cleared.</summary>
    public void ShowWinners(bool standardHand, bool splitHand) =>
        stacks.ForEach(stack => stack.isWinningStack = stack.isSplitBetStack ? splitHand : standardHand);

    public void HardReset() => ShowWinners(standardHand: false, splitHand: false);

    public bool IsWinning(SceneObject chip) => stacks.Exists(stack => stack.isWinningStack && stack.ContainsChip(chip));

    public Material? GetMaterial(string name) =>
        chipMaterials.Find(chip => chip.Name.Equals(name, StringComparison.OrdinalIgnoreCase))?.Material;

    protected override void OnCreated() => stacks = FindAll<QvChipStack>();
}
