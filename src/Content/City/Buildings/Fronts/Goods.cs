/*
 * Draws the displays that Bays hands to its shop windows as painting actions, one public method
 * for each kind of shop. All of them work in metres on the brush they are given and keep nothing
 * between calls. Later shapes cover earlier ones, so the order of the calls is part of the
 * picture. Variety comes from remainders of the loop counters instead of chance, which gives the
 * same picture each time.
 */
using Content.Painting;

namespace Content.City.Buildings.Fronts;

/// <summary>What lies behind the glass of a shop window, from x 0.3 to 3.7 and y 0.77 to 2.9.</summary>
static class Goods
{
    /// <summary>
    /// Eight colours; the remainders by 8 below rely on that length, and so do the loops that use
    /// their counter directly as an index.
    /// </summary>
    static readonly Color[] bright =
        [Palette.Red, Palette.Yellow, Palette.Teal, Palette.Blue, Palette.Orange, Palette.Violet, Palette.Green, Palette.Rose];

    public static void Bread(Brush brush)
    {
        // Every third loaf is dark, and the pattern moves by one on each shelf: loaves 0 and 3,
        // then 2 and 5, then 1 and 4.
        for (var shelf = 0; shelf < 3; shelf++)
            for (var loaf = 0; loaf < 6; loaf++)
                brush.Oval(0.62f + loaf * 0.55f, 0.92f + shelf * 0.55f, 0.22f, 0.13f + loaf % 2 * 0.04f,
                    (loaf + shelf) % 3 == 0 ? Palette.Wood : Palette.Sand.Darker(0.1f));
        // Comes last so that the boards cover the feet of what stands on them.
        Shelves(brush);
    }

    public static void Books(Brush brush)
    {
        // Steps of 3 through 8 colours use all of them before one returns, and each shelf starts
        // one colour further. Heights go from 0.32 to 0.44, which stays below the next board, 0.55
        // higher.
        for (var shelf = 0; shelf < 3; shelf++)
            for (var book = 0; book < 17; book++)
                brush.Box(0.4f + book * 0.19f, 0.77f + shelf * 0.55f, 0.16f, 0.32f + book * 5 % 4 * 0.04f,
                    bright[(book * 3 + shelf) % 8].Darker(0.15f));
        Shelves(brush);
    }

    public static void Flowers(Brush brush)
    {
        for (var pot = 0; pot < 6; pot++)
        {
            var x = 0.62f + pot * 0.55f;
            brush.Shape(Palette.Terracotta, new(x - 0.13f, 0.77f), new(x + 0.13f, 0.77f), new(x + 0.18f, 1.15f),
                new(x - 0.18f, 1.15f));
            // Nine discs in three rows of three: the remainder picks the column, the quotient the
            // row. The five even ones are leaves and the four odd ones blossoms, in a colour no
            // other pot has (1, 4, 7, 2, 5, 0). Every second pot grows 0.2 higher.
            for (var blossom = 0; blossom < 9; blossom++)
                brush.Disc(x + (blossom % 3 - 1) * 0.15f, 1.25f + blossom / 3 * 0.17f + pot % 2 * 0.2f, 0.11f,
                    blossom % 2 == 0 ? Palette.Leaf : bright[(pot * 3 + 1) % 8]);
        }
    }

    public static void Dresses(Brush brush)
    {
        for (var figure = 0; figure < 4; figure++)
        {
            var (x, color) = (0.75f + figure * 0.83f, bright[(figure * 3 + 3) % 8]);
            // The stand reaches up to 1.17 and the hem hangs at 1.05, so the dress is drawn after
            // it and hides its top. The corners go round the outline in order: shoulders, right
            // waist, hem, left waist.
            brush.Disc(x, 2.3f, 0.13f, Palette.Plaster).Box(x - 0.03f, 0.77f, 0.06f, 0.4f, Palette.Iron)
                .Shape(color, new(x - 0.17f, 2.12f), new(x + 0.17f, 2.12f), new(x + 0.12f, 1.65f), new(x + 0.3f, 1.05f),
                    new(x - 0.3f, 1.05f),
                new(x - 0.12f, 1.65f));
        }
    }

    public static void Fruit(Brush brush)
    {
        for (var crate = 0; crate < 5; crate++)
            for (var row = 0; row < 2; row++)
            {
                // Crates are 0.6 wide and 0.66 apart, so the last one ends at 3.64, just inside
                // the window.
                var (x, y) = (0.4f + crate * 0.66f, 0.77f + row * 0.62f);
                for (var fruit = 0; fruit < 8; fruit++)
                    brush.Disc(x + 0.1f + fruit % 4 * 0.13f, y + 0.3f + fruit / 4 * 0.1f, 0.085f,
                        bright[(crate * 2 + row * 4) % 8]);
                // Drawn after the fruit, so that its front edge hides the lower part of the first
                // layer and the fruit seems to lie inside.
                brush.Box(x, y, 0.6f, 0.28f, Palette.Wood).Box(x, y + 0.12f, 0.6f, 0.03f, Palette.DarkWood);
            }
    }

