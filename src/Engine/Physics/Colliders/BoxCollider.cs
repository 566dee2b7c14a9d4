/*
 * Gives an object a box-shaped outline, in the simulation and as triangles. Edits to centre or
 * size go through Changed, which queues a sync while the collider is on; that sync refits the
 * existing box instead of making a new one. The centre reaches the simulation through the pose, so
 * only the size is fitted here.
 */
using Jitter2.Collision.Shapes;

namespace Engine.Physics;

public sealed class BoxCollider : Collider
{
    // Corners by the signs of x, y and z in bits 0, 1 and 2; each face turns clockwise seen from outside.
    static readonly byte[] faces = [0, 2, 3, 1, 4, 5, 7, 6, 0, 1, 5, 4, 2, 6, 7, 3, 0, 4, 6, 2, 1, 3, 7, 5];

    [Authored] public Vector3 center { get; set { field = OddNumbers.Refuse(this, value, field, "a center"); Changed(); } }

    [Authored]
    public Vector3 size
    {
        get;
        set { field = OddNumbers.Refuse(this, value, field, "a size"); Changed(); }
    } = Vector3.One;

    public override Bounds Bounds => Bounds.Around(center, Vector3.Abs(size)).Transformed(Transform.LocalToWorld);

    private protected override Vector3 Center => center;

    public override void AppendTriangles(List<Vector3> corners)
    {
        for (var face = 0; face < faces.Length; face += 4)
            foreach (var corner in (ReadOnlySpan<int>)[0, 1, 2, 0, 2, 3])
            {
                var signs = faces[face + corner];
                // Turns bits into half-unit offsets: signs 3 has x and y set, giving (0.5, 0.5,
                // -0.5).
                var side = new Vector3(signs & 1, signs >> 1 & 1, signs >> 2) - new Vector3(0.5f);
                corners.Add(Transform.TransformPoint(center + side * Vector3.Abs(size)));
            }
    }

    private protected override void MakeShapes(List<RigidBodyShape> into, Vector3 scale) =>
        into.Add(new ColliderShape(this, new BoxShape(SizeAt(scale))));

    private protected override void FitShapes(Vector3 scale) => ((BoxShape)SolidShape!.OriginalShape).Size = SizeAt(scale);

    /// <summary>
    /// A size of (2, 0, -3) at scale 1 becomes (2, 0.001, 3).
    /// </summary>
    Vector3 SizeAt(Vector3 scale) => Vector3.Clamp(Vector3.Abs(size) * scale, new Vector3(Thinnest), new Vector3(Widest));
}
