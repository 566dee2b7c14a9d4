/*
 * Tests the refuse round from the first dumpster to the pay at the landfill, together with the
 * camera, the physics of pushed dumpsters and the garbage trucks of the traffic. Most tests take a
 * truck through Drive, find the dumpster of the job with Marked and set the truck before it with
 * Bring. From there they use the keys as a player would and wait for the state of
 * GarbageTruckManager or of the dumpster. SendTruck prepares the tests in which a crew of the
 * traffic does the work, and SendToLandfill skips the collecting.
 */
using App.Traffic;
using Content.City.Plan;
using Game.Tests.Player.Cameras;

namespace Game.Tests.Jobs;

public sealed class RefuseTests : JobTest
{
    [Fact]
    public void Four_dumpsters_are_emptied_with_the_fork_and_the_load_is_tipped_at_the_landfill()
    {
        var truck = Drive("garbageTruck");
        var body = truck.Find<GarbageTruckManager>()!;
        RunUntil(() => Missions.Target is not null, 6, "the first dumpster");
        // C lowers the fork, which has to be down before a dumpster can be lifted.
        Press(Key.C);
        RunUntil(() => body.PitchforkIsDown, 3, "the fork on the street");
        for (var load = 1; load <= 4; load++)
        {
            var dumpster = Marked();
            // The truck stands 4.9 to the dumpster's left and faces it. With the dumpster at yaw 0
            // its right is +X, so the truck is at x - 4.9 with yaw 90, looking along +X. The other
            // tests use the same geometry with other distances.
            Bring(truck, dumpster.Transform.Position - dumpster.Transform.Right * 4.9f, dumpster.Transform.EulerAngles.Y + 90);
            Run(0.2f);
            RunUntil(() => body.CanLift, 2, "a dumpster at the fork");
            Press(Key.R);
            // AllCapacity counts the loads in the box, so it has to equal the number of this
            // round.
            RunUntil(() => body.AllCapacity == load, 11.5f, "an empty dumpster");
            Assert.False(dumpster.IsFull);
            // The truck feels it once more before it is gone.
            Run(Time.PhysicsStep * 2);
        }
        // Four loads fill the box, and that is what turns the target from dumpsters to the
        // landfill.
        RunUntil(() => GarbageCapacity.Instance.Progress > 0.99f, 6, "a full gauge");

        var before = Purse.score;
        var dump = World.FindByTag(Tags.Dump)!.Transform;
        RunUntil(() => Missions.Target?.Position == dump.Position, 1, "the way to the landfill");
        // The truck takes the heading of the landfill and stands 4 in front of it, so its rear is
        // towards the place where the load has to fall.
        Bring(truck, dump.Position + dump.Forward * 4, dump.EulerAngles.Y);
        Run(0.1f);
        // T tips the box. The pay comes only while the load falls out, hence the wait of up to ten
        // seconds.
        Press(Key.T);
        RunUntil(() => Purse.score > before, 10, "the pay");
        Assert.Equal(500, Purse.score - before);
        Assert.Empty(Log.Errors);
    }

