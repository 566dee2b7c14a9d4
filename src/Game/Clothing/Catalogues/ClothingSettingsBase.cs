/*
 * Turns three designer lists into sorted copies, kept by kind in Maps, which both indexers and the
 * lookups read. Initialize fills only masks, hats and glasses; another kind gives null unless it
 * is added with AddCategory. Later changes to the designer lists show only after Initialize runs
 * again.
 */
namespace App.Clothing;

/// <summary>A catalogue of the clothes that a hero may also leave off. It finds nothing before <see cref="Initialize"/>.</summary>
public abstract class ClothingSettingsBase<T> : Asset where T : ClothingsSettingItemBase
{
    public List<T> masks = [];
    public List<T> hats = [];
    public List<T> glasses = [];

    /// <summary>What every player owns; empty for nothing.</summary>
    [ClothingItemSettingsItemID((int)ClothesKind.Mask)] public string maskID = "";
    [ClothingItemSettingsItemID((int)ClothesKind.Hat)] public string hatID = "";
    [ClothingItemSettingsItemID((int)ClothesKind.Glasses)] public string glassID = "";
    public ClothesOrderType m_ClothesOrderType = ClothesOrderType.Order;

    public Dictionary<ClothesKind, List<T>> Maps { get; } = [];

    public ClothesOrderType ClothesOrderType => m_ClothesOrderType;

    public List<T>? this[ClothesKind kind] => GetCategoryItems(kind);

    public T? this[ClothesKind kind, string id] => GetSettingsItem(kind, id);

    /// <summary>Sorts the clothes for the shops; the designer's lists stay as they are.</summary>
    public void Initialize()
    {
        // Initialize may run again: without this, Add would throw on a kind that is already there.
        Maps.Clear();
        AddCategory(ClothesKind.Mask, CreateWorkingItem(masks));
        AddCategory(ClothesKind.Hat, CreateWorkingItem(hats));
        AddCategory(ClothesKind.Glasses, CreateWorkingItem(glasses));
    }

    public void AddCategory(ClothesKind kind, List<T> items) => Maps.Add(kind, items);

    public List<T>? GetCategoryItems(ClothesKind kind) => Maps.GetValueOrDefault(kind);

    /// <summary>
    /// Of two entries with the same id the first in sorted order is found; an unknown kind or id
    /// gives null.
    /// </summary>
    public T? GetSettingsItem(ClothesKind kind, string id) =>
        id == "" ? null : GetCategoryItems(kind)?.Find(item => item.id == id);

    public T? GetDefaultBuyed(ClothesKind kind) => kind switch
    {
        ClothesKind.Hat => GetSettingsItem(kind, hatID),
        ClothesKind.Glasses => GetSettingsItem(kind, glassID),
        ClothesKind.Mask => GetSettingsItem(kind, maskID),
        _ => null,
    };

    public List<T> CreateWorkingItem(List<T> items)
    {
        // The second key settles ties: under Price, two entries that both cost 5, with orders 2
        // and 1, come out as 1, 2.
        var (first, second) = m_ClothesOrderType == ClothesOrderType.Price
            ? ((IComparer<ClothingsSettingItemBase>)new ComparerByPrice(), (IComparer<ClothingsSettingItemBase>)new ComparerByOrder())
            : (new ComparerByOrder(), new ComparerByPrice());
        // OrderBy is stable and fills a new list, so entries equal in both keys keep the
        // designer's sequence.
        return [.. items.OrderBy(static item => item, first).ThenBy(static item => item, second)];
    }
}
