namespace App.Minigames.HairDressing;

/// <summary>One haircut that a customer can have; the material goes to the skin below it.</summary>
public sealed class HairDressingClothesItem : ClothesItemBase
{
    public string id = "";
    public ClothesKind clothesKind = ClothesKind.Hair;

    /// <summary>From this level of the salon on.</summary>
    public short level;
    public HairDefinition hairDefinition = null!;

    public override string Id => id;

    public override ClothesKind ClothesKind => clothesKind;
}
