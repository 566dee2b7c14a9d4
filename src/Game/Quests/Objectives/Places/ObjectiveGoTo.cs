namespace App.Quests;

/// <summary>A step of an errand: be at a place.</summary>
public sealed class ObjectiveGoTo : GameplayObjective
{
    /// <summary>Metres from which he has arrived.</summary>
    public float minDistance = 2;

    /// <summary>
    /// The police are after him: whoever is arrested hasn't got there by himself, and who arrives needn't wait for a quiet moment.
    /// </summary>
    public bool isChased;

    protected override float Reach => minDistance;

    protected override void OnUpdate(float deltaTime)
    {
        if (isChased && ServiceLocator.Get<CrimeManager>().OrNull()?.Busted == true)
            Fail();
        else if (DistanceToPlayer <= minDistance && (isChased || !Speaker.IsBadMoment(Position, Player)))
            Finish();
    }
}
