/*
 * Paints signs onto one shared texture and cuts panels out of it by name. Packed gives each Board
 * its place on the sheet, the painter of the sheet runs each board's Paint through a Brush
 * confined to that place, and Panel later looks the board up and makes a mesh showing just that
 * part. Painted and Showing put such meshes into the scene with one of three materials, which
 * differ in how they are drawn but share the texture. The static fields depend on their order:
 * boards, then the sheet, then the materials.
 */
using Content.City.Plan;
using Content.Painting;

namespace Content.City.Props.Street;

/// <summary>Everything with letters or symbols that stands on streets and grounds, painted on one sheet.</summary>
static class Boards
{
    /// <summary>
    /// The sheet's size in the units of the boards' Width and Height. Packed minds only the width,
    /// so whoever adds boards has to see that the rows still fit into Height.
    /// </summary>
    const int Edge = 1024, Height = 1280;

    static readonly Color blue = Palette.Blue.Darker(0.15f);

    /// <summary>
    /// Boards of one height stand together because each change of height starts a new row, even if
    /// the last has room left. The first argument is the key for Panel and may differ from the
    /// painted words: "FIGHTS" reads FIGHTS TONIGHT, and a station keeps " Station" in its key
    /// only. Keys should be unique, since the first match wins.
    /// </summary>
    static readonly List<Board> boards = [.. Packed(
    [
        new("Stop", 128, 128, Stop), new("Give way", 128, 128, GiveWay),
        new("Parking", 128, 128, brush => Letter(brush, "P", blue)),
        new("Zebra", 128, 128, Zebra), new("Bus", 128, 128, brush => Letter(brush, "BUS", Palette.Green.Darker(0.25f), 0.3f)),
        new("Taxi", 128, 128, brush => Letter(brush, "TAXI", Palette.Ink, 0.26f, Palette.Yellow)),
        new("CASH", 128, 128, Cash),
        new("CASINO AURORA", 512, 128,
            brush => Name(brush, "CASINO AURORA", Palette.Violet.Darker(0.45f), Palette.Yellow, 0.48f)),
        new("RING HALL", 512, 128, brush => Name(brush, "RING HALL", Palette.Red.Darker(0.1f), Palette.Chalk, 0.56f)),
        new("FIGHTS", 512, 128, brush => Name(brush, "FIGHTS TONIGHT", Palette.Ink, Palette.Yellow, 0.4f)),
        new("AIRFIELD", 512, 128, brush => Name(brush, "COMET BAY AIRFIELD", Palette.Blue.Darker(0.35f), Palette.Chalk, 0.34f)),
        new("HARBOUR", 512, 128, brush => Name(brush, "PELICAN FREIGHT", Palette.Orange.Darker(0.1f), Palette.Chalk, 0.4f)),
        new("LANDFILL", 512, 128, brush => Name(brush, "CITY LANDFILL", Palette.Yellow, Palette.Ink, 0.42f)),
        new("SKATE", 512, 128, brush => Name(brush, "CONCRETE WAVE", Palette.Teal, Palette.Chalk, 0.42f)),
        new("BEACH", 512, 128, brush => Name(brush, "SURF & SNACKS", Palette.Rose, Palette.Chalk, 0.42f)),
        new("AIR TRACKS", 512, 128, brush => Name(brush, "AIR TRACKS", Palette.Ink, Palette.Yellow, 0.5f)),
        new("09", 256, 128, brush => RoadMark(brush, "09")), new("27", 256, 128, brush => RoadMark(brush, "27")),
        new("HOLD", 256, 64, brush => Name(brush, "09-27", Palette.Red.Darker(0.1f), Palette.Chalk, 0.6f)),
        .. "ABC".Select(way => new Board($"TAXIWAY {way}", 128, 64, brush => Name(brush, $"{way}", Palette.Ink, Palette.Yellow, 0.66f))),
        new("KIOSK", 256, 64, brush => Name(brush, "NEWS & COFFEE", Palette.Green.Darker(0.45f), Palette.Butter, 0.36f)),
        new("ICE", 256, 64, brush => Name(brush, "ICE CREAM", Palette.Rose, Palette.Chalk, 0.5f)),
        new("FOR SALE", 256, 64, brush => Name(brush, "FOR SALE", Palette.Red, Palette.Chalk, 0.56f)),
        new("SOLD", 256, 64, brush => Name(brush, "SOLD", Palette.Green.Darker(0.25f), Palette.Chalk, 0.56f)),
        new("LOOT BOXES", 256, 64, brush => Name(brush, "LOOT BOXES", Palette.Violet.Darker(0.35f), Palette.Yellow, 0.44f)),
        new("DECKS", 256, 64, brush => Name(brush, "DECKS FOR ALL", Palette.Orange.Darker(0.15f), Palette.Chalk, 0.4f)),
        new("STOP BUS", 256, 64, brush => Name(brush, "CITY BUS", Palette.Green.Darker(0.25f), Palette.Chalk, 0.5f)),
        new("PARK", 256, 64, brush => Name(brush, "MEADOW PARK", Palette.Green.Darker(0.5f), Palette.Chalk, 0.42f)),
        .. RailwayLayout.Stations.Select(station => new Board(station.Name, 256, 64,
            brush => Name(brush, station.Name.Replace(" Station", ""), Palette.Teal.Darker(0.4f), Palette.Chalk, 0.5f))),
        .. CityPlan.NorthwardStreets.Concat(CityPlan.EastwardStreets)
        .Select(street => new Board(street.Name, 256, 40, brush => StreetName(brush, street.Name))),
    ])];

