/*
 * Paints the picture of one window bay, layer upon layer, with the later strokes covering the
 * earlier. Each of the four public styles starts with a background over the whole brush, from
 * Plain or Bricks, and then sets glass, bars and ornaments on it. Shuttered and Sash share Pane
 * and Flowers. Nothing is random: remainders of the window's number choose curtains, flowers and
 * doors, so the same number gives the same picture again.
 */
using Content.Painting;

namespace Content.City.Buildings.Fronts;

/// <summary>One window with the wall around it. What varies goes by the number of the window.</summary>
static class WindowPainting
{
    /// <summary>
    /// Translucent, so it has to be painted after the wall and before the thing that throws it.
    /// </summary>
    static readonly Color shade = Palette.Ink with { A = 0.22f };
    static readonly Color frame = Palette.Chalk;
    static readonly Color low = Palette.Slate, high = Palette.Haze.Darker(0.1f);

    /// <summary>White frames between folded shutters, here and there with flowers.</summary>
    public static void Shuttered(Brush brush, Storey look, int window)
    {
        Plain(brush, look);
        brush.Box(0.25f, 0.74f, 2.16f, 0.12f, shade);
        Pane(brush, window);
        foreach (var left in (ReadOnlySpan<float>)[0.18f, 1.9f])
        {
            brush.Box(left + 0.05f, 0.82f, 0.52f, 1.6f, shade).Box(left, 0.86f, 0.52f, 1.6f, look.Accent);
            // Nine slats start at 0.95 and end at 2.33, within the shutter's 0.86 to 2.46.
            for (var slat = 0; slat < 9; slat++)
                brush.Box(left + 0.07f, 0.95f + slat * 0.165f, 0.38f, 0.06f, look.Accent.Darker(0.25f));
        }
        if (window % 3 == 1)
            Flowers(brush, window);
    }

    /// <summary>Tall windows with a keystone and no shutters.</summary>
    public static void Sash(Brush brush, Storey look, int window)
    {
        Plain(brush, look);
        brush.Box(0.5f, 0.62f, 1.66f, 0.14f, shade).Box(0.55f, 2.5f, 1.5f, 0.16f, frame.Darker(0.06f))
            .Box(1.2f, 2.46f, 0.2f, 0.3f, frame);
        Pane(brush, window);
        if (window % 4 == 2)
            Flowers(brush, window);
    }

    /// <summary>Wide windows at the ends of a pair of doors that lead out to a balcony.</summary>
    public static void Modern(Brush brush, Storey look, int window)
    {
        Plain(brush, look);
        // Of every four windows the two in the middle are doors, so that 1 and 2, or 5 and 6,
        // stand side by side.
        var isDoor = window % 4 is 1 or 2;
        var (left, bottom, width, height) = isDoor ? (0.45f, 0.1f, 1.7f, 2.35f) : (0.35f, 0.95f, 1.5f, 1.5f);
        if (!isDoor)
            brush.Box(1.9f, 0.95f, 0.5f, 1.5f, look.Accent);
        brush.Box(left - 0.05f, bottom - 0.08f, width + 0.16f, 0.1f, shade).Box(left, bottom, width, height, Palette.Iron)
            .Glass(left + 0.07f, bottom + 0.07f, width - 0.14f, height - 0.14f, low, high);
        // The curtain goes before the blind: number 6 fits both tests and gets the curtain.
        if (window % 3 == 0)
            brush.Box(left + 0.07f, bottom + 0.07f, width * 0.3f, height - 0.14f, frame with { A = 0.75f });
        else if (window % 5 == 1)
            brush.Box(left + 0.07f, bottom + height * 0.55f, width - 0.14f, height * 0.45f - 0.07f, look.Accent.Lighter(0.6f));
        // Comes after curtain and blind, or they would cover the middle bar.
        brush.Box(left + width / 2 - 0.04f, bottom, 0.08f, height, Palette.Iron);
        // Stands in for the balcony where that is too far away to be drawn.
        if (isDoor)
            brush.Box(window % 4 == 1 ? 0.1f : 0, 0, 2.5f, 0.95f, look.Accent);
    }

