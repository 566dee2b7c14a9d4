/*
 * Checks what rays, sweeps and overlap queries find, how far away and in which order. The tests
 * place colliders and ask PhysicsQuery at once, without running a frame, so the answers must
 * follow from the scene as it stands at the call. Most casts start at the origin and look along
 * +Z, which makes an expected distance the object's Z less half its depth. Shaped and Cube supply
 * the colliders for the test that repeats its questions for several shapes.
 */
using static Engine.Tests.Physics.PhysicsScene;

namespace Engine.Tests.Physics;

public sealed class QueryTests : IDisposable
{
    /// <summary>
    /// No test steps this world; it only has to exist while objects are placed and queried.
    /// </summary>
    readonly TestWorld world = new();

    public void Dispose() => world.Dispose();

    /// <summary>
    /// "body" uses the same box as "box", but the test adds a kinematic Body to it.
    /// </summary>
    public static TheoryData<string> Shapes => ["box", "sphere", "capsule", "hull", "body"];

    [Theory]
    [MemberData(nameof(Shapes))]
    public void What_a_query_starts_in_is_left_out_by_rays_and_nearest_sweeps_only(string shape)
    {
        var around = Place("Around", default, Shaped(shape));
        if (shape == "body")
            around.Components.Add(new Body { isKinematic = true });
        Place("Beyond", new(0, 0, 10), new BoxCollider());
        var hits = new RayHit[8];
        var found = new Collider[8];
        var (forward, half) = (Vector3.UnitZ, new Vector3(0.1f));

        // The ray starts inside Around and must pass on to Beyond, whose near face is at 10 - 0.5
        // = 9.5.
        Assert.True(PhysicsQuery.Ray(default, forward, out var hit));
        Assert.Equal("Beyond", hit.Collider.Object.Name);
        Assert.Equal(9.5f, hit.Distance, 0.001f);
        Assert.Equal(-1, hit.Normal.Z, 0.001f);
        Assert.Equal(1, PhysicsQuery.RayAll(default, forward, hits));

        Assert.True(PhysicsQuery.SphereCast(default, 0.1f, forward, out hit));
        Assert.Equal("Beyond", hit.Collider.Object.Name);
        // The distance is that of the sphere's centre, so its radius comes off: 9.5 - 0.1 = 9.4.
        // The point lies on the face itself.
        Assert.Equal(9.4f, hit.Distance, 0.01f);
        Assert.Equal(9.5f, hit.Point.Z, 0.01f);
        Assert.Equal(-1, hit.Normal.Z, 0.001f);
        Assert.True(PhysicsQuery.BoxCast(default, half, Quaternion.Identity, forward, out hit));
        Assert.Equal("Beyond", hit.Collider.Object.Name);
        Assert.True(PhysicsQuery.CapsuleCast(new(0, -0.1f, 0), new(0, 0.1f, 0), 0.1f, forward, out hit));
        Assert.Equal("Beyond", hit.Collider.Object.Name);

        // Unlike the nearest sweep, this one reports what it starts in, with distance 0 and
        // therefore first.
        Assert.Equal(2, PhysicsQuery.SphereCastAll(default, 0.1f, forward, hits));
        Assert.Equal(["Around", "Beyond"], hits[..2].Select(one => one.Collider.Object.Name));
        Assert.Equal(0, hits[0].Distance);
        Assert.Equal(9.4f, hits[1].Distance, 0.01f);
        Assert.Equal(2, PhysicsQuery.BoxCastAll(default, half, Quaternion.Identity, forward, hits));
        Assert.Equal(0, hits[0].Distance);
        // Both ends are the same point, which makes the capsule a sphere.
        Assert.Equal(2, PhysicsQuery.CapsuleCastAll(default, default, 0.1f, forward, hits));
        Assert.Equal(0, hits[0].Distance);

        Assert.Equal(1, PhysicsQuery.OverlapSphere(default, 0.1f, found));
        Assert.Equal(1, PhysicsQuery.OverlapBox(default, half, Quaternion.Identity, found));
        Assert.Equal(1, PhysicsQuery.OverlapCapsule(default, new(0, 0.2f, 0), 0.1f, found));
        // The three overlap queries write to the same buffer, so this is the answer of the last
        // one.
        Assert.Same(around.Find<Collider>(), found[0]);
    }

