/*
 * Caches the triangle surfaces and the convex hull of each mesh, so that colliders sharing a mesh
 * share the costly work. Surface and Hull both go through For, which empties the record when the
 * mesh's version has changed. They then fill it on demand under the record's lock.
 */
using System.Runtime.CompilerServices;
using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Engine.Physics;

/// <summary>Meshes prepared for the simulation, once for all colliders that use the same one.</summary>
internal static class MeshShapes
{
    /// <summary>With more corners than this a hull is thinned out.</summary>
    const int MostCorners = 120;

    /// <summary>
    /// Keys are held weakly, so an entry does not keep its mesh alive.
    /// </summary>
    static readonly ConditionalWeakTable<Mesh, Prepared> known = [];

    public static TriangleMesh Surface(Mesh mesh, Vector3 scale)
    {
        var prepared = For(mesh);
        lock (prepared)
        {
            // Kept by exact scale, because the scale is multiplied into the corners: (1, 1, 1) and
            // (2, 2, 2) give two surfaces.
            if (!prepared.Surfaces.TryGetValue(scale, out var surface))
                surface = prepared.Surfaces[scale] = TriangleMesh.Create<Vector3>(
                    Array.ConvertAll(mesh.Positions, position => position * scale), mesh.Indices, ignoreDegenerated: true);
            return surface;
        }
    }

    public static RigidBodyShape Hull(Mesh mesh)
    {
        var prepared = For(mesh);
        // Callers get a clone or a new plate; the cached hull itself is not handed out.
        lock (prepared)
            return prepared.Hull?.Clone() ?? (prepared.IsFlat ? Plate(mesh) : MakeHull(prepared, mesh));
    }

    static RigidBodyShape MakeHull(Prepared prepared, Mesh mesh)
    {
        var corners = mesh.Positions.Distinct().Select(corner => (JVector)corner).ToList();
        if (corners.Count > MostCorners)
            corners = ShapeHelper.SampleHull(corners, subdivisions: 2);
        try
        {
            prepared.Hull = new PointCloudShape(corners);
            return prepared.Hull.Clone();
        }
        catch (ArgumentException)
        {
            // Remembered so that later calls go straight to the plate instead of failing again.
            prepared.IsFlat = true;
            return Plate(mesh);
        }
    }

    /// <summary>A mesh without volume has no hull to compute with: a thin box takes its place.</summary>
    static RigidBodyShape Plate(Mesh mesh) => new TransformedShape(
        new BoxShape(Vector3.Max(mesh.Bounds.Size, new Vector3(0.001f))), mesh.Bounds.Center);

    static Prepared For(Mesh mesh)
    {
        var prepared = known.GetOrCreateValue(mesh);
        lock (prepared)
        {
            if (prepared.Version == mesh.Version)
                return prepared;
            // Version and contents change under one lock, so no old surface or hull is found under
            // the new version.
            prepared.Version = mesh.Version;
            prepared.Surfaces.Clear();
            prepared.Hull = null;
            prepared.IsFlat = false;
            return prepared;
        }
    }

    sealed class Prepared
    {
        public readonly Dictionary<Vector3, TriangleMesh> Surfaces = [];
        public PointCloudShape? Hull;
        public bool IsFlat;
        public int Version;
    }
}
