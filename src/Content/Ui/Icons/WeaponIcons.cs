/*
 * Draws weapons, and signs for what some of them throw, from layers without colours. A gun is a
 * Fill whose path holds several closed parts, with strokes for barrel, guard or sight. Narrow gaps
 * between the parts show where one ends, so widening a part or its stroke can close them. Flames,
 * drops and the like get their inner light from a cut listed after the body.
 */
using static Engine.Ui.IconLayer;

namespace Content.Ui.Icons;

/// <summary>Weapons, pointing to the right, for shops and the button that fires them.</summary>
static class WeaponIcons
{
    /// <summary>
    /// The slide ends at y 10.4 and the grip starts at 11; that gap of 0.6 is all that parts them.
    /// </summary>
    [Asset("Icons/Pistol")]
    static Icon Pistol() => new(
        Fill("M3.4 6.2 H20.8 V10.4 H3.4 Z M4.4 11 H8.8 L7.4 19.2 H3 Z", round: 1.2f),
        Stroke("M9.6 10.6 V14 H12.4 L13.6 11", 1.7f));

    /// <summary>
    /// The last stroke is a groove cut into the drum, which spans x 6.4 to 12; it has to follow the
    /// fill.
    /// </summary>
    [Asset("Icons/Revolver")]
    static Icon Revolver() => new(
        Fill("M11 6.2 H21.6 V8.8 H11 Z M6.4 5.4 H12 V11.4 H6.4 Z M5.4 8 L8 12 C7 14 6.6 16.6 7 19.6 H2.6 C2.2 15 3.2 11 5.4 8 Z",
            round: 1.2f),
        Stroke("M9.6 12 V14.6 H12 L13 10.6", 1.6f),
        Stroke("M7.4 8.4 H11", 1).AsCut());

    /// <summary>
    /// Stock and body, grip and magazine are three closed parts of one fill and share its rounding.
    /// The barrel starts at x 15, inside the body that ends at 16, so no gap opens between them.
    /// </summary>
    [Asset("Icons/Rifle")]
    static Icon Rifle() => new(
        Fill("M1.6 9.6 L7 8.2 H16 V11.4 H7.6 L2.2 14.8 Z M6.6 11.6 H9 L7.8 16.4 H5.4 Z M11 11.8 H14 L15.6 17.8 H12.6 Z",
            round: 1),
        Stroke("M15 9.6 H22.6", 1.9f),
        Stroke("M10 6 H14.4", 1.7f));

    /// <summary>Short, with a thick sight.</summary>
    [Asset("Icons/ShortRifle")]
    static Icon ShortRifle() => new(
        Fill("M2 9.4 H5.4 V14.4 H2 Z M6.4 9 H18 V12.6 H6.4 Z M7.2 13.2 H9.8 L9 17.8 H6.4 Z M11.6 13.2 H14.6 V19.6 H11.6 Z M9 4.4 H14 V7.8 H9 Z", round: 0.9f),
        Stroke("M17.6 10.6 H21.6", 2),
        Stroke("M4.6 10.8 H7", 1.6f));

    /// <summary>Long, with a telescope.</summary>
    [Asset("Icons/LongRifle")]
    static Icon LongRifle() => new(
        Fill("M1.2 10.4 L6 9.6 H14.6 V12.6 H6.6 L1.6 15.6 Z M6.4 12.8 H8.6 L7.6 17 H5.4 Z M10 13 H12.4 V15.4 H10 Z", round: 0.8f),
        Stroke("M14 11 H23", 1.4f),
        Stroke("M7 6.4 H14", 2.2f),
        Stroke("M5.8 6.4 H6.4 M14.6 6.4 H15.4", 3.2f),
        Stroke("M10.4 6.6 V9.6", 1.4f));

    [Asset("Icons/Shotgun")]
    static Icon Shotgun() => new(
        Fill("M1.6 11.6 L8.4 8 H12.4 V11.8 H9 L2.4 16 Z", round: 1.2f),
        Stroke("M11 8.7 H22.4", 2.3f),
        Stroke("M14.2 12.2 H18.8", 3));

    /// <summary>
    /// The barrels lie 3.8 apart and are 2 wide, which leaves 1.8 between them; the upright stroke
    /// crosses all three as a clamp.
    /// </summary>
    [Asset("Icons/Minigun")]
    static Icon Minigun() => new(
        Fill("M2.6 7.4 H10 V17.4 H2.6 Z", round: 1.4f),
        Stroke("M11.4 8.6 H22 M11.4 12.4 H22 M11.4 16.2 H22", 2),
        Stroke("M17.4 7.6 V17.2", 1.9f),
        Stroke("M3.8 7 V4 H8.8 V7", 1.9f));

