namespace Content.Catalogues;

static class Clothes
{
    [Asset("Settings/SharedClothingSettings")]
    static ClothingSettings Shared() => new()
    {
        hats = [Piece("cap", ClothesKind.Hat, 29000), Piece("topHat", ClothesKind.Hat, 29001)],
        glasses = [Piece("sunglasses", ClothesKind.Glasses, 29002), Piece("roundGlasses", ClothesKind.Glasses, 29003)],
        masks = [Piece("bandana", ClothesKind.Mask, 29004), Piece("foxMask", ClothesKind.Mask, 29005)],
    };

    [Asset("Plugins/Vexmoor/Settings/VexmoorCharacterClothingSettings")]
    static CharacterClothingSettings Vexmoor() => new()
    {
        gameTitle = GameTitle.Vexmoor,
        hats = [Worn("cap", ClothesKind.Hat, price: 120), Worn("topHat", ClothesKind.Hat, price: 900)],
        glasses = [Worn("sunglasses", ClothesKind.Glasses, price: 150), Worn("roundGlasses", ClothesKind.Glasses, price: 220)],
        masks = [Worn("bandana", ClothesKind.Mask, price: 90), Worn("foxMask", ClothesKind.Mask, price: 1500)],
    };

    static ClothingItemSettingsItem Piece(string id, ClothesKind kind, int nameID) =>
        new() { id = id, category = kind, nameID = nameID, resourcePath = $"Clothes/{id}" };

    static CharacterClothingItemSettingsItem Worn(string id, ClothesKind kind, int price) =>
        new() { id = id, category = kind, clothingItemSettingsItemID = id, price = price, order = price };
}
