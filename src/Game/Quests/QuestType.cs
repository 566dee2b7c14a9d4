namespace App.Quests;

public enum QuestType
{
    Unrepeatable = 0,
    Repeatable = 1,
}
