/*
 * Checks which vehicle the hero means when several are near, one rolls past or he has just left
 * his own, and that the arrow and the key agree on it. The tests put vehicles into the yard, move
 * the hero or let him be thrown off, and then read PlayerNavigator, the drivers or the arrow. Time
 * matters: a choice may hold for a while only, so the limits given to RunUntil are part of what is
 * tested.
 */
using Game.Tests.Vehicles;

namespace Game.Tests.Player;

/// <summary>The arrow and the key for vehicles mean the same one.</summary>
public sealed class MeantVehicleTests : YardTest
{
    SceneObject Arrow => Hero.FindBelow<VehicleMark>()!.sign!;

    [Theory]
    [InlineData("tank", 3.7f)]
    [InlineData("helicopter", 2.6f)]
    [InlineData("saloon", 3)]
    public void The_arrow_hangs_above_the_whole_machine(string id, float away)
    {
        var machine = Put(id);
        Hero.Transform.Position = new(0, 0.1f, away);
        Run(0.5f);
        Assert.True(Arrow.Active);
        // Triggers may reach beyond the solid machine and would lift the measured top.
        var top = machine.FindAllBelow<Collider>().Where(static part => !part.isTrigger).Max(static part => part.Bounds.Max.Y);
        Assert.InRange(Arrow.Transform.Position.Y, top + 0.3f, top + 1.6f);
    }

    /// <param name="speed">Metres a second.</param>
    /// <param name="away">Metres from the middle of the car.</param>
    [Theory]
    [InlineData(0, 4, true)]
    [InlineData(3, 4, true)]
    [InlineData(4, 4, false)]
    [InlineData(5.5f, 4, false)]
    [InlineData(3, 1.8f, true)]
    [InlineData(5, 1.8f, false)]
    public void Nobody_runs_after_a_car_that_rolls_past_without_the_arrow_above_it(float speed, float away, bool isMeant)
    {
        Hero.Transform.Position = new(0, 0.1f, 0);
        // It starts 3 m behind him and passes to his side: in 0.6 s at 3 m/s it gets to z = -1.2,
        // at 5.5 m/s to 0.3.
        var car = Put("saloon", new(away, 0, -3));
        car.Find<CarStopper>()!.Enabled = false;
        var body = car.Find<Body>()!;
        Run(0.5f);
        for (var time = 0f; time < 0.6f; time += Picture)
        {
            // Set anew before each picture, so that neither friction nor brakes change the speed
            // under test.
            body.Velocity = new(0, 0, speed);
            Run(Picture);
        }
        Assert.Equal(isMeant, Arrow.Active);
        Hands.Tap(Key.E);
        body.Velocity = new(0, 0, speed);
        Run(0.1f);
        // He may still be on his way to the car or already in it; both count as having meant it.
        Assert.Equal(isMeant, Hero.Find<PlayerNavigator>()!.Navigating || Hero.Find<CarDriver>()!.Running());
    }

    /// <summary>Both stand beside him, his own nearer.</summary>
    [Fact]
    public void Whoever_gets_out_means_another_car_for_a_while_and_then_again_the_nearest()
    {
        var (own, other) = (Put("saloon"), Put("taxi", new(-4.4f, 0, 0)));
        Run(0.3f);
        var driver = Hero.Find<CarDriver>()!;
        driver.RunDirectlySitting(own.Find<VehicleComponents>()!);
        Run(1);
        Hands.Tap(Key.E);
        RunUntil(() => !driver.Running(), 5);
        var navigator = Hero.Find<PlayerNavigator>()!;
        // The order of these two waits is the point: first the other car within a second, and only
        // later his own, although it was nearer all along.
        RunUntil(() => navigator.MeantVehicle == other, 1);
        RunUntil(() => navigator.MeantVehicle == own, 12);
    }

