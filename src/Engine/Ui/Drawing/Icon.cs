using SkiaSharp;

namespace Engine.Ui;

/// <summary>A picture drawn from paths at exactly the size at which it is shown, so it is sharp at any.</summary>
public sealed class Icon(params IconLayer[] layers) : Picture, IPieceSource
{
    const float Field = 24;

    /// <summary>Width of a dark rim around the whole icon, for icons that stand before the world without a panel.</summary>
    public float rim;
    public Color rimColor = UiStyle.Ink;

    public override Vector2 NaturalSize => new(Field);

    internal override void Draw(CanvasMesh mesh, in UiArea area, Color color)
    {
        var box = mesh.ToPixels(area);
        var side = (int)Math.Min(box.Size.X, box.Size.Y);
        if (side <= 0)
            return;
        var corner = CanvasMesh.Round(box.Center - new Vector2(side / 2f));
        mesh.Piece(mesh.Atlas.Find(new(this, side)), corner + new Vector2(0, side), color);
    }

    SKRectI IPieceSource.Measure(in PieceKey key) => SKRectI.Create(key.A, key.A);

    void IPieceSource.Draw(SKCanvas canvas, in PieceKey key)
    {
        canvas.Scale(key.A / Field);
        if (rim > 0)
            foreach (var layer in layers.Where(layer => !layer.Cuts))
                Draw(canvas, layer with { Line = layer.Line + rim * 2, Color = rimColor });
        // On a sheet of their own, so that cuts do not reach the rim.
        canvas.SaveLayer();
        foreach (var layer in layers)
            Draw(canvas, layer);
        canvas.Restore();
    }

    static void Draw(SKCanvas canvas, in IconLayer layer)
    {
        using var path = SKPath.ParseSvgPathData(layer.Path)
            ?? throw new FormatException($"'{layer.Path}' is not the path of a drawing.");
        using var paint = new SKPaint
        {
            IsAntialias = true,
            StrokeWidth = layer.Line,
            StrokeCap = SKStrokeCap.Round,
            StrokeJoin = SKStrokeJoin.Round,
            ColorF = layer.Color is { } own ? new SKColorF(own.R, own.G, own.B, own.A) : SKColors.White,
            BlendMode = layer.Cuts ? SKBlendMode.DstOut : SKBlendMode.SrcOver,
        };
        // One after the other: together they leave holes in shapes that run anticlockwise.
        if (layer.Fills)
            canvas.DrawPath(path, paint);
        paint.Style = SKPaintStyle.Stroke;
        if (layer.Line > 0)
            canvas.DrawPath(path, paint);
    }
}
