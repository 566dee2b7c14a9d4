/*
 * Checks where rectangles end up: from their anchors, from the size of the window, from written
 * positions and from the layouts that arrange rows and columns. Every test builds its rectangles
 * under the canvas of a fresh UiScene, 1280 by 720, and compares positions in pixels. After
 * changes to the window, the parent or the content of a layout the tests run frames before they
 * read the result, while a position written directly is read back at once.
 */
namespace Engine.Tests.Ui;

public sealed class RectTests : IDisposable
{
    readonly UiScene scene = new();

    public void Dispose() => scene.Dispose();

    /// <summary>
    /// The size is the span of the anchors plus the size delta, and the position counts from the
    /// anchors to the pivot. In the fourth row the anchors span 1280 by 720, so -30 and -60 leave
    /// 1250 by 660. In the last one they span a quarter of the width, 320, and 720 - 20 = 700.
    /// </summary>
    [Theory]
    // anchor min, anchor max, pivot, position, size delta -> pivot in pixels, size
    [InlineData(0.5, 0.5, 0.5, 0.5, 0.5, 0.5, 0, 0, 100, 50, 640, 360, 100, 50)]
    [InlineData(1, 1, 1, 1, 1, 1, -20, -10, 100, 50, 1260, 710, 100, 50)]
    [InlineData(0, 0, 1, 1, 0.5, 0.5, 0, 0, 0, 0, 640, 360, 1280, 720)]
    [InlineData(0, 0, 1, 1, 0, 0, 10, 20, -30, -60, 10, 20, 1250, 660)]
    [InlineData(0, 0, 0.25, 1, 0, 1, 0, 0, 0, -20, 0, 720, 320, 700)]
    public void Hangs_on_its_anchors(
        float minX, float minY, float maxX, float maxY, float pivotX, float pivotY, float x, float y, float width, float height,
        float pixelX, float pixelY, float realWidth, float realHeight)
    {
        var rect = new UiRect
        {
            anchorMin = new(minX, minY), anchorMax = new(maxX, maxY), pivot = new(pivotX, pivotY),
            anchoredPosition = new(x, y), sizeDelta = new(width, height),
        };
        scene.Canvas.Object.Children.Add(new SceneObject { Components = { rect } });

        Assert.Equal(new Vector3(pixelX, pixelY, 0), rect.Transform.Position);
        Assert.Equal(new Vector2(realWidth, realHeight), rect.Size);
    }

    /// <summary>
    /// In the two wide windows the scale is the smaller of width / 1280 and height / 720: 640 by
    /// 600 gives 0.5, not 0.83. The two that are taller than wide agree with 640 by 960 instead:
    /// 1280 by 1440 gives the smaller of 2 and 1.5.
    /// </summary>
    [Theory]
    [InlineData(2560, 1440, 2)]
    [InlineData(640, 600, 0.5)]
    [InlineData(1280, 1440, 1.5)]
    [InlineData(640, 1000, 1)]
    public void Grows_with_the_window_so_that_the_reference_size_always_fits(int width, int height, float scale)
    {
        // With anchors and pivot at 1 and no offset the box sticks to the upper right corner, so
        // its position is the window's size.
        var corner = scene.Box("Corner", 0, 0, 100, 100).Find<UiRect>()!;
        (corner.anchorMin, corner.anchorMax, corner.pivot) = (new(1), new(1), new(1));
        Screen.Resize(width, height);
        scene.World.Frames();

        Assert.Equal(new Vector3(width, height, 0), corner.Transform.Position);
        Assert.Equal(scale, corner.Transform.WorldScale.X);
    }

