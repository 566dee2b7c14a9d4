using SkiaSharp;

namespace Engine.Ui;

/// <summary>
/// One picture that holds every letter, icon and panel corner on screen, each drawn at exactly the size in pixels at which it
/// is shown. Colours are premultiplied; what is to be tinted is white.
/// </summary>
public sealed class Atlas
{
    const int SmallestSize = 1024;
    const int LargestSize = 4096;

    // Keeps neighbours out of each other when a piece is drawn between two pixels.
    const int Gap = 1;

    readonly Dictionary<PieceKey, AtlasSpot> spots = new(2048);
    readonly List<Shelf> shelves = new(64);
    SKBitmap picture;
    SKCanvas canvas;
    int shelvesEnd;
    int changedFrom, changedTo;

    public Atlas() => Clear(SmallestSize);

    /// <summary>Width and height in pixels.</summary>
    public int Size => picture.Width;

    /// <summary>Rises when all pieces were thrown out: everything drawn from the atlas has to be drawn anew.</summary>
    public int Generation { get; private set; }

    /// <summary>The middle of a white patch, for plain colour.</summary>
    public Vector2 White { get; } = new(2, 2);

    /// <summary>The full rows that changed since the last call, 4 bytes a pixel; false when there are none.</summary>
    public bool TakeChangedRows(out int firstRow, out ReadOnlySpan<byte> pixels)
    {
        firstRow = changedFrom;
        pixels = default;
        if (changedTo <= changedFrom)
            return false;
        pixels = picture.GetPixelSpan()[(changedFrom * picture.RowBytes)..(changedTo * picture.RowBytes)];
        (changedFrom, changedTo) = (int.MaxValue, 0);
        return true;
    }

    internal AtlasSpot Find(in PieceKey key)
    {
        if (spots.TryGetValue(key, out var known))
            return known;

        var bounds = key.Source.Measure(key);
        var spot = Reserve(bounds.Width, bounds.Height) with { Left = bounds.Left, Top = bounds.Top };
        if (spot.Width > 0 && spot.Height > 0)
            Draw(key, spot);
        spots[key] = spot;
        return spot;
    }

    void Draw(in PieceKey key, in AtlasSpot spot)
    {
        canvas.Save();
        canvas.ClipRect(SKRect.Create(spot.X, spot.Y, spot.Width, spot.Height));
        canvas.Translate(spot.X - spot.Left, spot.Y - spot.Top);
        key.Source.Draw(canvas, key);
        canvas.Restore();
        Touch(spot.Y, spot.Y + spot.Height);
    }

    AtlasSpot Reserve(int width, int height)
    {
        width = Math.Min(width, LargestSize / 2);
        height = Math.Min(height, LargestSize / 2);
        while (true)
        {
            if (TryReserve(width + Gap, height + Gap, out var x, out var y))
                return new(x, y, width, height, 0, 0);
            Clear(Math.Min(Size * 2, LargestSize));
        }
    }

    /// <summary>Rows of pieces of like height; a new row is opened rather than wasting more than a third of an old one.</summary>
    bool TryReserve(int width, int height, out int x, out int y)
    {
        var best = -1;
        for (var i = 0; i < shelves.Count; i++)
            if (shelves[i].Height >= height && shelves[i].End + width <= Size && (best < 0 || shelves[i].Height < shelves[best].Height))
                best = i;

        var hasRoomBelow = shelvesEnd + height <= Size;
        if (hasRoomBelow && (best < 0 || height * 3 < shelves[best].Height * 2))
        {
            best = shelves.Count;
            shelves.Add(new(shelvesEnd, height, End: 0));
        }
        (x, y) = best < 0 ? (0, 0) : (shelves[best].End, shelves[best].Y);
        if (best < 0 || x + width > Size)
            return false;

        shelves[best] = shelves[best] with { End = x + width };
        shelvesEnd = Math.Max(shelvesEnd, y + shelves[best].Height);
        return true;
    }

    [System.Diagnostics.CodeAnalysis.MemberNotNull(nameof(picture), nameof(canvas))]
    void Clear(int size)
    {
        if (picture is null || canvas is null || picture.Width != size)
        {
            canvas?.Dispose();
            picture?.Dispose();
            picture = new SKBitmap(size, size, SKColorType.Rgba8888, SKAlphaType.Premul);
            canvas = new SKCanvas(picture);
        }
        picture.Erase(SKColors.Transparent);
        spots.Clear();
        shelves.Clear();
        shelvesEnd = 0;
        Generation++;

        TryReserve(4 + Gap, 4 + Gap, out _, out _);
        picture.Erase(SKColors.White, new SKRectI(0, 0, 4, 4));
        Touch(0, size);
    }

    void Touch(int fromRow, int toRow)
    {
        changedFrom = Math.Min(changedFrom, fromRow);
        changedTo = Math.Max(changedTo, toRow);
    }

    readonly record struct Shelf(int Y, int Height, int End);
}
