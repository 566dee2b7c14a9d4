/*
 * Paints the posters, each by one method that draws on a brush measuring 8 by 4 metres, with x to
 * the right, y upwards and 0 in the lower left corner. Callers reach them by number through All,
 * and Picture turns one into a texture of its own. Later strokes cover earlier ones, so each
 * method goes from the background to the lettering. Nothing here is random: patterns that look
 * scattered come from remainders, so a poster looks the same each time it is painted.
 */
using Content.Painting;

namespace Content.City.Buildings.Fronts;

/// <summary>What the shops and makers of the bay have to say: posters for streets, roofs and fire walls, 8 by 4 metres.</summary>
static class Advertisements
{
    /// <summary>
    /// The place in this list is the poster's number, so a new order changes what a given number
    /// shows. Valid numbers run from 0 to Length - 1; others throw when the poster is looked up.
    /// </summary>
    public static readonly Action<Brush>[] All =
        [Soda, Casino, Wings, Noodles, Sale, Radio, Soap, Holiday, Haircut, Club, Fights, Decks];

    /// <summary>One by itself, for a screen.</summary>
    public static Texture Picture(int number) => Texture.Painted(1024, 512, canvas =>
    {
        // 1024 pixels for 8 m and 512 for 4 m are both 128 to the metre, so discs stay round.
        using var brush = new Brush(canvas, 0, 0, 1024, 512, new(8, 4));
        All[number](brush);
    });

    /// <summary>
    /// Three discs, each 0.16 m smaller than the last, leave a ring of chalk and one of orange. The
    /// two bars cross in their centre at (6.35, 2) and are 2.24 m long, just enough to run into the
    /// orange ring at 1.08 m.
    /// </summary>
    static void Soda(Brush brush) => brush.Shaded(0, 0, 8, 4, Palette.Orange, Palette.Yellow)
        .Disc(6.35f, 2, 1.4f, Palette.Chalk).Disc(6.35f, 2, 1.24f, Palette.Orange).Disc(6.35f, 2, 1.08f, Palette.Yellow)
        .Box(6.27f, 0.88f, 0.16f, 2.24f, Palette.Orange)
        .Box(5.23f, 1.92f, 2.24f, 0.16f, Palette.Orange).Text("FROOZ", 2.55f, 1.85f, 0.88f, Palette.Chalk, 0.2f)
        .Text("orange all day", 2.55f, 1, 0.4f, Palette.Brick);

    static void Casino(Brush brush)
    {
        brush.Shaded(0, 0, 8, 4, Palette.Violet.Darker(0.5f), Palette.Violet);
        // The rays stand 1.3 m apart at the top and 1.1 m at the bottom, so they fan out upwards.
        for (var ray = 0; ray < 7; ray++)
            brush.Shape(Palette.Teal.Lighter(0.2f) with { A = 0.35f }, new(ray * 1.3f, 4), new(ray * 1.3f + 0.6f, 4),
                new(ray * 1.1f + 0.8f, 0), new(ray * 1.1f + 0.5f, 0));
        brush.Text("AURORA", 4, 2, 1.05f, Palette.Yellow).Text("luck lives by the sea", 4, 0.95f, 0.42f, Palette.Chalk);
    }

    static void Wings(Brush brush) => brush.Shaded(0, 0, 8, 4, Palette.Haze, Palette.Blue)
        .Oval(1.6f, 0.5f, 2, 0.5f, Palette.Chalk).Oval(6.4f, 0.3f, 2.2f, 0.6f, Palette.Chalk)
        .Shape(Palette.Red, new(4.6f, 2.2f), new(7.4f, 2.75f), new(7.5f, 2.95f), new(4.4f, 2.6f), new(4, 3.1f), new(3.8f, 3.1f),
            new(4, 2.4f))
        .Shape(Palette.Chalk, new(5.4f, 2.55f), new(6.2f, 2.65f), new(5.3f, 1.5f), new(4.9f, 1.5f))
        .Text("Swift Wings", 2.45f, 1.3f, 0.5f, Palette.Chalk, 0.2f);

