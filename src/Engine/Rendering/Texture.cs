using SkiaSharp;

namespace Engine.Rendering;

/// <summary>
/// A picture on the graphics card. Rows run from the top down; call <see cref="Changed"/> after writing to the pixels.
/// </summary>
public class Texture : Asset
{
    public Texture(int width, int height, uint[]? pixels = null)
    {
        Width = width;
        Height = height;
        Pixels = pixels ?? new uint[width * height];
    }

    public int Width { get; }

    public int Height { get; }

    /// <summary>One number a pixel, as <see cref="Color.Packed"/> gives it.</summary>
    public uint[] Pixels { get; }

    /// <summary>Blends between pixels and, farther away, between smaller copies; off for hard pixels.</summary>
    public bool Smooth { get; init; } = true;

    /// <summary>Goes on at the edge with the other side; off: the edge colour goes on.</summary>
    public bool Repeats { get; init; } = true;

    public int Version { get; private set; }

    /// <summary>The copy on the graphics card, kept for whoever draws.</summary>
    internal object? Drawn { get; set; }

    /// <summary>
    /// Each half the size of the one before, down to a single pixel. Without them the card makes its own, which takes its time.
    /// </summary>
    internal IReadOnlyList<SmallerCopy> SmallerCopies { get; private set; } = [];

    public void Changed()
    {
        Version++;
        SmallerCopies = [];
    }

    /// <summary>
    /// Paints with the whole drawing kit: shapes, gradients, text. Colours must not be premultiplied by the caller.
    /// </summary>
    public static Texture Painted(int width, int height, Action<SKCanvas> paint)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Clear(SKColors.Transparent);
            paint(canvas);
        }
        return FromBitmap(bitmap);
    }

    public static Texture FromBitmap(SKBitmap bitmap)
    {
        var texture = new Texture(bitmap.Width, bitmap.Height);
        var info = new SKImageInfo(bitmap.Width, bitmap.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        using var pixmap = bitmap.PeekPixels();
        unsafe
        {
            fixed (uint* pixels = texture.Pixels)
                pixmap.ReadPixels(info, (nint)pixels, bitmap.Width * sizeof(uint));
        }
        texture.SmallerCopies = SmallerCopy.AllOf(texture);
        return texture;
    }
}
