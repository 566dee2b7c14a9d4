using Content.Ui;
using EasyButton = App.GUI.InputHandling.EasyButton;
using static Content.Ui.UiKit;

namespace Content.Hud;

/// <summary>The on-screen controls for someone on foot. Keys and the mouse press them, too.</summary>
static class WalkControls
{
    const float Margin = 34;

    [Template("Hud/WalkControls")]
    static SceneObject Build()
    {
        var controls = Screen("Controls", LookPad(), Stick(), Press("Jump", "Jump", 112).At(1, 0, -Margin, Margin),
            Press("Sprint", "Run", 88).At(1, 0, -Margin - 130, Margin), Press("Attack", "Punch", 88).At(1, 0, -Margin, Margin + 130),
            Press("Rope", "Climb", 76).At(1, 0, -Margin - 106, Margin + 112), Press("Fly", "Fly", 76).At(1, 0, -Margin - 232, Margin),
            Press("FlyUp", "ArrowUp", 60).At(1, 0, -Margin - 190, Margin + 104),
            Press("FlyDown", "ArrowDown", 60).At(1, 0, -Margin - 260, Margin + 104),
            Press("Vehicle", "Car", 76).At(1, 0, -Margin - 318, Margin), Interaction());
        controls.Components.Add(new InputContainer());
        controls.Components.Add(new CursorGrip());
        return controls;
    }

    /// <summary>The whole screen, behind everything else.</summary>
    static SceneObject LookPad() => Piece("Look pad", new UiRect(),
        new Image { color = Color.White with { A = 0 } }, new ScreenPad(), new MouseLook()).Filling();

    /// <summary>Wakes wherever a finger comes down on the left side.</summary>
    static SceneObject Stick()
    {
        var knob = new UiRect { sizeDelta = new(72) };
        var stick = Piece("Stick", new UiRect(),
            new Image { picture = UiStyle.TouchPanel, color = UiStyle.Well with { A = 0.45f }, catchesPointer = false },
            new JoystickScript { padRectTransform = knob }, new StickKeys { knob = knob })
            .Sized(168, 168).At(0, 0, Margin, Margin);
        stick.Children.Add(Piece("Knob", knob,
            new Image { picture = UiStyle.TouchPanel, color = UiStyle.Text with { A = 0.85f }, catchesPointer = false }));
        stick.Children.Add(Caption(168, new() { text = "W A S D" }));

        var zone = Piece("Stick zone", new UiRect { anchorMax = new(0.36f, 0.62f) },
            new Image { color = Color.White with { A = 0 } }, new TouchZoneScript(), new JoystickActivityControlScript());
        zone.Find<UiRect>()!.anchorMin = Vector2.Zero;
        zone.Find<UiRect>()!.sizeDelta = Vector2.Zero;
        zone.Children.Add(stick);
        return zone;
    }

    /// <summary>In the middle, where one looks; it is there only while there is something to use.</summary>
    static SceneObject Interaction()
    {
        var button = Press("Interact", "Hand", 96).At(0.5f, 0, 0, Margin);
        var caption = Floating("", UiStyle.HeadingSize).Sized(400, 34).At(0.5f, 1, 0, 42);
        button.Children.Add(caption);
        button.Active = false;
        var offer = Piece("Interaction", new UiRect(), new InteractOffer
        {
            button = button, face = button.Children[0].Find<Image>()!, caption = caption.Find<Label>()!,
        }).Filling();
        offer.Children.Add(button);
        return offer;
    }

    /// <summary>A round button with the key that presses it.</summary>
    static SceneObject Press(string name, string icon, float size)
    {
        var face = new Image { picture = UiStyle.TouchPanel, color = UiStyle.Sheet with { A = 0.7f } };
        var button = Piece(name, new UiRect(), face, new EasyButton { axisName = name }, new PressLight()).Sized(size, size);
        button.Children.Add(Picture(icon, MathF.Round(size * 0.54f)).At(0.5f, 0.5f, 0, 4));
        button.Children.Add(Caption(size, new(), new KeyCaption { button = name }));
        return button;
    }

    /// <summary>The keys for a control, at its lower rim.</summary>
    static SceneObject Caption(float width, Label label, params Component[] writer)
    {
        (label.fontSize, label.weight, label.color) = (13, FontWeight.Bold, UiStyle.Text);
        (label.outline, label.outlineColor, label.wraps) = (1.5f, UiStyle.Ink, false);
        return Piece("Key", new(), [label, .. writer]).Sized(width, 18).At(0.5f, 0, 0, 8);
    }
}
