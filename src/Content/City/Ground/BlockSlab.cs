/*
 * Turns a block of the city plan into one scene object with a mesh to be seen and a collider to
 * stand on. Build makes the rounded outline of the kerb once and gives it to both, so that their
 * edges agree. Surface works inwards from it in rings, while Solid makes a plain prism or, in a
 * park, ground with a pond in it. Further components depend on the district and on whether the
 * block has lots. Rings join outlines corner by corner, so these must have the same number of
 * corners in the same order.
 */
using App.Weapons;
using Content.City.Plan;

namespace Content.City.Ground;

/// <summary>
/// The raised ground of a block: kerb, pavement around it and the land inside. Its corners are rounded for turning cars.
/// </summary>
static class BlockSlab
{
    /// <summary>Of pavements and all ground inside the blocks, over the roadway.</summary>
    public const float Height = 0.15f;

    public const float CornerRadius = 4, KerbWidth = 0.3f;

    /// <summary>Ground under the slabs of pavements lies this much lower, and is seen where none are laid.</summary>
    public const float Bedding = 0.02f;

    /// <summary>
    /// Gives five points for each corner, 20 for an outline.
    /// </summary>
    const int CornerSteps = 4;

    public static SceneObject Build(Block block)
    {
        var kerb = Outline(block.Outer, CornerRadius);
        var slab = new SceneObject(block.Name)
        {
            Layer = Layers.Ground,
            Components =
            {
                new MeshRenderer { mesh = Surface(block, kerb), isStatic = true, castsShadow = false },
                Solid(block, kerb),
            },
        };
        if (SoftGround.IsInside(block.District))
            slab.Components.Add(new Soil { within = Bounds.Around(block.Ground.Center, new(block.Ground.Width, 10, block.Ground.Depth)) });
        if (block.HasLots)
            slab.Components.Add(new NavigationAreaBox
            {
                area = GroundKinds.Yard, center = block.Ground.Center, size = new(block.Ground.Width, 60, block.Ground.Depth),
            });
        if (block.District == District.Park)
        {
            foreach (var footing in Footing(block))
                slab.Components.Add(footing);
            // Reaches from twice the depth of the pond up to 0. The bed is thus inside, and the
            // ground around it, at Height, is not.
            slab.Components.Add(new NavigationAreaBox
            {
                area = GroundKinds.Pond, center = PondBed.Hole.Center with { Y = -PondBed.Depth },
                size = new(PondBed.Hole.Width, PondBed.Depth * 2, PondBed.Hole.Depth),
            });
        }
        return slab;
    }

    /// <summary>The ground around a pond is thin, and lets through whoever falls fast enough. This stops him.</summary>
    static IEnumerable<BoxCollider> Footing(Block park)
    {
        const float Thickness = 4, Below = 0.03f;
        // The boxes have square corners, the block has round ones. At 1.2 metres inwards a corner
        // is 2.8 times the root of 2, or 3.96, from the middle of the arc, just within its radius
        // of 4; with much less it would stick out.
        var (land, hole) = (park.Outer.Shrunk(1.2f), PondBed.Hole);
        // Four boxes around the hole, and a fifth beneath its bed. Their tops stay 0.03 below the
        // surface, so that one normally stands on the mesh.
        yield return Under(new(land.West, land.South, land.East, hole.South), Height);
        yield return Under(new(land.West, hole.North, land.East, land.North), Height);
        yield return Under(new(land.West, hole.South, hole.West, hole.North), Height);
        yield return Under(new(hole.East, hole.South, land.East, hole.North), Height);
        yield return Under(hole, Height - PondBed.Depth);

        static BoxCollider Under(Area area, float surface) => new()
        {
            center = area.Center with { Y = surface - Below - Thickness / 2 }, size = new(area.Width, Thickness, area.Depth),
        };
    }

    static Mesh Surface(Block block, Vector3[] kerb)
    {
        var builder = new MeshBuilder { Color = GroundColors.Kerb };
        AddSides(builder, kerb, 0);
        // The radius shrinks with the area, so both arcs have the same middle and the kerb is
        // equally wide around the corners.
        var pavement = Outline(block.Outer.Shrunk(KerbWidth), CornerRadius - KerbWidth);
        AddRing(builder, kerb, pavement);
        builder.Color = GroundColors.Pavement(block.District).Darker(0.04f);
        // With a radius of 0 the five points of a corner coincide, and the ring closes there with
        // triangles.
        AddRing(builder, Lowered(pavement), Lowered(Outline(block.Ground, 0)));
        builder.Color = GroundColors.Inside(block.District);
        builder.Flat(block.Ground, Height);
        return builder.Build("Block");
    }

    static MeshCollider Solid(Block block, Vector3[] kerb)
    {
        var hasPond = block.District == District.Park;
        // A convex shape would fill in the hollow of the pond, so only blocks without one are
        // convex.
        return new()
        {
            mesh = hasPond ? PondBed.Build(block, kerb) : Prism(kerb), convex = !hasPond, material = SoftGround.Of(block.District),
        };
    }

    static Mesh Prism(Vector3[] kerb)
    {
        var builder = new MeshBuilder();
        builder.Polygon(kerb);
        // The sides go down to -1, well below the roadway, which gives the solid some thickness;
        // those that are seen end at 0.
        AddSides(builder, kerb, -1);
        return builder.Build("Block");
    }

    /// <summary>Clockwise seen from above; has the same number of corners whatever the radius.</summary>
    static Vector3[] Outline(Area area, float radius)
    {
        var corners = new List<Vector3>();
        for (var corner = 0; corner < 4; corner++)
            for (var step = 0; step <= CornerSteps; step++)
            {
                // A quarter turn for each corner, starting in the south-west: corner 0 leads from
                // (West + radius, South) to (West, South + radius), and corner 1 goes on from the
                // west side to the north.
                var (sin, cos) = MathF.SinCos((corner + (float)step / CornerSteps) * MathF.PI / 2);
                corners.Add(new(
                    (corner < 2 ? area.West + radius : area.East - radius) - sin * radius, Height,
                    (corner is 0 or 3 ? area.South + radius : area.North - radius) - cos * radius));
            }
        return [.. corners];
    }

    static Vector3[] Lowered(Vector3[] outline) => Array.ConvertAll(outline, point => point - new Vector3(0, Bedding, 0));

    static void AddRing(MeshBuilder builder, Vector3[] outer, Vector3[] inner)
    {
        for (var i = 0; i < outer.Length; i++)
        {
            // After the last corner comes the first again, which closes the ring.
            var next = (i + 1) % outer.Length;
            builder.Quad(outer[i], outer[next], inner[next], inner[i]);
        }
    }

    static void AddSides(MeshBuilder builder, Vector3[] kerb, float foot)
    {
        for (var i = 0; i < kerb.Length; i++)
        {
            var next = (i + 1) % kerb.Length;
            builder.Quad(kerb[next] with { Y = foot }, kerb[next], kerb[i], kerb[i] with { Y = foot });
        }
    }
}
