namespace Engine.Ui;

/// <summary>A picture, or a plain area of colour when it has none; shown whole or up to an amount.</summary>
public sealed class Image : Graphic
{
    [Authored] public Picture? picture { get; set => Set(ref field, value); }

    /// <summary>Fits the picture into the rectangle without stretching it.</summary>
    [Authored] public bool keepsAspect { get; set => Set(ref field, value); }

    /// <summary>Covers the whole rectangle without stretching the picture; what is too much lies beyond two of its edges.</summary>
    [Authored] public bool covers { get; set => Set(ref field, value); }

    [Authored] public FillKind fill { get; set => Set(ref field, value); }

    /// <summary>0 to 1; larger and smaller values are taken as these.</summary>
    [Authored] public float fillAmount { get; set => Set(ref field, float.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1)); } = 1;

    /// <summary>Fills from the right, from the top, or anticlockwise.</summary>
    [Authored] public bool fillsBackwards { get; set => Set(ref field, value); }

    public override Vector2 NaturalSize(float width) => picture?.NaturalSize ?? Vector2.Zero;

    internal override void Draw(CanvasMesh mesh)
    {
        var area = Rect.Area;
        if (picture is not null && (keepsAspect || covers))
            area = Fitted(area, picture.NaturalSize, covers);
        if (fill == FillKind.Whole || fillAmount >= 1)
            DrawWhole(mesh, area);
        else if (fill == FillKind.Radial)
            DrawSector(mesh, area);
        else if (fillAmount > 0)
            DrawStrip(mesh, area);
    }

    void DrawWhole(CanvasMesh mesh, in UiArea area)
    {
        if (picture is null)
            mesh.Quad(mesh.ToPixels(area), mesh.Atlas.White, mesh.Atlas.White, color * Tint, color * Tint);
        else
            picture.Draw(mesh, area, color * Tint);
    }

    void DrawStrip(CanvasMesh mesh, in UiArea area)
    {
        // Shadows and other overhang belong to the end of the strip where they lie.
        const float overhang = 100;
        var (from, to) = fillsBackwards ? (1 - fillAmount, 1f) : (0f, fillAmount);
        var (min, max) = fill == FillKind.Horizontal ? (area.At(from, 0), area.At(to, 1)) : (area.At(0, from), area.At(1, to));
        var strip = new UiArea(
            new(min.X == area.Min.X ? min.X - overhang : min.X, min.Y == area.Min.Y ? min.Y - overhang : min.Y),
            new(max.X == area.Max.X ? max.X + overhang : max.X, max.Y == area.Max.Y ? max.Y + overhang : max.Y));
        DrawClipped(mesh, area, [strip.Min, strip.At(1, 0), strip.Max, strip.At(0, 1)]);
    }

    /// <summary>A clip shape must be convex, so a large sector is drawn as up to three slices.</summary>
    void DrawSector(CanvasMesh mesh, in UiArea area)
    {
        var slices = (int)MathF.Ceiling(fillAmount * 3);
        var slice = fillAmount / slices * (fillsBackwards ? -1 : 1);
        var reach = area.Size.Length() * 1.1f;
        for (var i = 0; i < slices; i++)
            DrawClipped(mesh, area, [area.Center, At(area.Center, i * slice), At(area.Center, (i + 1) * slice)]);

        Vector2 At(Vector2 center, float turn)
        {
            var (sin, cos) = MathF.SinCos(turn * MathF.Tau);
            return center + new Vector2(sin, cos) * reach;
        }
    }

    void DrawClipped(CanvasMesh mesh, in UiArea area, Span<Vector2> corners)
    {
        foreach (ref var corner in corners)
            corner = mesh.ToPixels(corner);
        mesh.Clip(corners);
        DrawWhole(mesh, area);
        mesh.Clips.Pop();
    }

    static UiArea Fitted(in UiArea area, Vector2 picture, bool covers)
    {
        if (picture.X <= 0 || picture.Y <= 0)
            return area;
        var scale = area.Size / picture;
        var size = picture * (covers ? Math.Max(scale.X, scale.Y) : Math.Min(scale.X, scale.Y));
        return new(area.Center - size / 2, area.Center + size / 2);
    }
}
