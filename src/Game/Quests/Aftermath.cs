namespace App.Quests;

/// <summary>What a quest changes in the city: it is there from one of its steps on, and for as long as the quest counts as done.</summary>
public sealed class Aftermath : Component
{
    public Quest quest = null!;

    /// <summary>The step with which it begins.</summary>
    public GameplayObjective since = null!;

    public SceneObject change = null!;

    protected override void OnFirstFrame()
    {
        var manager = World.Find<QuestManager>()!;
        // Whoever hears the story again finds the city as it was, but not whoever has only asked for more.
        change.Active = manager.GetIsQuestFinished(quest.QuestID) || manager.IsRepeat(quest)
            && !manager.QuestList.Any(other => IsOfStory(other) && manager.GetIsQuestFinished(other.QuestID));
        manager.QuestChanged += current =>
            change.Active = since.IsActive || change.Active && (current == quest || quest.IsFinished || !IsOfStory(current));
    }

    bool IsOfStory(Quest other) => other.Settings.Type == quest.Settings.Type;
}
