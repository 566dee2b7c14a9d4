/*
 * Assembles the stage, roof, posts, bulbs, musician and five places for listeners into one object
 * on the ground layer. The musician is built first, because the bulbs' MusicLight needs his audio
 * source and the listeners need his transform to look at. Meshes are put together from tinted
 * primitives, and their heights and radii are tied to the two constants, so a change of the radius
 * also moves posts, roof edge and bulbs.
 */
using Content.TownSquare.People;
using static Content.Things.Placing;

namespace Content.TownSquare.Things;

/// <summary>A round stage with a roof, two steps up. Whoever plays stands in front and looks towards -z.</summary>
static class Bandstand
{
    /// <summary>
    /// Both cylinders of the stage start at the ground, the wider one a single step high and the
    /// inner one two. Whatever stands on the stage therefore has to be at twice the step height,
    /// 0.36.
    /// </summary>
    const float Radius = 2.9f, StepHeight = 0.18f;

    static readonly Material bulbLight = new() { Name = "Coloured bulbs", glow = 1 };
    static readonly Color[] bulbColors =
        [Palette.Yellow, Palette.Red.Lighter(0.15f), Palette.LampLight.color, Palette.Teal.Lighter(0.3f)];

    public static SceneObject Build()
    {
        var musician = StreetMusician.Build().At(0, StepHeight * 2, -1, yaw: 180);
        var bandstand = new SceneObject("Bandstand")
        {
            Layer = Layers.Ground,
            Children =
            {
                Shaped("Stage", Shapes.Combine(
                    Shapes.Cylinder(Radius + 0.45f, StepHeight, 20).Standing().Tinted(Palette.Stone.Lighter(0.2f)),
                    Shapes.Cylinder(Radius, StepHeight * 2, 20).Standing().Tinted(Palette.Wood))),
                Scenery("Roof", Roof()), musician,
                new SceneObject("Bulbs")
                {
                    Components =
                    {
                        new MeshRenderer { mesh = Bulbs(), material = bulbLight, castsShadow = false },
                        new MusicLight { music = musician.Find<AudioSource>() },
                    },
                },
            },
        };
        for (var post = 0; post < 6; post++)
        {
            // The half step turns the ring so that posts stand at 30, 90, 150 degrees and so on.
            // The direction -z, at 180 degrees, then falls between two posts and the musician is
            // not hidden from the front.
            var (sin, cos) = MathF.SinCos((post + 0.5f) * MathF.Tau / 6);
            bandstand.Children.Add(Solid("Post", Post(), new(0.16f, 3.2f, 0.16f))
                .At(sin * (Radius - 0.25f), StepHeight * 2, cos * (Radius - 0.25f)));
        }
        // Where one hears best.
        for (var listener = -2; listener <= 2; listener++)
        {
            // Five places on an arc of radius 5 before the stage, 0.42 radians or about 24 degrees
            // apart. The yaw is the negative angle, which turns each one back to the middle:
            // number 2 stands at x 3.7, z -3.3 and is turned by -48 degrees.
            var (sin, cos) = MathF.SinCos(listener * 0.42f);
            var spot = new RestingPlace { sight = musician.Transform, longestStay = 40 };
            bandstand.Children.Add(new SceneObject("Listener") { Components = { spot } }
                .At(sin * 5, 0, -cos * 5, yaw: -listener * 0.42f * Maths.RadiansToDegrees));
        }
        return bandstand;
    }

    static Mesh Post() => Shapes.Combine(
        Shapes.Cylinder(0.07f, 3, 8).Standing().Tinted(Palette.Chalk),
        Shapes.Cylinder(0.12f, 0.2f, 8).Standing().Tinted(Palette.Teal),
        Shapes.Cylinder(0.14f, 0.12f, 8).Moved(0, 2.94f, 0).Tinted(Palette.Teal));

    /// <summary>Around the edge of the roof.</summary>
    static Mesh Bulbs()
    {
        // The count is a multiple of the four colours, so the pattern closes without two equal
        // neighbours where the ring ends.
        var bulbs = new Mesh[24];
        for (var i = 0; i < bulbs.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / bulbs.Length);
            bulbs[i] = Shapes.Sphere(0.07f, 6).Moved(sin * (Radius + 0.3f), 3.26f, cos * (Radius + 0.3f))
                .Tinted(bulbColors[i % bulbColors.Length]);
        }
        return Shapes.Combine(bulbs);
    }

    /// <summary>
    /// The profile runs from the tip down to the edge and back to the axis at 3.3, which closes the
    /// underside.
    /// </summary>
    static Mesh Roof() => Shapes.Combine(
        Shapes.Lathe([new(0, 5.1f), new(1.2f, 4.35f), new(Radius + 0.4f, 3.5f), new(Radius + 0.4f, 3.3f), new(0, 3.3f)], 12, 0)
            .Graded(Palette.Teal.Darker(0.15f), Palette.Teal.Lighter(0.1f)),
        Shapes.Sphere(0.16f, 8).Moved(0, 5.15f, 0).Tinted(Palette.Gold));
}
