/*
 * Draws things of the city in two ways. Coin and Gem paint their layers in fixed colours, from a
 * dark edge up to a light gleam, and use no cuts. The others name no colour and show their details
 * by cutting them out of the layers before. The colours and the star's outline are shared
 * constants of the class; otherwise each method stands alone.
 */
using static Engine.Ui.IconLayer;

namespace Content.Ui.Icons;

/// <summary>Things of the city and what the hero has of them. Those with colours of their own belong beside numbers.</summary>
static class ThingIcons
{
    /// <summary>
    /// The ten corners go clockwise from the top, outer and inner by turns, and mirror each other
    /// about x 12: 14.9 answers to 9.1. Moving one corner alone makes the star lopsided.
    /// </summary>
    const string FivePoints = "M12 2.6 L14.9 8.7 L21.5 9.6 L16.7 14.2 L17.9 20.8 L12 17.6 L6.1 20.8 L7.3 14.2 L2.5 9.6 L9.1 8.7 Z";

    /// <summary>
    /// Coin paints the edge shade first, with radius 10.6, and the gold over it with 9.6 and 0.6
    /// higher. The rim is thus 0.4 wide at the top and 1.6 at the bottom, which gives the coin its
    /// thickness.
    /// </summary>
    static readonly Color goldEdge = Color.Hex(0xC9781B), gold = Color.Hex(0xFFC933), goldLight = Color.Hex(0xFFE684);
    /// <summary>
    /// The shades go from dark to light in the order in which Gem lays them down.
    /// </summary>
    static readonly Color gemEdge = Color.Hex(0x7A2FC4), gem = Color.Hex(0xB45CF0), gemLight = Color.Hex(0xE3B4FF);

    /// <summary>It bears the letter that stands before an amount of cash. A star would look like those of the police.</summary>
    [Asset("Icons/Coin")]
    static Icon Coin() => new(
        Dot(12, 12, 10.6f, goldEdge),
        Dot(12, 11.4f, 9.6f, gold),
        Stroke("M15.6 8.6 C12.8 5.8 7.4 7 7.4 11.4 C7.4 15.8 12.8 17 15.6 14.2", 2.6f, goldEdge),
        Stroke("M5.2 9.4 C6 6.8 8 4.8 10.4 4.2", 1.5f, goldLight));

    /// <summary>
    /// The first layer is the whole outline. The facets leave y 9.2 to 10.8 free, so its dark shade
    /// shows there as a seam; the light facet has to come after the one it covers.
    /// </summary>
    [Asset("Icons/Gem")]
    static Icon Gem() => new(
        Fill("M6.4 3.6 H17.6 L22 9.4 L12 21 L2 9.4 Z", gemEdge, round: 1.4f),
        Fill("M7 4.4 H17 L20.6 9.2 H3.4 Z", gem, round: 0.4f),
        Fill("M8 10.8 H16 L12 18.6 Z", gem, round: 0.4f),
        Fill("M9.4 4.6 H14.6 L16 9.2 H8 Z", gemLight, round: 0.4f));

    /// <summary>
    /// Both halves mirror each other about x 12 and meet in the notch at y 7.2, below the tops of
    /// the lobes at 4.4.
    /// </summary>
    [Asset("Icons/Heart")]
    static Icon Heart() =>
        new(Fill("M12 20 C5.4 15.4 3.2 12 3.2 8.8 C3.2 6 5.2 4.4 7.4 4.4 C9.4 4.4 11 5.4 12 7.2 C13 5.4 14.6 4.4 16.6 4.4 C18.8 4.4 20.8 6 20.8 8.8 C20.8 12 18.6 15.4 12 20 Z", round: 1.6f));

    [Asset("Icons/Energy")]
    static Icon Energy() => new(Fill("M13.6 2.6 L5 13.4 H10.8 L9.6 21.4 L19 9.8 H12.8 Z", round: 1.8f));

