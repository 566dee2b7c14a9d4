namespace App.Clothing;

/// <summary>What a shop asks of a person who tries things on.</summary>
public interface IClothesManager : IEngineObject
{
    void StartShopping(ClothesKind kind);
    void EndShopping();
    void RevertItem(ClothesKind kind);
    void MoveLeft(ClothesKind kind);
    void MoveRight(ClothesKind kind);
    void TryBuyCurrentItem(ClothesKind kind);
    void TryWearCurrentItem(ClothesKind kind);
    IClothesItem? GetActiveItem(ClothesKind kind);
    IClothesItem? GetWearedItem(ClothesKind kind);
}