    [Fact]
    public void Sweeps_tell_exactly_where_they_touch_a_wide_floor_and_a_small_thing()
    {
        Place("Floor", new(0, -0.5f, 0), new BoxCollider { size = new(3000, 1, 3000) });
        Place("Pebble", new(50.2f, 0.1f, 0), new SphereCollider { radius = 0.1f });
        var down = -Vector3.UnitY;

        Assert.True(PhysicsQuery.SphereCast(new(3, 5, 7), 0.3f, down, out var hit));
        Assert.True(Vector3.Distance(new(3, 0, 7), hit.Point) < 0.001f);
        // The box lands flat on its whole face, and the point expected is the middle of that face.
        Assert.True(PhysicsQuery.BoxCast(new(3, 5, 7), new(0.5f), Quaternion.Identity, down, out hit));
        Assert.True(Vector3.Distance(new(3, 0, 7), hit.Point) < 0.001f);
        // The box covers x from 49.5 to 50.5, so it meets the pebble off its centre, at the
        // pebble's top: 0.1 + 0.1 = 0.2.
        Assert.True(PhysicsQuery.BoxCast(new(50, 5, 0), new(0.5f), Quaternion.Identity, down, out hit));
        Assert.True(Vector3.Distance(new(50.2f, 0.2f, 0), hit.Point) < 0.001f);
    }

    [Fact]
    public void Mask_triggers_and_the_ignored_layer_decide_what_counts()
    {
        Place("Trigger", new(0, 0, 2), new BoxCollider { isTrigger = true });
        Place("Tester", new(0, 0, 4), new BoxCollider()).Layer = Layers.IgnoreRaycast;
        Place("Enemy", new(0, 0, 6), new BoxCollider()).Layer = Layers.Enemy;
        // Placed last but nearest to the origin, so it would be the first hit if the default mask
        // let it through.
        Place("Silhouette", new(0, 0, 1), new BoxCollider { isTrigger = true, size = new(0.5f) }).Layer = Layers.Silhouette;

        Assert.Equal("Silhouette", First(Layers.Mask(Layers.Silhouette)));
        Assert.Equal("Trigger", First());
        // Without triggers the nearest would be Tester, but the default mask leaves out its layer.
        Assert.Equal("Enemy", First(triggers: Triggers.Ignore));
        // Everything lets in Tester's layer, while Silhouette and Trigger, though nearer, are
        // triggers and drop out.
        Assert.Equal("Tester", First(Layers.Everything, Triggers.Ignore));
        Assert.Equal("Enemy", First(Layers.Mask(Layers.Enemy, Layers.Player)));
        Assert.Equal("", First(Layers.Mask(Layers.Player)));

        // Gives the name of the nearest hit within 100, or an empty string when there is none.
        static string First(int mask = Layers.Seen, Triggers triggers = Triggers.Include) =>
            PhysicsQuery.Ray(default, Vector3.UnitZ, out var hit, 100, mask, triggers) ? hit.Collider.Object.Name : "";
    }

    [Fact]
    public void All_changes_are_seen_in_the_same_call()
    {
        var thing = Place("Thing", new(0, 0, 5), new BoxCollider());
        var box = thing.Find<BoxCollider>()!;
        Assert.Equal(4.5f, Ahead());

        // The near face moves to 5 - 1.5 = 3.5. The half depth of 1.5 then shrinks with the scale
        // to 0.75, giving 4.25, and 7.25 once the box is at 8.
        box.size = new(1, 1, 3);
        Assert.Equal(3.5f, Ahead());
        thing.Transform.LocalScale = new(1, 1, 0.5f);
        Assert.Equal(4.25f, Ahead());
        thing.Transform.LocalPosition = new(0, 0, 8);
        Assert.Equal(7.25f, Ahead());
        box.Enabled = false;
        Assert.Equal(-1, Ahead());
        box.Enabled = true;
        Assert.Equal(7.25f, Ahead());
        thing.Add<Body>();
        // The local position of 8 is kept and now counts from the parent at 10, so the face is at
        // 18 - 0.75 = 17.25.
        thing.SetParent(Place("Parent", new(0, 0, 10)), keepWorldPose: false);
        Assert.Equal(17.25f, Ahead());
        thing.DestroyNow();
        Assert.Equal(-1, Ahead());

        // Gives -1 for a miss, which no hit can have as its distance.
        static float Ahead() => PhysicsQuery.Ray(default, Vector3.UnitZ, out var hit) ? hit.Distance : -1;
    }

