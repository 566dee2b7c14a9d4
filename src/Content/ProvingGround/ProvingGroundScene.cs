using Content.Journeys;
using Content.OpenCity;
using Content.Weapons;
using static Content.Things.Placing;

namespace Content.ProvingGround;

/// <summary>A wide place of asphalt where vehicles are looked at and driven to their limits. Nothing else is there.</summary>
static class ProvingGroundScene
{
    public const float Edge = 1200;

    [Scene("ProvingGround")]
    public static IReadOnlyList<Func<SceneObject>> Steps() => On(static () => Ground(
        Flat("Asphalt", Shapes.Plane(Edge, Edge, 12).Tinted(Palette.Asphalt.Lighter(0.1f))),
        Flat("Lines", Lines()).At(0, 0.012f, 0)));

    /// <summary>The hero, and all that vehicles need, on a ground of the scene's own.</summary>
    public static IReadOnlyList<Func<SceneObject>> On(Func<SceneObject> ground) =>
    [
        () => Daylight.Build(new Sky { clouds = 0.35f, haze = 0.0006f }, sunHeight: 42, sunYaw: 40),
        ground, () => SceneServices.Build(SceneType.Game, Edge), Services, FightServices.Build, SceneServices.MusicBox,
        CityGame.Radio, () => Visit.Hero(new(-5, 0, -6), 0), Visit.Eye,
    ];

    public static SceneObject Ground(params SceneObject[] sights) => new("Ground")
    {
        Layer = Layers.Ground,
        Components = { new BoxCollider { center = new(0, -1, 0), size = new(Edge, 2, Edge) } },
        Children = { sights },
    };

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
