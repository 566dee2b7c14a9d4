using Platform.Graphics;
using static Platform.Graphics.GlDriver;

namespace Platform.Drawing;

/// <summary>Fills what the world left open.</summary>
internal sealed unsafe class SkyPainter(SceneLight light)
{
    const int CloudSize = 512;

    /// <summary>Parts of the cloud picture in a second.</summary>
    const float Wind = 0.0012f;

    /// <summary>Cells of the grid, each about as large as the pieces in which a processor draws.</summary>
    const int Columns = 40, Rows = 24;

    readonly ShaderProgram fine = new("sky.glsl", "FINE"), plain = new("sky.glsl");
    readonly Texture clouds = Clouds();

    public void Draw(ScenePass pass, GlObject corners)
    {
        var isFine = QualitySettings.FineLighting;
        var program = isFine ? fine : plain;
        var (columns, rows) = isFine ? (1, 1) : (Columns, Rows);
        program.Use();
        light.WriteTo(program);
        // Only the direction counts, so the place of the eye is taken out.
        Matrix4x4.Invert(Matrix4x4.CreateTranslation(pass.View.Eye) * pass.ToPicture, out var fromPicture);
        program.Set("fromPicture", fromPicture);
        var sky = Sky.Current;
        program.Set("air", new Vector4(sky.exposure, sky.clouds, Time.Now * Wind % 1, Math.Clamp(1 - sky.exposure * 2, 0, 1)));
        program.Set("grid", new Vector4(columns, rows, 0, 0));
        program.Set("clouds", 0);
        GL.BindTexture(Texture2D, GpuTexture.IdOf(clouds));
        GL.Disable(Blending);
        GL.Disable(CullFaces);
        GL.DepthMask(0);
        GL.BindVertexArray(corners);
        GL.DrawArrays(Triangles, 0, columns * rows * 6);
    }

    /// <summary>
    /// How thick the clouds are: heaps of many small puffs that melt together. They go on seamlessly at the edges.
    /// </summary>
    static Texture Clouds()
    {
        var random = new Random(5);
        var thickness = new float[CloudSize * CloudSize];
        for (var heap = 0; heap < 40; heap++)
        {
            var (x, y, size) = (random.NextSingle(), random.NextSingle(), 0.3f + random.NextSingle() * 0.7f);
            for (var puff = 0; puff < 70; puff++)
            {
                var (sin, cos) = MathF.SinCos(random.NextSingle() * MathF.Tau);
                var away = random.NextSingle();
                AddPuff(thickness, x + cos * away * 0.11f * size, y + sin * away * 0.05f * size, (1.15f - away) * 0.03f * size);
            }
        }
        return new(CloudSize, CloudSize, Array.ConvertAll(thickness, part => (uint)(MathF.Min(part, 1) * 255) << 24 | 0xFFFFFF));
    }

    static void AddPuff(float[] thickness, float x, float y, float radius)
    {
        var (reach, column, row) = ((int)(radius * CloudSize) + 2, (int)(x * CloudSize), (int)(y * CloudSize));
        for (var dy = -reach; dy <= reach; dy++)
            for (var dx = -reach; dx <= reach; dx++)
            {
                var part = MathF.Max(0, 1 - (float)(dx * dx + dy * dy) / (reach * reach));
                // Adding CloudSize keeps the remainders positive.
                var at = (row + dy + CloudSize) % CloudSize * CloudSize + (column + dx + CloudSize) % CloudSize;
                thickness[at] += part * part * 0.3f;
            }
    }
}
