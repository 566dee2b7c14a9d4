/*
 * Builds the smallest street in which people can live: ground to walk on, the services and pools,
 * the fighting scene, and the hero in the middle. The constructor does all of it before a derived
 * constructor or test begins, so those can look up managers and Hero at once. The helpers then put
 * single people in, keep them, freeze them or ask what they are doing.
 */
using App.Powers;

namespace Game.Tests.Ai;

/// <summary>A wide pavement with the hero in its middle, and people from the real templates.</summary>
public abstract class StreetLifeTest : GameTest
{
    protected StreetLifeTest()
    {
        World.Place(new("Ground")
        {
            Layer = Layers.Ground,
            Components =
            {
                new BoxCollider { center = new(0, -1, 0), size = new(240, 2, 240) },
                new NavigationSurface(),
            },
        });
        World.Place(new("Services")
        {
            Components =
            {
                new SettingsContainer { settings = [Resources.Load<DogSettings>("Settings/DogSettings")] },
                new SaveEntities(), new SmartPooler(), new FragmentableObjectCache(), new PrefabsManager(), new RandomPositionFinder(),
                new DeathEnemiesMonitor(), new CrimeManager(), new EffectsManager(),
                new QualitySchemeManager { schemes = Resources.Load<QualitySchemes>("Settings/QualitySchemes")! },
            },
        });
        World.Place(Resources.Load<SceneObject>("Scenes/Fighting")!.Copy());
        // Made ahead of the objects because each pooler is needed twice: as a reference in
        // EnemyPooler and as the component of a child. Both must be the same instance.
        var (civil, police, rescue) = (new HumanPooler(), new HumanPooler(), new HumanPooler());
        World.Place(new("Pools")
        {
            Components = { new EnemyPooler { civilPooler = civil, policePooler = police, rescuerPooler = rescue } },
            Children =
            {
                new SceneObject("Civil") { Components = { civil } }, new SceneObject("Police") { Components = { police } },
                new SceneObject("Rescue") { Components = { rescue } },
            },
        });
        Hero = Resources.Load<SceneObject>("Player/Hero")!.Instantiate(new Vector3(0, 0.02f, 0), Quaternion.Identity);
        // The hero is made known to the locator before the first frames run.
        ServiceLocator.GetPlayerModel().SetPlayer(Hero);
        // He settles everything alone.
        Hero.Find<DogManager>()!.disableDogSpawn = true;
        // People come only when a test wants them.
        World.Place(new("Spawner") { Components = { new HumanSpawner { Enabled = false } } });
        Run(0.1f);
    }

    protected SceneObject Hero { get; }

    /// <summary>Strolls about, as somebody from the pools does.</summary>
    protected static SceneObject Citizen(string kind, Vector3 at, AITemperament? temperament = null)
    {
        // Time runs for 0.7 seconds before the person is handed back, so he may have left the
        // given place already, and several calls in a row start their people one after another.
        // Without a temperament the template's own stays.
        var person = Resources.Load<SceneObject>($"Citizens/{kind}")!.Instantiate(at, Quaternion.Identity);
        person.Find<Resetor>()!.ResetStates();
        if (temperament is { } temper)
            person.FindBelow<AITransitions>()!.temperament = temper;
        person.FindBelow<FreeWalkAIModule>()!.Enabled = true;
        Run(0.7f);
        return person;
    }

    /// <summary>He stands there as ice, and dies when it bursts.</summary>
    protected static void FreezeThrough(SceneObject person)
    {
        var ice = Resources.Load<SceneObject>("Powers/IceStatue")!.Instantiate().Find<CharacterIce>()!;
        // The ice has to know its person before it can close around him.
        ice.Initialize(person);
        ice.TurnToStone();
    }

    /// <summary>In the world, however far he strolls from the hero.</summary>
    protected static void Keep(SceneObject person) => person.FindBelow<AITransitions>()!.Blackboard.IgnoreDistanceDespawn = true;

    /// <summary>
    /// Measured in space, so height counts: a hero three metres above somebody's head is three
    /// metres away.
    /// </summary>
    protected float DistanceToHero(SceneObject person) => Vector3.Distance(person.Transform.Position, Hero.Transform.Position);

    /// <summary>
    /// True only if the module is enabled and its object is active as well; the person must have
    /// such a module below him.
    /// </summary>
    protected static bool Does<T>(SceneObject person) where T : Component => person.FindBelow<T>()!.IsActiveAndEnabled;
}
