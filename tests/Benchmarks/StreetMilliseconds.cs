using static Platform.Graphics.GlDriver;

namespace Benchmarks;

/// <summary>A busy street of the city, as machines without a graphics card draw it as long as nobody opens the options.</summary>
static unsafe class StreetMilliseconds
{
    const int People = 60;
    const float Length = 70;

    static readonly Vector3 eye = new(658, 1.9f, 420);

    [Benchmark("street_milliseconds_per_picture")]
    static double Value()
    {
        var window = SharedWindow.Open();
        SceneLoader.Load("SmallCity (Simple)");
        Loop.Frame(Time.PhysicsStep);
        foreach (var camera in World.FindAll<Camera>())
            camera.Enabled = false;
        World.Place(new SceneObject("Viewer") { Transform = { LocalPosition = eye }, Components = { new Camera() } });
        PlacePeople();
        VehicleForms.Place("PlainVehicles", eye with { Y = 0.1f }, Length);
        Loop.Frame(Time.PhysicsStep);
        // Simpler models for the distance are made in the background.
        for (var picture = 0; picture < 100; picture++)
            window.Draw();
        return Measure.BestMilliseconds(100, () =>
        {
            window.Draw();
            GL.Finish();
        });
    }

    static void PlacePeople()
    {
        var kinds = Resources.LoadAll<SceneObject>("People");
        for (var i = 0; i < People; i++)
            kinds[i % kinds.Count].Instantiate(
                eye + new Vector3(i % 2 == 0 ? -5 : 5, -1.8f, 4 + i * Length / People), Maths.Euler(0, i % 3 * 180), null);
    }
}