    /// <summary>From behind he would see only his roof.</summary>
    [Fact]
    public void The_picture_shows_what_the_fork_does()
    {
        var truck = Drive("garbageTruck");
        var body = truck.Find<GarbageTruckManager>()!;
        RunUntil(() => Missions.Target is not null, 6, "the first dumpster");
        Press(Key.C);
        var dumpster = Marked();
        Bring(truck, dumpster.Transform.Position - dumpster.Transform.Right * 4.9f, dumpster.Transform.EulerAngles.Y + 90);
        RunUntil(() => body.CanLift, 2, "a dumpster at the fork");
        Run(2);
        var eye = Camera.Main!.Transform.Position;
        var top = dumpster.Transform.Position + Vector3.UnitY * 1.5f;
        // The view is good if nothing on the impact layer crosses the line to a point 1.5 above
        // the dumpster's origin, or if IsOpenBefore accepts that point all the same.
        Assert.True(!PhysicsQuery.Line(eye, top, out var before, 1 << Layers.Impact) || RidersViewTests.IsOpenBefore(top),
            $"{before.Collider} hides it.");
        Press(Key.R);
        Run(2);
        // While the fork lifts, the camera looks across the truck: its heading differs from the
        // truck's by 65 to 90 degrees.
        Assert.InRange(Aside(), 65, 90);
        // A house beside him leaves the picture as it is.
        var distance = Distance();
        // The box stands on the line from truck to camera, 60 per cent of the way out, so it would
        // block the view or push the camera closer.
        World.Place(new SceneObject("House") { Layer = Layers.Climbable,
            Transform = { LocalPosition = Vector3.Lerp(truck.Transform.Position, Camera.Main!.Transform.Position, 0.6f) },
            Components = { new BoxCollider { size = new(2, 30, 2) } } });
        Run(1);
        // The third argument is a tolerance: the distance may change by up to 5, while Cut being
        // set shows that the camera dealt with the house in another way.
        Assert.Equal(distance, Distance(), 5f);
        Assert.NotNull(Camera.Main.Cut);
        RunUntil(() => body.AllCapacity == 1, 11.5f, "an empty dumpster");
        Press(Key.X);
        Hands.Hold(Key.W);
        // Driving off brings the view back behind the truck, within 20 degrees of its heading.
        Run(4);
        Assert.InRange(Aside(), -20, 20);

        // The signed difference of the two headings, taken the short way round, so it does not
        // jump where the angles pass 360.
        float Aside() => Maths.DeltaAngle(truck.Transform.EulerAngles.Y, Camera.Main!.Transform.EulerAngles.Y);

        float Distance() => Vector3.Distance(truck.Transform.Position, Camera.Main!.Transform.Position);
    }

    /// <summary>On its way into a house it would show nothing but walls.</summary>
    [Theory]
    [InlineData(90)]
    [InlineData(-90)]
    public void The_picture_of_the_fork_is_taken_from_the_side_of_the_street(float side)
    {
        var truck = Drive("garbageTruck");
        RunUntil(() => Missions.Target is not null, 6, "the first dumpster");
        Press(Key.C);
        var dumpster = Marked().Transform;
        var yaw = dumpster.EulerAngles.Y + side;
        // Steps back 4.9 along the truck's own heading, so that it faces the dumpster from either
        // side. With side = 90 this is the same place as in the other tests, and with -90 the
        // opposite one.
        Bring(truck, dumpster.Position - Vector3.Transform(Vector3.UnitZ, Maths.Euler(0, yaw)) * 4.9f, yaw);
        RunUntil(() => truck.Find<GarbageTruckManager>()!.CanLift, 3, "a dumpster at the fork");
        Run(2);
        Press(Key.X);
        // Checked every tenth of a second, because the camera could pass through a house on its
        // way and still end at a good place.
        for (var seconds = 0f; seconds < 2; seconds += 0.1f)
        {
            Run(0.1f);
            Assert.False(PhysicsQuery.Line(truck.Transform.Position + Vector3.UnitY * 2, Camera.Main!.Transform.Position, out _,
                1 << Layers.Climbable, Triggers.Ignore), $"A house hides him after {seconds} seconds.");
        }
        // The sign is dropped because the street may lie to the truck's left or right. Only the
        // size of the angle is fixed.
        Assert.InRange(MathF.Abs(Maths.DeltaAngle(yaw, Camera.Main!.Transform.EulerAngles.Y)), 65, 90);
    }

