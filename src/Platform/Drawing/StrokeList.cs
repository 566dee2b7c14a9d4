namespace Platform.Drawing;

/// <summary>Strokes with the key by which they are sorted; keeps its memory from picture to picture.</summary>
internal sealed class StrokeList
{
    ulong[] keys = new ulong[256];
    Stroke[] strokes = new Stroke[256];
    int count;

    public void Clear()
    {
        // Also lets go of what was destroyed.
        Array.Clear(strokes, 0, count);
        count = 0;
    }

    public void Add(ulong key, in Stroke stroke)
    {
        if (count == keys.Length)
        {
            Array.Resize(ref keys, count * 2);
            Array.Resize(ref strokes, count * 2);
        }
        keys[count] = key;
        strokes[count++] = stroke;
    }

    public ReadOnlySpan<Stroke> Sorted()
    {
        Array.Sort(keys, strokes, 0, count);
        return strokes.AsSpan(0, count);
    }
}
