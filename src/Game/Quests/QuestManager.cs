namespace App.Quests;

/// <summary>Knows the quest under way and who gives others.</summary>
public sealed class QuestManager : Component
{
    public INavigationItem[] questProviders = [];

    /// <summary>Another quest, or another step of it.</summary>
    public event Action<Quest>? QuestChanged { add { } remove { } } // open

    public Quest? CurrentQuest => null; // open
}
