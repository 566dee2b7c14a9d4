/*
 * Draws menu signs from a few thick layers each, without colours of their own. The methods share
 * nothing, so shapes that belong together, such as the speaker in Sound and SoundOff or the four
 * arrows, are written out in each and have to be changed together.
 */
using static Engine.Ui.IconLayer;

namespace Content.Ui.Icons;

/// <summary>Signs for the buttons of menus.</summary>
static class MenuIcons
{
    /// <summary>
    /// The triangle spans x 8 to 19, but its centre of mass is (8 + 19 + 8) / 3, about 11.7, so it
    /// looks centred.
    /// </summary>
    [Asset("Icons/Play")]
    static Icon Play() => new(Fill("M8 5 L19 12 L8 19 Z", round: 3));

    [Asset("Icons/Pause")]
    static Icon Pause() => new(Stroke("M8 5.6 V18.4 M16 5.6 V18.4", 4.6f));

    /// <summary>
    /// The path runs backwards, from the arrowhead at the upper right over the top and the left
    /// side; the sign therefore reads clockwise.
    /// </summary>
    [Asset("Icons/Restart")]
    static Icon Restart() => new(
        Stroke("M18.4 7.6 C16.8 5.6 14.6 4.4 12 4.4 C7.8 4.4 4.4 7.8 4.4 12 C4.4 16.2 7.8 19.6 12 19.6 C15.6 19.6 18.6 17.2 19.4 13.8", 3),
        Fill("M20.6 3.4 V9.8 H14.2 Z", round: 1.4f));

    /// <summary>
    /// Four lines through the middle make eight teeth. The disc covers their inner parts, and the
    /// hole comes last so that it goes through both.
    /// </summary>
    [Asset("Icons/Settings")]
    static Icon Settings() => new(
        Stroke("M12 3.4 V20.6 M3.4 12 H20.6 M5.9 5.9 L18.1 18.1 M18.1 5.9 L5.9 18.1", 3.8f),
        Dot(12, 12, 7.2f),
        Dot(12, 12, 3.3f).AsCut());

    [Asset("Icons/Pen")]
    static Icon Pen() => new(
        Fill("M4 20 L5.2 14.8 L15.4 4.6 L19.4 8.6 L9.2 18.8 Z", round: 1.6f), Stroke("M13.2 6.8 L17.2 10.8", 1.6f).AsCut());

    [Asset("Icons/Sound")]
    static Icon Sound() => new(
        Fill("M3.4 9.4 H7 L11.8 5.4 V18.6 L7 14.6 H3.4 Z", round: 2),
        Stroke("M15.6 9 C17 10.6 17 13.4 15.6 15 M18.6 6 C21.6 9.2 21.6 14.8 18.6 18", 2.3f));

    /// <summary>
    /// The speaker is the same path as in Sound; only the waves give way to a cross.
    /// </summary>
    [Asset("Icons/SoundOff")]
    static Icon SoundOff() => new(
        Fill("M3.4 9.4 H7 L11.8 5.4 V18.6 L7 14.6 H3.4 Z", round: 2),
        Stroke("M16 9.4 L21.2 14.6 M21.2 9.4 L16 14.6", 2.5f));

    /// <summary>
    /// Each stem stands 2.4 right of its note's middle, within the radius of 3.4, so stem and note
    /// join.
    /// </summary>
    [Asset("Icons/Music")]
    static Icon Music() => new(
        Stroke("M9 17.6 V6 L19.4 3.6 V15.4", 2.5f),
        Stroke("M9 7.6 L19.4 5.2", 4),
        Dot(6.6f, 17.8f, 3.4f), Dot(17, 15.6f, 3.4f));

    /// <summary>
    /// The folds lie on the corners of the outline at x 9 and 15, so they must follow if those
    /// move.
    /// </summary>
    [Asset("Icons/Map")]
    static Icon Map() => new(
        Fill("M3.4 6.2 L9 3.8 L15 6.2 L20.6 3.8 V17.8 L15 20.2 L9 17.8 L3.4 20.2 Z", round: 1.6f),
        Stroke("M9 3.8 V17.8 M15 6.2 V20.2", 1.2f).AsCut());

    [Asset("Icons/Back")]
    static Icon Back() => new(Stroke("M19.6 12 H5.4 M11 5.4 L4.4 12 L11 18.6", 3.6f));

    [Asset("Icons/Close")]
    static Icon Close() => new(Stroke("M6 6 L18 18 M18 6 L6 18", 4));

    [Asset("Icons/Check")]
    static Icon Check() => new(Stroke("M4.6 12.8 L9.8 17.8 L19.4 6.6", 4.2f));

    [Asset("Icons/Plus")]
    static Icon Plus() => new(Stroke("M12 4.6 V19.4 M4.6 12 H19.4", 4));

    [Asset("Icons/Minus")]
    static Icon Minus() => new(Stroke("M4.6 12 H19.4", 4));

    /// <summary>
    /// The dot and the short stroke are both cuts and overlap at 12, 15, which makes one keyhole.
    /// </summary>
    [Asset("Icons/Lock")]
    static Icon Lock() => new(
        Fill("M5.6 11.4 H18.4 V20.4 H5.6 Z", round: 2.4f),
        Stroke("M8 11 V7.8 C8 2.6 16 2.6 16 7.8 V11", 2.6f),
        Dot(12, 15, 1.6f).AsCut(), Stroke("M12 15 V17.6", 1.4f).AsCut());

    /// <summary>
    /// ArrowDown is this path with y turned into 24 - y: 15.4 becomes 8.6 and 8.4 becomes 15.6.
    /// ArrowLeft has x and y swapped.
    /// </summary>
    [Asset("Icons/ArrowUp")]
    static Icon ArrowUp() => new(Stroke("M5 15.4 L12 8.4 L19 15.4", 4));

    [Asset("Icons/ArrowDown")]
    static Icon ArrowDown() => new(Stroke("M5 8.6 L12 15.6 L19 8.6", 4));

    [Asset("Icons/ArrowLeft")]
    static Icon ArrowLeft() => new(Stroke("M15.4 5 L8.4 12 L15.4 19", 4));

    [Asset("Icons/ArrowRight")]
    static Icon ArrowRight() => new(Stroke("M8.6 5 L15.6 12 L8.6 19", 4));

    /// <summary>
    /// The hands are cut out of a full disc, so what lies behind the icon shows through them.
    /// </summary>
    [Asset("Icons/Clock")]
    static Icon Clock() => new(Dot(12, 12, 9.8f), Stroke("M12 6.6 V12 L15.8 14.4", 2.3f).AsCut());

    [Asset("Icons/Info")]
    static Icon Info() => new(Dot(12, 12, 9.8f), Dot(12, 7.4f, 1.6f).AsCut(), Stroke("M12 11.4 V17", 2.8f).AsCut());

    /// <summary>
    /// The dot's top is at 19.4 - 2.7 = 16.7, well below the stroke's end at 13, so the two stay
    /// apart.
    /// </summary>
    [Asset("Icons/Quest")]
    static Icon Quest() => new(Stroke("M12 4 V13", 5), Dot(12, 19.4f, 2.7f));

    /// <summary>
    /// The pole's right edge is at 5.4 + 1.3 = 6.7 and the cloth starts at 7.6, which leaves a
    /// narrow gap.
    /// </summary>
    [Asset("Icons/Flag")]
    static Icon Flag() =>
        new(Stroke("M5.4 3 V21.4", 2.6f), Fill("M7.6 4.4 C11 2.6 14 7 19.6 4.6 V13 C14 15.4 11 11 7.6 12.8 Z", round: 1.2f));
}