    /// <summary>Large iron windows in a brick wall.</summary>
    public static void Works(Brush brush, Storey look, int window)
    {
        Bricks(brush, look.Wall);
        brush.Oval(1.3f, 2.2f, 1.05f, 0.62f, look.Wall.Darker(0.3f)).Box(0.2f, 0.42f, 2.2f, 0.16f, Palette.Concrete)
            .Oval(1.3f, 2.15f, 0.92f, 0.5f, high.Darker(0.15f))
            .Glass(0.38f, 0.58f, 1.84f, 1.6f, low.Darker(0.1f), high.Darker(0.15f), 0.1f);
        // The outer bars are shorter because the arch is lower there; at full length they would
        // stick out into the brick.
        for (var bar = 0; bar < 5; bar++)
            brush.Box(0.36f + bar * 0.46f, 0.58f, 0.05f, bar is 0 or 4 ? 1.6f : 2.02f, look.Accent);
        for (var bar = 0; bar < 4; bar++)
            brush.Box(0.36f, 0.58f + bar * 0.52f, 1.88f, 0.05f, look.Accent);
        // Fills just one pane: from 0.87 to 1.28 between two upright bars, and from 1.15 to 1.62
        // between two level ones.
        if (window % 3 == 1)
            brush.Box(0.87f, 1.15f, 0.41f, 0.47f, Palette.Butter.Darker(0.1f));
    }

    static void Bricks(Brush brush, Color color)
    {
        // Three tones for four remainders. In row 0, brick 3 gives 15 % 4 = 3, which has no tone
        // and leaves the filled wall to be seen.
        Color[] tones = [color.Darker(0.1f), color.Lighter(0.07f), color.Darker(0.04f)];
        brush.Fill(color);
        // Odd rows are shifted left by 0.26, so each row runs on by up to 0.5 beyond the width to
        // leave no gap at the right.
        for (var row = 0; row * 0.155f < brush.Size.Y; row++)
            for (var brick = 0; brick * 0.52f < brush.Size.X + 0.5f; brick++)
            {
                // Every fourth one is like the wall itself.
                var tone = (row * 7 + brick * 5) % 4;
                if (tone < tones.Length)
                    brush.Box(brick * 0.52f - row % 2 * 0.26f, row * 0.155f, 0.48f, 0.125f, tones[tone]);
            }
    }

    /// <summary>
    /// Covers the whole brush, so it must come before all else.
    /// </summary>
    static void Plain(Brush brush, Storey look) => brush
        .Shaded(0, 0, brush.Size.X, brush.Size.Y, look.Wall.Darker(0.04f), look.Wall)
        .Box(0, 0, brush.Size.X, 0.06f, look.Wall.Darker(0.14f)).Box(0, 0.06f, brush.Size.X, 0.1f, look.Wall.Lighter(0.35f));

    static void Pane(Brush brush, int window)
    {
        brush.Box(0.75f, 0.86f, 1.1f, 1.6f, frame).Glass(0.85f, 0.96f, 0.9f, 1.4f, low, high);
        // Two curtains that meet at 1.3 on top and are drawn aside below. The bars painted next
        // lie over them.
        if (window % 4 == 0)
            brush.Shape(frame with { A = 0.85f }, new(0.85f, 2.36f), new(1.3f, 2.36f), new(0.95f, 0.96f), new(0.85f, 0.96f))
                .Shape(frame with { A = 0.85f }, new(1.75f, 2.36f), new(1.3f, 2.36f), new(1.65f, 0.96f), new(1.75f, 0.96f));
        brush.Box(1.27f, 0.9f, 0.06f, 1.5f, frame).Box(0.8f, 1.85f, 1, 0.05f, frame)
            .Box(0.66f, 0.78f, 1.28f, 0.1f, frame.Darker(0.08f));
    }

    static void Flowers(Brush brush, int window)
    {
        brush.Box(0.75f, 0.74f, 1.1f, 0.2f, Palette.Brick);
        // Heights repeat in threes, 0, 0.07 and 0.14, and the middle one of each three is a leaf.
        // Sash calls this for even numbers only, so its flowers are Rose.
        for (var flower = 0; flower < 9; flower++)
            brush.Disc(0.8f + flower * 0.125f, 0.98f + flower * 7 % 3 * 0.07f, 0.11f,
                flower % 3 == 1 ? Palette.Leaf : window % 2 == 0 ? Palette.Rose : Palette.Red);
    }
}
