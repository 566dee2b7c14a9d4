/*
 * Paints one square tile of overlapping fans into a texture and lays it on a floor plane. Build
 * divides the floor's size by Repeat to get the texture scale, so the fans keep their size on any
 * floor. A floor 35 m wide shows 35 / 3.2, about 10.9 tiles.
 */
using Content.Painting;

namespace Content.Places.Casino.Rooms;

/// <summary>Fans in overlapping rows, woven in wine and gold.</summary>
static class Carpet
{
    /// <summary>One repeat of the pattern, in metres.</summary>
    const float Repeat = 3.2f;

    const int Edge = 512;

    /// <summary>
    /// Largest first, because each disc covers the one before: the gold at 0.965 stays visible as a
    /// thin rim outside 0.93.
    /// </summary>
    static readonly (float Radius, Color Color)[] fan =
    [
        (1, Decor.Wine.Darker(0.3f)), (0.965f, Palette.Gold.Darker(0.58f)), (0.93f, Decor.Wine.Darker(0.12f)),
        (0.72f, Decor.Plum.Darker(0.05f)),
        (0.66f, Decor.Wine.Darker(0.05f)), (0.44f, Palette.Gold.Darker(0.6f)), (0.41f, Decor.Wine.Darker(0.25f)),
        (0.18f, Palette.Gold.Darker(0.55f)),
    ];

    static readonly Texture weave = Texture.Painted(Edge, Edge, canvas =>
    {
        // Eight rows and two columns fill one repeat. The loops run past it on all sides, so discs
        // that reach in over an edge are painted too and the tiles join.
        using var brush = new Brush(canvas, 0, 0, Edge, Edge, new(Repeat, Repeat));
        // From the top down, each row over the one above it.
        for (var row = 10; row >= -2; row--)
            for (var column = -1; column <= 2; column++)
                foreach (var (radius, color) in fan)
                    brush.Disc((column + row % 2 * 0.5f) * Repeat / 2, row * Repeat / 8, radius * Repeat / 4, color);
    });

    public static SceneObject Build(float width, float depth) => new("Carpet")
    {
        Components =
        {
            new MeshRenderer
            {
                mesh = Shapes.Plane(width, depth, 12), isStatic = true, castsShadow = false,
                material = new() { Name = "Carpet", texture = weave, textureScale = new Vector2(width, depth) / Repeat },
            },
        },
    };
}
