/*
 * Models a hot air balloon as a single mesh, sized by the radius of its envelope. Envelope turns
 * the outline around the upright axis in striped panels; Model lifts that above a basket and joins
 * the two with four ropes.
 */
using static Content.Things.Crafting;

namespace Content.Places.AirTracks.Heights;

static class HotAirBalloon
{
    /// <summary>
    /// Must stay even, or two panels of the same colour would meet where the circle closes.
    /// </summary>
    const int Panels = 12;

    /// <summary>Of a radius of 1, from top to bottom.</summary>
    static readonly Vector2[] outline =
        [new(0, 2.15f), new(0.45f, 2.05f), new(0.82f, 1.75f), new(1, 1.3f), new(0.93f, 0.85f), new(0.62f, 0.4f), new(0.26f, 0)];

    /// <summary>Stands on its mouth, striped from top to bottom.</summary>
    public static Mesh Envelope(float radius, Color one, Color other)
    {
        var builder = new MeshBuilder();
        for (var panel = 0; panel < Panels; panel++)
        {
            builder.Color = panel % 2 == 0 ? one : other;
            for (var i = 1; i < outline.Length; i++)
                builder.Quad(At(panel, i), At(panel, i - 1), At(panel + 1, i - 1), At(panel + 1, i));
        }
        return builder.Build("Balloon").Smoothed(50);

        Vector3 At(int side, int ring)
        {
            // The remainder brings side 12 back to side 0, so the last panel ends on exactly the
            // same points as the first begins.
            var (sin, cos) = MathF.SinCos(side % Panels * MathF.Tau / Panels);
            return new Vector3(cos * outline[ring].X, outline[ring].Y, sin * outline[ring].X) * radius;
        }
    }

    /// <summary>With its basket, which stands at height 0.</summary>
    public static Mesh Model(float radius, Color one, Color other)
    {
        // A rope's corner lies 0.17 * 1.41 = 0.24 radii from the axis, just inside the mouth of
        // 0.26.
        var (mouth, basket) = (radius * 0.17f, radius * 0.14f);
        var parts = new List<Mesh>
        {
            Envelope(radius, one, other).Moved(0, radius * 0.6f, 0), Box(Palette.Wood, basket * 2, basket * 1.5f, basket * 2),
        };
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-1, -1), (-1, 1), (1, -1), (1, 1)])
            parts.Add(Beam(
                Palette.Chalk, new(x * basket, basket, z * basket), new(x * mouth, radius * 0.62f, z * mouth), 0.08f));
        return Shapes.Combine([.. parts]);
    }
}