    /// <summary>A car stands nearer to where he gets up.</summary>
    [Fact]
    public void Whoever_was_thrown_off_his_motorbike_goes_back_to_it()
    {
        // The wall's near face is at z = 24.5, across the path of the bike, which is sent along z
        // at 25 m/s.
        World.Place(new SceneObject("Wall")
            { Transform = { LocalPosition = new(0, 2, 25) }, Components = { new BoxCollider { size = new(20, 4, 1) } } });
        var bike = Put("motorbike");
        Run(0.3f);
        var driver = Hero.Find<BikeDriver>()!;
        driver.RunDirectlySitting(bike);
        Run(0.3f);
        bike.Find<Body>()!.Velocity = new(0, 0, 25);
        RunUntil(() => !driver.Running(), 4);
        RunUntil(() => !Hero.Find<RagdollHelper>()!.Ragdolled, 10);
        var place = bike.Transform.Position + new Vector3(4, 0, -2);
        // The car is 2 m from him and the bike about 4.5 m, so by distance alone he would take the
        // car.
        Put("saloon", place + new Vector3(2, 0, 0));
        Hero.Transform.Position = place;
        Run(0.5f);
        Hands.Tap(Key.E);
        RunUntil(() => driver.SittingInVehicle && driver.Vehicle == bike, 8);
    }

    /// <summary>He has held the key with which he rode all the while, and means it.</summary>
    [Fact]
    public void Whoever_was_thrown_off_his_motorbike_and_holds_the_key_runs_as_soon_as_he_is_up()
    {
        var bike = Put("motorbike");
        var ragdoll = Hero.Find<RagdollHelper>()!;
        Run(0.3f);
        Hero.Find<BikeDriver>()!.RunDirectlySitting(bike);
        Hands.Hold(Key.W);
        Run(1);
        bike.ThrowOffDriver(relocateCharacter: false);
        ragdoll.SetRagdollVelocity(new(3, 2, 3));
        Run(0.5f);
        RunUntil(() => !ragdoll.Ragdolled, 10);
        var place = Hero.Transform.Position;
        // The key was never released, so a metre within 0.8 s must come from the old press; a hero
        // who waits for a new one would stand still.
        RunUntil(() => Vector3.Distance(place, Hero.Transform.Position) > 1, 0.8f);
    }

    /// <summary>Somebody rides past, nearer to him.</summary>
    [Fact]
    public void Whoever_stands_at_a_motorbike_does_not_mean_the_board_of_a_passer_by()
    {
        var (bike, board) = (Put("motorbike"), Put("skateboard", new(-1.6f, 0, 0)));
        // Any transform will do as a rider; the board's own saves placing a second person.
        board.Driver = board.Transform;
        Hero.Transform.Position = new(-0.9f, 0.1f, 0);
        RunUntil(() => Hero.Find<PlayerNavigator>()!.MeantVehicle == bike, 1);
        Run(0.5f);
        // Asked again after half a second, as a choice that flickers between the two could pass
        // the wait above.
        Assert.Equal(bike, Hero.Find<PlayerNavigator>()!.MeantVehicle);
    }

    /// <summary>He has fetched something, and no other car is near.</summary>
    [Theory]
    [InlineData(4, false)]
    [InlineData(-4, true)]
    public void Whoever_has_got_out_and_looks_back_at_his_car_means_it_at_once(float ahead, bool isMeant)
    {
        var own = Put("saloon");
        Run(0.3f);
        var driver = Hero.Find<CarDriver>()!;
        driver.RunDirectlySitting(own);
        Run(1);
        Hands.Tap(Key.E);
        RunUntil(() => !driver.Running(), 5);
        // The sign adds a metre away from the car: 4 becomes 5 and puts him beyond it, with the
        // car at his back; -4 becomes -5 and leaves it in front of his eyes.
        Hero.Transform.Position = own.Transform.Position + ViewDirections.Now.Ahead * (ahead + MathF.Sign(ahead));
        Run(0.5f);
        Assert.Equal(isMeant, Hero.Find<PlayerNavigator>()!.MeantVehicle == own);
    }
}
