namespace Engine.Ui;

/// <summary>
/// What a canvas looks like, as quads for the graphics card. Graphics draw into it in pixels of their own upright grid: on an
/// overlay that stands straight these are the screen's, so that every edge and letter falls on whole pixels.
/// </summary>
public sealed class CanvasMesh
{
    readonly List<UiBatch> batches = [];
    UiVertex[] vertices = new UiVertex[256];
    int vertexCount;
    Texture? texture;
    Matrix4x4 toPixels, toCanvas;
    float alpha = 1;

    internal CanvasMesh(Atlas atlas) => Atlas = atlas;

    public ReadOnlySpan<UiVertex> Vertices => vertices.AsSpan(0, vertexCount);

    public IReadOnlyList<UiBatch> Batches => batches;

    /// <summary>Rises whenever the quads were drawn anew.</summary>
    public int Version { get; private set; }

    internal Atlas Atlas { get; }

    internal ClipStack Clips { get; } = new();

    /// <summary>Pixels a unit of the graphic that draws now.</summary>
    internal float Scale { get; private set; }

    internal void Clear()
    {
        batches.Clear();
        Clips.Clear();
        vertexCount = 0;
        Version++;
    }

    /// <summary>
    /// Sets the place of the next graphic. Where it is shrunk or blown up for a moment its pictures are only stretched, so that
    /// an animation does not fill the atlas with sizes that nobody sees twice.
    /// </summary>
    internal void Place(in Matrix4x4 localToCanvas, float pixelsPerUnit, bool isScreen, float visible)
    {
        alpha = visible;
        var width = new Vector2(localToCanvas.M11, localToCanvas.M12).Length() / (isScreen ? pixelsPerUnit : 1);
        var isStraight = isScreen && MathF.Abs(width - 1) < 0.001f && MathF.Abs(localToCanvas.M12) < 0.0001f
            && localToCanvas.M11 > 0 && MathF.Abs(localToCanvas.M22 - localToCanvas.M11) < 0.001f;
        Scale = pixelsPerUnit * (isStraight || width <= 0 ? 1 : MathF.Pow(2, MathF.Ceiling(MathF.Log2(width / 1.25f))));
        toPixels = isStraight ? localToCanvas : Matrix4x4.CreateScale(Scale);
        toCanvas = isStraight ? Matrix4x4.Identity : Matrix4x4.CreateScale(1 / Scale) * localToCanvas;
    }

    internal Vector2 ToPixels(Vector2 local) => Vector2.Transform(local, toPixels);

    internal UiArea ToPixels(in UiArea local)
    {
        var (min, max) = (ToPixels(local.Min), ToPixels(local.Max));
        return new(Round(min), Round(max));
    }

    internal static Vector2 Round(Vector2 value) => new(MathF.Floor(value.X + 0.5f), MathF.Floor(value.Y + 0.5f));

    /// <summary>Corners in pixels of the graphic; everything until the next <c>Clips.Pop</c> is cut to them.</summary>
    internal void Clip(Span<Vector2> corners)
    {
        foreach (ref var corner in corners)
            corner = Vector2.Transform(corner, toCanvas);
        Clips.Push(corners);
    }

    /// <summary>A piece of the atlas at its own size; the position is that of its origin.</summary>
    internal void Piece(in AtlasSpot spot, Vector2 origin, Color color)
    {
        var topLeft = origin + new Vector2(spot.Left, -spot.Top);
        Quad(new(topLeft - new Vector2(0, spot.Height), topLeft + new Vector2(spot.Width, 0)),
            new(spot.X, spot.Y), new(spot.X + spot.Width, spot.Y + spot.Height), color, color);
    }

    /// <summary>A piece of the atlas, given by two corners in its pixels, stretched over an area.</summary>
    internal void Quad(in UiArea area, Vector2 topLeft, Vector2 bottomRight, Color top, Color bottom)
    {
        var scale = 1f / Atlas.Size;
        Add(area, topLeft * scale, bottomRight * scale, Premultiplied(top), Premultiplied(bottom), null);
    }

    /// <summary>A picture of its own; the corners are parts of it, 0 to 1.</summary>
    internal void Quad(in UiArea area, Texture picture, Vector2 topLeft, Vector2 bottomRight, Color color)
    {
        var packed = (color with { A = color.A * alpha }).Packed;
        Add(area, topLeft, bottomRight, packed, packed, picture);
    }

    uint Premultiplied(Color color)
    {
        var cover = color.A * alpha;
        return new Color(color.R * cover, color.G * cover, color.B * cover, cover).Packed;
    }

    void Add(in UiArea area, Vector2 topLeft, Vector2 bottomRight, uint top, uint bottom, Texture? from)
    {
        if (area.Size.X <= 0 || area.Size.Y <= 0 || top >> 24 == 0 && bottom >> 24 == 0)
            return;
        Span<UiVertex> quad =
        [
            new(At(area.Min.X, area.Min.Y), new(topLeft.X, bottomRight.Y), bottom),
            new(At(area.Max.X, area.Min.Y), bottomRight, bottom),
            new(At(area.Max.X, area.Max.Y), new(bottomRight.X, topLeft.Y), top),
            new(At(area.Min.X, area.Max.Y), topLeft, top),
        ];
        if (Clips.IsEmpty)
            Add(quad, from);
        else
            AddFan(Clips.Cut(quad), from);
    }

    Vector3 At(float x, float y) => Vector3.Transform(new Vector3(x, y, 0), toCanvas);

    /// <summary>A convex polygon as quads around its first corner.</summary>
    void AddFan(ReadOnlySpan<UiVertex> polygon, Texture? from)
    {
        for (var i = 1; i + 1 < polygon.Length; i += 2)
            Add([polygon[0], polygon[i], polygon[i + 1], polygon[Math.Min(i + 2, polygon.Length - 1)]], from);
    }

    void Add(ReadOnlySpan<UiVertex> quad, Texture? from)
    {
        if (batches.Count == 0 || texture != from)
            batches.Add(new(texture = from, vertexCount / 4, 0));
        if (vertexCount + 4 > vertices.Length)
            Array.Resize(ref vertices, vertices.Length * 2);
        quad.CopyTo(vertices.AsSpan(vertexCount));
        vertexCount += 4;
        batches[^1] = batches[^1] with { QuadCount = batches[^1].QuadCount + 1 };
    }
}
