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

    /// <summary>A wave that runs outwards, steep in front.</summary>
    public static readonly Material Ring = ParticleMaterials.Painted("Ring", static (x, y) =>
    {
        var distance = MathF.Sqrt(x * x + y * y);
        return distance > 0.86f ? Maths.SmoothStep((0.97f - distance) / 0.11f) : Maths.SmoothStep((distance - 0.62f) / 0.24f);
    }, size: 128);

    /// <summary>Burning gas, bright by itself.</summary>
    public static readonly Material FireBall = Glowing(ParticleMaterials.Smoke, "Fire ball");

    /// <summary>A round light.</summary>
    public static readonly Material Glow = Glowing(ParticleMaterials.Soft, "Glow");

    /// <summary>Molten matter, page by page. The last page leads back to the first.</summary>
    public static Material Boiling(int pages) => ParticleMaterials.Painted("Boiling", (x, y) =>
    {
        var (across, down) = ((x + 1) / 2 * pages, (1 - y) / 2 * pages);
        var (column, row) = (MathF.Floor(across), MathF.Floor(down));
        var turn = (row * pages + column) / (pages * pages) * MathF.Tau;
        var place = new Vector2(across - column, down - row) * 2 - Vector2.One;
        var lumps = 0.16f * MathF.Sin(MathF.Atan2(place.Y, place.X) * 5 + turn) * MathF.Cos(place.Length() * 9 - turn * 2);
        return Math.Clamp(1.15f - place.Length() * 1.3f + lumps, 0, 1);
    }, glow: 1, size: 256);

    public static Material Glowing(Material picture, string name)
    {
        var glowing = picture.Copy();
        (glowing.Name, glowing.glow) = (name, 1);
        return glowing;
    }
}