    /// <summary>
    /// The inner flame stays within the outer one, from y 13 to 19.4 against 2.8 to 21, so the cut
    /// leaves a closed rim.
    /// </summary>
    [Asset("Icons/Flame")]
    static Icon Flame() => new(
        Fill("M12 2.8 C13 6.2 18.4 8.8 18.4 14.4 C18.4 18.4 15.6 21 12 21 C8.4 21 5.6 18.4 5.6 14.6 C5.6 11.8 7.2 10.4 8.2 8.2 C9 10 9.8 10.6 10.6 10.8 C10.2 7.8 10.6 5.2 12 2.8 Z"),
        Fill("M12.2 13 C13 14.8 14.8 15.4 14.8 17.2 C14.8 18.6 13.6 19.4 12 19.4 C10.4 19.4 9.2 18.6 9.2 17.2 C9.2 15.4 11.4 14.8 12.2 13 Z",
            round: 0.4f).AsCut());

    /// <summary>Water and acid.</summary>
    [Asset("Icons/Drop")]
    static Icon Drop() => new(
        Fill("M12 2.4 C14.2 6.8 18.8 10.4 18.8 15 C18.8 18.8 15.8 21.6 12 21.6 C8.2 21.6 5.2 18.8 5.2 15 C5.2 10.4 9.8 6.8 12 2.4 Z"),
        Stroke("M8.4 15 C8.4 17 9.8 18.4 11.6 18.4", 1.7f).AsCut());

    /// <summary>
    /// The flame ends at y 6.6 and the neck starts at 8, so the two do not melt together. The cut
    /// across the belly marks the level of the liquid.
    /// </summary>
    [Asset("Icons/FireBottle")]
    static Icon FireBottle() => new(
        Fill("M10.2 8 H13.8 V11 C16 12 17 13.2 17 15 V21 H7 V15 C7 13.2 8 12 10.2 11 Z", round: 1.2f),
        Fill("M12.4 1.6 C13 3.2 14.4 3.8 14.4 5 C14.4 6.2 13.4 6.6 12 6.6 C10.6 6.6 9.8 6 9.8 5 C9.8 3.6 11.8 3.2 12.4 1.6 Z",
            round: 0.6f),
        Stroke("M8.6 16.4 H15.4", 1.4f).AsCut());

    /// <summary>
    /// The three lines are about equally long and 60 degrees apart: half the upright one is 9.2,
    /// and half a slanted one is the root of 8² + 4.6², also about 9.2. Each of the six ends has
    /// its own barb, to be moved with it.
    /// </summary>
    [Asset("Icons/Snow")]
    static Icon Snow() => new(
        Stroke("M12 2.8 V21.2 M4 7.4 L20 16.6 M4 16.6 L20 7.4", 2.3f),
        Stroke("M9.4 4.2 L12 6.8 L14.6 4.2 M9.4 19.8 L12 17.2 L14.6 19.8", 1.8f),
        Stroke("M3.8 11 L7.4 10 L6.4 6.4 M20.2 13 L16.6 14 L17.6 17.6 M3.8 13 L7.4 14 L6.4 17.6 M20.2 11 L16.6 10 L17.6 6.4",
            1.8f));

    /// <summary>
    /// The blades cross at 12, 12. Each guard has its middle where a blade ends, as 13.6, 18.4 and
    /// 18.4, 13.6 do about 16, 16, and the grip follows on the same diagonal.
    /// </summary>
    [Asset("Icons/Katanas")]
    static Icon Katanas() => new(
        Stroke("M3.6 3.6 L16 16 M20.4 3.6 L8 16", 2.4f),
        Stroke("M13.6 18.4 L18.4 13.6 M5.6 13.6 L10.4 18.4", 1.9f),
        Stroke("M17.4 17.4 L20.6 20.6 M6.6 17.4 L3.4 20.6", 3));

    /// <summary>
    /// The guard runs square to the grip, falling to the right while the grip falls to the left.
    /// </summary>
    [Asset("Icons/Knife")]
    static Icon Knife() => new(
        Fill("M20.8 3.2 C21.4 8.4 17 13 12.4 15 L9 11.6 Z"),
        Stroke("M6.8 11.6 L12.4 17.2", 2.2f),
        Stroke("M8 16 L4 20", 3.8f));

    /// <summary>
    /// The teeth above and below the bar mirror each other about its middle, y 13.6: 9.2 answers to
    /// 18. They are separate short strokes, so a longer bar needs more of them.
    /// </summary>
    [Asset("Icons/Chainsaw")]
    static Icon Chainsaw() => new(
        Fill("M2 10 H9.2 V17.6 H2 Z", round: 1.4f),
        Fill("M10.8 11.2 H19.4 C22.2 11.2 22.2 16 19.4 16 H10.8 Z", round: 0.8f),
        Stroke("M3.4 9.6 V6 H8 L8.6 9.6", 2),
        Stroke("M12.4 9.2 V9.8 M15.6 9.2 V9.8 M18.8 9.2 V9.8 M12.4 17.4 V18 M15.6 17.4 V18 M18.8 17.4 V18", 1.7f));
}
