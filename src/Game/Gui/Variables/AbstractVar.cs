namespace App.GUI;

/// <summary>A value for the screens that knows when it changed last.</summary>
public abstract class AbstractVar
{
    protected DirtyStamp dirtyStamp;

    public bool IsDirty(DirtyStamp lastSeen) => lastSeen.IsOlderThan(dirtyStamp);

    internal static bool AnyIsDirty(ReadOnlySpan<AbstractVar> candidates, DirtyStamp lastSeen)
    {
        foreach (var candidate in candidates)
            if (candidate.IsDirty(lastSeen))
                return true;
        return false;
    }
}
