using SkiaSharp;

namespace Content.Painting;

static class Paints
{
    /// <summary>The same colour for the drawing kit.</summary>
    public static SKColor ToPaint(this Color color) =>
        new((byte)(color.R * 255), (byte)(color.G * 255), (byte)(color.B * 255), (byte)(color.A * 255));
}
