using Engine.Navigation.Baking;
using Engine.Navigation.Ground;
using Engine.Navigation.Routes;

namespace Engine.Navigation;

/// <summary>The ground of the present scene on which people can walk, and the questions one can ask about it.</summary>
public static class NavigationMesh
{
    /// <summary>
    /// Only a search through half the city for a goal behind a closed gate takes more; it ends as near as it has come.
    /// </summary>
    const int MostSteps = 40_000;

    static RouteFinder finder = new();

    internal static WalkMesh? Current
    {
        get;
        // The finder remembers the ground of its last search, which would stay in memory after its scene.
        set => (field, finder) = (value, new(value));
    }

    /// <summary>Makes this the ground of the present scene.</summary>
    public static void Bake(NavigationGeometry geometry, NavigationSettings? settings = null) =>
        Current = MeshBaker.Bake(geometry, settings ?? new());

    /// <summary>The nearest point of the mesh within a radius. An empty mask finds nothing.</summary>
    public static bool SamplePosition(Vector3 point, float radius, int areaMask, out NavigationHit hit)
    {
        hit = default;
        if (Current is not { } mesh || !NearestGround.TryFind(mesh, point, radius, areaMask, out var polygon, out var position))
            return false;
        hit = new(position, mesh.Polygon(polygon).Area, Vector3.Distance(point, position));
        return true;
    }

    public static bool SamplePosition(Vector3 point, float radius, out NavigationHit hit) =>
        SamplePosition(point, radius, NavigationAreas.All, out hit);

    /// <summary>Fills the path at once; false if it is invalid.</summary>
    public static bool CalculatePath(Vector3 from, Vector3 to, int areaMask, NavigationPath path) =>
        CalculatePath(from, to, areaMask, NavigationAreas.PlainCosts, path);

    /// <summary>Looks along the ground. True if a wall or an edge is in the way; the hit tells where the free way ends.</summary>
    public static bool Raycast(Vector3 from, Vector3 to, int areaMask, out NavigationHit hit)
    {
        hit = default;
        if (Current is not { } mesh
            || !NearestGround.TryFind(mesh, from, RouteFinder.Reach, areaMask, out var polygon, out var start))
            return true;
        var isBlocked = Footstep.IsBlocked(
            mesh, ref polygon, new(start.X, start.Z), new(to.X, to.Z), areaMask, out var end, out _);
        var position = mesh.OnGround(polygon, end);
        hit = new(position, mesh.Polygon(polygon).Area, Vector3.Distance(start, position));
        return isBlocked;
    }

    internal static bool CalculatePath(Vector3 from, Vector3 to, int areaMask, float[] costs, NavigationPath path)
    {
        path.Clear();
        if (Current is not { } mesh || !finder.Begin(mesh, from, to, areaMask, costs, path))
            return false;
        var steps = MostSteps;
        if (!finder.Continue(ref steps))
            finder.Finish();
        return true;
    }
}