    /// <summary>He needs the street ahead.</summary>
    [Fact]
    public void The_picture_looks_down_only_while_the_dumpster_before_the_fork_is_wanted()
    {
        const float steep = 30;
        var truck = Drive("garbageTruck");
        RunUntil(() => Missions.Target is not null, 6, "the first dumpster");
        var dumpster = Marked().Transform;
        StandBefore(9);
        RunUntil(() => Pitch() > steep, 3, "a view from above");
        // A negative distance puts the truck on the far side with the same heading, so the
        // dumpster is behind it and the view has to flatten.
        StandBefore(-9);
        RunUntil(() => Pitch() < steep, 3, "the street behind the dumpster");

        // With a full load the same spot before the same dumpster must no longer tilt the view:
        // the pitch stays below the 30 that it exceeded at first.
        SendToLandfill(truck.Find<GarbageTruckManager>()!);
        StandBefore(9);
        Run(3);
        Assert.InRange(Pitch(), 12, steep);

        void StandBefore(float metres) => Bring(truck, dumpster.Position - dumpster.Right * metres, dumpster.EulerAngles.Y + 90);

        // Taken as a signed difference from 0, so that a camera looking slightly up gives, say,
        // -10 and not 350, which would count as steep.
        float Pitch() => Maths.DeltaAngle(0, Camera.Main!.Transform.EulerAngles.X);
    }

    [Fact]
    public void Whoever_leaves_a_dumpster_is_no_longer_at_it_when_another_truck_has_come_there()
    {
        var (truck, other) = (Drive("garbageTruck"), Put("garbageTruck", 40));
        var dumpster = NearestTo(truck).Transform;
        // The trucks stand 6 away on opposite sides and are both felt at the dumpster before one
        // of them leaves.
        foreach (var (one, side) in ((VehicleComponents, int)[])[(truck, -1), (other, 1)])
        {
            Bring(one, dumpster.Position + dumpster.Right * (side * 6), dumpster.EulerAngles.Y + 90);
            RunUntil(() => one.Find<GarbageTruckManager>()!.InDumpsterArea, 1);
        }
        Bring(truck, dumpster.Position - dumpster.Right * 40, dumpster.EulerAngles.Y + 90);
        RunUntil(() => !truck.Find<GarbageTruckManager>()!.InDumpsterArea, 1);
        // Only the truck that left may lose the flag, although the other one was the last to
        // arrive.
        Assert.True(other.Find<GarbageTruckManager>()!.InDumpsterArea);
    }

    [Fact]
    public void Whoever_loses_a_load_on_the_way_to_the_landfill_is_sent_to_one_more_dumpster()
    {
        var body = Drive("garbageTruck").Find<GarbageTruckManager>()!;
        SendToLandfill(body);

        Press(Key.T);
        // The full box holds four, so three means that one load is lost. G follows at once, before
        // more can fall out.
        RunUntil(() => body.AllCapacity == 3, 5, "a load on the street");
        Press(Key.G);

        // The target has to go back from the landfill to a dumpster that is marked for the job.
        Assert.Equal(Marked().Transform.Position, Missions.Target?.Position);
    }

    /// <summary>He doesn't see it any more below his bonnet, or is due at the landfill.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_dumpster_that_is_empty_or_has_to_wait_does_not_hold_the_truck_that_drives_on(bool isEmpty)
    {
        var truck = Drive("garbageTruck");
        // Two ways in which a dumpster is of no use now: the truck is full and has its fork down,
        // or the dumpster itself is emptied further below.
        if (!isEmpty)
        {
            Press(Key.C);
            SendToLandfill(truck.Find<GarbageTruckManager>()!);
        }
        var dumpster = NearestTo(truck);
        Bring(truck, dumpster.Transform.Position - dumpster.Transform.Right * 5.5f, dumpster.Transform.EulerAngles.Y + 90);
        if (isEmpty)
            dumpster.Collect();
        var from = truck.Transform.Position;
        Hands.Hold(Key.W);
        // The dumpster is 5.5 ahead, so a way of more than 8 can't be done without moving it.
        RunUntil(() => Vector3.Distance(from, truck.Transform.Position) > 8, 5);
        // Shows that it was really pushed and that the truck did not simply miss it.
        Assert.True(dumpster.PhysicActivated);
    }

