/*
 * Gives an object a capsule-shaped outline along one of its own axes. SizeAt turns radius, height
 * and scale into the radius and the straight length between the round ends, and both the
 * simulation's shape and InWorld build on it. InWorld then serves the bounds and the triangles, so
 * these follow the same clamped measures. Turn tilts the capsule, which lies along Y, onto the
 * chosen axis.
 */
using Jitter2.Collision.Shapes;

namespace Engine.Physics;

public sealed class CapsuleCollider : Collider
{
    [Authored] public Vector3 center { get; set { field = OddNumbers.Refuse(this, value, field, "a center"); Changed(); } }

    [Authored] public float radius { get; set { field = OddNumbers.Refuse(this, value, field, "a radius"); Changed(); } } = 0.5f;

    /// <summary>From end to end, the round ends included.</summary>
    [Authored] public float height { get; set { field = OddNumbers.Refuse(this, value, field, "a height"); Changed(); } } = 2;

    /// <summary>The own axis along which it lies.</summary>
    [Authored] public CapsuleAxis axis { get; set { field = value; Changed(); } } = CapsuleAxis.Y;

    public override Bounds Bounds
    {
        get
        {
            var (one, other, thick) = InWorld();
            return Bounds.Of([one, other]).Grown(thick);
        }
    }

    private protected override Vector3 Center => center;

    /// <summary>
    /// The quarter turn for X takes +Y to -X, which makes no difference because both ends are
    /// alike.
    /// </summary>
    private protected override Quaternion Turn => axis switch
    {
        CapsuleAxis.X => Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.PI / 2),
        CapsuleAxis.Z => Quaternion.CreateFromAxisAngle(Vector3.UnitX, MathF.PI / 2),
        _ => Quaternion.Identity,
    };

    public override void AppendTriangles(List<Vector3> corners)
    {
        var (one, other, thick) = InWorld();
        RoundSurface.Append(corners, one, other, thick);
    }

    private protected override void MakeShapes(List<RigidBodyShape> into, Vector3 scale)
    {
        var (thick, straight) = SizeAt(scale);
        into.Add(new ColliderShape(this, new CapsuleShape(thick, straight)));
    }

    private protected override void FitShapes(Vector3 scale)
    {
        // Needs the single shape that MakeShapes added; it is resized in place.
        var shape = (CapsuleShape)SolidShape!.OriginalShape;
        (shape.Radius, shape.Length) = SizeAt(scale);
    }

    (float Radius, float Straight) SizeAt(Vector3 scale)
    {
        var (along, across) = axis switch
        {
            CapsuleAxis.X => (scale.X, MathF.Max(scale.Y, scale.Z)),
            CapsuleAxis.Z => (scale.Z, MathF.Max(scale.X, scale.Y)),
            _ => (scale.Y, MathF.Max(scale.X, scale.Z)),
        };
        // With axis Y, radius 0.5, height 2 and scale (1, 3, 2), across is 2 and thick is 1,
        // leaving 6 - 2 = 4 straight.
        var thick = Math.Clamp(MathF.Abs(radius) * across, Thinnest, Widest);
        // A height below twice the radius leaves only the thinnest straight part, so the capsule
        // is practically a sphere.
        return (thick, Math.Clamp(MathF.Abs(height) * along - thick * 2, Thinnest, Widest));
    }

    /// <summary>The centres of its round ends and its radius.</summary>
    (Vector3 One, Vector3 Other, float Radius) InWorld()
    {
        var (thick, straight) = SizeAt(Vector3.Abs(Transform.WorldScale));
        var middle = Transform.TransformPoint(center);
        var half = Vector3.Transform(Vector3.UnitY, Transform.Rotation * Turn) * (straight / 2);
        return (middle - half, middle + half, thick);
    }
}

public enum CapsuleAxis
{
    X,
    Y,
    Z,
}
