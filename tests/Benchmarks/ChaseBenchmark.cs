using App.Traffic;
using Bots;

namespace Benchmarks;

/// <summary>
/// A thief flees from many places of the busy city, two police cars behind him. The number is how many metres the nearest one is away
/// on average. It takes many seeds to tell two drivers apart: one red light may end a chase.
/// </summary>
static class ChaseBenchmark
{
    static readonly int[] seeds = [.. (Environment.GetEnvironmentVariable("SEEDS") ?? "1 2 3 4 5 6 7 8").Split(' ').Select(int.Parse)];

    /// <summary>Seconds until the streets are full, and of a flight.</summary>
    const float Before = 15, Flight = 50;

    /// <summary>Metres along the lane: of the thief, and to the police cars behind him.</summary>
    const float Start = 45, Distance = 15;

    /// <summary>Metres at which one has lost him, a second lost in one frame by a crash, and a second of one that stands.</summary>
    const float Lost = 45, Crash = 2.5f, Standing = 0.5f;

    [Benchmark("chase_metres_behind")]
    static double Value() => seeds.Average(Flee);

    static double Flee(int seed)
    {
        CityPlay.Begin(seed);
        // His dog would bite the officers.
        World.Find<DogManager>()!.disableDogSpawn = true;
        var lanes = World.FindAll<TrafficRoute>().Where(static lane => lane.road!.Length > 75).ToArray();
        var lane = lanes[seed * 37 % lanes.Length];
        var hero = ServiceLocator.GetPlayerModel().HeroObject!;
        hero.Transform.Position = lane.GetPosition(Start).Position + Vector3.UnitY;
        for (var frame = 0; frame < Before / Time.PhysicsStep; frame++)
            Loop.Frame(Time.PhysicsStep);

        var car = Put("saloon", lane, Start);
        var people = World.Find<EnemyPooler>()!;
        // All officers may be out.
        foreach (var person in World.FindAllByTag(Tags.Enemy))
            if (!person.Parent.Exists())
                people.Push(person.Transform);
        var police = Enumerable.Range(1, 2).Select(i => Patrol(people, lane, Start - i * Distance)).ToArray();
        hero.Find<CarDriver>()!.RunDirectlySitting(car);
        var crime = Want(stars: 2);
        return Follow(new(seed, static () => [new Getaway { flight = Flight * 2, fast = 18 }]), car, police, crime, seed);
    }

    static double Follow(Bot thief, VehicleComponents car, Body[] police, CrimeManager crime, int seed)
    {
        var (gap, lost, crashes, halts, frames) = (0.0, 0, 0, 0, 0);
        for (; frames < Flight / Time.PhysicsStep && !crime.Busted && !thief.IsDead && thief.IsRiding; frames++)
        {
            var before = police.Select(static chaser => chaser.Velocity).ToArray();
            thief.Play();
            Loop.Frame(Time.PhysicsStep);
            var nearest = police.Min(chaser => Vector3.Distance(chaser.Transform.Position, car.Transform.Position));
            gap += nearest;
            lost += nearest > Lost ? 1 : 0;
            crashes += police.Where((chaser, i) => Vector3.Distance(chaser.Velocity, before[i]) > Crash).Count();
            halts += police.Count(static chaser => chaser.Velocity.Length() < Standing);
        }
        Console.WriteLine($"  {seed}: {gap / frames:0.0} m behind, lost for {100f * lost / frames:0} %, {crashes} crashes, "
            + $"{halts * Time.PhysicsStep:0} s of standing in {frames * Time.PhysicsStep:0} s");
        return gap / frames;
    }

    static Body Patrol(EnemyPooler people, TrafficRoute lane, float along)
    {
        var car = Put("policeCar", lane, along);
        var officer = people.Pop(EnemyType.Police)!;
        officer.Find<NavigationAgent>()!.Enabled = false;
        officer.FindBelow<CrewAIModule>(includeInactive: true)!.MyVehicle = car;
        officer.Find<CarDriver>()!.RunDirectlySitting(car);
        car.vehicleModesHandler!.SetMode(VehicleMode.AI);
        return car.Find<Body>()!;
    }

    /// <summary>Whoever drives there makes room.</summary>
    static VehicleComponents Put(string vehicle, TrafficRoute lane, float along)
    {
        var ((place, segment), (next, _)) = (lane.GetPosition(along), lane.GetPosition(along + 1));
        foreach (var other in World.FindAllByTag(Tags.Vehicle))
            if (Vector3.Distance(other.Transform.Position, place) < 7)
                other.DestroyNow();
        var car = Resources.Load<SceneObject>($"Vehicles/{vehicle}")!.Instantiate(place + new Vector3(0, 0.05f, 0),
            Maths.LookRotation(next - place));
        car.FindBelow<RoadSeeker>(includeInactive: true)!.Connect(segment, lane);
        return car.Find<VehicleComponents>()!;
    }
}