    /// <summary>Else it all fell out behind the place where it counts.</summary>
    [Fact]
    public void A_truck_that_still_rolls_when_its_box_is_tipped_comes_to_rest_there()
    {
        var truck = Drive("garbageTruck");
        var (body, from) = (truck.Find<Body>()!, truck.Transform.Position);
        // The truck rolls backwards at 7 when T is pressed, as it would on backing up to the
        // landfill. It has to stop within two seconds and no more than 5 from where it was.
        body.Velocity = -truck.Transform.Forward * 7;
        Press(Key.T);
        RunUntil(() => truck.Speed < 0.1f, 2);
        Assert.InRange(Vector3.Distance(from, truck.Transform.Position), 0, 5);
    }

    [Fact]
    public void An_empty_dumpster_that_got_onto_the_fork_under_the_raised_box_is_set_down_with_it()
    {
        var truck = Drive("garbageTruck");
        var body = truck.Find<GarbageTruckManager>()!;
        Press(Key.C);
        RunUntil(() => body.PitchforkIsDown, 3, "the fork on the street");
        var dumpster = NearestTo(truck);
        Bring(truck, dumpster.Transform.Position - dumpster.Transform.Right * 4.9f, dumpster.Transform.EulerAngles.Y + 90);
        RunUntil(() => body.CanLift, 2, "a dumpster at the fork");
        // Emptied by hand while it stands at the fork, so there is nothing to lift it for when the
        // box goes up.
        dumpster.Collect();

        Press(Key.T);
        // Both conditions are needed: the dumpster hangs below the truck in the scene, and the box
        // is fully up. Only then does setting the box down have to release it.
        RunUntil(() => dumpster.Object.IsBelow(truck.Object) && body.CargoIsUp, 8, "a dumpster on the fork");
        Press(Key.G);
        RunUntil(() => !dumpster.Object.IsBelow(truck.Object), 5, "a dumpster of its own");
    }

    [Fact]
    public void The_landfill_feels_a_truck_each_time_it_comes()
    {
        var truck = Drive("garbageTruck");
        var body = truck.Find<GarbageTruckManager>()!;
        var dump = World.FindByTag(Tags.Dump)!.Find<LandfillController>()!;
        for (var load = 1; load <= 2; load++)
        {
            dump.ActivateEffect();
            Bring(truck, dump.Transform.Position + dump.Transform.Forward * 4, dump.Transform.EulerAngles.Y);
            RunUntil(() => body.InLandfill, 1, $"load {load} at the landfill");
            // As when a job ends: it stands there yet.
            dump.DeactivateEffect();
            // Cleared by hand while the truck still stands there, so the second round passes only
            // if the landfill notices the new arrival and sets the flag again.
            body.InLandfill = false;
            // At 30 away the truck is out of the landfill's reach, which makes the next Bring a
            // fresh arrival.
            Bring(truck, dump.Transform.Position + dump.Transform.Forward * 30, dump.Transform.EulerAngles.Y);
            Run(0.1f);
        }
    }

    /// <summary>Somebody may have torn that one off his fork.</summary>
    [Fact]
    public void The_fork_lifts_the_dumpster_at_which_it_stands_and_not_one_that_he_has_lost()
    {
        var truck = Drive("garbageTruck");
        var body = truck.Find<GarbageTruckManager>()!;
        RunUntil(() => Missions.Target is not null, 6, "the first dumpster");
        var dumpster = Marked();
        // Gives the truck the dumpster farthest from the marked one as its current container,
        // which stands for one that it has lost.
        body.SetActualContainer(World.FindAll<ContainerParameters>()
            .MaxBy(one => Vector3.Distance(one.Transform.Position, dumpster.Transform.Position)));
        Press(Key.C);
        RunUntil(() => body.PitchforkIsDown, 3, "the fork on the street");
        // The fork is down and a container is set, yet nothing may be lifted, because that
        // container is not at the fork.
        Assert.False(body.CanLift);
        Bring(truck, dumpster.Transform.Position - dumpster.Transform.Right * 7, dumpster.Transform.EulerAngles.Y + 90);
        Hands.Hold(Key.W);
        // Driving up to the marked dumpster has to replace the far one, and only then may the lift
        // begin.
        RunUntil(() => body.CanLift, 6, "a dumpster at the fork");
        Hands.Release(Key.W);
        Hands.Hold(Key.X);
        RunUntil(() => dumpster.Collected, 20, "an empty dumpster");
    }

