/*
 * Paints the glass fronts of towers on a sheet of their own and cuts pieces out of it for walls.
 * Each front has one row of the sheet, found by its number, and eight windows in that row. While
 * the sheet is painted, every front's Paint action runs once for each window, and the four styles
 * draw their frames and leave the glass to PaintPane. Afterwards Row turns a first window, a count
 * and a height into a swatch of that row.
 */
using Content.Painting;

namespace Content.City.Buildings.Fronts;

/// <summary>The shining fronts of towers: rows of two storeys each, which go on sideways without end.</summary>
sealed record Glass(int Number, Color Frame, Color Pane, Action<Brush, Glass, int> Paint)
{
    /// <summary>Of the two storeys of a row, in metres.</summary>
    public const float Height = 7.2f;

    /// <summary>
    /// With 128 pixels for 3.6 m and 256 for 7.2 m, both directions have the same scale, so nothing
    /// is stretched.
    /// </summary>
    public const float WindowWidth = 3.6f;

    /// <summary>Painted next to each other; a front may begin at any of them.</summary>
    public const int Windows = 8;
    /// <summary>
    /// One row holds both storeys, 128 pixels each. Eight windows make the sheet 1024 pixels wide.
    /// </summary>
    const int RowPixels = 256, WindowPixels = 128;

    /// <summary>
    /// Comes before the fronts, which add themselves to it as they are initialised.
    /// </summary>
    static readonly List<Glass> all = [];

    public static readonly Glass Sky = Add(Palette.Chalk, Palette.Haze.Darker(0.1f), Curtain);
    public static readonly Glass Sea = Add(Palette.Steel, Palette.Sea.Darker(0.2f), Curtain);
    public static readonly Glass Bands = Add(Palette.Chalk, Palette.Blue.Darker(0.3f), Banded);
    public static readonly Glass Sand = Add(Palette.Sand.Lighter(0.3f), Palette.Teal.Darker(0.25f), Piers);
    public static readonly Glass Copper = Add(Palette.Terracotta.Darker(0.1f), Palette.Slate.Lighter(0.25f), Piers);
    public static readonly Glass Grid = Add(Palette.Chalk.Darker(0.03f), Palette.Slate.Lighter(0.1f), Squares);
    public static readonly Glass Night = Add(Palette.Gold.Darker(0.15f), Palette.Ink.Lighter(0.22f), Curtain);
    public static readonly Glass Garden = Add(Palette.Mint.Lighter(0.3f), Palette.Pine, Banded);

    /// <summary>
    /// Must stay below the last front: the height is taken from the count at this moment, here 8
    /// rows of 256 pixels, and a front added later would have no row.
    /// </summary>
    static readonly Texture sheet = Texture.Painted(Windows * WindowPixels, all.Count * RowPixels, canvas =>
    {
        foreach (var front in all)
            for (var window = 0; window < Windows; window++)
            {
                // Each window gets its own brush, which measures in metres from the corner of that
                // window, so the painters need not know where on the sheet they are.
                using var brush = new Brush(canvas, window * WindowPixels, front.Number * RowPixels, WindowPixels, RowPixels,
                    new(WindowWidth, Height)) { IsLit = true };
                front.Paint(brush, front, window);
            }
    });

    public static readonly Material Material = new() { Name = "Tower fronts", texture = sheet, gloss = 0.55f, hasWindows = true };

    /// <summary>So many windows side by side; the lower part of the row when the wall ends halfway.</summary>
    public Swatch Row(int first, int count, float height = Height)
    {
        // Pixels count from the top, so a shorter wall starts further down: 3.6 m begins 128
        // pixels into the row and takes 128. A height above 7.2 would reach into the row above.
        // The width of 1 is only a filler, replaced in the next step.
        var row = Swatch.Of(sheet, 0, Number * RowPixels + RowPixels * (1 - height / Height), 1, RowPixels * height / Height);
        // Shares of the whole sheet, which is exactly eight windows wide. Window 6 and a count of
        // 5 give 0.75 to 1.375; past 1 the picture starts over. The cast keeps the division from
        // dropping the fraction.
        return row with { Left = (float)first / Windows, Right = (float)(first + count) / Windows };
    }

    static Glass Add(Color frame, Color pane, Action<Brush, Glass, int> paint)
    {
        all.Add(new(all.Count, frame, pane, paint));
        return all[^1];
    }

