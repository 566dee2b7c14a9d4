using Content.Ui;
using static Content.Ui.Controls;

namespace Content.Journeys;

/// <summary>Takes the scene's way back, for places without a hero who could walk out. Escape presses it.</summary>
sealed class LeaveButton : Component, IPointerClick
{
    const int LeaveText = 31110;

    public static SceneObject Screen()
    {
        var button = TextButton("", icon: "Back").Sized(170).At(0, 1, 24, -24).With(new LeaveButton())
            .With(new AudioButton { clickSound = Resources.Load<AudioClip>("Sounds/Interface/Click") });
        button.FindBelow<Label>(includeInactive: true)!.Object.Components.Add(new LocalizedText { textID = LeaveText });
        // Without controls of its own the scene would go on hearing those of the one before.
        return UiKit.Screen("Way back", button).With(new InputContainer());
    }

    public void OnPointerClick(PointerEvent pointer) => Leave();

    protected override void OnFrame()
    {
        if (Input.Pressed(Key.Escape))
            Leave();
    }

    static void Leave()
    {
        var wayBack = ServiceLocator.Get<MiniGameTriggerZoneManager>(showError: true).OrNull()?.GetPingPongExitZone();
        if (wayBack.Exists())
            wayBack.Enter(ServiceLocator.Get<SceneLoadManager>(showError: true)!);
    }
}
