/*
 * Draws clothes, hair and tattoos from layers that name no colour, so light details are cut out
 * instead of painted. The signs with a face start from the shared head, and the tattoos of chest
 * and back from the shared trunk; each then cuts its own marks. Those two outlines are static
 * fields, and changing one changes every sign that lists it.
 */
using static Engine.Ui.IconLayer;

namespace Content.Ui.Icons;

/// <summary>What hangs in a wardrobe. The shirt is among the things of the city.</summary>
static class ClothesIcons
{
    /// <summary>
    /// The corner at 12, 9.4 reaches up between the legs, so a single outline parts them without a
    /// cut.
    /// </summary>
    [Asset("Icons/Trousers")]
    static Icon Trousers() => new(Fill("M6 3 H18 L20 21 H14 L12 9.4 L10 21 H4 Z", round: 1.2f));

    [Asset("Icons/Suit")]
    static Icon Suit() => new(
        Fill("M8 2.4 L16 2.4 L21.6 6 L19.6 12 L17 10.8 L16.6 14 L17.4 21.6 H13 L12 15.6 L11 21.6 H6.6 L7.4 14 L7 10.8 L4.4 12 L2.4 6 Z",
            round: 1),
        Fill("M12 5 L14 8 L12 12 L10 8 Z").AsCut());

    /// <summary>
    /// The band takes y 11.6 to 13.2 out of the crown. The brim is listed before it too, but starts
    /// lower, at 17 - 1.8 = 15.2, and stays whole.
    /// </summary>
    [Asset("Icons/Hat")]
    static Icon Hat() =>
        new(Fill("M7 4 H17 L17.8 15 H6.2 Z", round: 1.4f), Stroke("M3.4 17 H20.6", 3.6f), Stroke("M7 12.4 H17", 1.6f).AsCut());

    /// <summary>
    /// The bridge ends about 3.7 from the middle of each lens, less than the radius of 4.4, so it
    /// runs into both rims.
    /// </summary>
    [Asset("Icons/Glasses")]
    static Icon Glasses() => new(Ring(7, 13, 4.4f, 2.2f), Ring(17, 13, 4.4f, 2.2f), Stroke("M10.6 12 C11.4 11.2 12.6 11.2 13.4 12", 2));

    [Asset("Icons/Mask")]
    static Icon Mask() => new(
        Fill("M2 9 C6 6 9 6.6 12 8 C15 6.6 18 6 22 9 C22 14 19.6 17.4 16.4 17.4 C14.2 17.4 13.4 15 12 15 C10.6 15 9.8 17.4 7.6 17.4 C4.4 17.4 2 14 2 9 Z", round: 0.8f),
        Dot(7.6f, 11.8f, 2).AsCut(), Dot(16.4f, 11.8f, 2).AsCut());

    /// <summary>
    /// The face is a mere line, which leaves the hair as the only solid shape.
    /// </summary>
    [Asset("Icons/Hair")]
    static Icon Hair() => new(
        Fill("M3.4 14 C2.6 6.6 7 2.8 12.4 2.8 C18.4 2.8 21.6 7.4 20.6 14 L18.4 12.8 C18 10.4 16.6 9 14.4 8.8 C11.6 10.4 8.6 10.8 6.4 10.4 L5.6 13 Z", round: 0.8f),
        Stroke("M6 14 C6.4 18 9 20.6 12 20.6 C15 20.6 17.6 18 18 14", 1.8f));

    [Asset("Icons/Beard")]
    static Icon Beard() => new(
        Fill("M3.6 6 C4.6 9 6.6 9.6 9 8.8 L12 7.8 L15 8.8 C17.4 9.6 19.4 9 20.4 6 C21.4 14.6 17 21.4 12 21.4 C7 21.4 2.6 14.6 3.6 6 Z",
            round: 0.8f),
        Stroke("M9.4 12.6 C11 13.6 13 13.6 14.6 12.6", 2).AsCut());

    [Asset("Icons/Scarf")]
    static Icon Scarf() => new(Stroke("M5 6.4 C8 10.4 16 10.4 19 6.4", 4.4f), Fill("M12.4 9 H17.4 L19 21 H13 Z", round: 0.6f));

