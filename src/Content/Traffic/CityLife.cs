using Content.Bystanders;
using Content.City.Ground;
using Content.City.Plan;

namespace Content.Traffic;

/// <summary>What fills the streets around the player with people and cars, and brings him back when he is dead.</summary>
static class CityLife
{
    public static readonly Func<SceneObject>[] Steps = [People, Streets, WakingPlaces, Law];

    /// <summary>Everybody there is: nobody is created while the city runs.</summary>
    static SceneObject People()
    {
        var (civilians, police, rescuers) = (new HumanPooler(), new HumanPooler(), new HumanPooler());
        return new("People")
        {
            Components = { new EnemyPooler { civilPooler = civilians, policePooler = police, rescuerPooler = rescuers } },
            Children =
            {
                new SceneObject("Civilians") { Components = { civilians }, Children = { Citizens.Civilians(40) } },
                new SceneObject("Police") { Components = { police }, Children = { Citizens.Police(8) } },
                new SceneObject("Rescuers") { Components = { rescuers }, Children = { Citizens.Rescuers(4) } },
            },
        };
    }

    static SceneObject Streets() => new("City life")
    {
        Components =
        {
            new PrefabsManager { loadAllVehicles = true }, new VehiclesManager(), new TrafficManager(), new VehicleSpawner(),
            new HumanSpawner(), new RandomPositionFinder(), new RestingPlaces(), new DeathEnemiesMonitor(), new FiresMonitor(),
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

    static SceneObject Law() => new("Law")
    {
        Components =
        {
            new CrimeManager { criminalityTresholds = [100, 300, 600, 900], Alarm = Resources.Load<AudioClip>("Sounds/Vehicles/Siren") },
            new Manhunt(), new AITankSpawner(), new PlayerRespawner(), new MissionManager(), new RewardManager(),
        },
    };

    static SceneObject Before(PlaceKind kind, string tag)
    {
        var place = CityLayout.Place(kind);
        var spot = new SceneObject(place.Name) { Tag = tag };
        spot.Transform.SetLocalPose(place.Position with { Y = BlockSlab.Height }, Maths.Euler(0, place.Yaw));
        return spot;
    }
}