    /// <summary>
    /// Declared after boards, which the painter reads, and before the materials, which take the
    /// texture as it is when they are initialised.
    /// </summary>
    static readonly Texture sheet = Texture.Painted(Edge, Height, canvas =>
    {
        foreach (var board in boards)
        {
            // A brush measures in board heights: y goes from 0 to 1 and x to Width / Height, so a
            // board of 512 by 128 is 4 wide. The cast keeps the division from dropping its
            // fraction.
            using var brush = new Brush(canvas, board.Left, board.Top, board.Width, board.Height,
                new((float)board.Width / board.Height, 1));
            board.Paint(brush);
        }
    });

    static readonly Material material = new() { Name = "Street signs", texture = sheet, yields = true };

    static readonly Material shining = new() { Name = "Neon signs", texture = sheet, glow = 0.85f, yields = true };

    /// <summary>
    /// Letters on the road are a decal, and unlike the two materials above this one doesn't yield.
    /// </summary>
    static readonly Material onRoad = new() { Name = "Road letters", texture = sheet, decal = true, queue = 2 };

    /// <summary>Letters on asphalt, read by someone who looks along z.</summary>
    public static SceneObject Painted(string mark, float height) => new(mark)
    {
        Components =
        {
            new MeshRenderer { mesh = Panel(mark, height).Turned(pitch: 90).Moved(0, 0.03f, -height / 2), material = onRoad,
                isStatic = true, castsShadow = false },
        },
    };

    /// <summary>Hangs a board on a thing, its lower edge in the middle of the given point. It looks towards -z.</summary>
    public static SceneObject Showing(this SceneObject thing, string board, float height, float x, float y, float z,
        float yaw = 0) =>
        thing.Showing(Panel(board, height).Turned(yaw: yaw).Moved(x, y, z));

    /// <summary>
    /// Takes panels that are already in place, so several can be combined into one mesh beforehand.
    /// They get a renderer of their own beside whatever the thing has, and the thing itself is
    /// returned for chaining.
    /// </summary>
    public static SceneObject Showing(this SceneObject thing, Mesh panels, bool lit = false)
    {
        thing.Components.Add(new MeshRenderer { mesh = panels.Vanishing(), material = lit ? shining : material, isStatic = true,
            castsShadow = false });
        return thing;
    }

    /// <summary>
    /// The width follows from the board's proportions: "STOP BUS" is 256 by 64, so a height of 0.5
    /// makes it 2 wide. An unknown name throws, which shows a misspelt key at once.
    /// </summary>
    public static Mesh Panel(string name, float height)
    {
        var board = boards.Find(board => board.Name == name) ?? throw new ArgumentException($"Nobody painted a board '{name}'.");
        return Swatch.Of(sheet, board.Left, board.Top, board.Width, board.Height)
            .Panel(height * board.Width / board.Height, height);
    }

