/*
 * Checks how touches reach controls on a canvas and objects in the world, from the press through
 * dragging to selection. Each test gets a fresh UiScene with two boxes, 200 wide, at the lower
 * edge, whose diaries note what they hear. A test moves fingers through the scene, which runs
 * frames after each step, and then takes the diary. Taking empties it, so the order of the asserts
 * matters.
 */
namespace Engine.Tests.Ui;

public sealed class PointerTests : IDisposable
{
    readonly UiScene scene = new();
    readonly PointerDiary left = new(), right = new();

    public PointerTests()
    {
        scene.Box("Left", 0, 0, 200, 200, null, left);
        scene.Box("Right", 600, 0, 200, 200, null, right);
    }

    public void Dispose() => scene.Dispose();

    [Fact]
    public void Two_fingers_work_two_controls_at_once_and_drags_stay_with_their_control()
    {
        // Goes to the hands directly, without running frames, so that both fingers come down
        // together when the next line runs them.
        scene.Hands.Touch(1, new(100, 100));
        scene.Touch(2, 700, 100);
        Assert.Equal("enter1 down1", left.Take());
        Assert.Equal("enter2 down2", right.Take());

        // Finger 1 pressed at x 100 and is now at 650, hence the drag of 550. It lies over the
        // right box, which hears only the enter, while the drag still goes to the left one.
        scene.Touch(1, 650, 100);
        Assert.Equal("exit1 begin1 drag(550,0)1", left.Take());
        Assert.Equal("enter1", right.Take());

        scene.Lift(2);
        Assert.Equal("up2 click2 exit2", right.Take());
        scene.Lift(1);
        Assert.Equal("up1 end1", left.Take());
    }

    [Fact]
    public void Who_is_hidden_under_a_finger_hears_no_more_of_it()
    {
        scene.Touch(1, 100, 100);
        left.Object.Active = false;
        scene.Touch(1, 120, 100);
        left.Object.Active = true;
        scene.Touch(1, 125, 100);
        scene.Lift(1);

        // The box is active again before the finger lifts, yet the press that was broken off must
        // not come back to life and end with an up.
        Assert.DoesNotContain("up", left.Take());
    }

    [Fact]
    public void The_topmost_thing_that_catches_fingers_takes_the_press()
    {
        // Covers the whole screen and is added after the left box, so it lies on top and takes the
        // tap.
        var cover = scene.Box("Cover", 0, 0, 1280, 720);
        scene.Tap(100, 100);
        Assert.Equal("", left.Take());

        cover.Find<Image>()!.catchesPointer = false;
        scene.Tap(100, 100);
        Assert.Contains("click1", left.Take());

        cover.Find<Image>()!.catchesPointer = true;
        // The image catches fingers again, so it is the group alone that lets this tap through.
        cover.Add<CanvasGroup>().blocksPointer = false;
        scene.Tap(100, 100);
        Assert.Contains("click1", left.Take());

        scene.Canvas.Enabled = false;
        scene.Tap(100, 100);
        Assert.Equal("", left.Take());
    }

    [Fact]
    public void A_list_is_dragged_by_its_buttons_and_a_cut_off_button_cannot_be_pressed()
    {
        var clicks = 0;
        // Hangs from the top edge of the list, at y 300, and is 400 high, so it reaches down to
        // -100. The button starts 300 above that and covers y 200 to 300.
        var content = new UiRect { anchorMin = new(0, 1), anchorMax = new(1, 1), pivot = new(0, 1), sizeDelta = new(0, 400) };
        var list = scene.Box("List", 300, 100, 200, 200, null, new ScrollView { content = content }, new Mask());
        list.Children.Add(new SceneObject { Components = { content } });
        var button = new Button();
        scene.Box("Button", 0, 300, 200, 100, content.Object, button);
        button.Clicked.Add(() => clicks++);

        scene.Tap(400, 250);
        Assert.Equal(1, clicks);

        scene.Touch(1, 400, 250);
        Assert.Equal(ControlState.Pressed, button.State);
        // The drag goes in two steps, 250 to 280 to 330, 80 in all. The content's top moves from
        // 300 to 380 with it, and the press turns into a scroll, so lifting the finger adds no
        // click.
        scene.Touch(1, 400, 280);
        scene.Touch(1, 400, 330);
        Assert.NotEqual(ControlState.Pressed, button.State);
        Assert.Equal(380, content.Transform.Position.Y, 1);
        scene.Lift(1);
        Assert.Equal(1, clicks);

        // The button now reaches above the window.
        scene.Tap(400, 310);
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void Selection_moves_with_presses_and_tells_both_sides()
    {
        var (first, second) = (new Button(), new Button());
        scene.Box("First", 300, 300, 100, 100, null, first);
        scene.Box("Second", 500, 300, 100, 100, null, second);

        scene.Tap(350, 350);
        Assert.Equal(ControlState.Selected, first.State);
        scene.Tap(550, 350);
        Assert.Equal((ControlState.Normal, ControlState.Selected), (first.State, second.State));
        Assert.Equal(second.Object, Selection.Current);

        second.Object.Active = false;
        Assert.False(Selection.Current.Exists());
    }

    [Fact]
    public void Things_in_the_world_are_touched_where_no_canvas_covers_them()
    {
        Engine.Scenes.World.Place(new SceneObject("Eye") { Components = { new Camera(), new WorldPointer() } });
        var crate = Engine.Scenes.World.Place(new SceneObject("Crate")
        {
            Transform = { LocalPosition = new(0, 0, 5) },
            Components = { new BoxCollider(), new PointerDiary() },
        });
        // Lets the new objects take part in a frame before they are touched.
        scene.World.Frames();

        scene.Tap(640, 360);
        Assert.Equal("enter1 down1 up1 click1 exit1", crate.Find<PointerDiary>()!.Take());
        // Spans x 600 to 700 and y 300 to 400, and so hides the crate behind the middle of the
        // screen.
        scene.Box("Cover", 600, 300, 100, 100);
        scene.Tap(640, 360);
        Assert.Equal("", crate.Find<PointerDiary>()!.Take());
    }

    [Fact]
    public void A_canvas_in_the_world_is_touched_where_the_camera_sees_it()
    {
        Engine.Scenes.World.Place(new SceneObject("Eye") { Tag = "MainCamera", Components = { new Camera() } });
        var board = Engine.Scenes.World.Place(new SceneObject("Board")
        {
            Transform = { LocalPosition = new(0, 0, 10), LocalScale = new(0.01f) },
            Components = { new Canvas { kind = CanvasKind.World, sizeDelta = new(100) }, new Image(), new PointerDiary() },
        });

        scene.Tap(640, 360);
        Assert.Contains("click1", board.Find<PointerDiary>()!.Take());
        scene.Tap(640, 460);
        board.Transform.EulerAngles = new(0, 180, 0);
        scene.Tap(640, 360);
        // Answers for two taps at once: the one 100 pixels above the middle, which misses the
        // board, and the one on its back after the half turn.
        Assert.Equal("", board.Find<PointerDiary>()!.Take());
    }
}