    /// <summary>
    /// The first number turns the truck away from the straight approach in degrees, the second
    /// shifts it sideways. The cases run from a plain offset to a truck that comes at a right
    /// angle.
    /// </summary>
    [Theory]
    [InlineData(0, 1.5f)]
    [InlineData(35, 0)]
    [InlineData(-35, -1)]
    [InlineData(70, 0)]
    [InlineData(-90, 1)]
    public void Whoever_comes_up_askew_pushes_the_dumpster_into_his_fork(float slant, float aside)
    {
        var truck = Drive("garbageTruck");
        var body = truck.Find<GarbageTruckManager>()!;
        RunUntil(() => Missions.Target is not null, 6, "the first dumpster");
        var dumpster = Marked().Transform;
        Press(Key.C);
        RunUntil(() => body.PitchforkIsDown, 3, "the fork on the street");
        var yaw = dumpster.EulerAngles.Y + 90 + slant;
        // The offset is turned with the truck, so it starts 7 back along its own heading and aside
        // to its right. For slant 0, aside 1.5 and a dumpster at yaw 0, the heading is 90 and the
        // truck stands at x - 7, z - 1.5.
        Bring(truck, dumpster.Position + Vector3.Transform(new(aside, 0, -7), Maths.Euler(0, yaw)), yaw);

        Hands.Hold(Key.W);
        RunUntil(() => body.CanLift, 6, "a dumpster at the fork");
        Assert.Empty(Log.Errors);
    }

    /// <summary>It used to stop the lorry like a rock.</summary>
    [Fact]
    public void A_dumpster_that_he_runs_into_rolls_before_his_truck_for_some_metres_and_waits_for_the_fork_there()
    {
        var truck = Drive("garbageTruck");
        RunUntil(() => Missions.Target is not null, 6, "the first dumpster");
        var dumpster = Marked();
        // Kept as values from before the collision, since the dumpster moves and may turn when it
        // is hit.
        var (place, way) = (dumpster.Transform.Position, dumpster.Transform.Right);
        Bring(truck, place - way * 7, dumpster.Transform.EulerAngles.Y + 90);
        truck.Find<Body>()!.Velocity = way * 14;
        RunUntil(() => truck.Speed < 0.5f, 3, "a truck that stands");
        // The dot product counts only the way along the original direction, so rolling sideways
        // does not add to the 3 to 9 that are allowed.
        Assert.InRange(Vector3.Dot(dumpster.Transform.Position - place, way), 3, 9);
        Press(Key.C);
        // The fork only comes down and nobody drives on, so the dumpster has to have stopped
        // within its reach.
        RunUntil(() => truck.Find<GarbageTruckManager>()!.CanLift, 4, "a dumpster at the fork");
    }

