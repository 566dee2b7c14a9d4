using System.Runtime.CompilerServices;

namespace App.Vehicles;

/// <summary>
/// The undented form of a mesh, read once for all vehicles that share it, and copies of it to be dented. One is always ready: a
/// crash is no moment to copy a whole car.
/// </summary>
sealed class MeshCache : IThreadPoolWorkItem
{
    const float SmallestSize = 0.1f;

    /// <summary>More are not kept ready: after a pile-up the city would hold a scrapyard of them for ever.</summary>
    const int MostReady = 2;

    /// <summary>Some places build their things anew for every visit: their meshes go with them.</summary>
    static readonly ConditionalWeakTable<Mesh, MeshCache> known = [];

    readonly Stack<Mesh> copies = new(MostReady);
    bool isPrepared;

    MeshCache(Mesh mesh)
    {
        Shared = mesh;
        (Vertices, Colors, Bounds) = (mesh.Positions, mesh.Colors, mesh.Bounds);
        var size = Vector3.Max(Bounds.Size, new(SmallestSize));
        SizeFactor = new Vector3(MathF.Max(size.X, MathF.Max(size.Y, size.Z))) / size;
    }

    public Mesh Shared { get; }

    public Vector3[] Vertices { get; }

    public Color[] Colors { get; }

    public Bounds Bounds { get; }

    /// <summary>Dents weigh more along the thin axes of a mesh.</summary>
    public Vector3 SizeFactor { get; }

    public static MeshCache Of(Mesh mesh) => known.GetValue(mesh, static mesh => new(mesh));

    public Color ColorOf(int vertex) => Colors.Length > 0 ? Colors[vertex] : Color.White;

    /// <summary>Makes the first copy in the background.</summary>
    public void HaveCopyReady()
    {
        if (isPrepared)
            return;
        isPrepared = true;
        SideThread.Do(this);
    }

    public Mesh LendCopy()
    {
        Mesh? ready;
        lock (copies)
            isPrepared = copies.TryPop(out ready) && copies.Count > 0;
        HaveCopyReady();
        return ready ?? MakeCopy();
    }

    public void TakeBack(Mesh copy)
    {
        lock (copies)
            if (copies.Count >= MostReady)
                return;
        Shared.Positions.CopyTo(copy.Positions, 0);
        Shared.Normals.CopyTo(copy.Normals, 0);
        for (var i = 0; i < copy.Colors.Length; i++)
            copy.Colors[i] = ColorOf(i);
        copy.Changed();
        lock (copies)
            copies.Push(copy);
    }

    void IThreadPoolWorkItem.Execute()
    {
        var copy = MakeCopy();
        copy.PrepareNormals();
        lock (copies)
            copies.Push(copy);
    }

    Mesh MakeCopy()
    {
        var copy = Shared.Copy();
        return copy.Colors.Length == copy.Positions.Length ? copy : copy.Tinted(Color.White);
    }
}
