/*
 * Checks what collisions report and what decides whether and how two colliders meet. A
 * TouchRecorder on an object collects its hits in Hits and the order of hits and partings in Seen;
 * the tests launch a body by setting its velocity, run the world and read the recorder. Expected
 * impulses are mass times the speed lost, as the bodies are meant to stop at the wall. The last
 * two tests change rules while the colliders are touching.
 */
using static Engine.Tests.Physics.PhysicsScene;

namespace Engine.Tests.Physics;

public sealed class CollisionTests : IDisposable
{
    readonly TestWorld world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_hit_tells_both_sides_where_from_where_and_how_hard()
    {
        var (one, other) = (new TouchRecorder(), new TouchRecorder());
        Place("Wall", new(0, 0, 5.5f), new BoxCollider { size = new(4, 4, 1) }, other);
        var ball = Ball(default, mass: 3);
        ball.Components.Add(one);
        ball.Find<Body>()!.useGravity = false;
        ball.Find<Body>()!.Velocity = new(0, 0, 10);

        world.Seconds(1);

        var hit = Assert.Single(one.Hits);
        // Seen from the ball, the normal points from the wall back to it, and the relative
        // velocity is the other's less its own: 0 - 10. The wall's record below has both signs
        // turned round.
        Assert.Equal(-1, hit.Normal.Z, 0.01f);
        Assert.Equal(-10, hit.RelativeVelocity.Z, 0.1f);
        // Stopping 3 kg from a speed of 10 takes 30.
        Assert.Equal(30, hit.Impulse, 4f);
        Assert.Equal(1, hit.Points.Count);
        Assert.Equal(5, hit.Points[0].Z, 0.2f);
        Assert.False(hit.OtherBody.Exists());
        var answer = Assert.Single(other.Hits);
        Assert.Equal(1, answer.Normal.Z, 0.01f);
        Assert.Equal(10, answer.RelativeVelocity.Z, 0.1f);
        Assert.Same(ball.Find<Body>(), answer.OtherBody);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(0.2f)]
    [InlineData(0.4f)]
    [InlineData(0.6f)]
    public void A_fast_hit_is_told_once_with_the_speed_before_it(float start)
    {
        var seen = new TouchRecorder();
        Place("Wall", new(0, 0, 20), new BoxCollider { size = new(10, 4, 1) });
        // The front has 17.3 less start to go and covers 0.78 a step, so the four starts make the
        // contact fall at different points within a step. One hit at full speed is due wherever
        // that is.
        var car = Place("Car", new(0, 0, start), new BoxCollider { size = new(1.8f, 1.2f, 4.4f) },
            new Body { mass = 1200, useGravity = false }, seen);
        car.Find<Body>()!.Velocity = new(0, 0, 39);

        world.Seconds(1);

        var hit = Assert.Single(seen.Hits);
        Assert.Equal(-39, hit.RelativeVelocity.Z, 0.1f);
        Assert.Equal(39 * 1200, hit.Impulse, 39 * 1200 * 0.05f);
    }

    /// <summary>At the lower speed all of them get into the wall; at the higher one the foremost stops the others before it.</summary>
    [Theory]
    [InlineData(20)]
    [InlineData(39)]
    public void Every_part_of_a_body_that_would_get_there_feels_a_hit(float speed)
    {
        var seen = new TouchRecorder();
        Place("Wall", new(0, 0, 20), new BoxCollider { size = new(10, 4, 1) });
        var car = Place("Car", default, new BoxCollider { size = new(1.8f, 1.2f, 4.4f) },
            new BoxCollider { center = new(0, -0.3f, 2.2f), size = new(1.8f, 0.3f, 0.1f) },
            new BoxCollider { center = new(0, 0.8f, 0), size = new(1.8f, 0.4f, 2) }, new Body { mass = 1200, useGravity = false }, seen);
        car.Find<Body>()!.Velocity = new(0, 0, speed);

        world.Seconds(1.2f);

        // The bumper reaches 2.25 ahead of the car's origin and the main box 2.2, so both are due
        // at the wall together. The cabin ends at 1 and stays well behind. Sizes along Z tell them
        // apart.
        Assert.Equal([0.1f, 4.4f], seen.Hits.Select(static hit => ((BoxCollider)hit.Own).size.Z).Order());
        Assert.All(seen.Hits, hit => Assert.Equal(-speed, hit.RelativeVelocity.Z, 0.1f));
    }

    [Fact]
    public void Ignored_pairs_pass_until_told_otherwise()
    {
        var floor = Floor();
        var ball = Ball(new(0, 0.5f, 0));
        var seen = new TouchRecorder();
        ball.Components.Add(seen);
        world.Seconds(2);
        // Two seconds of lying there count as one hit, since only the beginning of a touch is
        // told.
        Assert.Equal(["hit Floor"], seen.Seen);

        // The ball is at rest on the floor by now; ignoring the pair has to end that touch, tell
        // of the parting and let the ball fall.
        ball.Find<Collider>()!.IgnoreCollision(floor.Find<Collider>()!);
        world.Seconds(0.5f);
        Assert.True(ball.Transform.Position.Y < -0.5f);
        Assert.Equal(["hit Floor", "part Floor"], seen.Seen);

        // Lifted above the floor first, so that the pair doesn't begin to collide again while the
        // ball is inside or below it.
        ball.Transform.Position = new(0, 2, 0);
        ball.Find<Body>()!.Velocity = default;
        ball.Find<Collider>()!.IgnoreCollision(floor.Find<Collider>()!, ignore: false);
        world.Seconds(2);
        Assert.Equal(0.5f, ball.Transform.Position.Y, 0.02f);
    }

    [Fact]
    public void Materials_decide_about_sliding_and_bouncing_and_can_change_in_touch()
    {
        Floor();
        // Lower takes the smaller friction of the two, so the floor's own cannot brake the box.
        var ice = new PhysicsMaterial { friction = 0, frictionCombine = MaterialCombine.Lower };
        var box = Place("Box", new(0, 0.5f, 0), new BoxCollider { material = ice }, new Body());
        world.Seconds(0.5f);
        box.Find<Body>()!.Velocity = new(4, 0, 0);
        world.Seconds(1);
        Assert.Equal(4, box.Find<Body>()!.Velocity.X, 0.1f);

        box.Find<Collider>()!.material = null;
        world.Seconds(1);
        Assert.Equal(0, box.Find<Body>()!.Velocity.X, 0.05f);

        var ball = Ball(new(0, 3, 5));
        ball.Find<Collider>()!.material = new PhysicsMaterial { bounciness = 1, bounceCombine = MaterialCombine.Higher };
        world.Seconds(1.2f);
        // After falling 2.5 the ball has bounced and is high up again; without the bounce it would
        // lie at 0.5.
        Assert.True(ball.Transform.Position.Y > 2);
    }
}
