/*
 * Checks sliders, toggles, buttons and input fields as a player uses them and as code sets them.
 * UiScene provides the canvas, Box places a control by its left and bottom edge, width and height,
 * and touches and keys are then simulated. Typed text and keys take effect only in a frame, so the
 * tests play one before they look.
 */
namespace Engine.Tests.Ui;

public sealed class ControlTests : IDisposable
{
    readonly UiScene scene = new();

    public void Dispose() => scene.Dispose();

    [Fact]
    public void Values_set_from_code_are_reported_like_the_players()
    {
        var (slider, toggle, heard) = (new Slider { max = 10, wholeNumbers = true }, new Toggle(), new List<object>());
        scene.Box("Slider", 100, 100, 200, 40, null, slider);
        scene.Box("Toggle", 400, 100, 40, 40, null, toggle);
        slider.ValueChanged.Add(value => heard.Add(value));
        toggle.ValueChanged.Add(value => heard.Add(value));

        slider.value = 3.4f;
        slider.value = 3;
        slider.value = 99;
        toggle.isOn = true;
        // 3.4 is rounded to 3, the second 3 changes nothing and is not reported, and 99 is limited
        // to the maximum of 10.
        Assert.Equal([3f, 10f, true], heard);

        heard.Clear();
        scene.Touch(1, 200, 120);
        // The slider reaches from x = 100 to 300, so 241 means 7.05, rounded to 7. The finger is
        // far above it by now, but a drag goes on outside.
        scene.Touch(1, 241, 400);
        scene.Lift(1);
        scene.Tap(420, 120);
        Assert.Equal([5f, 7f, false], heard);
    }

    [Fact]
    public void A_button_calls_all_its_listeners_until_they_are_removed_or_it_is_disabled()
    {
        var (button, calls) = (new Button(), 0);
        var group = scene.Box("Group", 0, 0, 200, 200, null, new CanvasGroup());
        scene.Box("Button", 0, 0, 100, 100, group, button);
        button.Clicked.Add(() => calls += 1);
        button.Clicked.Add(() => calls += 10);
        scene.Tap(50, 50);
        Assert.Equal(11, calls);

        group.Find<CanvasGroup>()!.interactable = false;
        scene.Tap(50, 50);
        Assert.Equal((11, ControlState.Disabled), (calls, button.State));

        // Enabled again before the listeners are removed, so that only their absence can explain
        // the silence.
        group.Find<CanvasGroup>()!.interactable = true;
        button.Clicked.Clear();
        scene.Tap(50, 50);
        Assert.Equal(11, calls);
    }

    [Theory]
    [InlineData(false, 0, "Rex 2", "Rex 2")]
    [InlineData(false, 4, "Rex 2", "Rex ")]
    [InlineData(true, 0, "-1a2-", "-12")]
    [InlineData(false, 0, "Rexx\b", "Rex")]
    public void Typing_goes_to_the_chosen_field(bool wholeNumbers, int most, string typed, string text)
    {
        // A limit of 0 means none. Whole numbers accept a minus only in front, so "-1a2-" becomes
        // "-12", and a typed \b removes the character before the caret.
        var (field, idle) = (new InputField { wholeNumbers = wholeNumbers, mostCharacters = most }, new InputField());
        scene.Box("Field", 0, 0, 200, 40, null, field);
        scene.Box("Idle", 0, 100, 200, 40, null, idle);
        scene.Tap(100, 20);
        scene.Hands.Type(typed);
        scene.World.Frames();

        Assert.Equal((text, ""), (field.text, idle.text));
    }

    [Fact]
    public void A_field_edits_at_its_caret_and_lets_go_when_hidden()
    {
        var label = new Label { wraps = false };
        var field = new InputField { label = label, text = "Rex" };
        scene.Box("Field", 0, 0, 200, 40, null, field).Children.Add(new SceneObject { Components = { new UiRect(), label } });
        scene.Tap(190, 20);
        // The tap right of the text puts the caret at its end. One step left brings it before the
        // x, so the a lands there.
        Press(Key.Left);
        scene.Hands.Type("a");
        scene.World.Frames();
        Assert.Equal("Reax", field.text);

        scene.Hands.Hold(Key.LeftShift);
        // With shift held, Home selects from the caret to the start. The backspace then removes
        // "Rea" at once and leaves the x.
        Press(Key.Home);
        scene.Hands.Type("\b");
        scene.World.Frames();
        Assert.Equal(("x", "x"), (field.text, label.text));

        // Hiding takes the choice from the field, and showing it again does not give it back. It
        // hears nothing until the next tap.
        field.Object.Active = false;
        field.Object.Active = true;
        scene.Hands.Type("unheard");
        scene.World.Frames();
        Assert.Equal("x", field.text);
        scene.Tap(190, 20);
        scene.Hands.Type("y");
        scene.World.Frames();
        Assert.Equal("xy", field.text);
    }

    /// <summary>
    /// Holding and releasing get a frame each, as a key released within the same frame might not be
    /// noticed.
    /// </summary>
    void Press(Key key)
    {
        scene.Hands.Hold(key);
        scene.World.Frames();
        scene.Hands.Release(key);
        scene.World.Frames();
    }

    [Fact]
    public void Copies_of_a_control_move_their_own_parts()
    {
        var handle = new UiRect();
        var template = new SceneObject("Slider")
        {
            Components = { new UiRect(), new Slider { handle = handle, value = 0.25f } },
            Children = { new SceneObject("Handle") { Components = { handle } } },
        };
        // The slider refers to its handle directly, so each copy must point to the handle among
        // its own children. If both still shared the template's, neither copy's handle would
        // follow its slider.
        var (one, two) = (template.Instantiate(scene.Canvas.Object), template.Instantiate(scene.Canvas.Object));
        one.Find<Slider>()!.value = 0.75f;

        Assert.Equal((0.75f, 0.25f), (Anchor(one), Anchor(two)));

        static float Anchor(SceneObject slider) => slider.Children[0].Find<UiRect>()!.anchorMin.X;
    }
}
