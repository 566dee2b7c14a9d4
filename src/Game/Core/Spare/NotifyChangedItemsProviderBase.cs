namespace App.Core;

/// <summary>Compares two states of a collection; what they are is up to the derived class.</summary>
public abstract class NotifyChangedItemsProviderBase<TItem, TInitData> where TInitData : NotifyChangedInitDataBase
{
    public NotifyChangedItems<TItem> GetNotifyChangedItems(TInitData initData) => GetNotifyChangedItems_Internal(initData);

    protected virtual NotifyChangedItems<TItem> GetNotifyChangedItems_Internal(TInitData initData) =>
        new(GetAddedItems(initData), GetRemovedItems(initData), GetNotChangedItems(initData));

    /// <summary>Appends the item unless one already listed objects to it.</summary>
    protected virtual void Add(TItem item, List<TItem> items)
    {
        if (items.TrueForAll(listed => CanAddItem_Internal(item, listed)))
            items.Add(item);
    }

    /// <summary>Whether the item may join a list that holds the other one. Here: only beside its equals.</summary>
    protected virtual bool CanAddItem_Internal(TItem item, TItem listed) =>
        listed is null || EqualityComparer<TItem>.Default.Equals(item, listed);

    protected abstract List<TItem> GetAddedItems(TInitData initData);

    protected abstract List<TItem> GetRemovedItems(TInitData initData);

    protected abstract List<TItem> GetNotChangedItems(TInitData initData);
}
