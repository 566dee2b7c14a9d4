/*
 * Makes a round trip through five doors, each with a picture inside and one back on the street,
 * and prints the slow frames of each change of scene.
 */
using App.GUI;
using App.Core;
using App.Minigames.TriggerZones;
namespace Views.Journeys;
public sealed class TmpView : View
{
    public override string Scene => SceneNames.GameScene;
    public override IReadOnlyList<Step> Steps =>
    [
        Wait(0.5f), .. new[] { SceneType.HairDressingMiniGame, SceneType.DancingMiniGame, SceneType.AirTracksMinigame, SceneType.PrisonFightClub, SceneType.CasinoMiniGame }.SelectMany(Trip),
    ];
    static Step[] Trip(SceneType type) => [ s => { var d = World.FindByName("Way to " + type)!.Transform; Put(d.Position + d.Forward * 1.2f, 0)(s); s.Play(0.6f); }, Press(Key.E), Arrive(type.GetSceneName()!), Picture(type.ToString()),
       Hold(Key.S), Wait(0.45f), Release(Key.S), Wait(0.4f), Press(Key.E), Arrive(SceneNames.GameScene), Picture(type + "-back") ];
    static Step Arrive(string scene) => stage =>
    {
        // The name alone isn't enough: the loading screen must be gone too.
        for (var i = 0; (SceneLoader.ActiveScene.Name != scene || LoadingScreen.Instance!.IsShown); i++)
        {
            // Gives up after about 2000 frames of 0.02 s, or 40 seconds of the game.
            if (i > 2000) throw new Exception("never came to " + scene);
            // Only the frame is timed; the sleep comes after the measurement.
            var w = System.Diagnostics.Stopwatch.StartNew(); var was = SceneLoader.ActiveScene.Name; Loop.Frame(0.02f); if (w.ElapsedMilliseconds > 25) Console.WriteLine($"{was} -> {SceneLoader.ActiveScene.Name} frame {i}: {w.ElapsedMilliseconds} ms"); Thread.Sleep(2);
        }
        stage.Play(0.5f);
    };
}
