/*
 * Builds a closed spline from a fixed list of points and a plane that follows it, with a trail
 * behind and a turning propeller in front. The spline belongs to the outer object and the follower
 * to its child, so the plane moves while the object that holds its course stays where it was put.
 */
using Content.Things;
using static Content.Things.Placing;

namespace Content.TownSquare.Things;

/// <summary>A toy plane that flies its rounds above the roofs and writes a white line into the sky.</summary>
static class StuntPlane
{
    /// <summary>
    /// Points in the space of the outer object, between 8.5 and 14 high. The course is closed, so
    /// the last point leads back to the first.
    /// </summary>
    static readonly Vector3[] course =
    [
        new(-16, 11, -6), new(-10, 14, 12), new(6, 12, 15), new(17, 10, 4), new(8, 8.5f, -5), new(-6, 9, 4), new(-15, 12, 8),
        new(-18, 14, -12), new(0, 13, -17), new(15, 11, -13), new(4, 9.5f, 0),
    ];

    public static SceneObject Build()
    {
        var way = new Spline { closed = true, points = [.. course.Select(point => new SplinePoint(point))] };
        return new SceneObject("Stunt plane")
        {
            Components = { way },
            Children =
            {
                new SceneObject("Plane")
                {
                    // The trail starts narrow and nearly opaque and ends five times as wide and
                    // fully transparent, as smoke that spreads.
                    Components =
                    {
                        new MeshRenderer { mesh = Plane() },
                        new SplineFollower { spline = way, speed = 9 },
                        new TrailRenderer
                        {
                            life = 3.5f, step = 0.4f, startWidth = 0.12f, endWidth = 0.6f,
                            startColor = Palette.Chalk with { A = 0.8f }, endColor = Palette.Chalk with { A = 0 },
                        },
                    },
                    Children =
                    {
                        new SceneObject("Propeller")
                        {
                            Components = { new MeshRenderer { mesh = Propeller() }, new Rotor { degreesPerSecond = 1300 } },
                        }.At(0, 0, 0.52f),
                    },
                },
            },
        };
    }

    /// <summary>
    /// The fuselage is turned by 90 degrees because a lathe stands upright: its top at 0.5 becomes
    /// the nose at z 0.5, just behind the propeller at 0.52. The struts are 0.36 high around 0.1
    /// and so span exactly from the lower wing at -0.08 to the upper one at 0.28.
    /// </summary>
    static Mesh Plane() => Shapes.Combine(
        Shapes.Lathe([new(0, 0.5f), new(0.13f, 0.46f), new(0.15f, 0.1f), new(0.05f, -0.6f), new(0, -0.62f)], 10)
            .Turned(pitch: 90).Tinted(Palette.Red),
        Shapes.Block(1.7f, 0.03f, 0.32f, 0.012f).Moved(0, -0.08f, 0.16f).Tinted(Palette.Yellow),
        Shapes.Block(1.7f, 0.03f, 0.32f, 0.012f).Moved(0, 0.28f, 0.2f).Tinted(Palette.Yellow),
        Shapes.Box(0.02f, 0.36f, 0.03f).Moved(0.6f, 0.1f, 0.18f).Tinted(Palette.Ink),
        Shapes.Box(0.02f, 0.36f, 0.03f).Moved(-0.6f, 0.1f, 0.18f).Tinted(Palette.Ink),
        Shapes.Block(0.6f, 0.025f, 0.18f, 0.01f).Moved(0, 0.02f, -0.54f).Tinted(Palette.Yellow),
        Shapes.Block(0.025f, 0.26f, 0.2f, 0.01f).Moved(0, 0.14f, -0.54f).Tinted(Palette.Red));

    static Mesh Propeller() => Shapes.Combine(
        Shapes.Block(0.6f, 0.05f, 0.015f, 0.005f).Tinted(Palette.DarkWood), Shapes.Sphere(0.04f, 8).Tinted(Palette.Gold));
}