    public static void Cakes(Brush brush)
    {
        // The cords end at 2.9, the top of the window, so the lamps hang from its edge.
        for (var lamp = 0; lamp < 3; lamp++)
            brush.Box(0.98f + lamp, 2.4f, 0.03f, 0.5f, Palette.Ink).Oval(1 + lamp, 2.35f, 0.2f, 0.12f, Palette.LampLight.color);
        // Heights build on each other: the leg reaches 0.77 + 0.63 = 1.4, where the table top
        // lies, and the cup stands on its upper side at 1.47.
        for (var table = 0; table < 2; table++)
            brush.Box(0.6f + table * 1.7f, 1.4f, 1.1f, 0.07f, Palette.Wood)
                .Box(1.12f + table * 1.7f, 0.77f, 0.06f, 0.63f, Palette.Iron)
                .Box(0.75f + table * 1.7f, 1.47f, 0.16f, 0.16f, Palette.Chalk)
                .Oval(1.35f + table * 1.7f, 1.55f, 0.2f, 0.1f, Palette.Rose);
    }

    public static void Toys(Brush brush)
    {
        for (var ball = 0; ball < 5; ball++)
            brush.Disc(0.65f + ball * 0.68f, 1 + ball % 2 * 0.1f, 0.2f + ball % 3 * 0.03f, bright[ball])
                .Box(0.5f + ball * 0.68f, 1 + ball % 2 * 0.1f, 0.3f, 0.05f, Palette.Chalk);
        // Kites take colours 3 to 5 and the balls 0 to 4, so neither loop needs a remainder.
        for (var kite = 0; kite < 3; kite++)
            brush.Shape(bright[kite + 3], new(0.9f + kite * 1.1f, 1.5f), new(1.2f + kite * 1.1f, 2),
                new(0.9f + kite * 1.1f, 2.3f), new(0.6f + kite * 1.1f, 2));
    }

    public static void Tools(Brush brush)
    {
        // The wall panel goes first, as the tools hang in front of it. Handle and head of a tool
        // share one middle, 0.64 for the first.
        brush.Box(0.4f, 1.2f, 3.2f, 1.4f, Palette.Steel.Darker(0.2f));
        for (var tool = 0; tool < 8; tool++)
            brush.Box(0.6f + tool * 0.39f, 1.35f, 0.08f, 0.75f, tool % 2 == 0 ? Palette.Wood : Palette.Red)
                .Box(0.5f + tool * 0.39f, 2.05f, 0.28f, 0.17f, Palette.Slate);
        for (var box = 0; box < 4; box++)
            brush.Box(0.5f + box * 0.8f, 0.77f, 0.6f, 0.32f, bright[box * 3 % 8]);
    }

    public static void Boards(Brush brush)
    {
        // Eight boards for eight colours: a ninth would read past the end of the array.
        for (var board = 0; board < 8; board++)
            brush.Oval(0.6f + board * 0.4f, 1.75f, 0.15f, 0.8f, bright[board])
                .Box(0.5f + board * 0.4f, 1.7f, 0.2f, 0.1f, Palette.Chalk)
                .Disc(0.6f + board * 0.4f, 2.2f, 0.06f, Palette.Ink);
    }

    public static void Arms(Brush brush)
    {
        brush.Box(0.4f, 0.85f, 3.2f, 1.9f, Palette.DarkWood);
        // The block at the right starts at 2.4, before the long bar ends at 2.55, so the two join
        // without a gap.
        for (var row = 0; row < 4; row++)
            brush.Box(0.65f, 1.05f + row * 0.45f, 1.9f, 0.08f, Palette.Steel)
                .Box(2.4f, 0.98f + row * 0.45f, 0.7f, 0.18f, row % 2 == 0 ? Palette.Wood : Palette.Slate)
                .Box(1.9f, 0.9f + row * 0.45f, 0.12f, 0.2f, Palette.Slate);
    }

    public static void Mirrors(Brush brush)
    {
        for (var chair = 0; chair < 3; chair++)
        {
            var x = 0.9f + chair * 1.1f;
            // The smaller oval leaves a rim of the golden one as a frame. The seat is drawn over
            // the lower end of the back, and the foot reaches slightly into the seat.
            brush.Oval(x, 2.1f, 0.36f, 0.55f, Palette.Gold).Oval(x, 2.1f, 0.3f, 0.48f, Palette.Haze)
                .Box(x - 0.22f, 1.15f, 0.44f, 0.5f, bright[chair])
                .Box(x - 0.3f, 1.1f, 0.6f, 0.14f, bright[chair].Darker(0.2f)).Box(x - 0.04f, 0.77f, 0.08f, 0.35f, Palette.Steel);
        }
    }

    /// <summary>
    /// Each board spans 0.74 to 0.79 above its shelf's start, while goods stand from 0.77, so they
    /// sink in a little.
    /// </summary>
    static void Shelves(Brush brush)
    {
        for (var shelf = 0; shelf < 3; shelf++)
            brush.Box(0.3f, 0.74f + shelf * 0.55f, 3.4f, 0.05f, Palette.DarkWood);
    }
}
