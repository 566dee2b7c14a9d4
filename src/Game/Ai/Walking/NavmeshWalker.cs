namespace App.AI;

/// <summary>The legs of a person: turns the commands of whoever is in charge into steps.</summary>
public sealed class NavmeshWalker : AbstractAIScript, IResetable
{
    public NavmeshWalkerState State { get; set; }
    public NavmeshWalkerMode Mode { get; set; }
    public NavmeshWalkerSpeed Speed { get; set; }
    public Transform? TargetTransform { get; set; }
    public Transform? ChaserTransform { get; set; }

    public void GoRandom(Component commander, NavmeshWalkerSpeed speed) { } // open

    public void FollowTransform(Component commander, Transform target, NavmeshWalkerSpeed speed, float timeOut = -1) { } // open

    public void Flee(Component commander, Transform chaser, float timeOut = -1) { } // open

    public void Stop() { } // open

    public bool CompareCommand(Component commander, NavmeshWalkerState state) => false; // open

    /// <summary>Keeps the walker from turning a body that a grab moves.</summary>
    public void BlockRotationUpdate(bool isBlocked) { } // open

    public void SetMode(NavmeshWalkerMode mode) { } // open

    public bool IsOnNavmesh() => NavigationMesh.SamplePosition(ComponentsRoot.Position, 1, out _);

    /// <summary>Metres a second over the last physics step.</summary>
    public Vector3 GetLastVelocity() => default; // open

    public void ResetStates() { } // open
}
