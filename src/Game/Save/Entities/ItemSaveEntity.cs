namespace App.Save;

/// <summary>One of several of a kind: a dog, a song. Its id is its key word, and only copies of the same id are merged.</summary>
public abstract class ItemSaveEntity<T> : CloudSaveEntity<T> where T : ItemSaveEntity<T>
{
    protected ItemSaveEntity(string parentKey, string id)
    {
        GenerateEntityKey(parentKey, id);
        SettingsID = id;
    }

    public string SettingsID { get; }

    protected sealed override void OnCloudDataMerge(T cloudData)
    {
        if (cloudData.SettingsID == SettingsID)
            OnSameItemMerge(cloudData);
    }

    protected abstract void OnSameItemMerge(T cloudData);
}
