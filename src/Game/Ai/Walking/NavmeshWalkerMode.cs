namespace App.AI;

/// <summary>How a walker gets to his goal.</summary>
public enum NavmeshWalkerMode
{
    /// <summary>Along a path over the navigation mesh.</summary>
    Navmesh = 0,

    /// <summary>Straight at the goal.</summary>
    Free = 1,
}
