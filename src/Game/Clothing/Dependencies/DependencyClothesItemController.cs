/*
 * Listens for the message that an item is focused and compares what the sending manager shows with
 * the ids that each variant lists. The first message also finds the armor above and gathers the
 * variants, which are kept from then on. A matching clothes variant replaces those of its kind
 * within the same item; a matching armor variant becomes the armor's mesh.
 */
namespace App.Clothing;

/// <summary>Whenever somebody shows other clothes, it chooses the variants that go with them.</summary>
public sealed class DependencyClothesItemController : Component
{
    public DependencyItem[] dependencyItems = [];

    DependencyItem[]? initializedDependencyItems;
    Armor? armor;

    protected override void OnCreated() => ServiceLocator.SubscribeMessage(MessageID.Shop.ItemFocused, this, ItemFocused);

    /// <summary>Other shops tell of their goods with the same message, and other heroes of their clothes.</summary>
    void ItemFocused(object? sender, object? data)
    {
        // Runs on the first message from any sender, before the sender is checked; variants added
        // later aren't picked up.
        if (initializedDependencyItems is null)
        {
            InitializeArmor();
            InitializeDependencyItemsInChildrens();
        }
        if (sender is ClothesManagerBase manager && Object.IsBelow(manager.Object))
            Execute(FindItems(manager));
    }

    /// <summary>His own: several heroes stand there while one is chosen.</summary>
    void InitializeArmor() => armor = FindAbove<Armor>(includeInactive: true);

    /// <summary>
    /// A variant can be listed in the field and also lie below, so doubles are dropped.
    /// </summary>
    void InitializeDependencyItemsInChildrens() => initializedDependencyItems = [.. GetItems().Distinct()];

    IEnumerable<DependencyItem> GetItems() => dependencyItems.Concat(FindAllBelow<DependencyItem>(includeInactive: true));

    /// <summary>
    /// Where is lazy: each variant is tested just before Execute handles it, not all of them
    /// beforehand.
    /// </summary>
    IEnumerable<DependencyItem> FindItems(ClothesManagerBase manager) => initializedDependencyItems!.Where(variant =>
        variant.Exists() && manager.GetActiveItem(variant.DependencyKind).OrNull() is { } shown
            && variant.DependencyIds.Contains(shown.Id));

    void Execute(IEnumerable<DependencyItem> variants)
    {
        foreach (var variant in variants)
            if (variant.ItemType == DependencyItemType.Clothes)
                ChangeDependencyClothesItem(variant);
            else if (variant.ItemType == DependencyItemType.Armor)
                ChangeDependencyArmorItem(variant.Item);
            else
                Log.Error($"Nothing definition for type {variant.ItemType}.");
    }

    static void ChangeDependencyClothesItem(DependencyItem variant)
    {
        // A variant inside an item that isn't shown changes nothing.
        if (variant.FindAbove<ClothesItem>(includeInactive: true).OrNull() is not { IsActiveItem: true } item)
            return;
        // If two variants of one kind match, the later one hides the earlier and stays visible.
        foreach (var other in item.FindAllBelow<DependencyItem>(includeInactive: true))
            if (other != variant && other.ClothesKind == variant.ClothesKind)
                other.Object.Active = false;
        variant.Object.Active = true;
    }

    /// <summary>The new vest is seen if the old one was.</summary>
    void ChangeDependencyArmorItem(SceneObject vest)
    {
        if (!armor.Exists() || armor.armorMesh == vest)
            return;
        // Has to be read before the old mesh is switched off, or the new vest would always be
        // hidden. Without an old mesh it is false.
        var isSeen = armor.armorMesh.Exists() && armor.armorMesh.Active;
        if (armor.armorMesh.Exists())
            armor.armorMesh.Active = false;
        armor.armorMesh = vest;
        vest.Active = isSeen;
    }
}
