/*
 * Gathers the person's own items of a kind, then the catalogue's entries, into one list without
 * repeated ids, and sorts it on request. The catalogue has to be fetched before GetOrderedItems,
 * because it also says whether order or price decides.
 */
namespace App.Clothing;

/// <summary>Puts what a person brings along and what the catalogue has of a kind into one order.</summary>
public sealed class ClothesOrderingProvider
{
    readonly List<ClothesOrderedItem> m_Items = new(40);
    CharacterClothingSettings? m_Settings;

    public void Initialize<T>(ClothesKind kind, List<T> items) where T : class, IClothesItem
    {
        InitializePlayerClothes(kind, items);
        InitializeResourcesClothes(kind);
    }

    public void InitializePlayerClothes<T>(ClothesKind kind, List<T> items) where T : class, IClothesItem
    {
        foreach (var item in items)
            if (item.ClothesKind == kind && !item.IsFromResources)
                Add(new(item.Id, item.Order, item.Price));
    }

    public void InitializeResourcesClothes(ClothesKind kind)
    {
        m_Settings = SettingsManager.CharacterClothingSettingsProvider.CharacterClothingSettings;
        foreach (var entry in m_Settings?[kind] ?? [])
            Add(new(entry.id, entry.order, entry.price));
    }

    public void Add(ClothesOrderedItem item)
    {
        // The first with an id wins, so a person's own item keeps its order and price against a
        // catalogue entry of the same id.
        if (!m_Items.Exists(other => other.ID == item.ID))
            m_Items.Add(item);
    }

    public List<ClothesOrderedItem> GetOrderedItems(ClothesKind kind)
    {
        // Without a catalogue neither branch runs and the items stay as they were added.
        if (m_Settings?.ClothesOrderType == ClothesOrderType.Order)
            m_Items.Sort(new OrderedItemComparerByOrder());
        else if (m_Settings?.ClothesOrderType == ClothesOrderType.Price)
            m_Items.Sort(new OrderedItemComparerByPrice());
        return m_Items;
    }
}