    /// <summary>It may be that of the police who chase him.</summary>
    [Theory]
    [InlineData(2, true)]
    [InlineData(-2, true)]
    [InlineData(0, false)]
    public void A_car_that_he_pushes_past_his_dumpster_leaves_it_to_him_and_one_between_them_lets_him_through(float aside, bool isHis)
    {
        var truck = Drive("garbageTruck");
        RunUntil(() => Missions.Target is not null, 6, "the first dumpster");
        Press(Key.C);
        var (dumpster, told) = (Marked(), World.Find<MissionLabel>()!);
        var (place, way, yaw) = (dumpster.Transform.Position, dumpster.Transform.Right, dumpster.Transform.EulerAngles.Y + 90);
        // The text of the task is remembered, because another message takes its place for a while
        // in the last case.
        var task = told.Label;
        // The saloon stands 3.5 before the dumpster and the truck 10.5, so the truck meets the car
        // first. Shifted by 2 to either side the car slides past, while at 0 it is pushed straight
        // into the dumpster.
        Bring(Put("saloon", 40), place - way * 3.5f + dumpster.Transform.Forward * aside, yaw);
        Bring(truck, place - way * 10.5f, yaw);
        Hands.Hold(Key.W);
        if (isHis)
        {
            RunUntil(() => truck.Find<GarbageTruckManager>()!.CanLift, 8, "a dumpster at the fork");
            Run(1);
            // Checked a second later as well, so that a job which drops the dumpster with some
            // delay is noticed too.
            Assert.True(dumpster.InMission);
            return;
        }
        // With the car in between, the dumpster is given up and the target moves on. The label
        // first shows a message and then returns to the same task.
        RunUntil(() => Missions.Target?.Position != place, 8, "the next dumpster");
        Assert.Equal(LocalizationManager.GetLocalizedText(320925), told.Label);
        RunUntil(() => told.Label == task, 6, "his task again");
    }

