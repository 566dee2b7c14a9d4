namespace App.AI;

/// <summary>Of all who fight the hero with their fists only a few strike at once. The others wait around him for their turn.</summary>
static class Turns
{
    const int AtOnce = 2;

    static readonly Kept<List<FightAIModule>> fighters = new(static () => new(AtOnce));

    /// <summary>Answers whether he may strike now. Whoever doesn't want to makes room.</summary>
    public static bool Take(FightAIModule fighter, bool wants)
    {
        var now = fighters.Value;
        now.RemoveAll(static other => !other.Exists() || !other.IsActiveAndEnabled);
        if (!wants)
            now.Remove(fighter);
        else if (!now.Contains(fighter) && now.Count < AtOnce)
            now.Add(fighter);
        return wants && now.Contains(fighter);
    }
}
