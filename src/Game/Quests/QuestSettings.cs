/*
 * Finds a quest's settings by id in a linear search; a miss is logged and gives null.
 */
namespace App.Quests;

public sealed class QuestSettings : Asset
{
    public QuestSettingsItem?[] Quests = [];

    public QuestSettingsItem? this[string questID] => GetQuest(questID);

    public QuestSettingsItem? GetQuest(string questID)
    {
        // Null entries before the match are logged and passed over; the first match wins.
        for (var i = 0; i < Quests.Length && questID != ""; i++)
            if (Quests[i] is not { } quest)
                Log.Error($"Null Quest Settings found at index {i}");
            else if (quest.id == questID)
                return quest;
        Log.Error($"QuestID [{questID}] does not exist");
        return null;
    }
}
