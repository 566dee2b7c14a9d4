/*
 * Plays the hero against walls built from blocks and checks when he takes hold, how he moves there
 * and what makes him let go. Most tests follow one path: build the wall, place the hero with Meet,
 * hold W until ClimbController runs or he has gained height, then change one thing and see which
 * controller is running. Held keys stay down until released, and several tests rest on the
 * difference between pushing on and pushing anew. Block takes the middle of the wall's foot, so a
 * block at Z 8 with a depth of 10 has its face at Z 3.
 */
using EasyButton = App.GUI.InputHandling.EasyButton;

namespace Game.Tests.Player;

public sealed class ClimbingTests : HeroTest
{
    /// <summary>
    /// The cases are a high wall, one barely taller than he is, and a high one with a parapet 0.9
    /// tall and 0.3 deep along its front edge, which he has to get over as well.
    /// </summary>
    [Theory]
    [InlineData(6, 0)]
    [InlineData(2.2f, 0)]
    [InlineData(6, 0.9f)]
    public void He_climbs_a_wall_and_stands_up_on_the_roof(float height, float parapet)
    {
        Block(new(0, 0, 8), new(20, height, 10), Layers.Climbable);
        if (parapet > 0)
            Block(new(0, height, 3.15f), new(20, parapet, 0.3f), Layers.Climbable);
        var hero = Meet();
        var (legs, climb) = (Of<CharacterControl>(hero), Of<ClimbController>(hero));
        Hands.Hold(Key.W);
        RunUntil(climb.Running);
        var (highest, edge) = (0f, 0f);
        RunUntil(() =>
        {
            // This keeps the first moment at which climbing has ended, with 0 standing for not
            // yet. It is the height from his feet to the top edge: with a roof at 6 and a parapet
            // of 0.9, the range asserted below puts his feet between 5.35 and 5.65.
            if (!climb.Running() && edge == 0)
                edge = height + parapet - hero.Transform.Position.Y;
            highest = MathF.Max(highest, hero.Transform.Position.Y);
            // The height is part of the condition because he also stands on the ground before the
            // climb.
            return legs.Grounded && !climb.Running() && hero.Transform.Position.Y > height - 0.1f;
        }, 15);
        // His hands find it before his chin.
        Assert.InRange(edge, 1.25f, 1.55f);
        // The upper bound keeps him from being flung up over the edge: at most 7.4 for the roof at
        // 6 with its parapet.
        Assert.InRange(highest, height - 0.1f, height + parapet + 0.5f);
        Hands.Release(Key.W);
        Run(1);
        Assert.Equal(height, hero.Transform.Position.Y, 0.1f);
        Assert.Equal(1, hero.Transform.Up.Y, 0.01f);
        Assert.True(hero.Transform.Position.Z > 3);
    }

    /// <summary>
    /// The wall faces him squarely at a yaw of 0. At 50 degrees off it he must slide along for two
    /// seconds, at 40 he must take hold within one, so the limit lies between these two. The wall
    /// is 200 wide so that he does not run past its end meanwhile.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_runs_or_flies_along_a_wall_only_brushes_it_until_he_turns_to_it(bool flies)
    {
        Block(new(0, 0, 8), new(200, 60, 10), Layers.Climbable);
        var hero = Meet();
        Run(0.2f);
        if (flies)
            Press(Key.F);
        Eye.Transform.Rotation = Maths.Euler(0, 50);
        Hands.Hold(Key.W);
        Run(2);
        Assert.False(Of<ClimbController>(hero).Running());
        Eye.Transform.Rotation = Maths.Euler(0, 40);
        RunUntil(Of<ClimbController>(hero).Running, 1);
    }

