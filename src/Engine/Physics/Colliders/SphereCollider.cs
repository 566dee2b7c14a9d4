/*
 * Gives an object a ball-shaped outline whose radius comes from RadiusAt, for the simulation, the
 * bounds and the triangles alike. Edits queue a sync that resizes the existing sphere.
 */
using Jitter2.Collision.Shapes;

namespace Engine.Physics;

/// <summary>Stays round: the largest scale counts.</summary>
public sealed class SphereCollider : Collider
{
    [Authored] public Vector3 center { get; set { field = OddNumbers.Refuse(this, value, field, "a center"); Changed(); } }

    [Authored] public float radius { get; set { field = OddNumbers.Refuse(this, value, field, "a radius"); Changed(); } } = 0.5f;

    /// <summary>
    /// Abs comes first because a mirrored scale of (-3, 1, 1) must count as 3, not 1.
    /// </summary>
    public override Bounds Bounds =>
        Bounds.Around(Transform.TransformPoint(center), new Vector3(RadiusAt(Vector3.Abs(Transform.WorldScale)) * 2));

    private protected override Vector3 Center => center;

    public override void AppendTriangles(List<Vector3> corners)
    {
        var middle = Transform.TransformPoint(center);
        // Passing the same point for both ends makes the round surface a sphere.
        RoundSurface.Append(corners, middle, middle, RadiusAt(Vector3.Abs(Transform.WorldScale)));
    }

    private protected override void MakeShapes(List<RigidBodyShape> into, Vector3 scale) =>
        into.Add(new ColliderShape(this, new SphereShape(RadiusAt(scale))));

    private protected override void FitShapes(Vector3 scale) =>
        ((SphereShape)SolidShape!.OriginalShape).Radius = RadiusAt(scale);

    /// <summary>
    /// Radius 0.5 at scale (1, 3, 2) gives 1.5.
    /// </summary>
    float RadiusAt(Vector3 scale) =>
        Math.Clamp(MathF.Abs(radius) * MathF.Max(scale.X, MathF.Max(scale.Y, scale.Z)), Thinnest, Widest);
}
