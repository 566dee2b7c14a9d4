namespace App.Clothing;

/// <summary>What the hero wears and could wear.</summary>
public class ClothesManager : ClothesManagerBase<ClothesItem>
{
    /// <summary>Takes the materials of what he wears.</summary>
    public SkinnedMeshRenderer? skinRenderer;
    public SkinnedMeshRenderer? armorRenderer;
    public SkinnedMeshRenderer[] extraRnderers = [];

    /// <summary>What he comes with.</summary>
    ClothesItem[] given = [];

    /// <summary>Of its kind this one alone, without wearing it.</summary>
    public void Show(ClothesKind kind, string id)
    {
        if (!CanContinue(kind, out var items, isLogDetail: true))
            return;
        foreach (var item in items)
            SetActiveClothesItem(item, item.Id == id);
        ServiceLocator.SendMessage(MessageID.Shop.ItemFocused, this);
    }

    protected override void OnCreated()
    {
        given = [.. GetClothesItems().Where(static item => item.IsActiveItem)];
        Initialize();
        LoadClothes();
        ServiceLocator.SubscribeMessage(MessageID.InputSignal.CharacterChanged, this, ShareClothes);
    }

    /// <summary>What he had on may be worn no more: he begins again with what he came with.</summary>
    protected override void Refresh()
    {
        foreach (var item in GetClothesItems())
            if (item.IsFromResources && !IsWearedClothes(item.Id))
                item.Object.DestroyNow();
            else
                item.Object.Active = given.Contains(item);
        LoadClothes();
        CheckClothes();
    }

    protected override IEnumerable<ClothesItem> GetClothesItems() => FindAllBelow<ClothesItem>(includeInactive: true);

    protected override void SetActiveClothesItem(ClothesItem item, bool isActive)
    {
        item.SetActive(isActive, item.ClothesKind == ClothesKind.Armor ? armorRenderer : skinRenderer);
        if (item.ClothesKind != ClothesKind.Armor)
            foreach (var renderer in extraRnderers)
                item.SetActive(isActive, renderer);
        if (item.ClothingHolder.Exists())
            item.ClothingHolder.RefreshDisabledRenderers(!isActive && !item.IsWeared);
    }

    /// <summary>All heroes have one wardrobe, and another one may have been at it.</summary>
    void ShareClothes()
    {
        if (Object.Active)
            Refresh();
    }

    /// <summary>Shows again what is worn, or nothing.</summary>
    protected override void ExecuteRevertItem(ClothesKind kind, List<ClothesItem> items)
    {
        // Of several, as for those who come with another hero's haircut, the first counts.
        var worn = ExecuteGetWearedItem(kind, items);
        foreach (var item in items)
            if (item != worn)
                SetActiveClothesItem(item, false);
        if (worn.Exists())
            SetActiveClothesItem(worn, true);
        ServiceLocator.SendMessage(MessageID.Shop.ItemFocused, this);
    }

    /// <summary>Shows what is worn. Of kinds without such an item the one counts that the hero comes with.</summary>
    protected override void CheckClothes()
    {
        foreach (var (kind, items) in clothes)
        {
            var (own, worn) = (default(ClothesItem), default(ClothesItem));
            foreach (var item in items)
            {
                if (item.IsActiveItem && own.Exists())
                    Log.Error($"There's already default clothes item of kind '{kind}' - {item.Id}.");
                else if (item.IsActiveItem)
                    own = item;
                if (item.IsWeared && worn.Exists())
                    Log.Error($"There's already weared clothes item of kind '{kind}'.");
                SetActiveClothesItem(item, item.IsWeared && !worn.Exists());
                if (item.IsWeared)
                    worn = item;
            }
            if (worn.Exists() || !own.Exists())
                continue;
            own.SetIsWeared(true);
            SetActiveClothesItem(own, true);
        }
        ServiceLocator.SendMessage(MessageID.Shop.ItemFocused, this);
        RaiseOnAction();
    }
}
