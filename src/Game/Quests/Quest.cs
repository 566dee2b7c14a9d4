namespace App.Quests;

/// <summary>A task in several steps.</summary>
public sealed class Quest : Component
{
    public GameplayObjective? CurrentObjective => null; // open
}