    /// <summary>As large as told or as fits.</summary>
    static void Name(Brush brush, string name, Color ground, Color letters, float height)
    {
        // Measure gives the width at height 1, so the division yields the greatest height that
        // leaves 0.3 free in all. On a board 4 wide, a name measuring 10 gets at most 3.7 / 10 =
        // 0.37.
        height = MathF.Min(height, (brush.Size.X - 0.3f) / Brush.Measure(name, 1));
        // The bars are 8 wide to cross each board painted here, the widest being 4. Half the
        // height is taken off 0.5 because text is placed by its lower edge.
        brush.Fill(ground).Box(0, 0, 8, 0.06f, letters).Box(0, 0.94f, 8, 0.06f, letters)
            .Text(name, brush.Size.X / 2, 0.5f - height / 2, height, letters);
    }

    /// <summary>
    /// These boards are twice as wide as high, so x = 1 is the middle.
    /// </summary>
    static void RoadMark(Brush brush, string mark) => brush.Fill(Palette.Asphalt).Text(mark, 1, 0.1f, 0.8f, Palette.Chalk);

    /// <summary>
    /// The height is fixed here, so a long street name isn't shrunk as in Name.
    /// </summary>
    static void StreetName(Brush brush, string name) => brush.Fill(Palette.Green.Darker(0.45f))
        .Text(name, brush.Size.X / 2, 0.28f, 0.46f, Palette.Chalk);

    /// <summary>
    /// Without back, a chalk rim of 0.06 surrounds the ground and the letters are chalk. With back,
    /// both fills have that colour, so no rim shows, and ground colours the letters instead: TAXI
    /// is ink on yellow.
    /// </summary>
    static void Letter(Brush brush, string letters, Color ground, float height = 0.6f, Color? back = null) =>
        brush.Fill(back ?? Palette.Chalk)
            .Box(0.06f, 0.06f, 0.88f, 0.88f, back is null ? ground : back.Value)
            .Text(letters, 0.5f, 0.5f - height / 2, height, back is null ? Palette.Chalk : ground);

    static void Stop(Brush brush) =>
        brush.Fill(Palette.Red).Box(0, 0, 1, 0.05f, Palette.Chalk).Box(0, 0.95f, 1, 0.05f, Palette.Chalk)
            .Text("STOP", 0.5f, 0.36f, 0.28f, Palette.Chalk);

    /// <summary>
    /// The tip at y 0.3 is below the two corners at 0.9, so the triangle points down.
    /// </summary>
    static void GiveWay(Brush brush) =>
        brush.Fill(Palette.Red).Shape(Palette.Chalk, new(0.16f, 0.9f), new(0.84f, 0.9f), new(0.5f, 0.3f));

    /// <summary>The upper sign is read from across the street, the word from before the machine.</summary>
    static void Cash(Brush brush) => brush.Fill(Palette.Teal.Darker(0.45f))
        .Text("$", 0.5f, 0.36f, 0.56f, Palette.Yellow).Text("CASH", 0.5f, 0.1f, 0.22f, Palette.Chalk);

    static void Zebra(Brush brush)
    {
        // Later shapes cover earlier ones, so the figure comes after the triangle. Its points
        // follow the outline in order; the one at (0.5, 0.32) parts the legs.
        brush.Fill(blue).Shape(Palette.Chalk, new(0.08f, 0.1f), new(0.92f, 0.1f), new(0.5f, 0.9f))
            .Disc(0.5f, 0.64f, 0.06f, Palette.Ink)
            .Shape(
                Palette.Ink, new(0.44f, 0.58f), new(0.56f, 0.58f), new(0.54f, 0.36f), new(0.66f, 0.18f), new(0.58f, 0.18f),
                new(0.5f, 0.32f), new(0.4f, 0.18f), new(0.33f, 0.18f), new(0.45f, 0.38f));
    }

    /// <summary>In rows from the top, as they come.</summary>
    static IEnumerable<Board> Packed(IEnumerable<Board> boards)
    {
        var (left, top, row) = (0, 0, 0);
        foreach (var board in boards)
        {
            // A board that ends exactly at Edge still fits: 512 + 256 + 256 fills a row. Here row
            // still holds the height of the previous board, by which top moves down; it starts at
            // 0, so the first board lands at the top.
            if (left + board.Width > Edge || row != board.Height)
                (left, top) = (0, top + row);
            // Set only after the check above, which needs the old height.
            row = board.Height;
            yield return board with { Left = left, Top = top };
            left += board.Width;
        }
    }

    /// <summary>
    /// Left and Top stay 0 until Packed copies the board with its place; painting and Panel rely on
    /// those copies.
    /// </summary>
    sealed record Board(string Name, int Width, int Height, Action<Brush> Paint, int Left = 0, int Top = 0);
}
