/*
 * Checks that colliders have the shape and place their transforms and settings ask for, and what
 * they give to mass, triangle lists and memory. Make builds a collider by its kind, and
 * AssertOutline compares three views of it: its bounds, its triangles and what casts against the
 * simulation meet. The other tests place objects through PhysicsScene and read the body or
 * PhysicsWorld directly. They need the TestWorld field, which exists before a test begins and is
 * disposed after it.
 */
using System.Runtime.CompilerServices;
using static Engine.Tests.Physics.PhysicsScene;

namespace Engine.Tests.Physics;

public sealed class ColliderTests : IDisposable
{
    readonly TestWorld world = new();

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData("box")]
    [InlineData("sphere")]
    [InlineData("capsule")]
    [InlineData("hull")]
    [InlineData("surface")]
    public void Lies_where_its_transform_puts_it_static_or_on_a_body_and_survives_being_scaled_to_nothing(string kind)
    {
        foreach (var withBody in (bool[])[false, true])
        {
            var collider = Make(kind);
            var part = new SceneObject("Part") { Components = { collider } };
            part.Transform.LocalPosition = new(3, 0, 0);
            part.Transform.LocalRotation = Maths.Euler(0, 90);
            // The part sits in a parent that is moved, turned and doubled in size, so its own
            // offset of 3 becomes 6 along the parent's turned X axis and puts it at (10, 11, 0).
            var whole = new SceneObject("Whole")
            {
                Transform = { LocalPosition = new(10, 5, 0), LocalRotation = Maths.Euler(0, 0, 90), LocalScale = new(2) },
                Children = { part },
            };
            if (withBody)
                whole.Components.Add(new Body { isKinematic = true });
            World.Place(whole);
            AssertOutline(collider);

            // No frame runs between these writes and the check, so queries have to see the new
            // place at once.
            whole.Transform.LocalScale = new(1);
            whole.Transform.LocalPosition = new(0, 0, 0);
            AssertOutline(collider);

            var buffer = new Collider[4];
            // With no size at all the collider must vanish from queries; flat in one axis only, it
            // must do no harm either. Afterwards the full outline has to come back, and the log
            // has to stay empty.
            part.Transform.LocalScale = default;
            world.Frames(2);
            Assert.Equal(0, PhysicsQuery.OverlapSphere(default, 20, buffer));
            part.Transform.LocalScale = new(1, 0, 1);
            world.Frames(2);
            part.Transform.LocalScale = Vector3.One;
            AssertOutline(collider);
            whole.DestroyNow();
        }
        Assert.Empty(world.Log.Entries);
    }

    [Fact]
    public void A_body_balances_on_all_of_its_colliders_or_where_it_is_told_to()
    {
        var hammer = Place("Hammer", default, new BoxCollider { size = new(1, 0.1f, 0.1f) }, new Body { mass = 5 });
        Place("Head", new(1, 0, 0), new BoxCollider { size = new(0.3f) }).SetParent(hammer);
        var body = hammer.Find<Body>()!;
        var (shaft, head) = (0.01f, 0.027f);
        // The shares go by volume: 1 * 0.1 * 0.1 = 0.01 for the shaft at x = 0 and 0.3 cubed =
        // 0.027 for the head at x = 1, which puts the balance at about 0.73. The body's mass of 5
        // has no part in it.
        Assert.Equal(head / (shaft + head), body.WorldCenterOfMass.X, 0.001f);

        body.centerOfMass = new(0.2f, 0, 0);
        Assert.Equal(new Vector3(0.2f, 0, 0), body.WorldCenterOfMass);
        Assert.Equal(default, hammer.Transform.Position);
        body.useGravity = false;
        body.AngularVelocity = new(0, 3, 0);
        world.Seconds(1);
        // A free spin turns about the centre of mass. Were it to turn about the object's origin,
        // this point would circle at a distance of 0.2.
        Assert.True(Vector3.Distance(new(0.2f, 0, 0), body.WorldCenterOfMass) < 0.01f);
    }

    [Fact]
    public void Triangles_of_static_colliders_can_be_listed_facing_outwards()
    {
        Floor();
        Place("Ball", new(0, 5, 0), new SphereCollider(), new Body());
        Place("Zone", new(0, 5, 0), new SphereCollider { isTrigger = true });
        Place("Post", new(3, 1, 0), new CapsuleCollider());

        // The ball has a body and the zone is a trigger, so neither counts as static.
        Assert.Equal(["Floor", "Post"], PhysicsWorld.StaticColliders.Select(collider => collider.Object.Name));
        foreach (var collider in PhysicsWorld.StaticColliders)
        {
            var corners = new List<Vector3>();
            collider.AppendTriangles(corners);
            var center = collider.Bounds.Center;
            for (var i = 0; i < corners.Count; i += 3)
            {
                var normal = Vector3.Cross(corners[i + 1] - corners[i], corners[i + 2] - corners[i]);
                // Looking away from the centre means facing outwards only for convex shapes, which
                // the floor and the post are. The small tolerance lets through triangles with next
                // to no area.
                Assert.True(Vector3.Dot(normal, corners[i] - center) >= -1e-5f);
            }
        }
    }

    [Fact]
    public void A_city_of_walls_that_has_gone_leaves_next_to_no_memory_behind()
    {
        const int walls = 10_000;
        var before = GC.GetTotalMemory(forceFullCollection: true);

        BuildAndClear();

        Assert.InRange((GC.GetTotalMemory(forceFullCollection: true) - before) / walls, 0, 800);

        // Apart, so that nothing here holds on to them.
        [MethodImpl(MethodImplOptions.NoInlining)]
        void BuildAndClear()
        {
            var city = Place("City", default);
            for (var i = 0; i < walls; i++)
                city.Children.Add(new SceneObject("Wall") { Transform = { LocalPosition = new(i % 100 * 3, 0, i / 100 * 3) },
                    Components = { new BoxCollider() } });
            // The walls must have been through a frame before they go, and the two frames after
            // Destroy give the world time to let go of them.
            world.Frames();
            city.Destroy();
            world.Frames(2);
        }
    }

    /// <summary>Rays from all sides meet the simulation's shape inside the collider's own bounds, and close to them.</summary>
    static void AssertOutline(Collider collider)
    {
        var bounds = collider.Bounds;
        var corners = new List<Vector3>();
        collider.AppendTriangles(corners);
        Assert.True(Vector3.Distance(Bounds.Of([.. corners]).Center, bounds.Center) < 0.02f);
        foreach (var way in (Vector3[])[new(1, 0, 0), new(0, 1, 0), new(0, 0, 1), new(-1, 0, 0), new(0, -1, 0), new(0, 0, -1)])
        {
            var half = bounds.Extents + new Vector3(0.01f);
            // A thin sheet, slightly wider than the bounds across the way, flies in from 20 off.
            // Unlike a ray through the middle it meets the outermost point of round or tilted
            // shapes too, so the distance must be 20 less the extent.
            var sheet = half * (Vector3.One - Vector3.Abs(way)) + new Vector3(0.001f);
            Assert.True(PhysicsQuery.BoxCast(bounds.Center - way * 20, sheet, Quaternion.Identity, way, out var hit));
            Assert.Same(collider, hit.Collider);
            Assert.Equal(20 - Vector3.Dot(bounds.Extents, Vector3.Abs(way)), hit.Distance, 0.02f);
        }
    }

    /// <summary>
    /// Hull and surface share one mesh and differ only in the convex flag. The centres lie off the
    /// origin, so an offset that is not turned and scaled with the transform shows up.
    /// </summary>
    static Collider Make(string kind) => kind switch
    {
        "box" => new BoxCollider { center = new(0, 1, 0), size = new(2, 1, 4) },
        "sphere" => new SphereCollider { center = new(0, 1, 0) },
        "capsule" => new CapsuleCollider { center = new(0, 1, 0), axis = CapsuleAxis.Z, height = 3 },
        _ => new MeshCollider { mesh = Ramp(), convex = kind == "hull" },
    };

    /// <summary>
    /// A wedge with a flat base, rising from 0 to 1 along Z. It is convex itself, so hull and
    /// surface must have the same outline.
    /// </summary>
    static Mesh Ramp() => new([new(-1, 0, -1), new(1, 0, -1), new(1, 0, 1), new(-1, 0, 1), new(-1, 1, 1), new(1, 1, 1)],
        [0, 1, 2, 0, 2, 3, 0, 4, 5, 0, 5, 1, 3, 2, 5, 3, 5, 4, 0, 3, 4, 1, 5, 2]);
}