    /// <summary>
    /// The cut takes out the inside of the left half only, up to x 12, so the shield looks halved.
    /// </summary>
    [Asset("Icons/Shield")]
    static Icon Shield() => new(
        Fill("M12 2.8 L20 5.6 V11.4 C20 16.2 16.6 19.6 12 21.4 C7.4 19.6 4 16.2 4 11.4 V5.6 Z", round: 1.8f),
        Fill("M12 6 V18 C9 16.4 7 14 7 11.2 V7.8 Z", round: 0.6f).AsCut());

    [Asset("Icons/Star")]
    static Icon Star() => new(Fill(FivePoints, round: 1.8f));

    /// <summary>
    /// The cuts of radius 3.6 open the wheel arches first, then wheels of 2.5 go in, with 1.1 free
    /// around them. Wheels listed before the cuts would vanish.
    /// </summary>
    [Asset("Icons/Car")]
    static Icon Car() => new(
        Fill("M2.6 16.4 V12.6 L5.4 11.2 L8 6.8 H15.4 L18.4 11 L21.4 12.4 V16.4 Z", round: 1.8f),
        Fill("M9 8.4 H11.2 V10.8 H7.6 Z M13 8.4 H14.8 L16.6 10.8 H13 Z", round: 0.4f).AsCut(),
        Dot(7, 16.8f, 3.6f).AsCut(), Dot(17, 16.8f, 3.6f).AsCut(),
        Dot(7, 16.8f, 2.5f), Dot(17, 16.8f, 2.5f));

    /// <summary>
    /// One outline holds wings and tail, so a change on one side needs its mirror at 24 - x on the
    /// other.
    /// </summary>
    [Asset("Icons/Plane")]
    static Icon Plane() =>
        new(Fill("M12 2.4 C13.2 2.4 13.8 4.2 13.8 6 V9.4 L21.4 14.2 V16 L13.8 13.8 V18.4 L16 20.2 V21.6 L12 20.6 L8 21.6 V20.2 L10.2 18.4 V13.8 L2.6 16 V14.2 L10.2 9.4 V6 C10.2 4.2 10.8 2.4 12 2.4 Z"));

    /// <summary>
    /// The handle reaches down to y 11.4, over the bag's top at 9. The short cuts come after it and
    /// pierce both where it ends.
    /// </summary>
    [Asset("Icons/Bag")]
    static Icon Bag() => new(
        Fill("M5 9 H19 L20 20.6 H4 Z", round: 2),
        Stroke("M8.4 11.4 V7 C8.4 2.6 15.6 2.6 15.6 7 V11.4", 2.3f),
        Stroke("M8.4 11.6 V11.8 M15.6 11.6 V11.8", 1.6f).AsCut());

    [Asset("Icons/Shirt")]
    static Icon Shirt() =>
        new(Fill("M8.4 3.8 L3.2 6.6 L5 11 L7.2 10.4 V20.2 H16.8 V10.4 L19 11 L20.8 6.6 L15.6 3.8 C14.6 6.4 9.4 6.4 8.4 3.8 Z",
            round: 1.8f));

    /// <summary>
    /// The ears are two parts of one path, mirrored about x 12; eyes, nose and mouth are cuts and
    /// so follow head and ears.
    /// </summary>
    [Asset("Icons/Dog")]
    static Icon Dog() => new(
        Fill("M7 6 C8.6 4.6 15.4 4.6 17 6 L18 13 C18 17.6 15.4 20.8 12 20.8 C8.6 20.8 6 17.6 6 13 Z", round: 1),
        Fill("M6 4.6 C3.2 4.4 2 7.4 2.4 11 C2.8 13.8 4.6 14.6 5.4 13 Z M18 4.6 C20.8 4.4 22 7.4 21.6 11 C21.2 13.8 19.4 14.6 18.6 13 Z",
            round: 1),
        Dot(9.2f, 10.6f, 1.3f).AsCut(), Dot(14.8f, 10.6f, 1.3f).AsCut(),
        Fill("M10.4 14.2 H13.6 L12 16 Z", round: 1.2f).AsCut(),
        Stroke("M12 16 V18", 1.1f).AsCut());

