namespace Content.Effects;

/// <summary>White pictures that cover less and less towards their edges.</summary>
static class SoftEdges
{
    const int Pixels = 32;

    /// <summary>For a band: soft on its long sides.</summary>
    public static Texture Across() => Paint(1, (_, y) => 1 - y * y);

    public static Texture Round() => Paint(Pixels, (x, y) => 1 - MathF.Sqrt(x * x + y * y));

    /// <param name="cover">From the place, each way -1 to 1.</param>
    static Texture Paint(int width, Func<float, float, float> cover)
    {
        var texture = new Texture(width, Pixels) { Repeats = false };
        for (var i = 0; i < texture.Pixels.Length; i++)
        {
            var (x, y) = ((i % width + 0.5f) / width * 2 - 1, (i / width + 0.5f) / Pixels * 2 - 1);
            texture.Pixels[i] = (Color.White with { A = Maths.SmoothStep(cover(x, y)) }).Packed;
        }
        return texture;
    }
}
