/*
 * Builds the ramp as one mesh, a wedge with seven boards in two colours by turns laid up its
 * slope.
 */
using static Content.Things.Placing;

namespace Content.Yard;

/// <summary>A short steep ramp to jump from, rising towards z.</summary>
static class Kicker
{
    public static SceneObject Build() => Shaped("Kicker", Model());

    static Mesh Model()
    {
        const float Width = 2.6f, Height = 0.7f, Depth = 2.6f;
        var parts = new List<Mesh> { Shapes.Wedge(Width, Height, Depth).Standing().Tinted(Palette.DarkWood) };
        // A board's middle lies on the slope: board 3 is halfway, at height 0.35 and z 0. The tilt
        // is about 15 degrees.
        for (var board = 0; board < 7; board++)
            parts.Add(Shapes.Box(Width + 0.1f, 0.04f, Depth / 7 - 0.02f)
                .Turned(pitch: -MathF.Atan(Height / Depth) * Maths.RadiansToDegrees)
                .Moved(0, (board + 0.5f) / 7 * Height, ((board + 0.5f) / 7 - 0.5f) * Depth)
                .Tinted(board % 2 == 0 ? Palette.Orange : Palette.Chalk));
        return Shapes.Combine([.. parts]);
    }
}
