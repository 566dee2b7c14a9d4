/*
 * Follows an ambulance and its paramedic through the city, from the call to the drive back into
 * traffic. Emergency sets the usual scene: a civilian near the hero, a crewed ambulance, and then
 * the civilian's death, which is the call. The tests then wait for one stage after another, siren,
 * halt, getting out, kneeling, and driving on, mostly with a limit in seconds and a name for what
 * was awaited. Others place victim and ambulance by hand where streets, fences or a flower bed
 * make it hard.
 */
using App.Traffic;
using Content.City.Plan;

namespace Game.Tests.Law;

public sealed class AmbulanceTests : EmergencyTest
{
    [Fact]
    public void An_ambulance_comes_for_whoever_lies_in_the_street_and_both_go_on_afterwards()
    {
        var (victim, ambulance, medic) = Emergency();

        RunUntil(() => ambulance.ambulanceAI!.sirene!.Running, 15, "the siren");
        RunUntil(() => medic.Find<PlayerAnimatorHandler>()!.Rescue, 60, "the paramedic on his knees");
        Assert.InRange(Vector3.Distance(medic.Transform.Position, victim.GetTargetBone().Position), 0, 1.2f);
        // Both times below count from here: the victim breathes after 2.5 s, and the paramedic
        // rises after 5 s.
        var knelt = Time.Now;
        RunUntil(() => !victim.Dead(), 5, "the first breath");
        Assert.Equal(2.5f, Time.Now - knelt, 0.1f);
        Assert.Equal(0.5f, victim.GetCurrentHealth(), 0.01f);
        RunUntil(() => !medic.Find<PlayerAnimatorHandler>()!.Rescue, 5, "the paramedic on his feet");
        Assert.Equal(5, Time.Now - knelt, 0.1f);
        RunUntil(() => !victim.Find<RagdollHelper>()!.Ragdolled && victim.FindBelow<FreeWalkAIModule>()!.Enabled, 15);
        // Somebody with an errand may stand before it, whom it has to get around.
        RunUntil(() => ambulance.Driver == medic.Transform && ambulance.Find<Body>()!.Velocity.Length() > 3, 70);
        Assert.False(ambulance.ambulanceAI!.sirene!.Running);
        Assert.Empty(Log.Errors);
    }

    /// <summary>A house stands between the street and whoever lies there.</summary>
    [Theory]
    [InlineData(585, 877.5f, 558.5f, 900.2f)]
    [InlineData(257.5f, 936.7f, 274.5f, 960.5f)]
    public void Round_a_corner_it_stops_as_near_as_its_lanes_lead(float x, float z, float atX, float atZ)
    {
        Hero.Transform.Position = new(atX, 0.3f, atZ + 3);
        var victim = World.Find<HumanSpawner>()!.Spawn(EnemyType.Civil, new(atX, 0.15f, atZ), isWalking: false, force: true)!;
        // The point has to lie within 5 m of a lane, as the ambulance starts there, facing the way
        // the lane leads.
        var (segment, lane) = NearestLane.Find(new(x, 0, z), 5)!.Value;
        var ambulance = Resources.Load<SceneObject>("Vehicles/ambulance")!.Instantiate(
            new Vector3(x, 0.05f, z), Maths.LookRotation(lane.GetHeading(segment))).Find<VehicleComponents>()!;
        ambulance.FindBelow<RoadSeeker>(includeInactive: true)!.Connect(segment, lane);
        Crew(ambulance, EnemyType.Rescuer);
        Run(0.3f);
        victim.Find<Health>()!.Kill(DamageTypes.Shot, null);

        RunUntil(() => !ambulance.Driver.Exists(), 60, "a paramedic who gets out");
        Assert.InRange(Vector3.Distance(ambulance.Transform.Position, victim.Transform.Position), 0, 40);
    }

    [Fact]
    public void It_doesnt_race_about_for_somebody_whom_no_street_leads_to()
    {
        const float far = 50;
        // Picks a block whose centre is more than 50 m from any lane but less than 100 m, and
        // where one can walk. So the victim has ground to stand on, the ambulance gets a lane to
        // start from, and yet no street leads close.
        var place = CityLayout.Blocks.Select(static block => block.Ground.Center)
            .First(static center => NearestLane.Find(center, far) is null && NearestLane.Find(center, far * 2) is not null
                && NavigationMesh.SamplePosition(center, 3, out _));
        Hero.Transform.Position = place + new Vector3(3, 0.3f, 0);
        var victim = World.Find<HumanSpawner>()!.Spawn(EnemyType.Civil, place, isWalking: false, force: true)!.Find<Health>()!;
        var (segment, lane) = NearestLane.Find(place, far * 2)!.Value;
        var ambulance = Resources.Load<SceneObject>("Vehicles/ambulance")!
            .Instantiate(lane.GetClosestPosition(place).Position + Vector3.UnitY * 0.05f, Maths.LookRotation(lane.GetHeading(segment)))
            .Find<VehicleComponents>()!;
        ambulance.FindBelow<RoadSeeker>(includeInactive: true)!.Connect(segment, lane);
        Crew(ambulance, EnemyType.Rescuer);
        Run(0.5f);
        victim.Kill(DamageTypes.Punch, null);

        // The siren is looked at once a second for 25 s, since a single look at the end could miss
        // a drive that was begun and given up.
        for (var second = 0; second < 25; second++)
        {
            Run(1);
            Assert.False(ambulance.ambulanceAI!.sirene!.Running);
        }
    }

