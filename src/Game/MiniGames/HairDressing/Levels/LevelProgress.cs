namespace App.Minigames.HairDressing;

/// <summary>How far the player has come in the running level.</summary>
public sealed class LevelProgress
{
    public int Experience { get; private set; }

    /// <summary>What the customers have paid.</summary>
    public int CostsEarned { get; private set; }

    public void AddLevelExp(int experience) => Experience += experience;

    public void AddCostsEarnerd(int costs) => CostsEarned += costs;

    /// <summary>Nothing is carried over into the next level.</summary>
    public void Check(LevelSettings level)
    {
        Experience = Math.Min(Experience, level.requiredExperience);
        CostsEarned = Math.Min(CostsEarned, level.requiredCosts);
    }
}
