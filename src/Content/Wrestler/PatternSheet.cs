using Content.Painting;
using static App.Clothing.RenderChannel;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Wrestler;

/// <summary>Stands on an easel before the shop and shows which tattoos can be had. It looks along z.</summary>
static class PatternSheet
{
    const int Width = 320, Height = 400;
    const float Metres = 0.72f;

    /// <summary>Each with the middle of its picture on the skin's sheet, and where it stands on this one.</summary>
    static readonly (string Id, int FromX, int FromY, int X, int Y)[] patterns =
        [("eagleInk", 192, 146, 160, 78), ("kiteInk", 192, 164, 62, 196), ("sunInk", 576, 182, 232, 200), ("flameInk", 192, 344, 160, 384)];

    public static SceneObject Build()
    {
        const float Tall = Metres * Height / Width, Ledge = 0.6f;
        var paper = Texture.Painted(Width, Height, static canvas => canvas.Clear(Palette.Chalk.ToPaint()));
        var easel = Solid("Easel", Shapes.Combine(
            Box(Palette.Gold, Metres + 0.08f, Tall + 0.08f, 0.03f, 0, Ledge - 0.04f, 0),
            Box(Palette.DarkWood, Metres + 0.1f, 0.04f, 0.08f, 0, Ledge - 0.08f, 0),
            Leg(-0.34f, -0.04f, -0.1f), Leg(0.34f, -0.04f, 0.1f), Leg(0, -0.45f, 0)), new(Metres, 1.6f, 0.2f));
        return easel.With(new SceneObject("Patterns")
        {
            Components =
            {
                new MeshRenderer
                {
                    mesh = Swatch.Of(paper, 0, 0, Width, Height).Panel(Metres, Tall).Turned(yaw: 180).Moved(0, Ledge, 0.018f),
                    material = new Material { Name = "Patterns", texture = paper }, isStatic = false,
                },
                new RenderTextureCombiner { properties = Array.ConvertAll(patterns, Layer) },
            },
        });
    }

    static Mesh Leg(float x, float z, float topX) => Beam(Palette.DarkWood, new(x, 0, z), new(topX, 1.62f, -0.04f), 0.035f);

    static PropertyChannel Layer((string Id, int FromX, int FromY, int X, int Y) pattern) => new()
    {
        tex = Resources.Load<Texture>($"Wrestler/Tattoos/{pattern.Id}"), saveOriginalSize = true,
        dx = pattern.X - pattern.FromX, dy = pattern.Y - pattern.FromY,
    };
}
