namespace Hero.Respawning.Snap;

/// <summary>How one object stood, below its parent, in a numbered snap.</summary>
public readonly record struct SnapItem(int index, Vector3 position, Quaternion rotation);

/// <summary>Something that is found by the hash of its name.</summary>
public abstract class SnapName
{
    public string tid = "";

    public bool tidHashLoaded;
    public int tidHash;

    public int GetTidHash()
    {
        if (!tidHashLoaded)
            (tidHash, tidHashLoaded) = (NameHash.Of(tid), true);
        return tidHash;
    }
}

/// <summary>An object whose poses are kept.</summary>
public sealed class SnappedObject : SnapName
{
    public SceneObject? gameObject;
}

/// <summary>All snaps of one object.</summary>
public sealed class SnapGroup : SnapName
{
    public SnapItem[] snaps = [];

    public bool TryGetByIndex(int snapIndex, out SnapItem item) => TryGetByIndex(snapIndex, out item, out _);

    public bool TryGetByIndex(int snapIndex, out SnapItem item, out int arrayIndex)
    {
        var found = Array.FindIndex(snaps, snap => snap.index == snapIndex);
        arrayIndex = Math.Max(0, found);
        item = found >= 0 ? snaps[found] : default;
        return found >= 0;
    }

    /// <summary>Takes the place of the one with the same number.</summary>
    public void SaveSnap(SnapItem item)
    {
        if (TryGetByIndex(item.index, out _, out var at))
            snaps[at] = item;
        else
            snaps = [.. snaps, item];
    }
}
