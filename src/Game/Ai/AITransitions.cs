namespace App.AI;

/// <summary>Chooses each frame what one person does.</summary>
public sealed class AITransitions : AbstractAIScript, IResetable, ITargetManager
{
    public AITemperament temperament;
    public AudioClipsAsset? yellClips;
    public bool noLoot;

    /// <summary>Gets a new temperament in every life.</summary>
    public bool civil;

    public Health? LastAttacker { get; private set; }

    public EnemyBlackboard Blackboard { get; } = new();

    public AggressionTracker AggressionTracker => Find<AggressionTracker>()!; // open

    public bool IsShooter => temperament is AITemperament.Brave or AITemperament.Policeman;

    public void ResetStates() { } // open

    /// <summary>A peace zone or great fear takes all aggression away until somebody attacks anew.</summary>
    public void SetIsStopAggressive(bool isStopAggressive) { } // open

    public void SetForceReasonToEscape(bool forceReasonToEscape) { } // open

    public void SetAttacker(Health? attacker) { } // open

    public void RegisterPatrolModule(PatrolAIModule module) { } // open

    public void RegisterGuardModule(GuardAIModule module) { } // open

    public void DisableAllModules(bool includeStreetVehicleModule, bool includeTaxiStopper) { } // open

    /// <summary>Whom the person reacts to: the attacker, else the player.</summary>
    public Health? GetTarget() => LastAttacker; // open

    SceneObject? ITargetManager.GetTarget() => GetTarget().OrNull()?.Object;

    SceneObject? ITargetManager.GetVisibleTargetInRange() => throw new NotImplementedException();
}
