using System.Runtime.InteropServices;

namespace Engine.Navigation.Baking;

/// <summary>Gathers what stands still in a scene. Works on dormant scenes too.</summary>
internal static class SceneGeometry
{
    public static NavigationGeometry Collect(IReadOnlyList<SceneObject> roots, int layers)
    {
        var geometry = new NavigationGeometry();
        var corners = new List<Vector3>();
        foreach (var root in roots)
            Collect(root, NavigationAreas.Walkable, layers, geometry, corners);
        return geometry;
    }

    static void Collect(SceneObject at, int area, int layers, NavigationGeometry geometry, List<Vector3> corners)
    {
        if (!at.Active || at.Find<Body>().Exists() || at.Find<NavigationAgent>().Exists())
            return;
        if (at.TryFind(out NavigationArea? own) && own.Enabled)
            area = own.area;
        foreach (var component in at.Components)
            if (component is { Enabled: true } and Collider { isTrigger: false } collider && (layers >> at.Layer & 1) != 0)
                Add(collider, area, geometry, corners);
            else if (component is NavigationAreaBox { Enabled: true } box)
                geometry.MarkArea(
                    at.Transform.TransformPoint(box.center),
                    Vector3.Abs(box.size * at.Transform.WorldScale),
                    at.Transform.Rotation,
                    box.area);
        foreach (var child in at.Children)
            Collect(child, area, layers, geometry, corners);
    }

    static void Add(Collider collider, int area, NavigationGeometry geometry, List<Vector3> corners)
    {
        corners.Clear();
        collider.AppendTriangles(corners);
        if (collider is MeshCollider { convex: false })
            geometry.AddSurface(CollectionsMarshal.AsSpan(corners), area);
        else
            geometry.AddSolid(CollectionsMarshal.AsSpan(corners), area);
    }
}
