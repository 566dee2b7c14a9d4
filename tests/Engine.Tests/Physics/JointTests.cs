/*
 * Checks joints by building small scenes, letting simulated time pass and comparing the poses with
 * ones worked out by hand. xUnit makes a new instance, and with it a new TestWorld, for each case,
 * and Dispose ends it. Place puts objects into the world, world.Seconds or world.Frames moves it
 * on, and the asserts then read the transforms.
 */
using static Engine.Tests.Physics.PhysicsScene;

namespace Engine.Tests.Physics;

public sealed class JointTests : IDisposable
{
    readonly TestWorld world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_fixed_joint_carries_a_load_and_lets_go_when_destroyed()
    {
        var hook = Place("Hook", new(0, 5, 0), new Body { isKinematic = true });
        var load = Place("Load", new(2, 5, 0), new BoxCollider(), new Body(), new FixedJoint { connected = hook.Find<Body>() });
        world.Seconds(2);
        Assert.True(Vector3.Distance(new(2, 5, 0), load.Transform.Position) < 0.05f);

        // A quarter turn about Y takes the load's offset of (2, 0, 0) to (0, 0, -2), hence the
        // point expected below.
        hook.Transform.Rotation = Maths.Euler(0, 90);
        world.Seconds(1);
        Assert.True(Vector3.Distance(new(0, 5, -2), load.Transform.Position) < 0.05f);

        // Nothing lies beneath, so once it is free the load has to fall more than 3 m within the
        // second.
        load.Find<FixedJoint>().DestroyNow();
        world.Seconds(1);
        Assert.True(load.Transform.Position.Y < 2);
    }

    [Fact]
    public void A_hinge_turns_within_its_limits_counted_from_the_pose_at_creation()
    {
        var door = Place("Door", new(1, 0, 0),
            new BoxCollider { size = new(2, 2, 0.1f) }, new Body { useGravity = false, angularDrag = 0 },
            new HingeJoint { anchor = new(-1, 0, 0), axis = Vector3.UnitY, from = -10, to = 60 });
        // Posed by an animation while it was kinematic, then set free.
        door.Find<Body>()!.isKinematic = true;
        // These frames let the joint come into being in the unturned pose. The turn that follows
        // is about the origin, where the anchor lies (1 - 1 = 0), so it does not pull the hinge
        // apart.
        world.Frames(2);
        door.Transform.RotateAround(default, Vector3.UnitY, 30);
        door.Find<Body>()!.isKinematic = false;

        // The door stops at 60 and not at 30 + 60 = 90. The other limit is -10, which EulerAngles
        // gives as 350.
        Push(5);
        Assert.Equal(60, door.Transform.EulerAngles.Y, 3f);
        Push(-5);
        Assert.Equal(350, door.Transform.EulerAngles.Y, 3f);
        Assert.Equal(1, door.Transform.Position.Length(), 0.02f);

        void Push(float torque)
        {
            for (var i = 0; i < 150; i++)
            {
                door.Find<Body>()!.AddTorque(new(0, torque, 0));
                world.Frames();
            }
        }
    }

    /// <summary>
    /// The first row puts the load to the side, where it twists the hinge across its axis; the
    /// second puts it along Z, where it turns the plank against its limit.
    /// </summary>
    [Theory]
    [InlineData(0.8f, 0)]
    [InlineData(0, 2)]
    public void A_light_plank_carries_a_heavy_load_beside_its_hinge_and_at_its_limit(float x, float z)
    {
        var plank = Place("Plank", default, new BoxCollider { size = new(2.4f, 0.1f, 6) }, new Body { mass = 40 },
            new HingeJoint { from = -3, to = 3 });
        var load = Place("Load", new(x, 0.6f, z), new BoxCollider(), new Body { mass = 300 });

        world.Seconds(4);

        Assert.InRange(Maths.Angle(plank.Transform.Right, Vector3.UnitX), 0, 0.5f);
        // The limit of 3 degrees may give way by one more under the load.
        Assert.InRange(Maths.Angle(plank.Transform.Forward, Vector3.UnitZ), 0, 4);
        Assert.Equal(x, load.Transform.Position.X, 0.1f);
    }

    [Fact]
    public void A_chain_of_limited_limbs_comes_to_rest_on_the_floor()
    {
        Floor();
        var limbs = new List<SceneObject>();
        SceneObject? above = null;
        for (var i = 0; i < 8; i++)
        {
            var limb = new SceneObject($"Limb {i}")
            {
                Transform = { LocalPosition = i == 0 ? new(0, 4, 0) : new(0, -0.4f, 0) },
                Components = { new CapsuleCollider { radius = 0.12f, height = 0.5f }, new Body { mass = i == 0 ? 20 : 4 } },
            };
            if (above.Exists())
            {
                // Limbs are 0.4 apart, so the anchor 0.2 above this one's centre is also the point
                // 0.2 below the centre of the one above. The last assert compares these two
                // points.
                var joint = new BallJoint { connected = above.Find<Body>(), anchor = new(0, 0.2f, 0), swing = 40, twist = 20 };
                limb.Components.Add(joint);
                above.Children.Add(limb);
            }
            limbs.Add(limb);
            above = limb;
        }
        // The other limbs hang below the first as children, so this brings in the whole chain with
        // its joints already set.
        World.Place(limbs[0]);

        world.Seconds(6);

        Assert.All(limbs, limb => Assert.True(limb.Find<Body>()!.Velocity.Length() < 0.02f));
        Assert.All(limbs, limb => Assert.InRange(limb.Transform.Position.Y, 0.1f, 0.6f));
        foreach (var (upper, lower) in limbs.Zip(limbs.Skip(1), (one, next) => (one.Transform, next.Transform)))
        {
            Assert.True(Maths.Angle(upper.Up, lower.Up) < 42);
            Assert.True(Vector3.Distance(upper.TransformPoint(new(0, -0.2f, 0)), lower.TransformPoint(new(0, 0.2f, 0))) < 0.02f);
        }
    }

    [Theory]
    [InlineData(20)]
    [InlineData(1e6f)]
    public void A_spring_pulls_to_its_anchor_however_stiff_it_is(float stiffness)
    {
        var ball = Ball(new(0, 0, 5));
        // No body is connected, so the anchor is a point in the world. Gravity is off below, or
        // the soft spring would come to rest under it.
        var spring = ball.Add<SpringJoint>();
        (spring.spring, spring.damper, spring.connectedAnchor) = (stiffness, 8, new(0, 3, 0));
        ball.Find<Body>()!.useGravity = false;

        world.Seconds(5);

        Assert.True(Vector3.Distance(new(0, 3, 0), ball.Transform.Position) < 0.1f);
    }
}
