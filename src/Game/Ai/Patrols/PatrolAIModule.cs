namespace App.AI;

/// <summary>Walks from point to point and waits at each.</summary>
public sealed class PatrolAIModule : AbstractAIScript
{
    public void Patrol() { } // open

    public PatrolPoint? GetNextPatrolPoint() => null; // open
}
