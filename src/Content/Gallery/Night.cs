/*
 * Builds the night scene from a dim sky, a moon that serves as its sun light and a dome of stars.
 * The stars are one combined mesh, made when the class is first used and shared by whatever Build
 * returns.
 */
using Content.Things;

namespace Content.Gallery;

/// <summary>Dark enough for everything that glows.</summary>
static class Night
{
    /// <summary>Metres to the stars.</summary>
    const float Far = 400;

    const int Stars = 400;

    public static SceneObject Build() => new("Night")
    {
        Components =
        {
            new Sky
            {
                zenith = Color.Hex(0x0B1030), horizon = Color.Hex(0x5A3F7C), shade = Color.Hex(0x7C86C8), ground = Color.Hex(0x4A4468),
                ambient = 0.5f, clouds = 0, haze = 0.002f,
            },
        },
        Children =
        {
            new SceneObject("Moon")
            {
                Transform = { LocalEulerAngles = new(42, -60, 0) },
                Components = { new Light { isSun = true, color = Palette.Haze, intensity = 0.5f } },
            },
            new SceneObject("Stars") { Components = { new MeshRenderer { mesh = stars, material = shine, castsShadow = false } } },
        },
    };

    static readonly Material shine = new() { Name = "Stars", glow = 1, haze = false };

    /// <summary>Most are small, and a few are not white.</summary>
    static readonly Mesh stars = Shapes.Combine([.. Enumerable.Range(0, Stars).Select(static number =>
    {
        // The seed is the star's own number, so the stars stay put between runs as long as the
        // draws below keep their order.
        var random = new Random(number);
        // A power above 1 pulls stars towards the horizon: 0.5 becomes about 0.41.
        var (yaw, height) = (random.Between(0, MathF.Tau), MathF.Pow(random.NextSingle(), 1.3f));
        // Keeps the direction at length 1: height 0.6 gives 0.8, so 240 m up and 320 m out.
        var away = MathF.Sqrt(1 - height * height);
        var size = 0.6f + 1.3f * MathF.Pow(random.NextSingle(), 4);
        var color = random.Pick(Color.White, Color.White, Palette.Haze.Lighter(0.4f), Palette.Butter);
        return Shapes.Sphere(size, 4).Moved(MathF.Sin(yaw) * away * Far, height * Far, MathF.Cos(yaw) * away * Far).Tinted(color);
    })]);
}
