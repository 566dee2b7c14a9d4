/*
 * Lists the steps that make the playable city scene and builds those that have no class of their
 * own. The city's own steps come first, then services, the hero's start and sound, then what fills
 * the streets, and the camera rig last. Services hands the loaded pickup templates to the
 * factories, while Hero links a spawn point to the provider that brings the hero in.
 */
using Content.Bosses;
using Content.City;
using Content.City.Ground;
using Content.City.Plan;
using Content.City.Props.Street;
using Content.City.Railway;
using Content.Doors;
using Content.Effects;
using Content.Festivals;
using Content.Homes;
using Content.Jobs;
using Content.Journeys;
using Content.Money;
using Content.Quests;
using Content.Sharks;
using Content.Shops;
using Content.Traffic;
using Content.Vehicles;
using Content.Weapons;

namespace Content.OpenCity;

/// <summary>What turns the city from a sight into a game: someone to steer, eyes and ears, controls, and its voice.</summary>
static class CityGame
{
    /// <summary>
    /// The list holds functions, not objects: naming a step here builds nothing, and its object
    /// comes into being only when the function is called.
    /// </summary>
    [Scene(SceneNames.GameScene, index: 2)]
    static IReadOnlyList<Func<SceneObject>> Build() =>
    [
        .. CityScene.Steps,
        () => SceneServices.Build(SceneType.Game, CityPlan.Sight), Services, FightServices.Build, Hero, SceneServices.MusicBox, Radio, Hum,
        .. CityLife.Steps, ParkedCars.First, ParkedCars.Build, Entrances.Build, Treasures.Build,
        Bank.CashMachines,
        Flying.Build,
        Airport.Build,
        Circuits.Build,
        QuestScene.Build,
        CityJobs.Build,
        BossGround.Build,
        CityTrain.Build,
        Trade.Build,
        HousesForSale.Build,
        ParkedMachines.Build,
        SharkWaters.Build,
        GiftTree.Build,
        SnowCorner.Build,
        Billboards.Build,
        Visit.Arrivals, static () => new("Left at the door") { Components = { new LeftAtTheDoor(), new LooksAway() } }, Eye,
    ];

    /// <summary>Aircraft turn round over the hills, and far out over the bay.</summary>
    static Bounds Sky => new(new(CityPlan.Border.West - 60, -50, -700), new(CityPlan.Border.East + 60, 500, CityPlan.Border.North + 60));

    /// <summary>
    /// The factories get the pickup templates themselves, not copies. The first loot boxes are set
    /// for 180 seconds, three minutes, after arrival.
    /// </summary>
    static SceneObject Services() => new("City services")
    {
        Components =
        {
            new QualitySchemeManager { schemes = Resources.Load<QualitySchemes>("Settings/QualitySchemes")! },
            new ServicesExtraProvider(), new FragmentableObjectCache(), new CollectServices(),
            new CollectableMoneyFactory { template = Pickup("Money") }, new HealBoxFactory { template = Pickup("HealBox") },
            new CollectableArmorFactory { template = Pickup("Armor") },
            new SceneBorders { borders = Sky },
            Catalogues.Loot.FirstBoxes(secondsAfterArrival: 180),
        },
    };

    static SceneObject Pickup(string name) => Resources.Load<SceneObject>($"Pickups/{name}")!;

    static SceneObject Hero()
    {
        People.Heroes.Ready();
        // Only the position across the ground and the yaw are taken from the plan; the height is
        // that of the block's slab.
        var start = CityLayout.Place(PlaceKind.HeroStart);
        // One and the same object is a component here and the provider's entry point, so moving
        // this scene object moves where the hero enters.
        var place = new SpawnPoint();
        return new("Hero's start")
        {
            Transform = { LocalPosition = start.Position with { Y = BlockSlab.Height }, LocalEulerAngles = new(0, start.Yaw, 0) },
            Components =
            {
                place,
                new HeroSceneProvider
                {
                    heroSettings = Resources.Load<HeroSettings>("Settings/HeroSettings"), enterSceneSpawnPoint = place
                },
            },
        };
    }

    static SceneObject Eye()
    {
        var rig = Visit.Eye();
        // Relies on the rig from Visit having the part that is to dive as its first child; another
        // order there would give diving to the wrong one.
        rig.Children[0].Diving();
        return rig;
    }

    /// <summary>
    /// Ignores the listener's volume, so turning that down leaves the radio as loud as before.
    /// </summary>
    internal static SceneObject Radio() => new("Radio")
    {
        Components = { new AudioSource { ignoresListenerVolume = true }, new RadioPlayer { stations = Music.Stations.All() } },
    };

    /// <summary>
    /// Needs no one to start it: it plays as soon as it is enabled, and loops.
    /// </summary>
    static SceneObject Hum() => new("Hum")
    {
        Components =
        {
            new AudioSource { clip = Resources.Load<AudioClip>("Sounds/City/Hum"), loop = true, playOnEnable = true },
        },
    };
}
