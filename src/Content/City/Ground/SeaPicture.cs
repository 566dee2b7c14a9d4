namespace Content.City.Ground;

/// <summary>Light that plays on small waves: a net of bright lines, which joins on to itself on all sides.</summary>
static class SeaPicture
{
    /// <summary>Metres that one picture covers.</summary>
    public const float Width = 13;

    /// <summary>Waves along one side, and how much darker it is between the lines.</summary>
    const int Waves = 7;
    const float Shade = 0.13f, LineWidth = 0.22f;

    const int Pixels = 256;

    public static readonly Texture Texture = Build();

    static Texture Build()
    {
        var luck = new Random(7);
        var crests = new Vector2[Waves * Waves];
        for (var i = 0; i < crests.Length; i++)
            crests[i] = new Vector2(i % Waves, i / Waves) + new Vector2(luck.Between(0.1f, 0.9f), luck.Between(0.1f, 0.9f));
        var texture = new Texture(Pixels, Pixels) { Name = "Sea" };
        for (var i = 0; i < texture.Pixels.Length; i++)
        {
            var light = 1 - Shade * Maths.SmoothStep(FromLine(crests, Bent(new Vector2(i % Pixels, i / Pixels) / Pixels)) / LineWidth);
            texture.Pixels[i] = new Color(light, light, light).Packed;
        }
        return texture;
    }

    /// <summary>No line on water is straight.</summary>
    static Vector2 Bent(Vector2 place)
    {
        var turn = place * MathF.Tau;
        var (aside, ahead) = (MathF.Sin(turn.Y * 3) + MathF.Sin(turn.Y * 5 + 1), MathF.Sin(turn.X * 4) + MathF.Sin(turn.X * 7 + 2));
        return place * Waves + new Vector2(aside, ahead) * 0.16f;
    }

    /// <summary>How much nearer the nearest crest is than the next one.</summary>
    static float FromLine(Vector2[] crests, Vector2 place)
    {
        var (column, row) = ((int)MathF.Floor(place.X), (int)MathF.Floor(place.Y));
        var (nearest, next) = (float.MaxValue, float.MaxValue);
        for (var aside = -1; aside <= 1; aside++)
            for (var ahead = -1; ahead <= 1; ahead++)
            {
                var (x, y) = (column + aside, row + ahead);
                var (insideX, insideY) = ((x + 2 * Waves) % Waves, (y + 2 * Waves) % Waves);
                var distance = Vector2.Distance(place, crests[insideY * Waves + insideX] + new Vector2(x - insideX, y - insideY));
                (nearest, next) = distance < nearest ? (distance, nearest) : (nearest, MathF.Min(next, distance));
            }
        return next - nearest;
    }
}
