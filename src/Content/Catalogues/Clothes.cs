/*
 * Makes two catalogues of headwear from one table: the shared pieces with name, template path and
 * price, and what the characters of Vexmoor can wear, which points back to the shared pieces by
 * id. Both go through Those, which turns the table's rows of one kind into entries. A row's place
 * in the whole table decides its name, so a new row belongs at the end unless the texts move too.
 */
using Content.Money;

namespace Content.Catalogues;

/// <summary>What shops hang on heads. Of each kind in two colours, from cheap to bold.</summary>
static class Clothes
{
    /// <summary>Of the first name; the others follow in the same order.</summary>
    const int FirstName = 310500;

    /// <summary>The hero wears the first mask from the beginning.</summary>
    static readonly (ClothesKind Kind, string Id)[] all =
    [
        (ClothesKind.Hat, "cap"), (ClothesKind.Hat, "blueCap"), (ClothesKind.Hat, "beanie"), (ClothesKind.Hat, "redBeanie"),
        (ClothesKind.Hat, "strawHat"), (ClothesKind.Hat, "fedora"), (ClothesKind.Hat, "topHat"), (ClothesKind.Hat, "goldenTopHat"),
        (ClothesKind.Glasses, "sunglasses"), (ClothesKind.Glasses, "redSunglasses"), (ClothesKind.Glasses, "roundGlasses"),
        (ClothesKind.Glasses, "pinkGlasses"), (ClothesKind.Glasses, "goggles"), (ClothesKind.Glasses, "seaGoggles"),
        (ClothesKind.Glasses, "starGlasses"), (ClothesKind.Glasses, "violetStarGlasses"),
        (ClothesKind.Mask, "nightMask"), (ClothesKind.Mask, "redMask"), (ClothesKind.Mask, "bandana"), (ClothesKind.Mask, "blackBandana"),
        (ClothesKind.Mask, "foxMask"), (ClothesKind.Mask, "snowFoxMask"), (ClothesKind.Mask, "robotMask"),
        (ClothesKind.Mask, "goldenRobotMask"),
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

    /// <summary>
    /// The number counts through all kinds, not within one: sunglasses stand at index 8 and are
    /// called by text 310508, nightMask at 16 by 310516. The price serves as the order too, which
    /// ranks cheap pieces before dear ones.
    /// </summary>
    static List<ClothingItemSettingsItem> Pieces(ClothesKind kind) => Those(kind, static (piece, number) => new ClothingItemSettingsItem
    {
        id = piece.Id, category = piece.Kind, nameID = FirstName + number, resourcePath = $"Clothes/{piece.Id}",
        price = Economy.PriceOf(piece.Id), order = Economy.PriceOf(piece.Id),
    });

    static List<CharacterClothingItemSettingsItem> Worn(ClothesKind kind) =>
        Those(kind, static (piece, _) => new CharacterClothingItemSettingsItem
    {
        id = piece.Id, category = piece.Kind, clothingItemSettingsItemID = piece.Id,
        price = Economy.PriceOf(piece.Id), order = Economy.PriceOf(piece.Id),
    });

    /// <summary>
    /// Select comes before Where so that make receives the index in the whole table; filtering
    /// first would restart it at 0 for each kind. Since Select keeps one result per row, the index
    /// in Where still finds the right row. Rows of other kinds are made as well and then dropped.
    /// </summary>
    static List<T> Those<T>(ClothesKind kind, Func<(ClothesKind Kind, string Id), int, T> make) =>
        [.. all.Select(make).Where((_, number) => all[number].Kind == kind)];
}
