/*
 * Moves kinematic bodies by writing their transforms and checks what others feel of it. A steady
 * motion over many frames has to act with its true speed, pushing or carrying what it meets, while
 * a sudden jump counts as being put elsewhere and has no speed. Man builds the figure that gets
 * hit, carried or seated. The tests write the transform before running a frame, because the body
 * takes its motion from the change between frames.
 */
using static Engine.Tests.Physics.PhysicsScene;

namespace Engine.Tests.Physics;

/// <summary>Kinematic bodies: moved by their transforms, and felt by everybody else.</summary>
public sealed class GuidedBodyTests : IDisposable
{
    const float Speed = 20;

    readonly TestWorld world = new();

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(50, false)]
    [InlineData(60, false)]
    [InlineData(60, true)]
    [InlineData(144, false)]
    [InlineData(20, false)]
    public void A_train_hits_with_its_speed_at_any_number_of_frames_a_second(int framesPerSecond, bool hollow)
    {
        Floor();
        var seen = new TouchRecorder();
        var man = Man(new(0, 0, 10));
        man.Components.Add(seen);
        Collider shape = hollow ? new MeshCollider { mesh = Shapes.Box(3, 3.8f, 12) } : new BoxCollider { size = new(3, 3.8f, 12) };
        var train = Place("Train", new(0, 2, 0), shape, new Body { isKinematic = true });

        // The train covers about 12 in 0.6 s at any rate: 0.4 a frame at 50, 1 at 20, about 0.14
        // at 144. Its speed must therefore come from the distance and the time it took, not from
        // the move of a single frame.
        for (var frame = 0; frame < framesPerSecond * 0.6f; frame++)
        {
            train.Transform.Position += new Vector3(0, 0, Speed / framesPerSecond);
            Loop.Frame(1f / framesPerSecond);
        }

        // The man stands on the floor, which is recorded as well, so only hits by the train are
        // counted.
        var hit = Assert.Single(seen.Hits, hit => hit.OtherObject == train);
        Assert.Equal(Speed, hit.RelativeVelocity.Z, 0.5f);
        Assert.Equal(Speed, man.Find<Body>()!.Velocity.Z, 1f);
        // The train's front is 6 ahead of its middle. The man has to be in front of it, neither
        // run through nor thrown far off.
        Assert.InRange(man.Transform.Position.Z, train.Transform.Position.Z + 6.1f, 20);
        Assert.Equal(0, man.Transform.Position.Y, 0.05f);
    }

    [Fact]
    public void What_is_put_somewhere_else_at_once_sweeps_nobody_along()
    {
        Floor();
        var man = Man(new(0, 0, 10));
        var crate = Place("Crate", new(0, 1, 0), new BoxCollider { size = new(2) }, new Body { isKinematic = true });
        world.Seconds(0.2f);

        // The way from 0 to 20 leads straight through the man at 10. Taken as motion within one
        // frame, it would be a speed of 1000.
        crate.Transform.Position = new(0, 1, 20);
        world.Seconds(0.5f);
        crate.Transform.Rotation = Maths.Euler(0, 170, 0);
        world.Seconds(0.5f);

        Assert.Equal(10, man.Transform.Position.Z, 0.01f);
        Assert.Equal(default, crate.Find<Body>()!.Velocity);
        Assert.Equal(new(0, 1, 20), crate.Transform.Position);
    }

    [Fact]
    public void What_is_put_about_again_and_again_hurls_nobody_away()
    {
        Floor();
        var man = Man(default);
        var crate = Place("Crate", new(0, 1, 5), new BoxCollider { size = new(2) }, new Body { isKinematic = true });
        world.Seconds(0.2f);

        // The second and fourth places overlap the man. Being pressed out of the crate may give
        // him some speed, but not that of the jump, which at over 10 a frame would be more than
        // 500.
        foreach (var place in (Vector3[])[new(0, 12, 0.5f), new(0, 1.5f, 0.3f), new(0, 12, 0), new(0.2f, 1.5f, 0)])
        {
            crate.Transform.Position = place;
            world.Frames();
            Assert.InRange(man.Find<Body>()!.Velocity.Length(), 0, 15);
            Assert.Equal(default, crate.Find<Body>()!.Velocity);
        }
    }

    [Fact]
    public void A_lift_and_a_ferry_carry_what_stands_on_them()
    {
        var deck = Place("Deck", default, new BoxCollider { size = new(6, 0.4f, 6) }, new Body { isKinematic = true });
        var crate = Place("Crate", new(1, 0.7f, 0), new BoxCollider(), new Body { mass = 20 });
        var man = Man(new(-1, 0.2f, 0));
        world.Seconds(0.5f);

        // Sets off and stops gently.
        for (var i = 0; i < 300; i++)
        {
            // Rises to 1 over the first 60 frames and falls again over the last 60, since friction
            // alone holds the passengers. The paces add up to 240, so the deck goes 4.8 up and
            // 14.4 forwards.
            var pace = MathF.Min(1, MathF.Min(i, 300 - i) / 60f);
            deck.Transform.Position += new Vector3(0, 0.02f, 0.06f) * pace;
            world.Frames();
        }
        world.Seconds(0.5f);

        foreach (var passenger in (SceneObject[])[crate, man])
            Assert.Equal(deck.Transform.Position.Z, passenger.Transform.Position.Z, 0.2f);
        // The crate's origin is its middle, half a unit above the deck's top at 0.2; the man's is
        // at his feet.
        Assert.Equal(deck.Transform.Position.Y + 0.7f, crate.Transform.Position.Y, 0.03f);
        Assert.Equal(deck.Transform.Position.Y + 0.2f, man.Transform.Position.Y, 0.03f);
    }

    [Fact]
    public void A_driver_leaves_his_car_in_peace_and_others_feel_him()
    {
        Floor();
        var bike = Place("Bike", new(0, 0.6f, 0), new BoxCollider { size = new(0.4f, 0.6f, 2) },
            new Body { mass = 200, frozen = FrozenAxes.Rotation });
        foreach (var end in (float[])[-0.7f, 0.7f])
            bike.Children.Add(new SceneObject("Wheel")
            {
                Transform = { LocalPosition = new(0, -0.1f, end) }, Components = { new Wheel { travel = 0.1f } },
            });
        var bag = Place("Bag", new(0, 1.2f, -0.4f), new BoxCollider { size = new(0.3f) }, new Body(), new FixedJoint());
        bag.Find<FixedJoint>()!.connected = bike.Find<Body>();
        bag.SetParent(bike);
        // The rider's capsule overlaps both the bike and the bag. If it pushed against either, the
        // bike would be shoved away during the two seconds below, in which it has to stay within
        // 0.01.
        var rider = Man(new(0, 0.2f, -0.2f), new Body { isKinematic = true });
        rider.SetParent(bike);
        world.Seconds(2);
        Assert.InRange(Maths.Flat(bike.Transform.Position).Length(), 0, 0.01f);
        Assert.InRange(bike.Transform.Position.Y, 0.4f, 0.7f);

        // Only the rider is as high as this ball.
        var ball = Place("Ball", new(0, 1.5f, 4), new SphereCollider { radius = 0.3f }, new Body { useGravity = false });
        bike.Find<Body>()!.Velocity = new(0, 0, 12);
        world.Seconds(0.5f);
        // The ball is struck by a kinematic rider who moves only because his parent does, so he
        // must hit with the bike's speed. The bike, at 200 kg, may lose hardly any of its own.
        Assert.InRange(ball.Find<Body>()!.Velocity.Length(), 8, 16);
        Assert.InRange(bike.Find<Body>()!.Velocity.Z, 10.5f, 12.1f);
    }

    /// <summary>
    /// The capsule's centre is at half its height, so the given place is where the feet stand.
    /// Frozen rotation keeps the default man upright when he is hit or carried.
    /// </summary>
    static SceneObject Man(Vector3 at, Body? body = null) => Place("Man", at,
        new CapsuleCollider { center = new(0, 0.9f, 0), height = 1.8f, radius = 0.28f },
        body.OrNull() ?? new Body { mass = 70, frozen = FrozenAxes.Rotation, stepHeight = 0.3f });
}
