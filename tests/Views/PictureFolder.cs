using SkiaSharp;

namespace Views;

/// <summary>Where the pictures of one view go: to "folder/view-picture.png", or to one file that was asked for.</summary>
public sealed class PictureFolder(string view, string folder, string? onlyFile)
{
    /// <summary>A picture of which more than this is one colour shows nothing.</summary>
    const float Empty = 0.98f;

    /// <summary>A quarter larger than the smallest files, for a quarter of the work.</summary>
    static readonly SKPngEncoderOptions quickly = new(SKPngEncoderFilterFlags.Up, 1);

    /// <summary>The frames of a film stand side by side at half their size; a single picture keeps its own.</summary>
    public void Save(string name, params ReadOnlySpan<Texture> frames)
    {
        var columns = (int)MathF.Ceiling(MathF.Sqrt(frames.Length));
        var shrunk = columns > 1 ? 2 : 1;
        var (width, height) = (frames[0].Width / shrunk, frames[0].Height / shrunk);
        using var sheet = new SKBitmap(width * columns, height * ((frames.Length + columns - 1) / columns));
        using (var canvas = new SKCanvas(sheet))
            for (var frame = 0; frame < frames.Length; frame++)
                Paint(canvas, frames[frame], SKRect.Create(frame % columns * width, frame / columns * height, width, height));

        var file = onlyFile ?? Path.Combine(folder, $"{view}-{name}.png");
        onlyFile = null;
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        using var stream = File.Create(file);
        sheet.PeekPixels().Encode(stream, quickly);
        Console.WriteLine($"  saved {file}");

        foreach (var frame in frames)
            if (LargestColour(frame) > Empty)
                Log.Error($"Picture '{name}' is empty.");
    }

    static void Paint(SKCanvas canvas, Texture frame, SKRect place)
    {
        unsafe
        {
            fixed (uint* pixels = frame.Pixels)
            {
                var info = new SKImageInfo(frame.Width, frame.Height, SKColorType.Rgba8888, SKAlphaType.Opaque);
                using var image = SKImage.FromPixelCopy(info, (nint)pixels);
                canvas.DrawImage(image, place, new SKSamplingOptions(SKFilterMode.Linear));
            }
        }
    }

    /// <summary>The part of the picture that has its most frequent colour, near colours taken as one. Some pixels speak for all.</summary>
    static float LargestColour(Texture frame)
    {
        const int Step = 13;
        var (pixels, count) = (frame.Pixels, frame.Pixels.Length / Step);
        return Enumerable.Range(0, count).CountBy(place => pixels[place * Step] & 0xF0F0F0).Max(colour => colour.Value) / (float)count;
    }
}
