namespace App.Core;

/// <summary>
/// Lends out things that lie below it in the scene, in no fixed order. It owns them for as long as the scene lasts.
/// </summary>
public abstract class Pooler<T> : Component where T : Component
{
    readonly List<T> used = new(20);
    readonly List<T> pooledItems = new(20);
    readonly List<T> allItems = new(20);
    readonly SceneObject parentForUnused = new("PooledItems") { Active = false };

    public IReadOnlyList<T> AllItems => allItems;

    /// <summary>Any free item; null when all are in use.</summary>
    public virtual T? Pop()
    {
        pooledItems.RemoveAll(static pooled => !pooled.Exists());
        if (IsEmpty())
            return null;
        var item = Chance.Of(pooledItems);
        Take(item);
        return item;
    }

    /// <summary>This very one. False when it is in use.</summary>
    public bool Take(T item)
    {
        if (!item.Exists() || !pooledItems.Remove(item))
            return false;
        used.Add(item);
        item.Object.SetParent(null);
        return true;
    }

    /// <summary>Returns an item. Doing so twice does no harm.</summary>
    public void Push(T item)
    {
        used.Remove(item);
        pooledItems.AddUnique(item);
        item.Object.SetParent(parentForUnused);
    }

    public bool IsLent(T item) => used.Contains(item);

    public bool OwningItem(T item) => allItems.Contains(item);

    public bool IsEmpty() => pooledItems.Count == 0;

    /// <summary>The number of free items.</summary>
    public int Count() => pooledItems.Count;

    /// <summary>Puts a new item in the place of one that is not in use; without such a one nothing happens.</summary>
    public void SubstituteItem(T subItem)
    {
        var replaced = allItems.Find(item => item.Exists() && !used.Contains(item));
        if (!replaced.Exists())
            return;
        pooledItems.Remove(replaced);
        allItems.Remove(replaced);
        replaced.Object.Destroy();
        allItems.Add(subItem);
        Push(subItem);
    }

    protected override void OnCreated()
    {
        parentForUnused.SetParent(Object);
        foreach (var item in FindAllBelow<T>())
        {
            allItems.Add(item);
            Push(item);
        }
    }
}
