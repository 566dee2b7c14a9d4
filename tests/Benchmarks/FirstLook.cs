/*
 * Places a camera of its own at three street corners, turns it through a full circle and times
 * each picture together with its simulated step. Value sets up the city and takes the worst
 * corner; TurnRound does the turning and answers the longest picture there. A single hitch
 * therefore decides the result.
 */
using System.Diagnostics;
using Bots;
using Platform;

namespace Benchmarks;

/// <summary>
/// Somebody comes into the city, at several places, and turns round, without a graphics card: the longest that a picture lets him wait.
/// </summary>
static class FirstLook
{
    /// <summary>Degrees for each picture.</summary>
    const float Turn = 6;

    const int Places = 3;

    [Benchmark("first_look_milliseconds")]
    static double Value()
    {
        Preferences.DeleteAll();
        var window = SharedWindow.Open();
        SceneLoader.Load(SceneNames.GameScene);
        Loop.Frame(Time.PhysicsStep);
        // Leaves the viewer's camera as the only enabled one.
        foreach (var camera in World.FindAll<Camera>())
            camera.Enabled = false;
        var eye = new Camera();
        World.Place(new SceneObject("Viewer") { Tag = "MainCamera", Components = { eye } });
        return StreetCorners.All.Take(Places).Max(corner =>
        {
            eye.Transform.Position = corner.Place + Vector3.UnitY * 2;
            // Done after the move and before the clock starts, so this wait is not part of any
            // picture.
            SharedWindow.WaitBehindCover();
            return TurnRound(window, eye, corner.Name);
        });
    }

    static double TurnRound(GameWindow window, Camera eye, string place)
    {
        List<double> pictures = [];
        for (var yaw = 0f; yaw < 360; yaw += Turn)
        {
            eye.Transform.EulerAngles = new(0, yaw, 0);
            var start = Stopwatch.GetTimestamp();
            window.Frame(Time.PhysicsStep);
            pictures.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        // Sorted, the last two are the longest; a wide gap between them points to a single outlier
        // among the sixty.
        pictures.Sort();
        Console.WriteLine(
            $"  {place}: half of the pictures take {pictures[pictures.Count / 2]:0.0} ms, the longest {pictures[^2]:0.0} and {pictures[^1]:0.0}");
        return pictures[^1];
    }
}
