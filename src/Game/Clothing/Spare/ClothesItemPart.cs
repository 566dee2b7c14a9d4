namespace App.Clothing;

/// <summary>A piece of a thing to wear. Shops leave it to the item to which it belongs.</summary>
public sealed class ClothesItemPart : ClothesItemBase, IClothesItemPart
{
    public string id = "";
    public ClothesKind parentClothesKind, clothesKind;

    public override string Id => id;

    public override ClothesKind ClothesKind => clothesKind;

    public ClothesKind ParentClothesKind => parentClothesKind;
}
