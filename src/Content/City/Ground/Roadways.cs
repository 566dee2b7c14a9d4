/*
 * Builds the road surface of the city as one scene object. The meshes of streets and crossings
 * have no colliders, so the flat boxes made by Base are what holds people up at height 0. Build
 * takes its streets and crossings from CityLayout and sends each street through Piece, which lays
 * asphalt and gutters, adds the paint and, where the kind of street has one, a raised median.
 */
using Content.City.Plan;
using static Content.Things.Placing;

namespace Content.City.Ground;

/// <summary>The asphalt of all streets. People can walk on it, but would rather not.</summary>
static class Roadways
{
    public static SceneObject Build()
    {
        // The hole has to lie inside the grid. Two boxes span the full width south and north of
        // it, two more fill the sides at its own depth, so the four meet without overlapping.
        var (grid, pond) = (CityLayout.Grid, PondBed.Hole);
        return new("Roadways")
        {
            Layer = Layers.Ground,
            Components =
            {
                new NavigationArea { area = GroundKinds.Road },
                // Under the whole city but the pond.
                Base(grid with { North = pond.South }), Base(grid with { South = pond.North }),
                Base(pond with { West = grid.West, East = pond.West }), Base(pond with { West = pond.East, East = grid.East }),
            },
            Children =
            {
                CityLayout.Streets.Select(Piece),
                CityLayout.Crossings.Select(crossing => Surface("Crossing",
                    new MeshBuilder { Color = GroundColors.Road }.Flat(Area.Around(
                    crossing.Position, crossing.Northward.Roadway + BlockSlab.CornerRadius,
                    crossing.Eastward.Roadway + BlockSlab.CornerRadius), 0))),
            },
        };
    }

    /// <summary>
    /// Two metres thick around a centre at -1, which puts the top at height 0, level with the
    /// asphalt.
    /// </summary>
    static BoxCollider Base(Area ground) =>
        new() { center = ground.Center with { Y = -1 }, size = new(ground.Width, 2, ground.Depth) };

    static SceneObject Piece(StreetPiece street)
    {
        // Crossings reach one corner radius beyond the roadway, so a piece begins and ends that
        // much further in and meets them edge to edge.
        var corner = street.Forward * BlockSlab.CornerRadius;
        var (from, to) = (street.StartKerb + corner, street.EndKerb - corner);
        var asphalt = new MeshBuilder { Color = GroundColors.Road }.Stripe(from, to, street.Kind.Roadway * 2 - 1, 0);
        // Water and dirt run along the kerbs.
        asphalt.Color = GroundColors.Road.Darker(0.12f);
        foreach (var side in new[] { -1, 1 })
        {
            // Roadway is half the width. With 4, the asphalt is 7 wide and ends at 3.5; the
            // gutter, centred on 3.75 and 0.5 wide, fills the rest up to 4.
            var gutter = street.Right * (side * (street.Kind.Roadway - 0.25f));
            asphalt.Stripe(from + gutter, to + gutter, 0.5f, 0);
        }
        var piece = Surface(street.Street.Name, asphalt);
        piece.Children.Add(RoadPaint.Build(street));
        if (street.Kind.Median > 0)
            piece.Children.Add(Median(street.Median));
        return piece;
    }

    static SceneObject Median(Frontage strip)
    {
        // The grass lies 0.01 above the slab so that the two don't flicker, and leaves 0.25 of
        // kerb bare on each side.
        var slab = Shapes.Combine(
            Shapes.Box(strip.Width, BlockSlab.Height, strip.Depth).Standing().Tinted(GroundColors.Kerb),
            Shapes.Plane(strip.Width - 0.5f, strip.Depth - 0.5f).Moved(0, BlockSlab.Height + 0.01f, 0).Tinted(Palette.Grass));
        var median = Solid("Median", slab, new(strip.Width, BlockSlab.Height, strip.Depth));
        median.Layer = Layers.Ground;
        median.Find<MeshRenderer>()!.castsShadow = false;
        median.Transform.SetLocalPose(strip.Point(0, strip.Depth / 2), Maths.Euler(0, strip.Yaw));
        return median.With(SoftGround.Lawn(Area.Around(default, strip.Width / 2 - 0.25f, strip.Depth / 2 - 0.25f)));
    }

    static SceneObject Surface(string name, MeshBuilder builder) => new(name)
    {
        Layer = Layers.Ground,
        Components = { new MeshRenderer { mesh = builder.Build(name), isStatic = true, castsShadow = false } },
    };
}
