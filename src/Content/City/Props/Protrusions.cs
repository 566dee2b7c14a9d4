namespace Content.City.Props;

/// <summary>
/// The player's camera goes around what is solid. Whatever stands out of that, such as eaves, signs and bars, opens right before the
/// eye, so that nobody sees it from within.
/// </summary>
static class Protrusions
{
    /// <summary>Metres that the eye keeps off solid things anyway.</summary>
    const float Clearance = 0.1f;

    public static SceneObject OpeningBeforeTheEye(this SceneObject group)
    {
        // Things of one kind share their mesh, and go on doing so.
        var opened = new Dictionary<Mesh, Mesh>();
        foreach (var renderer in group.FindAllBelow<MeshRenderer>(includeInactive: true))
            if (renderer.mesh is { } mesh && renderer.material?.blend is BlendMode.Opaque)
            {
                if (!opened.TryGetValue(mesh, out var open))
                    opened[mesh] = open = Open(mesh, renderer.Object);
                renderer.mesh = open;
            }
        return group;
    }

    static Mesh Open(Mesh mesh, SceneObject thing)
    {
        var solids = thing.Components.OfType<Collider>().Where(static solid => !solid.isTrigger).ToArray();
        if (Array.Exists(solids, static solid => solid is MeshCollider { convex: false }))
            return mesh;
        var (sides, toWorld) = (Array.ConvertAll(solids, SidesOf), thing.Transform.LocalToWorld);
        var isOut = Array.ConvertAll(mesh.Positions,
            point => !Array.Exists(sides, solid => IsIn(solid, Vector3.Transform(point, toWorld))));
        if (Array.IndexOf(isOut, true) < 0)
            return mesh;
        var (corners, thins) = (mesh.Indices, new bool[isOut.Length]);
        for (var i = 0; i < corners.Length; i += 3)
            if (isOut[corners[i]] || isOut[corners[i + 1]] || isOut[corners[i + 2]])
                thins[corners[i]] = thins[corners[i + 1]] = thins[corners[i + 2]] = true;
        return mesh.Vanishing(thins);
    }

    static bool IsIn(Plane[] solid, Vector3 point) => Array.TrueForAll(solid, side => Plane.DotCoordinate(side, point) < Clearance);

    /// <summary>All solid things but the skins, which are left out above, bulge outwards everywhere.</summary>
    static Plane[] SidesOf(Collider solid)
    {
        var corners = new List<Vector3>();
        solid.AppendTriangles(corners);
        var (middle, sides) = (solid.Bounds.Center, new List<Plane>());
        for (var i = 0; i < corners.Count; i += 3)
        {
            var side = Plane.CreateFromVertices(corners[i], corners[i + 1], corners[i + 2]);
            if (float.IsFinite(side.D))
                sides.Add(Plane.DotCoordinate(side, middle) > 0 ? new(-side.Normal, -side.D) : side);
        }
        return [.. sides];
    }
}
