/*
 * Lets a mesh act as a collider, either as single triangles or as one convex hull. IsHollow makes
 * that choice, and MakeShapes fetches the matching geometry from MeshShapes. Triangles have the
 * scale worked into their corners, while the hull is made unscaled and gets its scale through
 * Stretch. Changes of mesh or kind rebuild the shapes instead of refitting them.
 */
using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Engine.Physics;

/// <summary>
/// The shape of a mesh: its true surface for things that stand still or move by their transform, its convex hull on a body
/// that moves freely, as a trigger, or where <see cref="convex"/> is set.
/// </summary>
public sealed class MeshCollider : Collider
{
    /// <summary>
    /// Assigning the same mesh again also rebuilds, as the old value is not compared.
    /// </summary>
    [Authored] public Mesh? mesh { get; set { field = value; Rebuild(); } }

    [Authored] public bool convex { get; set { if (field != value) { field = value; Rebuild(); } } }

    public override Bounds Bounds =>
        mesh is null ? Bounds.Around(Transform.Position, default) : mesh.Bounds.Transformed(Transform.LocalToWorld);

    /// <summary>
    /// Without a body above, the null falls back to true, so a static mesh keeps its triangles.
    /// </summary>
    private protected override bool IsHollow =>
        !convex && !isTrigger && (PhysicsNode.BodyOver(Object).OrNull()?.isKinematic ?? true);

    /// <summary>
    /// Makes Detach clear the shapes, so the next Attach builds them from the mesh and kind of that
    /// moment.
    /// </summary>
    private protected override bool CanFitAgain => false;

    public override void AppendTriangles(List<Vector3> corners)
    {
        if (mesh is null)
            return;
        var toWorld = Transform.LocalToWorld;
        foreach (var index in mesh.Indices)
            corners.Add(Vector3.Transform(mesh.Positions[index], toWorld));
    }

    internal override void BodyChangedKind()
    {
        if (!convex)
            Rebuild();
    }

    /// <summary>The texture coordinates at a point on the surface.</summary>
    internal Vector2 UvAt(Vector3 point)
    {
        if (mesh is null || mesh.Uvs.Length == 0)
            return default;
        var local = Transform.InverseTransformPoint(point);
        var (best, answer) = (float.MaxValue, default(Vector2));
        for (var i = 0; i < mesh.Indices.Length; i += 3)
        {
            var (a, b, c) = (mesh.Indices[i], mesh.Indices[i + 1], mesh.Indices[i + 2]);
            var corner = mesh.Positions[a];
            var (ab, ac, way) = (mesh.Positions[b] - corner, mesh.Positions[c] - corner, local - corner);
            var normal = Vector3.Cross(ab, ac);
            var area = normal.LengthSquared();
            // A triangle without area has no normal to divide by.
            if (area == 0)
                continue;
            // Weights of b and c; a gets the rest. With ab (1, 0, 0), ac (0, 1, 0) and way (0.25,
            // 0.5, 0) they are 0.25 and 0.5, leaving 0.25 for a.
            var partB = Vector3.Dot(Vector3.Cross(way, ac), normal) / area;
            var partC = Vector3.Dot(Vector3.Cross(ab, way), normal) / area;
            // How far the point lies off this triangle, in the plane and above it.
            var error = MathF.Abs(Vector3.Dot(way, normal)) / MathF.Sqrt(area)
                + MathF.Max(0, -partB) + MathF.Max(0, -partC) + MathF.Max(0, partB + partC - 1);
            if (error < best)
                (best, answer) = (error, mesh.Uvs[a] * (1 - partB - partC) + mesh.Uvs[b] * partB + mesh.Uvs[c] * partC);
        }
        return answer;
    }

    private protected override void MakeShapes(List<RigidBodyShape> into, Vector3 scale)
    {
        if (mesh is null || mesh.Indices.Length == 0)
            return;
        if (!IsHollow)
        {
            into.Add(new ColliderShape(this, MeshShapes.Hull(mesh)));
            return;
        }
        var surface = MeshShapes.Surface(mesh, Vector3.Max(scale, new Vector3(Thinnest)));
        // Counts the surface's own triangles, since degenerate ones are left out of it.
        for (var i = 0; i < surface.Indices.Length; i++)
            into.Add(new ColliderTriangle(this, surface, i));
    }

    /// <summary>
    /// Nothing to fit: Sync detaches a hollow collider when its scale changes, and PlaceShapes
    /// stretches a hull.
    /// </summary>
    private protected override void FitShapes(Vector3 scale) { }

    private protected override JMatrix Stretch(Vector3 scale)
    {
        scale = Vector3.Max(scale, new Vector3(Thinnest));
        return JMatrix.CreateScale(scale.X, scale.Y, scale.Z);
    }
}
