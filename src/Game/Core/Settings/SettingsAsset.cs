namespace App.Core;

/// <summary>A catalogue: entries in a designer's order, found by exact id.</summary>
public abstract class SettingsAsset<T> : Asset, ISettingsAsset where T : SettingsItem
{
    public List<T> items = [];

    public IReadOnlyList<T> Items => items;

    /// <summary>The first entry of that id, or null.</summary>
    public T? this[string id] => Get(id);

    public T? Get(string id)
    {
        foreach (var item in items)
            if (item.id == id)
                return item;
        return null;
    }

    void ISettingsAsset.GetSettings(List<SettingsItem> list) => list.AddRange(items);
}
