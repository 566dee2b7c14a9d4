namespace App.Quests;

/// <summary>What screens and givers may do with the quest under way.</summary>
public interface IQuestManager : IEngineObject
{
    Quest? ActiveQuest { get; }

    void StartQuest(string questID);

    void AbandonActiveQuest();

    /// <summary>The player has read that he did it, and gets his reward.</summary>
    void FinishActiveQuest();

    IQuestProvider? GetActiveQuestProvider();

    int GetCurrentQuestReward();
}
