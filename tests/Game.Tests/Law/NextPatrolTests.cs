/*
 * Checks when the next police car comes for a wanted hero and when none may come. The base class
 * has switched the vehicle spawner off, so a test first arranges the loss or the delay of a patrol
 * and only then turns the spawner on. From there it asks Patrols, which looks through the world
 * anew at each call, until a car turns up or the hunt is over.
 */
using App.Traffic;

namespace Game.Tests.Law;

/// <summary>Whoever is wanted has a police car after him before long, and the next one when that is lost.</summary>
public sealed class NextPatrolTests : EmergencyTest
{
    [Theory]
    [InlineData("policeCar")]
    [InlineData("motorbike")]
    public void The_police_also_come_for_a_wanted_hero_who_has_taken_one_of_their_own_vehicles(string kind)
    {
        var stolen = Put(kind, 20);
        new VehicleDrivers(Hero).For(stolen.type)!.RunDirectlySitting(stolen);
        Run(1);
        Want(stars: 1);
        AwaitPatrol(25);
    }

    [Fact]
    public void Whoever_shoots_an_officer_beside_his_car_soon_has_the_next_one_after_him()
    {
        var car = Put("policeCar", 20);
        var officer = Crew(car, EnemyType.Police);
        var somebody = World.Find<HumanSpawner>()!.Spawn(EnemyType.Civil, car.Transform.Position + car.Transform.Forward * 20,
            isWalking: true, force: true)!;
        // With nobody named as the attacker this death is not put down to the hero. It gives the
        // officer a reason to leave his car.
        somebody.Find<Health>()!.Kill(DamageTypes.Punch, null);
        // An empty seat is not enough: the officer must also hang on no other object, so that he
        // is really out on the street when he is shot.
        RunUntil(() => !car.Driver.Exists() && !officer.Parent.Exists(), 40, "the officer on foot");
        officer.Find<Health>()!.Kill(DamageTypes.Shot, Hero);
        Want(stars: 1);
        AwaitPatrol(50);
    }

    [Fact]
    public void A_police_car_that_is_held_up_far_away_keeps_no_nearer_one_from_coming()
    {
        Hero.Find<CarDriver>()!.RunDirectlySitting(Put("saloon", 50));
        var (far, place) = (Put("policeCar", 15), Hero.Transform.Position - new Vector3(0, 0, 180));
        Crew(far, EnemyType.Police);
        // The spot 180 metres away need not lie on a road, so the car goes to the closest point of
        // the nearest lane. Kinematic, it then stays there with its officer at the wheel.
        far.Transform.Position = NearestLane.Find(place, 60)!.Value.Route.GetClosestPosition(place).Position;
        far.Find<Body>()!.isKinematic = true;
        Want(stars: 1);
        World.Find<VehicleSpawner>()!.Enabled = true;
        // The distant car is a patrol itself and has to be left out, or the wait would end at
        // once.
        RunUntil(() => Patrols().Any(car => car != far.policeCarAI), 15, "a nearer police car");
    }

    [Fact]
    public void Whoever_gets_past_the_first_police_car_soon_has_the_next_one_after_him()
    {
        Hero.Find<CarDriver>()!.RunDirectlySitting(Put("saloon", 50));
        Want(stars: 1);
        World.Find<VehicleSpawner>()!.Enabled = true;
        RunUntil(() => Patrols().Any(), 15, "a police car");
        Run(3);
        // The array completes the search before the first car is removed, so that nothing is taken
        // out of the world while it is still being looked through.
        foreach (var car in Patrols().ToArray())
            car.Find<DestroyGameObject>()!.Remove();
        RunUntil(() => Patrols().Any(), 10, "the next police car");
    }

    [Fact]
    public void Whoever_has_driven_out_of_sight_has_time_to_get_away()
    {
        Hero.Find<CarDriver>()!.RunDirectlySitting(Put("saloon", 50));
        Want(stars: 1);
        Run(0.1f);
        var hunt = World.Find<Manhunt>()!;
        // The spawner comes on only after he is out of sight. A car sent earlier, while he was
        // still seen, would spoil the check below.
        RunUntil(() => !hunt.IsSeen);
        World.Find<VehicleSpawner>()!.Enabled = true;
        for (; hunt.IsOn; Run(1))
            Assert.Empty(Patrols());
    }

    /// <summary>
    /// Reports to the hunt before each look at the streets, so that the hero's whereabouts stay
    /// known and the wait measures only how long the next car takes.
    /// </summary>
    static void AwaitPatrol(float seconds)
    {
        World.Find<VehicleSpawner>()!.Enabled = true;
        RunUntil(() =>
        {
            World.Find<Manhunt>()!.Report();
            return Patrols().Any();
        }, seconds, "the next police car");
    }

    /// <summary>
    /// The driver must bear the tag of the city's people. A police motorbike with the hero on it,
    /// or an empty car, is therefore no patrol.
    /// </summary>
    static IEnumerable<PoliceCarAI> Patrols() => World.FindAll<PoliceCarAI>().Where(static car =>
        car.Enabled && car.Find<VehicleComponents>()!.Driver.OrNull()?.Object.Tag == Tags.Enemy);
}
