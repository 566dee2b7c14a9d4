/*
 * Moves a window over the catalogue entries of one kind. Initialize must come first: it takes the
 * entries and the window's size and rebuilds the id order only when the kind changes. Load then
 * finds the shown item, steps to a neighbour if asked, and has LoadBatch gather the entries around
 * it. The static methods compare such a batch with the existing items to tell what to create and
 * what to destroy.
 */
namespace App.Clothing;

/// <summary>Chooses which things of one kind from the catalogue have to be at hand, and in which order they are shown.</summary>
public sealed class ResourcesClothingLoader
{
    /// <summary>
    /// Reused for every batch, so what LoadBatch returns holds only until the next LoadBatch or
    /// Initialize.
    /// </summary>
    readonly List<CharacterClothingItemSettingsItem> batch = [];
    List<CharacterClothingItemSettingsItem>? availableItems;
    byte batchSizeInOneDirection = 1;

    public ClothesKind CurrentSelectedClothesKind
    {
        get;
        private set
        {
            // Set on each assignment, so choosing the same kind again clears both flags. The
            // comparison must come before field takes the new value, or it would never see a
            // change.
            IsRequiredUnloadUnusedClothing = IsRequieredReloadAllOrderedIds = value != field;
            if (value != field)
                PreviousClothesKind = field;
            field = value;
        }
    }

    public ClothesKind PreviousClothesKind { get; private set; }

    /// <summary>Of what the person brings along and of the whole catalogue.</summary>
    public List<string> AllOrderedClothingItemIds { get; } = new(30);

    public bool IsRequiredUnloadUnusedClothing { get; private set; }

    public bool IsRequieredReloadAllOrderedIds { get; private set; }

    public void Initialize<T>(byte batchSize, List<CharacterClothingItemSettingsItem> entries, List<T>? items, ClothesKind kind)
        where T : class, IClothesItem
    {
        (batchSizeInOneDirection, availableItems) = (batchSize, entries);
        batch.Clear();
        batch.EnsureCapacity(GetItemsCount());
        CurrentSelectedClothesKind = kind;
        if (!IsRequieredReloadAllOrderedIds)
            return;
        AllOrderedClothingItemIds.Clear();
        AllOrderedClothingItemIds.AddRange((items ?? []).Where(static item => !item.IsFromResources).Select(static item => item.Id));
        AllOrderedClothingItemIds.AddRange(entries.Select(static entry => entry.id));
    }

    /// <summary>The entries around the one that a step leads to; null without a catalogue.</summary>
    public List<CharacterClothingItemSettingsItem>? Load(IClothesItem? shown, BrowseDirection direction)
    {
        if (availableItems is not { Count: > 0 })
            return null;
        // Without a shown item, or with one that the catalogue lacks (FindIndex gives -1),
        // counting starts from the first entry.
        var current = shown.Exists() ? Math.Max(0, availableItems.FindIndex(entry => IsEquals(entry, shown))) : 0;
        return LoadBatch(availableItems[Wrapped(direction switch
        {
            BrowseDirection.Right => current + 1,
            BrowseDirection.Left => current - 1,
            _ => current,
        })]);
    }

    public List<CharacterClothingItemSettingsItem> LoadBatch(CharacterClothingItemSettingsItem entry)
    {
        batch.Clear();
        var middle = availableItems!.IndexOf(entry);
        // With 5 entries, a size of 1 and entry 0 in the middle, the batch is 4, 0, 1. If the
        // catalogue is smaller than the window, indices wrap onto entries already taken, which
        // must not enter twice.
        for (var step = -1; step >= -batchSizeInOneDirection; step--)
            batch.AddUnique(availableItems[Wrapped(middle + step)]);
        for (var step = 0; step <= batchSizeInOneDirection; step++)
            batch.AddUnique(availableItems[Wrapped(middle + step)]);
        return batch;
    }

    public static bool IsEquals(CharacterClothingItemSettingsItem entry, IClothesItem item) =>
        string.Equals(entry.id, item.Id, StringComparison.CurrentCulture);

    /// <summary>
    /// True when the list already holds an item with the entry's id, so none has to be created.
    /// </summary>
    public static bool IsInstantiateClothingItemFromResources<T>(CharacterClothingItemSettingsItem entry, List<T> items)
        where T : class, IClothesItem => items.Exists(item => IsEquals(entry, item));

    /// <summary>
    /// Worn items and those from elsewhere than the catalogue are left out. The result is a new
    /// list, so the caller may remove from items while walking through it.
    /// </summary>
    public static List<T> GetClothesItemsToDestroy<T>(List<CharacterClothingItemSettingsItem> batch, List<T> items)
        where T : class, IClothesItem =>
        items.FindAll(item => item.IsFromResources && !item.IsWeared && batch.TrueForAll(entry => IsRequiredDestroy(entry, item)));

    /// <summary>The entry is no reason to keep the item.</summary>
    public static bool IsRequiredDestroy<T>(CharacterClothingItemSettingsItem entry, T item) where T : class, IClothesItem =>
        !IsEquals(entry, item);

    public static List<CharacterClothingItemSettingsItem> GetCharacterItemsToInstantiate<T>(
        List<CharacterClothingItemSettingsItem> batch, List<T> items) where T : class, IClothesItem =>
        batch.FindAll(entry => !IsInstantiateClothingItemFromResources(entry, items));

    /// <summary>The one that is looked at, and its neighbours.</summary>
    int GetItemsCount() => 2 * batchSizeInOneDirection + 1;

    /// <summary>
    /// A remainder keeps its sign in C#, hence the added Count: with 5 entries, -1 becomes 4 and 5
    /// becomes 0.
    /// </summary>
    int Wrapped(int index) => (index % availableItems!.Count + availableItems.Count) % availableItems.Count;
}
