namespace App.Quests;

/// <summary>A step of an errand: be at a place.</summary>
public sealed class ObjectiveGoTo : GameplayObjective
{
    /// <summary>Metres from which he has arrived.</summary>
    public float minDistance = 2;

    protected override float Reach => minDistance;

    protected override void OnUpdate(float deltaTime)
    {
        if (DistanceToPlayer <= minDistance)
            Finish();
    }
}