    /// <summary>
    /// W is held from before the crash until long after it. That old push must not start a climb
    /// during the six seconds that follow; only releasing the key and holding it again may do so.
    /// </summary>
    [Fact]
    public void Whoever_was_thrown_off_at_a_wall_climbs_it_only_when_he_pushes_anew()
    {
        Block(new(0, 0, 35), new(60, 60, 10), Layers.Climbable);
        var hero = Meet();
        var (climb, bike) = (Of<ClimbController>(hero),
            Resources.Load<SceneObject>("Vehicles/motorbike")!.Instantiate(new(1, 0.1f, 0), Quaternion.Identity));
        Run(0.3f);
        Of<BikeDriver>(hero).RunDirectlySitting(bike.Find<VehicleComponents>()!);
        Run(0.3f);
        Hands.Hold(Key.W);
        // The speed is set directly, to send the bike at the wall face at Z 30 instead of waiting
        // for it to gather way.
        bike.Find<Body>()!.Velocity = new(0, 0, 20);
        RunUntil(() => !Of<BikeDriver>(hero).Running(), 5);
        for (var time = 0f; time < 6; time += 0.1f)
        {
            Run(0.1f);
            Assert.False(climb.Running());
        }
        Hands.Release(Key.W);
        Run(0.1f);
        Hands.Hold(Key.W);
        RunUntil(climb.Running, 5);
    }

    /// <summary>He would run on the spot, and passes neither of the two.</summary>
    [Fact]
    public void Whoever_runs_into_the_corner_between_two_walls_climbs_there()
    {
        // The faces lie at Z 3 and at X 3 and meet in a corner. A yaw of 45 degrees leads him
        // straight into it, at the same slant to both walls.
        Block(new(0, 0, 8), new(20, 60, 10), Layers.Climbable);
        Block(new(8, 0, 0), new(10, 60, 20), Layers.Climbable);
        var hero = Meet();
        Eye.Transform.Rotation = Maths.Euler(0, 45);
        Hands.Hold(Key.W);
        RunUntil(Of<ClimbController>(hero).Running, 4);
    }

    [Theory]
    [InlineData(0.4f)]
    [InlineData(0.55f)]
    public void Whoever_climbs_onto_a_pitched_roof_walks_on_up_it(float rise)
    {
        Block(new(0, 0, 8), new(20, 6, 10), Layers.Climbable);
        // The collider is shifted so that its upper face begins right at the wall's top edge, at Y
        // 6 and Z 3, and rises from there. A rise of 0.4 is a slope of about 22 degrees, 0.55 one
        // of about 29.
        World.Place(new SceneObject("Roof")
        {
            Layer = Layers.Climbable,
            Transform = { LocalPosition = new(0, 6, 3), LocalRotation = Maths.LookRotation(new(0, rise, 1)) },
            Components = { new BoxCollider { center = new(0, -0.2f, 6), size = new(20, 0.4f, 12) } },
        });
        var hero = Meet();
        Hands.Hold(Key.W);
        RunUntil(Of<ClimbController>(hero).Running);
        // The first wait makes sure that the climb has begun; without it this one would end while
        // he is still on the ground.
        RunUntil(() => !Of<ClimbController>(hero).Running());
        Run(2);
        Assert.True(Of<CharacterControl>(hero).Grounded, "He floats up along the roof as if he fell.");
    }

    /// <summary>
    /// Going right he comes to the side at +X first, going left to that at -X, then to the back and
    /// to the front again. On each side he must face the wall to within about 8 degrees. The last
    /// flank is not awaited by itself, as he passes it on the way to the front.
    /// </summary>
    [Theory]
    [InlineData(Key.D)]
    [InlineData(Key.A)]
    public void He_climbs_all_around_a_tower(Key aside)
    {
        Block(new(0, 0, 4), new(4, 30, 4), Layers.Climbable);
        var hero = Meet();
        Hands.Hold(Key.W);
        RunUntil(() => hero.Transform.Position.Y > 6);
        Hands.Release(Key.W);
        Hands.Hold(aside);
        foreach (var side in (Vector3[])[aside == Key.D ? Vector3.UnitX : -Vector3.UnitX, Vector3.UnitZ, -Vector3.UnitZ])
            RunUntil(() => Vector3.Dot(hero.Transform.Forward, -side) > 0.99f, 4);
        Assert.True(Of<ClimbController>(hero).Running());
    }

