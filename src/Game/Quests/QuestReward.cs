namespace App.Quests;

public sealed class QuestReward
{
    /// <summary>Cash.</summary>
    public int Amount;
}
