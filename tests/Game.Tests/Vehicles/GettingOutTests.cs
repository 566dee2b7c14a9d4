/*
 * Checks where the hero ends up when he leaves a vehicle by choice, by force or by a crash, and
 * whether he can get in again. Put places a vehicle and Take seats him in it; after a short run a
 * key or a blow takes him out. Vehicles face along Z with the driver's door to the west, so a
 * larger X means the far side of a fence at that door. FenceAtDoor reads the door's position and
 * therefore comes after the vehicle has settled.
 */
namespace Game.Tests.Vehicles;

public sealed class GettingOutTests : YardTest
{
    CarDriver Driver => Hero.Find<CarDriver>()!;

    [Theory]
    [InlineData("mech", -1.4f)]
    [InlineData("tank", -1.8f)]
    public void Whoever_leaves_a_machine_beside_a_garden_wall_stands_on_its_own_side_of_it(string id, float wall)
    {
        var machine = Put(id);
        // The wall's near face is at the given x, for the mech from -1.9 to -1.4.
        Wall(wall - 0.25f, new(0.5f, 3, 30));
        Take(machine);
        Run(0.5f);
        Press(Key.E);
        Run(1);
        Assert.False(machine.Driver.Exists());
        Assert.True(Hero.Transform.Position.X > wall, $"He stands at {Hero.Transform.Position}, behind the wall.");
    }

    [Theory]
    [InlineData("saloon", Layers.Climbable)]
    [InlineData("van", Layers.Default)]
    [InlineData("bus", Layers.Climbable)]
    public void Whoever_parks_with_his_door_at_a_fence_gets_out_on_the_other_side_and_in_again(string id, int layer)
    {
        var car = Take(Put(id));
        Run(0.5f);
        var fence = FenceAtDoor(car, layer);
        Press(Key.E);
        RunUntil(() => !Driver.Running(), 8);
        // The fence is at his own door, so a metre beyond it to the east means that he has left
        // through the other side.
        Assert.True(Hero.Transform.Position.X > fence + 1, $"He stands at {Hero.Transform.Position}, behind the fence.");
        Assert.False(car.Driver.Exists() || car.Passenger.Exists());
        // A door that stayed reserved would keep the next one from using it.
        Assert.False(car.passengerDoorReservator!.Reserved || car.doorReservator!.Reserved);
        // A vehicle without a passenger door counts as closed, with an angle of zero.
        Assert.Equal(0, Maths.DeltaAngle(0, car.passengerDoor.OrNull()?.LocalEulerAngles.Y ?? 0), 1f);

        Run(0.5f);
        Press(Key.E);
        RunUntil(() => car.Driver == Hero.Transform, 5);
    }

    /// <summary>The first press takes him out, and takes more than a second for that.</summary>
    /// <param name="after">Seconds from that to the next one.</param>
    [Theory]
    [InlineData("saloon", 0.7f, false)]
    [InlineData("saloon", 1.3f, true)]
    [InlineData("bus", 0.7f, false)]
    [InlineData("bus", 1.3f, true)]
    public void Whoever_changes_his_mind_while_he_gets_out_gets_in_again_and_who_is_only_impatient_does_not(
        string id, float after, bool isIn)
    {
        var vehicle = Take(Put(id));
        Run(0.5f);
        Hands.Tap(Key.E);
        Run(after);
        // Both waits must end while he is still getting out, or the second press would be an
        // ordinary one.
        Assert.True(Driver.Running());
        Hands.Tap(Key.E);
        RunUntil(() => !Driver.Running(), 3);
        // Time enough to get in again, so that his absence after 0.7 s shows that the press was
        // ignored and not merely slow.
        Run(4);
        Assert.Equal(isIn, vehicle.Driver == Hero.Transform);
    }

    [Fact]
    public void Whoever_wants_a_car_from_behind_the_fence_at_its_door_needs_not_go_around_it()
    {
        var car = Put("saloon");
        Run(0.5f);
        // West of the fence, with the fence between him and the car.
        Hero.Transform.Position = new(FenceAtDoor(car, Layers.Climbable) - 3.5f, 0.1f, 0);
        Run(0.5f);
        Press(Key.E);
        RunUntil(() => car.Driver == Hero.Transform, 8);
    }

    [Theory]
    [InlineData("saloon", 14)]
    [InlineData("bus", 14)]
    [InlineData("saloon", 25)]
    public void Whoever_gets_out_at_speed_with_his_foot_on_the_throttle_has_his_car_beside_him(string id, float speed)
    {
        var car = Take(Put(id));
        Run(0.5f);
        // The speed is given at once, and W then keeps the throttle down until he is out.
        car.Find<Body>()!.Velocity = car.Transform.Forward * speed;
        Hands.Hold(Key.W);
        Run(0.5f);
        Press(Key.A, Key.E);
        // The heading at the moment of leaving. The product of 0.9 below allows the car to turn by
        // about 26 degrees.
        var way = car.Transform.Forward;
        RunUntil(() => !Driver.Running(), 8);
        Hands.Release(Key.W);
        Run(2);
        Assert.InRange(Vector3.Distance(car.Transform.Position, Hero.Transform.Position), 0, 12);
        Assert.True(Vector3.Dot(way, car.Transform.Forward) > 0.9f, "It has spun around with him at its door.");
    }

