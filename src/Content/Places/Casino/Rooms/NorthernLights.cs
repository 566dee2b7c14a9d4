using static Content.Things.Crafting;

namespace Content.Places.Casino.Rooms;

/// <summary>A fan of rays: coloured glass between gilded bars, every other one longer. It looks towards -z.</summary>
static class NorthernLights
{
    public const float Radius = 6.6f;

    const int Rays = 22, RimPieces = 32;

    /// <summary>What flows through the glass, from ray to ray.</summary>
    static readonly Color[] aurora =
        [Palette.Teal, Palette.Mint, Palette.Green.Lighter(0.2f), Palette.Teal, Palette.Blue, Palette.Violet, Palette.Rose,
            Palette.Orange, Palette.Rose, Palette.Violet, Palette.Blue];

    public static SceneObject Build()
    {
        var (glass, bars) = (new MeshBuilder(), new List<Mesh>());
        for (var ray = 0; ray < Rays; ray++)
        {
            var outer = ray % 2 == 0 ? Radius : Radius - 0.7f;
            int Corner(float edge, float radius, float fade)
            {
                glass.Color = Color.White.Darker(fade);
                return glass.Vertex(On((ray + edge) / Rays, radius), -Vector3.UnitZ, new((ray + edge) / Rays, 0.5f));
            }
            var (a, b) = (Corner(0.06f, 1.25f, 0.45f), Corner(0.94f, 1.25f, 0.45f));
            var (c, d) = (Corner(0.03f, outer, 0), Corner(0.97f, outer, 0));
            glass.Face(a, c, d).Face(a, d, b);
            bars.Add(Beam(Color.White, On((float)ray / Rays, 1.1f), On((float)ray / Rays, Radius), 0.07f));
        }
        bars.Add(Shapes.Cylinder(1.2f, 0.14f, 32).Turned(pitch: 90));
        for (var piece = 0; piece < RimPieces; piece++)
            bars.Add(Beam(Color.White, OnRim((float)piece / RimPieces), OnRim((piece + 1f) / RimPieces), 0.2f));
        return new("Northern lights")
        {
            Components =
            {
                new MeshRenderer { mesh = glass.Build("Aurora"), material = light, castsShadow = false },
                new DriftingPicture { perSecond = new(0.035f, 0) }, Decor.Gilded(Shapes.Combine([.. bars])),
            },
        };
    }

    /// <summary>Sixteen shades from each colour to the next, and from the last one back to the first.</summary>
    static readonly Material light = new()
    {
        Name = "Aurora", glow = 1,
        texture = new(aurora.Length * 16, 1, [.. Enumerable.Range(0, aurora.Length * 16).Select(i =>
            Color.Lerp(aurora[i / 16], aurora[(i / 16 + 1) % aurora.Length], i % 16 / 16f).Packed)]),
    };

    /// <param name="share">Of the way from the left end over the top to the right one.</param>
    public static Vector3 OnRim(float share) => On(share, Radius + 0.1f);

    static Vector3 On(float share, float radius)
    {
        var (sin, cos) = MathF.SinCos(share * MathF.PI);
        return new(-cos * radius, sin * radius, 0);
    }
}
