using Content.Bystanders;
using Content.City.Ground;
using Content.City.Plan;
using Content.Money;

namespace Content.Traffic;

/// <summary>What fills the streets around the player with people and cars, and brings him back when he is dead.</summary>
static class CityLife
{
    public static readonly Func<SceneObject>[] Steps = [People, Streets, CraneStreet.Build, Templates, WakingPlaces, Law];

    /// <summary>Everybody there is: nobody is created while the city runs.</summary>
    static SceneObject People()
    {
        var (civilians, police, rescuers) = (new HumanPooler(), new HumanPooler(), new HumanPooler());
        SceneObject[] citizens = [.. Citizens.Civilians(84)], officers = [.. Citizens.Police(8)], helpers = [.. Citizens.Rescuers(4)];
        foreach (var person in (SceneObject[])[.. citizens, .. officers, .. helpers])
            person.Find<Animator>()!.Prepare();
        Parallel.ForEach(citizens, static person => person.Find<RandomizedClothesManager>()!.Prepare());
        return new("People")
        {
            Components = { new EnemyPooler { civilPooler = civilians, policePooler = police, rescuerPooler = rescuers } },
            Children =
            {
                new SceneObject("Civilians") { Components = { civilians }, Children = { citizens } },
                new SceneObject("Police") { Components = { police }, Children = { officers } },
                new SceneObject("Rescuers") { Components = { rescuers }, Children = { helpers } },
            },
        };
    }

    static SceneObject Streets() => new("City life")
    {
        Components =
        {
            new PrefabsManager(), new VehiclesManager(), new TrafficManager(), new VehiclePool(), new VehicleStock(), new VehicleSpawner(),
            new Journey(), new HumanSpawner(), new RandomPositionFinder(), new RestingPlaces(), new Regulars(),
            new DeathEnemiesMonitor(), new FiresMonitor(),
        },
    };

    /// <summary>Computers with up to 3000 megabytes hold half of all vehicles at a time, and others every now and then.</summary>
    static SceneObject Templates() => new("Vehicle templates")
    {
        Components =
        {
            new VehiclesLoader
            {
                profiles =
                [
                    new() { Memory = new(0, 3000), LoadingInterval = 60, DefaultBatchSize = 0.33f, MaxLoadedSize = 0.5f },
                    new() { Memory = new(3001, 0), LoadingInterval = 60, DefaultBatchSize = 1 },
                ],
            },
        },
    };

    /// <summary>The dead wake up before the hospital's door, the arrested before the police station's.</summary>
    static SceneObject WakingPlaces() => new("Waking places")
    {
        Children =
        {
            Before(PlaceKind.Hospital, Tags.HospitalSpawnPosition), Before(PlaceKind.PoliceStation, Tags.PoliceSpawnPosition),
        },
    };

    /// <summary>A death or a burst car is worth a star for half a minute; each further one takes more of them.</summary>
    static SceneObject Law() => new("Law")
    {
        Components =
        {
            new CrimeManager
            {
                criminalityTresholds = [50, 300, 600, 900], destroyVehicleWeight = 110,
                Alarm = Resources.Load<AudioClip>("Sounds/Vehicles/Siren"),
            },
            new Manhunt(), new AIMechSpawner(), new PlayerRespawner { MoneyDeadPenalty = Economy.DeathOrArrest },
            // So far off that nobody sees it come out of nothing, and out of its guns' reach.
            new AITankSpawner { Config = new() { MinSpawnDistance = 52, MaxSpawnDistance = 70 } },
            new RewardManager { adRewardMoney = Economy.Video, vehicleReward = { armyVehicles = ["tank", "mech"] } },
        },
    };

    static SceneObject Before(PlaceKind kind, string tag)
    {
        // Metres from the door: with a wall at his back there is no room for the camera.
        const float AwayFromDoor = 2;
        var place = CityLayout.Place(kind);
        var turn = Maths.Euler(0, place.Yaw);
        var spot = new SceneObject(place.Name) { Tag = tag };
        spot.Transform.SetLocalPose(
            place.Position with { Y = BlockSlab.Height } + Vector3.Transform(Vector3.UnitZ * AwayFromDoor, turn), turn);
        return spot;
    }
}
