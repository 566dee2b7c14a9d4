using Engine.Navigation.Ground;
using Engine.Navigation.Routes;

namespace Engine.Navigation.Crowds;

/// <summary>Finds the agents' paths in the order in which they asked, a fixed amount of work a frame.</summary>
internal sealed class PathQueue
{
    /// <summary>About two milliseconds.</summary>
    const int StepsPerFrame = 8_000;

    /// <summary>What a path costs before and after the search itself.</summary>
    const int StepsPerPath = 150;

    readonly Queue<Walker> waiting = new(256);
    readonly RouteFinder finder = new();
    readonly NavigationPath path = new();
    Walker? current;

    public void Add(Walker walker) => waiting.Enqueue(walker);

    public void Update(WalkMesh mesh)
    {
        for (var steps = StepsPerFrame; steps > 0;)
        {
            if (current is null && !Begin(mesh))
                return;
            // The ground has changed under an unfinished search.
            if (path.MeshVersion != mesh.Version && !current!.BeginSearch(finder, mesh, path))
            {
                Deliver();
                continue;
            }
            steps -= StepsPerPath;
            if (!finder.Continue(ref steps))
                return;
            Deliver();
        }
    }

    bool Begin(WalkMesh mesh)
    {
        while (waiting.TryDequeue(out var next))
        {
            if (!next.PathPending)
                continue;
            current = next;
            if (next.BeginSearch(finder, mesh, path))
                return true;
            Deliver();
        }
        return false;
    }

    void Deliver()
    {
        current!.Take(path);
        current = null;
    }
}