    /// <summary>
    /// The door reaches y 22, past the wall's end at 20.4, so its rounded lower corners fall
    /// outside and the doorway stays open.
    /// </summary>
    [Asset("Icons/House")]
    static Icon House() => new(
        Fill("M12 3.4 L21 11.4 H18.8 V20.4 H5.2 V11.4 H3 Z", round: 1.8f),
        Fill("M10 14.6 H14 V22 H10 Z", round: 0.6f).AsCut());

    /// <summary>
    /// The screen leaves a frame of 1 on either side: 8.4 - 7.4 and 16.6 - 15.6.
    /// </summary>
    [Asset("Icons/Phone")]
    static Icon Phone() => new(
        Fill("M7.4 3 H16.6 V21 H7.4 Z", round: 3),
        Fill("M8.4 5.4 H15.6 V16.6 H8.4 Z", round: 0.6f).AsCut(),
        Dot(12, 19.4f, 1.1f).AsCut());

    [Asset("Icons/Person")]
    static Icon Person() =>
        new(Dot(12, 7, 4.6f), Fill("M4.4 20.6 C4.4 16 7.6 14 12 14 C16.4 14 19.6 16 19.6 20.6 Z", round: 1.6f));

    /// <summary>
    /// The gaps between the teeth run to y 21.4, past the jaw's edge at 20.4, and so open
    /// downwards.
    /// </summary>
    [Asset("Icons/Skull")]
    static Icon Skull() => new(
        Fill("M12 3 C7 3 3.8 6.4 3.8 10.8 C3.8 13.8 5.2 15.8 7.4 17 V20.4 H16.6 V17 C18.8 15.8 20.2 13.8 20.2 10.8 C20.2 6.4 17 3 12 3 Z",
            round: 1.2f),
        Dot(8.6f, 11.4f, 2.2f).AsCut(), Dot(15.4f, 11.4f, 2.2f).AsCut(),
        Fill("M12 14 L13 15.8 H11 Z", round: 0.6f).AsCut(),
        Stroke("M10.4 18.4 V21.4 M13.6 18.4 V21.4", 1).AsCut());

    /// <summary>
    /// The ribbon's cut begins at y 9.4, below the lid's top edge, so the bow keeps something to
    /// sit on.
    /// </summary>
    [Asset("Icons/Gift")]
    static Icon Gift() => new(
        Fill("M3.6 8.4 H20.4 V11.4 H3.6 Z M5 13.4 H19 V20.6 H5 Z", round: 1.4f),
        Stroke("M12 8 C9 8 6.4 6.8 7.2 4.4 C8 2.4 11 3.6 12 8 C13 3.6 16 2.4 16.8 4.4 C17.6 6.8 15 8 12 8 Z", 2),
        Stroke("M12 9.4 V22", 1.6f).AsCut());

    [Asset("Icons/Trophy")]
    static Icon Trophy() => new(
        Fill("M7 3.4 H17 V9 C17 12.4 15 14.4 12 14.4 C9 14.4 7 12.4 7 9 Z M11 14 H13 V18 H11 Z M8 18.6 H16 V20.6 H8 Z",
            round: 1.4f),
        Stroke("M7 5.4 H3.6 C3.6 9 5 10.8 7.6 11 M17 5.4 H20.4 C20.4 9 19 10.8 16.4 11", 2));

    /// <summary>
    /// The jaw's cut reaches far beyond the head, whose edge is at 16 + 5.6 = 21.6, so that it
    /// opens outwards. Its corners outside the grid are harmless, since a cut draws nothing.
    /// </summary>
    [Asset("Icons/Wrench")]
    static Icon Wrench() => new(
        Stroke("M6 18 L14 10", 4.6f),
        Dot(16, 8, 5.6f),
        Fill("M16.2 8.6 L22 -0.4 L25 4 L18 9.6 Z", round: 1).AsCut(),
        Dot(6, 18, 1).AsCut());
}
