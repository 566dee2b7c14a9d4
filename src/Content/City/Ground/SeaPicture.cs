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

    /// <summary>From 0 between the lines to 1 on them.</summary>
    static readonly float[] lines = Lines();

    public static readonly Texture Texture = Picture("Sea", static line =>
    {
        var light = 1 - Shade * (1 - line);
        return new(light, light, light);
    });

    /// <summary>Only the lines, thinner, and nothing between them.</summary>
    public static readonly Texture Light = Picture("Light of the sea", static line => Color.White with { A = line * line });

    static Texture Picture(string name, Func<float, Color> look) =>
        new(Pixels, Pixels, [.. lines.Select(line => look(line).Packed)]) { Name = name };

    static float[] Lines()
    {
        var luck = new Random(7);
        var crests = new Vector2[Waves * Waves];
        for (var i = 0; i < crests.Length; i++)
            crests[i] = new Vector2(i % Waves, i / Waves) + new Vector2(luck.Between(0.1f, 0.9f), luck.Between(0.1f, 0.9f));
        var lines = new float[Pixels * Pixels];
        for (var i = 0; i < lines.Length; i++)
            lines[i] = 1 - Maths.SmoothStep(FromLine(crests, Bent(new Vector2(i % Pixels, i / Pixels) / Pixels)) / LineWidth);
        return lines;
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
