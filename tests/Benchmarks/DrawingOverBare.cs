/*
 * Compares the engine's whole picture with a bare loop that draws the very same merged meshes with
 * one shader. The scene must be simulated and drawn once first, because the view and the merged
 * blocks are read from RenderWorld afterwards. Both sides then draw to the same window, and the
 * answer is the ratio of the first to the second.
 */
using Platform.Drawing;
using Platform.Graphics;
using static Platform.Graphics.GlDriver;

namespace Benchmarks;

/// <summary>
/// What choosing, sorting and setting up costs on top of letting the graphics card draw the same merged meshes.
/// </summary>
static unsafe class DrawingOverBare
{
    const int ObjectsAcross = 50, ObjectsAlong = 40;

    [Benchmark("drawing_over_bare")]
    static double Value()
    {
        var window = SharedWindow.Open();
        // The bare side draws no shadows, so the engine must not either, or the ratio would
        // include them.
        QualitySettings.ShadowDistance = 0;
        BuildScene();
        Loop.Frame(Time.PhysicsStep);
        window.Draw();

        var view = RenderWorld.Views[0];
        var meshes = RenderWorld.Statics.Blocks.Select(block => (GpuMesh)block.Drawn!).ToArray();
        var shader = PrepareShader(view);
        // Each side ends with Finish, which waits for the graphics card; without it only the
        // handing over of commands would be timed.
        var ratio = Measure.Ratio(200, () =>
        {
            window.Draw();
            GL.Finish();
        }, () =>
        {
            Raylib_cs.Raylib.BeginDrawing();
            DrawBare(shader, meshes);
            Raylib_cs.Raylib.EndDrawing();
            GL.Finish();
        });
        QualitySettings.Level = QualityLevel.High;
        return ratio;
    }

    static void BuildScene()
    {
        World.Place(new SceneObject("Camera")
        {
            Transform = { LocalPosition = new(0, 30, -75), LocalEulerAngles = new(22, 0, 0) },
            Components = { new Camera { clear = CameraClear.Color } },
        });
        var shape = Shapes.Block(1, 2, 1);
        // 2,000 blocks around the origin, x from -37.5 to 36 and z from -40 to 38. They are
        // static, which lets them be merged, and take turns with five materials.
        for (var x = 0; x < ObjectsAcross; x++)
            for (var z = 0; z < ObjectsAlong; z++)
                World.Place(new SceneObject("Block")
                {
                    Transform = { LocalPosition = new((x - ObjectsAcross / 2) * 1.5f, 0, (z - ObjectsAlong / 2) * 2) },
                    Components = { new MeshRenderer { mesh = shape, material = Palette.Skins[x % 5], isStatic = true } },
                });
    }

    static ShaderProgram PrepareShader(CameraView view)
    {
        var shader = new ShaderProgram("surface.glsl");
        shader.Use();
        shader.Set("toPicture", view.Volume.ToPicture);
        shader.Set("tint", Vector4.One);
        shader.Set("look", new Vector4(0, 0, 1, 0));
        var light = new SceneLight();
        light.Update(view.Eye);
        light.WriteTo(shader);
        return shader;
    }

    /// <summary>
    /// Sets all the state it needs on each call, since the engine's picture may have left other
    /// settings behind.
    /// </summary>
    static void DrawBare(ShaderProgram shader, GpuMesh[] meshes)
    {
        GL.ClearColor(0, 0, 0, 1);
        GL.Clear(ColorBit | DepthBit);
        GL.Enable(DepthTest);
        GL.Enable(CullFaces);
        GL.CullFace(Front);
        GL.Disable(Blending);
        shader.Use();
        foreach (var mesh in meshes)
            mesh.Draw(0, mesh.IndexCount);
    }
}
