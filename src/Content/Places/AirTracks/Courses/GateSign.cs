/*
 * Paints every word once, a row for each, on a single texture, and cuts the face of a sign out of
 * it. The index of a word in the list is its row, both in painting and in building. Signs share
 * the sheet, its material and the mesh of their back.
 */
using Content.Painting;

namespace Content.Places.AirTracks.Courses;

/// <summary>Boards that hang from the gates, read by whoever comes from -z. All are painted on one sheet.</summary>
static class GateSign
{
    public const string Checkpoint = "CHECKPOINT", Finish = "FINISH", Stop = "STOP HERE", Go = "DRIVE ON";

    /// <summary>In metres.</summary>
    const float Width = 6.4f, Height = 1.1f, Letters = 0.5f;

    /// <summary>
    /// Keeps the proportions of the board: 80 * 6.4 / 1.1 = 465.45, cut to 465.
    /// </summary>
    const int RowPixels = 80, PixelsWide = (int)(RowPixels * Width / Height);

    /// <summary>
    /// Must stay above the sheet, and that above its material, for static fields are set in textual
    /// order. Build finds no row for a word that isn't listed: its index is -1.
    /// </summary>
    static readonly string[] words = [Checkpoint, Finish, Stop, Go, .. TrackList.All.Select(track => track.Name)];

    static readonly Texture sheet = Texture.Painted(PixelsWide, RowPixels * words.Length, canvas =>
    {
        for (var row = 0; row < words.Length; row++)
        {
            using var brush = new Brush(canvas, 0, row * RowPixels, PixelsWide, RowPixels, new(Width, Height));
            brush.Fill(Palette.Chalk).Box(0.08f, 0.08f, Width - 0.16f, Height - 0.16f, Palette.Ink)
                .Text(words[row].ToUpperInvariant(), Width / 2, (Height - Letters) / 2, Letters, Palette.Chalk);
        }
    });

    static readonly Material paint = new() { Name = "Gate signs", texture = sheet };

    static readonly Mesh back = Shapes.Box(Width, Height, 0.1f).Moved(0, -Height / 2, 0).Tinted(Palette.Ink);

    /// <summary>Hangs down from height 0.</summary>
    public static SceneObject Build(string word, bool isStatic = true) => new("Sign")
    {
        Components =
        {
            new MeshRenderer
            {
                mesh = Board(Array.IndexOf(words, word)), material = paint, isStatic = isStatic, castsShadow = false,
            },
            new MeshRenderer { mesh = back, isStatic = isStatic },
        },
    };

    /// <summary>
    /// Sits 0.06 m towards the reader, just beyond half the thickness of the back, so that the back
    /// doesn't cover it.
    /// </summary>
    static Mesh Board(int row) =>
        Swatch.Of(sheet, 0, row * RowPixels, PixelsWide, RowPixels).Panel(Width, Height).Moved(0, -Height, -0.06f);
}
