/*
 * Checks what the canvas really draws by looking at the vertices of its mesh. The tests place
 * boxes through UiScene, play a frame so that the mesh is built, and compare the area that Drawn
 * finds with the expected one. Where nothing should be visible they count vertices instead, as
 * Drawn has no meaningful answer for an empty mesh.
 */
namespace Engine.Tests.Ui;

public sealed class DrawingTests : IDisposable
{
    readonly UiScene scene = new();

    public void Dispose() => scene.Dispose();

    /// <summary>
    /// The image spans 100 to 200 both ways, with y pointing up. Radial filling starts at the top
    /// and goes clockwise, so a quarter is the upper right part, or the upper left backwards. At
    /// 0.99 it touches all four sides again.
    /// </summary>
    [Theory]
    [InlineData(FillKind.Horizontal, false, 0.25, 100, 100, 125, 200)]
    [InlineData(FillKind.Horizontal, true, 0.25, 175, 100, 200, 200)]
    [InlineData(FillKind.Vertical, false, 0.5, 100, 100, 200, 150)]
    [InlineData(FillKind.Radial, false, 0.25, 150, 150, 200, 200)]
    [InlineData(FillKind.Radial, true, 0.25, 100, 150, 150, 200)]
    [InlineData(FillKind.Radial, false, 0.99, 100, 100, 200, 200)]
    public void An_image_shows_as_much_as_it_is_filled(
        FillKind kind, bool backwards, float amount, float left, float bottom, float right, float top)
    {
        var image = scene.Box("Image", 100, 100, 100, 100).Find<Image>()!;
        (image.fill, image.fillsBackwards, image.fillAmount) = (kind, backwards, amount);
        scene.World.Frames();

        Assert.Equal(new UiArea(new(left, bottom), new(right, top)), Drawn());
        image.fillAmount = 0;
        scene.World.Frames();
        Assert.Equal(0, scene.Canvas.Mesh.Vertices.Length);
    }

    /// <summary>
    /// The picture is twice as wide as high. To fit into 100 by 100 it becomes 100 by 50, and to
    /// cover it 200 by 100, centred both times.
    /// </summary>
    [Theory]
    [InlineData(false, 100, 125, 200, 175)]
    [InlineData(true, 50, 100, 250, 200)]
    public void A_picture_fits_or_covers_without_being_stretched(bool covers, float left, float bottom, float right, float top)
    {
        var image = scene.Box("Image", 100, 100, 100, 100).Find<Image>()!;
        (image.picture, image.keepsAspect, image.covers) = (new Texture(20, 10), !covers, covers);
        scene.World.Frames();
        Assert.Equal(new UiArea(new(left, bottom), new(right, top)), Drawn());
    }

    [Fact]
    public void Masks_cut_what_lies_below_them_and_groups_fade_it()
    {
        var window = scene.Box("Window", 100, 100, 100, 100, null, new Mask());
        // Without its own image the window adds no vertices, so Drawn measures only what lies
        // inside.
        window.Find<Image>()!.Enabled = false;
        var inner = scene.Box("Inner", 50, 50, 300, 20, window);
        scene.World.Frames();
        // The inner box would reach from 150 to 450 and is cut at the window's right edge, 200.
        Assert.Equal(new UiArea(new(150, 150), new(200, 170)), Drawn());

        window.Add<CanvasGroup>().alpha = 0.5f;
        scene.World.Frames();
        // Opacity is in the highest byte: half of 255 is 127.5, rounded to 128.
        Assert.Equal(128u, scene.Canvas.Mesh.Vertices[0].Color >> 24);

        // 120 lies beyond the window's width of 100, so nothing is left to draw.
        inner.Find<UiRect>()!.anchoredPosition = new(120, 0);
        scene.World.Frames();
        Assert.Equal(0, scene.Canvas.Mesh.Vertices.Length);
    }

    [Theory]
    [InlineData(1280, 720)]
    [InlineData(1366, 768)]
    [InlineData(1360, 768)]
    [InlineData(1440, 900)]
    [InlineData(2880, 1800)]
    public void A_round_window_is_open_on_every_screen(int width, int height)
    {
        Screen.Resize(width, height);
        var window = scene.Box("Window", 24, 24, 190, 190, null, new Mask { radius = 95 });
        window.Find<Image>()!.Enabled = false;
        scene.Box("Map", -100, -100, 600, 600, window);
        scene.World.Frames();

        var scale = scene.Canvas.PixelScale;
        // Vertices are in pixels, the box in canvas units, hence the scale. The radius is half of
        // 190, so the circle touches each side in the middle and its bounds are the whole window,
        // 24 to 24 + 190 = 214.
        var (drawn, hole) = (Drawn(), new UiArea(new(24 * scale), new(214 * scale)));
        Assert.True(Vector2.Distance(hole.Min, drawn.Min) + Vector2.Distance(hole.Max, drawn.Max) < 1, $"{drawn} instead of {hole}");
    }

    [Fact]
    public void A_full_atlas_starts_again_and_everything_stays_visible()
    {
        var generation = CanvasWorld.Atlas.Generation;
        var labels = new List<Label>();
        for (var i = 0; i < 12; i++)
        {
            var label = new Label { text = "ABCDEFGHIJKLM", fontSize = 150 + i * 10 };
            scene.Canvas.Object.Children.Add(new SceneObject { Components = { new UiRect(), label } });
            labels.Add(label);
        }
        // The labels use a different size each, so no letter can be shared and the atlas runs full
        // on the way.
        scene.World.Frames(2);

        Assert.NotEqual(generation, CanvasWorld.Atlas.Generation);
        // Twelve labels of 13 letters with 4 vertices each: none was lost when the atlas started
        // again.
        Assert.Equal(12 * 13 * 4, scene.Canvas.Mesh.Vertices.Length);
        var version = scene.Canvas.Mesh.Version;
        scene.World.Frames(2);
        // The mesh must come to rest and not be built anew in each frame.
        Assert.Equal(version, scene.Canvas.Mesh.Version);
    }

    UiArea Drawn()
    {
        // Starts inside out, so that the first vertex sets both corners. Rounding to hundredths
        // lets the tests compare areas exactly.
        var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (var vertex in scene.Canvas.Mesh.Vertices)
        {
            var point = new Vector2(MathF.Round(vertex.Position.X, 2), MathF.Round(vertex.Position.Y, 2));
            (min, max) = (Vector2.Min(min, point), Vector2.Max(max, point));
        }
        return new(min, max);
    }
}
