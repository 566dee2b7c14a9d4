/*
 * Checks how bodies move, sleep, wake and take forces, and how they answer to writes on their
 * transforms. Floor, Ball and Place come from PhysicsScene and put objects into the current world;
 * world.Frames and world.Seconds then run the simulation in frames of 0.02 s. Expected values
 * follow from that length, so a speed of 3 gives 0.06 a frame. Several tests read a value before
 * running a frame, to tell what takes effect at once from what waits for the next step.
 */
using static Engine.Tests.Physics.PhysicsScene;

namespace Engine.Tests.Physics;

public sealed class BodyTests : IDisposable
{
    readonly TestWorld world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_ball_falls_lies_still_and_falls_on_when_the_floor_goes()
    {
        var floor = Floor();
        var ball = Ball(new(0, 3, 0));

        // Four seconds are enough to land and fall asleep. A sleeping body is not simulated, so
        // taking the floor away has to wake it, or it would hang at 0.5.
        world.Seconds(4);
        Assert.Equal(0.5f, ball.Transform.Position.Y, 0.02f);
        Assert.True(ball.Find<Body>()!.IsSleeping);

        floor.Active = false;
        world.Seconds(1);
        Assert.True(ball.Transform.Position.Y < -2);
    }

    [Fact]
    public void What_has_hung_still_in_the_air_falls_as_soon_as_it_has_weight()
    {
        var ball = Ball(new(0, 3, 0));
        var body = ball.Find<Body>()!;
        body.useGravity = false;
        world.Seconds(4);
        Assert.True(body.IsSleeping);

        // Nothing touches the sleeping ball, so the change of the switch itself has to wake it.
        body.useGravity = true;
        world.Seconds(0.5f);
        Assert.True(ball.Transform.Position.Y < 2);
    }

    [Fact]
    public void Who_is_off_feels_no_push_later()
    {
        var ball = Ball(default);
        var body = ball.Find<Body>()!;
        body.useGravity = false;
        world.Frames(2);

        ball.Active = false;
        // A push on an inactive body is dropped and not kept for later: after switching on again,
        // both velocities are still exactly zero.
        body.AddForceAt(new(0, 100, 0), new(1, 0, 0), ForceMode.Impulse);
        ball.Active = true;
        world.Frames(2);

        Assert.Equal(default, body.Velocity);
        Assert.Equal(default, body.AngularVelocity);
    }

    [Fact]
    public void Writing_the_transform_moves_a_live_body_at_once_and_keeps_its_velocity()
    {
        var ball = Ball(default);
        var body = ball.Find<Body>()!;
        body.useGravity = false;
        body.Velocity = new(3, 0, 0);
        world.Frames(1);

        ball.Transform.Position = new(0, 100, 0);

        // No frame has run since the write, yet the line already finds the ball's top at 100 +
        // 0.5. The step after it moves the ball by 3 * 0.02 = 0.06 from the new place.
        Assert.True(PhysicsQuery.Line(new(0, 110, 0), new(0, 90, 0), out var hit));
        Assert.Equal(100.5f, hit.Point.Y, 0.001f);
        Assert.Equal(new Vector3(3, 0, 0), body.Velocity);
        world.Frames(1);
        Assert.Equal(0.06f, ball.Transform.Position.X, 0.001f);
        Assert.Equal(100, ball.Transform.Position.Y, 0.001f);
    }

