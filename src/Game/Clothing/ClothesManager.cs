namespace App.Clothing;

/// <summary>What the hero wears and could wear.</summary>
public sealed class ClothesManager : Component, IClothesManager
{
    public event Action? OnAction;

    public void StartShopping(ClothesKind kind) { } // open
    public void EndShopping() { } // open
    public void RevertItem(ClothesKind kind) => OnAction?.Invoke(); // open
    public void MoveLeft(ClothesKind kind) { } // open
    public void MoveRight(ClothesKind kind) { } // open
    public void TryBuyCurrentItem(ClothesKind kind) { } // open
    public void TryWearCurrentItem(ClothesKind kind) { } // open
    public IClothesItem? GetActiveItem(ClothesKind kind) => null; // open
    public IClothesItem? GetWearedItem(ClothesKind kind) => null; // open
    public bool ContainsKind(ClothesKind kind) => false; // open

    /// <summary>With the discount that the hero has earned.</summary>
    public static int GetFinalClothesPrice(IClothesItem item) => item.Price; // open
}
