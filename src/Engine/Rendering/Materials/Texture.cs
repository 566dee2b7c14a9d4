using SkiaSharp;

namespace Engine.Rendering;

/// <summary>
/// A picture on the graphics card. Rows run from the top down; call <see cref="Changed"/> after writing to the pixels.
/// </summary>
public class Texture : Asset
{
    /// <summary>How the picture comes about, again whenever somebody asks for it.</summary>
    Action<SKCanvas>? paint;

    uint[]? pixels;
    IReadOnlyList<SmallerCopy> smallerCopies = [];

    public Texture(int width, int height, uint[]? pixels = null)
        : this(width, height) => this.pixels = pixels ?? new uint[width * height];

    Texture(int width, int height) => (Width, Height) = (width, height);

    /// <summary>
    /// Somebody will draw, so painted textures are painted as they are made, by whoever builds the scene: no picture has to wait
    /// for one then. Otherwise they wait until somebody asks for their pixels.
    /// </summary>
    public static bool PaintsAhead { get; set; }

    public int Width { get; }

    public int Height { get; }

    /// <summary>One number a pixel, as <see cref="Color.Packed"/> gives it.</summary>
    public uint[] Pixels
    {
        get
        {
            if (pixels is null)
                Paint();
            return pixels!;
        }
    }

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
    internal IReadOnlyList<SmallerCopy> SmallerCopies
    {
        get
        {
            if (pixels is null)
                Paint();
            return smallerCopies;
        }
    }

    /// <summary>
    /// Paints with the whole drawing kit: shapes, gradients, text. Colours must not be premultiplied by the caller.
    /// </summary>
    /// <param name="paint">Gives the same picture every time.</param>
    public static Texture Painted(int width, int height, Action<SKCanvas> paint)
    {
        var texture = new Texture(width, height) { paint = paint };
        if (PaintsAhead)
            texture.Paint();
        return texture;
    }

    public void Changed()
    {
        Version++;
        smallerCopies = [];
        // Painted again, it would lose what was written to it.
        paint = null;
    }

    /// <summary>The graphics card has its copy: a picture that can be painted again needs no memory here.</summary>
    internal void Forget()
    {
        if (paint is not null)
            (pixels, smallerCopies) = (null, []);
    }

    void Paint()
    {
        using var bitmap = new SKBitmap(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Clear(SKColors.Transparent);
            paint!(canvas);
        }
        var painted = new uint[Width * Height];
        using var pixmap = bitmap.PeekPixels();
        unsafe
        {
            fixed (uint* into = painted)
                pixmap.ReadPixels(new(Width, Height, SKColorType.Rgba8888, SKAlphaType.Unpremul), (nint)into, Width * sizeof(uint));
        }
        smallerCopies = SmallerCopy.AllOf(Width, Height, painted);
        pixels = painted;
    }
}