    /// <summary>
    /// The water lies from 4 to 4.2 above the roof at 4, so he begins with his feet in it. He walks
    /// off the front edge, lands beyond Z 0 and turns round. Getting above 3 then shows that the
    /// water has left no state behind that bars him from climbing.
    /// </summary>
    [Fact]
    public void Whoever_has_waded_through_the_pool_on_a_roof_climbs_the_wall_below_it()
    {
        Block(new(0, 0, 8), new(20, 4, 10), Layers.Climbable);
        World.Place(new SceneObject("Pool")
        {
            Tag = Tags.Water, Layer = Layers.Water,
            Components = { new BoxCollider { isTrigger = true, center = new(0, 4.1f, 8), size = new(10, 0.2f, 8) }, new Water() },
        });
        var hero = Meet(new(0, 4.02f, 8));
        Eye.Transform.Rotation = Maths.Euler(0, 180);
        Hands.Hold(Key.W);
        RunUntil(() => hero.Transform.Position.Z < 0 && Of<CharacterControl>(hero).Grounded);
        Eye.Transform.Rotation = Quaternion.Identity;
        RunUntil(() => hero.Transform.Position.Y > 3, 10);
    }

    [Fact]
    public void A_jump_takes_him_clear_of_the_wall()
    {
        Block(new(0, 0, 8), new(20, 30, 10), Layers.Climbable);
        var hero = Meet();
        Hands.Hold(Key.W);
        RunUntil(() => hero.Transform.Position.Y > 6);
        Hands.Release(Key.W);
        Press(Key.Space);
        Run(0.5f);
        Assert.False(Of<ClimbController>(hero).Running());
        // With the face at Z 3, this leaves him at least 1.5 away from the wall, but no more than
        // 5.
        Assert.InRange(hero.Transform.Position.Z, -2, 1.5f);
    }

    [Fact]
    public void He_takes_off_from_a_wall_that_he_is_climbing_and_takes_hold_of_it_again_when_asked_anew()
    {
        Block(new(0, 0, 8), new(20, 30, 10), Layers.Climbable);
        var hero = Meet();
        Hands.Hold(Key.W);
        RunUntil(() => hero.Transform.Position.Y > 6);
        // W stays held during the take-off, so he flies although he still pushes against the wall.
        // Only the release further down makes the next push a new one.
        Press(Key.F);
        Run(1);
        Assert.Equal(CharacterMode.Fly, Of<CharacterModesHandler>(hero).GetRunningMode());

        Hands.Release(Key.W);
        Of<AdvancedFightController>(hero).Run();
        Run(0.1f);
        Hands.Hold(Key.W);
        RunUntil(Of<ClimbController>(hero).Running, 3);
    }

    /// <summary>
    /// Each press asks for something that cannot be had, and he must not let go for it. From a
    /// height of 12, a pitch of 30 degrees downwards meets the sea's surface at Y 1 about 19 behind
    /// him, inside the trigger, which begins at Z -10. The strength to fly is used up in all three
    /// cases.
    /// </summary>
    [Theory]
    [InlineData(Key.Q, -60)]
    [InlineData(Key.Q, 30)]
    [InlineData(Key.F, -60)]
    public void Whoever_aims_his_rope_at_the_sky_or_the_sea_or_has_no_strength_to_fly_stays_on_the_wall(Key key, float pitch)
    {
        Block(new(0, 0, 8), new(20, 30, 10), Layers.Climbable);
        World.Place(new SceneObject("Sea")
        {
            Tag = Tags.WaterSplash, Layer = Layers.Water,
            Components = { new BoxCollider { isTrigger = true, center = new(0, 0.5f, -60), size = new(200, 1, 100) } },
        });
        var hero = Meet();
        Hands.Hold(Key.W);
        RunUntil(() => hero.Transform.Position.Y > 6);
        Hands.Release(Key.W);
        Eye.Transform.SetPose(new(0, 12, 0), Maths.Euler(pitch, 180));
        Of<EnergyScript>(hero).ConsumeFlyEnergy(18, underwater: false);
        Run(0.1f);
        Press(key);
        Run(0.5f);
        Assert.True(Of<ClimbController>(hero).Running());
    }