    /// <summary>
    /// The cut of radius 4.6 opens the dial through the case and the strap beneath it, leaving a
    /// rim of 2.2. The hands must follow the cut, or it would take them away.
    /// </summary>
    [Asset("Icons/Watch")]
    static Icon Watch() =>
        new(Fill("M8.4 2.4 H15.6 V21.6 H8.4 Z", round: 1), Dot(12, 12, 6.8f), Dot(12, 12, 4.6f).AsCut(),
            Stroke("M12 9.6 V12 L13.8 13", 1.5f));

    [Asset("Icons/Backpack")]
    static Icon Backpack() => new(
        Fill("M5.4 9.6 C5.4 6 8 4.4 12 4.4 C16 4.4 18.6 6 18.6 9.6 V21 H5.4 Z", round: 1.4f), Ring(12, 4.4f, 2.4f, 1.6f),
        Stroke("M8 13.6 H16 M12 13.6 V16", 1.7f).AsCut());

    [Asset("Icons/Face")]
    static Icon Face() => new(
        head, Dot(9.2f, 10.6f, 1.5f).AsCut(), Dot(14.8f, 10.6f, 1.5f).AsCut(),
        Stroke("M9.2 15.4 C10.8 16.8 13.2 16.8 14.8 15.4", 1.7f).AsCut());

    /// <summary>
    /// The arm bends through the pad's middle, so the small cut goes through both layers.
    /// </summary>
    [Asset("Icons/ElbowPad")]
    static Icon ElbowPad() => new(
        Stroke("M17.6 2.8 L18.4 10.6 C18.6 16 13 17.6 3.6 17.6", 3.4f), Dot(16.4f, 15.6f, 5.6f), Dot(16.4f, 15.6f, 2).AsCut());

    [Asset("Icons/ChestTattoo")]
    static Icon ChestTattoo() => new(trunk, Fill("M12 6.4 L15.4 10 L12 16 L8.6 10 Z").AsCut());

    /// <summary>
    /// The marks mirror each other about the spine at x 12, as 8 and 16 do.
    /// </summary>
    [Asset("Icons/BackTattoo")]
    static Icon BackTattoo() => new(
        trunk, Stroke("M12 6.6 V18 M9.8 8 L8 10.4 M9.8 11.4 L8.4 13.8 M14.2 8 L16 10.4 M14.2 11.4 L15.6 13.8", 1.6f).AsCut());

    /// <summary>
    /// The bands are 7.4 long and the arm is 5.4 wide, so they run past both edges and part it
    /// fully.
    /// </summary>
    [Asset("Icons/ArmTattoo")]
    static Icon ArmTattoo() => new(
        Stroke("M17.6 3.4 L18.4 10.6 C18.6 16 13 17.6 4.6 17.6", 5.4f), Stroke("M9 14 V21.4 M12.4 13.4 V20.8", 1.5f).AsCut());

    /// <summary>
    /// The star stands where Face has its right eye, about 15, 10.6, so only the left eye is cut as
    /// a dot.
    /// </summary>
    [Asset("Icons/FaceTattoo")]
    static Icon FaceTattoo() => new(
        head, Dot(9.2f, 10.6f, 1.5f).AsCut(),
        Fill("M15 6.4 L16.2 9.4 L19 10.6 L16.2 11.8 L15 14.8 L13.8 11.8 L11.4 10.6 L13.8 9.4 Z").AsCut());

    /// <summary>
    /// Face and FaceTattoo place their features by fixed numbers, with the eyes at 12 - 2.8 and 12
    /// + 2.8; moving this outline means moving those as well.
    /// </summary>
    static readonly IconLayer head = Fill("M5 9 C5 4.6 8 2.4 12 2.4 C16 2.4 19 4.6 19 9 C19 15.6 16 21.4 12 21.4 C8 21.4 5 15.6 5 9 Z");
    /// <summary>
    /// ChestTattoo and BackTattoo cut into this shape about x 12, so their marks need to stay
    /// inside it.
    /// </summary>
    static readonly IconLayer trunk =
        Fill("M8.6 2.6 H15.4 L21.4 6 L19.8 13 L17.4 12 L16.6 21.4 H7.4 L6.6 12 L4.2 13 L2.6 6 Z", round: 1.2f);
}
