namespace App.Quests;

/// <summary>A step of an errand: be at a place.</summary>
public sealed class ObjectiveGoTo : GameplayObjective
{
    /// <summary>Metres from which he has arrived.</summary>
    public float minDistance = 2;

    /// <summary>For the way to the police: they would bring him there themselves.</summary>
    public bool isLostByArrest;

    protected override float Reach => minDistance;

    protected override void OnUpdate(float deltaTime)
    {
        if (isLostByArrest && ServiceLocator.Get<CrimeManager>().OrNull()?.Busted == true)
            Fail();
        else if (DistanceToPlayer <= minDistance && (isLostByArrest || !Speaker.IsBadMoment(Position, Player)))
            Finish();
    }
}
