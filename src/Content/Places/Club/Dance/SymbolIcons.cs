/*
 * Draws the four card suits and the bin of the song screen as vector icons, each registered under
 * its asset path. The suits' names in these paths match the icon names in DanceScreen's table, so
 * they have to change together. Symbol gives the suits a common rim; the bin goes without it.
 */
using static Engine.Ui.IconLayer;

namespace Content.Places.Club.Dance;

/// <summary>What rises to the buttons of the dancing game, each kind in its colour.</summary>
static class SymbolIcons
{
    /// <summary>
    /// DanceScreen reads these too, for the rings of the buttons and the bursts, so a change here
    /// recolours all three.
    /// </summary>
    public static readonly Color ClubsColor = ClubColors.Lime, HeartsColor = ClubColors.Pink.Lighter(0.2f),
        DiamondsColor = ClubColors.Amber, SpadesColor = ClubColors.Azure.Lighter(0.2f);

    [Asset("Icons/Clubs")]
    static Icon Clubs() => Symbol(Dot(12, 7.2f, 4.6f, ClubsColor), Dot(6.8f, 13.6f, 4.6f, ClubsColor), Dot(17.2f, 13.6f, 4.6f, ClubsColor),
        Fill("M11 10 H13 L13.4 16 L15.6 21.4 H8.4 L10.6 16 Z", ClubsColor));

    [Asset("Icons/Hearts")]
    static Icon Hearts() => Symbol(Fill(
        "M12 20.6 L3.8 12 C1.2 9 2.6 4.6 6.6 4.2 C9 4 11 5.4 12 7.4 C13 5.4 15 4 17.4 4.2 C21.4 4.6 22.8 9 20.2 12 Z", HeartsColor));

    [Asset("Icons/Diamonds")]
    static Icon Diamonds() => Symbol(Fill("M12 2.4 L19.6 12 L12 21.6 L4.4 12 Z", DiamondsColor));

    [Asset("Icons/Spades")]
    static Icon Spades() => Symbol(Fill(
        "M12 2.4 C14 6.4 20.8 9.4 20.8 13.8 C20.8 17.8 15.6 19 13 16 L15.6 21.4 H8.4 L11 16 C8.4 19 3.2 17.8 3.2 13.8 C3.2 9.4 10 6.4 12 2.4 Z",
        SpadesColor));

    [Asset("Icons/Bin")]
    static Icon Bin() => new(
        Fill("M5.4 8 H18.6 L17.6 21 H6.4 Z"), Stroke("M4 5.4 H20 M9.6 3 H14.4", 2.4f),
        Stroke("M9.8 11.4 V17.6 M14.2 11.4 V17.6", 1.5f).AsCut());

    static Icon Symbol(params IconLayer[] layers) => new(layers) { rim = 1.4f };
}
