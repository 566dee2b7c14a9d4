namespace App.GUI.Console;

/// <summary>What developers can set in the console.</summary>
public static class Variables
{
    static readonly Kept<ConsoleVariable[]> all = new(static () =>
        [new("1 Peníze", 1000, 1000), new("2 Skill Pointy", 1, 1), new("3 Levely", 1, 1), new("4 Čas", 1, 0.25f, max: 10)]);

    public static ConsoleVariable[] All => all.Value;

    public static ConsoleVariable PenizeInt => All[0];

    public static ConsoleVariable SkillyInt => All[1];

    public static ConsoleVariable LevelInt => All[2];

    /// <summary>How fast the game runs, 0 to 10.</summary>
    public static ConsoleVariable CasRange => All[3];
}