    [Fact]
    public void A_truck_of_the_traffic_empties_a_dumpster_beside_its_lane_and_drives_on()
    {
        var (truck, dumpster) = SendTruck();

        var hardestBrake = 0f;
        var speed = truck.Speed;
        // The condition doubles as a probe: at each check it compares the speed with that of the
        // check before and keeps the greatest loss. A drop from 8 to 7.4 and then to 7.1 would
        // leave 0.6, and more than 1 counts as a jolt.
        RunUntil(() =>
        {
            hardestBrake = MathF.Max(hardestBrake, speed - truck.Speed);
            speed = truck.Speed;
            return !dumpster.IsFull;
        }, 70, "an empty dumpster");
        Assert.InRange(hardestBrake, 0, 1);
        // Being back in the common mode is not enough, as the truck could still stand there, so
        // the distance is awaited as well.
        RunUntil(() => truck.FindBelow<AIVehicleModesHandler>()!.Mode == AIVehicleMode.Common, 25, "its departure");
        RunUntil(() => Vector3.Distance(truck.Transform.Position, dumpster.Transform.Position) > 30, 40, "a truck that drives on");
        Assert.Empty(Log.Errors);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_dumpster_stays_in_the_street_when_its_truck_is_stolen_or_towed_away_in_the_middle_of_a_lift(bool isStolen)
    {
        var (truck, dumpster) = SendTruck();
        var body = truck.Find<GarbageTruckManager>()!;
        // Once the dumpster hangs below the truck in the scene it shares the truck's fate. The two
        // seconds that follow bring the lift to its middle.
        RunUntil(() => dumpster.Object.IsBelow(truck.Object), 70, "a lift");
        Run(2);
        if (isStolen)
        {
            // The crew has to leave before the hero can take the wheel, and the truck changes
            // drivers with the dumpster still on its fork.
            truck.KickOffEverybody();
            Hero.Find<CarDriver>()!.RunDirectlySitting(truck);
            RunUntil(() => body.CanPitchforkDown && !dumpster.Object.IsBelow(truck.Object), 13, "a fork that is free again");
            return;
        }
        truck.Find<DestroyGameObject>()!.Remove();
        Run(0.1f);
        // The dumpster was a child of the removed truck, so it survives only if it is detached in
        // time, and it must also be active.
        Assert.True(dumpster.Exists() && dumpster.Object.ActiveInHierarchy);
        Assert.False(dumpster.CheckAI());
    }

    [Fact]
    public void A_truck_of_the_traffic_drives_on_when_somebody_knocks_its_dumpster_away()
    {
        var (truck, dumpster) = SendTruck();
        // Behind his back the next one would soon be there.
        Hero.Transform.Position = dumpster.Transform.Position + dumpster.Transform.Forward * 8;
        // Waits until the truck has turned to this dumpster, since knocking it away earlier would
        // test nothing.
        RunUntil(() => dumpster.CheckAI(), 20);

        dumpster.ActivatePhysic();

        RunUntil(() => truck.FindBelow<AIVehicleModesHandler>()!.Mode == AIVehicleMode.Common, 3);
        // The dumpster must not stay claimed after the truck has given it up.
        Assert.False(dumpster.CheckAI());
    }

    [Fact]
    public void The_refuse_round_leaves_out_a_dumpster_that_is_gone()
    {
        var truck = Drive("garbageTruck").Transform;
        // The nearest dumpster is the likeliest first target. It is switched off before any job
        // has been given, so the round has to choose another one.
        var nearest = World.FindAll<ContainerParameters>().MinBy(one => Vector3.Distance(one.Transform.Position, truck.Position))!;
        nearest.Object.Active = false;
        RunUntil(() => Missions.Target is not null, 7);
        Assert.NotEqual(nearest.Transform.Position, Missions.Target!.Value.Position);
    }

    /// <summary>One of the traffic, on its lane before a dumpster.</summary>
    static (VehicleComponents Truck, ContainerParameters Dumpster) SendTruck()
    {
        // The plan of the city only gives a position, so the dumpster is the container nearest to
        // it.
        var avenue = CityLayout.Places.First(place => place.Name == "Dumpster, Anchor Street").Position;
        var dumpster = World.FindAll<ContainerParameters>().MinBy(one => Vector3.Distance(one.Transform.Position, avenue))!;
        // Looks for a lane within 20 of the dumpster that runs along its right, the direction in
        // which a truck has to pass it.
        var (segment, lane) = NearestLane.Find(dumpster.Transform.Position, 20, dumpster.Transform.Right)!.Value;
        // Starts 30 before the dumpster, moved onto the lane itself, so the truck has room to
        // notice it and to brake gently.
        var start = lane.GetClosestPosition(dumpster.Transform.Position - dumpster.Transform.Right * 30).Position;
        var truck = Resources.Load<SceneObject>("Vehicles/garbageTruck")!.Instantiate(start + Vector3.UnitY * 0.05f,
            Maths.LookRotation(dumpster.Transform.Right)).Find<VehicleComponents>()!;
        // The seeker is tied to its lane before the crew gets in, so that the truck knows its way
        // when it begins to drive. It may still be inactive at this point, hence the wider search.
        truck.FindBelow<RoadSeeker>(includeInactive: true)!.Connect(segment, lane);
        Crew(truck, EnemyType.Civil);
        return (truck, dumpster);
    }

    /// <summary>With a full load.</summary>
    static void SendToLandfill(GarbageTruckManager truck)
    {
        // A job has to be running before the load is set, because it is the job that moves the
        // target to the landfill.
        RunUntil(() => Missions.Target is not null, 6, "the first dumpster");
        truck.AllCapacity = truck.MaxContainerCapacity;
        RunUntil(() => Missions.Target?.Position == World.FindByTag(Tags.Dump)!.Transform.Position, 1, "the way to the landfill");
    }

    /// <summary>
    /// Goes by distance alone, so unlike Marked it needs no running job.
    /// </summary>
    static ContainerParameters NearestTo(VehicleComponents truck) =>
        World.FindAll<ContainerParameters>().MinBy(one => Vector3.Distance(one.Transform.Position, truck.Transform.Position))!;

    static ContainerParameters Marked()
    {
        // Filled from inside the condition, so the dumpster that ended the wait is the one
        // returned and no second search is needed.
        ContainerParameters? marked = null;
        RunUntil(() => (marked = World.FindAll<ContainerParameters>().FirstOrDefault(static dumpster => dumpster.InMission)).Exists(), 1);
        return marked!;
    }
}
