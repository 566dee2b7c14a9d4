namespace App.Fighting;

/// <summary>Draws a fighter's next movement from those that he knows, never the same one twice in a row.</summary>
sealed class MovementChoice
{
    /// <summary>Who has learned everything uses everything, equally often.</summary>
    const int HighestLevel = 10;

    readonly FightMovementDefinitions movements;
    readonly List<FightMovementDefinition> ordinary = [];

    /// <summary>Grabs by the level that unlocks them, lowest first; none for those who don't grab.</summary>
    readonly SortedList<int, List<FightMovementDefinition>> grabsByLevel = [];

    public MovementChoice(FightMovementDefinitions movements, List<string> known, bool usesGrabs)
    {
        this.movements = movements;
        foreach (var id in known)
            if (movements.definitions.Find(movement => movement.tid == id) is { } movement)
                ordinary.Add(movement);
            else
                Log.Error($"There is no fight movement '{id}'; the fighter does without it.");
        if (usesGrabs)
            foreach (var level in movements.grabDefinitions.GroupBy(grab => grab.unlockedAtSkillLevel))
                grabsByLevel.Add(level.Key, [.. level]);
    }

    public FightMovementDefinition? Ordinary(FightMovementDefinition? last) => Drawn(ordinary, ordinary, last);

    public FightMovementDefinition? Katana() => movements.katanaDefinitions.GetRandomElement();

    /// <param name="forced">Place of the one grab to use; -1 for chance.</param>
    public FightMovementDefinition? Grab(int level, FightMovementDefinition? last, int forced)
    {
        var all = movements.grabDefinitions;
        return forced >= 0 ? all.ElementAtOrDefault(forced) : Drawn(level == HighestLevel ? all : GroupFor(level), all, last);
    }

    /// <summary>Mostly the best that he can, sometimes something simpler. Who has learned nothing yet knows the simplest ones.</summary>
    List<FightMovementDefinition> GroupFor(int level)
    {
        for (var i = grabsByLevel.Count - 1; i >= 0; i--)
            if (grabsByLevel.Keys[i] <= level && Chance.Value < 0.5f)
                return grabsByLevel.Values[i];
        return grabsByLevel.GetValueOrDefault(level) ?? grabsByLevel.LastOrDefault(group => group.Key <= level).Value
            ?? grabsByLevel.Values.FirstOrDefault() ?? [];
    }

    /// <summary>In place of the last one comes the one that is listed before it.</summary>
    static FightMovementDefinition? Drawn(List<FightMovementDefinition> from, List<FightMovementDefinition> all,
        FightMovementDefinition? last)
    {
        var drawn = from.GetRandomElement();
        if (drawn is null || drawn != last)
            return drawn;
        var place = all.IndexOf(drawn);
        return all[place == 0 ? all.Count - 1 : place - 1];
    }
}