    [Fact]
    public void Kinematic_bodies_follow_their_parent_exactly_and_free_ones_below_a_free_one_go_their_own_way()
    {
        var car = Place("Car", default, new BoxCollider(), new Body { useGravity = false });
        var rider = Place("Rider", new(0, 1, 0), new SphereCollider(), new Body { isKinematic = true });
        var free = Place("Free", new(5, 0, 0), new SphereCollider(), new Body { useGravity = false });
        rider.SetParent(car);
        free.SetParent(car);
        car.Find<Body>()!.Velocity = new(0, 0, 10);

        world.Seconds(1);

        Assert.Equal(10, car.Transform.Position.Z, 0.1f);
        // The rider is compared exactly, since it must not lag behind the car by a step. The ray
        // then shows that its collider went along as well as its transform.
        Assert.Equal(new Vector3(0, 1, 0), rider.Transform.LocalPosition);
        Assert.True(PhysicsQuery.Ray(rider.Transform.Position + Vector3.UnitY * 5, -Vector3.UnitY, out var hit));
        Assert.Same(rider, hit.Collider.Object);
        Assert.Equal(0, free.Transform.Position.Z, 0.001f);

        // Simulated motion of the car leaves the free body alone, but a write to the car's
        // transform carries its children: from 10 to 50 is 40, and so the free body goes from 0 to
        // 40. The frame after it must not undo that.
        car.Transform.Position = new(0, 0, 50);
        Assert.Equal(40, free.Transform.Position.Z, 0.2f);
        world.Frames(1);
        Assert.Equal(40, free.Transform.Position.Z, 0.2f);
    }

    [Theory]
    [InlineData(ForceMode.Force, 0.02f / 2)]
    [InlineData(ForceMode.Impulse, 1f / 2)]
    [InlineData(ForceMode.Acceleration, 0.02f)]
    [InlineData(ForceMode.VelocityChange, 1f)]
    public void Forces_act_in_the_next_step_by_their_mode(ForceMode mode, float speed)
    {
        var sleeper = Ball(default, mass: 2);
        var body = sleeper.Find<Body>()!;
        body.useGravity = false;
        body.drag = 0;
        // Long enough to fall asleep, so the force also has to wake the body.
        world.Seconds(3);

        body.AddForce(Vector3.UnitX, mode);
        // The force only waits here; the next step turns it into speed. With mass 2, Force gives 1
        // * 0.02 / 2 = 0.01, Impulse 1 / 2, while Acceleration and VelocityChange leave the mass
        // out.
        Assert.Equal(0, body.Velocity.X);
        world.Frames(1);

        Assert.Equal(speed, body.Velocity.X, speed * 0.01f);
        // The step changes the velocity first and then moves by the new one, so the whole speed
        // counts for 0.02 s already.
        Assert.Equal(speed * 0.02f, sleeper.Transform.Position.X, speed * 0.001f);
    }

    [Fact]
    public void A_force_beside_the_centre_turns_by_the_right_hand_of_the_world()
    {
        var box = Place("Box", default, new BoxCollider(), new Body { useGravity = false, angularDrag = 0 });
        // The arm (-0.5, 0, 0) crossed with the push (0, 0, 1) gives 0.5 about Y, and 0.5 divided
        // by 1/6 is the 3 expected below.
        box.Find<Body>()!.AddForceAt(Vector3.UnitZ, new(-0.5f, 0, 0), ForceMode.Impulse);

        world.Frames(1);

        // Pushed forwards on its left side, the box turns right; a cube of 1 kg and 1 m resists with 1/6.
        Assert.Equal(3, box.Find<Body>()!.AngularVelocity.Y, 0.05f);
        Assert.True(box.Transform.Forward.X > 0);
    }

    [Fact]
    public void Frozen_axes_hold_and_the_spin_is_limited()
    {
        Floor();
        var hero = Place("Hero", new(0, 1, 0), new CapsuleCollider { height = 2 },
            new Body { frozen = FrozenAxes.Rotation | FrozenAxes.PositionX });
        var body = hero.Find<Body>()!;
        body.AngularVelocity = new(0, 300, 0);
        body.AddForce(new(5, 0, 5), ForceMode.VelocityChange);
        world.Seconds(1);
        // Rotation and X are compared without tolerance: a frozen axis must not drift at all,
        // though both spin and push were aimed at it. Z is free and shows that the push did
        // arrive.
        Assert.Equal(Quaternion.Identity, hero.Transform.Rotation);
        Assert.Equal(0, hero.Transform.Position.X);
        Assert.True(hero.Transform.Position.Z > 0.5f);

        body.frozen = FrozenAxes.None;
        body.AngularVelocity = new(0, 2999, 0);
        // The limit of 7 holds as soon as the velocity is written, before any step; the torque
        // below checks that it also holds for speed gained within one.
        Assert.Equal(7, body.AngularVelocity.Length(), 0.001f);
        body.AddTorque(new(0, 10000, 0));
        world.Frames(1);
        Assert.True(body.AngularVelocity.Length() <= 7.001f);
    }

