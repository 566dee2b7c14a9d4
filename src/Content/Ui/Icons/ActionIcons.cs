/*
 * Builds the signs for the hero's moves from layers on a grid whose middle is 12, 12, with y
 * growing downwards. Dot takes a centre and a radius, Stroke a path and a width, Fill a path and a
 * corner rounding; the paths use the letters of SVG path data. Layers are listed from the bottom
 * up, and one marked AsCut takes its shape out of those before it, so their order matters. Asset
 * names the icon that each method returns, and the methods share no state.
 */
using static Engine.Ui.IconLayer;

namespace Content.Ui.Icons;

/// <summary>What the hero can do; for the round buttons over the game.</summary>
static class ActionIcons
{
    /// <summary>
    /// The legs start at 10.6, 14, where the thick trunk stroke ends, so they have to move along
    /// with it.
    /// </summary>
    [Asset("Icons/Run")]
    static Icon Run() => new(
        Dot(15.2f, 4, 2.5f),
        Stroke("M13.2 8.6 L10.6 14", 3.8f),
        Stroke("M13 8.6 L8.4 8.8 L6 12 M13.4 9 L16 12.2 L19.6 11.4", 2.5f),
        Stroke("M10.6 14 L14.2 16.8 L13.2 21.6 M10.4 14.4 L8.6 18 L3.8 18.2", 2.9f));

    /// <summary>
    /// The figure mirrors itself about x 12. Its feet end at y 18.4 and the ground lies at 22; less
    /// half of both widths, 22 - 18.4 - 1.45 - 0.9 leaves a gap of 1.25 that shows the leap.
    /// </summary>
    [Asset("Icons/Jump")]
    static Icon Jump() => new(
        Dot(12, 4.4f, 2.5f),
        Stroke("M12 9 V13", 3.8f),
        Stroke("M12 9 L7.4 7.4 L5.4 3.6 M12 9 L16.6 7.4 L18.6 3.6", 2.5f),
        Stroke("M11.6 13.2 L7.6 14.4 L8.8 18.4 M12.4 13.2 L16.4 14.4 L15.2 18.4", 2.9f),
        Stroke("M7.5 22 H16.5", 1.8f));

    /// <summary>
    /// The finger gaps start at y 5, above the fist's top edge at 8, so that they open upwards and
    /// leave no thin bridge. The thumb's line starts left of the fist for the same reason.
    /// </summary>
    [Asset("Icons/Punch")]
    static Icon Punch() => new(
        Fill("M5 8 H19 V15 C19 18.5 17 20.5 14.5 20.5 H9.5 C7 20.5 5 18.5 5 15 Z", round: 3),
        Stroke("M8.7 5 V11 M12.1 5 V11 M15.5 5 V11", 1.1f).AsCut(),
        Stroke("M3 13.2 H12.5 C14.5 13.2 14.5 16.4 12.5 16.4 H10.5", 1.2f).AsCut());

    [Asset("Icons/Kick")]
    static Icon Kick() => new(
        Dot(6.4f, 4.4f, 2.5f),
        Stroke("M7.2 9 L9 14", 3.8f),
        Stroke("M7.4 9 L3.6 11 L3.2 15 M7.8 8.8 L13 8.2", 2.5f),
        Stroke("M9.2 14 L19.4 10.4 L20.4 7.4 M9 14.4 L11.2 17.8 L9.8 22", 3));

    /// <summary>Where the rope would hit: a loop that leaves the view free.</summary>
    [Asset("Icons/Rope")]
    static Icon Rope() => new(Ring(12, 12, 9.4f, 2), Dot(12, 12, 1.7f));

    /// <summary>
    /// Each tick crosses the ring and ends 5.6 from the middle, which keeps the dot of radius 2
    /// apart from them.
    /// </summary>
    [Asset("Icons/Aim")]
    static Icon Aim() => new(
        Ring(12, 12, 7.2f, 2.4f),
        Dot(12, 12, 2),
        Stroke("M12 1.6 V6.4 M12 17.6 V22.4 M1.6 12 H6.4 M17.6 12 H22.4", 2.4f));