    [Fact]
    public void Follows_a_written_transform_and_a_new_parent()
    {
        var left = scene.Box("Left", 100, 100, 200, 200);
        var right = scene.Box("Right", 500, 300, 200, 200);
        var knob = scene.Box("Knob", 10, 10, 20, 20, left).Find<UiRect>()!;

        knob.Transform.Position = new(150, 160, 0);
        // The parent starts at 100, 100, so 150, 160 on the screen is 50, 60 within it.
        Assert.Equal(new Vector2(50, 60), knob.anchoredPosition);

        // Keeps its place on the screen under the new parent. Only the offset written afterwards
        // counts from the right box: 500 + 5 and 300 + 5.
        knob.Object.SetParent(right);
        scene.World.Frames();
        Assert.Equal(new Vector3(150, 160, 0), knob.Transform.Position);

        knob.anchoredPosition = new(5, 5);
        Assert.Equal(new Vector3(505, 305, 0), knob.Transform.Position);
    }

    [Fact]
    public void Rows_share_what_is_left_over_and_a_panel_fits_its_content()
    {
        var panel = scene.Box("Panel", 0, 0, 300, 10, null,
            new VerticalLayout { padding = 10, spacing = 5 }, new FitToContent());
        var row = new SceneObject
        {
            Components = { new UiRect(), new HorizontalLayout { spacing = 20 }, new LayoutItem { height = 40 } },
            Children = { Item(50, 0), Item(0, 1), Item(0, 2) },
        };
        panel.Children.Add(row);
        panel.Children.Add(Item(10, 0));
        scene.World.Frames();

        // The height is padding, row, spacing, item and padding, 95 in all, and replaces the 10
        // the panel was made with. The width stays.
        Assert.Equal(new Vector2(300, 10 + 40 + 5 + 30 + 10), panel.Find<UiRect>()!.Size);
        // The row is 300 - 2 * 10 = 280 wide. Two gaps of 20 and the fixed 50 leave 190, which the
        // other two share one to two: 63.33 and 126.67.
        Assert.Equal([50, 63, 127], row.Children.Select(child => (int)MathF.Round(child.Find<UiRect>()!.Size.X)));
        // Half the width is added because a rectangle's position is that of its pivot, here the
        // middle.
        Assert.Equal(10 + 50 + 20 + 63.33f / 2, row.Children[1].Transform.Position.X, 1);

        static SceneObject Item(float width, float grow) => new()
        {
            Components = { new UiRect(), new LayoutItem { width = width, height = 30, grow = grow } },
        };
    }

    [Fact]
    public void Whoever_joins_a_row_gets_his_share_of_what_another_one_had_alone()
    {
        var (first, late) = (Button(), Button());
        // While inactive it takes no room in the row, so the first one has all 300.
        late.Active = false;
        scene.Box("Row", 0, 0, 300, 40, null, new HorizontalLayout()).Children.Add([first, late]);
        scene.World.Frames();
        Assert.Equal(300, first.Find<UiRect>()!.Size.X);
        late.Active = true;
        scene.World.Frames();
        Assert.Equal((150, 150), (first.Find<UiRect>()!.Size.X, late.Find<UiRect>()!.Size.X));

        static SceneObject Button() => new() { Components = { new UiRect(), new Image(), new LayoutItem { grow = 1 } } };
    }

    [Fact]
    public void Nothing_is_drawn_anew_and_nothing_allocated_while_nothing_changes()
    {
        var label = new Label { text = "Score" };
        var box = scene.Box("Box", 0, 0, 300, 100, null, new VerticalLayout(), new Button());
        box.Children.Add(new SceneObject { Components = { new UiRect(), label } });
        Input.Source = null;
        // Layout, mesh and buffers settle in these frames, so that the measurement below sees only
        // the steady state.
        scene.World.Frames(100);
        var version = scene.Canvas.Mesh.Version;

        Assert.Equal(0, NewMemory.TakenBy(() => scene.World.Frames(100)));
        Assert.Equal(version, scene.Canvas.Mesh.Version);

        // Shows that the version does move when something changes. Without this, the equality
        // above would prove little.
        label.text = "Score 1";
        scene.World.Frames();
        Assert.NotEqual(version, scene.Canvas.Mesh.Version);
    }
}
