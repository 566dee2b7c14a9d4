namespace App.Quests;

/// <summary>Knows who goes on with the story, and says so to whoever begins to play or has left an errand for another place.</summary>
public sealed class StoryGuide : Component
{
    static readonly Kept<bool> hasLeftErrand = new(() => false);

    [LocalizeID] public int textID;

    /// <summary>Seconds of play. By then whoever calls the hero has done so.</summary>
    public float delay = 8;

    QuestManager manager = null!;

    /// <summary>Empty when the story has been told.</summary>
    public string Words => manager.IsStoryLeft ? LocalizationManager.GetLocalizedText(textID) : "";

    protected override void OnCreated()
    {
        manager = Find<QuestManager>()!;
        ServiceLocator.SubscribeMessage(MessageID.Game.SceneLoadingStarted, this, () => hasLeftErrand.Value = manager.IsOnErrand);
    }

    /// <summary>Whoever only went through a door and back has heard it.</summary>
    protected override void OnFirstFrame()
    {
        if (SaveEnterPoint.LastUsedTeleport is null || hasLeftErrand.Value)
            Invoke(Remind, delay);
    }

    void Remind()
    {
        if (!manager.CurrentQuest.Exists() && Words is not "" and var words)
            ServiceLocator.SendMessage(MessageID.GUI.ShowStaticText, this, words);
    }
}
