/*
 * Builds a framed screen and the camera just in front of it, joined by one render texture. Build
 * hands the texture both to the camera, which draws into it, and to the screen's material, which
 * flips it left to right. Frame, screen and solid box take their size from the same two constants.
 */
using static Content.Things.Placing;

namespace Content.Yard;

/// <summary>A large screen on the terrace. It shows what a camera in its place sees, the wrong way round like a mirror.</summary>
static class YardMirror
{
    const float Width = 6.4f, Height = 3.6f;

    public static SceneObject Build()
    {
        // Sixteen to nine like the screen, with 120 pixels to the metre both ways (768 / 6.4 and
        // 432 / 3.6), so the picture is not stretched.
        var picture = new RenderTexture(768, 432);
        return new SceneObject("Mirror")
        {
            Children =
            {
                Solid("Frame", Frame(), new(Width + 0.5f, Height + 1, 0.3f)),
                new SceneObject("Screen")
                {
                    Components = { new MeshRenderer { mesh = Screen(), material = Mirrored(picture) } },
                }.At(0, Height / 2 + 0.7f, -0.17f),
                new SceneObject("Eye")
                {
                    Transform = { LocalPosition = new(0, Height / 2 + 1, -0.4f), LocalEulerAngles = new(12, 180, 0) },
                    Components = { new Camera { target = picture, fieldOfView = 50, farClip = 120 } },
                },
            },
        }.At(0, 1.2f, 15.5f);
    }

    /// <summary>
    /// The two feet stand at a fixed 2.4 to either side and do not follow Width.
    /// </summary>
    static Mesh Frame() => Shapes.Combine(
        Shapes.Block(Width + 0.4f, Height + 0.4f, 0.24f, 0.05f).Moved(0, Height / 2 + 0.7f, 0).Tinted(Palette.DarkWood),
        Shapes.Block(Width + 0.1f, Height + 0.1f, 0.04f, 0.02f).Moved(0, Height / 2 + 0.7f, -0.13f).Tinted(Palette.Gold),
        Shapes.Block(0.3f, 0.6f, 0.7f, 0.05f).Standing().Moved(-2.4f, 0, 0).Tinted(Palette.DarkWood),
        Shapes.Block(0.3f, 0.6f, 0.7f, 0.05f).Standing().Moved(2.4f, 0, 0).Tinted(Palette.DarkWood));

    static Mesh Screen()
    {
        var (x, y) = (Width / 2, Height / 2);
        return new MeshBuilder().Quad(new(-x, -y, 0), new(-x, y, 0), new(x, y, 0), new(x, -y, 0)).Build("Screen");
    }

    /// <summary>
    /// Scale -1 with offset 1 turns u into 1 - u: 0.25 reads 0.75, and 0 to 1 stays within 0 to 1.
    /// </summary>
    static Material Mirrored(Texture picture) => new()
    {
        texture = picture,
        textureScale = new(-1, 1),
        textureOffset = new(1, 0),
        color = new(0.8f, 0.8f, 0.8f),
        glow = 1,
    };
}