    static void Noodles(Brush brush)
    {
        brush.Fill(Palette.Red).Disc(6.1f, 2, 1.5f, Palette.Yellow);
        // Each oval is smaller than the one before and painted over it, from 1.2 m down to 0.25 m
        // in half width, which leaves rings in two colours.
        for (var noodle = 0; noodle < 6; noodle++)
            brush.Oval(6.1f, 2.1f + noodle % 2 * 0.1f, 1.2f - noodle * 0.19f, 0.5f - noodle * 0.06f,
                noodle % 2 == 0 ? Palette.Butter : Palette.Orange);
        // The bowl comes after the noodles and hides what lies below its rim at 1.95 m.
        brush.Shape(Palette.Chalk, new(4.7f, 1.95f), new(7.5f, 1.95f), new(6.9f, 0.8f), new(5.3f, 0.8f))
            .Text("HOT", 2.4f, 2.25f, 0.85f, Palette.Chalk).Text("NOODLES", 2.4f, 1.25f, 0.58f, Palette.Yellow);
    }

    static void Sale(Brush brush) => brush.Fill(Palette.Rose.Lighter(0.25f)).Disc(1, 3.4f, 1.6f, Palette.Chalk)
        .Disc(7.4f, 0.4f, 1.9f, Palette.Violet.Lighter(0.3f))
        .Text("VELVET LANE", 4, 2.1f, 0.75f, Palette.Violet.Darker(0.3f))
        .Text("the summer is long", 4, 1.1f, 0.42f, Palette.Brick);

    static void Radio(Brush brush)
    {
        brush.Fill(Palette.Teal.Darker(0.45f));
        // The remainder makes the bars jump: 0, 7, 3, 10, 6, 2, 9, 5, 1, 8, 4 and then again from
        // 0, for heights between 0.4 and 1.4 m.
        for (var bar = 0; bar < 24; bar++)
            brush.Box(0.3f + bar * 0.31f, 0.3f, 0.2f, 0.4f + bar * 7 % 11 * 0.1f,
                bar % 3 == 0 ? Palette.Yellow : Palette.Teal.Lighter(0.2f));
        brush.Text("WAVE 88", 4, 2.2f, 1.05f, Palette.Chalk, 0.15f);
    }

    static void Soap(Brush brush)
    {
        brush.Shaded(0, 0, 8, 4, Palette.Mint, Palette.Chalk);
        // The heights run through 0, 5, 3, 1, 6, 4, 2 half metres above 0.5 m and repeat after
        // seven bubbles, the sizes after four. The small disc up and to the left is the glint.
        for (var bubble = 0; bubble < 12; bubble++)
            brush.Disc(bubble * 0.75f, 0.5f + bubble * 5 % 7 * 0.5f, 0.2f + bubble % 4 * 0.12f, Palette.Haze with { A = 0.6f })
                .Disc(bubble * 0.75f - 0.08f, 0.6f + bubble * 5 % 7 * 0.5f, 0.07f, Palette.Chalk);
        brush.Text("Glimmer", 4, 1.8f, 1, Palette.Blue.Darker(0.2f), 0.2f).Text("soap for heroes", 4, 0.9f, 0.42f, Palette.Teal);
    }

    /// <summary>
    /// The sun reaches down to 0.7 m, but the sea is painted over it up to 1.35 m, so it seems to
    /// sink. Sky and sea overlap by 0.05 m and leave no gap.
    /// </summary>
    static void Holiday(Brush brush) =>
        brush.Shaded(0, 1.3f, 8, 2.7f, Palette.Yellow, Palette.Terracotta).Disc(6.3f, 1.6f, 0.9f, Palette.Butter)
            .Box(0, 0, 8, 1.35f, Palette.Sea)
            .Box(5.6f, 1, 1.4f, 0.08f, Palette.Butter).Box(5.8f, 0.7f, 1, 0.08f, Palette.Butter)
            .Text("SLOW DOWN", 2.8f, 2.35f, 0.53f, Palette.Chalk).Text("take the coast road", 2.8f, 0.5f, 0.37f, Palette.Chalk);

