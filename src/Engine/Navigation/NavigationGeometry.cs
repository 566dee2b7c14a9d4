using System.Runtime.InteropServices;
using System.Security.Cryptography;
using Engine.Navigation.Baking;

namespace Engine.Navigation;

/// <summary>What the navigation mesh is baked from: everything that stands still, and the areas marked on it.</summary>
public sealed class NavigationGeometry
{
    static readonly Vector3[] boxCorners =
    [
        new(-1, -1, -1), new(1, -1, -1), new(-1, 1, -1), new(1, 1, -1),
        new(-1, -1, 1), new(1, -1, 1), new(-1, 1, 1), new(1, 1, 1),
    ];

    static readonly int[] boxTriangles =
    [
        2, 7, 3, 2, 6, 7, 0, 1, 5, 0, 5, 4, 0, 2, 3, 0, 3, 1, 4, 5, 7, 4, 7, 6, 0, 4, 6, 0, 6, 2, 1, 3, 7, 1, 7, 5,
    ];

    internal List<Vector3> Corners { get; } = [];

    internal List<GeometryPiece> Pieces { get; } = [];

    internal List<AreaBox> Areas { get; } = [];

    /// <summary>A closed convex shape, three corners a triangle: nobody walks inside it.</summary>
    public void AddSolid(ReadOnlySpan<Vector3> triangles, int area = NavigationAreas.Walkable)
    {
        Pieces.Add(new(Corners.Count, triangles.Length, (byte)area, true));
        Corners.AddRange(triangles);
    }

    /// <summary>Loose triangles, three corners each; cross(b - a, c - a) points to the side one can stand on.</summary>
    public void AddSurface(ReadOnlySpan<Vector3> triangles, int area = NavigationAreas.Walkable)
    {
        for (var i = 0; i < triangles.Length; i += 3)
            Pieces.Add(new(Corners.Count + i, 3, (byte)area, false));
        Corners.AddRange(triangles);
    }

    public void AddBox(Vector3 center, Vector3 size, Quaternion rotation, int area = NavigationAreas.Walkable)
    {
        Span<Vector3> triangles = stackalloc Vector3[boxTriangles.Length];
        for (var i = 0; i < triangles.Length; i++)
            triangles[i] = center + Vector3.Transform(boxCorners[boxTriangles[i]] * size / 2, rotation);
        AddSolid(triangles, area);
    }

    /// <summary>All ground inside the box becomes this kind. Later boxes win over earlier ones.</summary>
    public void MarkArea(Vector3 center, Vector3 size, Quaternion rotation, int area) =>
        Areas.Add(new(center, size / 2, Quaternion.Conjugate(rotation), (byte)area));

    /// <summary>Equal for equal input, on every machine.</summary>
    internal byte[] Hash(NavigationSettings settings)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        hash.AppendData(MemoryMarshal.AsBytes<float>(
            [settings.AgentRadius, settings.AgentHeight, settings.StepHeight, settings.SteepestSlope, settings.SmallestIsland]));
        hash.AppendData(MemoryMarshal.AsBytes(CollectionsMarshal.AsSpan(Corners)));
        hash.AppendData(MemoryMarshal.AsBytes(CollectionsMarshal.AsSpan(Pieces)));
        hash.AppendData(MemoryMarshal.AsBytes(CollectionsMarshal.AsSpan(Areas)));
        return hash.GetHashAndReset();
    }
}
