using static Platform.Graphics.GlDriver;

namespace Platform.Graphics;

/// <summary>The copies of the engine's textures on the graphics card, brought up to date when they are used.</summary>
internal sealed unsafe class GpuTexture
{
    const uint SharpestLevel = 0x813C;

    readonly GlObject picture = new(GlKind.Texture);
    int version = -1;

    /// <summary>What is to be sent next: small copies first, each from the top down. Below 0 all is there.</summary>
    int level = -1, row;

    /// <summary>The sharpest copy that is sent; 0 is the texture itself.</summary>
    int sharpest;

    /// <summary>
    /// So many may still be sent before this picture is drawn. A large texture comes bit by bit then, and is a little blurred meanwhile.
    /// </summary>
    public static int PixelsLeft { get; set; } = int.MaxValue;

    /// <summary>Also for whoever draws with Raylib; rows run from the top down for every texture, drawn ones included.</summary>
    public static uint IdOf(Texture texture)
    {
        if (texture is RenderTexture drawn)
            return RenderTarget.Of(drawn).Picture;
        var copy = (GpuTexture)(texture.Drawn ??= new GpuTexture());
        if (copy.version != texture.Version)
            copy.Begin(texture);
        while (copy.level >= 0 && PixelsLeft > 0)
            copy.SendRows(texture);
        if (copy.level >= 0)
            RenderStatistics.Unready++;
        return copy.picture;
    }

    /// <summary>Room for a picture to be drawn into or filled piece by piece; smooth, and its edge colours go on.</summary>
    public static void Reserve(GlObject picture, int width, int height, int format = Rgba8, uint parts = Rgba, uint type = UnsignedByte)
    {
        GL.BindTexture(Texture2D, picture);
        GL.TexImage2D(Texture2D, 0, format, width, height, 0, parts, type, null);
        GL.TexParameteri(Texture2D, MinFilter, Linear);
        GL.TexParameteri(Texture2D, MagFilter, Linear);
        GL.TexParameteri(Texture2D, WrapS, ClampToEdge);
        GL.TexParameteri(Texture2D, WrapT, ClampToEdge);
    }

    void Begin(Texture texture)
    {
        version = texture.Version;
        GL.BindTexture(Texture2D, picture);
        GL.TexParameteri(Texture2D, MinFilter, texture.Smooth ? LinearMipmapLinear : Nearest);
        GL.TexParameteri(Texture2D, MagFilter, texture.Smooth ? Linear : Nearest);
        GL.TexParameteri(Texture2D, WrapS, texture.Repeats ? Repeat : ClampToEdge);
        GL.TexParameteri(Texture2D, WrapT, texture.Repeats ? Repeat : ClampToEdge);
        sharpest = Math.Min(QualitySettings.SkippedCopies, texture.SmallerCopies.Count);
        (level, row) = (texture.SmallerCopies.Count - sharpest, 0);
        // The largest first, or drivers begin anew with every larger one.
        for (var i = 0; i <= level; i++)
        {
            var (width, height, _) = Copy(texture, sharpest + i);
            GL.TexImage2D(Texture2D, i, Rgba8, width, height, 0, Rgba, UnsignedByte, null);
        }
    }

    void SendRows(Texture texture)
    {
        var (width, height, pixels) = Copy(texture, sharpest + level);
        var rows = Math.Clamp(PixelsLeft / width, 1, height - row);
        GL.BindTexture(Texture2D, picture);
        fixed (uint* from = pixels)
            GL.TexSubImage2D(Texture2D, level, 0, row, width, rows, Rgba, UnsignedByte, from + row * width);
        PixelsLeft -= rows * width;
        row += rows;
        if (row < height)
            return;
        GL.TexParameteri(Texture2D, SharpestLevel, level);
        (level, row) = (level - 1, 0);
        if (level >= 0)
            return;
        if (texture.Smooth && texture.SmallerCopies.Count == 0)
            GL.GenerateMipmap(Texture2D);
        texture.Forget();
    }

    /// <summary>Level 0 is the texture itself.</summary>
    static (int Width, int Height, uint[] Pixels) Copy(Texture texture, int level) =>
        level == 0 ? (texture.Width, texture.Height, texture.Pixels)
        : texture.SmallerCopies[level - 1] is var copy ? (copy.Width, copy.Height, copy.Pixels) : default;
}
