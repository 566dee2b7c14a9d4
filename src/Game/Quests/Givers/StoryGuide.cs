namespace App.Quests;

/// <summary>Knows who goes on with the story, and says so to whoever begins to play.</summary>
public sealed class StoryGuide : Component
{
    [LocalizeID] public int textID;

    /// <summary>Seconds of play. By then whoever calls the hero has done so.</summary>
    public float delay = 8;

    QuestManager manager = null!;

    /// <summary>Empty when the story has been told.</summary>
    public string Words => manager.IsStoryLeft ? LocalizationManager.GetLocalizedText(textID) : "";

    protected override void OnCreated() => manager = Find<QuestManager>()!;

    /// <summary>Whoever only comes out of a door has heard it.</summary>
    protected override void OnFirstFrame()
    {
        if (SaveEnterPoint.LastUsedTeleport is null)
            Invoke(Remind, delay);
    }

    void Remind()
    {
        if (!manager.CurrentQuest.Exists() && Words is not "" and var words)
            ServiceLocator.SendMessage(MessageID.GUI.ShowStaticText, this, words);
    }
}
