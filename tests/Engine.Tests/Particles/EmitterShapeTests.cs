/*
 * Checks where emitter shapes put particles and which way they send them, by sampling PickInWorld
 * and comparing the result with numbers worked out by hand. Both tests share an emitter at x = 10
 * turned 90 degrees about Y, so a shape's local Z comes out as world X and its local X as world
 * -Z. The theory gathers 4000 samples per row of Shapes into a box and a mean direction; the other
 * test takes one sample from a mesh that a bone has moved.
 */
using Engine.Particles.Emitters;

namespace Engine.Tests.Particles;

public sealed class EmitterShapeTests : IDisposable
{
    readonly TestWorld world = new();
    readonly Transform emitter = new SceneObject
    {
        Transform = { LocalPosition = new(10, 0, 0), LocalEulerAngles = new(0, 90, 0) },
    }.Transform;

    /// <summary>
    /// The box of 2, 4, 6 becomes 6, 4, 2 through the emitter's turn. The half sphere averages
    /// UnitY / 2 because directions spread evenly over a hemisphere have a mean height of 0.5.
    /// </summary>
    public static TheoryData<EmitterShape, Bounds, Vector3> Shapes => new()
    {
        { new PointShape(), Box(new(10, 0, 0), Vector3.Zero), Vector3.Zero },
        { new SphereShape { radius = 2 }, Box(new(10, 0, 0), new(4)), Vector3.Zero },
        { new SphereShape { radius = 2, half = Vector3.UnitY }, Box(new(10, 1, 0), new(4, 2, 4)), Vector3.UnitY / 2 },
        { new ConeShape { radius = 1, angle = 0 }, Box(new(10, 0, 0), new(0, 2, 2)), Vector3.UnitX },
        { new ConeShape { radius = 1, angle = 0, axis = Vector3.UnitY }, Box(new(10, 0, 0), new(2, 0, 2)), Vector3.UnitY },
        { new BoxShape { size = new(2, 4, 6) }, Box(new(10, 0, 0), new(6, 4, 2)), Vector3.UnitX },
        { new MeshShape { mesh = Triangle }, Box(new(10, 1, -1), new(0, 2, 2)), -Vector3.UnitX },
    };

    /// <summary>In the plane of x and y, seen from behind.</summary>
    static Mesh Triangle => new([Vector3.Zero, new(0, 2, 0), new(2, 0, 0)], [0, 1, 2]) { Name = "Triangle" };

    [Theory]
    [MemberData(nameof(Shapes), DisableDiscoveryEnumeration = true)]
    public void Particles_fill_the_shape_and_set_out_its_way(EmitterShape shape, Bounds filled, Vector3 meanDirection)
    {
        var (luck, bounds, directions) = (new Luck(1), Bounds.Empty, Vector3.Zero);
        for (var i = 0; i < 4000; i++)
        {
            // Luck goes in by reference, so a pick carries on from the state the last one left.
            var (position, direction) = shape.PickInWorld(emitter, ref luck);
            bounds = bounds.With(position);
            directions += direction / 4000;
        }

        Assert.Equal(0, Vector3.Distance(filled.Min, bounds.Min), 0.25f);
        Assert.Equal(0, Vector3.Distance(filled.Max, bounds.Max), 0.25f);
        Assert.Equal(0, Vector3.Distance(meanDirection, directions), 0.05f);
    }

    [Fact]
    public void A_skinned_body_emits_from_its_present_pose()
    {
        var bone = World.Place(new SceneObject("Bone") { Transform = { LocalPosition = new(0, 50, 0) } });
        var body = World.Place(new SceneObject("Body")).Add<SkinnedMeshRenderer>();
        body.bones = [bone];
        body.mesh = new Mesh([Vector3.Zero, new(0, 2, 0), new(2, 0, 0)], [0, 1, 2])
        {
            BoneWeights = new BoneWeight[3],
            BindPoses = [Matrix4x4.Identity],
        };
        var luck = new Luck(1);

        // The emitter is at y = 0, so only the bone can lift the vertices from 0..2 to 50..52.
        var (position, _) = new MeshShape { renderer = body }.PickInWorld(emitter, ref luck);

        Assert.InRange(position.Y, 50, 52);
    }

    public void Dispose() => world.Dispose();

    static Bounds Box(Vector3 center, Vector3 size) => Bounds.Around(center, size);
}