    [Theory]
    [InlineData(20)]
    [InlineData(80)]
    [InlineData(400)]
    public void Fast_bodies_do_not_pass_through_a_thin_wall(float speed)
    {
        // At 400 a step covers 8, far more than the wall's 0.1, so a test for overlap at the ends
        // of steps would miss it. Bouncing back is allowed, hence the wide lower end of the range
        // below.
        Place("Wall", new(0, 0, 10), new BoxCollider { size = new(20, 20, 0.1f) });
        var shot = Place("Shot", default, new SphereCollider { radius = 0.1f }, new Body { useGravity = false });
        shot.Find<Body>()!.Velocity = new(0, 0, speed);

        world.Seconds(1.5f);

        Assert.InRange(shot.Transform.Position.Z, -1000, 10);
    }

    [Fact]
    public void Whatever_a_joint_tears_at_stays_above_the_ground()
    {
        Floor();
        var weight = Place("Weight", new(0, 1, 0), new Body { isKinematic = true });
        var ball = Place("Ball", new(0, 1, 0), new SphereCollider(), new Body(), new FixedJoint { connected = weight.Find<Body>() });
        world.Seconds(0.2f);

        // The joint now pulls the ball towards a point 100 below the floor. The floor has to win,
        // and the upper end of the range makes sure that the struggle does not hurl the ball
        // upwards.
        weight.Transform.Position = new(0, -100, 0);
        world.Seconds(0.5f);

        Assert.InRange(ball.Transform.Position.Y, -0.1f, 1.1f);
    }

    [Fact]
    public void Kinematic_bodies_ignore_forces_and_start_from_rest_when_set_free()
    {
        var ball = Ball(default);
        var body = ball.Find<Body>()!;
        body.Velocity = new(9, 0, 0);
        body.isKinematic = true;
        // Neither this force nor the velocity written next may move the ball or be saved up. The
        // earlier 9 is lost too, which is why X is still exactly 0 after the release.
        body.AddForce(new(1000, 0, 0));
        body.Velocity = new(5, 0, 0);
        world.Frames(5);
        Assert.Equal(default, ball.Transform.Position);

        body.isKinematic = false;
        world.Frames(5);
        Assert.Equal(0, ball.Transform.Position.X);
        Assert.True(ball.Transform.Position.Y < 0);
    }

