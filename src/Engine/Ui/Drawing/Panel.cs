namespace Engine.Ui;

/// <summary>
/// A rounded box of any size in the image's colour, with an ink outline, a thicker lower edge like a key cap, and a shadow.
/// Lengths are canvas units.
/// </summary>
public sealed class Panel : Picture
{
    public float radius = 12;

    public float outline;
    public Color outlineColor = Color.Black;

    /// <summary>Height of the darker lower edge.</summary>
    public float lip;

    /// <summary>Room left free below, so that a pressed button can sink without its foot leaving the ground.</summary>
    public float sunk;

    /// <summary>Width of a lighter line inside the outline, which keeps a dark panel apart from a dark street.</summary>
    public float glint;

    /// <summary>How much lighter the upper end is than the lower one, 0 to 1.</summary>
    public float shine;

    public float shadow;
    public Color shadowColor = new(0, 0, 0, 0.35f);

    /// <summary>How far the shadow falls downwards.</summary>
    public float shadowDrop;

    internal override void Draw(CanvasMesh mesh, in UiArea area, Color color)
    {
        var box = mesh.ToPixels(area);
        box = box with { Min = box.Min + new Vector2(0, Pixels(mesh, sunk)) };
        var corner = Math.Min(Pixels(mesh, radius), (int)(Math.Min(box.Size.X, box.Size.Y) / 2));
        var line = Pixels(mesh, outline);
        if (shadow > 0 || shadowDrop > 0)
            DrawShadow(mesh, box, corner, color.A);
        DrawSurface(mesh, box.Grown(-line / 2), Math.Max(0, corner - line / 2), line - line / 2, color);
        if (glint > 0)
            Stretch(mesh, box.Grown(-line), Math.Max(0, corner - line), Pixels(mesh, glint), 0, color.Lighter(0.45f),
                color.Lighter(0.12f));
        // Last, over the surface's edge: two soft edges side by side would let the street shine through between them.
        if (line > 0)
            Stretch(mesh, box, corner, line, 0, Faded(outlineColor, color.A), Faded(outlineColor, color.A));
    }

    void DrawShadow(CanvasMesh mesh, in UiArea box, int corner, float alpha)
    {
        var drop = new Vector2(0, Pixels(mesh, shadowDrop));
        var shade = Faded(shadowColor, alpha);
        Stretch(mesh, new(box.Min - drop, box.Max - drop), corner, 0, Pixels(mesh, shadow), shade, shade, isHollow: true);
    }

    /// <param name="covered">Pixels at the edge that the outline will cover.</param>
    void DrawSurface(CanvasMesh mesh, UiArea box, int corner, int covered, Color color)
    {
        if (lip > 0)
        {
            Stretch(mesh, box, corner, 0, 0, color.Darker(0.35f), color.Darker(0.35f), isHollow: true);
            box = box with { Min = box.Min + new Vector2(0, Pixels(mesh, lip) + covered) };
        }
        Stretch(mesh, box, corner, 0, 0, color.Lighter(shine), color);
    }

    static int Pixels(CanvasMesh mesh, float length) => length <= 0 ? 0 : Math.Max(1, (int)(length * mesh.Scale + 0.5f));

    static Color Faded(Color color, float by) => color with { A = color.A * by };

    /// <summary>
    /// Nine pieces: the corners at their own size, the rest stretched between them. The middle of an outline is empty, and that of
    /// what lies under a surface need not be drawn.
    /// </summary>
    static void Stretch(
        CanvasMesh mesh, in UiArea box, int radius, int line, int softness, Color top, Color bottom, bool isHollow = false)
    {
        var key = RoundedBox.Key(radius, line, softness);
        var spot = mesh.Atlas.Find(key);
        var outer = box.Grown(RoundedBox.Reach(softness));
        var corner = Math.Min(RoundedBox.Corner(key), Math.Min(outer.Size.X, outer.Size.Y) / 2);
        Span<float> xs = [outer.Min.X, outer.Min.X + corner, outer.Max.X - corner, outer.Max.X];
        Span<float> ys = [outer.Max.Y, outer.Max.Y - corner, outer.Min.Y + corner, outer.Min.Y];
        Span<float> us = [0, corner, spot.Width - corner, spot.Width];

        for (var row = 0; row < 3; row++)
            for (var column = 0; column < 3; column++)
                if (row != 1 || column != 1 || line == 0 && !isHollow)
                    mesh.Quad(
                        new(new(xs[column], ys[row + 1]), new(xs[column + 1], ys[row])),
                        new(spot.X + us[column], spot.Y + us[row]),
                        new(spot.X + us[column + 1], spot.Y + us[row + 1]),
                        At(outer, ys[row]), At(outer, ys[row + 1]));

        Color At(in UiArea whole, float y) =>
            top == bottom ? top : Color.Lerp(top, bottom, (whole.Max.Y - y) / whole.Size.Y);
    }
}
