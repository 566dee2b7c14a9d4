/*
 * Carries three lists that are set together, and are empty until then.
 */
namespace App.Core;

/// <summary>How a collection changed from one state to the next.</summary>
public sealed class NotifyChangedItems<T>
{
    public NotifyChangedItems() { }

    public NotifyChangedItems(List<T> addedItems, List<T> removedItems, List<T> noChangedItems) =>
        Initialize(addedItems, removedItems, noChangedItems);

    public List<T> AddedItems { get; private set; } = [];

    public List<T> RemovedItems { get; private set; } = [];

    public List<T> NoChangedItems { get; private set; } = [];

    /// <summary>
    /// Keeps the given lists themselves, not copies, so later changes to them show here; another
    /// call replaces all three.
    /// </summary>
    public void Initialize(List<T> addedItems, List<T> removedItems, List<T> noChangedItems) =>
        (AddedItems, RemovedItems, NoChangedItems) = (addedItems, removedItems, noChangedItems);
}
