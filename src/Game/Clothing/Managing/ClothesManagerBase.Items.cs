/*
 * Fills the lists from two sources: first the items below the person, then those that
 * ResourcesClothingManager takes from a catalogue. Bought and worn flags are read from the
 * player's save, so Initialize, which fetches it, must run before LoadClothes. The shopping half
 * of the class browses these same lists and writes purchases and worn items back to the save. When
 * cloud data has loaded, Refresh lets the subclass bring everything up to date.
 */
using System.Diagnostics.CodeAnalysis;

namespace App.Clothing;

/// <summary>Keeps the items of a person in lists, one for each kind, in step with what the player has stored.</summary>
/// <typeparam name="T">What makes something an item.</typeparam>
public abstract partial class ClothesManagerBase<T> : ClothesManagerBase where T : class, IClothesItem
{
    /// <summary>In the order in which one looks through them.</summary>
    protected readonly Dictionary<ClothesKind, List<T>> clothes = [];

    /// <summary>
    /// Null when no save is found; then only free items count as bought and none as worn.
    /// </summary>
    protected PlayerSaveEntity? playerSave;
    protected ResourcesClothingManager resourcesClothingManager = new();
    ShopSounds? shopSounds;

    public override bool ContainsKind(ClothesKind kind) => clothes.ContainsKey(kind);

    /// <summary>
    /// Loads no clothes: a subclass has to call LoadClothes itself, as ClothesManager does in its
    /// own OnCreated.
    /// </summary>
    protected override void OnCreated() => Initialize();

    protected override void OnFirstFrame() => CheckClothes();

    protected virtual void Initialize()
    {
        playerSave = ServiceLocator.Get<SaveEntities>().OrNull()?.PlayerSave;
        ServiceLocator.SubscribeMessage(MessageID.Cloud.DataLoaded, this, OnCloudDataLoaded);
    }

    protected abstract void Refresh();

    /// <summary>What the person brings along.</summary>
    protected abstract IEnumerable<T> GetClothesItems();

    protected abstract void CheckClothes();

    protected virtual void LoadClothes()
    {
        // The old lists are dropped, not emptied, so a list fetched before a reload is no longer
        // kept in step.
        clothes.Clear();
        LoadClothesFromPlayer();
        // Asks only for what is worn; items to browse are requested with LoadType.InShop when
        // shopping starts or moves on.
        LoadClothesFromResourcesInt(LoadType.Weared, ClothesKind.Unsorted, BrowseDirection.None);
    }

    protected virtual void LoadClothesFromPlayer()
    {
        foreach (var item in GetClothesItems())
        {
            SetIsBuyedInLoadClothesInt(item);
            SetIsWearedInLoadClothesInt(item);
            // The list begins with its first item, which is also when ContainsKind turns true for
            // that kind.
            clothes.ListOf(item.ClothesKind).Add(item);
        }
    }

    protected override void SetIsBuyedInLoadClothesInt(IClothesItem item) => item.SetIsBuyed(IsBuyedClothesInt(item.Price, item.Id));

    /// <summary>
    /// Sets the flag either way, so an item that has left the save loses it on the next load.
    /// </summary>
    protected override void SetIsWearedInLoadClothesInt(IClothesItem item) => item.SetIsWeared(IsWearedClothesInt(item.Id));

    /// <summary>What costs nothing is everybody's.</summary>
    protected override bool IsBuyedClothesInt(int price, string id) => price == 0 || playerSave?.buyedClothes.Contains(id) == true;

    protected override bool IsWearedClothesInt(string id) => playerSave?.wearedClothes.Contains(id) == true;

    protected override bool IsRemovedDefaultWearedClothesInt(string id) => playerSave?.removedDefaultWearedClothes.Contains(id) == true;

    protected override T1? GetClothesItemComponentInt<T1>(SceneObject item) where T1 : class => item.Find<T1>();

    protected override void LoadClothesFromResourcesInt(LoadType loadType, ClothesKind kind, BrowseDirection direction)
    {
        if (!resourcesClothingManager.HasHeroDefinedClothingItemsFromResources())
            return;
        // Put off until a load needs it. The holders are handed over here, before the manager is
        // asked whether there are any.
        if (!resourcesClothingManager.IsInitialized)
            resourcesClothingManager.Initialize([.. FindAllBelow<ClothingHolderParent>()], batchSizeInDirection, this);
        if (resourcesClothingManager.HasPlayerAnyClothingHolders())
            resourcesClothingManager.LoadClothingItemsFromResources(loadType, clothes, kind, direction);
    }

    protected virtual T? GetItemByExpression(List<T> items, Predicate<T> condition, bool isLogDetail)
    {
        // The first match is returned even if there are several; the second search only serves the
        // log.
        var found = items.Find(condition);
        if (isLogDetail && found.Exists() && items.FindAll(condition).Count > 1)
            Log.Error($"More than one clothes in category {found.ClothesKind} is IsActiveItem = {found.IsActiveItem} or IsWeared = {found.IsWeared}.");
        return found;
    }

    /// <summary>Without such clothes there is nothing to do.</summary>
    protected bool CanContinue(ClothesKind kind, [NotNullWhen(true)] out List<T>? items, bool isLogDetail)
    {
        // A known kind with an empty list still gives true, so callers must cope with having no
        // items.
        var isKnown = clothes.TryGetValue(kind, out items);
        if (!isKnown && isLogDetail)
            Log.Error($"There's no clothes of kind '{kind}'.");
        return isKnown;
    }

    void OnCloudDataLoaded(object? sender, object? data)
    {
        // Null, false or any other data leaves the lists untouched.
        if (data is true)
            Refresh();
    }
}
