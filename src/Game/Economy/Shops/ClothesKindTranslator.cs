/*
 * Turns a kind of clothes into the number of a localised text, and that into words. GetTextID is
 * the only table, and Translate builds on it.
 */
using static App.Clothing.ClothesKind;

namespace App.Shop;

/// <summary>What a player calls a kind of clothes.</summary>
public static class ClothesKindTranslator
{
    /// <summary>
    /// 0 stands for "no text": a kind without a line here is shown by Translate under its bare enum
    /// name.
    /// </summary>
    public static int GetTextID(ClothesKind kind) => kind switch
    {
        Shirt => 109,
        Pants => 103,
        Hat => 108,
        Glasses => 104,
        ClothesKind.Mask => 114,
        Face => 115,
        Skin => 107,
        Outfit => 149,
        Scarf => 160,
        Bag => 150,
        Holster => 151,
        Pocket => 161,
        Hair => 142,
        Wrist => 139,
        Elbow => 140,
        Shorts => 147,
        Beard => 141,
        TattooFace => 146,
        TattooArm => 143,
        TattooChest => 145,
        TattooBack => 144,
        Backpack => 152,
        ClothesKind.Armor => 164,
        _ => 0,
    };

    public static string Translate(ClothesKind kind) =>
        GetTextID(kind) is > 0 and var text ? LocalizationManager.GetLocalizedText(text) : kind.ToString();
}
