using Content.Journeys;
using Content.OpenCity;
using Content.Weapons;
using static Content.Things.Placing;

namespace Content.ProvingGround;

/// <summary>A wide place of asphalt where vehicles are looked at and driven to their limits. Nothing else is there.</summary>
static class ProvingGroundScene
{
    public const float Edge = 1200;

    static readonly Vector3 start = new(-5, 0, -6);

    [Scene("ProvingGround")]
    static IReadOnlyList<Func<SceneObject>> Build() => On(Asphalt);

    public static SceneObject Asphalt() => Ground(
        Flat("Asphalt", Shapes.Plane(Edge, Edge, 12).Tinted(Palette.Asphalt.Lighter(0.1f))), Flat("Lines", Lines()).At(0, 0.012f, 0));

    /// <summary>The hero, and all that vehicles need, on a ground of the scene's own.</summary>
    /// <param name="waking">Where he comes to himself after death; where he began, if it is left out.</param>
    public static IReadOnlyList<Func<SceneObject>> On(Func<SceneObject> ground, Vector3? waking = null) =>
    [
        () => Daylight.Build(new Sky { clouds = 0.35f, haze = 0.0006f }, sunHeight: 42, sunYaw: 40),
        ground, () => SceneServices.Build(SceneType.Game, Edge), Services, FightServices.Build, SceneServices.MusicBox,
        CityGame.Radio, () => Visit.Hero(start, 0), Visit.Eye, () => WakingPlaces(waking ?? start),
    ];

    public static SceneObject Ground(params SceneObject[] sights) => new("Ground")
    {
        Layer = Layers.Ground,
        Components = { new BoxCollider { center = new(0, -1, 0), size = new(Edge, 2, Edge) } },
        Children = { sights, Bottom() },
    };

    /// <summary>Whoever gets over the edge doesn't fall for ever.</summary>
    public static SceneObject Bottom() => new SceneObject("Bottom of the world")
    {
        Layer = Layers.IgnoreRaycast,
        Components =
        {
            new BoxCollider { size = new(Edge * 10, 20, Edge * 10), isTrigger = true },
            new DeadTrigger { destroy = true, killPlayer = true },
        },
    }.At(0, -40, 0);

    static Mesh Lines()
    {
        var builder = new MeshBuilder();
        for (var i = -20; i <= 20; i++)
        {
            builder.Add(Shapes.Plane(0.12f, 400).Moved(i * 10, 0, 0));
            builder.Add(Shapes.Plane(400, 0.12f).Moved(0, 0, i * 10));
        }
        return builder.Build().Tinted(Palette.Chalk.Darker(0.25f));
    }

    /// <summary>Trying things out costs nothing.</summary>
    static SceneObject WakingPlaces(Vector3 at) => new SceneObject("Waking places")
    {
        Components = { new PlayerRespawner { MoneyDeadPenalty = 0 } },
        Children =
        {
            new SceneObject("After death") { Tag = Tags.HospitalSpawnPosition },
            new SceneObject("After an arrest") { Tag = Tags.PoliceSpawnPosition },
        },
    }.At(at);

    static SceneObject Services() => new("More services")
    {
        Components =
        {
            new FragmentableObjectCache(), new VehiclesManager(), new RewardManager(),
            new CrimeManager { criminalityTresholds = [10, 100, 200, 500] },
            new QualitySchemeManager { schemes = Resources.Load<QualitySchemes>("Settings/QualitySchemes")! },
        },
    };
}