    [Fact]
    public void Whoever_wants_to_strike_lets_go_of_the_wall()
    {
        Block(new(0, 0, 8), new(20, 30, 10), Layers.Climbable);
        var hero = Meet();
        Hands.Hold(Key.W);
        RunUntil(() => hero.Transform.Position.Y > 2);
        Hands.Release(Key.W);
        // On a wall there is no sign for it on the screen.
        World.FindAll<EasyButton>().Single(static button => button.axisName == "Attack").Object.Active = false;
        Input.CursorCaptured = true;
        Press(Key.MouseLeft);
        // Nothing is run between the press and this check, so he must have let go by the time
        // Press returns.
        Assert.False(Of<ClimbController>(hero).Running());
        RunUntil(() => Of<CharacterControl>(hero).Grounded);
    }

    /// <summary>
    /// He starts upside down in the air, and Turning changes his rotation during the whole flip.
    /// The flip must be over within 0.8 seconds and leave him upright all the same.
    /// </summary>
    [Fact]
    public void A_flip_off_the_wall_ends_on_his_feet_even_when_he_turns_meanwhile()
    {
        var hero = Meet(new(0, 3, 0));
        var rotator = Of<CharacterRotator>(hero);
        hero.Transform.Rotation = Maths.Euler(180, 0);
        hero.Components.Add(new Turning());
        rotator.Flip(hero.Transform);
        Run(0.8f);
        Assert.False(rotator.FixingRotation);
        Assert.Equal(1, hero.Transform.Up.Y, 0.01f);
    }

    /// <summary>
    /// Multiplying from the left turns him by 6 degrees about the world's upright axis. This leaves
    /// his tilt as it is, so righting him remains the work of the flip alone.
    /// </summary>
    sealed class Turning : Component
    {
        protected override void OnPhysicsStep() => Transform.Rotation = Maths.Euler(0, 6) * Transform.Rotation;
    }

    /// <summary>
    /// The trigger reaches 10 to every side and so encloses the wall face at Z 2. The wall itself
    /// is on the climbable layer; what forbids climbing is the tag of the place around it.
    /// </summary>
    [Fact]
    public void Whoever_flies_against_a_wall_that_nobody_climbs_stays_in_the_air()
    {
        World.Place(new SceneObject("Threshold")
        {
            Tag = Tags.NotClimb, Layer = Layers.IgnoreRaycast,
            Components = { new BoxCollider { size = new(20, 20, 20), isTrigger = true } },
        });
        Block(new(0, 0, 4), new(20, 30, 4), Layers.Climbable);
        var hero = Meet();
        Run(0.2f);
        Press(Key.F);
        Hands.Hold(Key.W);
        // Waiting for the touch matters: while he is still on his way to the wall, flying on would
        // prove nothing.
        RunUntil(Of<ClimbController>(hero).HittingWall);
        Run(0.3f);
        Assert.True(Of<FlyController>(hero).Running());
    }

    /// <summary>
    /// The place reaches only 1.5 to each side, and the throw at 12 along Z carries him out of it
    /// as a ragdoll. Runnable is checked before and after, so the test shows both that the ban
    /// holds inside and that it ends.
    /// </summary>
    [Fact]
    public void Whoever_tumbles_out_of_a_place_without_climbing_climbs_again()
    {
        World.Place(new SceneObject("Threshold")
        {
            Tag = Tags.NotClimb, Layer = Layers.IgnoreRaycast,
            Components = { new BoxCollider { size = new(3, 3, 3), isTrigger = true } },
        });
        var hero = Meet();
        var climb = Of<ClimbController>(hero);
        Run(0.2f);
        Assert.False(climb.Runnable());

        Of<RagdollHelper>(hero).Ragdolled = true;
        Run(0.2f);
        Of<RagdollHelper>(hero).SetRagdollVelocity(new(0, 3, 12));
        RunUntil(() => !Of<RagdollHelper>(hero).Ragdolled);

        Assert.True(climb.Runnable());
    }

