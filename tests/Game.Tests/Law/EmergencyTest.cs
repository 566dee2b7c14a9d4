using App.Traffic;

namespace Game.Tests.Law;

/// <summary>The real city, with nobody in its streets but those whom the test is about.</summary>
public abstract class EmergencyTest : GameTest
{
    protected EmergencyTest()
    {
        SceneLoader.Load(SceneNames.GameScene);
        // His dog would bite the officers.
        World.Find<DogManager>()!.disableDogSpawn = true;
        World.Find<VehicleSpawner>()!.Enabled = World.Find<HumanSpawner>()!.Enabled = World.Find<Regulars>()!.Enabled = false;
        Hero = World.FindByTag(Tags.Player)!;
        // Pools wake up one by one.
        Run(1.5f);
        foreach (var person in World.FindAllByTag(Tags.Enemy))
            if (!person.Parent.Exists())
                World.Find<EnemyPooler>()!.Push(person.Transform);
        Lane = NearestLane.Find(Hero.Transform.Position, 60)!.Value.Route;
    }

    protected SceneObject Hero { get; }

    /// <summary>The street at the city's gate.</summary>
    protected TrafficRoute Lane { get; }

    /// <summary>On the lane, so many metres from its begin, with its engine running.</summary>
    protected VehicleComponents Put(string vehicle, float along)
    {
        var ((place, segment), (next, _)) = (Lane.GetPosition(along), Lane.GetPosition(along + 1));
        var car = Resources.Load<SceneObject>($"Vehicles/{vehicle}")!.Instantiate(place + new Vector3(0, 0.05f, 0),
            Maths.LookRotation(next - place));
        car.FindBelow<RoadSeeker>(includeInactive: true)!.Connect(segment, Lane);
        return car.Find<VehicleComponents>()!;
    }

    /// <summary>One of the city's own people at the wheel.</summary>
    protected static SceneObject Crew(VehicleComponents vehicle, EnemyType kind)
    {
        var person = World.Find<EnemyPooler>()!.Pop(kind)!;
        person.Find<NavigationAgent>()!.Enabled = false;
        person.FindBelow<CrewAIModule>(includeInactive: true).OrNull()?.MyVehicle = vehicle;
        new VehicleDrivers(person).For(vehicle.type)!.RunDirectlySitting(vehicle);
        vehicle.vehicleModesHandler!.SetMode(VehicleMode.AI);
        return person.Object;
    }

    /// <summary>On his beat there. Not everyone has a gun.</summary>
    protected static Resetor Officer(Vector3 place, bool isArmed)
    {
        for (var tries = 0; tries < 100; tries++)
        {
            var officer = World.Find<HumanSpawner>()!.Spawn(EnemyType.Police, place, isWalking: true, force: true)!;
            if (officer.Find<ShotController>()!.HasGuns == isArmed)
                return officer;
            World.Find<EnemyPooler>()!.Push(officer);
        }
        throw new InvalidOperationException($"There is no officer whose being armed is {isArmed}.");
    }
}
