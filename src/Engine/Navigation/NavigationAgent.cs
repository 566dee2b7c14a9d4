using Engine.Navigation.Crowds;
using Engine.Navigation.Routes;

namespace Engine.Navigation;

/// <summary>Walks its object over the navigation mesh, or only tells it where to walk.</summary>
public sealed class NavigationAgent : Component
{
    /// <summary>Metres and seconds.</summary>
    public float speed = 3.5f;
    public float acceleration = 8;

    /// <summary>Degrees a second.</summary>
    public float angularSpeed = 360;

    /// <summary>Ends this far before the destination.</summary>
    public float stoppingDistance;

    /// <summary>The room others leave it.</summary>
    public float radius = 0.4f;

    public int areaMask = NavigationAreas.All;

    /// <summary>Off: something else moves the object, and the agent follows it over the mesh.</summary>
    public bool updatePosition = true;
    public bool updateRotation = true;

    /// <summary>Looks for a new way by itself when the old one is blocked or it was pushed away from it.</summary>
    public bool replansByItself = true;

    [Authored] float[] areaCosts = [.. NavigationAreas.PlainCosts];

    readonly Walker walker;
    bool isStopped;

    public NavigationAgent() => walker = new Walker(this);

    /// <summary>Where it was last told to go. Setting it is the same as <see cref="SetDestination"/>.</summary>
    public Vector3 Destination
    {
        get => walker.Destination;
        set => SetDestination(value);
    }

    public bool IsOnMesh => IsActiveAndEnabled && walker.Place.IsOnMesh;

    /// <summary>A path is wanted and not found yet; until then the old one is walked on.</summary>
    public bool PathPending => walker.PathPending;

    /// <summary>Stays true after arrival, until the path is reset.</summary>
    public bool HasPath => walker.Follower.HasPath;

    public NavigationPathStatus PathStatus => walker.Follower.Path.Status;

    public IReadOnlyList<Vector3> PathCorners => walker.Follower.Path.Corners;

    /// <summary>Where the path turns next, or ends; the agent's own place without one.</summary>
    public Vector3 NextCorner => HasPath ? walker.Follower.NextCorner : NextPosition;

    /// <summary>Along the path; zero without one. After arrival never above <see cref="stoppingDistance"/>.</summary>
    public float RemainingDistance =>
        !HasPath ? 0 : walker.HasArrived ? MathF.Min(stoppingDistance, walker.Remaining) : walker.Remaining;

    /// <summary>Exactly zero when it stands.</summary>
    public Vector3 Velocity => new(walker.Velocity.X, 0, walker.Velocity.Y);

    /// <summary>How it wants to move now, with room made for others.</summary>
    public Vector3 DesiredVelocity => new(walker.DesiredVelocity.X, 0, walker.DesiredVelocity.Y);

    /// <summary>A stopped agent keeps its path and leaves its object alone. Going on, it returns to the mesh.</summary>
    public bool IsStopped
    {
        get => isStopped;
        set
        {
            isStopped = value;
            if (value)
                walker.Stand();
        }
    }

    /// <summary>Its place on the mesh. Whoever moves the object may tell it here; otherwise the agent looks each frame.</summary>
    public Vector3 NextPosition
    {
        get => walker.Place.Position;
        set => walker.Place.MoveTo(value, areaMask);
    }

    internal float[] AreaCosts => areaCosts;

    /// <summary>False if the agent does not stand on the mesh; then nothing changes.</summary>
    public bool SetDestination(Vector3 target)
    {
        if (!IsOnMesh)
            return false;
        walker.GoTo(target);
        return true;
    }

    /// <summary>Puts agent and object on the ground near a point and forgets the path; false if there is no ground.</summary>
    public bool Warp(Vector3 position)
    {
        walker.Forget();
        if (!walker.Put(position, RouteFinder.Reach))
            return false;
        if (updatePosition)
            Transform.Position = walker.Place.Position;
        return true;
    }

    /// <summary>Finds a way with this agent's areas and costs at once, without taking it.</summary>
    public bool CalculatePath(Vector3 target, NavigationPath path) => NavigationMesh.CalculatePath(
        walker.Place.IsOnMesh ? walker.Place.Position : Transform.Position, target, areaMask, areaCosts, path);

    /// <summary>Takes a path found before; false if it is invalid or the agent is not on the mesh.</summary>
    public bool SetPath(NavigationPath path)
    {
        if (!IsOnMesh || path.Status == NavigationPathStatus.Invalid)
            return false;
        walker.GoAlong(path);
        return true;
    }

    public void ResetPath() => walker.Forget();

    public float GetAreaCost(int area) => areaCosts[area];

    /// <summary>How much longer than it is a way over this kind of ground feels; 1 is plain, 0 costs nothing.</summary>
    public void SetAreaCost(int area, float cost) => areaCosts[area] = MathF.Max(0, cost);

    protected override void OnEnabled()
    {
        walker.Put(Transform.Position, GroundPlace.Snap);
        NavigationWorld.Add(walker);
    }

    protected override void OnDisabled()
    {
        NavigationWorld.Remove(walker);
        walker.Forget();
        walker.Place.Leave();
    }
}
