namespace Engine.Particles;

/// <summary>Small white pictures, painted in code, to be coloured by the particles.</summary>
public static class ParticleMaterials
{
    const int Size = 64;

    /// <summary>A round patch without an edge: dust, mist, foam.</summary>
    public static readonly Material Soft = Painted("Soft", (x, y) => Fade(Round(x, y)));

    /// <summary>A puff with a lumpy edge.</summary>
    public static readonly Material Smoke = Painted("Smoke", static (x, y) =>
    {
        var edge = 0.84f + 0.13f * MathF.Abs(MathF.Sin(MathF.Atan2(y, x) * 3.5f + 0.4f));
        return Step(edge, edge - 0.3f, Round(x, y));
    });

    /// <summary>One tongue of fire, its tip up.</summary>
    public static readonly Material Flame = Painted("Flame", static (x, y) =>
    {
        var height = (y + 1) / 2;
        return Step(0, 0.16f, 1.75f * MathF.Sqrt(height) * (1 - height) - MathF.Abs(x));
    }, glow: 1);

    /// <summary>A hot core in a small halo.</summary>
    public static readonly Material Spark = Painted("Spark", static (x, y) =>
        Step(0.45f, 0.2f, Round(x, y)) + 0.35f * Fade(Round(x, y)), glow: 1);

    /// <summary>A drop, denser towards its lower right.</summary>
    public static readonly Material Droplet = Painted("Droplet", (x, y) =>
        Step(0.95f, 0.75f, Round(x, y)) * float.Lerp(0.5f, 1, Step(0.1f, 0.9f, Round(x + 0.35f, y - 0.35f))));

    /// <summary>A clean square: confetti, splinters.</summary>
    public static readonly Material Paper = Painted("Paper", static (_, _) => 1);

    /// <param name="cover">From the place, each way -1 to 1, y up.</param>
    public static Material Painted(string name, Func<float, float, float> cover, float glow = 0)
    {
        var texture = new Texture(Size, Size) { Name = name, Repeats = false };
        for (var i = 0; i < texture.Pixels.Length; i++)
        {
            var (x, y) = ((i % Size + 0.5f) / Size * 2 - 1, 1 - (i / Size + 0.5f) / Size * 2);
            texture.Pixels[i] = (Color.White with { A = cover(x, y) }).Packed;
        }
        return new Material
        {
            Name = name,
            texture = texture,
            blend = BlendMode.Transparent,
            glow = glow,
        };
    }

    static float Round(float x, float y) => MathF.Sqrt(x * x + y * y);

    static float Fade(float distance) => Step(1, 0.1f, distance);

    /// <summary>0 before the first, 1 from the second on, smooth between; the first may be the greater one.</summary>
    static float Step(float none, float full, float value) => Maths.SmoothStep((value - none) / (full - none));
}
