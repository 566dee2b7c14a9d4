namespace App.Clothing;

/// <summary>An item that may show only together with some trousers or some headdress.</summary>
public abstract class BaseItem : CommonBaseItem
{
    public enum ItemSubTypes
    {
        None = 0,
        PantsShort = 1,
        PantsMiddle = 2,
        PantsLong = 4,
        HeadSimple = 8,
        HeadMask = 16,
    }

    public ItemSubTypes ItemSubType { get; init; }

    /// <summary>The path of a picture: where it covers, the item takes the colour that its wearer has chosen.</summary>
    public string MaskTexture { get; init; } = "";

    public bool IsItemVisible(ItemSubTypes head, ItemSubTypes pants) =>
        ItemSubType == ItemSubTypes.None || ItemSubType == head || ItemSubType == pants;
}
