using static Platform.Graphics.GlDriver;

namespace Benchmarks;

/// <summary>A busy street of the city, as machines without a graphics card draw it.</summary>
static unsafe class StreetMilliseconds
{
    const int People = 60, Cars = 30;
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
        PlaceCars();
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

    /// <summary>In two lanes, with about as many triangles as a car has.</summary>
    static void PlaceCars()
    {
        var (body, wheel) = (Shapes.Sphere(1, 24), Shapes.Cylinder(0.35f, 0.25f));
        for (var i = 0; i < Cars; i++)
        {
            var car = new SceneObject("Car") { Transform = { LocalPosition = eye + new Vector3(i % 2 * 4 - 2, -1.8f,
                8 + i * Length / Cars) } };
            car.Children.Add(Part(body, new(0, 0.8f, 0), new(0.9f, 0.6f, 2.1f)));
            for (var side = -1; side <= 1; side += 2)
                for (var end = -1; end <= 1; end += 2)
                    car.Children.Add(Part(wheel, new(side * 0.8f, 0.35f, end * 1.3f), Vector3.One));
            World.Place(car);
        }
    }

    static SceneObject Part(Mesh mesh, Vector3 place, Vector3 scale) => new("Part")
    {
        Transform = { LocalPosition = place, LocalScale = scale },
        Components = { new MeshRenderer { mesh = mesh, material = Palette.Ember } },
    };
}
