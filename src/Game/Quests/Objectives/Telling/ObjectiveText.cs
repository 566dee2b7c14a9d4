namespace App.Quests;

/// <summary>Tells something, and is done when the player has read it: meanwhile the world all but stands still.</summary>
public sealed class ObjectiveText : GameplayObjective
{
    /// <summary>What he tells of, far away: the picture shows it, and not him.</summary>
    public Vector3? landmark;

    protected override void OnUpdate(float deltaTime)
    {
        if (Time.Scale >= 1)
            Finish();
    }
}
