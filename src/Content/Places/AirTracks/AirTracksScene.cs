using App.AirTracks.Rewards;
using Content.Doors;
using Content.Journeys;
using Content.Places.AirTracks.Courses;
using Content.Places.AirTracks.Deck;
using Content.Places.AirTracks.Heights;
using static Content.Things.Placing;

namespace Content.Places.AirTracks;

/// <summary>Stunt tracks high above the clouds, and the car park from which they all begin.</summary>
static class AirTracksScene
{
    /// <summary>Degrees.</summary>
    public const float SunHeight = 38, SunYaw = 40;

    static readonly Vector3 door = new(0, 0, -13.5f);

    [Scene(SceneNames.AirTracksMinigameScene, index: 9)]
    static IReadOnlyList<Func<SceneObject>> AirTracks() =>
    [
        Air, CloudSea.Build, Horizon.Build, Airspace.Build, Flags.Wind, Breeze, CarPark.Build, Game, CarServices, Net,
        .. Visit.OnFoot(SceneType.AirTracksMinigame, door, yaw: 0, sight: 1500),
    ];

    /// <summary>The clouds below throw the light back, so that roads are bright from underneath, too.</summary>
    static SceneObject Air() =>
        Daylight.Build(new Sky { clouds = 0.3f, haze = 0.0008f, ground = Palette.Horizon }, SunHeight, SunYaw);

    /// <summary>All that is heard up here before somebody starts an engine.</summary>
    static SceneObject Breeze() => new("Breeze")
    {
        Components =
        {
            new AudioSource { clip = Resources.Load<AudioClip>("Sounds/Aircraft/Wind"), volume = 0.25f, loop = true, playOnEnable = true },
        },
    };

    /// <summary>The cars stand here in the way in which they are lined up before each track.</summary>
    static SceneObject Game()
    {
        var (company, truck) = (CarPark.Company(), StuntCars.MonsterTruck().At(0, 0, 9.2f));
        var place = CarPark.PlayerPlace();
        return new("Stunt tracks")
        {
            // What has code of its own comes to life at once; below plain scenery its parts would come one by one and miss each other.
            Components = { new AirTracksAdSkipManager() },
            Children =
            {
                company, truck, StuntCars.Sprinter().At(-1.6f, 0, 4), StuntCars.Cruiser().At(1.6f, 0, 4),
                StuntCars.Hopper().At(-4.8f, 0, 4), StuntCars.Climber().At(4.8f, 0, 4),
                new SceneObject("Tracks")
                {
                    Components =
                    {
                        new AirTracksGameManager { Enviroment = company, MonsterTruck = truck.Find<VehicleComponents>() },
                    },
                    Children =
                    {
                        new SceneObject("Line of cars")
                        {
                            Components = { new SpawnController { PlayerSpawnPoint = place.Find<SpawnPoint>()! } }, Children = { place },
                        },
                        TrackList.All.Select(TrackBuilder.Build),
                    },
                },
                new SceneObject("Chase camera") { Components = { new AirTrackVehicleCamera { CollisionLayers = 1 << Layers.Default } } },
            },
        };
    }

    /// <summary>What cars ask for wherever they drive.</summary>
    static SceneObject CarServices() => new("Car services")
    {
        Components =
        {
            new QualitySchemeManager { schemes = Resources.Load<QualitySchemes>("Settings/QualitySchemes")! }, new VehiclesManager(),
            new FragmentableObjectCache(),
        },
    };

    /// <summary>Below the lowest road and above the clouds.</summary>
    static SceneObject Net() => new("Net")
    {
        Layer = Layers.IgnoreRaycast,
        Components =
        {
            new BoxCollider { center = new(0, -60, 0), size = new(3000, 30, 3000), isTrigger = true },
            new CloudNet { wayBack = door + new Vector3(0, 1, 5) },
        },
        Children = { Ground() },
    };

    /// <summary>
    /// Nobody ever gets there. But who has no ground at all below him counts as pressed through the street, and is put onto the nearest
    /// road above him, in the middle of a loop, say.
    /// </summary>
    static SceneObject Ground() => new("Ground")
    {
        Layer = Layers.Ground,
        Components = { new BoxCollider { center = new(0, CloudSea.Height, 0), size = new(3000, 1, 3000) } },
    };
}
