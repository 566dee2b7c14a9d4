namespace Content.Catalogues;

/// <summary>What shops hang on heads. Of each kind in two colours, from cheap to bold.</summary>
static class Clothes
{
    /// <summary>Of the first name; the others follow in the same order.</summary>
    const int FirstName = 310500;

    /// <summary>The hero wears the first mask from the beginning.</summary>
    static readonly (ClothesKind Kind, string Id, int Price)[] all =
    [
        (ClothesKind.Hat, "cap", 45), (ClothesKind.Hat, "blueCap", 45), (ClothesKind.Hat, "beanie", 60), (ClothesKind.Hat, "redBeanie", 60),
        (ClothesKind.Hat, "strawHat", 110), (ClothesKind.Hat, "fedora", 260), (ClothesKind.Hat, "topHat", 900),
        (ClothesKind.Hat, "goldenTopHat", 2600),
        (ClothesKind.Glasses, "sunglasses", 80), (ClothesKind.Glasses, "redSunglasses", 80), (ClothesKind.Glasses, "roundGlasses", 160),
        (ClothesKind.Glasses, "pinkGlasses", 160), (ClothesKind.Glasses, "goggles", 320), (ClothesKind.Glasses, "seaGoggles", 320),
        (ClothesKind.Glasses, "starGlasses", 750), (ClothesKind.Glasses, "violetStarGlasses", 750),
        (ClothesKind.Mask, "nightMask", 0), (ClothesKind.Mask, "redMask", 60), (ClothesKind.Mask, "bandana", 90),
        (ClothesKind.Mask, "blackBandana", 90),
        (ClothesKind.Mask, "foxMask", 1500), (ClothesKind.Mask, "snowFoxMask", 1500), (ClothesKind.Mask, "robotMask", 2200),
        (ClothesKind.Mask, "goldenRobotMask", 4000),
    ];

    [Asset("Settings/SharedClothingSettings")]
    static ClothingSettings Shared() => new()
    {
        hats = Pieces(ClothesKind.Hat), glasses = Pieces(ClothesKind.Glasses), masks = Pieces(ClothesKind.Mask), maskID = "nightMask",
    };

    [Asset("Plugins/Vexmoor/Settings/VexmoorCharacterClothingSettings")]
    static CharacterClothingSettings Vexmoor() => new()
    {
        gameTitle = GameTitle.Vexmoor, hats = Worn(ClothesKind.Hat), glasses = Worn(ClothesKind.Glasses), masks = Worn(ClothesKind.Mask),
        maskID = "nightMask",
    };

    static List<ClothingItemSettingsItem> Pieces(ClothesKind kind) => Those(kind, static (piece, number) => new ClothingItemSettingsItem
    {
        id = piece.Id, category = piece.Kind, nameID = FirstName + number, resourcePath = $"Clothes/{piece.Id}", price = piece.Price,
        order = piece.Price,
    });

    static List<CharacterClothingItemSettingsItem> Worn(ClothesKind kind) =>
        Those(kind, static (piece, _) => new CharacterClothingItemSettingsItem
    {
        id = piece.Id, category = piece.Kind, clothingItemSettingsItemID = piece.Id, price = piece.Price, order = piece.Price,
    });

    static List<T> Those<T>(ClothesKind kind, Func<(ClothesKind Kind, string Id, int Price), int, T> make) =>
        [.. all.Select(make).Where((_, number) => all[number].Kind == kind)];
}
