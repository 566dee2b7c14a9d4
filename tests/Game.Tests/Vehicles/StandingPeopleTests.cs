/*
 * Checks what happens between vehicles and people who stand or lie in their way: who falls, who
 * keeps his feet, and whether the vehicle gets on. The constructor lays the ground, Put sets a
 * vehicle at the origin, and Root plants somebody a fixed gap before or behind it. Then the hero
 * takes the wheel and keys are held, and the distance driven along z and the ragdoll state decide.
 * Most people are made kinematic, so that a push alone cannot move them.
 */
using App.AI;
using Content.Bystanders;

namespace Game.Tests.Vehicles;

public sealed class StandingPeopleTests : GameTest
{
    /// <summary>Metres from a vehicle to whoever stands before it.</summary>
    const float Gap = 0.6f;

    /// <summary>
    /// xUnit makes a new instance for each case, so this runs before each. The ground's top is at 0
    /// and it ends 100 m from the middle, which is also the upper limit of the distances below.
    /// </summary>
    public StandingPeopleTests()
    {
        World.Place(new SceneObject("Services") { Components = { new SmartPooler(), new FragmentableObjectCache() } });
        World.Place(new SceneObject("Road")
        {
            Layer = Layers.Ground, Components = { new BoxCollider { center = new(0, -1, 0), size = new(200, 2, 200) } },
        });
    }

    [Theory]
    [InlineData("saloon", Key.W, 0)]
    [InlineData("pickup", Key.W, 0.6f)]
    [InlineData("bus", Key.S, 0.2f)]
    [InlineData("motorbike", Key.W, 0.1f)]
    [InlineData("tank", Key.W, -0.5f)]
    [InlineData("van", Key.W, 1.25f)]
    public void Nobody_holds_a_vehicle_for_long_whose_driver_keeps_his_foot_down(string id, Key key, float aside)
    {
        var vehicle = Put(id);
        // With S the vehicle backs up, so the person stands behind it and the distance is later
        // taken without its sign.
        var person = Root(Resources.Load<SceneObject>("Citizens/Civilian")!, vehicle, key == Key.W ? 1 : -1, aside);
        TakeTheWheel(vehicle);
        Hands.Hold(key);
        // Either ends the wait: he falls, or the vehicle gets 3 m away without felling him, as one
        // may that only brushes him.
        RunUntil(() => person.Find<RagdollHelper>()!.Ragdolled || MathF.Abs(vehicle.Transform.Position.Z) > 3, 2);
        Run(3);
        Assert.InRange(MathF.Abs(vehicle.Transform.Position.Z), 2, 100);
        Assert.Equal(1, person.Find<Health>()!.GetCurrentHealth());
        Assert.False(person.FindBelow<AggressionTracker>()!.GetAggresion());
    }

    /// <summary>He would stand there like a post, and stop it dead.</summary>
    [Fact]
    public void Nobody_gets_up_right_before_a_car_that_drives()
    {
        var car = Put("saloon");
        var (at, body) = (car.Transform.Position, car.Find<Body>()!);
        var limbs = Resources.Load<SceneObject>("Citizens/Civilian")!.Instantiate(new(0, 0.1f, 3.1f), Quaternion.Identity)
            .Find<RagdollHelper>()!;
        Run(0.2f);
        limbs.Ragdolled = true;
        // The car is put back in each picture but keeps a velocity of 2 m/s, so it counts as
        // moving and yet never reaches him. His limbs are stopped too, so that he stays before it.
        for (var time = 0f; time < 6; time += Picture)
        {
            (car.Transform.Position, body.Velocity) = (at, new(0, 0, 2));
            limbs.SetRagdollVelocity(Vector3.Zero);
            Run(Picture);
            Assert.True(limbs.Ragdolled, $"He gets up after {time:0.0} s.");
        }
        // With the car gone he has to get up, which shows that it was the car that kept him down.
        car.Destroy();
        RunUntil(() => !limbs.Ragdolled, 8);
    }

    [Theory]
    [InlineData(true, 0)]
    [InlineData(true, 0.5f)]
    [InlineData(false, 0.2f)]
    public void A_car_that_only_leans_on_somebody_stays_on_its_wheels_and_backs_off(bool belongsToPlace, float aside)
    {
        var car = Put("saloon");
        var person = Root(belongsToPlace ? Bystander.Person("Woman02") : Resources.Load<SceneObject>("Citizens/Civilian")!, car, 1, aside);
        TakeTheWheel(car);
        Hands.Hold(Key.W);
        // The car starts at 0 with a gap of 0.6 m, so beyond 0.5 its nose is within 0.1 m of him.
        RunUntil(() => car.Transform.Position.Z > Gap - 0.1f, 2);
        Hands.Release(Key.W);
        Run(1.5f);
        Assert.InRange(car.Transform.Position.Z, 0, 2);
        Hands.Hold(Key.S);
        var lowest = 1f;
        for (var end = Time.Now + 5; Time.Now < end; Run(Picture))
            lowest = MathF.Min(lowest, car.Transform.Up.Y);
        // An Up.Y of 0.99 is a tilt of about 8 degrees; the lowest value counts, as the car could
        // tip and fall back.
        Assert.True(lowest > 0.99f && !person.Find<RagdollHelper>()!.Ragdolled);
        Assert.InRange(car.Transform.Position.Z, -100, -3);
    }

