/*
 * Goes into the casino and straight out again, with a picture of the loading screen on the way.
 * Arrive holds the list back until each scene is there, so the keys after it reach the right one.
 */
using App.GUI;

namespace Views.Journeys;

/// <summary>From the street through the doors of the casino, and out again.</summary>
public sealed class JourneyView : View
{
    public override string Scene => SceneNames.GameScene;

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(0.5f),
        StandBeforeCasino,
        Wait(0.5f),
        Picture("door"),
        Press(Key.E),
        Wait(1),
        Picture("loading"),
        Arrive(SceneNames.Casino),
        Picture("inside"),
        Hold(Key.S),
        Wait(0.6f),
        Release(Key.S),
        Wait(0.5f),
        Picture("way-out"),
        Press(Key.E),
        Arrive(SceneNames.GameScene),
        Picture("outside"),
    ];

    static void StandBeforeCasino(Stage stage)
    {
        var door = World.FindByName("Way to CasinoMiniGame")!.Transform;
        var inwards = door.EulerAngles.Y + 180;
        // Close enough for E without walking. The door's forward axis points to the street, hence
        // the half turn to face inwards.
        Put(door.Position + door.Forward * 1.5f, inwards)(stage);
        Face(inwards)(stage);
    }
}
