namespace App.Quests;

/// <summary>One enemy of a quest.</summary>
public sealed class EnemyData
{
    public Health? Health { get; set; }

    public Transform? Transform { get; set; }

    /// <summary>Only over those who attack.</summary>
    public GameplayEffect? Mark { get; set; }

    public AITransitions? AITransitions { get; set; }
}
