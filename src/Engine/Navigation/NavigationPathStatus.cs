namespace Engine.Navigation;

public enum NavigationPathStatus
{
    Complete,

    /// <summary>The goal can't be reached; the path ends at the reachable point nearest to it.</summary>
    Partial,

    /// <summary>There is no ground near the start or the goal.</summary>
    Invalid,
}
