/*
 * Builds a joystick inside a larger, unseen touch zone. The zone takes the touches, while the
 * stick and its knob are only pictures that let the pointer through; JoystickScript gets the
 * knob's rectangle to move.
 */
using Content.Ui;
using static Content.Ui.UiKit;

namespace Content.Hud;

/// <summary>Wakes wherever a finger comes down on the left side. Nobody else sees it.</summary>
static class Stick
{
    public static SceneObject Build()
    {
        var knob = new UiRect { sizeDelta = new(64) };
        var stick = Piece("Stick", new UiRect(),
            new Image { picture = UiStyle.TouchPanel, color = UiStyle.Glass, catchesPointer = false },
            new JoystickScript { padRectTransform = knob }, new ShownToFingers()).Sized(150, 150).At(0, 0, 60, 250);
        stick.Children.Add(Piece("Knob", knob,
            new Image { picture = UiStyle.TouchPanel, color = UiStyle.Text with { A = 0.85f }, catchesPointer = false }));

        // Covers the left 36 and the lower 62 hundredths of the parent. The image is wholly
        // transparent, but it has to be there to catch the finger.
        var zone = Piece("Stick zone", new UiRect { anchorMin = Vector2.Zero, anchorMax = new(0.36f, 0.62f), sizeDelta = Vector2.Zero },
            new Image { color = Color.White with { A = 0 } }, new TouchZoneScript(), new JoystickActivityControlScript());
        zone.Children.Add(stick);
        return zone;
    }
}
