/*
 * Creates and destroys a person's catalogue clothes in the lists by kind that the caller passes
 * in. Initialize supplies holders and owner, and HasHeroDefinedClothingItemsFromResources fetches
 * the catalogue, without which loading does nothing. LoadClothingItemsFromResources then either
 * creates what is worn or, in a shop, has the loader choose a batch, removes catalogue items
 * outside it, creates the missing ones and restores the display order. The owner tells what is
 * bought, worn and currently shown.
 */
namespace App.Clothing;

/// <summary>
/// Brings things from the catalogue onto a person only while he wears them or they lie next to the one he looks at in a shop.
/// </summary>
public sealed class ResourcesClothingManager
{
    readonly ClothesKindHolderParentProvider characterBodyPartProvider = new();
    readonly ResourcesClothingLoader resourcesClothingLoader = new();
    ClothesManagerBase clothesManagerBase = null!;
    byte batchSizeInDirection = 1;

    public CharacterClothingSettings? characterClothingSettings { get; private set; }

    public bool IsInitialized { get; private set; }

    public void Initialize(ClothingHolderParent[] holders, byte batchSize, ClothesManagerBase owner)
    {
        (clothesManagerBase, batchSizeInDirection) = (owner, batchSize);
        characterBodyPartProvider.Initialize(holders);
        IsInitialized = true;
    }

    /// <summary>
    /// Asking also replaces the stored catalogue, so a null from the provider turns loading off.
    /// </summary>
    public bool HasHeroDefinedClothingItemsFromResources() =>
        (characterClothingSettings = SettingsManager.CharacterClothingSettingsProvider.CharacterClothingSettings) is not null;

    public bool HasPlayerAnyClothingHolders() => characterBodyPartProvider.HasClothingHolders;

    public static bool CanLoadClothesKindFromResources(ClothesKind kind, CharacterClothingSettings catalogue) =>
        catalogue.Maps.ContainsKey(kind);

    public static IEnumerable<CharacterClothingItemSettingsItem> GetResourcesClothingItems(CharacterClothingSettings catalogue) =>
        catalogue.Maps.Values.SelectMany(static entries => entries);

    public void LoadClothingItemsFromResources<T>(
        LoadType loadType, Dictionary<ClothesKind, List<T>> clothes, ClothesKind kind, BrowseDirection direction)
        where T : class, IClothesItem
    {
        if (characterClothingSettings is not { } catalogue)
            return;
        if (loadType == LoadType.InShop)
            LoadInShopBatchClothingItems(kind, catalogue, clothes, direction);
        else if (loadType == LoadType.Weared)
            LoadWearedClothingItems(catalogue, clothes);
    }

    /// <summary>Keeps what is worn and what is shown.</summary>
    public void UnloadUnusedClothingFromResources<T>(ClothesKind kind, Dictionary<ClothesKind, List<T>> clothes)
        where T : class, IClothesItem
    {
        if (clothes.TryGetValue(kind, out var items))
            Remove(items, items.FindAll(static item => item.IsFromResources && !item.IsWeared && !item.IsActiveItem));
    }

    void LoadWearedClothingItems<T>(CharacterClothingSettings catalogue, Dictionary<ClothesKind, List<T>> clothes)
        where T : class, IClothesItem
    {
        // Goes through every kind, not just one. Calling it again makes no doubles, since an entry
        // whose id is already in its list is skipped.
        foreach (var entry in GetResourcesClothingItems(catalogue))
            CreateClothingItemFromResources(entry, clothes.ListOf(entry.category), onlyWorn: true);
    }

    void LoadInShopBatchClothingItems<T>(
        ClothesKind kind, CharacterClothingSettings catalogue, Dictionary<ClothesKind, List<T>> clothes, BrowseDirection direction)
        where T : class, IClothesItem
    {
        if (catalogue[kind] is not { } entries)
            return;
        resourcesClothingLoader.Initialize(batchSizeInDirection, entries, clothes.GetValueOrDefault(kind), kind);
        // The Initialize call above has just set this flag: after a change of kind, catalogue
        // items of the kind left behind go, unless worn or active.
        if (resourcesClothingLoader.IsRequiredUnloadUnusedClothing)
            UnloadUnusedClothingFromResources(resourcesClothingLoader.PreviousClothesKind, clothes);
        var items = clothes.ListOf(kind);
        if (resourcesClothingLoader.Load(clothesManagerBase.GetActiveItem(kind), direction) is not { } batch)
            return;
        var missing = ResourcesClothingLoader.GetCharacterItemsToInstantiate(batch, items);
        // The item still on show survives if the size is at least 1, because its entry lies in the
        // batch: from entry 2, a step right centres on 3 and keeps 2, 3 and 4.
        Remove(items, ResourcesClothingLoader.GetClothesItemsToDestroy(batch, items));
        foreach (var entry in missing)
            CreateClothingItemFromResources(entry, items, onlyWorn: false);
        ReorderClothingItemsFromResources(items);
    }

    void CreateClothingItemFromResources<T>(CharacterClothingItemSettingsItem entry, List<T> items, bool onlyWorn)
        where T : class, IClothesItem
    {
        var (isBought, isWorn) = (clothesManagerBase.IsBuyedClothes(entry.price, entry.id), clothesManagerBase.IsWearedClothes(entry.id));
        // The default entry of a category counts as bought whatever the owner says, and as worn
        // until it is recorded as removed: (false, false) becomes (true, true), or (true, false)
        // after removal.
        if (entry.id == characterClothingSettings!.GetDefaultBuyed(entry.category)?.id)
            (isBought, isWorn) = (true, isWorn || !clothesManagerBase.IsRemovedDefaultWearedClothes(entry.id));
        // The order matters: the last condition already puts a copy into the scene, so it may run
        // only once the entry is known to be wanted and not yet present.
        if (onlyWorn && !isWorn || ResourcesClothingLoader.IsInstantiateClothingItemFromResources(entry, items)
            || characterBodyPartProvider.CreateAndAddClothingItem(entry).OrNull() is not { } thing)
            return;
        if (clothesManagerBase.GetClothesItemComponent<T>(thing).OrNull() is not { } item)
        {
            // A template without the wanted component can't enter the list, so its copy would stay
            // in the scene with nothing here to remove it.
            thing.DestroyNow();
            return;
        }
        item.SetIsBuyed(isBought);
        item.SetIsWeared(isWorn);
        item.SetIsFromResorces(true);
        item.SetPrice(entry.price);
        // What isn't his must not show, whatever its template says.
        if (!isBought && !isWorn)
            thing.Active = false;
        item.ClothingHolder = characterBodyPartProvider.FindHolder(entry);
        items.Add(item);
    }

    /// <summary>
    /// New items were added at the end, so the list is rebuilt by the id order: ids A, B, C, D with
    /// items A, D, B give A, B, D. Ids without an item are passed over, and only items whose id is
    /// listed return to the list.
    /// </summary>
    void ReorderClothingItemsFromResources<T>(List<T> items) where T : class, IClothesItem
    {
        var present = items.ToArray();
        items.Clear();
        foreach (var id in resourcesClothingLoader.AllOrderedClothingItemIds)
            if (Array.Find(present, item => item.Id == id).OrNull() is { } item)
                items.Add(item);
    }

    /// <summary>
    /// The second list must not be the first one itself, as removing from a list while foreach
    /// walks it throws; the callers pass fresh FindAll results.
    /// </summary>
    static void Remove<T>(List<T> items, List<T> unneeded) where T : class, IClothesItem
    {
        foreach (var item in unneeded)
        {
            items.Remove(item);
            item.OrNull()?.Object.DestroyNow();
        }
    }
}
