/*
 * Models a curled-up cat from squashed spheres in one mesh, with a component for its breathing
 * beside the renderer. The body lies along x with the head at the +x end, and the cat rests on y
 * 0.
 */
using static Content.Things.Crafting;

namespace Content.Places.Salon;

/// <summary>Has the best place in the shop.</summary>
static class SleepingCat
{
    static readonly Color fur = Palette.Orange.Darker(0.08f), belly = Palette.Chalk;

    public static SceneObject Build() => new("Cat")
    {
        Components = { new MeshRenderer { mesh = Curled() }, new Breathing() },
    };

    /// <summary>The tail lies around the paws.</summary>
    static Mesh Curled()
    {
        var parts = new List<Mesh>
        {
            Shapes.Sphere(0.17f, 12).Scaled(1.25f, 0.72f, 0.85f).Moved(0, 0.11f, 0).Tinted(fur),
            Shapes.Sphere(0.085f, 10).Scaled(1.1f, 0.9f, 1).Moved(0.17f, 0.1f, 0.07f).Tinted(fur),
            Shapes.Sphere(0.04f, 8).Moved(0.215f, 0.08f, 0.12f).Tinted(belly),
            Post(fur.Darker(0.1f), 0.028f, 0.05f, 0.14f, 0.155f, 0.1f, 4, top: 0),
            Post(fur.Darker(0.1f), 0.028f, 0.05f, 0.2f, 0.155f, 0.03f, 4, top: 0),
        };
        for (var i = 0; i < 7; i++)
        {
            // The angle goes from -2.6 to -0.44, which leads the tail around the -x end, away from
            // the head. Steps of 0.36 keep the balls touching; larger ones would tear the tail
            // apart.
            var (sin, cos) = MathF.SinCos(-2.6f + i * 0.36f);
            parts.Add(Shapes.Sphere(0.036f, 7).Moved(sin * 0.2f, 0.04f, -cos * 0.15f)
                .Tinted(i == 6 ? belly : i % 2 == 0 ? fur.Darker(0.12f) : fur));
        }
        // Thin discs at x -0.11, -0.03 and 0.05, slightly higher than the body, so that they show
        // as stripes across its back.
        for (var i = -1; i <= 1; i++)
            parts.Add(Shapes.Sphere(0.172f, 10).Scaled(0.13f, 0.73f, 0.84f).Moved(i * 0.08f - 0.03f, 0.112f,
                0).Tinted(fur.Darker(0.15f)));
        return Shapes.Combine([.. parts]);
    }
}