    /// <summary>Nothing but panes in thin frames.</summary>
    static void Curtain(Brush brush, Glass look, int window)
    {
        brush.Fill(look.Frame);
        for (var storey = 0; storey < 2; storey++)
            for (var pane = 0; pane < 2; pane++)
            {
                // The 0.06 m left free on both sides of a pane add up to 0.12 m between panes, and
                // also between one window and the next.
                var (x, y) = (pane * 1.8f + 0.06f, storey * 3.6f);
                brush.Box(x, y + 0.1f, 1.68f, 0.75f, look.Pane.Darker(0.25f));
                // Numbers run from 0 to 31 over the eight windows: the last pane is 7 * 4 + 1 * 2
                // + 1. The other styles count the same way.
                PaintPane(brush, look, x, y + 0.95f, 1.68f, 2.55f, window * 4 + storey * 2 + pane);
            }
    }

    /// <summary>Long windows between white bands.</summary>
    static void Banded(Brush brush, Glass look, int window)
    {
        brush.Fill(look.Frame);
        for (var storey = 0; storey < 2; storey++)
        {
            // A dark sill right under the glass, which starts at 1.24. The glass ends at 3.34, so
            // the band up to the next sill is 1.36 m high, across rows too.
            brush.Box(0, storey * 3.6f + 1.1f, 3.6f, 0.14f, look.Frame.Darker(0.3f));
            for (var pane = 0; pane < 2; pane++)
                PaintPane(brush, look, pane * 1.8f, storey * 3.6f + 1.24f, 1.74f, 2.1f, window * 4 + storey * 2 + pane);
        }
    }

    /// <summary>Slender piers rise through all storeys.</summary>
    static void Piers(Brush brush, Glass look, int window)
    {
        brush.Fill(look.Frame.Darker(0.12f));
        for (var bay = 0; bay < 2; bay++)
        {
            var x = bay * 1.8f + 0.35f;
            for (var storey = 0; storey < 2; storey++)
            {
                brush.Box(x, storey * 3.6f, 1.2f, 1.1f, look.Frame.Darker(0.3f));
                PaintPane(brush, look, x, storey * 3.6f + 1.1f, 1.2f, 2.4f, window * 4 + storey * 2 + bay);
            }
            // Drawn after the glass, because the pier covers its first 0.07 m and then throws a
            // shadow 0.12 m wide on it. Both run the full 7.2 m, so they meet the row above
            // without a gap.
            brush.Box(x - 0.35f, 0, 0.42f, 7.2f, look.Frame).Box(x + 0.07f, 0, 0.12f, 7.2f, Palette.Ink with { A = 0.3f });
        }
    }

    /// <summary>Deep square openings.</summary>
    static void Squares(Brush brush, Glass look, int window)
    {
        brush.Fill(look.Frame);
        for (var storey = 0; storey < 2; storey++)
            for (var opening = 0; opening < 2; opening++)
            {
                var (x, y) = (opening * 1.8f + 0.25f, storey * 3.6f + 0.8f);
                // The pane is 0.16 m narrower and lower than this dark box and shares its right
                // and bottom edges, so a dark strip stays on the left and along the top and makes
                // the opening look deep.
                brush.Box(x, y, 1.35f, 2.2f, look.Frame.Darker(0.4f));
                PaintPane(brush, look, x + 0.16f, y, 1.19f, 2.04f, window * 4 + storey * 2 + opening);
            }
    }

    /// <summary>Its shade, a blind, and whether a lamp burns behind it at night go by its number, so that neighbours differ.</summary>
    static void PaintPane(Brush brush, Glass look, float left, float bottom, float width, float height, int number)
    {
        // Takes five steps from 0 to 0.18; panes 0 to 4 get steps 0, 2, 4, 1 and 3, so
        // neighbouring numbers are never equal.
        var tone = number * 7 % 5 * 0.045f;
        brush.Shaded(left, bottom, width, height, look.Pane.Darker(0.12f + tone), look.Pane.Lighter(0.22f - tone));
        // True when the number leaves 0, 2 or 4 after division by 9, which is 12 of the 32 panes.
        if (number * 5 % 9 < 3)
            brush.LetLightThrough(left, bottom, width, height);
        // Panes 3, 10, 17, 24 and 31. The blind is half transparent and covers the top 30 percent,
        // so the glass has to be there already.
        if (number % 7 == 3)
            PaintBlind(brush, left, bottom + height * 0.7f, width, height * 0.3f);
        if (number % 11 == 5)
            brush.Box(left, bottom, width, height, Palette.Butter with { A = 0.2f });
    }

    /// <summary>Its hem tells it from a line across the glass.</summary>
    static void PaintBlind(Brush brush, float left, float bottom, float width, float height)
    {
        brush.Box(left, bottom, width, height, Palette.Chalk with { A = 0.25f });
        brush.Box(left, bottom, width, 0.07f, Palette.Chalk with { A = 0.5f });
    }
}
