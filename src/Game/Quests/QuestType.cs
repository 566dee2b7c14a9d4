namespace App.Quests;

/// <summary>Whether an errand can be done again.</summary>
public enum QuestType
{
    Unrepeatable = 0,
    Repeatable = 1,
}
