using Platform.Graphics;
using static Platform.Graphics.GlDriver;

namespace Platform.Drawing;

/// <summary>Fills what the world left open.</summary>
internal sealed unsafe class SkyPainter(SceneLight light)
{
    const int CloudSize = 512;

    /// <summary>Parts of the cloud picture in a second.</summary>
    const float Wind = 0.0012f;

    readonly ShaderProgram fine = new("sky.glsl", "FINE"), plain = new("sky.glsl");
    readonly Texture clouds = Clouds();

    public void Draw(ScenePass pass, GlObject corners)
    {
        var program = QualitySettings.FineLighting ? fine : plain;
        program.Use();
        light.WriteTo(program);
        // Only the direction counts, so the place of the eye is taken out.
        Matrix4x4.Invert(Matrix4x4.CreateTranslation(pass.View.Eye) * pass.ToPicture, out var fromPicture);
        program.Set("fromPicture", fromPicture);
        var sky = Sky.Current;
        program.Set("air", new Vector4(sky.exposure, sky.clouds, Time.Now * Wind % 1, 0));
        program.Set("clouds", 0);
        GL.BindTexture(Texture2D, GpuTexture.IdOf(clouds));
        GL.Disable(Blending);
        GL.Disable(CullFaces);
        GL.DepthMask(0);
        GL.BindVertexArray(corners);
        GL.DrawArrays(Triangles, 0, 3);
    }

    /// <summary>Heaps of round puffs, each a cover that says how thick it is, which go on seamlessly at the edges.</summary>
    static Texture Clouds()
    {
        var random = new Random(11);
        var picture = new Texture(CloudSize, CloudSize);
        Array.Fill(picture.Pixels, 0xFFFFFFu);
        for (var heap = 0; heap < 30; heap++)
        {
            var (x, y, size) = (random.NextSingle(), random.NextSingle(), 0.35f + random.NextSingle() * 0.65f);
            for (var puff = 0; puff < 16; puff++)
            {
                var (along, across) = (random.NextSingle() * 2 - 1, random.NextSingle() * 2 - 1);
                var radius = (1.1f - MathF.Abs(along) - MathF.Abs(across) * 0.3f) * 0.04f * size;
                AddPuff(picture, x + along * 0.1f * size, y + across * 0.03f * size, radius);
            }
        }
        return picture;
    }

    static void AddPuff(Texture picture, float x, float y, float radius)
    {
        var (reach, column, row) = ((int)(radius * CloudSize), (int)(x * CloudSize), (int)(y * CloudSize));
        for (var dy = -reach; dy <= reach; dy++)
            for (var dx = -reach; dx <= reach; dx++)
            {
                var thickness = 1 - (float)(dx * dx + dy * dy) / (reach * reach);
                if (thickness <= 0)
                    continue;
                // Adding CloudSize keeps the remainder positive.
                var at = (row + dy + CloudSize) % CloudSize * CloudSize + (column + dx + CloudSize) % CloudSize;
                var cover = (uint)(MathF.Sqrt(thickness) * radius / 0.044f * 255);
                picture.Pixels[at] = Math.Max(picture.Pixels[at] >> 24, cover) << 24 | 0xFFFFFF;
            }
    }
}
