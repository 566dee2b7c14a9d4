using System.Runtime.CompilerServices;
using Platform.Graphics;
using static Platform.Graphics.GlDriver;

namespace Platform.Ui;

/// <summary>Draws the canvases: one call for each, plus one for each picture of its own that it shows.</summary>
internal sealed unsafe class CanvasPainter
{
    readonly ShaderProgram shader = new("canvas.glsl");
    readonly AtlasTexture atlas = new();
    readonly ConditionalWeakTable<CanvasMesh, CanvasQuads> quads = [];

    /// <summary>Those that stand in the world, behind and before other things.</summary>
    /// <param name="worldToPicture">View and projection of the camera that draws now.</param>
    /// <param name="layers">Those the camera sees, one bit each.</param>
    public void DrawWorld(in Matrix4x4 worldToPicture, int layers)
    {
        foreach (var canvas in CanvasWorld.Canvases)
            if (canvas.kind == CanvasKind.World && (layers >> canvas.Object.Layer & 1) != 0)
            {
                GL.Enable(DepthTest);
                Draw(canvas.Mesh, canvas.Transform.LocalToWorld * worldToPicture);
            }
    }

    /// <summary>Those that lie over the finished picture, which must be bound in the size of the screen.</summary>
    public void DrawScreen()
    {
        var toPicture = Matrix4x4.CreateScale(2f / Screen.Width, 2f / Screen.Height, 0) * Matrix4x4.CreateTranslation(-1, -1, 0);
        foreach (var canvas in CanvasWorld.Canvases)
            if (canvas.kind == CanvasKind.Screen)
            {
                GL.Disable(DepthTest);
                Draw(canvas.Mesh, toPicture);
            }
    }

    void Draw(CanvasMesh mesh, in Matrix4x4 toPicture)
    {
        if (mesh.Batches.Count == 0)
            return;
        quads.GetValue(mesh, static _ => new CanvasQuads()).Use(mesh);
        GL.Enable(Blending);
        GL.BlendFunc(One, OneMinusSourceAlpha);
        GL.Disable(CullFaces);
        GL.DepthMask(0);
        shader.Use();
        shader.Set("toPicture", toPicture);
        shader.Set("picture", 0);
        GL.ActiveTexture(Texture0);
        for (var i = 0; i < mesh.Batches.Count; i++)
        {
            var batch = mesh.Batches[i];
            var picture = batch.Texture is { } own ? GpuTexture.IdOf(own) : atlas.UpToDate(CanvasWorld.Atlas);
            GL.BindTexture(Texture2D, picture);
            shader.Set("premultiplies", batch.Texture is null ? 0f : 1f);
            CanvasQuads.Draw(batch);
        }
        GL.DepthMask(1);
    }
}
