/*
 * Builds the deck around the middle of its floor: x runs along the width, z along the depth, and
 * the surface lies at height 0. Build joins the solid platform, the painted floor, the padded
 * walls and the corner balloons under one object. PlayerPlace and Company return separate objects
 * in the same coordinates, which Build does not include. DeckPaint takes the size of its floor and
 * texture from the width and depth here.
 */
using Content.Bystanders;
using Content.Places.AirTracks.Heights;
using Content.TownSquare.Things;
using static Content.Things.Crafting;
using static Content.Things.Placing;
using static Content.TownSquare.SquareScene;

namespace Content.Places.AirTracks.Deck;

/// <summary>The platform in the sky on which everyone arrives. Cars stand ready, and every track begins at its edge.</summary>
static class CarPark
{
    /// <summary>
    /// Wall ends and flags are written as plain numbers that fit these two, such as 32 and 16 for
    /// half of each, so they have to change together.
    /// </summary>
    public const float Width = 64, Depth = 32;

    /// <summary>In metres: how thick the platform is, and the padded wall on its edge.</summary>
    const float Thickness = 2, WallHeight = 0.9f, WallWidth = 0.5f;

    /// <summary>Parts of the edge between the tracks: the two ends.</summary>
    static readonly (Vector2 From, Vector2 To)[] walls =
    [
        (new(-32, 16), new(-21.6f, 16)), (new(-6.4f, 16), new(6.4f, 16)), (new(21.6f, 16), new(32, 16)),
        (new(32, 16), new(32, 7.6f)), (new(32, -7.6f), new(32, -16)), (new(32, -16), new(-32, -16)),
        (new(-32, -16), new(-32, -7.6f)), (new(-32, 7.6f), new(-32, 16)),
    ];

    public static SceneObject Build() => new("Car park")
    {
        Layer = Layers.Ground,
        Components = { new BoxCollider { center = new(0, -Thickness / 2, 0), size = new(Width, Thickness, Depth) } },
        Children =
        {
            Scenery("Platform", Platform()),
            DeckPaint.Floor(),
            walls.Select(wall => Wall(wall.From, wall.To)),
            Lift(-1, -1, Palette.Red), Lift(1, -1, Palette.Blue), Lift(-1, 1, Palette.Violet), Lift(1, 1, Palette.Green),
        },
    };

    /// <summary>Where the hero can get into the cars, and into the truck before them. The line of cars looks along z.</summary>
    public static SceneObject PlayerPlace() => new SceneObject("Player spawn point") { Components = { new SpawnPoint() } }.At(0, 0, 0.4f);

    /// <summary>
    /// The flags at 22.4 and 8.2 stand just beside the wall ends at 21.6 and 7.6, so they flank the
    /// openings and have to move with them.
    /// </summary>
    public static SceneObject Company() => new("Company")
    {
        Children =
        {
            Flags.Flag(Palette.Orange).At(-27, 0, 15.6f), Flags.Flag(Palette.Yellow).At(-22.4f, 0, 15.6f),
            Flags.Flag(Palette.Teal).At(22.4f, 0, 15.6f), Flags.Flag(Palette.Rose).At(27, 0, 15.6f),
            Flags.Flag(Palette.Green).At(31.6f, 0, 8.2f), Flags.Flag(Palette.Green).At(31.6f, 0, -8.2f),
            Flags.Flag(Palette.Violet).At(-31.6f, 0, 8.2f), Flags.Flag(Palette.Violet).At(-31.6f, 0, -8.2f),
            Prop("IceCreamStand").At(-26, 0, -12.5f, yaw: 160), Balloons.Build().At(-25, 1.1f, -12.3f),
            Prop("PicnicTable").At(-20, 0, -13, yaw: 20), Prop("Parasol").At(-30, 0, -9.5f), Prop("Tyres").At(1, 0, 14.2f),
            Prop("Tyres").At(4.5f, 0, 13.8f), Prop("Tyres").At(29.5f, 0, 13.6f), Prop("Tyres").At(-29.5f, 0, 13.4f),
            Prop("Barrel").At(28.6f, 0, 11.6f), Prop("Barrel").At(29.5f, 0, 11.2f), Prop("Windsock").At(30.6f, 0, -14.5f),
            Prop("Cone").At(-22.4f, 0, 12), Prop("Cone").At(-5.6f, 0, 12), Prop("Cone").At(5.6f, 0, 12), Prop("Cone").At(22.4f, 0, 12),
            Onlooker("Woman03").At(-28, 0, -10.8f, yaw: 20), Onlooker("Man04").At(-4.2f, 0, 13.9f, yaw: 20),
            Onlooker("Woman05").At(-3.1f, 0, 14, yaw: -20),
            Onlooker("Man02").At(3.8f, 0, 12, yaw: 160),
            Onlooker("Woman01").At(27.5f, 0, 9.6f, yaw: 200), Onlooker("Man06").At(-25.5f, 0, 12.8f, yaw: -20),
        },
    };

