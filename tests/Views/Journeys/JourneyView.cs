using App;
using App.Core;
using App.GUI;

namespace Views.Journeys;

/// <summary>From the street through the doors of the casino, and out again.</summary>
public sealed class JourneyView : View
{
    /// <summary>Of the camera, in pixels of the mouse.</summary>
    const float HalfTurn = 1125;

    /// <summary>Between two scenes.</summary>
    const int MostFrames = 10000;

    public override string Scene => SceneNames.GameScene;

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(0.5f),
        StandBeforeCasino(),
        Look(right: HalfTurn, up: 0),
        Wait(1),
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

    static Step StandBeforeCasino() => stage =>
    {
        var door = World.FindByName("Way to CasinoMiniGame")!.Transform;
        Put(door.Position + door.Forward * 1.5f, door.EulerAngles.Y + 180)(stage);
    };

    /// <summary>Scenes are built at a speed of their own, whatever the clock of the game says.</summary>
    static Step Arrive(string scene) => stage =>
    {
        for (var frame = 0; SceneLoader.ActiveScene.Name != scene || LoadingScreen.Instance!.IsShown; frame++)
        {
            if (frame > MostFrames)
                throw new TimeoutException($"The way to '{scene}' does not end.");
            stage.Play(0.02f);
            Thread.Sleep(2);
        }
        stage.Play(0.5f);
    };
}
