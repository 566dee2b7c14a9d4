/*
 * Sets up a test scene as a list of functions, so that no object exists until its function is
 * called. Daylight, ground, pools and camera are built apart from one another and share only the
 * layer, the tag and the size of the ground.
 */
using static Content.Things.Placing;

namespace Content.Vehicles;

/// <summary>A wide place of asphalt where vehicles are looked at and driven to their limits. Nothing else is there.</summary>
static class ProvingGround
{
    const float Edge = 1200;

    [Scene("ProvingGround")]
    static IReadOnlyList<Func<SceneObject>> Build() =>
    [
        () => Daylight.Build(new Sky { clouds = 0.35f, haze = 0.0006f }, sunHeight: 42, sunYaw: 40),
        Ground, Services, Camera,
    ];

    /// <summary>
    /// The collider is 2 thick with its centre at -1, so its top is at height 0, level with the
    /// asphalt. The lines lie 0.012 higher, or the two surfaces would flicker.
    /// </summary>
    static SceneObject Ground() => new("Ground")
    {
        Layer = Layers.Ground,
        Components = { new BoxCollider { center = new(0, -1, 0), size = new(Edge, 2, Edge) } },
        Children =
        {
            Flat("Asphalt", Shapes.Plane(Edge, Edge, 12).Tinted(Palette.Asphalt.Lighter(0.1f))),
            Flat("Lines", Lines()).At(0, 0.012f, 0),
        },
    };

    static Mesh Lines()
    {
        var builder = new MeshBuilder();
        // Gives 41 lines each way, 10 apart, from -200 to 200. Being 400 long, they end exactly at
        // the outermost lines across them.
        for (var i = -20; i <= 20; i++)
        {
            builder.Add(Shapes.Plane(0.12f, 400).Moved(i * 10, 0, 0));
            builder.Add(Shapes.Plane(400, 0.12f).Moved(0, 0, i * 10));
        }
        return builder.Build().Tinted(Palette.Chalk.Darker(0.25f));
    }

    static SceneObject Services() => new("Services")
    {
        Components = { new SmartPooler(), new FragmentableObjectCache() },
    };

    static SceneObject Camera() => new("Camera")
    {
        Tag = Tags.MainCamera, Transform = { LocalPosition = new(0, 3, -10) },
        Components = { new Camera(), new AudioListener() },
    };
}
