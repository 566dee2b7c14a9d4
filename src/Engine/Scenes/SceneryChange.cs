using System.Diagnostics;

namespace Engine.Scenes;

/// <summary>
/// Exchanges the scenery of two scenes bit by bit before the new one takes over, because thousands of things at once would stop
/// the picture. Scenery only stands there: it has no code of its own that could tell.
/// </summary>
sealed class SceneryChange
{
    const double MillisecondsAFrame = 8;

    readonly IEnumerator<SceneObject> steps;
    readonly HashSet<SceneObject> arrived = [];

    public SceneryChange(IReadOnlyList<SceneObject> next) => steps = Exchange(next).GetEnumerator();

    public bool HasBrought(SceneObject root) => arrived.Contains(root);

    /// <summary>Works for a part of a frame; answers whether all is done.</summary>
    public bool Advance()
    {
        var watch = Stopwatch.StartNew();
        while (watch.Elapsed.TotalMilliseconds < MillisecondsAFrame)
            if (!steps.MoveNext())
                return true;
        return false;
    }

    IEnumerable<SceneObject> Exchange(IReadOnlyList<SceneObject> next)
    {
        foreach (var root in World.Roots.Where(root => !root.IsKept && IsScenery(root)).ToArray())
        {
            foreach (var part in root.Children.ToArray())
            {
                part.DestroyNow();
                yield return part;
            }
            root.DestroyNow();
        }
        foreach (var root in next.Where(IsScenery))
        {
            var parts = root.Children.Where(part => part.Active).ToArray();
            foreach (var part in parts)
                part.Active = false;
            arrived.Add(root);
            World.Place(root);
            foreach (var part in parts)
            {
                part.Active = true;
                PhysicsWorld.Sync();
                yield return part;
            }
        }
    }

    static bool IsScenery(SceneObject thing) =>
        thing.Components.All(static component => component is Renderer or Collider or LodGroup or Occluder
            or NavigationArea or NavigationAreaBox or AudioSource or Spline)
        && thing.Children.All(IsScenery);
}
