namespace App.Clothing;

/// <summary>Paints layer after layer over a picture, which itself stays as it is.</summary>
public sealed class RenderChannel(Texture originalTexture, IReadOnlyList<RenderChannel.PropertyChannel> properties)
{
    uint[]? painted;

    /// <summary>Without any layer it is the picture itself.</summary>
    public Texture Render()
    {
        // What covers in the finished picture shines, so at first nothing does.
        if (properties.Any(static layer => layer.texSpecular is not null))
            painted = Array.ConvertAll(originalTexture.Pixels, static pixel => pixel & 0xFFFFFF);
        foreach (var layer in properties)
            ApplyProperty(layer);
        return painted is null ? originalTexture
            : new(originalTexture.Width, originalTexture.Height, painted)
            {
                Smooth = originalTexture.Smooth, Repeats = originalTexture.Repeats,
            };
    }

    void ApplyProperty(PropertyChannel layer)
    {
        if (layer.tex is { } image)
            Paint(image, layer.saveOriginalSize ? (layer.dx, layer.dy) : null,
                static (below, above) => Color.Lerp(below, above with { A = below.A }, above.A));
        if (layer.texSpecular is { } shine)
            Paint(shine, null, static (below, above) => below with { A = MathF.Max(below.A, above.A) });
        if (layer.texMask is { } mask)
            Paint(mask, null, (below, cover) => Color.Lerp(below, below * layer.maskColor, cover.A));
    }

    /// <param name="place">Of its upper left corner, if it keeps its size; otherwise it is stretched over everything.</param>
    void Paint(Texture image, (int X, int Y)? place, Func<Color, Color, Color> mix)
    {
        var (width, height, pixels) = (originalTexture.Width, originalTexture.Height, image.Pixels);
        painted ??= (uint[])originalTexture.Pixels.Clone();
        var (left, top) = place ?? (0, 0);
        var (right, bottom) = place is null ? (width, height) : (left + image.Width, top + image.Height);
        // In parts of 65536, since nothing is slower here than to divide.
        var step = (image.Width << 16) / (right - left);
        for (var y = Math.Max(0, top); y < Math.Min(height, bottom); y++)
        {
            var (from, into) = ((y - top) * image.Height / (bottom - top) * image.Width, y * width);
            for (var x = Math.Max(0, left); x < Math.Min(width, right); x++)
            {
                var above = pixels[from + ((x - left) * step >> 16)];
                // Most of a layer is empty.
                if (above >> 24 != 0)
                    painted[into + x] = mix(Color.Unpack(painted[into + x]), Color.Unpack(above)).Packed;
            }
        }
    }

    /// <summary>One layer.</summary>
    public sealed class PropertyChannel
    {
        /// <summary>Covers what it lies on as far as it is there.</summary>
        public Texture? tex;

        /// <summary>It is not stretched over the whole picture, but stands so many pixels from the left and from the top.</summary>
        public bool saveOriginalSize;
        public int dx, dy;

        /// <summary>Where it covers, the surface shines.</summary>
        public Texture? texSpecular;

        /// <summary>Where it covers, the picture takes a colour.</summary>
        public Texture? texMask;
        public Color maskColor = Color.White;
    }
}