    [Theory]
    [InlineData("Hero")]
    [InlineData("Wrestler")]
    [InlineData("Heron")]
    public void Whoever_climbs_or_hangs_on_a_wall_has_his_knees_and_boots_before_it(string who)
    {
        const float wall = 3;
        Block(new(0, 0, wall + 5), new(20, 30, 10), Layers.Climbable);
        var hero = Meet(who: who);
        var body = Of<Animator>(hero);
        Hands.Hold(Key.W);
        RunUntil(() => hero.Transform.Position.Y > 3);
        for (var frame = 0; frame < 80; frame++)
        {
            // The first 40 frames show him climbing, the other 40 hanging still.
            if (frame == 40)
                Hands.Release(Key.W);
            Run(Picture);
            // Joints lie inside the limbs, so each has to keep the thickness of what surrounds it
            // from the wall: 0.04 at the knees and 0.02 at the toes.
            foreach (var (joint, thick) in (ReadOnlySpan<(HumanBone, float)>)
            [
                (HumanBone.LeftLowerLeg, 0.04f), (HumanBone.RightLowerLeg, 0.04f), (HumanBone.LeftToes, 0.02f), (HumanBone.RightToes, 0.02f)
            ])
                Assert.True(body.GetBone(joint)!.Position.Z < wall - thick, $"{joint}: {body.GetBone(joint)!.Position.Z - wall}");
        }
    }

    [Fact]
    public void Whoever_is_too_tired_to_climb_flies_on_before_the_wall()
    {
        Block(new(0, 0, 12), new(20, 60, 10), Layers.Climbable);
        var hero = MeetInFlight();
        Tire(hero, 0.12f);
        Hands.Hold(Key.W);
        // The wall face is at Z 7, so beyond 6 he is close before it. The time that follows gives
        // him the chance to take hold, which he must not use.
        RunUntil(() => hero.Transform.Position.Z > 6, 5);
        Run(0.3f);
        Assert.True(Of<FlyController>(hero).Running());
    }

    [Fact]
    public void Whoever_is_too_tired_to_climb_swims_on_before_the_quay_until_he_has_rested()
    {
        const float surface = 60;
        // The water reaches from 40 to 60 and the quay from 40 to 80, so there is a wall to climb
        // above the surface as well as below it.
        World.Place(new SceneObject("Sea")
        {
            Tag = Tags.Water, Layer = Layers.Water,
            Components = { new BoxCollider { isTrigger = true, center = new(0, surface - 10, 0), size = new(50, 20, 50) }, new Water() },
        });
        Block(new(0, surface - 20, 8), new(20, 40, 10), Layers.Climbable);
        var hero = Meet(new(0, surface - 1.6f, 1));
        Run(3);
        Tire(hero, 0.02f);
        Hands.Hold(Key.W);
        var (strength, swim) = (Of<EnergyScript>(hero), Of<SwimController>(hero));
        // The wait also ends if he stops swimming too early; the assertion after it then reports
        // the strength at which that happened.
        RunUntil(() => strength.GetCurrentEnergy() > 0.14f || !swim.Running(), 20);
        Assert.True(swim.Running(), $"With {strength.GetCurrentEnergy():0.000} he lets go.");
        RunUntil(Of<ClimbController>(hero).Running, 5);
    }

    /// <summary>
    /// The first press falls while time almost stands still, the second right after it runs again,
    /// and neither may cost him his hold. After 0.6 seconds the same key does make him let go,
    /// which proves that the press works at all.
    /// </summary>
    [Theory]
    [InlineData(Key.Space)]
    [InlineData(Key.MouseLeft)]
    public void One_press_too_many_on_a_screen_throws_nobody_off_his_wall(Key key)
    {
        Block(new(0, 0, 8), new(20, 30, 10), Layers.Climbable);
        var climb = Of<ClimbController>(Meet());
        Hands.Hold(Key.W);
        RunUntil(() => climb.Transform.Position.Y > 6);
        Hands.Release(Key.W);
        World.FindAll<EasyButton>().Single(static button => button.axisName == "Attack").Object.Active = false;
        Input.CursorCaptured = true;

        Time.Scale = 0.0001f;
        Press(key);
        Time.Scale = 1;
        Press(key);
        Assert.True(climb.Running());
        Run(0.6f);
        Press(key);
        Assert.False(climb.Running());
    }
}
