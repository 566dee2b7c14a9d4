namespace App.Quests;

/// <summary>Calls a hero who has never done anything, so that he sees where something is to be done.</summary>
public sealed class FirstErrand : Component
{
    [QuestID] public string questID = "";

    /// <summary>Seconds of play.</summary>
    public float delay = 5;

    protected override void OnFirstFrame() => Invoke(Call, delay);

    void Call()
    {
        if (Find<QuestManager>().OrNull() is { } manager && !manager.CurrentQuest.Exists()
            && ServiceLocator.Get<SaveEntities>().OrNull()?.PlayerSave.experience == 0)
            manager.StartQuest(questID);
    }
}
