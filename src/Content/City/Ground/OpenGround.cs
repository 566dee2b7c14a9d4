/*
 * Builds the solid ground around the streets: a slab for each of the surroundings, and a strip of
 * pavement with a kerb along each side of the street grid. Slab makes both mesh and collider,
 * while Kerb adds only a drawn edge to the strip that OuterPavement measures, and Airfield adds
 * only a navigation area. The colliders all end at BlockSlab.Height, where PavementSlabs draws
 * too.
 */
using App.Weapons;
using Content.City.Plan;

namespace Content.City.Ground;

/// <summary>Flat ground with straight edges: what surrounds the streets, and the pavement around all of them.</summary>
static class OpenGround
{
    /// <summary>Deep enough for the quay to reach the bottom of the sea.</summary>
    const float Depth = 10;

    public static SceneObject Build() => new("Open ground")
    {
        Children =
        {
            CityPlan.Surroundings.Select(open => Slab(open.Name, open.Ground, GroundColors.Inside(open.Use),
                material: SoftGround.Of(open.Use))),
            Enum.GetValues<Side>()
                .Select(side => Slab("Outer pavement", OuterPavement(side), GroundColors.Pavement(null).Darker(0.04f),
                    BlockSlab.Bedding)),
            Enum.GetValues<Side>().Select(Kerb), Airfield(),
        },
    };

    /// <summary>People keep off it, as they do off the roads: nobody strolls where aeroplanes roll.</summary>
    static SceneObject Airfield()
    {
        var ground = CityLayout.Block("Airfield").Ground;
        return new("Airfield")
        {
            Components =
            {
                new NavigationAreaBox { area = GroundKinds.Road, center = ground.Center, size = new(ground.Width, 4, ground.Depth) },
            },
        };
    }

    /// <summary>
    /// Keeps the whole length of the grid's side and cuts it to the pavement width of the outermost
    /// street there, so the strips overlap at the corners. Relies on the streets being listed from
    /// west to east and from south to north.
    /// </summary>
    static Area OuterPavement(Side side)
    {
        var (grid, wests, souths) = (CityLayout.Grid, CityPlan.NorthwardStreets, CityPlan.EastwardStreets);
        return side switch
        {
            Side.West => grid with { East = grid.West + wests[0].Kind.Pavement },
            Side.East => grid with { West = grid.East - wests[^1].Kind.Pavement },
            Side.South => grid with { North = grid.South + souths[0].Kind.Pavement },
            _ => grid with { South = grid.North - souths[^1].Kind.Pavement },
        };
    }

    static SceneObject Kerb(Side side)
    {
        var pavement = OuterPavement(side).Front(side);
        // Depth counts from the outer edge inwards, so the kerb takes the last KerbWidth of the
        // strip, beside the roadway.
        var kerb = pavement.Part(-pavement.Width / 2, pavement.Width / 2, pavement.Depth - BlockSlab.KerbWidth,
            BlockSlab.KerbWidth).Area;
        return new("Kerb")
        {
            Layer = Layers.Ground,
            Components =
            {
                new MeshRenderer
                {
                    mesh = Shapes.Box(kerb.Width, BlockSlab.Height, kerb.Depth).Standing()
                        .Moved(kerb.Center.X, 0.005f, kerb.Center.Z).Tinted(GroundColors.Kerb),
                    isStatic = true, castsShadow = false,
                },
            },
        };
    }

    static SceneObject Slab(string name, Area area, Color color, float lower = 0, PhysicsMaterial? material = null)
    {
        var size = new Vector3(area.Width, Depth + BlockSlab.Height, area.Depth);
        // The top lies at BlockSlab.Height and the bottom at -Depth, which is -10. Only the mesh
        // is shifted by lower; the collider stays, so people walk at the common height.
        var middle = area.Center with { Y = BlockSlab.Height - size.Y / 2 };
        var slab = new SceneObject(name)
        {
            Layer = Layers.Ground,
            Components =
            {
                new MeshRenderer { mesh = Shapes.Box(size.X, size.Y, size.Z).Moved(middle.X, middle.Y - lower,
                    middle.Z).Tinted(color), isStatic = true, castsShadow = false },
                new BoxCollider { center = middle, size = size, material = material },
            },
        };
        // Ground with a physics material counts as soil; the outer pavement passes none.
        return material is null ? slab : slab.With(new Soil());
    }
}