    /// <summary>As officers do who want the driver. He backs up to it: ahead he would turn off.</summary>
    [Fact]
    public void Whoever_stands_at_the_door_of_a_car_that_a_wall_holds_up_stays_on_his_feet()
    {
        // The house is 10 m deep, so its face is at z = -2.4, close behind the car.
        Build(new(0, 5, -7.4f));
        var car = Put("saloon");
        var officer = Resources.Load<SceneObject>("Citizens/Officer")!.Instantiate(new Vector3(-1.16f, 0, 0.1f), Quaternion.Identity);
        officer.Find<RigidbodyHelper>()!.SetKinematic(true, this);
        TakeTheWheel(car);
        Hands.Hold(Key.S);
        Run(3);
        Assert.False(officer.Find<RagdollHelper>()!.Ragdolled);
    }

    [Fact]
    public void Whoever_is_jammed_between_a_house_and_the_side_of_a_car_does_not_hold_that_either()
    {
        // The house's face is at x = 1.4, which leaves the person at 1.18 between it and the car.
        // W with D then presses the car's side towards him.
        Build(new(21.4f, 5, 0));
        var car = Put("saloon");
        var person = Resources.Load<SceneObject>("Citizens/Civilian")!.Instantiate(new Vector3(1.18f, 0, 0.3f), Quaternion.Identity);
        person.Find<RigidbodyHelper>()!.SetKinematic(true, this);
        TakeTheWheel(car);
        Hands.Hold(Key.W);
        Hands.Hold(Key.D);
        RunUntil(() => person.Find<RagdollHelper>()!.Ragdolled, 4);
    }

    /// <summary>As at a crossing or before a shop; each used to stop the car like a post.</summary>
    [Fact]
    public void People_who_stand_about_fall_before_a_slow_car_and_do_not_stop_it()
    {
        var car = Put("saloon");
        var people = Array.ConvertAll([3.2f, 4.1f, 5], static place => Citizen(new(-0.5f, 0, place)));
        foreach (var person in people)
            person.Find<RigidbodyHelper>()!.SetKinematic(true, this);
        TakeTheWheel(car);
        Hands.Hold(Key.W);
        Run(2);
        // The last person stands at z = 5, so 6 m means that the car has got past all three
        // places.
        Assert.InRange(car.Transform.Position.Z, 6, 100);
        Assert.Equal(1, people[0].Find<Health>()!.GetCurrentHealth());
    }

    [Fact]
    public void People_whom_a_car_pushes_along_a_house_front_fall_out_of_its_way()
    {
        // Four houses, each 10 m deep, join into one front from z = -5 to 35 with its face at x =
        // -1.5. The car's yaw of -3 degrees leads it towards that face.
        for (var along = 0; along < 40; along += 10)
            Build(new(-21.5f, 5, along));
        var car = Resources.Load<SceneObject>("Vehicles/sportsCar")!.Instantiate(new Vector3(0, 0.05f, 0), Maths.Euler(0, -3));
        // They stand in zigzag at x = -1.1 and -0.7, from z = 3.2 to 5.9, so reaching 8 means
        // passing them all. They are not made kinematic and can be pushed along.
        for (var i = 0; i < 4; i++)
            Citizen(new(-1.1f + i % 2 * 0.4f, 0, 3.2f + i * 0.9f));
        Run(0.3f);
        TakeTheWheel(car);
        Hands.Hold(Key.W);
        Run(3);
        Assert.InRange(car.Transform.Position.Z, 8, 100);
    }

    static SceneObject Citizen(Vector3 place) =>
        Resources.Load<SceneObject>("Citizens/Civilian")!.Instantiate(place, Quaternion.Identity);

    static void Build(Vector3 house) => World.Place(new SceneObject("House")
    {
        Layer = Layers.Climbable, Components = { new BoxCollider { center = house, size = new(40, 10, 10) } },
    });

    SceneObject Put(string id)
    {
        var vehicle = Resources.Load<SceneObject>($"Vehicles/{id}")!.Instantiate(new Vector3(0, 0.05f, 0), Quaternion.Identity);
        Run(0.2f);
        return vehicle;
    }

    /// <summary>He stands before or behind it as those do who talk, read or wait.</summary>
    SceneObject Root(SceneObject somebody, SceneObject vehicle, int side, float aside)
    {
        const float girth = 0.28f;
        // The farthest box edge on the chosen side counts. A box with its centre at 0.2 and a
        // length of 4.4 reaches 2.4 m ahead but 2.0 m behind; ahead, he would stand at 2.4 + 0.6 +
        // 0.28 = 3.28.
        var length = vehicle.FindAll<BoxCollider>().Max(box => side * box.center.Z + box.size.Z / 2);
        var person = somebody.Instantiate(new Vector3(aside, 0, side * (length + Gap + girth)), Quaternion.Identity);
        Run(0.1f);
        person.Find<RigidbodyHelper>()!.SetKinematic(true, this);
        return person;
    }
}
