namespace App.AI;

/// <summary>How fast a walker goes.</summary>
public enum NavmeshWalkerSpeed
{
    Stand = 0,
    Walk = 1,
    Run = 2,
    RunFast = 3,
}
