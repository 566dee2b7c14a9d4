/*
 * Builds five hanging lamps, their visible beams and the dust between them as one object. The
 * parts of all lamps are merged by material into three meshes: shades, bulbs and beams. Places
 * count from the middle of the ring, and Build leaves it to its caller to move the whole there.
 */
using Engine.Particles.Emitters;
using static Content.Places.RingHall.HallPlan;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Places.RingHall;

/// <summary>Hanging lamps over the ring. In their light stands the dust of a hundred stamping men.</summary>
static class RingLamps
{
    const float Height = 6.4f, Spread = 2.6f;

    /// <summary>
    /// Additive, so a beam only brightens what lies behind it and never hides the fighters.
    /// </summary>
    static readonly Material beam = new()
    {
        Name = "Light beam", color = Palette.LampLight.color, glow = 1, blend = BlendMode.Additive, haze = false,
    };

    /// <summary>Fades out towards the ring.</summary>
    static readonly Mesh cone = Shapes.Lathe([new(0.5f, 0), new(2, RingHeight + 0.2f - Height)], 16, 180)
        .Graded(Color.White with { A = 0 }, Color.White with { A = 0.17f });

    /// <summary>
    /// Sits inside the shade, its middle a little above the rim.
    /// </summary>
    static readonly Mesh bulb = Shapes.Sphere(0.2f, 10).Moved(0, 0.12f, 0);

    /// <summary>
    /// The cable's length follows from Roof and Height. The outer shell is listed downwards and the
    /// pale lining upwards, like the two sides of one closed outline.
    /// </summary>
    static readonly Mesh shade = Shapes.Combine(
        Trunk(Palette.Ink, 0.02f, Roof - Height, 0.02f).Moved(0, 0.5f, 0),
        Shapes.Lathe([new(0.1f, 0.55f), new(0.16f, 0.4f), new(0.62f, 0)], 12).Tinted(Palette.Slate),
        Shapes.Lathe([new(0.6f, 0), new(0.16f, 0.38f)], 12).Tinted(Palette.Chalk));

    public static SceneObject Build()
    {
        var (shades, bulbs, lights) = (new MeshBuilder(), new MeshBuilder(), new MeshBuilder());
        // One lamp above each corner of a square 5.2 wide, and one above its middle.
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-1, -1), (1, -1), (1, 1), (-1, 1), (0, 0)])
        {
            var place = Matrix4x4.CreateTranslation(x * Spread, Height, z * Spread);
            shades.Add(shade, place);
            bulbs.Add(bulb, place);
            lights.Add(cone, place);
        }
        return Flat("Lamps", shades.Build("Lamps")).With(Glowing(bulbs, Palette.LampLight)).With(Glowing(lights, beam))
            .With(Dust());
    }

    /// <summary>
    /// Neither a bulb nor a beam may cast a shadow: they stand for the light itself.
    /// </summary>
    static MeshRenderer Glowing(MeshBuilder parts, Material material) =>
        new() { mesh = parts.Build("Light"), material = material, isStatic = true, castsShadow = false };

    /// <summary>
    /// At 14 a second and at most 9 seconds of life no more than about 126 motes are alive, just
    /// under maxCount. They fade in and out, so that none pops up or vanishes.
    /// </summary>
    static ParticleSystem Dust() => new()
    {
        rate = 14, maxCount = 130, shape = new BoxShape { size = new(9, 9, 9), axis = Vector3.UnitY },
        startLife = (6, 9), startSpeed = (0.02f, 0.1f), startSize = (0.02f, 0.05f),
        startColors = [Palette.LampLight.color with { A = 0.5f }], turbulence = 0.12f, drag = 0.4f,
        colorOverLife = [Color.White with { A = 0 }, Color.White, Color.White, Color.White with { A = 0 }],
    };
}
