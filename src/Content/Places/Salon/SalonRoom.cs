/*
 * Builds the shell of the shop around the origin, with the floor's surface at y 0 and the shop
 * front left open at -z. Its measures and its two materials are used by the other parts of the
 * salon, which derive their positions from them. Wall makes a wall facing -z, and Build turns it
 * for the sides, so all three look inwards. Behind them Backdrop puts up dark screens.
 */
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Places.Salon;

/// <summary>Floor, ceiling and the three closed walls.</summary>
static class SalonRoom
{
    /// <summary>
    /// Keep Width and Depth whole numbers: the floor is laid in tiles of 1 and the wall's stripes
    /// repeat every 1, so a fraction would leave tiles sticking out or a wall not quite covered.
    /// </summary>
    public const float Width = 16, Depth = 13, Height = 4.3f;

    /// <summary>Tiles and leather that are wiped every evening.</summary>
    public static readonly Material Polished = new() { Name = "Polished", gloss = 0.35f };

    /// <summary>Painted walls and ceilings: never quite dark, even where neither sun nor lamps reach them.</summary>
    public static readonly Material Bright = new() { Name = "Bright paint", glow = 0.5f };

    /// <summary>
    /// Panel is the height of the rose panelling, above which the stripes begin; Thick is how far
    /// the wall reaches back from its face.
    /// </summary>
    const float Panel = 1.15f, Thick = 0.4f;

    public static SceneObject Build() => new("Room")
    {
        Layer = Layers.Ground,
        Components = { new NavigationSurface() },
        Children =
        {
            new SceneObject("Floor")
            {
                Layer = Layers.Ground,
                Components =
                {
                    new MeshRenderer { mesh = Checkers(), material = Polished, isStatic = true, castsShadow = false },
                    new BoxCollider { center = new(0, -0.5f, 0), size = new(Width, 1, Depth) },
                },
            },
            Wall(Width).At(0, 0, Depth / 2), Wall(Depth).At(-Width / 2, 0, 0, yaw: -90), Wall(Depth).At(Width / 2, 0, 0, yaw: 90),
            Roof().At(0, Height, 0),
            Backdrop(),
        },
    };

    static Mesh Checkers()
    {
        const float Tile = 1;
        var builder = new MeshBuilder();
        for (var x = 0; x < Width / Tile; x++)
            for (var z = 0; z < Depth / Tile; z++)
            {
                builder.Color = (x + z) % 2 == 0 ? Palette.Chalk : Color.Lerp(Palette.Teal, Palette.Mint, 0.45f);
                // The near left corner of the tile, counted from the corner of the room: tile (0,
                // 0) starts at (-8, -6.5) and tile (15, 12) ends at (8, 6.5).
                var (left, front) = (x * Tile - Width / 2, z * Tile - Depth / 2);
                builder.Quad(new(left, 0, front), new(left, 0, front + Tile), new(left + Tile, 0, front + Tile),
                    new(left + Tile, 0, front));
            }
        return builder.Build("Checkers");
    }

    /// <summary>Its face stands at z 0 and looks towards -z.</summary>
    static SceneObject Wall(float length)
    {
        const float Plank = 0.5f;
        var stripe = Shapes.Combine(
            Box(Palette.Chalk, Plank, Height - Panel, Thick, 0, Panel, Thick / 2),
            Box(Palette.Butter.Lighter(0.35f), Plank, Height - Panel, Thick, Plank, Panel, Thick / 2));
        // For a length of 16 there are 16 pairs of planks, the first centred at (0.5 - 16) / 2 =
        // -7.75, so that they run from -8 to 8. Panelling and mouldings stand out a little towards
        // -z, in front of the stripes' face at 0.
        return Solid("Wall", Shapes.Combine(
            stripe.Row((int)(length / Plank / 2), Plank * 2).Moved((Plank - length) / 2, 0, 0),
            Box(Palette.Rose, length, Panel, 0.04f, 0, 0, -0.02f),
            Box(Palette.Chalk, length, 0.09f, 0.06f, 0, Panel, -0.03f),
            Box(Palette.Chalk, length, 0.16f, 0.08f, 0, 0, -0.04f),
            Box(Palette.Chalk, length, 0.18f, 0.16f, 0, Height - 0.18f, -0.08f)), new(length, Height, 0.08f))
            .Coated(Bright).Unshading();
    }

    /// <summary>Whoever stands with his back to a wall is seen from behind it, where else the sky would show.</summary>
    static SceneObject Backdrop()
    {
        const float Behind = 4, Tall = 30;
        // The back screen stands at z 10.5. The side screens are 17 long and centred at z 2, so
        // they end at -6.5, level with the shop front, and leave the view of the street open.
        var (end, length) = (Depth / 2 + Behind, Depth + Behind);
        var side = Box(Palette.Ink, 0.1f, Tall, length, 0, -Tall / 2, end - length / 2);
        return new("Backdrop")
        {
            Components =
            {
                new MeshRenderer
                {
                    mesh = Shapes.Combine(Box(Palette.Ink, Width + Behind * 2, Tall, 0.1f, 0, -Tall / 2, end),
                        side.Moved(-Width / 2 - Behind, 0, 0), side.Moved(Width / 2 + Behind, 0, 0)),
                    material = Bright, isStatic = true, castsShadow = false,
                },
            },
        };
    }

    /// <summary>
    /// Half a unit wider than the room on every side, which covers the tops of the walls with their
    /// thickness of 0.4.
    /// </summary>
    static SceneObject Roof() =>
        Solid("Ceiling", Ceiling(), new(Width + 1, 0.4f, Depth + 1)).Coated(Bright).Unshading();

    /// <summary>
    /// The slab starts at height 0 and the two rose strips hang 0.1 below it, so the roof placed at
    /// Height leaves the room its full height between them.
    /// </summary>
    static Mesh Ceiling() => Shapes.Combine(
        Box(Palette.Chalk, Width + 1, 0.3f, Depth + 1), Box(Palette.Rose.Lighter(0.3f), 0.14f, 0.1f, Depth, -5, -0.1f),
        Box(Palette.Rose.Lighter(0.3f), 0.14f, 0.1f, Depth, 5, -0.1f));
}
