namespace Engine.Scenes;

/// <summary>
/// Exchanges the scenery of two scenes bit by bit before the new one takes over, because thousands of things at once would stop
/// the picture. Scenery only stands there: it has no code of its own that could tell.
/// </summary>
sealed class SceneryChange
{
    /// <summary>A slow computer gets more time from frame to frame, or it would never be done.</summary>
    const double MillisecondsAtFirst = 6, MillisecondsMore = 0.1;

    readonly IEnumerator<SceneObject> steps;
    readonly HashSet<SceneObject> arrived = [];
    readonly List<SceneObject> livelyParts = [];
    double milliseconds = MillisecondsAtFirst;
    int awoken;

    public SceneryChange(IReadOnlyList<SceneObject> next) => steps = Exchange(next).GetEnumerator();

    public bool HasBrought(SceneObject root) => arrived.Contains(root);

    /// <summary>
    /// Wakes what stands among the scenery and has code of its own, once the new scene has taken over: as much as there is time for.
    /// Answers whether all of it is awake.
    /// </summary>
    public bool Finish(double milliseconds)
    {
        var allowance = new Allowance(milliseconds);
        while (awoken < livelyParts.Count && allowance.AllowsMore())
            if (livelyParts[awoken++] is var part && part.Exists())
            {
                part.Active = true;
                PhysicsWorld.Sync();
            }
        return awoken == livelyParts.Count;
    }

    /// <summary>
    /// Works for a part of a frame. Answers whether there was nothing left to do, so that taking over has a frame of its own.
    /// </summary>
    public bool Advance()
    {
        var allowance = new Allowance(milliseconds);
        if (!steps.MoveNext())
            return true;
        milliseconds += MillisecondsMore;
        while (allowance.AllowsMore() && steps.MoveNext()) { }
        return false;
    }

    IEnumerable<SceneObject> Exchange(IReadOnlyList<SceneObject> next)
    {
        foreach (var root in World.Roots.Where(root => !root.IsKept && IsStill(root)).ToArray())
            foreach (var part in Parts(root).Where(IsScenery).ToArray())
            {
                part.DestroyNow();
                part.FallApart();
                yield return part;
            }

        foreach (var root in next.Where(IsStill))
        {
            var parts = Parts(root).Where(part => part.Active).ToLookup(IsScenery);
            if (!parts[true].Any())
                continue;
            foreach (var part in parts.SelectMany(group => group))
                part.Active = false;
            livelyParts.AddRange(parts[false]);
            arrived.Add(root);
            World.Place(root);
            foreach (var part in parts[true])
            {
                part.Active = true;
                PhysicsWorld.Sync();
                yield return part;
            }
        }
    }

    /// <summary>The largest pieces that are scenery throughout, and the smallest with code of their own.</summary>
    static IEnumerable<SceneObject> Parts(SceneObject root) =>
        root.Children.SelectMany(child => IsScenery(child) || !IsStill(child) || !child.Active ? [child] : Parts(child));

    static bool IsScenery(SceneObject thing) => IsStill(thing) && thing.Children.All(IsScenery);

    internal static bool IsStill(SceneObject thing) => thing.Components.All(static component => component.Class.IsScenery);
}
