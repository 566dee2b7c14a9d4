using static App.Clothing.CustomizationItem;

namespace App.Clothing;

/// <summary>Tells of one hero what he is put together of.</summary>
public sealed class CustomInfo(AssetsManager assetsManager)
{
    /// <summary>Nobody wears two of them.</summary>
    static readonly CustomizationItemTypes[] pantsTypes =
        [CustomizationItemTypes.Trousers, CustomizationItemTypes.Shorts, CustomizationItemTypes.KShorts];

    readonly List<DataItem> items = [];

    /// <summary>Brings its id and its race along.</summary>
    public CustomizationItem? Head
    {
        get;
        set
        {
            field = value;
            if (value.Exists())
                (HeadId, RaceType) = (value.Id, value.raceType);
        }
    }

    public string HeadId { get; set; } = "";

    public BodyTypes BodyType { get; set; }

    public RaceTypes RaceType { get; set; }

    public StatureType StatureType { get; set; }

    /// <summary>These two decide which items show that belong to some trousers or some headdress only.</summary>
    public BaseItem.ItemSubTypes PantsType { get; private set; } = BaseItem.ItemSubTypes.PantsLong;

    public BaseItem.ItemSubTypes HeadDressType { get; private set; } = BaseItem.ItemSubTypes.HeadSimple;

    public IReadOnlyList<DataItem> ListItems => items;

    /// <summary>Takes the place of what was there. An unknown item leaves the place empty.</summary>
    public void SetItemId(CustomizationItemTypes type, string id)
    {
        RemoveItemsType(type);
        if (assetsManager.FindItem(id) is not { } item)
            return;
        items.Add(new(item));
        // What was just chosen is also seen.
        if (item is BaseItem { ItemSubType: var category } chosen && !chosen.IsItemVisible(HeadDressType, PantsType))
            SetCategory(category);
    }

    public void RemoveItemsType(CustomizationItemTypes type) => items.RemoveAll(entry => entry.CustomItem.CustomizationItemType == type
        || pantsTypes.Contains(type) && pantsTypes.Contains(entry.CustomItem.CustomizationItemType));

    public ICustomItem? FindItemByType(CustomizationItemTypes type) =>
        items.Find(entry => entry.CustomItem.CustomizationItemType == type)?.CustomItem;

    public void SetCategory(BaseItem.ItemSubTypes category)
    {
        if (category is BaseItem.ItemSubTypes.HeadSimple or BaseItem.ItemSubTypes.HeadMask)
            HeadDressType = category;
        else if (category != BaseItem.ItemSubTypes.None)
            PantsType = category;
    }

    public sealed class DataItem(ICustomItem item)
    {
        public ICustomItem CustomItem => item;

        public string Id => item.Id;

        /// <summary>White leaves the item as it is.</summary>
        public Color HilightColor { get; set; } = Color.White;
    }
}
