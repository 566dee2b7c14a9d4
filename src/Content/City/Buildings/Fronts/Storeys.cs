/*
 * Lists the looks of upper floors, each a wall colour, an accent and a painter from
 * WindowPainting. Add numbers them in the order of the text, and that number gives the place on
 * the sheet: even ones lie in the left half, odd ones in the right, two to a row.
 */
using Content.Painting;
using static Content.City.Buildings.Fronts.WindowPainting;

namespace Content.City.Buildings.Fronts;

/// <summary>All looks of upper floors. Neighbours on the sheet blend into each other far away.</summary>
static class Storeys
{
    /// <summary>
    /// Must be set before the arrays below, whose entries Add puts into it.
    /// </summary>
    static readonly List<Storey> all = [];

    public static readonly Storey[] OldTown =
    [
        Add(Palette.Butter, Palette.Teal, Shuttered),
        Add(Palette.Chalk, Palette.Blue, Shuttered),
        Add(Palette.Peach, Palette.Leaf.Darker(0.15f), Shuttered),
        Add(Palette.Rose.Lighter(0.3f), Palette.Brick, Shuttered),
        Add(Palette.Plaster, Palette.Terracotta, Shuttered),
        Add(Palette.Mint.Lighter(0.15f), Palette.DarkWood, Shuttered),
        Add(Palette.Haze.Lighter(0.3f), Palette.Slate, Sash),
        Add(Palette.Terracotta.Lighter(0.2f), Palette.Chalk, Sash),
    ];

    /// <summary>
    /// With a rhythm of 4, a wall can begin only at window 0 or 4 of the eight.
    /// </summary>
    public static readonly Storey[] Housing =
    [
        Add(Palette.Chalk, Palette.Terracotta, Modern, rhythm: 4),
        Add(Palette.Sand.Lighter(0.35f), Palette.Teal, Modern, rhythm: 4),
        Add(Palette.Concrete.Lighter(0.45f), Palette.Yellow.Darker(0.05f), Modern, rhythm: 4),
        Add(Palette.Peach.Lighter(0.3f), Palette.Leaf.Darker(0.1f), Modern, rhythm: 4),
        Add(Palette.Haze.Lighter(0.5f), Palette.Blue.Darker(0.1f), Modern, rhythm: 4),
    ];

    public static readonly Storey[] Brick =
    [
        Add(Palette.Brick, Palette.Slate, Works),
        Add(Palette.Brick.Darker(0.2f), Palette.Teal.Darker(0.2f), Works),
        Add(Palette.Stone.Lighter(0.25f), Palette.Brick, Works),
    ];

    public static IReadOnlyList<Storey> All => all;

    static Storey Add(Color wall, Color accent, Action<Brush, Storey, int> paint, int rhythm = 1)
    {
        // The 16 looks fill eight rows; a 17th would push all bays down by 128 pixels, into the
        // posters.
        all.Add(new(all.Count, wall, accent, paint) { Rhythm = rhythm });
        return all[^1];
    }
}
