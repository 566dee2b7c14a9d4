namespace App.Quests;

/// <summary>These people are needed no longer and leave like everybody else: when the hero is far away, or they are dead.</summary>
public sealed class ObjectiveAutoDestroyNPC : GameplayObjective
{
    public SceneObject?[] npc = [];

    protected override void OnActivated()
    {
        foreach (var person in npc)
            if (person.Exists())
                QuestCast.LeaveToCity(person);
        Finish();
    }
}
