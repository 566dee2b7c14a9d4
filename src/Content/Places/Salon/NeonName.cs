/*
 * Builds the lettering and its two curls as one mesh when the class is first used. Each glyph is a
 * list of strokes in a unit square, with y up from the baseline. Write walks through the glyphs,
 * and Bend turns each stroke into beams from point to point, scaled and shifted by Place. An empty
 * glyph is a space.
 */
using static Content.Things.Crafting;

namespace Content.Places.Salon;

/// <summary>"Curl Up" in glass tubes, bent by hand. Seen from -z, its middle at x 0.</summary>
static class NeonName
{
    const float Height = 0.6f, Width = 0.42f, Gap = 0.22f, Thickness = 0.045f;

    public static readonly Mesh Mesh = Write();

    static Mesh Write()
    {
        Vector2[][][] letters =
        [
            [[.. Arc(0.5f, 0.5f, 0.5f, 45, 315)]],
            [[new(0, 1), .. Arc(0.5f, 0.45f, 0.45f, 180, 360, up: false), new(1, 1)]],
            [[new(0, 0), new(0, 1), new(0.5f, 1), .. Arc(0.5f, 0.74f, 0.26f, 90, -90), new(0.1f, 0.48f)],
                [new(0.5f, 0.48f), new(0.95f, 0)]],
            [[new(0, 1), new(0, 0), new(0.85f, 0)]],
            [],
            [[new(0, 1), .. Arc(0.5f, 0.45f, 0.45f, 180, 360, up: false), new(1, 1)]],
            [[new(0, 0), new(0, 1), new(0.5f, 1), .. Arc(0.5f, 0.72f, 0.28f, 90, -90), new(0, 0.44f)]],
        ];
        var tubes = new List<Mesh>();
        // Seven entries give -(6 * 0.64) / 2 = -1.92. Six letters at 0.64 and a space at 0.22,
        // less the gap after the last, are 3.84 wide and so end at 1.92. This centres only a text
        // with exactly one space.
        var left = -((letters.Length - 1) * (Width + Gap)) / 2;
        foreach (var letter in letters)
        {
            foreach (var line in letter)
                Bend(tubes, line, left, Palette.Rose.Lighter(0.2f));
            left += letter.Length > 0 ? Width + Gap : Gap;
        }
        // A curl on either side.
        Bend(tubes, [.. Curl()], -2.85f, Palette.Yellow);
        // Negating x before Place mirrors the curl about its own left edge, so -2.85 and 2.85 lie
        // symmetrically about 0.
        Bend(tubes, [.. Curl().Select(point => new Vector2(-point.X, point.Y))], 2.85f, Palette.Yellow);
        return Shapes.Combine([.. tubes]);
    }

    static void Bend(List<Mesh> tubes, Vector2[] line, float left, Color color)
    {
        for (var i = 1; i < line.Length; i++)
            tubes.Add(Beam(color, Place(line[i - 1], left), Place(line[i], left), Thickness));
    }

    static Vector3 Place(Vector2 point, float left) => new(left + point.X * Width, point.Y * Height, 0);

    static IEnumerable<Vector2> Arc(float x, float y, float radius, float from, float to, bool up = true)
    {
        const int Parts = 9;
        for (var i = 0; i <= Parts; i++)
        {
            var (sin, cos) = MathF.SinCos((from + (to - from) * i / Parts) * Maths.DegreesToRadians);
            // With up false the x radius becomes 0.5 whatever the radius is, so the bowl of a U
            // 0.45 deep still meets its stems at x 0 and 1.
            yield return new(x + cos * radius * (up ? 1 : 0.5f / radius), y + sin * radius);
        }
    }

    static IEnumerable<Vector2> Curl()
    {
        // The radius shrinks from 0.62 to 0.074 over nearly two turns; many more steps would take
        // it below zero and the line would swing out again.
        for (var i = 0; i <= 26; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 0.45f);
            yield return new Vector2(0.5f, 0.5f) + new Vector2(cos, sin) * (0.62f - i * 0.021f);
        }
    }
}