    /// <summary>
    /// One path holds three equal tips, each 6 to the right of the last; the cases below keep the
    /// same step.
    /// </summary>
    [Asset("Icons/Fire")]
    static Icon Fire() => new(
        Fill("M3.6 11 C3.6 7.4 4.8 5.2 6 4 C7.2 5.2 8.4 7.4 8.4 11 Z M9.6 11 C9.6 7.4 10.8 5.2 12 4 C13.2 5.2 14.4 7.4 14.4 11 Z M15.6 11 C15.6 7.4 16.8 5.2 18 4 C19.2 5.2 20.4 7.4 20.4 11 Z", round: 0.6f),
        Fill("M3.8 13.4 H8.2 V20 H3.8 Z M9.8 13.4 H14.2 V20 H9.8 Z M15.8 13.4 H20.2 V20 H15.8 Z", round: 1));

    [Asset("Icons/Fly")]
    static Icon Fly() => new(
        Dot(17.6f, 6, 2.5f),
        Stroke("M15.6 9.4 L10.4 13.4", 4),
        Stroke("M16.2 9.6 L21.6 9 M10 13.6 L5 16.4 M11 14.6 L8 19", 2.7f),
        Fill("M14.2 7.6 L3 7 L9 12.4 Z", round: 1));

    /// <summary>
    /// Both hands and a foot end at x 17.8, next to the wall, whose near edge is at 19.5 - 1.2 =
    /// 18.3.
    /// </summary>
    [Asset("Icons/Climb")]
    static Icon Climb() => new(
        Stroke("M19.5 2.5 V21.5", 2.4f),
        Dot(11.6f, 5.2f, 2.5f),
        Stroke("M11 9.6 L9.4 14.4", 3.8f),
        Stroke("M11.6 9.4 L17.8 6.4 M11 10.6 L17.8 11.6 M9.6 14.4 L14.4 15.6 L17.8 18.6 M9 14.8 L8 18.2 L9.8 21.8", 2.6f));

    /// <summary>
    /// The lower wave is the upper one moved down by 5, so change both together.
    /// </summary>
    [Asset("Icons/Swim")]
    static Icon Swim() => new(
        Dot(17.4f, 8, 2.6f),
        Stroke("M14 12 L9 7.4 L4 9.4", 3),
        Stroke("M2.4 15 C4.4 13 6.4 13 8.4 15 C10.4 17 12.4 17 14.4 15 C16.4 13 18.4 13 21.6 15.4 M2.4 20 C4.4 18 6.4 18 8.4 20 C10.4 22 12.4 22 14.4 20 C16.4 18 18.4 18 21.6 20.4", 2.4f));

    [Asset("Icons/Bomb")]
    static Icon Bomb() => new(
        Dot(10.5f, 14, 7.8f),
        Stroke("M15.8 8.2 L17.6 6.4", 4),
        Stroke("M18.4 5.4 C19.4 3.4 21 3.6 21.8 5", 1.9f),
        Stroke("M6.4 12.4 C7 10.6 8.4 9.8 10 9.8", 1.7f).AsCut());

    /// <summary>
    /// It is symmetric about the rising diagonal: the mirror of x, y is 24 - y, 24 - x. The fin
    /// corner 7.6, 9.2 thus answers to 14.8, 16.4.
    /// </summary>
    [Asset("Icons/Rocket")]
    static Icon Rocket() => new(
        Fill("M20.5 3.5 C14.5 3.5 10.4 6.4 8 12 L12 16 C17.6 13.6 20.5 9.5 20.5 3.5 Z", round: 1.6f),
        Fill("M7.6 9.2 L3.8 11.6 L6.6 13 Z M14.8 16.4 L12.4 20.2 L11 17.4 Z", round: 1.2f),
        Dot(14.8f, 9.2f, 1.9f).AsCut(),
        Stroke("M6.6 17.4 L3.4 20.6", 2.6f));

    /// <summary>
    /// The fingers stand 3.4 apart and are 2.9 wide, which leaves 0.5 between them; their lower
    /// ends reach into the palm and join it.
    /// </summary>
    [Asset("Icons/Hand")]
    static Icon Hand() => new(
        Stroke("M8 13 V5.6 M11.4 12 V3.8 M14.8 12 V4.8 M18.2 13 V7.8", 2.9f),
        Fill("M7.6 12 H18.4 V15.4 C18.4 19 16.4 21 13.6 21 C10.4 21 9.2 19.8 7.6 17.4 Z", round: 2.4f),
        Stroke("M8 17.4 L4.2 12.8", 2.9f));
}
