/*
 * Builds the roulette wheel: a bowl that stands still and, in a child of its own, the turning disc
 * with its numbers, pocket walls and turret. Pockets sets the order of the numbers and, by its
 * length, the angle of a pocket for mesh, walls and picture alike. The picture is painted flat, as
 * seen from above, and FromAbove gives the disc the matching texture coordinates. Ball makes only
 * the ball; placing and moving it is up to the caller.
 */
using Content.Painting;
using Content.Things;
using RouletteGame;
using static Content.Things.Crafting;

namespace Content.Places.Casino.Gaming;

/// <summary>
/// A bowl of dark wood with a wheel that turns in it. Pocket after pocket follows clockwise, the first one at z.
/// </summary>
static class RouletteWheel
{
    /// <summary>In metres: the bowl, the wheel in it, the ring of its pockets.</summary>
    public const float BowlRadius = 0.46f, Radius = 0.33f, PocketsOuter = 0.265f, PocketsInner = 0.205f;

    /// <summary>Of the floor of the pockets and of the track, above the table.</summary>
    public const float PocketHeight = 0.038f, TrackHeight = 0.11f, TrackRadius = 0.395f;

    /// <summary>
    /// Stands above the meshes and the material that read it, since static fields are set in the
    /// order of the text. The same holds for Profile.
    /// </summary>
    public static readonly int[] Pockets = AmericanWheel.UsualNumbers;

    /// <summary>From the middle to the edge: the cone, the ring of pockets and the numbers around it.</summary>
    public static readonly Vector2[] Profile =
        [new(0, 0.085f), new(0.06f, 0.08f), new(PocketsInner, 0.05f), new(PocketsInner, PocketHeight),
            new(PocketsOuter, PocketHeight), new(PocketsOuter, 0.05f), new(Radius, 0.072f)];

    const int Edge = 768;

    /// <summary>The part with the numbers is called "Wheel".</summary>
    public static SceneObject Build() => new("Roulette wheel")
    {
        Components = { Decor.Polished(bowl), Decor.Gilded(rim) },
        Children =
        {
            new SceneObject("Wheel")
            {
                // Disc and turret hang on the object that the Turntable turns, so numbers and
                // pocket walls stay together. At 15 degrees a second one round takes 24 seconds.
                Components =
                {
                    new MeshRenderer { mesh = disc, material = numbers, castsShadow = false },
                    new MeshRenderer { mesh = turret, material = Decor.Gold, castsShadow = false },
                    new Turntable { degreesPerSecond = 15 },
                },
            },
        },
    };

    public static SceneObject Ball() => new("ball")
    {
        Components = { new MeshRenderer { mesh = Shapes.Sphere(0.011f, 8), material = Palette.Chalk, castsShadow = false } },
    };

    static readonly Mesh bowl = Shapes.Lathe(
        [new(Radius, 0.07f), new(0.4f, 0.1f), new(0.425f, 0.15f), new(BowlRadius, 0.15f), new(BowlRadius + 0.01f, 0.1f),
            new(BowlRadius - 0.04f, 0)], 36)
        .Graded(Decor.Walnut, Palette.DarkWood.Lighter(0.1f));

    static readonly Mesh rim = Shapes.Combine(
        Shapes.Pipe(BowlRadius + 0.004f, BowlRadius - 0.012f, 0.012f, 36).Moved(0, 0.152f, 0),
        Shapes.Block(0.05f, 0.012f, 0.014f, 0.004f).Moved(0.372f, 0.095f, 0).Ring(8));

    static readonly Mesh disc = FromAbove(Shapes.Lathe(Profile, Pockets.Length));

    /// <summary>
    /// The last part is the walls between the pockets. Ring sets one for each pocket, and the turn
    /// by half a pocket, about 4.7 degrees for 38, brings them from the middles of the pockets to
    /// their borders.
    /// </summary>
    static readonly Mesh turret = Shapes.Combine(
        Shapes.Lathe([new(0, 0.2f), new(0.018f, 0.185f), new(0.012f, 0.165f), new(0.03f, 0.14f), new(0.016f, 0.12f),
            new(0.05f, 0.08f)], 12),
        Shapes.Box(0.12f, 0.01f, 0.01f).Moved(0.07f, 0.13f, 0).Ring(4), Shapes.Sphere(0.014f, 6).Moved(0.135f, 0.13f, 0).Ring(4),
        Shapes.Box(0.003f, 0.016f, PocketsOuter - PocketsInner)
            .Moved(0, PocketHeight + 0.006f, (PocketsOuter + PocketsInner) / 2).Ring(Pockets.Length)
            .Turned(yaw: 180f / Pockets.Length));

    static readonly Material numbers = new()
    {
        Name = "Roulette numbers",
        texture = Texture.Painted(Edge, Edge, canvas =>
        {
            // Scale is pixels per metre, 384 / 0.33 or about 1164. The colours begin 1 cm inside
            // the pocket ring, so that the ring's upright inner wall, which is a mere line from
            // above, is coloured too.
            const float Scale = Edge / 2 / Radius, Inner = PocketsInner - 0.01f;
            // Half the width of a pocket's wedge for each metre from the middle. The extra 2
            // percent lets neighbours overlap, so no wood shows between them.
            var slope = MathF.Tan(MathF.PI / Pockets.Length) * 1.02f;
            var (half, foot) = (Radius * slope, Inner * slope);
            canvas.Clear(Decor.Walnut.Lighter(0.06f).ToPaint());
            for (var i = 0; i < Pockets.Length; i++)
            {
                // Each pocket is turned from the same start; without Save and Restore the shifts
                // and angles would add up.
                canvas.Save();
                canvas.Translate(Edge / 2, Edge / 2);
                canvas.RotateDegrees(i * 360f / Pockets.Length);
                // The brush covers a strip from the wheel's middle to the upper edge, with x =
                // half on its axis. Pocket 0 thus points to the top of the picture, which
                // FromAbove lays towards z.
                using (var brush = new Brush(canvas, -half * Scale, -Radius * Scale, half * 2 * Scale, Radius * Scale,
                    new(half * 2, Radius)))
                    brush.Shape(Shade(Pockets[i]),
                            new(half - foot, Inner), new(0, Radius), new(half * 2, Radius), new(half + foot, Inner))
                        .Text(BetField.Label(Pockets[i]), half, PocketsOuter + 0.018f, 0.026f, Palette.Chalk);
                canvas.Restore();
            }
        }),
    };

    /// <summary>
    /// The zeros are sorted out first, since IsRed alone would leave them black.
    /// </summary>
    static Color Shade(int number) =>
        number <= 0 ? Palette.Green.Darker(0.25f) : RouletteBets.IsRed(number) ? Palette.Red.Darker(0.12f) : Palette.Ink;

    /// <summary>The picture is laid on like a cloth.</summary>
    static Mesh FromAbove(Mesh mesh) => new(mesh.Positions, mesh.Indices)
    {
        Normals = mesh.Normals,
        Uvs = Array.ConvertAll(mesh.Positions, at => new Vector2(0.5f + at.X / Radius / 2, 0.5f - at.Z / Radius / 2)),
    };
}
