using Content.Ui;
using static Content.Ui.Controls;

namespace Content.Journeys;

/// <summary>The button that leads back, for places without a hero who could walk out.</summary>
static class WayBackScreen
{
    const int LeaveText = 31110;

    public static SceneObject Build()
    {
        var button = TextButton("", icon: "Back").Sized(170).At(0, 1, 24, -24).With(new LeaveButton()).With(new KeyPress { input = "Back" })
            .With(new AudioButton { clickSound = Resources.Load<AudioClip>("Sounds/Interface/Click") });
        button.FindBelow<Label>(includeInactive: true)!.Object.Components.Add(new LocalizedText { textID = LeaveText });
        return UiKit.Screen("Way back", button);
    }
}
