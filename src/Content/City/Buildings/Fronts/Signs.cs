/*
 * Lays out and paints the lettered boards and posters in the lower part of the house front sheet,
 * and finds them again for whoever hangs them up. Packed places all boards once, when the class is
 * initialised; HouseFronts reads Bottom to learn how high its sheet must be and then calls Paint
 * while painting it. Find and Advertisement read from the finished sheet, using the same places.
 */
using Content.City.Plan;
using Content.Painting;
using SkiaSharp;

namespace Content.City.Buildings.Fronts;

/// <summary>All names and advertisements of the city, painted below the house fronts.</summary>
static class Signs
{
    const int BoardPixels = 44;
    /// <summary>
    /// Three rows of four posters take 768 pixels, so the boards begin at 2048 + 768 = 2816.
    /// </summary>
    const int PosterWidth = 512, PosterHeight = 256, PosterRows = 3;

    /// <summary>
    /// Advertisements are painted above the boards with names, and right below the house fronts, which fill a square to the last bay: with
    /// one more they would have to move down.
    /// </summary>
    const int PostersFrom = HouseFronts.Width, BoardsFrom = PostersFrom + PosterRows * PosterHeight;

    /// <summary>
    /// Only names listed here can be found later. If one occurs twice, Find returns the earlier
    /// board, so shops come before sites, offices and works.
    /// </summary>
    static readonly List<Board> boards = [.. Packed(
    [
        .. Bays.Shops.SelectMany(shop => shop.Names.Select(name => (name, shop.Panel.Darker(0.35f), Palette.Chalk))),
        .. CityPlaces.Sites.Select(site => (site.Name, Ground(site.Kind), Palette.Chalk)),
        .. Offices.Select(name => (name, Palette.Slate, Palette.Gold)),
        .. Works.Select(name => (name, Palette.Chalk, Palette.Slate)),
    ])];

    /// <summary>
    /// Like Works, a property that builds a new array on each call, so the boards above can use it
    /// whatever the order of the fields.
    /// </summary>
    public static string[] Offices =>
        ["Northwind House", "Harbour Trust", "Merrow & Day", "Ostrava & Finch", "Saltwick", "Two Rivers", "Aster Group",
        "The Halden"];

    public static string[] Works =>
        ["Pelican Freight", "Kettle & Crane", "Dock Nine Storage", "Ironbark Mills", "Gull Cold Store", "Blue Barrel",
        "Saltmarsh Paper"];

    /// <summary>Where the picture ends.</summary>
    public static int Bottom => boards[^1].Top + BoardPixels;

    /// <summary>
    /// Asked for on each call and not kept in a field, since HouseFronts needs Bottom while its own
    /// fields are still being set.
    /// </summary>
    public static Material Material => HouseFronts.Material;

    public static void Paint(SKCanvas canvas)
    {
        foreach (var board in boards)
        {
            using var brush = new Brush(canvas, board.Left, board.Top, board.Pixels, BoardPixels, new(board.Aspect, 1));
            brush.Fill(board.Ground).Box(0, 0, board.Aspect, 0.05f, board.Letters)
                .Box(0, 0.95f, board.Aspect, 0.05f, board.Letters)
                .Text(board.Name, board.Aspect / 2, 0.27f, 0.46f, board.Letters);
        }
        // Painted after the boards, four to a row. More than twelve would run over the names
        // below.
        for (var i = 0; i < Advertisements.All.Length; i++)
        {
            using var brush = new Brush(canvas, i % 4 * PosterWidth, PostersFrom + i / 4 * PosterHeight, PosterWidth,
                PosterHeight, new(8, 4));
            Advertisements.All[i](brush);
        }
    }

    /// <summary>A board with that name, and how many times wider than high it is.</summary>
    public static (Swatch Swatch, float Aspect, Color Ground) Find(string name)
    {
        var board = boards.Find(board => board.Name == name)
            ?? throw new ArgumentException($"Nobody painted a sign for '{name}'.");
        return (Swatch.Of(HouseFronts.Sheet, board.Left, board.Top, board.Pixels, BoardPixels), board.Aspect, board.Ground);
    }

    /// <summary>Twice as wide as high.</summary>
    public static Swatch Advertisement(int number) => Swatch.Of(HouseFronts.Sheet,
        number % 4 * PosterWidth, PostersFrom + number / 4 * PosterHeight, PosterWidth, PosterHeight);

    /// <summary>
    /// Clothes shops get the same ground as the boards made from Bays.Shops; kinds not named here
    /// fall back to ink.
    /// </summary>
    static Color Ground(PlaceKind kind) => kind switch
    {
        PlaceKind.Hospital => Palette.Red,
        PlaceKind.PoliceStation => Palette.Blue.Darker(0.25f),
        PlaceKind.ClothesShop => Bays.Clothes.Panel.Darker(0.35f),
        PlaceKind.SkateboardShop => Palette.Orange.Darker(0.15f),
        PlaceKind.AeroplaneShop => Palette.Teal,
        PlaceKind.DanceClub => Palette.Violet.Darker(0.3f),
        PlaceKind.HairSalon => Palette.Rose.Darker(0.1f),
        PlaceKind.Garage => Palette.Terracotta,
        _ => Palette.Ink,
    };

    static IEnumerable<Board> Packed(IEnumerable<(string Name, Color Ground, Color Letters)> signs)
    {
        var (left, top) = (0, BoardsFrom);
        foreach (var (name, ground, letters) in signs)
        {
            // The letter size must match the one in Paint. A name measuring 3.5 gets (3.5 + 0.7) *
            // 44 = 184 whole pixels, with 0.35 free at each end.
            var pixels = (int)((Brush.Measure(name, 0.46f) + 0.7f) * BoardPixels);
            // A board that ends exactly at the edge still fits. Rows only go downwards, so the
            // last board is in the lowest one, which Bottom relies on.
            if (left + pixels > HouseFronts.Width)
                (left, top) = (0, top + BoardPixels);
            yield return new(name, ground, letters, left, top, pixels);
            left += pixels;
        }
    }

    sealed record Board(string Name, Color Ground, Color Letters, int Left, int Top, int Pixels)
    {
        /// <summary>
        /// Taken from the rounded pixels, not from the measured text, so letters are not stretched.
        /// </summary>
        public float Aspect => (float)Pixels / BoardPixels;
    }
}