    [Fact]
    public void A_paramedic_gets_out_as_soon_as_nobody_is_at_his_door_any_more()
    {
        var (victim, ambulance, medic) = Emergency();
        // A target as well as a low speed: an ambulance that merely waits in traffic hasn't
        // arrived.
        RunUntil(() => ambulance.ambulanceAI!.DeathTarget.IsValid && ambulance.Speed < 0.5f, 60, "the ambulance's halt");
        // The hero holds the door for 8 s, and the paramedic has to stay in his seat for as long.
        ambulance.doorReservator!.Reserve(Hero.Transform);
        Run(8);
        Assert.Equal(medic.Transform, ambulance.Driver);

        ambulance.doorReservator.ReleaseReservation(Hero.Transform);
        RunUntil(() => medic.Find<PlayerAnimatorHandler>()!.Rescue, 30, "the paramedic on his knees");
    }

    [Fact]
    public void A_paramedic_whose_door_is_at_a_fence_gets_out_and_in_again_from_the_other_side()
    {
        var (_, ambulance, medic) = Emergency();
        // It must have driven first, or the wait for its halt would end at once, before it has
        // left.
        RunUntil(() => ambulance.Speed > 2, 30);
        RunUntil(() => ambulance.Speed < 0.05f);
        // A fence 1.2 m high and 12 m long, set along the ambulance 1.1 m to its left. It goes up
        // only after the halt, so that it stands at the door wherever that is.
        World.Place(new SceneObject("Fence")
        {
            Layer = Layers.Climbable, Components = { new BoxCollider { size = new(0.1f, 1.2f, 12) } },
        }).Transform.SetPose(ambulance.Transform.TransformPoint(new(-1.1f, 0.6f, 0)), ambulance.Transform.Rotation);

        RunUntil(() => !ambulance.Driver.Exists(), 15);
        // In the ambulance's own space the fence is at x = -1.1, so more than 1 means that he got
        // out on the right.
        Assert.True(ambulance.Transform.InverseTransformPoint(medic.Transform.Position).X > 1);
        RunUntil(() => ambulance.Driver == medic.Transform, 60);
    }

    [Fact]
    public void An_ambulance_that_stands_in_a_flower_bed_finds_its_lane_again()
    {
        var ambulance = Put("ambulance", 5);
        Crew(ambulance, EnemyType.Rescuer);
        Run(1);
        // Before the pillar of the park's gate, where nobody waits for the hero at the moment.
        World.FindByName("Nora")!.Active = false;
        ambulance.Transform.SetPose(Hero.Transform.Position + new Vector3(7, 0.1f, -2.5f), Maths.Euler(0, 229));
        var seeker = ambulance.FindBelow<RoadSeeker>(includeInactive: true)!;
        // The ambulance was moved by hand, so its seeker has to look for a lane from the new
        // place.
        seeker.Reconnect();

        // Both at once: less than 1 m beside the lane and faster than 5, so crossing it slowly
        // doesn't count.
        RunUntil(() => MathF.Abs(seeker.GetSegmentRemainDistance().X) < 1 && ambulance.Speed > 5, 60, "the ambulance on its lane");
        Assert.Empty(Log.Errors);
    }

    (Health Victim, VehicleComponents Ambulance, SceneObject Medic) Emergency()
    {
        var victim = World.Find<HumanSpawner>()!.Spawn(EnemyType.Civil, Hero.Transform.Position + new Vector3(2, 0, -4), isWalking: true,
            force: true)!
            .Find<Health>()!;
        var ambulance = Put("ambulance", 5);
        var medic = Crew(ambulance, EnemyType.Rescuer);
        Run(1);
        // The death comes after a second in which everybody has settled; the tests count on the
        // ambulance being crewed by then.
        victim.Kill(DamageTypes.Punch, null);
        return (victim, ambulance, medic);
    }
}
