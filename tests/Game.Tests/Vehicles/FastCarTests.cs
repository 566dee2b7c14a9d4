/*
 * Sends rows of cars at props, walls and houses and checks how high they jump, how far they turn,
 * what it costs them and whether they get stuck. Drive gives each car a lane with an obstacle of
 * its own; SetOff puts drivers in, holds W and sets the speed. The test then lets time pass and
 * judges each car, their average or the number that failed.
 */
namespace Game.Tests.Vehicles;

/// <summary>Fast cars run into what stands about. How far one gets in its last step is luck, so each case has several.</summary>
public sealed class FastCarTests : DrivingTest
{
    /// <summary>
    /// Also the number of parts into which Drive divides a physics step, so changing it shifts the
    /// starting places.
    /// </summary>
    const int Count = 6;

    /// <summary>Degrees.</summary>
    const float FarthestTurn = 30;

    /// <param name="speed">Kilometres an hour.</param>
    [Theory]
    [InlineData("sportsCar", 74, "City/Props/AvenueBoard", 0)]
    [InlineData("saloon", 110, "City/Props/SpringHorse", 35)]
    [InlineData("saloon", 100, "City/Props/Parasol", 35)]
    [InlineData("saloon", 110, "City/Props/MooringBollard", 15)]
    [InlineData("saloon", 110, "City/Props/Barrier", 35)]
    [InlineData("saloon", 90, "City/Props/StoneBench", 35)]
    [InlineData("sportsCar", 140, "City/Props/MeshFence", 55)]
    public void Nothing_throws_one_into_the_air_or_spins_it_round(string id, float speed, string prop, float yaw)
    {
        var cars = Drive(id, speed, yaw, prop);
        var highest = 0f;
        // Looks after each picture, since the top of a jump would be missed at the end.
        for (var time = 0f; time < 1.6f; time += Picture)
        {
            Run(Picture);
            highest = MathF.Max(highest, cars.Max(static car => car.Transform.Position.Y));
        }
        Assert.InRange(highest, 0, 0.4f);
        // Turn is measured from the yaw at the start, the short way round: a car that set off at
        // 55 may end between 25 and 85.
        Assert.All(cars, car => Assert.InRange(MathF.Abs(Maths.DeltaAngle(yaw, car.Transform.EulerAngles.Y)), 0, FarthestTurn));
    }

    /// <param name="prop">None: a wall.</param>
    [Theory]
    [InlineData(90, null, 0.5f, 0.85f)]
    [InlineData(120, null, 0.5f, 0.85f)]
    [InlineData(100, "City/Props/Lamp", 0.86f, 1)]
    public void A_wall_costs_a_good_part_of_a_cars_health_and_a_lamp_little(float speed, string? prop, float least, float most)
    {
        // Without a prop Drive builds a wall, which must cost between 15 and 50 per cent of
        // health; the lamp may cost 14 at most.
        var cars = Drive("saloon", speed, 0, prop);
        Run(1.5f);
        Assert.All(cars, car => Assert.InRange(HealthOf(car), least, most));
    }

    [Fact]
    public void A_parked_car_is_pushed_along_and_costs_less_than_a_wall()
    {
        var cars = Drive("saloon", 100, 0, "Vehicles/saloon");
        Run(1.5f);
        // Drive returns only the cars it sets off, so the parked ones don't count in the average.
        Assert.InRange(cars.Average(HealthOf), 0.75f, 1);
    }

    /// <summary>Every other house stands back a little.</summary>
    [Fact]
    public void Whoever_scrapes_along_a_row_of_houses_is_not_stopped_where_the_next_one_begins()
    {
        // A fixed seed gives the same places and angles in each run.
        var random = new Random(2);
        var cars = Enumerable.Range(0, Count * 4).Select(number =>
        {
            var place = new Vector3(number * 100, 0, 0);
            // Each house is 10 m deep, so the row has no gaps. Its faces lie at X 0 and 0.05 by
            // turns, so at every other seam the next house juts 5 cm into the way.
            for (var house = 0; house < 6; house++)
                Build("House", place + new Vector3(5 + house % 2 * 0.05f, 4, house * 10), new(10, 8, 10));
            // Starts 1.9 m beside the row and heads 3 to 12 degrees towards it.
            return Vehicle("saloon", place + new Vector3(-1.9f, 0, random.NextSingle() * 5), 3 + random.NextSingle() * 9);
        }).ToArray();
        SetOff(cars, 70);
        // A set, so a car that once fell below 10 m/s counts once, even if it picks up speed
        // again. They start at 70 km/h, about 19 m/s; 4 of the 24 may fail.
        var stopped = new HashSet<SceneObject>();
        for (var time = 0f; time < 1.4f; time += Picture)
        {
            Run(Picture);
            stopped.UnionWith(cars.Where(static car => car.Find<Body>()!.Velocity.Z < 10));
        }
        Assert.InRange(stopped.Count, 0, 4);
    }

