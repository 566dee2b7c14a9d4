namespace App.AI;

/// <summary>What a walker was told to do.</summary>
public enum NavmeshWalkerState
{
    Stay = 0,
    GoToPosition = 1,
    RandomWalk = 2,
    FollowTarget = 3,
    Flee = 4,
}
