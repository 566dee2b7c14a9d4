using Platform.Graphics;
using static Platform.Graphics.GlDriver;

namespace Platform.Drawing;

/// <summary>How far away everything solid in a picture is, for smoke and fire to fade before it.</summary>
internal sealed unsafe class SolidDepth
{
    readonly GlObject depths = new(GlKind.Texture);
    int width, height;

    /// <summary>
    /// From what is being drawn into, which may be the window itself. The copy is needed: no picture may be read while it is drawn.
    /// </summary>
    public void Take(ScenePass pass)
    {
        var (wide, high) = pass.Size;
        // Cameras with pictures of many sizes share one copy.
        if (wide > width || high > height)
        {
            (width, height) = (Math.Max(wide, width), Math.Max(high, height));
            GpuTexture.Reserve(depths, width, height, Depth24, DepthComponent, UnsignedInt);
            GL.TexParameteri(Texture2D, MinFilter, Nearest);
            GL.TexParameteri(Texture2D, MagFilter, Nearest);
            // Far away, and so it stays where a driver gives the window several samples a pixel, which can't be copied. Row by row: a
            // whole picture of new memory for each size would pile up while somebody pulls at the window.
            var far = new uint[width];
            Array.Fill(far, ~0u);
            fixed (uint* first = far)
                for (var row = 0; row < height; row++)
                    GL.TexSubImage2D(Texture2D, 0, 0, row, width, 1, DepthComponent, UnsignedInt, first);
        }
        GL.BindTexture(Texture2D, depths);
        GL.CopyTexSubImage2D(Texture2D, 0, 0, 0, 0, 0, wide, high);
    }

    public void WriteTo(ShaderProgram program, int slot, ScenePass pass)
    {
        GL.ActiveTexture(Texture0 + (uint)slot);
        GL.BindTexture(Texture2D, depths);
        GL.ActiveTexture(Texture0);
        program.Set("solids", slot);
        var (near, far) = (pass.View.Camera.nearClip, pass.View.Far);
        program.Set("solidShape",
            new Vector4((far - near) / (far * near), pass.Size.Height / (2 * pass.View.Camera.HalfHeight), 0, 0));
    }
}
