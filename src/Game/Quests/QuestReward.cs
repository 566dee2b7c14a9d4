namespace App.Quests;

/// <summary>What an errand pays.</summary>
public sealed class QuestReward
{
    /// <summary>Cash.</summary>
    public int Amount;
}
