using Content.Painting;
using static App.Clothing.RenderChannel;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Wrestler;

/// <summary>
/// Hangs at the shop's front, where no car gets at it, and shows which tattoos can be had: nothing else does. It looks along z.
/// </summary>
static class PatternSheet
{
    const int Width = 320, Height = 400;
    const float Metres = 0.72f;

    /// <summary>Each with the middle of its picture on the skin's sheet, and where it stands on this one.</summary>
    static readonly (string Id, int FromX, int FromY, int X, int Y)[] patterns =
        [("eagleInk", 192, 146, 160, 78), ("kiteInk", 192, 164, 62, 196), ("sunInk", 576, 182, 232, 200), ("flameInk", 192, 344, 160, 384)];

    public static SceneObject Build()
    {
        const float Tall = Metres * Height / Width, Foot = 0.95f;
        var paper = Texture.Painted(Width, Height, static canvas => canvas.Clear(Palette.Chalk.ToPaint()));
        var frame = Scenery("Frame", Box(Palette.Gold, Metres + 0.08f, Tall + 0.08f, 0.03f, 0, Foot - 0.04f, 0));
        return frame.With(new SceneObject("Patterns")
        {
            Components =
            {
                new MeshRenderer
                {
                    mesh = Swatch.Of(paper, 0, 0, Width, Height).Panel(Metres, Tall).Turned(yaw: 180).Moved(0, Foot, 0.018f),
                    material = new Material { Name = "Patterns", texture = paper }, isStatic = false,
                },
                new RenderTextureCombiner { properties = Array.ConvertAll(patterns, Layer) },
            },
        });
    }

    static PropertyChannel Layer((string Id, int FromX, int FromY, int X, int Y) pattern) => new()
    {
        tex = Resources.Load<Texture>($"Wrestler/Tattoos/{pattern.Id}"), saveOriginalSize = true,
        dx = pattern.X - pattern.FromX, dy = pattern.Y - pattern.FromY,
    };
}
