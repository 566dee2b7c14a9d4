namespace App.Clothing;

/// <summary>A catalogue of the clothes that a hero may also leave off.</summary>
public abstract class ClothingSettingsBase<T> : Asset where T : ClothingsSettingItemBase
{
    public List<T> masks = [];
    public List<T> hats = [];
    public List<T> glasses = [];

    /// <summary>What every player owns; empty for nothing.</summary>
    public string maskID = "";
    public string hatID = "";
    public string glassID = "";
    public ClothesOrderType clothesOrderType = ClothesOrderType.Order;

    public Dictionary<ClothesKind, List<T>> Maps { get; } = [];

    public List<T>? this[ClothesKind kind] => GetCategoryItems(kind);

    public T? this[ClothesKind kind, string id] => GetSettingsItem(kind, id);

    /// <summary>Sorts the clothes for the shops; the designer's lists stay as they are.</summary>
    public void Initialize()
    {
        Maps.Clear();
        Maps[ClothesKind.Mask] = Sorted(masks);
        Maps[ClothesKind.Hat] = Sorted(hats);
        Maps[ClothesKind.Glasses] = Sorted(glasses);
    }

    public List<T>? GetCategoryItems(ClothesKind kind) => Maps.GetValueOrDefault(kind);

    public T? GetSettingsItem(ClothesKind kind, string id) =>
        id == "" ? null : GetCategoryItems(kind)?.Find(item => item.id == id);

    public T? GetDefaultBuyed(ClothesKind kind) => kind switch
    {
        ClothesKind.Hat => GetSettingsItem(kind, hatID),
        ClothesKind.Glasses => GetSettingsItem(kind, glassID),
        ClothesKind.Mask => GetSettingsItem(kind, maskID),
        _ => null,
    };

    List<T> Sorted(List<T> items) => clothesOrderType == ClothesOrderType.Price
        ? [.. items.OrderBy(item => item.price).ThenBy(item => item.order)]
        : [.. items.OrderBy(item => item.order).ThenBy(item => item.price)];
}
