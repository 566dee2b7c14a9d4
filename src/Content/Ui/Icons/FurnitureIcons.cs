/*
 * Draws signs for sleeping, sitting and eating from plain layers without colours, each method
 * standing on its own.
 */
using static Engine.Ui.IconLayer;

namespace Content.Ui.Icons;

/// <summary>What one rests on.</summary>
static class FurnitureIcons
{
    [Asset("Icons/Bed")]
    static Icon Bed() => new(
        Fill("M2.6 4.8 H5.2 V12.4 H21.4 V19.2 H18.8 V17 H5.2 V19.2 H2.6 Z", round: 1.2f),
        Fill("M10.6 8.2 H18 C20.2 8.2 21.4 9.4 21.4 11.2 H10.6 Z", round: 1),
        Dot(7.9f, 9.5f, 1.8f));

    /// <summary>
    /// The back ends at y 13 and the seat begins at 13.8 between the arms, so a gap of 0.8 parts
    /// them without a cut.
    /// </summary>
    [Asset("Icons/Couch")]
    static Icon Couch() => new(
        Fill("M5.6 5.4 H18.4 V13 H5.6 Z", round: 2),
        Stroke("M12 6 V12.6", 1).AsCut(),
        Fill("M2.2 10 H5.8 V13.8 H18.2 V10 H21.8 V18 H2.2 Z", round: 2),
        Stroke("M5.6 18.4 V19.6 M18.4 18.4 V19.6", 2));

    /// <summary>
    /// The middle tine runs on to y 20.4 as the fork's handle.
    /// </summary>
    [Asset("Icons/Meal")]
    static Icon Meal() => new(
        Stroke("M5 3.6 V8.4 C5 11.4 10.2 11.4 10.2 8.4 V3.6 M7.6 3.6 V20.4", 2),
        Fill("M15 20.8 V3.4 C18.4 4.4 19.6 8 19.2 13.4 H17.2 V20.8 Z", round: 0.8f));
}
