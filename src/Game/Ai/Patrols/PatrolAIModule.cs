/*
 * Alternates between walking to a point and standing there until its random wait is over. Patrol
 * picks the point and draws the wait, which runs down only while he stands. IsOnPosition, set by
 * WalkTo on arrival, decides which half of OnFrame runs.
 */
namespace App.AI;

/// <summary>Walks from point to point and waits at each.</summary>
public sealed class PatrolAIModule : PostAIModule
{
    readonly List<PatrolPoint> patrolPoints = new(4);
    PatrolPoint? destination;
    bool isRandom;
    float waitTimer;

    protected override void OnEnabled()
    {
        patrolPoints.Clear();
        patrolPoints.AddRange(Blackboard.PatrolPoints);
        isRandom = Blackboard.IsRandomPatrol;
        Patrol();
    }

    protected override void OnFrame()
    {
        UpdateAgressiveBehaviour();
        if (!destination.Exists())
            return;
        if (!IsOnPosition)
        {
            WalkTo(destination.Transform, NavmeshWalkerSpeed.Walk);
            return;
        }
        StandAt(destination.Transform);
        waitTimer = MathF.Max(0, waitTimer - Time.Delta);
        if (waitTimer > 0)
            return;
        Patrol();
        // Otherwise the next frame would stop him here and wait out the new point's time.
        IsOnPosition = false;
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        patrolPoints.Clear();
    }

    /// <summary>Sets out for the next point.</summary>
    public void Patrol()
    {
        if (GetNextPatrolPoint().OrNull() is not { } next)
            return;
        destination = next;
        waitTimer = next.WaitForSeconds.GetRandomValue();
        Walker.FollowTransform(this, next.Transform, NavmeshWalkerSpeed.Walk);
    }

    /// <summary>In order, or any but the last one.</summary>
    public PatrolPoint? GetNextPatrolPoint()
    {
        if (patrolPoints.Count == 0)
            return null;
        // With 3 points, index 2 leads to (2 + 1) % 3 = 0. A destination that isn't in the list
        // has index -1, which leads to the first point.
        return isRandom
            ? patrolPoints.GetRandomElement(allowRepeat: false)
            : patrolPoints[(patrolPoints.IndexOf(destination!) + 1) % patrolPoints.Count];
    }
}
