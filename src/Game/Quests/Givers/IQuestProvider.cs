namespace App.Quests;

/// <summary>Somebody who has quests to offer, as their screen sees him.</summary>
public interface IQuestProvider : IEngineObject
{
    List<Quest> Offer { get; }

    /// <summary>The one under way, whoever offered it.</summary>
    Quest? ActiveQuest { get; }

    string Name { get; }

    void StartQuest(string questID);

    void AbandonActiveQuest();

    Quest? GetQuest(string questID);

    bool IsRepeat(Quest quest);
}
