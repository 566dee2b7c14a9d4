/*
 * Draws the world's picture with a single triangle, through a variant of one shader that is chosen
 * by three switches: effects at all, effects of the lens, smoothed edges. Effects searches the
 * views for the settings, and Draw gets them handed in. Draw binds no target, so the caller has to
 * bind the one it wants before.
 */
using Platform.Graphics;
using static Platform.Graphics.GlDriver;

namespace Platform.Drawing;

/// <summary>Brings the world's picture to the window, with the effects of the last camera that has some.</summary>
internal sealed unsafe class FinishPainter
{
    /// <summary>For every choice of its three switches.</summary>
    readonly ShaderProgram?[] programs = new ShaderProgram?[8];

    public static ImageEffects? Effects
    {
        get
        {
            ImageEffects? found = null;
            // Runs to the end on purpose: a later camera with effects replaces an earlier one, a
            // later camera without any changes nothing.
            foreach (var view in RenderWorld.Views)
                if (view.Camera.target is null && view.Camera.showsEffects)
                    found = EnabledOn(view.Camera.Object).OrNull() ?? found;
            return found;
        }
    }

    /// <summary>A camera can carry several looks, of which one is on.</summary>
    static ImageEffects? EnabledOn(SceneObject camera)
    {
        for (var i = 0; i < camera.Components.Count; i++)
            if (camera.Components[i] is ImageEffects { IsActiveAndEnabled: true } effects)
                return effects;
        return null;
    }

    public void Draw(RenderTarget world, ImageEffects? effects, GlObject corners)
    {
        var any = effects.Exists();
        var lens = any && (effects!.blur > 0 || effects.bloom > 0 || effects.fringes > 0);
        var smooth = QualitySettings.SmoothsEdges;
        // The switches add up as bits: effects with blur but without smoothing give 1 + 2 = 3.
        // Each program is made when its choice first comes up, then kept.
        var program = programs[(any ? 1 : 0) + (lens ? 2 : 0) + (smooth ? 4 : 0)]
            ??= new("finish.glsl", Switches(any, lens, smooth));
        program.Use();
        GL.BindTexture(Texture2D, world.Picture);
        // Set either way, since the texture remembers its filter. Only the lens reads the smaller
        // copies, and they are made anew from this picture just below.
        GL.TexParameteri(Texture2D, MinFilter, lens ? LinearMipmapLinear : Linear);
        if (lens)
            GL.GenerateMipmap(Texture2D);
        program.Set("picture", 0);
        program.Set("texel", new Vector4(1f / world.Width, 1f / world.Height, 0, 0));
        if (effects.Exists())
        {
            program.Set("tint", ((Vector4)effects.tint) with { W = effects.brightness });
            program.Set("tone", new Vector4(effects.contrast, effects.saturation, effects.vignette, 0));
            // Blur grows with the height so that it covers the same share of the picture: 1
            // becomes 2 at 1440 lines.
            program.Set("lens", new Vector4(effects.blur * world.Height / 720, effects.bloom, effects.fringes, 0));
        }
        GL.Disable(DepthTest);
        GL.Disable(Blending);
        GL.Disable(CullFaces);
        GL.BindVertexArray(corners);
        GL.DrawArrays(Triangles, 0, 3);
    }

    static IEnumerable<string> Switches(bool tone, bool lens, bool smooth)
    {
        if (tone)
            yield return "TONE";
        if (lens)
            yield return "LENS";
        if (smooth)
            yield return "SMOOTH";
    }
}
