/*
 * Walks the scene objects from the roots down and adds the triangles of their colliders and their
 * area boxes to one NavigationGeometry. The kind of ground is passed down the recursion, so an
 * object's own setting reaches its children but not its siblings. Non-convex mesh colliders are
 * added as surfaces, other colliders as solids, which first get an underside if they lack one.
 */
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
        // Returning here leaves out the children too, so whatever hangs on a body or an agent is
        // no part of the ground.
        if (!at.Active || at.Find<Body>().Exists() || at.Find<NavigationAgent>().Exists())
            return;
        if (at.TryFind(out NavigationArea? own) && own.Enabled)
            if (own.isLeftOut)
                return;
            else
                area = own.area;
        // The layer only decides about the object's own colliders: with layers 5, layers 0 and 2
        // are taken and 1 is not. Area boxes count on any layer.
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
        {
            Close(corners);
            geometry.AddSolid(CollectionsMarshal.AsSpan(corners), area);
        }
    }

    /// <summary>
    /// Nobody draws the underside of what stands on the ground; it gets one, or its inside would count as a room.
    /// </summary>
    static void Close(List<Vector3> corners)
    {
        var (sky, whole, lowest, count) = (0f, 0f, float.MaxValue, corners.Count);
        for (var i = 0; i < count; i += 3)
        {
            var faces = Vector3.Cross(corners[i + 1] - corners[i], corners[i + 2] - corners[i]).Y;
            (sky, whole) = (sky + faces, whole + MathF.Abs(faces));
            lowest = MathF.Min(lowest, MathF.Min(corners[i].Y, MathF.Min(corners[i + 1].Y, corners[i + 2].Y)));
        }
        // In a closed shape the upward and downward faces cancel out. A unit cube without a bottom
        // gives sky 2 and whole 2, so its triangles are copied flat at the lowest height, with two
        // corners swapped to face down.
        if (sky > 0.01f * whole)
            for (var i = 0; i < count; i += 3)
                corners.AddRange([corners[i] with { Y = lowest }, corners[i + 2] with { Y = lowest },
                    corners[i + 1] with { Y = lowest }]);
    }
}
