namespace Content.City.Props;

/// <summary>
/// The player's camera goes around what is solid. Whatever stands out of that, such as eaves, signs and bars, opens right before the
/// eye, so that nobody sees it from within.
/// </summary>
static class Protrusions
{
    /// <summary>Metres that the eye keeps off solid things anyway.</summary>
    const float Clearance = 0.1f;

    /// <summary>Cosine between the sides of a solid thing that are one.</summary>
    const float Parallel = 0.99999f;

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
            point => !IsIn(sides, Vector3.Transform(point, toWorld)));
        if (Array.IndexOf(isOut, true) < 0)
            return mesh;
        var (corners, thins) = (mesh.Indices, new bool[isOut.Length]);
        for (var i = 0; i < corners.Length; i += 3)
            if (isOut[corners[i]] || isOut[corners[i + 1]] || isOut[corners[i + 2]])
                thins[corners[i]] = thins[corners[i + 1]] = thins[corners[i + 2]] = true;
        return mesh.Vanishing(thins);
    }

    static bool IsIn(Plane[][] solids, Vector3 point)
    {
        foreach (var sides in solids)
        {
            var isIn = true;
            for (var i = 0; isIn && i < sides.Length; i++)
                isIn = Plane.DotCoordinate(sides[i], point) < Clearance;
            if (isIn)
                return true;
        }
        return false;
    }

    /// <summary>All solid things but the skins, which are left out above, bulge outwards everywhere.</summary>
    static Plane[] SidesOf(Collider solid)
    {
        var corners = new List<Vector3>();
        solid.AppendTriangles(corners);
        var (middle, sides) = (solid.Bounds.Center, new List<Plane>());
        for (var i = 0; i < corners.Count; i += 3)
        {
            var side = Plane.CreateFromVertices(corners[i], corners[i + 1], corners[i + 2]);
            if (Plane.DotCoordinate(side, middle) > 0)
                side = new(-side.Normal, -side.D);
            // Two triangles that look the same way are one side.
            if (float.IsFinite(side.D) && !sides.Exists(known => Vector3.Dot(known.Normal, side.Normal) > Parallel))
                sides.Add(side);
        }
        return [.. sides];
    }
}
