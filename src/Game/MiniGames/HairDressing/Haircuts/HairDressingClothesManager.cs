/*
 * Decides which haircuts are on offer for one customer, and keeps a single one visible on his
 * head. GetClothesItems narrows the choice, first by level and then by wish. A new level or a new
 * wish goes through Refresh, which loads the items again and then shows the worn one. Buying and
 * wearing work on what is visible: an item has to be bought before it can become the worn one.
 */
namespace App.Minigames.HairDressing;

/// <summary>The haircuts of a customer: those of the level, and once he has a wish, those among which one has to guess.</summary>
public sealed class HairDressingClothesManager : ClothesManagerBase<HairDressingClothesItem>
{
    public List<SkinnedMeshRendererClothesItem> skinnedMeshRendererClothesItems = [];

    LevelSettings? levelSettings;
    /// <summary>
    /// Null until he sits down. His wish is therefore first chosen from all haircuts of the level,
    /// and only then is the offer narrowed to suit it.
    /// </summary>
    CustomerRequirement? requirement;

    /// <summary>
    /// Worked out anew at each read. Once there is a wish, the offer can be drawn at random, so two
    /// reads may differ; keep the list if it has to stay the same.
    /// </summary>
    public List<HairDressingClothesItem> AvailableItems => [.. GetClothesItems()];

    /// <summary>On his head now, be it among the others or not.</summary>
    public HairDressingClothesItem? Haircut =>
        FindAllBelow<HairDressingClothesItem>().Find(static item => item.ClothesKind == ClothesKind.Hair);

    public void Show(HairDressingClothesItem haircut) => SetActiveClothesItem(haircut, true);

    protected override void OnCreated()
    {
        // A customer who comes in the middle of a level has missed its LoadLevel message, so he
        // asks for the settings himself.
        levelSettings = ServiceLocator.Get<LevelManager>().OrNull()?.LevelSettings;
        ServiceLocator.SubscribeMessage(MessageID.HairDressing.LoadLevel, this, OnLoadLevel);
        Initialize();
        LoadClothes();
    }

    public void ReloadByRequirement(CustomerRequirement requirement)
    {
        this.requirement = requirement;
        Refresh();
    }

    protected override void Refresh()
    {
        // Loading has to come first, as the check goes by the worn marks.
        LoadClothes();
        CheckClothes();
    }

    protected override IEnumerable<HairDressingClothesItem> GetClothesItems()
    {
        var items = FindAllBelow<HairDressingClothesItem>(includeInactive: true);
        if (levelSettings is null)
            return items;
        // On level 3, items of levels up to 3 stay. With an activatedItemsCount of 15, 14 of them
        // are all offered, while 15 already go through the selection by stars.
        items.RemoveAll(item => item.level > levelSettings.levelID);
        var choice = levelSettings.customerRequirementSettings;
        return requirement is null || items.Count < choice.activatedItemsCount ? items
            : HairItemsByCustomerRequirementProvider.Get(
                items, choice, ServiceLocator.Get<HairCutResultManager>(showError: true)!, requirement);
    }

    /// <summary>What he has on his head counts, whatever the player himself has bought.</summary>
    protected override void SetIsBuyedInLoadClothesInt(IClothesItem item) => item.SetIsBuyed(item.IsActiveItem);

    /// <summary>
    /// Whatever is visible when the clothes are loaded becomes the worn item.
    /// </summary>
    protected override void SetIsWearedInLoadClothesInt(IClothesItem item) => item.SetIsWeared(item.IsActiveItem);

    /// <summary>Nobody has two haircuts, even if the one that he came with is not among the others.</summary>
    protected override void SetActiveClothesItem(HairDressingClothesItem item, bool isActive)
    {
        if (isActive)
            foreach (var other in FindAllBelow<HairDressingClothesItem>())
                if (other != item && other.ClothesKind == item.ClothesKind)
                    other.SetActive(false, null);
        // Without a skin of this kind, the item gets null for a renderer.
        item.SetActive(isActive,
            skinnedMeshRendererClothesItems.Find(skin => skin.clothesKind == item.ClothesKind)?.skinnedMeshRenderer);
    }

    protected override void ExecuteRevertItem(ClothesKind kind, List<HairDressingClothesItem> items) { }

    /// <summary>The customer pays, not the player.</summary>
    protected override void ExecuteTryBuyCurrentItem(ClothesKind kind, List<HairDressingClothesItem> items)
    {
        foreach (var item in items.FindAll(static item => item.IsActiveItem && !item.IsBuyed))
        {
            ServiceLocator.Get<ShopSounds>(showError: true).OrNull()?.PlayBuySound();
            item.SetIsBuyed(true);
            ServiceLocator.SendMessage(MessageID.Shop.ItemBought, this, item.Price);
            RaiseOnAction();
        }
    }

    protected override void ExecuteTryWearCurrentItem(ClothesKind kind, List<HairDressingClothesItem> items)
    {
        // An item on show that isn't paid for changes nothing: the old one stays worn.
        var (shown, worn) = (items.FindLast(static item => item.IsActiveItem), items.FindLast(static item => item.IsWeared));
        if (shown.Exists() && !shown.IsBuyed)
            return;
        // Clear first, then set: both can be the same item, which would otherwise end up not worn.
        worn.OrNull()?.SetIsWeared(false);
        shown.OrNull()?.SetIsWeared(true);
        ServiceLocator.SendMessage(MessageID.Shop.ItemEquiped, this);
        RaiseOnAction();
    }

    protected override void CheckClothes()
    {
        foreach (var (kind, items) in clothes)
        {
            if (items.FindAll(static item => item.IsActiveItem).Count > 1)
                Log.Error($"There's already default clothes item of kind '{kind}'.");
            // If the offer lacks the haircut on his head, nothing in it is worn: all its items are
            // hidden, and his own, being outside the list, is not touched.
            var worn = items.Find(static item => item.IsWeared);
            foreach (var item in items)
                if (item != worn)
                    item.SetActive(false, null);
            if (worn.Exists())
                SetActiveClothesItem(worn, true);
        }
        ServiceLocator.SendMessage(MessageID.Shop.ItemFocused, this);
        RaiseOnAction();
    }

    void OnLoadLevel(object? sender, object? data)
    {
        // Data of another type leaves null here, and then GetClothesItems filters nothing.
        levelSettings = data as LevelSettings;
        Refresh();
    }
}
