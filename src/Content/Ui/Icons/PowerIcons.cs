/*
 * Draws the sign of a power from layers without colours, in an order that matters.
 */
using static Engine.Ui.IconLayer;

namespace Content.Ui.Icons;

/// <summary>The hero's super-powers.</summary>
static class PowerIcons
{
    /// <summary>
    /// The pupil follows the cut, which leaves an empty ring of 2.7 - 1.3 = 1.4 around it.
    /// </summary>
    [Asset("Icons/LaserEyes")]
    static Icon LaserEyes() => new(
        Fill("M2.6 9 C5.6 4.8 13.4 4.8 16.4 9 C13.4 13.2 5.6 13.2 2.6 9 Z", round: 1.4f),
        Dot(9.5f, 9, 2.7f).AsCut(),
        Dot(9.5f, 9, 1.3f),
        Stroke("M13 13.6 L20.4 20.8 M17.4 12.4 L21.4 16.2 M9.8 15.6 L13.8 19.6", 2.1f));
}
