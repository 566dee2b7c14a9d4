/*
 * Builds the blackjack table from felt, wooden body, gilded trim and the things on top. The three
 * large meshes are made once in static fields and shared, while Build makes new objects, shoe,
 * tray and discards at each call. The half circles come from On, which gives points around the
 * middle of the dealer's side; Cloth joins them to a fan, Rim to an extruded outline.
 */
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Places.Casino.Gaming;

/// <summary>Half round; the players sit on the side of -z, the dealer stands on the other.</summary>
static class BlackJackTable
{
    public const float Height = 0.9f;

    public static readonly Vector3 ShoePlace = new(0.87f, Height, 0.27f);

    const float Radius = BlackJackCloth.Radius, DealerSide = BlackJackCloth.DealerSide;
    const int Sides = 24;

    public static SceneObject Build() => new("Blackjack table")
    {
        Components =
        {
            new MeshRenderer { mesh = cloth, material = BlackJackCloth.Material, isStatic = true, castsShadow = false },
            Decor.Polished(body), Decor.Gilded(trim),
            new BoxCollider { center = new(0, Height / 2, -0.05f), size = new(Radius * 1.9f, Height, Radius) },
        },
        Children = { Shoe().At(ShoePlace, yaw: 18), ChipTray().At(0, Height, 0.3f),
            Discards().At(-0.87f, Height, 0.3f, yaw: -15) },
    };

    /// <summary>Holds the cards that are dealt next. They come out towards -z.</summary>
    static SceneObject Shoe() => new("Shoe")
    {
        Components =
        {
            Decor.Polished(Shapes.Combine(
                Shapes.Extrusion([new(-0.15f, 0), new(-0.15f, 0.05f), new(-0.09f, 0.1f), new(0.13f, 0.13f), new(0.15f, 0)], 0.12f)
                    .Turned(yaw: -90).Tinted(Palette.Ink),
                Box(Palette.Chalk, 0.082f, 0.02f, 0.03f, 0, 0.012f, -0.155f))),
            Decor.Gilded(Box(Color.White, 0.128f, 0.012f, 0.3f)),
        },
    };

    static SceneObject Discards() => new("Discards")
    {
        Components = { Decor.Polished(Shapes.Combine(Box(Palette.Ink, 0.1f, 0.008f, 0.133f),
            Box(Decor.Wine, Cards.Width, 0.02f, Cards.Length, 0, 0.008f))) },
    };

    static SceneObject ChipTray()
    {
        var rows = new List<Mesh> { Box(Palette.Ink, 0.5f, 0.022f, 0.14f) };
        // Nine rows centred on the tray, from -0.22 to 0.22. The step of 5.5 cm is just over a
        // chip's width of 5.2, so they do not touch. With six kinds, the last three rows repeat
        // the first three colours.
        for (var row = 0; row < 9; row++)
            rows.Add(Shapes.Cylinder(Chips.Radius, 0.12f, 8).Turned(pitch: 90).Moved(row * 0.055f - 0.22f, 0.024f, 0)
                .Tinted(Chips.All[row % Chips.All.Length].Color));
        return new("Chip tray") { Components = { Decor.Polished(Shapes.Combine([.. rows])) } };
    }

    static readonly Mesh cloth = Cloth();

    /// <summary>
    /// The rail spans 0.86 to 0.95 m, so it stands 5 cm above the felt, and its inner radius leaves
    /// the felt open. The walnut frame spans 0.73 to 0.88, and the post ends where the frame
    /// begins.
    /// </summary>
    static readonly Mesh body = Shapes.Combine(
        Rim(Radius + 0.14f, 0.09f, Height - 0.04f, Decor.Wine.Lighter(0.05f), Radius),
        Rim(Radius, 0.15f, Height - 0.17f, Decor.Walnut, 0),
        Post(Decor.Walnut.Darker(0.2f), 0.34f, Height - 0.17f, sides: 10, top: 0.26f),
        Post(Decor.Walnut.Darker(0.3f), 0.5f, 0.06f, sides: 12));

    static readonly Mesh trim = Shapes.Combine(
        Rim(Radius + 0.04f, 0.03f, Height - 0.19f, Color.White, 0), Post(Color.White, 0.36f, 0.05f, 0, 0.06f, sides: 10),
        Box(Color.White, Radius * 2 + 0.28f, 0.06f, 0.05f, 0, Height - 0.03f, DealerSide + 0.02f));

    static Mesh Cloth()
    {
        var builder = new MeshBuilder();
        // The texture runs from 0 to 1 across the table, and from 0 at the dealer's straight side
        // to 1 at the far curve, matching how BlackJackCloth paints it.
        int Vertex(Vector2 at) => builder.Vertex(new(at.X, Height, DealerSide + at.Y), Vector3.UnitY,
            new(0.5f + at.X / Radius / 2, -at.Y / Radius));
        var middle = Vertex(Vector2.Zero);
        for (var side = 0; side <= Sides; side++)
        {
            Vertex(On(side, Radius));
            // Counts on vertices being numbered as they are added, the middle first: side 1 joins
            // the middle with the two after it. Side 0 has no neighbour yet.
            if (side > 0)
                builder.Face(middle, middle + side, middle + side + 1);
        }
        return builder.Build("Blackjack cloth");
    }

    /// <summary>A half ring or a half disc.</summary>
    static Mesh Rim(float radius, float height, float y, Color color, float innerRadius)
    {
        var outline = new List<Vector2>();
        for (var side = 0; side <= Sides; side++)
            outline.Add(On(side, radius));
        // The inner arc runs backwards so that the outline closes as a ring. With radius 0 it is
        // skipped, and the straight side closes a half disc.
        for (var side = Sides; side >= 0 && innerRadius > 0; side--)
            outline.Add(On(side, innerRadius));
        // The extrusion is centred on its depth, so lifting it by half its height makes y the
        // lower edge.
        return Shapes.Extrusion([.. outline], height).Turned(pitch: 90).Moved(0, y + height / 2, DealerSide).Tinted(color);
    }

    /// <summary>From the player's right to his left, so that outlines run clockwise.</summary>
    static Vector2 On(int side, float radius)
    {
        var (sin, cos) = MathF.SinCos(side * MathF.PI / Sides);
        return new(cos * radius, -sin * radius);
    }
}
