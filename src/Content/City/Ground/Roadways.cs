using App.Traffic;
using Content.City.Plan;
using static Content.Yard.Placing;

namespace Content.City.Ground;

/// <summary>The asphalt of all streets and what is painted on it.</summary>
static class Roadways
{
    /// <summary>Between the crossing street's kerb and the stripes, and how far these reach, in metres.</summary>
    const float ZebraGap = 1.6f, ZebraLength = 3.4f;

    static readonly Material paint = new() { Name = "Road paint", color = GroundColors.Paint, decal = true };

    public static SceneObject Build()
    {
        var roads = new SceneObject("Roadways")
        {
            Layer = Layers.Ground,
            Components = { new NavigationArea { area = GroundKinds.Road } },
        };
        var grid = CityLayout.Grid;
        roads.Components.Add(new BoxCollider { center = grid.Center with { Y = -1 }, size = new(grid.Width, 2, grid.Depth) });
        foreach (var street in CityLayout.Streets)
            roads.Children.Add(Piece(street));
        foreach (var crossing in CityLayout.Crossings)
            roads.Children.Add(Seen($"Crossing {crossing.Column} {crossing.Row}", new MeshBuilder { Color = GroundColors.Road }.Flat(
                Around(crossing.Position, crossing.Northward.Roadway + BlockSlab.CornerRadius, crossing.Eastward.Roadway + BlockSlab.CornerRadius), 0), Color.White));
        return roads;
    }

    static SceneObject Piece(StreetPiece street)
    {
        var (from, to) = (Kerb(street, street.From, 1), Kerb(street, street.To, -1));
        var piece = Seen(street.Street.Name, new MeshBuilder { Color = GroundColors.Road }.Stripe(
            from + street.Forward * BlockSlab.CornerRadius, to - street.Forward * BlockSlab.CornerRadius, street.Kind.Roadway * 2, 0), Color.White);
        piece.Children.Add(Seen("Paint", Markings(street, from, to), paint));
        if (street.Kind.Median > 0)
            piece.Children.Add(Median(street));
        foreach (var (kerb, inwards) in new[] { (from, street.Forward), (to, -street.Forward) })
            piece.Children.Add(ZebraGround(street, kerb + inwards * (ZebraGap + ZebraLength / 2)));
        return piece;
    }

    static MeshBuilder Markings(StreetPiece street, Vector3 from, Vector3 to)
    {
        var (builder, forward, right, kind) = (new MeshBuilder(), street.Forward, street.Right, street.Kind);
        foreach (var (kerb, inwards, side) in new[] { (from, forward, -1), (to, -forward, 1) })
        {
            var zebra = kerb + inwards * ZebraGap;
            for (var x = 0.75f - kind.Roadway; x < kind.Roadway; x += 1.2f)
                builder.Stripe(zebra + right * x, zebra + right * x + inwards * ZebraLength, 0.6f, 0);
            // Cars stop on the lane that leads to the crossing.
            var stop = zebra + inwards * (ZebraLength + 1);
            builder.Stripe(stop + right * (side * kind.Median), stop + right * (side * (kind.Roadway - 0.3f)), 0.4f, 0);
        }
        var (start, length) = (from + forward * 7, Vector3.Distance(from, to) - 14);
        if (kind.Median == 0)
            for (var at = 0f; at < length - 2; at += 6)
                builder.Stripe(start + forward * at, start + forward * (at + 3), 0.15f, 0);
        return builder;
    }

    static SceneObject Median(StreetPiece street)
    {
        var strip = street.Median;
        var slab = Shapes.Combine(
            Shapes.Box(strip.Width, BlockSlab.Height, strip.Depth).Standing().Tinted(GroundColors.Kerb),
            Shapes.Plane(strip.Width - 0.5f, strip.Depth - 0.5f).Moved(0, BlockSlab.Height + 0.01f, 0).Tinted(Palette.Grass));
        var median = Solid("Median", slab, new(strip.Width, BlockSlab.Height, strip.Depth));
        median.Layer = Layers.Ground;
        median.Transform.SetLocalPose(strip.Point(0, strip.Depth / 2), Maths.Euler(0, strip.Yaw));
        return median;
    }

    static SceneObject ZebraGround(StreetPiece street, Vector3 middle) => new("Zebra")
    {
        Components =
        {
            new NavigationAreaBox
            {
                center = middle, area = NavigationAreas.Walkable,
                size = new Vector3(0, 2, 0) + Vector3.Abs(street.Forward) * ZebraLength + Vector3.Abs(street.Right) * (street.Kind.Roadway * 2 + 1),
            },
        },
    };

    static Vector3 Kerb(StreetPiece street, Crossing crossing, float way) =>
        crossing.Position + street.Forward * (way * (street.RunsNorth ? crossing.Eastward : crossing.Northward).Roadway);

    static Area Around(Vector3 middle, float x, float z) => new(middle.X - x, middle.Z - z, middle.X + x, middle.Z + z);

    static SceneObject Seen(string name, MeshBuilder builder, Material material) => new(name)
    {
        Layer = Layers.Ground,
        Components = { new MeshRenderer { mesh = builder.Build(name), material = material, isStatic = true, castsShadow = false } },
    };
}
