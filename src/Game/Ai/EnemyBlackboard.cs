namespace App.AI;

/// <summary>What a quest tells a person to do.</summary>
public sealed class EnemyBlackboard : Blackboard
{
    /// <summary>The post of a guard.</summary>
    public Transform? GuardPosition { get; set; }

    public bool IsRandomPatrol { get; set; }

    /// <summary>Stays in the world however far the player goes.</summary>
    public bool IgnoreDistanceDespawn { get; set; }

    /// <summary>Turns hostile when the player comes near on foot.</summary>
    public bool IsForceAgressive { get; set; }

    /// <summary>Waits for the hero, whatever befalls him: else an errand would run away.</summary>
    public bool IsPatient { get; set; }

    /// <summary>The objective that needs this person.</summary>
    public GameplayObjective? AssignedObjective { get; set; }

    public List<PatrolPoint> PatrolPoints { get; } = new(4);

    protected override void OnReset()
    {
        GuardPosition = null;
        AssignedObjective = null;
        IsRandomPatrol = IgnoreDistanceDespawn = IsForceAgressive = IsPatient = false;
        PatrolPoints.Clear();
    }
}
