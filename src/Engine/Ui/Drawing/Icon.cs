using SkiaSharp;

namespace Engine.Ui;

/// <summary>A picture drawn from paths at exactly the size at which it is shown, so it is sharp at any.</summary>
public sealed class Icon(params IconLayer[] layers) : Picture, IPieceSource
{
    const float Field = 24;

    static readonly SKPaint paint = new() { IsAntialias = true, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round };

    /// <summary>Read at once, so that an icon that turns up in the middle of play is only drawn then.</summary>
    readonly SKPath[] paths = Array.ConvertAll(layers, static layer => SKPath.ParseSvgPathData(layer.Path)
        ?? throw new FormatException($"'{layer.Path}' is not the path of a drawing."));

    /// <summary>Width of a dark rim around the whole icon, for icons that stand before the world without a panel.</summary>
    public float rim;
    public Color rimColor = UiStyle.Ink;

    public override Picture Rimmed => field ??= new Icon(layers) { rim = 1.4f };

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
            for (var i = 0; i < layers.Length; i++)
                if (!layers[i].Cuts)
                    Draw(canvas, paths[i], layers[i] with { Line = layers[i].Line + rim * 2, Color = rimColor });
        // On a sheet of their own, so that cuts do not reach the rim.
        canvas.SaveLayer();
        for (var i = 0; i < layers.Length; i++)
            Draw(canvas, paths[i], layers[i]);
        canvas.Restore();
    }

    static void Draw(SKCanvas canvas, SKPath path, in IconLayer layer)
    {
        paint.Style = SKPaintStyle.Fill;
        paint.StrokeWidth = layer.Line;
        paint.ColorF = layer.Color is { } own ? new SKColorF(own.R, own.G, own.B, own.A) : SKColors.White;
        paint.BlendMode = layer.Cuts ? SKBlendMode.DstOut : SKBlendMode.SrcOver;
        // One after the other: together they leave holes in shapes that run anticlockwise.
        if (layer.Fills)
            canvas.DrawPath(path, paint);
        paint.Style = SKPaintStyle.Stroke;
        if (layer.Line > 0)
            canvas.DrawPath(path, paint);
    }
}