    /// <summary>
    /// The remainder by 3 gives a curl's column and the whole division its row: three curls at 1.2
    /// m and two above them at 2.7 m. The smaller discs inside shift up and to the right.
    /// </summary>
    static void Haircut(Brush brush)
    {
        brush.Shaded(0, 0, 8, 4, Palette.Rose, Palette.Butter);
        // Locks that roll up towards the right.
        for (var curl = 0; curl < 5; curl++)
            brush.Disc(5.1f + curl % 3 * 1.05f, 1.2f + curl / 3 * 1.5f, 0.85f, Palette.Terracotta.Darker(curl * 0.06f))
                .Disc(5.2f + curl % 3 * 1.05f, 1.3f + curl / 3 * 1.5f, 0.55f, Palette.Peach)
                .Disc(5.28f + curl % 3 * 1.05f, 1.36f + curl / 3 * 1.5f, 0.28f, Palette.Brick);
        brush.Text("CURL UP", 2.2f, 2.05f, 0.62f, Palette.Violet.Darker(0.3f), 0.1f)
            .Text("hair with a plot", 2.2f, 1.3f, 0.37f, Palette.Brick);
    }

    static void Club(Brush brush)
    {
        brush.Shaded(0, 0, 8, 4, Palette.Ink, Palette.Violet.Darker(0.35f));
        Color[] beams = [Palette.Teal, Palette.Rose, Palette.Yellow, Palette.Blue, Palette.Violet];
        // The beams start in one point and land 1.9 m apart. They are half transparent, so their
        // colours mix where they cross.
        for (var beam = 0; beam < beams.Length; beam++)
            brush.Shape(beams[beam] with { A = 0.5f }, new(6.9f, 3.1f), new(beam * 1.9f - 0.6f, 0), new(beam * 1.9f + 0.5f, 0));
        // Painted after the beams, so that the ball hides the point where they meet.
        brush.Disc(6.9f, 3, 0.7f, Palette.Steel).Disc(6.7f, 3.2f, 0.22f, Palette.Chalk).Box(6.88f, 3.6f, 0.04f, 0.4f, Palette.Steel)
            .Text("METEOR", 3.1f, 1.95f, 0.9f, Palette.Chalk, 0.15f).Text("nobody sits down", 3.1f, 1.1f, 0.42f, Palette.Yellow);
    }

    static void Fights(Brush brush)
    {
        // The right edge of the red field slants from 3.3 m at the top to 4.7 m at the bottom.
        brush.Fill(Palette.Ink).Shape(Palette.Red, new(0, 0), new(0, 4), new(3.3f, 4), new(4.7f, 0));
        for (var rope = 0; rope < 3; rope++)
            brush.Box(0, 0.45f + rope * 0.4f, 8, 0.09f, rope == 1 ? Palette.Chalk : Palette.Yellow);
        brush.Text("RING HALL", 4, 2.35f, 0.95f, Palette.Chalk, 0.15f).Text("two go in", 4, 1.72f, 0.36f, Palette.Yellow);
    }

    static void Decks(Brush brush)
    {
        // The corners of the concrete shape follow a curve that gets steeper to the right. Both
        // wheels sit 0.28 m below the slanting underside of the board, so moving the board means
        // moving them too.
        brush.Shaded(0, 0, 8, 4, Palette.Mint, Palette.Haze)
            .Shape(Palette.Concrete, new(4.2f, 0), new(8, 0), new(8, 2.6f), new(7.4f, 1.5f), new(6.4f, 0.8f), new(5.2f, 0.4f))
            .Shape(Palette.Orange, new(4.6f, 1.75f), new(6.8f, 2.75f), new(7.1f, 3.15f), new(6.6f, 3.0f), new(4.6f, 2.1f), new(4.2f, 2))
            .Disc(5.1f, 1.7f, 0.22f, Palette.Ink).Disc(6.5f, 2.33f, 0.22f, Palette.Ink)
            .Text("DECK NINE", 2.35f, 2.5f, 0.52f, Palette.Teal.Darker(0.4f), 0.2f)
            .Text("gravity is a friend", 2.35f, 1.3f, 0.35f, Palette.Teal.Darker(0.2f));
    }
}
