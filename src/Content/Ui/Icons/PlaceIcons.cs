/*
 * Draws signs for places and for the menu from layers without colours; details inside a solid
 * shape are cut out after it.
 */
using static Engine.Ui.IconLayer;

namespace Content.Ui.Icons;

/// <summary>What one can go into.</summary>
static class PlaceIcons
{
    [Asset("Icons/Menu")]
    static Icon Menu() => new(Stroke("M4.6 6.4 H19.4 M4.6 12 H19.4 M4.6 17.6 H19.4", 3.2f));

    /// <summary>
    /// The blades mirror each other about x 12, and each ends in the ring on the other side from
    /// its tip.
    /// </summary>
    [Asset("Icons/Scissors")]
    static Icon Scissors() => new(
        Stroke("M8 15.4 L18.4 3.4 M16 15.4 L5.6 3.4", 2.8f),
        Ring(6.4f, 18, 3.2f, 2.4f), Ring(17.6f, 18, 3.2f, 2.4f));

    [Asset("Icons/Train")]
    static Icon Train() => new(
        Fill("M5.6 3 H18.4 V16.6 H5.6 Z", round: 3), Stroke("M8 17 L5.6 21 M16 17 L18.4 21", 2.2f));

    /// <summary>
    /// The pips sit at 12 and 4 to either side of it, all cut from the one square before them.
    /// </summary>
    [Asset("Icons/Dice")]
    static Icon Dice() => new(
        Fill("M3.6 3.6 H20.4 V20.4 H3.6 Z", round: 3.4f),
        Dot(8, 8, 1.9f).AsCut(), Dot(16, 8, 1.9f).AsCut(), Dot(12, 12, 1.9f).AsCut(), Dot(8, 16, 1.9f).AsCut(),
        Dot(16, 16, 1.9f).AsCut());

    /// <summary>
    /// Only two edges of the rear card are drawn, so nothing of it has to be hidden behind the
    /// front one.
    /// </summary>
    [Asset("Icons/Cards")]
    static Icon Cards() => new(
        Fill("M2.8 7 L10.4 4.6 L14.6 18 L7 20.4 Z", round: 1.6f),
        Stroke("M13 3 L21.6 5.6 L17 20.8", 2.2f),
        Fill("M8.7 9.4 L11.2 12.5 L8.7 15.6 L6.2 12.5 Z", round: 0.4f).AsCut());
}
