using Platform.Graphics;
using static Platform.Graphics.GlDriver;

namespace Platform.Drawing;

/// <summary>The depth of the world as the sun sees it, around the place where the camera looks.</summary>
internal sealed unsafe class ShadowMap
{
    /// <summary>How far above the ground things can stand and still throw a shadow into view, in metres.</summary>
    const float Reach = 250;

    readonly GlObject frame = new(GlKind.Framebuffer);
    readonly GlObject depths = new(GlKind.Texture);
    int size;

    public ViewVolume Volume { get; } = new();

    /// <summary>Size of a texel in metres, and in parts of the map.</summary>
    public Vector4 Shape { get; private set; }

    public void Begin(CameraView view, Vector3 sun)
    {
        if (size != QualitySettings.ShadowResolution)
            Resize(QualitySettings.ShadowResolution);
        Aim(view, sun);
        GL.BindFramebuffer(Framebuffer, frame);
        GL.Viewport(0, 0, size, size);
        GL.DepthMask(1);
        GL.Clear(DepthBit);
    }

    public void WriteTo(ShaderProgram program, int slot)
    {
        GL.ActiveTexture(Texture0 + (uint)slot);
        GL.BindTexture(Texture2D, depths);
        GL.ActiveTexture(Texture0);
        program.Set("shadows", slot);
        program.Set("toShadow", Volume.ToPicture);
        program.Set("shadowShape", Shape);
    }

    /// <summary>The map moves in whole texels only; otherwise edges would crawl while the camera walks.</summary>
    void Aim(CameraView view, Vector3 sun)
    {
        var radius = QualitySettings.ShadowDistance / 2;
        var texel = radius * 2 / size;
        var turn = Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(Maths.LookRotation(sun)));
        // Most of it lies ahead: little of what is behind the eye throws a shadow into the picture.
        var middle = Vector3.Transform(view.Eye + view.Camera.Transform.Forward * (radius * 0.8f), turn);
        middle = new(MathF.Round(middle.X / texel) * texel, MathF.Round(middle.Y / texel) * texel, middle.Z);
        Volume.ToPicture = turn * Matrix4x4.CreateTranslation(-middle)
            * Matrix4x4.CreateScale(1 / radius, 1 / radius, 1 / (Reach + radius));
        Shape = new(texel, 1f / size, 0, 0);
    }

    void Resize(int newSize)
    {
        size = newSize;
        GpuTexture.Reserve(depths, size, size, Depth24, DepthComponent, UnsignedInt);
        GL.TexParameteri(Texture2D, CompareMode, CompareToTexture);
        GL.BindFramebuffer(Framebuffer, frame);
        GL.FramebufferTexture2D(Framebuffer, DepthAttachment, Texture2D, depths, 0);
        GL.DrawBuffer(0);
    }
}
