namespace App.Quests;

/// <summary>Calls a hero who hasn't done this errand yet, so that he sees where something is to be done.</summary>
public sealed class FirstErrand : Component
{
    [QuestID] public string questID = "";

    /// <summary>Seconds of play.</summary>
    public float delay = 5;

    /// <summary>Whoever has taken it and given it up has heard enough for now.</summary>
    protected override void OnFirstFrame()
    {
        Invoke(Call, delay, every: delay);
        Find<QuestManager>().OrNull()?.QuestChanged += quest =>
        {
            if (quest.QuestID == questID && quest.HasBegun)
                CancelInvokes();
        };
    }

    /// <summary>As often as he has nothing else to do. In a fight beside her he would be spoken to at once.</summary>
    void Call()
    {
        if (Find<QuestManager>().OrNull() is { } manager && !manager.CurrentQuest.Exists()
            && ServiceLocator.GetPlayerModel().FightController.OrNull()?.Running() != true
            && ServiceLocator.Get<SaveEntities>().OrNull()?.PlayerSave is { } save
            && !save.finishedQuests.Contains(questID) && !save.repeatedQuests.Contains(questID))
            manager.StartQuest(questID);
    }
}
