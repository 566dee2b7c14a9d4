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

    /// <summary>The vertices of each group, and the first corners of the triangles that meet there.</summary>
    readonly Members vertices, faces;
    readonly bool[] isWanted;
    readonly List<int> wanted;

    NormalGroups(Mesh mesh)
    {
        indices = mesh.Indices;
        groupOf = new int[mesh.Positions.Length];
        var numbers = new Dictionary<(Vector3, Vector3), int>(groupOf.Length);
        for (var i = 0; i < groupOf.Length; i++)
        {
            ref var number = ref CollectionsMarshal.GetValueRefOrAddDefault(numbers, (mesh.Positions[i], mesh.Normals[i]), out var isOld);
            if (!isOld)
                number = numbers.Count - 1;
            groupOf[i] = number;
        }
        isWanted = new bool[numbers.Count];
        wanted = new(numbers.Count);
        vertices = new(numbers.Count, groupOf.Length, vertex => groupOf[vertex], vertex => vertex);
        faces = new(numbers.Count, indices.Length, corner => groupOf[indices[corner]], corner => corner - corner % 3);
    }

    public static NormalGroups Of(Mesh mesh) => known.TryGetValue(mesh.Indices, out var found) ? found : Find(mesh);

    static NormalGroups Find(Mesh mesh) => known.GetValue(mesh.Indices, _ => new(mesh));

    public void Renew(Mesh mesh, Bounds around)
    {
        for (var i = 0; i < groupOf.Length; i++)
            if (around.Contains(mesh.Positions[i]))
                foreach (var face in faces.Of(groupOf[i]))
                    for (var corner = face; corner < face + 3; corner++)
                        Want(groupOf[indices[corner]]);
        foreach (var group in wanted)
            Renew(mesh, group);
        wanted.Clear();
    }

    void Want(int group)
    {
        if (isWanted[group])
            return;
        isWanted[group] = true;
        wanted.Add(group);
    }

    void Renew(Mesh mesh, int group)
    {
        isWanted[group] = false;
        var sum = Vector3.Zero;
        foreach (var face in faces.Of(group))
        {
            // By their area, so that slivers do not tilt the large faces beside them.
            var corner = mesh.Positions[indices[face]];
            sum += Vector3.Cross(mesh.Positions[indices[face + 1]] - corner, mesh.Positions[indices[face + 2]] - corner);
        }
        if (sum == Vector3.Zero)
            return;
        var normal = Vector3.Normalize(sum);
        foreach (var vertex in vertices.Of(group))
            mesh.Normals[vertex] = normal;
    }

    /// <summary>What belongs to each group, in one list for all: a list a group would take ten times the memory.</summary>
    sealed class Members
    {
        readonly int[] starts, items;

        public Members(int groups, int count, Func<int, int> groupOf, Func<int, int> itemOf)
        {
            (starts, items) = (new int[groups + 1], new int[count]);
            for (var i = 0; i < count; i++)
                starts[groupOf(i)]++;
            for (var group = 1; group <= groups; group++)
                starts[group] += starts[group - 1];
            // Filled from their ends, so that each group's start is right in the end.
            for (var i = count - 1; i >= 0; i--)
                items[--starts[groupOf(i)]] = itemOf(i);
        }

        public ReadOnlySpan<int> Of(int group) => items.AsSpan(starts[group]..starts[group + 1]);
    }
}
