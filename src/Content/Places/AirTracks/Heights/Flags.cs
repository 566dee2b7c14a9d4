/*
 * Makes flag poles with coloured cloths, and the wind that goes with them. Flag can be called for
 * any number of poles, each with its own colour, while Wind hands the one shared cloth mesh to a
 * FlagWind component. A change to that mesh therefore shows on every flag.
 */
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Places.AirTracks.Heights;

/// <summary>Flags on poles. All cloths are one mesh, so that a single wind moves them all at once.</summary>
static class Flags
{
    const float Length = 2.6f, Width = 1.3f;
    const int Folds = 8;

    /// <summary>
    /// The ball sits at the tip of the pole, 6.55 up.
    /// </summary>
    static readonly Mesh cloth = Cloth(), pole = Shapes.Combine(
        Post(Palette.Chalk, 0.07f, 6.5f), Shapes.Sphere(0.14f, 6).Moved(0, 6.55f, 0).Tinted(Palette.Gold));

    public static SceneObject Wind() => new("Wind") { Components = { new FlagWind { cloth = cloth } } };

    public static SceneObject Flag(Color color) => Scenery("Flag pole", pole)
        .With(new CapsuleCollider { center = new(0, 3.2f, 0), radius = 0.1f, height = 6.4f })
        .With(new SceneObject("Flag") { Components = { new MeshRenderer { mesh = cloth, material = color } } }.At(0, 6.2f, 0));

    /// <summary>Hangs down from height 0 and flies towards x; seen from both sides.</summary>
    static Mesh Cloth()
    {
        var builder = new MeshBuilder();
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            for (var fold = 0; fold <= Folds; fold++)
            {
                var x = Length * fold / Folds;
                builder.Vertex(new(x, -Width, 0), new(0, 0, side));
                // Bottom is added before top, so top - 3 and top - 2 are the previous column, top
                // - 1 and top this one.
                var top = builder.Vertex(new(x, 0, 0), new(0, 0, side));
                if (fold == 0)
                    continue;
                // The two sides wind in opposite order, to match their opposite normals.
                if (side < 0)
                    builder.Face(top - 3, top - 2, top).Face(top - 3, top, top - 1);
                else
                    builder.Face(top - 3, top, top - 2).Face(top - 3, top - 1, top);
            }
        return builder.Build("Flag cloth");
    }
}
