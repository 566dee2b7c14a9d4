namespace RouletteGame;

/// <summary>Knows the chip with which the player bets: a blue one, until he takes another.</summary>
public sealed class ChipManager
{
    const string First = "bluechip";

    public static ChipManager Instance => ServiceLocator.GetModel(static () => new ChipManager());

    public Chip selected { get; set; } = World.FindAll<Chip>().Find(static chip => chip.Object.Name == First)!;

    public int GetSelectedValue() => selected.value;
}
