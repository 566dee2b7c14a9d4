using static Platform.Graphics.GlDriver;

namespace Platform.Graphics;

/// <summary>
/// A picture with depth to draw into, with several samples a pixel if asked, that can be used as a texture afterwards.
/// </summary>
internal sealed unsafe class RenderTarget
{
    readonly GlObject frame = new(GlKind.Framebuffer);
    readonly GlObject depth = new(GlKind.Renderbuffer);
    readonly GlObject? sampledFrame, sampledPicture;

    public RenderTarget(int width, int height, int samples)
    {
        (Width, Height, Samples) = (width, height, samples);
        int most;
        GL.GetIntegerv(MaxSamples, &most);
        samples = Math.Min(samples, most);
        GpuTexture.Reserve(Picture, width, height);
        GL.BindFramebuffer(Framebuffer, frame);
        GL.FramebufferTexture2D(Framebuffer, ColorAttachment, Texture2D, Picture, 0);
        if (samples > 1)
        {
            (sampledFrame, sampledPicture) = (new(GlKind.Framebuffer), new(GlKind.Renderbuffer));
            GL.BindFramebuffer(Framebuffer, sampledFrame);
            GL.BindRenderbuffer(Renderbuffer, sampledPicture);
            GL.RenderbufferStorageMultisample(Renderbuffer, samples, Rgba8, width, height);
            GL.FramebufferRenderbuffer(Framebuffer, ColorAttachment, Renderbuffer, sampledPicture);
        }
        GL.BindRenderbuffer(Renderbuffer, depth);
        GL.RenderbufferStorageMultisample(Renderbuffer, samples > 1 ? samples : 0, Depth24, width, height);
        GL.FramebufferRenderbuffer(Framebuffer, DepthAttachment, Renderbuffer, depth);
    }

    public int Width { get; }

    public int Height { get; }

    /// <summary>As asked for; the card may have fewer to give.</summary>
    public int Samples { get; }

    /// <summary>Number of the window's picture for which it was drawn last.</summary>
    public int DrawnFor { get; set; }

    public GlObject Picture { get; } = new(GlKind.Texture);

    public static RenderTarget Of(RenderTexture texture) =>
        (RenderTarget)(texture.Drawn ??= new RenderTarget(texture.Width, texture.Height, 1));

    public void Begin()
    {
        GL.BindFramebuffer(Framebuffer, sampledFrame ?? frame);
        GL.Viewport(0, 0, Width, Height);
    }

    /// <summary>Joins the samples, so that <see cref="Picture"/> can be read.</summary>
    public void End()
    {
        if (sampledFrame is null)
            return;
        GL.BindFramebuffer(ReadFramebuffer, sampledFrame);
        GL.BindFramebuffer(DrawFramebuffer, frame);
        GL.BlitFramebuffer(0, 0, Width, Height, 0, 0, Width, Height, ColorBit, Nearest);
    }

    /// <summary>Gives its memory back at once.</summary>
    public void Free()
    {
        foreach (var part in new[] { frame, depth, sampledFrame, sampledPicture, Picture })
            part?.Free();
    }

    public void Read(uint[] pixels)
    {
        GL.BindFramebuffer(Framebuffer, frame);
        fixed (uint* first = pixels)
            GL.ReadPixels(0, 0, Width, Height, Rgba, UnsignedByte, first);
        GL.BindFramebuffer(Framebuffer, 0);
    }
}
