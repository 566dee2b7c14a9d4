namespace Content.Effects;

/// <summary>Particle pictures of the game's own.</summary>
static class EffectPictures
{
    /// <summary>A pointed leaf with a vein.</summary>
    public static readonly Material Leaf = ParticleMaterials.Painted("Leaf", static (x, y) =>
        MathF.Abs(x) < 0.55f * MathF.Cos(y * MathF.PI / 2) ? MathF.Abs(x) < 0.05f ? 0.7f : 1 : 0);

    /// <summary>A jagged flash from edge to edge.</summary>
    public static readonly Material Bolt = ParticleMaterials.Painted("Bolt", static (x, y) =>
    {
        var zigzag = 0.32f * MathF.Asin(MathF.Sin(y * 7)) + 0.12f * MathF.Asin(MathF.Sin(y * 17 + 1));
        var aside = MathF.Abs(x - zigzag);
        return Math.Clamp(1.2f - aside * 13, 0, 1) + 0.35f * Math.Clamp(1 - aside * 3.5f, 0, 1) * (1 - MathF.Abs(y));
    }, glow: 1);

    /// <summary>A sharp piece of glass, stone or wood.</summary>
    public static readonly Material Splinter = ParticleMaterials.Painted("Splinter", static (x, y) =>
        y < 0.9f - 2.6f * MathF.Abs(x + 0.15f) && y > -0.8f + 0.7f * x ? 1 : 0);

    /// <summary>Burning gas, bright by itself.</summary>
    public static readonly Material FireBall = Glowing(ParticleMaterials.Smoke, "Fire ball");

    /// <summary>A round light.</summary>
    public static readonly Material Glow = Glowing(ParticleMaterials.Soft, "Glow");

    static Material Glowing(Material picture, string name)
    {
        var glowing = picture.Copy();
        (glowing.Name, glowing.glow) = (name, 1);
        return glowing;
    }
}
