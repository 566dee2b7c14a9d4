namespace Hero.Respawning.Snap;

/// <summary>Records how a group of objects stands, as often as one likes, and puts them back.</summary>
public sealed class GroupSnapperScript : Component
{
    public SnapAsset snapData = null!;
    public SnappedObject?[] snappedObjects = [null];

    /// <summary>Records the present poses under this number.</summary>
    public void SnapToIndex(int index)
    {
        foreach (var snapped in snappedObjects)
            if (snapped is not null && snapped.gameObject.Exists())
            {
                var place = snapped.gameObject.Transform;
                snapData.SaveSnap(new(index, place.LocalPosition, place.LocalRotation), snapped);
            }
    }

    /// <summary>Objects without a pose of that number stay where they are.</summary>
    /// <param name="registerUndo">For editors; the game takes nothing back.</param>
    public void ApplySnap(int snapIndex, bool registerUndo = false)
    {
        foreach (var snapped in snappedObjects)
            if (snapped is not null && snapped.gameObject.Exists() && snapData.TryGetBySnappedObject(snapped, out var group)
                && group.TryGetByIndex(snapIndex, out var pose))
                snapped.gameObject.Transform.SetLocalPose(pose.position, pose.rotation);
    }

    public void ApplySnap(string snapName, bool registerUndo = false)
    {
        var index = Array.IndexOf(snapData.snapNames, snapName);
        if (index >= 0)
            ApplySnap(index, registerUndo);
        else
            Log.Error($"Snap '{snapName}' was not found.");
    }
}
