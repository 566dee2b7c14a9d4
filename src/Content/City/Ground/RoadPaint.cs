/*
 * Paints one piece of street: a zebra and a stop line at both ends, a dashed middle line where
 * there is no median, parking bays on avenues, and dark drains and lids. The Add methods all write
 * into one MeshBuilder in the coordinates of the street, and Stripes turns the result into a
 * single object that is drawn up to SeenFrom. ZebraGround adds what the paint alone can't do: it
 * lets people walk across the road there.
 */
using Content.City.Plan;

namespace Content.City.Ground;

/// <summary>What is painted on a street, and the covers in it.</summary>
static class RoadPaint
{
    /// <summary>From the crossing street's kerb to the stripes, their length, and from them to the stop line.</summary>
    const float ZebraGap = 1.6f, ZebraLength = 3.4f, StopGap = 1;

    /// <summary>In metres. From farther away the stripes are thinner than a pixel.</summary>
    const float SeenFrom = 600;

    const float DashLength = 3, DashStep = 6, LineWidth = 0.15f, ParkingWidth = 2.7f, ParkingLength = 7;

    /// <summary>
    /// One instance serves the paint of all streets, so a change to it shows on each of them.
    /// </summary>
    static readonly Material paint = new() { Name = "Road paint", decal = true };

    public static SceneObject Build(StreetPiece street)
    {
        var builder = new MeshBuilder { Color = GroundColors.Paint };
        AddZebra(builder, street, street.StartKerb, street.Forward);
        AddZebra(builder, street, street.EndKerb, -street.Forward);
        if (street.Kind.Median == 0)
            AddMiddleLine(builder, street);
        if (street.Kind == StreetKind.Avenue)
            AddParking(builder, street);
        // Has to come last, as it turns the builder's colour to slate and leaves it so.
        AddCovers(builder, street);
        return new("Paint")
        {
            Layer = Layers.Ground,
            Children = { Stripes(street, builder.Build("Paint")), ZebraGround(street, street.StartKerb, street.Forward),
                ZebraGround(street, street.EndKerb, -street.Forward) },
        };
    }

    static SceneObject Stripes(StreetPiece street, Mesh mesh)
    {
        // The mesh moves back by the middle and the object forward by it, so the paint stays where
        // it was built while its object stands halfway along the street.
        var middle = (street.Start + street.End) / 2;
        var stripes = new MeshRenderer
        {
            mesh = mesh.Moved(-middle.X, -middle.Y, -middle.Z), material = paint, isStatic = true, castsShadow = false,
        };
        return new("Paint")
        {
            Layer = Layers.Ground,
            Transform = { LocalPosition = middle },
            Components = { stripes, new LodGroup { levels = [new() { until = SeenFrom, renderers = [stripes] }] } },
        };
    }

    /// <summary>Stripes, and the line before which cars stop on the lane that leads to the crossing.</summary>
    static void AddZebra(MeshBuilder builder, StreetPiece street, Vector3 kerb, Vector3 inwards)
    {
        // Roadway is half the width of the road, from its middle to the kerb. Counted from the
        // crossing street's kerb, the stripes run from 1.6 to 5 m and the stop line is centred at
        // 6 m.
        var (kind, zebra) = (street.Kind, kerb + inwards * ZebraGap);
        for (var x = 0.75f - kind.Roadway; x < kind.Roadway; x += 1.2f)
            builder.Stripe(zebra + street.Right * x, zebra + street.Right * x + inwards * ZebraLength, 0.6f, 0);
        // Right as seen by a driver who nears the crossing, against inwards: if inwards is north,
        // he heads south and his right is west. The line thus covers only his half of the road.
        var (stop, right) = (zebra + inwards * (ZebraLength + StopGap), new Vector3(-inwards.Z, 0, inwards.X));
        builder.Stripe(stop + right * kind.Median, stop + right * (kind.Roadway - 0.5f), 0.4f, 0);
    }

    static void AddMiddleLine(MeshBuilder builder, StreetPiece street)
    {
        var length = Vector3.Distance(street.Start, street.End);
        // The last dash is cut at the end of the street: on 20 m, the one that begins at 18 is
        // only 2 m long.
        for (var at = 0f; at < length; at += DashStep)
            builder.Stripe(street.Start + street.Forward * at, street.Start + street.Forward * MathF.Min(at + DashLength, length),
                LineWidth, 0);
    }

    static void AddParking(MeshBuilder builder, StreetPiece street)
    {
        var (middle, inner) = ((street.Start + street.End) / 2, street.Kind.Roadway - ParkingWidth);
        // Keeps at least 3 m free at each end. A street of 100 m gets 13 places, which take 91 m
        // around its middle and leave 4.5 m on either side.
        var places = (int)((Vector3.Distance(street.Start, street.End) - 6) / ParkingLength);
        foreach (var side in new[] { -1, 1 })
        {
            var edge = middle + street.Right * (side * inner);
            var half = street.Forward * (places * ParkingLength / 2);
            builder.Stripe(edge - half, edge + half, LineWidth, 0);
            // One line more than there are places, as each place needs one at both ends.
            for (var place = 0; place <= places; place++)
            {
                var line = edge - half + street.Forward * (place * ParkingLength);
                builder.Stripe(line, line + street.Right * (side * ParkingWidth), LineWidth, 0);
            }
        }
    }

    /// <summary>Drains in the gutter, round lids in the lanes.</summary>
    static void AddCovers(MeshBuilder builder, StreetPiece street)
    {
        // Seeded by where the street starts, so its covers stay put from build to build. Another
        // draw in the loop, or a different order, would move those that follow.
        var random = new Random(CityLayout.Seed(street.Start));
        builder.Color = Palette.Slate;
        // The gaps are 18 to 29 m, as Next(12) ends at 11.
        for (var at = 8f; at < Vector3.Distance(street.Start, street.End); at += 18 + random.Next(12))
        {
            var (place, side) = (street.Start + street.Forward * at, random.Next(2) * 2 - 1);
            var drain = place + street.Right * (side * (street.Kind.Roadway - 0.35f));
            builder.Stripe(drain, drain + street.Forward * 0.8f, 0.4f, 0);
            if (random.Next(2) == 0)
                builder.Add(Shapes.Cylinder(0.4f, 0.01f, 8),
                    Matrix4x4.CreateTranslation(place + street.Right * (side * street.Kind.Lane)));
        }
    }

    static SceneObject ZebraGround(StreetPiece street, Vector3 kerb, Vector3 inwards) => new("Zebra")
    {
        Components =
        {
            new NavigationAreaBox
            {
                // The size adds up absolute directions, as inwards is negative at one of the two
                // ends and a box needs positive sides. This fits streets that run along an axis.
                // Across the road the box reaches half a metre past each kerb, so that it meets
                // the pavements.
                area = NavigationAreas.Walkable,
                center = kerb + inwards * (ZebraGap + ZebraLength / 2),
                size = new Vector3(0, 2, 0) + Vector3.Abs(inwards) * ZebraLength
                    + Vector3.Abs(street.Right) * (street.Kind.Roadway * 2 + 1),
            },
        },
    };
}