    /// <summary>To be seen from the other end of the deck.</summary>
    static SceneObject Onlooker(string name)
    {
        // The person must carry a hideDistance, as the next step switches it off without a check
        // for null.
        var person = Bystander.Person(name);
        person.Find<hideDistance>()!.Enabled = false;
        return person;
    }

    static Mesh Platform()
    {
        // The slab sits 2 cm lower than the collider, which keeps its top from flickering through
        // the painted floor.
        var parts = new List<Mesh>
        {
            Shapes.Box(Width, Thickness, Depth).Moved(0, -Thickness / 2 - 0.02f, 0).Tinted(Palette.Chalk),
            Shapes.Box(Width + 0.3f, 0.6f, Depth + 0.3f).Moved(0, -1, 0).Tinted(Palette.Orange),
        };
        // Two columns, 23 metres to either side of the middle, fill the height between the cloud
        // sea and the underside at -2, so the clouds must lie lower than that.
        foreach (var x in (ReadOnlySpan<float>)[-0.36f, 0.36f])
            parts.Add(Trunk(Palette.Chalk, 4, -Thickness - CloudSea.Height, 2.4f, 10).Moved(x * Width, CloudSea.Height, 0));
        return Shapes.Combine([.. parts]);
    }

    static SceneObject Wall(Vector2 from, Vector2 to)
    {
        const float Pad = 2;
        var (way, middle) = (to - from, (from + to) / 2);
        // Pads stretch or shrink to fill the wall exactly: 10.4 metres give 5.2, rounded to 5 pads
        // of 2.08 metres. A wall of one metre or less would get none.
        var (length, pads) = (way.Length(), (int)MathF.Round(way.Length() / Pad));
        var parts = new Mesh[pads];
        for (var pad = 0; pad < pads; pad++)
            parts[pad] = Shapes.Block(WallWidth, WallHeight, length / pads, 0.1f).Standing()
                .Moved(0, 0, ((pad + 0.5f) / pads - 0.5f) * length).Tinted(pad % 2 == 0 ? Palette.Red : Palette.Chalk);
        // The pads are lined up along z, so the yaw is measured from z towards x: a wall that runs
        // along positive x is turned by 90 degrees.
        return Solid("Wall", Shapes.Combine(parts), new(WallWidth, WallHeight, length))
            .At(middle.X, 0, middle.Y, MathF.Atan2(way.X, way.Y) * Maths.RadiansToDegrees);
    }

    /// <summary>A balloon on three ropes that helps to carry a corner.</summary>
    static SceneObject Lift(int right, int front, Color color)
    {
        const float Radius = 6, Height = 15;
        var corner = new Vector3(right * Width / 2, 0, front * Depth / 2);
        // Outwards from the deck on both axes: with -1 and -1 the corner is (-32, 0, -16) and the
        // knot (-38, 15, -21).
        var knot = corner + new Vector3(right * 6, Height, front * 5);
        return Flat("Lift", Shapes.Combine(
            HotAirBalloon.Envelope(Radius, color, Palette.Chalk).Moved(knot.X, knot.Y, knot.Z),
            Beam(Palette.Chalk, corner, knot, 0.1f), Beam(Palette.Chalk, corner - new Vector3(right * 5, 0, 0), knot, 0.1f),
            Beam(Palette.Chalk, corner - new Vector3(0, 0, front * 5), knot, 0.1f)));
    }
}
