namespace App.Save;

/// <summary>A save entity that can take over progress from another copy of itself.</summary>
public abstract class CloudSaveEntity<T> : AbstractSaveEntity where T : CloudSaveEntity<T>
{
    public void MergeCloudData(T? cloudData)
    {
        if (cloudData is not null)
            OnCloudDataMerge(cloudData);
    }

    /// <summary>There is no cloud to synchronise with.</summary>
    public void SynchronizeCloudData() { }

    protected abstract void OnCloudDataMerge(T cloudData);

    /// <summary>Lets each child take over from its counterpart in the other copy.</summary>
    protected static void MergeChildren<TChild>(List<TChild> local, List<TChild> cloud, Func<TChild, TChild, bool> pair)
        where TChild : CloudSaveEntity<TChild>
    {
        foreach (var child in local)
            child.MergeCloudData(cloud.Find(other => pair(child, other)));
    }
}
