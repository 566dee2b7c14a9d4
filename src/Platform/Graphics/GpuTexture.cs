using static Platform.Graphics.GlDriver;

namespace Platform.Graphics;

/// <summary>The copies of the engine's textures on the graphics card, brought up to date when they are used.</summary>
internal sealed unsafe class GpuTexture
{
    readonly GlObject picture = new(GlKind.Texture);
    int version = -1;

    /// <summary>Also for whoever draws with Raylib; rows run from the top down for every texture, drawn ones included.</summary>
    public static uint IdOf(Texture texture)
    {
        if (texture is RenderTexture drawn)
            return RenderTarget.Of(drawn).Picture;
        var copy = (GpuTexture)(texture.Drawn ??= new GpuTexture());
        if (copy.version != texture.Version)
            copy.Upload(texture);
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

    void Upload(Texture texture)
    {
        version = texture.Version;
        GL.BindTexture(Texture2D, picture);
        Fill(0, texture.Width, texture.Height, texture.Pixels);
        for (var i = 0; i < texture.SmallerCopies.Count; i++)
            Fill(i + 1, texture.SmallerCopies[i].Width, texture.SmallerCopies[i].Height, texture.SmallerCopies[i].Pixels);
        if (texture.Smooth && texture.SmallerCopies.Count == 0)
            GL.GenerateMipmap(Texture2D);
        GL.TexParameteri(Texture2D, MinFilter, texture.Smooth ? LinearMipmapLinear : Nearest);
        GL.TexParameteri(Texture2D, MagFilter, texture.Smooth ? Linear : Nearest);
        GL.TexParameteri(Texture2D, WrapS, texture.Repeats ? Repeat : ClampToEdge);
        GL.TexParameteri(Texture2D, WrapT, texture.Repeats ? Repeat : ClampToEdge);
    }

    static void Fill(int level, int width, int height, uint[] from)
    {
        fixed (uint* pixels = from)
            GL.TexImage2D(Texture2D, level, Rgba8, width, height, 0, Rgba, UnsignedByte, pixels);
    }
}
