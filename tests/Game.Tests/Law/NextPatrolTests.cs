using App.Traffic;

namespace Game.Tests.Law;

/// <summary>After whoever drives a saloon there is a police car within ten seconds. Lost ones are replaced after 35.</summary>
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
        somebody.Find<Health>()!.Kill(DamageTypes.Punch, null);
        RunUntil(() => !car.Driver.Exists() && !officer.Parent.Exists(), 40, "the officer on foot");
        officer.Find<Health>()!.Kill(DamageTypes.Shot, Hero);
        Want(stars: 1);
        AwaitPatrol(50);
    }

    static void AwaitPatrol(float seconds)
    {
        World.Find<VehicleSpawner>()!.Enabled = true;
        RunUntil(() =>
        {
            World.Find<Manhunt>()!.Report();
            return World.FindAll<PoliceCarAI>().Exists(static car =>
                car.Enabled && car.Find<VehicleComponents>()!.Driver.OrNull()?.Object.Tag == Tags.Enemy);
        }, seconds, "the next police car");
    }
}
