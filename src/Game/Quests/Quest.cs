namespace App.Quests;

/// <summary>A task in several steps.</summary>
public sealed class Quest : Component
{
    /// <summary>Its entry in the catalogue.</summary>
    public QuestSettingsItem Settings { get; set; } = new();

    public GameplayObjective? CurrentObjective => null; // open
}
