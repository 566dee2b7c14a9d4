/*
 * Registers walkers and obstacles and takes them through each frame in a fixed order. Update lets
 * obstacles follow their objects first, then updates carver, paths and crowd before walkers look
 * ahead and step. Reset empties the lists and drops the mesh.
 */
using Engine.Navigation.Crowds;

namespace Engine.Navigation;

/// <summary>Moves everybody who walks, once a frame.</summary>
internal static class NavigationWorld
{
    static readonly List<Walker> walkers = new(512);
    static readonly List<NavigationObstacle> obstacles = new(1024);
    static readonly List<CrowdBody> near = new(128);

    public static Crowd Crowd { get; private set; } = new();

    public static PathQueue Paths { get; private set; } = new();

    public static void Add(Walker walker)
    {
        walkers.Add(walker);
        Crowd.Add(walker.Body);
    }

    public static void Remove(Walker walker)
    {
        walkers.Remove(walker);
        Crowd.Remove(walker.Body);
    }

    /// <summary>
    /// An obstacle adds its own body to the crowd; only walkers have theirs added here.
    /// </summary>
    public static void Add(NavigationObstacle obstacle) => obstacles.Add(obstacle);

    public static void Remove(NavigationObstacle obstacle) => obstacles.Remove(obstacle);

    public static void Update()
    {
        // Follow uses the current mesh without checking for null, so this check must come first.
        if (NavigationMesh.Current is not { } mesh)
            return;
        // Follow may add or remove cuts, so it runs before the carver updates.
        foreach (var obstacle in obstacles)
            obstacle.Follow();
        mesh.Carver.Update();
        foreach (var walker in walkers)
            walker.LookDown(Time.Delta);
        Paths.Update(mesh);
        Crowd.Sort();
        foreach (var walker in walkers)
            walker.LookAhead(Crowd, near, Time.Delta);
        // Transforms may call back, and those called may switch agents on or off.
        for (var i = 0; i < walkers.Count; i++)
            walkers[i].Step(Time.Delta);
    }

    public static void Reset()
    {
        walkers.Clear();
        obstacles.Clear();
        (Crowd, Paths) = (new(), new());
        // Update does nothing from here until another mesh is set.
        NavigationMesh.Current = null;
    }
}
