namespace App.Spawn;

/// <summary>Where a quest places somebody, with the points of his patrol below it.</summary>
public sealed class EnemySpawnPoint : SpawnPointBase
{
    /// <summary>Metres from the ground at which a point of the patrol still counts.</summary>
    const float GroundDistance = 2;

    public EnemyType enemyType;
    public bool isAgressive;
    public bool isRandomPatrol;
    public bool enableCrimeReporting;

    readonly List<PatrolPoint> patrolPoints = new(2);
    bool isValidated;

    public EnemyType EnemyType => enemyType;
    public bool IsAgressive => isAgressive;
    public bool IsRandomPatrol => isRandomPatrol;
    public bool EnableCrimeReporting => enableCrimeReporting;

    public void Initialize()
    {
        patrolPoints.Clear();
        FindAllBelow(patrolPoints, includeInactive: true);
        Validate();
    }

    public List<PatrolPoint> GetPatrolPoints()
    {
        if (!isValidated)
            Validate();
        return patrolPoints;
    }

    /// <summary>Counts all points, also those off the ground.</summary>
    public bool HasPatrolPoints() => FindAllBelow<PatrolPoint>(includeInactive: true).Count > 1;

    void Validate()
    {
        patrolPoints.RemoveAll(static point => !point.ValidatePosition(GroundDistance));
        isValidated = true;
    }
}
