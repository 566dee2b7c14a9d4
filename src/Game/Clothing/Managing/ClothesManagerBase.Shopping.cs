namespace App.Clothing;

/// <summary>How one looks through the items of a kind, buys and puts on.</summary>
public abstract partial class ClothesManagerBase<T>
{
    // Only who shops needs a shop's sounds.
    ShopSounds? Sounds => shopSounds.OrNull() ?? (shopSounds = ServiceLocator.Get<ShopSounds>(showError: true));

    protected override void StartShoppingInt(ClothesKind kind) =>
        LoadClothesFromResourcesInt(LoadType.InShop, kind, BrowseDirection.None);

    protected override void EndShoppingInt()
    {
        foreach (var kind in clothes.Keys)
            resourcesClothingManager.UnloadUnusedClothingFromResources(kind, clothes);
    }

    protected override IClothesItem? GetActiveItemInt(ClothesKind kind) =>
        CanContinue(kind, out var items, isLogDetail: true) ? ExecuteGetActiveItem(kind, items) : null;

    protected override IClothesItem? GetWearedItemInt(ClothesKind kind) =>
        CanContinue(kind, out var items, isLogDetail: true) ? ExecuteGetWearedItem(kind, items) : null;

    protected override void MoveRightInt(ClothesKind kind)
    {
        if (!CanContinue(kind, out var items, isLogDetail: true))
            return;
        Sounds.OrNull()?.PlayClickSound();
        ExecuteMoveRight(kind, items);
    }

    protected override void MoveLeftInt(ClothesKind kind)
    {
        if (!CanContinue(kind, out var items, isLogDetail: true))
            return;
        Sounds.OrNull()?.PlayClickSound();
        ExecuteMoveLeft(kind, items);
    }

    protected override void RevertItemInt(ClothesKind kind)
    {
        if (CanContinue(kind, out var items, isLogDetail: true))
            ExecuteRevertItem(kind, items);
    }

    protected override void TryBuyCurrentItemInt(ClothesKind kind)
    {
        if (CanContinue(kind, out var items, isLogDetail: true))
            ExecuteTryBuyCurrentItem(kind, items);
    }

    protected override void TryWearCurrentItemInt(ClothesKind kind)
    {
        if (CanContinue(kind, out var items, isLogDetail: true))
            ExecuteTryWearCurrentItem(kind, items);
    }

    protected virtual T? ExecuteGetActiveItem(ClothesKind kind, List<T> items) =>
        GetItemByExpression(items, static item => item.IsActiveItem, isLogDetail: false);

    protected virtual T? ExecuteGetWearedItem(ClothesKind kind, List<T> items) =>
        GetItemByExpression(items, static item => item.IsWeared, isLogDetail: false);

    protected virtual void ExecuteMoveRight(ClothesKind kind, List<T> items)
    {
        LoadClothesFromResourcesInt(LoadType.InShop, kind, BrowseDirection.Right);
        var shown = items.FindIndex(static item => item.IsActiveItem);
        Exchange(kind, items, shown, shown + 1);
    }

    protected virtual void ExecuteMoveLeft(ClothesKind kind, List<T> items)
    {
        LoadClothesFromResourcesInt(LoadType.InShop, kind, BrowseDirection.Left);
        var shown = items.FindIndex(static item => item.IsActiveItem);
        Exchange(kind, items, shown, shown < 0 ? items.Count - 1 : shown - 1);
    }

    protected abstract void SetActiveClothesItem(T item, bool isActive);

    protected abstract void ExecuteRevertItem(ClothesKind kind, List<T> items);

    /// <summary>Buying is not yet wearing.</summary>
    protected virtual void ExecuteTryBuyCurrentItem(ClothesKind kind, List<T> items)
    {
        // A list of its own: whoever can't pay may be led elsewhere, and what he looked at is put away meanwhile.
        foreach (var item in items.FindAll(static item => item.IsActiveItem && !item.IsBuyed))
            if (playerSave is not null)
                Buy(item, GetFinalClothesPrice(item), playerSave);
    }

    /// <summary>Puts on what is shown. Where nothing is, what was worn comes off.</summary>
    protected virtual void ExecuteTryWearCurrentItem(ClothesKind kind, List<T> items)
    {
        var shown = items.FindLast(static item => item.IsActiveItem);
        if (shown.Exists() && !shown.IsBuyed || playerSave is null)
            return;
        // There can be several: another hero may have put on something of his own that this one has, too.
        foreach (var worn in items.FindAll(static item => item.IsWeared))
        {
            worn.SetIsWeared(false);
            playerSave.wearedClothes.Remove(worn.Id);
        }
        if (shown.Exists())
        {
            shown.SetIsWeared(true);
            playerSave.wearedClothes.Add(shown.Id);
        }
        // Even when he has put on the default one: from now on only what is chosen is worn.
        // Who has no hook for it doesn't take off what other heroes come with.
        if (resourcesClothingManager.HasPlayerAnyClothingHolders()
            && resourcesClothingManager.characterClothingSettings?.GetDefaultBuyed(kind) is { } given)
            playerSave.removedDefaultWearedClothes.Add(given.id);
        playerSave.Save(includeChildren: true);
        ServiceLocator.SendMessage(MessageID.Shop.ItemEquiped, this);
        RaiseOnAction();
    }

    /// <summary>Beyond either end lies nothing, if one may wear nothing of that kind, and the other end if not.</summary>
    void Exchange(ClothesKind kind, List<T> items, int shown, int next)
    {
        if (shown >= 0)
            SetActiveClothesItem(items[shown], false);
        var isBeyond = next < 0 || next >= items.Count;
        if (items.Count > 0 && !(isBeyond && optionableClothesKinds.Contains(kind)))
            SetActiveClothesItem(items[(next + items.Count) % items.Count], true);
        ServiceLocator.SendMessage(MessageID.Shop.ItemFocused, this);
        RaiseOnAction();
    }

    void Buy(T item, int price, PlayerSaveEntity player)
    {
        if (!player.Pay(price, autoSave: false))
        {
            ServiceLocator.SendMessage(MessageID.Shop.InsufficientFunds, this);
            Sounds.OrNull()?.PlayNoMoneySound();
            return;
        }
        Sounds.OrNull()?.PlayBuySound();
        item.SetIsBuyed(true);
        player.buyedClothes.Add(item.Id);
        player.Save(includeChildren: true);
        ServiceLocator.SendMessage(MessageID.Shop.ItemBought, this, price);
        RaiseOnAction();
    }
}
