namespace App.Quests;

/// <summary>
/// These people and things are needed no longer, and leave like everybody else: when the hero is far away, or they are dead.
/// </summary>
public sealed class ObjectiveAutoDestroyNPC : GameplayObjective
{
    public SceneObject?[] npc = [];

    protected override void OnActivated()
    {
        foreach (var person in npc)
            if (person.Exists())
            {
                // Nobody's child stays when the quest is over.
                person.SetParent(null);
                // No light leads to a thing any more. A person may burn, and goes on with that.
                if (!person.TryFind(out Health? _))
                    person.FindBelow<GameplayEffect>().OrNull()?.Object.Active = false;
                person.BelongsToTraffic = true;
            }
        Finish();
    }
}
