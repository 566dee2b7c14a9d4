/*
 * Tries two storms on crowds and cars. The tornado is built and started by hand, far from the
 * origin, and watched for memory use once it holds everybody; the thunderstorm is cast as a power
 * on a car with somebody inside.
 */
using App.Powers;
using App.Vehicles;

namespace Game.Tests.Powers;

public sealed class StormTests : PowerTest
{
    [Fact]
    public void A_storm_full_of_people_takes_no_new_memory_once_all_are_caught()
    {
        const int people = 40, cars = 10;
        PhysicsWorld.ExpectCrowd();
        Meet();
        for (var i = 0; i < people + cars; i++)
        {
            // Each one stands 137.5 degrees further round and 0.14 farther out than the last,
            // which spreads them evenly without overlaps in a row. Distances run from 2 to 8.86,
            // just inside the storm's radius of 9, with the cars outermost.
            var place = Vector3.Transform(new(0, 0.2f, 2 + i * 0.14f), Maths.Euler(0, i * 137.5f)) + Middle;
            if (i < people)
                Opponent(place);
            else
                Car(place);
        }
        var storm = Resources.Load<SceneObject>("Powers/Storms/Tornado")!.Instantiate(Middle, Quaternion.Identity).Find<Tornado>()!;
        storm.Initialize(WhoIsMasks.MergeMasks(WhoIs.Masks.AllHumans, WhoIs.Masks.AllRagdollableHumans), Middle, new(), storm.Object,
            maxDistance: 17, radius: 9, damage: 0);
        storm.Activate();
        RunUntil(() => World.FindAll<TornadoItemBase>().Count() == people + cars, 20);
        // Now and then a list still grows, or a bumper comes loose.
        var quiet = 0;
        // Six quiet seconds in a row are needed, and a single byte starts the count again. With at
        // most 30 rounds, the quiet has to begin by the 25th.
        for (var second = 0; quiet < 6; second++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            Run(1);
            var taken = GC.GetAllocatedBytesForCurrentThread() - before;
            quiet = taken == 0 ? quiet + 1 : 0;
            Assert.True(second < 30, $"In the last second it took {taken} bytes.");
        }
    }

    [Fact]
    public void Whoever_sits_in_a_car_catches_fire_in_a_thunderstorm()
    {
        World.Place(new SceneObject("Car services") { Components =
        {
            new FragmentableObjectCache(), new VehiclesManager(),
            new QualitySchemeManager { schemes = Resources.Load<QualitySchemes>("Settings/QualitySchemes")! },
        } });
        var hero = MeetWith("thunderStorm");
        var car = Car(new(0, 0.02f, 9));
        var driver = Resources.Load<SceneObject>("Citizens/Civilian")!.Instantiate(new(20, 0, 9), Quaternion.Identity);
        Run(0.3f);
        Of<CarDriver>(driver).RunDirectlySitting(car.Find<VehicleComponents>()!);
        // Nobody stays in a car that smokes.
        Of<Health>(car).MaxHealth = 100000;
        // Comes after the new maximum, so that the car is filled up to it and outlasts the
        // lightning.
        Of<Health>(car).ResetHealth(1);

        PowersOf(hero).Primary!.Activate(car.Transform.Position);

        RunUntil(() => Of<HumanFireManager>(driver).IsBurning, 7);
    }

    static Vector3 Middle => new(0, 0, 60);
}