    /// <summary>Also in the very step in which it falls asleep, about a second after it has come to rest.</summary>
    [Fact]
    public void Whatever_is_set_free_falls_at_any_moment()
    {
        // 45 to 55 frames are 0.9 to 1.1 s, a span around the moment of falling asleep. The balls
        // stand 10 apart so that they don't touch, and ten frames of falling take a ball well
        // below 99.9.
        for (var frames = 45; frames < 56; frames++)
        {
            var ball = Ball(new(frames * 10, 100, 0));
            ball.Find<Body>()!.isKinematic = true;
            world.Frames(frames);
            ball.Find<Body>()!.isKinematic = false;
            world.Frames(10);
            Assert.True(ball.Transform.Position.Y < 99.9f, $"It hangs in the air after {frames} frames.");
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_wall_on_the_move_pushes_even_who_sleeps_in_its_way(bool withBody)
    {
        Floor();
        var box = Place("Box", new(0, 0.5f, 3), new BoxCollider(), new Body());
        var wall = Place("Wall", new(0, 0.5f, 0), new BoxCollider());
        if (withBody)
            wall.Components.Add(new Body { isKinematic = true });
        world.Seconds(3);
        Assert.True(box.Find<Body>()!.IsSleeping);

        // 200 moves of 0.04 bring the wall from 0 to 8. With half a unit for the wall and half for
        // the box, the box should end near 9. Without a body the wall is a static collider, and
        // its moves must still wake the sleeper.
        for (var i = 0; i < 200; i++)
        {
            wall.Transform.Position += new Vector3(0, 0, 0.04f);
            world.Frames();
        }

        Assert.InRange(box.Transform.Position.Z, 8.7f, 9.5f);
    }

    [Fact]
    public void An_explosion_throws_up_what_is_near_and_leaves_the_rest()
    {
        var near = Ball(new(2, 0, 0));
        var far = Ball(new(12, 0, 0));
        foreach (var ball in (SceneObject[])[near, far])
        {
            ball.Find<Body>()!.useGravity = false;
            ball.Find<Body>()!.AddExplosionForce(100, default, 10, upwardModifier: 3, ForceMode.Impulse);
        }

        world.Frames(1);

        var velocity = near.Find<Body>()!.Velocity;
        // The ball lies level with the centre, so only the upward modifier can make Y the larger
        // part.
        Assert.True(velocity.Y > velocity.X && velocity.X > 0);
        // 85 fits a force that fades evenly to zero at the radius, taken at the ball's near side:
        // 100 * (1 - 1.5 / 10). The other ball, at 12, is out of reach.
        Assert.Equal(85, velocity.Length(), 2f);
        Assert.Equal(default, far.Find<Body>()!.Velocity);
    }

    [Fact]
    public void Same_script_and_seed_lead_to_the_same_places()
    {
        Assert.Equal(Play(), Play());

        static List<Vector3> Play()
        {
            // Both plays get a world of their own, which also has to start Chance from the same
            // state, or the places drawn below would differ.
            using var world = new TestWorld();
            Floor();
            var balls = Enumerable.Range(0, 40).Select(i => i % 2 == 0
                ? Ball(new(Chance.Range(-2f, 2f), 1 + i * 0.6f, Chance.Range(-2f, 2f)))
                : Place("Box", new(Chance.Range(-2f, 2f), 1 + i * 0.6f, 0), new BoxCollider(), new Body())).ToList();
            for (var step = 0; step < 1000; step++)
            {
                // Steps 50, 150 and so on to 950 kick the first ten objects one after another, so
                // that the kicks too are part of what must repeat.
                if (step % 100 == 50)
                    balls[step / 100].Find<Body>()!.AddForce(Chance.InsideSphere() * 20, ForceMode.Impulse);
                world.Frames();
            }
            return balls.ConvertAll(ball => ball.Transform.Position);
        }
    }

    [Fact]
    public void Whatever_lay_together_takes_no_new_memory_when_each_goes_its_own_way()
    {
        const int heaps = 20;
        PhysicsWorld.ExpectCrowd();
        var balls = new List<SceneObject>();
        // Makes 20 rows of 25 balls. Within a row they are 0.99 apart, a little less than their
        // diameter of 1, so they touch in one long chain; the rows are 9 apart and don't.
        for (var i = 0; i < heaps * 25; i++)
            balls.Add(Place(new(i / heaps * 0.99f, 0, i % heaps * 9)));
        world.Frames(2);
        // In the meantime others have come, and walls have gone.
        var walls = Enumerable.Range(0, 300).Select(i => PhysicsScene.Place("Wall", new(i * 3, 90, 0), new BoxCollider())).ToList();
        for (var i = 0; i < 300; i++)
            Place(new(i * 3, 50, 0));
        world.Frames();
        walls.ForEach(wall => wall.Destroy());
        world.Frames(2);
        // A trial run with two balls, so that what the first call costs is not measured below.
        Scatter(balls[..2]);

        Assert.Equal(0, NewMemory.TakenBy(() => Scatter(balls)));

        // Hides PhysicsScene.Place within this test, which is why the walls above name that class
        // in full.
        static SceneObject Place(Vector3 at)
        {
            var ball = Ball(at);
            ball.Find<Body>()!.useGravity = false;
            return ball;
        }

        void Scatter(List<SceneObject> those)
        {
            // Tripling the positions takes neighbours from 0.99 to 2.97 apart, which breaks up the
            // contacts of a row in one go.
            foreach (var ball in those)
                ball.Transform.Position *= 3;
            world.Frames(2);
        }
    }
}
