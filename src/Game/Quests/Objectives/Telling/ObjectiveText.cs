namespace App.Quests;

/// <summary>Tells something, and is done when the player has read it: meanwhile the world all but stands still.</summary>
public sealed class ObjectiveText : GameplayObjective
{
    protected override void OnUpdate(float deltaTime)
    {
        if (Time.Scale >= 1)
            Finish();
    }
}
