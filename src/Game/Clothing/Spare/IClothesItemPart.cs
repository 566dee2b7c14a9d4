namespace App.Clothing;

public interface IClothesItemPart
{
    /// <summary>Of the item that this is a piece of.</summary>
    ClothesKind ParentClothesKind { get; }
}
