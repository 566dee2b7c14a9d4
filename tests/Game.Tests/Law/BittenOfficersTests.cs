/*
 * Plays one long scene in which an officer leaves his car for a wanted hero, is bitten by the dog,
 * and then sees the hero drive off. The steps depend on each other: the officer must be on foot
 * before the dog is set on him, and the bite must be noted before the hero flees. The class loads
 * the city itself because it needs the dog, and so has its own helper for placing cars.
 */
using App.Dogs;
using App.Traffic;
using App.Vehicles;

namespace Game.Tests.Law;

public sealed class BittenOfficersTests : GameTest
{
    /// <summary>It has gone home by then, as always while he drives.</summary>
    [Fact]
    public void An_officer_whom_the_dog_has_bitten_drives_after_a_hero_who_flees_by_car()
    {
        LoadQuietCity(withDog: true);
        var hero = World.FindByTag(Tags.Player)!;
        // With a million points neither the hero nor, further down, the officer dies before the
        // scene is over.
        hero.Find<Health>()!.MaxHealth = 1e6f;
        var dog = hero.Find<DogManager>()!.Dogs[0];
        var lane = NearestLane.Find(hero.Transform.Position, 60)!.Value.Route;
        var (car, patrol) = (Put("saloon", 50), Put("policeCar", 25));
        var officer = World.Find<EnemyPooler>()!.Pop(EnemyType.Police)!;
        officer.Find<NavigationAgent>()!.Enabled = false;
        officer.FindBelow<PoliceAIModule>(includeInactive: true)!.MyVehicle = patrol;
        officer.Find<CarDriver>()!.RunDirectlySitting(patrol);
        patrol.vehicleModesHandler!.SetMode(VehicleMode.AI);
        officer.Find<Health>()!.MaxHealth = 1e6f;
        hero.Transform.Position = car.Transform.Position - car.Transform.Right * 2;
        Run(0.5f);
        Want(stars: 3);
        RunUntil(() => !patrol.Driver.Exists());
        ((DogTargetManager)dog.Find<DogAIController>()!.TargetManager).SetTarget(officer.Object);
        // Until the officer has an attacker on record, the flight would not test whether he can
        // let go of the dog.
        RunUntil(() => officer.FindBelow<AITransitions>()!.LastAttacker.Exists());

        hero.Find<CarDriver>()!.RunDirectlySitting(car);
        Run(0.3f);
        // The player's control goes off before the lane driver comes on, so that only one of them
        // steers.
        car.Find<PlayerCarControl>()!.Enabled = false;
        car.FindBelow<AIVehicleModesHandler>(includeInactive: true)!.Enabled = true;
        Run(10);

        // Either he already sits in the patrol car, or the module that takes him there is at work.
        Assert.True(patrol.Driver.Exists() || officer.FindBelow<PoliceAIModule>(includeInactive: true)!.Enabled,
            "He is after a dog that isn't there, and not on his way to his car.");

        VehicleComponents Put(string vehicle, float along)
        {
            // The point one metre further along the lane gives the direction in which the vehicle
            // faces.
            var ((place, segment), (next, _)) = (lane.GetPosition(along), lane.GetPosition(along + 1));
            var put = Resources.Load<SceneObject>($"Vehicles/{vehicle}")!.Instantiate(place + new Vector3(0, 0.05f, 0),
                Maths.LookRotation(next - place));
            put.FindBelow<RoadSeeker>(includeInactive: true)!.Connect(segment, lane);
            return put.Find<VehicleComponents>()!;
        }
    }
}