    [Fact]
    public void Full_buffers_hold_the_nearest_hits_and_lists_all_of_them()
    {
        // Placed from the farthest to the nearest, so that hits in order of placement would fail
        // the test.
        for (var i = 9; i >= 1; i--)
            Place($"Box {i}", new(0, 0, i * 2), new BoxCollider());
        var hits = new RayHit[3];
        var all = new List<RayHit>();

        Assert.Equal(3, PhysicsQuery.RayAll(default, Vector3.UnitZ, hits));
        Assert.Equal(9, PhysicsQuery.RayAll(default, Vector3.UnitZ, all));

        Assert.Equal(["Box 1", "Box 2", "Box 3"], hits.Select(hit => hit.Collider.Object.Name));
        Assert.Equal(all.Select(hit => hit.Distance).Order(), all.Select(hit => hit.Distance));
        // A direction of zero length hits nothing.
        Assert.False(PhysicsQuery.Ray(default, default, out _));
    }

    [Fact]
    public void Meshes_answer_once_with_their_texture_coordinates_and_only_from_outside()
    {
        // Both triangles are wound so that their normals point to +Y, and they share the diagonal
        // from the first corner to the third.
        var quad = new Mesh([new(-1, 0, -1), new(-1, 0, 1), new(1, 0, 1), new(1, 0, -1)], [0, 1, 2, 0, 2, 3])
        {
            Uvs = [new(0, 0), new(0, 1), new(1, 1), new(1, 0)],
        };
        var ground = Place("Ground", new(10, 0, 0), new MeshCollider { mesh = quad });
        ground.Transform.LocalScale = new(5, 1, 5);
        var hits = new RayHit[4];

        // The sphere comes down on the shared diagonal and touches both triangles, but the mesh
        // may count only once.
        Assert.Equal(1, PhysicsQuery.SphereCastAll(new(10, 3, 0), 1, -Vector3.UnitY, hits));
        Assert.True(PhysicsQuery.Ray(new(12.5f, 3, -2.5f), -Vector3.UnitY, out var hit));
        // In the mesh's own space the ray meets (0.5, -0.5), as 2.5 / 5 = 0.5. The coordinates run
        // from 0 to 1 over -1 to 1, which gives 0.75 and 0.25.
        Assert.True(Vector2.Distance(new(0.75f, 0.25f), hit.Uv) < 0.001f);
        Assert.Equal(Vector3.UnitY, hit.Normal);
        // From below the ray meets the back of the triangles and goes through.
        Assert.False(PhysicsQuery.Ray(new(12, -3, 0), Vector3.UnitY, out _));
    }

    /// <summary>
    /// Takes the triangles of a box placed for the moment. It is destroyed before the mesh is
    /// returned, or the queries would find it too. Corners are not shared, so the indices simply
    /// count up.
    /// </summary>
    static Mesh Cube
    {
        get
        {
            var corners = new List<Vector3>();
            Place("Pattern", default, new BoxCollider()).Find<Collider>()!.AppendTriangles(corners);
            World.FindByName("Pattern").DestroyNow();
            return new Mesh([.. corners], [.. Enumerable.Range(0, corners.Count)]);
        }
    }

    /// <summary>
    /// Names that are not listed, "box" and "body" among them, give a box.
    /// </summary>
    static Collider Shaped(string shape) => shape switch
    {
        "sphere" => new SphereCollider(),
        "capsule" => new CapsuleCollider { axis = CapsuleAxis.X },
        "hull" => new MeshCollider { mesh = Cube, convex = true },
        _ => new BoxCollider(),
    };
}