    [Fact]
    public void Whoever_races_at_an_alley_that_is_too_narrow_for_his_car_is_not_wedged_in_it_for_good()
    {
        var cars = Enumerable.Range(0, Count * 2).Select(static number =>
        {
            // The inner faces lie 0.78 m from the middle, which leaves an alley 1.56 m wide from Z
            // 0 to 16.
            foreach (var side in (int[])[-1, 1])
                Build("House", new(number * 40 + side * 1.53f, 2, 8), new(1.5f, 4, 16));
            return Vehicle("sportsCar", new(number * 40, 0, -9.5f));
        }).ToArray();
        SetOff(cars, 50);
        // Must follow SetOff, which gives them all the same speed. The factors run from 1 to 2.98,
        // so the cars arrive at 50 to about 149 km/h.
        for (var i = 0; i < cars.Length; i++)
            cars[i].Find<Body>()!.Velocity *= 1 + i * 0.18f;
        Run(1.5f);
        Hands.Release(Key.W);
        // Kept after the crash and before reversing: whoever gets less than 0.6 m away from here
        // in 2.5 seconds counts as wedged.
        var stood = Array.ConvertAll(cars, static car => car.Transform.Position);
        Hands.Hold(Key.S);
        Run(2.5f);
        Assert.InRange(cars.Where((car, i) => Vector3.Distance(stood[i], car.Transform.Position) < 0.6f).Count(), 0, 4);
    }

    /// <summary>One of them may meet its edge with the sill.</summary>
    [Fact]
    public void A_jetty_is_too_low_to_stop_one()
    {
        var cars = Drive("saloon", 100, 0, "City/Props/Jetty");
        Run(2);
        // The jetties stand at Z 0 and the cars start some 10 m before them, so whoever is past 20
        // got over. One may fail.
        Assert.InRange(cars.Count(static car => car.Transform.Position.Z > 20), cars.Length - 1, cars.Length);
    }

    /// <summary>Off a roof eleven metres up; each starts a little higher.</summary>
    [Fact]
    public void The_springs_of_one_that_lands_on_its_wheels_save_it_from_the_worst()
    {
        // Starting heights run from 11 to about 11.64 m, so the wheels touch down at different
        // moments. Under normal gravity the fall takes about 1.5 seconds, which leaves a second of
        // the run for the landing.
        var cars = Enumerable.Range(0, Count * 2).Select(number => Vehicle("saloon", new(number * 20, 11 + number * 0.058f, 0))).ToArray();
        foreach (var car in cars)
        {
            TakeTheWheel(car);
            car.Find<Body>()!.Velocity = new(0, 0, 20);
        }
        Run(2.6f);
        Assert.InRange(cars.Average(HealthOf), 0.75f, 1);
    }

    static float HealthOf(SceneObject car) => car.Find<VehicleComponents>()!.health!.GetCurrentHealth();

    /// <summary>Each towards a thing of its own.</summary>
    SceneObject[] Drive(string id, float speed, float yaw, string? prop)
    {
        // Metres a second along the heading. The speed must not be 0, because the vector is
        // normalized below.
        var way = Vector3.Transform(Vector3.UnitZ, Maths.Euler(0, yaw)) * (speed / Maths.KilometresPerHour);
        var cars = Enumerable.Range(0, Count).Select(number =>
        {
            var place = new Vector3(number * 100, 0, 0);
            if (prop is null)
                Build("Wall", place + Vector3.UnitY, new(12, 4, 1));
            else
                Resources.Load<SceneObject>(prop)!.Instantiate(place, Quaternion.Identity);
            // Ten metres before the obstacle, and further back by a share of what the car covers
            // in one physics step: nothing for the first, five sixths for the last. So they strike
            // at different points within a step.
            return Vehicle(id, place - Vector3.Normalize(way) * 10 - way * (Time.PhysicsStep * number / Count), yaw);
        }).ToArray();
        SetOff(cars, speed);
        return cars;
    }

    static void Build(string name, Vector3 middle, Vector3 size) => World.Place(
        new SceneObject(name) { Transform = { LocalPosition = middle }, Components = { new BoxCollider { size = size } } });

    void SetOff(SceneObject[] cars, float speed)
    {
        // Drivers first, then 0.3 seconds to settle, and the speed last, so that the wait doesn't
        // use up any of the run-up. W stays held until the test releases it.
        Array.ForEach(cars, TakeTheWheel);
        Run(0.3f);
        Hands.Hold(Key.W);
        foreach (var car in cars)
            car.Find<Body>()!.Velocity = car.Transform.Forward * (speed / Maths.KilometresPerHour);
    }
}
