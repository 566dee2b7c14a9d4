using System.Diagnostics.CodeAnalysis;

namespace Hero.Respawning.Snap;

/// <summary>What a <see cref="GroupSnapperScript"/> has recorded.</summary>
public sealed class SnapAsset : Asset
{
    /// <summary>The place of a name is the number of its snap.</summary>
    public string[] snapNames = [""];

    public SnapGroup[] groups = [];

    public bool TryGetBySnappedObject(SnappedObject snappedObject, [NotNullWhen(true)] out SnapGroup? group)
    {
        group = Array.Find(groups, group => group.GetTidHash() == snappedObject.GetTidHash());
        return group is not null;
    }

    public void SaveSnap(SnapItem item, SnappedObject snappedObject)
    {
        if (!TryGetBySnappedObject(snappedObject, out var group))
            groups = [.. groups, group = new() { tid = snappedObject.tid }];
        group.SaveSnap(item);
    }
}
