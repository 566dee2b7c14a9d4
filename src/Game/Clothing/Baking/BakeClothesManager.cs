namespace App.Clothing;

/// <summary>
/// What a hero wears and could wear who is put together from his clothes: every step through the shop builds him anew. Shops see no
/// difference.
/// </summary>
public sealed class BakeClothesManager : ClothesManagerBase<CommonBaseItem>
{
    public WrestlerCustomizationController customizationController = null!;

    /// <summary>Worn as long as the player has chosen nothing else of their kinds.</summary>
    public CommonBaseItem[] defaultClothesItems = [];

    CommonBaseItem[]? clothesItems;

    public bool IsAvailableOptionableItem(ClothesKind kind) => optionableClothesKinds.Contains(kind);

    protected override void OnFirstFrame() => Refresh();

    protected override void Refresh()
    {
        LoadClothes();
        PrepareClothes();
        Rebuild();
        CheckClothes();
    }

    /// <summary>Sorted as the edition's shops sort.</summary>
    protected override void LoadClothes()
    {
        base.LoadClothes();
        foreach (var (kind, items) in clothes)
        {
            var order = new ClothesOrderingProvider();
            order.Initialize(kind, items);
            var ids = order.GetOrderedItems(kind).ConvertAll(static item => item.ID);
            items.Sort((one, other) => ids.IndexOf(one.Id).CompareTo(ids.IndexOf(other.Id)));
        }
    }

    protected override IEnumerable<CommonBaseItem> GetClothesItems() =>
        clothesItems ??= [.. customizationController.GetCustomItems().OfType<CommonBaseItem>()];

    protected override void SetActiveClothesItem(CommonBaseItem item, bool isActive) => item.SetActive(isActive);

    protected override void ExecuteMoveRight(ClothesKind kind, List<CommonBaseItem> items) =>
        Browse(kind, items, static (items, shown, skip) => items.MoveNextInLoop(shown, skip));

    protected override void ExecuteMoveLeft(ClothesKind kind, List<CommonBaseItem> items) =>
        Browse(kind, items, static (items, shown, skip) => items.MovePreviousInLoop(shown, skip));

    /// <summary>Without a worn item there is nothing to go back to.</summary>
    protected override void ExecuteRevertItem(ClothesKind kind, List<CommonBaseItem> items)
    {
        foreach (var item in items)
        {
            item.SetActive(item.IsWeared);
            if (item.IsWeared)
                SetSelectedClothes(item);
        }
        if (items.Exists(static item => item.IsWeared))
            Rebuild();
    }

    /// <summary>What he is made of is what he wears.</summary>
    protected override void CheckClothes()
    {
        var info = customizationController.CurrentInfo;
        foreach (var item in clothesItems!)
        {
            var isOn = item == info.Head || info.ListItems.Any(entry => entry.CustomItem == item);
            item.SetIsWeared(isOn);
            item.SetActive(isOn);
        }
    }

    /// <summary>Of each kind what the player wears, else what the hero comes with, else nothing.</summary>
    void PrepareClothes()
    {
        foreach (var (kind, items) in clothes.OrderBy(static kind => kind.Key))
        {
            var chosen = items.Find(static item => item.IsWeared).OrNull()
                ?? Array.Find(defaultClothesItems, item => item.ClothesKind == kind).OrNull() ?? items.Find(static item => item.IsOptional);
            if (chosen.Exists())
                SetSelectedClothes(chosen);
        }
    }

    void Browse(ClothesKind kind, List<CommonBaseItem> items, Step step)
    {
        var shown = items.Find(static item => item.IsActiveItem).OrNull() ?? items[0];
        var next = step(items, shown, item => item.IsOptional && !IsAvailableOptionableItem(kind));
        shown.SetActive(false);
        next.SetActive(true);
        SetSelectedClothes(next);
        Rebuild();
    }

    delegate CommonBaseItem Step(List<CommonBaseItem> items, CommonBaseItem shown, Predicate<CommonBaseItem> skip);

    void SetSelectedClothes(CommonBaseItem item)
    {
        if (item is CustomizationItem { CustomizationItemType: CustomizationItemTypes.Head } head)
            customizationController.CurrentInfo.Head = head;
        else
            customizationController.CurrentInfo.SetItemId(item.CustomizationItemType, item.Id);
    }

    void Rebuild()
    {
        customizationController.Build();
        ServiceLocator.SendMessage(MessageID.Shop.ItemFocused, this);
        RaiseOnAction();
    }
}
