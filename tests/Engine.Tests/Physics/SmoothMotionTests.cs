/*
 * Checks bodies with movesSmoothly when frames and physics steps have different lengths. Run feeds
 * Loop.Frame with frames of a chosen rate, and Glider supplies a body that nothing slows, so that
 * its expected way is speed times time. Some tests read the transform between frames, where the
 * picture is seen; Gate and Witness act inside a physics step, where the simulation is seen.
 * Together they ask that the picture moves evenly, that poses set by game code hold at once, and
 * that smoothing leaves the simulation as it was.
 */
using static Engine.Tests.Physics.PhysicsScene;

namespace Engine.Tests.Physics;

/// <summary>What is seen of smooth bodies when frames and physics steps do not go together.</summary>
public sealed class SmoothMotionTests : IDisposable
{
    readonly TestWorld world = new();

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(60)]
    [InlineData(144)]
    [InlineData(37)]
    public void A_steady_body_and_all_it_carries_advance_evenly_in_every_frame(int framesPerSecond)
    {
        var car = Glider(speed: 12);
        // The rider is kinematic and is simply carried, while the trailer is a free body that
        // keeps up only because it gets the same speed below.
        var rider = Place("Rider", new(0, 1, 0), new SphereCollider(), new Body { isKinematic = true });
        var trailer = Place("Trailer", new(0, 0, -3), new BoxCollider(), new Body { useGravity = false, drag = 0 });
        rider.SetParent(car);
        trailer.SetParent(car);
        trailer.Find<Body>()!.Velocity = new(0, 0, 12);
        // The turn is about Z, the direction of travel, so it does not alter the distances along Z
        // that are compared below.
        car.Find<Body>()!.AngularVelocity = new(0, 0, 1);
        Run(5, framesPerSecond);

        for (var frame = 0; frame < 100; frame++)
        {
            var (before, turned) = (car.Transform.Position.Z, car.Transform.Up);
            Run(1, framesPerSecond);
            // At 60 frames a second this is 12 / 60 = 0.2 in each frame. A picture that moved only
            // with the physics steps would stand still in some frames and leap in others.
            Assert.Equal(12f / framesPerSecond, car.Transform.Position.Z - before, 1e-3f);
            Assert.Equal(1f / framesPerSecond, Maths.Angle(turned, car.Transform.Up) * Maths.DegreesToRadians, 2e-3f);
            Assert.Equal(0, rider.Transform.Position.Z - car.Transform.Position.Z, 1e-3f);
            Assert.Equal(-3, trailer.Transform.Position.Z - car.Transform.Position.Z, 1e-3f);
        }
    }

    [Fact]
    public void The_simulation_takes_the_same_course_to_the_last_bit()
    {
        // The lists are compared value by value without tolerance, so one differing bit in a
        // position, contact or query point fails the test.
        Assert.Equal(Play(movesSmoothly: false), Play(movesSmoothly: true));

        static List<Vector3> Play(bool movesSmoothly)
        {
            // Each run has a world of its own, so the second starts from nothing just as the first
            // did.
            using var world = new TestWorld();
            Floor();
            var log = new List<Vector3>();
            var parent = Place("Group", new(1, 0, 2));
            // Shapes, centres of mass and starting poses vary with i, so the bodies tumble,
            // collide and pile up in many ways.
            var bodies = Enumerable.Range(0, 12).Select(i =>
            {
                Collider shape = i % 2 == 0 ? new BoxCollider() : new SphereCollider();
                var body = new Body { movesSmoothly = movesSmoothly, centerOfMass = i % 3 == 0 ? new(0, -0.1f, 0) : null };
                var made = Place("Thing", new(i % 3 * 0.8f, 1 + i * 0.7f, 0.1f * i), shape, body, new Witness { log = log });
                made.Transform.Rotation = Maths.Euler(i * 20, i * 50);
                return body;
            }).ToList();
            var sensor = Place("Sensor", bodies[0].Transform.Position + Vector3.UnitY, new SphereCollider { isTrigger = true },
                new Body { isKinematic = true }, new Witness { log = log });
            // This covers a trigger carried by a body, a body that is the child of another, and a
            // collider without a body of its own that is part of its parent's.
            sensor.SetParent(bodies[0].Object);
            bodies[2].Object.SetParent(bodies[1].Object);
            var arm = new SceneObject("Arm") { Components = { new BoxCollider { size = new(0.2f, 0.2f, 2) } } };
            bodies[3].Object.Children.Add(arm);

            for (var frame = 0; frame < 600; frame++)
            {
                Run(1, 60);
                // What a game does in its frames: asks, pushes, moves parts, ties and unties.
                if (PhysicsQuery.SphereCast(new(1, 9, 1), 0.5f, -Vector3.UnitY, out var hit))
                    log.Add(hit.Point);
                // Both pushes depend on where the body is and how it is turned. If they used the
                // pose shown in the picture instead of the simulated one, the two courses would
                // part.
                bodies[frame % 12].AddRelativeForce(new(0, 40, 5));
                bodies[frame % 12].AddExplosionForce(20, new(1, 0, 1), 5);
                arm.Transform.LocalRotation = Maths.Euler(0, frame);
                if (frame == 100)
                    bodies[5].Object.Add<BallJoint>().connected = bodies[6];
                if (frame == 150)
                    bodies[7].Object.SetParent(parent);
                if (frame == 200)
                    bodies[8].isKinematic = true;
                if (frame == 240)
                    bodies[8].isKinematic = false;
                if (frame == 300)
                    bodies[9].Object.Active = false;
                if (frame == 320)
                    bodies[9].Object.Active = true;
            }
            return log;
        }
    }

    [Fact]
    public void Whoever_is_put_somewhere_is_there_at_once_and_goes_on_from_there()
    {
        var hero = Glider(speed: 5);
        hero.Find<Body>()!.Velocity = new(0, -30, 5);
        Run(7, 60);

        // The fall has left the body between two steps, and the new place must not be blended with
        // the old one.
        hero.Transform.Position = new(0, 100, 0);

        Assert.Equal(new Vector3(0, 100, 0), hero.Transform.Position);
        Assert.True(PhysicsQuery.Line(new(0, 110, 0), new(0, 90, 0), out var hit));
        // The line comes from above and meets the top of the box at 100 + 0.5.
        Assert.Equal(100.5f, hit.Point.Y, 1e-3f);
        // Asked again, because the query must not change the pose either.
        Assert.Equal(new Vector3(0, 100, 0), hero.Transform.Position);
        Run(1, 60);
        // A frame at 30 downwards is 30 / 60 = 0.5, so the fall goes on from 100 with the speed it
        // had.
        Assert.InRange(hero.Transform.Position.Y, 99.3f, 100);
        Assert.Equal(-30, hero.Find<Body>()!.Velocity.Y, 1e-3f);
    }

    [Fact]
    public void Who_comes_and_is_put_elsewhere_at_once_is_seen_only_there_though_no_step_follows()
    {
        // Two frames now amount to a few millionths of a second, too little for a physics step to
        // fall due.
        Time.Scale = 0.0001f;
        var guest = Glider(speed: 0);
        // Glider has placed the guest at the origin, and this first pose must not be shown.
        guest.Transform.Position = new(0, 0, 300);

        Run(2, 60);

        Assert.Equal(new Vector3(0, 0, 300), guest.Transform.Position);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Nudges_and_turns_in_every_frame_cost_a_body_nothing_of_its_own_way(bool asksInBetween)
    {
        var hero = Glider(speed: 6);
        Run(5, 60);
        var start = hero.Transform.Position;

        for (var frame = 1; frame <= 60; frame++)
        {
            hero.Transform.Position += new Vector3(0.01f, 0, 0.05f);
            hero.Transform.Rotation = Maths.Euler(0, frame);
            // The ray goes up from a height of 50 and hits nothing. It is there only because a
            // query between frames must not cost the body any of its motion.
            if (asksInBetween)
                PhysicsQuery.Ray(new(0, 50, 0), Vector3.UnitY, out _);
            Assert.Equal(frame, hero.Transform.EulerAngles.Y, 0.01f);
            Run(1, 60);
        }

        var way = hero.Transform.Position - start;
        Assert.Equal(0.6f, way.X, 0.01f);
        // In 60 frames the body goes 6 by its own speed, and the nudges add 60 * 0.05 = 3 along Z
        // and 60 * 0.01 = 0.6 along X.
        Assert.Equal(6 + 3, way.Z, 0.02f);
    }

    [Fact]
    public void Put_and_stopped_it_stands_exactly_there()
    {
        var hero = Glider(speed: 9);
        Run(5, 60);
        var seat = hero.Transform.Position + new Vector3(0, 0.1f, 0.1f);

        hero.Transform.Position = seat;
        hero.Find<Body>()!.isKinematic = true;
        // Exact equality, as the speed of 9 it had before may not carry it on even a little.
        Assert.Equal(seat, hero.Transform.Position);
        Run(3, 60);

        Assert.Equal(seat, hero.Transform.Position);
    }

    [Fact]
    public void Who_is_carried_off_within_a_step_is_never_seen_on_the_way()
    {
        var hero = Glider(speed: 5);
        hero.Add<Gate>();

        for (var frame = 0; frame < 60; frame++)
        {
            Run(1, 60);
            // A picture blended between the places before and after the gate would show a height
            // between 0 and 50. Rounding allows for the last digits only.
            Assert.True(MathF.Round(hero.Transform.Position.Y, 3) is 0 or 50);
        }

        Assert.Equal(50, hero.Transform.Position.Y, 1e-3f);
    }

    [Fact]
    public void A_menu_that_holds_the_world_holds_the_picture_without_a_jump()
    {
        var car = Glider(speed: 20);
        Run(8, 60);
        var seen = car.Transform.Position.Z;

        Time.Scale = 0.0001f;
        Run(120, 60);

        // 120 frames are two seconds, but at this scale only 0.0002 of them pass in the world,
        // which is 0.004 at a speed of 20. Leaping to the nearest step would be far more.
        Assert.Equal(seen, car.Transform.Position.Z, 0.01f);
    }

    static void Run(int frames, int framesPerSecond)
    {
        for (var i = 0; i < frames; i++)
            Loop.Frame(1f / framesPerSecond);
    }

    static SceneObject Glider(float speed)
    {
        var made = Place("Glider", default, new BoxCollider(),
            new Body { useGravity = false, drag = 0, angularDrag = 0, movesSmoothly = true });
        made.Find<Body>()!.Velocity = new(0, 0, speed);
        return made;
    }

    /// <summary>
    /// Moves its object within the step itself. At a speed of 5 this first happens after about 0.2
    /// seconds, and again whenever Z has passed 1 anew.
    /// </summary>
    sealed class Gate : Component
    {
        protected override void OnPhysicsStep()
        {
            if (Transform.Position.Z > 1)
                Transform.Position = new(0, 50, 0);
        }
    }

    /// <summary>Writes down what game code sees of the simulation in a step.</summary>
    sealed class Witness : Component
    {
        /// <summary>
        /// Play replaces this with its one shared list, so the order of the entries across all
        /// bodies is compared as well.
        /// </summary>
        public List<Vector3> log = [];

        /// <summary>
        /// Smooth and plain bodies have to log the same here, so within a step the transform must
        /// give the simulated pose, not one between two steps.
        /// </summary>
        protected override void OnPhysicsStep() => log.Add(Transform.Position);

        protected override void OnTriggerEnter(Contact contact) => log.Add(contact.Other.Transform.Position);

        protected override void OnCollisionEnter(Collision collision) => log.Add(collision.Points[0]);
    }
}
