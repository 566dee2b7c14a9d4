/*
 * Builds a new loot box sign on each call, tinted with the colour that LootBoxes gives for the
 * rarity.
 */
using Content.Places.LootRoom;
using static Engine.Ui.IconLayer;

namespace Content.Ui.Icons;

/// <summary>Loot boxes in the colours of their rarity.</summary>
static class BoxIcons
{
    public static Icon Of(RarityType rarity)
    {
        var color = LootBoxes.ColorOf(rarity);
        // The clasp comes last because it lies over both the lid and the chest; only Legendary
        // gets a red one.
        return new(
            Fill("M3 12.6 H21 V20.4 H3 Z", color.Darker(0.12f), round: 1.4f),
            Fill("M3 10 C3 5.6 5 4 8 4 H16 C19 4 21 5.6 21 10 Z", color.Lighter(0.15f), round: 1.4f),
            Fill("M10.4 9.4 H13.6 V14.8 H10.4 Z", rarity == RarityType.Legendary ? Palette.Red : Palette.Gold, round: 1));
    }
}