    [Fact]
    public void Whoever_is_thrown_out_beside_a_fence_lands_on_the_other_side()
    {
        var car = Take(Put("saloon"));
        Run(0.5f);
        var fence = FenceAtDoor(car, Layers.Climbable);
        // No key and no choice of door here: the car itself has to find the free side for him.
        car.KickOffCurrentDriver(relocateCharacter: true, relocateForward: false);
        Run(3);
        Assert.True(Hero.Transform.Position.X > fence + 1, $"He lies at {Hero.Transform.Position}, behind the fence.");
    }

    [Theory]
    [InlineData("saloon", 180)]
    [InlineData("saloon", 90)]
    [InlineData("van", -90)]
    public void Whoever_leaves_an_overturned_car_tumbles_out_beside_it_and_does_not_get_in_again(string id, float roll)
    {
        var car = Take(Put(id));
        Run(0.5f);
        // Lifted to 1.6 m so that it isn't turned into the ground; the next 2 s let it drop and
        // come to rest.
        car.Transform.SetPose(new(0, 1.6f, 0), Maths.Euler(0, 0, roll));
        Run(2);
        Press(Key.E);
        // He must go limp with the press itself, as no animation leads out of such a car.
        Assert.True(Hero.Find<RagdollHelper>()!.Ragdolled);
        Run(6);
        Assert.False(Hero.Find<RagdollHelper>()!.Ragdolled);
        Assert.InRange(Hero.Transform.Position.Y, -0.1f, 2.1f);
        // Stands him where he would normally open the door, so that only the car's position can be
        // the reason for the missing sign and the useless key.
        Hero.Transform.Position = car.handleTrigger!.Position with { Y = 0.05f };
        Run(0.5f);
        Assert.False(Hero.FindBelow<VehicleMark>()!.sign!.Active);
        Press(Key.E);
        Run(0.5f);
        Assert.False(Driver.Running() || Hero.Find<PlayerNavigator>()!.Navigating);
    }

    /// <summary>It stands upright at what he hit, and he would get up on its saddle. He presses the key as soon as he lies.</summary>
    [Theory]
    [InlineData("Vehicles/saloon", 75)]
    [InlineData("Vehicles/bus", 75)]
    [InlineData("City/Props/Bollard", 100)]
    public void Whoever_is_thrown_off_a_motorbike_comes_down_beside_it_and_gets_on_again(string obstacle, float speed)
    {
        Resources.Load<SceneObject>(obstacle)!.Instantiate(new(0, 0.05f, 12), Quaternion.Identity);
        var bike = Take(Put("motorbike"));
        Run(0.5f);
        Hands.Hold(Key.W);
        // 75 km/h is about 20.8 m/s, which covers the 12 m to the obstacle in little more than
        // half a second.
        bike.Find<Body>()!.Velocity = new(0, 0, speed / Maths.KilometresPerHour);
        RunUntil(() => !bike.Driver.Exists(), 2);
        Hands.Release(Key.W);
        Run(0.9f);
        // Measured in the bike's own directions: more than 0.6 m to its side or 1.5 m along it
        // counts as beside it.
        var way = bike.Transform.InverseTransformPoint(Hero.Find<RagdollHelper>()!.Whereabouts);
        Assert.True(MathF.Abs(way.X) > 0.6f || MathF.Abs(way.Z) > 1.5f, $"He lies on it, at {way}.");
        Hands.Tap(Key.E);
        RunUntil(() => bike.Driver == Hero.Transform, 5);
    }

    /// <summary>Nobody sees what ends the world: on open grass he would wonder why he falls.</summary>
    [Theory]
    [InlineData(Layers.IgnoreRaycast, true)]
    [InlineData(Layers.Climbable, false)]
    public void A_wall_throws_a_motorbikes_rider_off_but_not_the_end_of_the_world(int layer, bool staysOn)
    {
        Wall(12, new(2, 4, 20), layer);
        var bike = Take(Put("motorbike", yaw: 90));
        Run(0.3f);
        bike.Find<Body>()!.Velocity = new(25, 0, 0);
        Run(1);
        Assert.Equal(staysOn, bike.Driver.Exists());
        // At 25 m/s it would be far past the wall after a second. The near face is at 11, so both
        // walls must stop the bike, whoever stays on.
        Assert.InRange(bike.Transform.Position.X, 5, 11);
    }

    /// <summary>Answers where it stands, from west to east.</summary>
    static float FenceAtDoor(VehicleComponents car, int layer)
    {
        // The fence stands 0.42 m from the handle's point towards the car, which leaves no room to
        // open the door.
        var fence = car.handleTrigger!.Position.X + 0.42f;
        Wall(fence, new(0.1f, 1, 30), layer);
        return fence;
    }

    /// <summary>
    /// Half its height is added to the position, so it stands on the ground.
    /// </summary>
    static void Wall(float x, Vector3 size, int layer = Layers.Climbable) => World.Place(new SceneObject("Wall")
    {
        Layer = layer, Transform = { LocalPosition = new(x, size.Y / 2, 0) }, Components = { new BoxCollider { size = size } },
    });
}
