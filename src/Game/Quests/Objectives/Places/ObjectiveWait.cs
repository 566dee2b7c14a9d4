namespace App.Quests;

/// <summary>Stay near a place until the time is up.</summary>
public sealed class ObjectiveWait : GameplayObjective
{
    /// <summary>Metres: where he has to be at the end, and how far he may go meanwhile; 0 or less for as far as he likes.</summary>
    public float maxDistance = 4, failDistance = 20;

    protected override float Reach => maxDistance;

    protected override void OnUpdate(float deltaTime)
    {
        if (failDistance > 0 && DistanceToPlayer > failDistance)
            Fail();
    }

    /// <summary>Whoever lies there dead, or is being led off, hasn't held out.</summary>
    protected override void OnTimeIsUp() => SetState(
        DistanceToPlayer <= maxDistance && ServiceLocator.Get<PlayerRespawner>().OrNull()?.IsPlayerDown != true
            ? State.Finished : State.Failed);
}
