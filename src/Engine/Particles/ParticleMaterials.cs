namespace Engine.Particles;

/// <summary>Small pale pictures, painted in code, to be coloured by the particles.</summary>
public static class ParticleMaterials
{
    const int Usual = 64;

    /// <summary>Pictures of one kind, so that a cloud or a fire doesn't repeat itself.</summary>
    const int Variety = 4;

    /// <summary>A round patch without an edge: dust, mist, foam.</summary>
    public static readonly Material Soft = Painted("Soft", (x, y) => Fade(Round(x, y)));

    /// <summary>Puffs that billow, darker in their folds.</summary>
    public static readonly Material Smoke = Painted("Smoke", Puff, size: 96, pictures: Variety);

    /// <summary>Tongues of fire, their tips up: hot inside, red at the rim.</summary>
    public static readonly Material Flame = Painted("Flame", Tongue, glow: 1, size: 96, pictures: Variety);

    /// <summary>A hot core in a small halo.</summary>
    public static readonly Material Spark = Painted("Spark", static (x, y) =>
        Step(0.45f, 0.2f, Round(x, y)) + 0.35f * Fade(Round(x, y)), glow: 1);

    /// <summary>A drop, denser towards its lower right.</summary>
    public static readonly Material Droplet = Painted("Droplet", (x, y) =>
        Step(0.95f, 0.75f, Round(x, y)) * float.Lerp(0.5f, 1, Step(0.1f, 0.9f, Round(x + 0.35f, y - 0.35f))));

    /// <summary>A clean square: confetti, splinters.</summary>
    public static readonly Material Paper = Painted("Paper", static (_, _) => 1);

    /// <param name="cover">From the place, each way -1 to 1, y up.</param>
    /// <param name="size">Pixels each way.</param>
    public static Material Painted(string name, Func<float, float, float> cover, float glow = 0, int size = Usual) =>
        Painted(name, (x, y, _) => Color.White with { A = cover(x, y) }, glow, size, pictures: 1);

    static Material Painted(string name, Func<float, float, int, Color> paint, float glow = 0, int size = Usual, int pictures = 1)
    {
        var width = size * pictures;
        var texture = new Texture(width, size) { Name = name, Repeats = false };
        for (var i = 0; i < texture.Pixels.Length; i++)
        {
            var (column, row) = (i % width, i / width);
            var (x, y) = ((column % size + 0.5f) / size * 2 - 1, 1 - (row + 0.5f) / size * 2);
            texture.Pixels[i] = paint(x, y, column / size).Packed;
        }
        return new Material
        {
            Name = name,
            texture = texture,
            blend = BlendMode.Transparent,
            glow = glow,
        };
    }

    /// <summary>Balls of vapour that run into each other.</summary>
    static Color Puff(float x, float y, int picture)
    {
        const int Balls = 7;
        var thickness = Ball(x, y, 0.5f);
        for (var ball = 0; ball < Balls; ball++)
        {
            var (sin, cos) = MathF.SinCos(ball * MathF.Tau / Balls + picture * 0.8f + 0.4f * MathF.Sin(ball * 2.3f + picture));
            var radius = 0.27f + 0.08f * MathF.Sin(ball * 4.1f + picture * 2.7f);
            thickness += Ball(x - cos * (0.78f - radius), y - sin * (0.78f - radius), radius);
        }
        var light = float.Lerp(0.8f, 1, Step(0.3f, 1.4f, thickness));
        return new(light, light, light, Step(0.12f, 0.85f, thickness) * Step(1, 0.85f, Round(x, y)));

        static float Ball(float x, float y, float radius) => MathF.Exp(-(x * x + y * y) / (radius * radius));
    }

    /// <summary>One large tongue and one that licks beside it.</summary>
    static Color Tongue(float x, float y, int picture)
    {
        var side = picture % 2 == 0 ? 1 : -1;
        var depth = MathF.Max(Inside(x, y, 1, picture * 1.7f), Inside(x + side * 0.42f, y, 0.62f, picture * 2.3f + 1));
        // Redder towards the rim and the tip.
        var heat = Math.Clamp(depth * 2.6f - (y + 1) * 0.16f, 0, 1);
        return new(1, float.Lerp(0.42f, 1, heat), float.Lerp(0.2f, 1, heat * heat), Step(0, 0.09f, depth));

        static float Inside(float x, float y, float size, float bend)
        {
            var height = (y + 1) / 2 / size;
            if (height >= 1)
                return 0;
            var middle = 0.22f * height * MathF.Sin(height * 4.5f + bend);
            return size * 1.55f * MathF.Sqrt(height) * (1 - height) * (1 + 0.12f * MathF.Sin(height * 11 + bend * 2))
                - MathF.Abs(x - middle);
        }
    }

    static float Round(float x, float y) => MathF.Sqrt(x * x + y * y);

    static float Fade(float distance) => Step(1, 0.1f, distance);

    /// <summary>0 before the first, 1 from the second on, smooth between; the first may be the greater one.</summary>
    static float Step(float none, float full, float value) => Maths.SmoothStep((value - none) / (full - none));
}
