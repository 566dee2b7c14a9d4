using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine.Rendering;

/// <summary>
/// Which corners of a mesh share their light, found once for all copies of a model, so that the normals around a dent are renewed
/// without looking at the rest. Edges stay as round or sharp as they were modelled.
/// </summary>
internal sealed class NormalGroups
{
    static readonly ConditionalWeakTable<int[], NormalGroups> known = [];

    readonly int[] indices;
    readonly int[] groupOf;
    readonly List<Group> groups = [];
    readonly List<int> wanted = [];

    NormalGroups(Mesh mesh)
    {
        indices = mesh.Indices;
        groupOf = new int[mesh.Positions.Length];
        var numbers = new Dictionary<(Vector3, Vector3), int>();
        for (var i = 0; i < groupOf.Length; i++)
        {
            ref var number = ref CollectionsMarshal.GetValueRefOrAddDefault(numbers, (mesh.Positions[i], mesh.Normals[i]), out var isOld);
            if (!isOld)
            {
                number = groups.Count;
                groups.Add(new([], []));
            }
            groupOf[i] = number;
            groups[number].Vertices.Add(i);
        }
        for (var i = 0; i < indices.Length; i++)
            groups[groupOf[indices[i]]].Faces.Add(i - i % 3);
    }

    public static NormalGroups Of(Mesh mesh) => known.GetValue(mesh.Indices, _ => new(mesh));

    public void Renew(Mesh mesh, Bounds around)
    {
        for (var i = 0; i < groupOf.Length; i++)
            if (around.Contains(mesh.Positions[i]))
                foreach (var face in groups[groupOf[i]].Faces)
                    for (var corner = face; corner < face + 3; corner++)
                        Want(groupOf[indices[corner]]);
        foreach (var group in wanted)
            Renew(mesh, groups[group]);
        wanted.Clear();
    }

    void Want(int group)
    {
        if (groups[group].IsWanted)
            return;
        groups[group].IsWanted = true;
        wanted.Add(group);
    }

    void Renew(Mesh mesh, Group group)
    {
        group.IsWanted = false;
        var sum = Vector3.Zero;
        foreach (var face in group.Faces)
        {
            // By their area, so that slivers do not tilt the large faces beside them.
            var corner = mesh.Positions[indices[face]];
            sum += Vector3.Cross(mesh.Positions[indices[face + 1]] - corner, mesh.Positions[indices[face + 2]] - corner);
        }
        if (sum == Vector3.Zero)
            return;
        var normal = Vector3.Normalize(sum);
        foreach (var vertex in group.Vertices)
            mesh.Normals[vertex] = normal;
    }

    /// <summary>Vertices at one place with one normal, and the first corners of the triangles that meet there.</summary>
    sealed record Group(List<int> Vertices, List<int> Faces)
    {
        public bool IsWanted { get; set; }
    }
}
