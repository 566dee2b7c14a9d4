using Engine.Navigation.Ground;

namespace Engine.Navigation.Routes;

/// <summary>
/// What a search notes on each link or polygon it comes across. All tiles share one store, since whatever stands down on the ground for a
/// while cuts its tile into more pieces: only the whole city's count needs room.
/// </summary>
internal sealed class SearchNotes<T>(int tiles, int count, T blank)
{
    /// <summary>By tile: where its notes begin.</summary>
    readonly int[] starts = new int[tiles];

    T[] notes = new T[WithRoom(count)];
    int used;

    public void Clear()
    {
        Array.Fill(starts, WalkMesh.None);
        used = 0;
    }

    /// <param name="count">How many its tile has.</param>
    public ref T Of(int id, int count)
    {
        ref var start = ref starts[WalkMesh.TileOf(id)];
        if (start == WalkMesh.None)
            start = Begin(count);
        return ref notes[start + WalkMesh.PlaceOf(id)];
    }

    int Begin(int count)
    {
        var start = used;
        used += count;
        if (notes.Length < used)
            Array.Resize(ref notes, WithRoom(used));
        notes.AsSpan(start, count).Fill(blank);
        return start;
    }

    static int WithRoom(int count) => count + count / 4;
}
