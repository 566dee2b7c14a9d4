/*
 * Draws vehicles seen from the side or the front, in layers without colours. Wheels and frames are
 * tied only by equal numbers, so moving a wheel means moving the strokes that end at it. Windows,
 * eyes and the like are cuts and come after the bodies they open.
 */
using static Engine.Ui.IconLayer;

namespace Content.Ui.Icons;

/// <summary>
/// Vehicles for the button that gets the hero in. The car and the aeroplane stand among the things of the city.
/// </summary>
static class VehicleIcons
{
    /// <summary>
    /// The fork starts at x 18.6, the middle of the front wheel, and passes the body on its way up
    /// to the handlebar.
    /// </summary>
    [Asset("Icons/Motorbike")]
    static Icon Motorbike() => new(
        Ring(5.4f, 16.2f, 3.2f, 2.3f), Ring(18.6f, 16.2f, 3.2f, 2.3f),
        Fill("M5.4 10.4 L9.8 11 L15.2 9 L14 14.6 H9.4 Z", round: 1.4f),
        Stroke("M18.6 16 L15.4 7 H12.8", 2.1f));

    /// <summary>
    /// The frame, saddle and handlebar are parts of a single stroke and so share one width. Its
    /// ends at 5.4, 15.8 and 18.6, 15.8 are the middles of the wheels.
    /// </summary>
    [Asset("Icons/Bicycle")]
    static Icon Bicycle() => new(
        Ring(5.4f, 15.8f, 3.7f, 1.7f), Ring(18.6f, 15.8f, 3.7f, 1.7f),
        Stroke("M5.4 15.8 L8.8 9.6 H15.6 L11.6 15.8 Z M11.6 15.8 L8 7.4 M6.2 7.2 H10 M18.6 15.8 L15 6 H18", 1.7f));

    /// <summary>
    /// The mast runs from the rotor at y 4.8 to 8, just over the cabin's top at 8.4; half the
    /// rotor's width is 0.9.
    /// </summary>
    [Asset("Icons/Helicopter")]
    static Icon Helicopter() => new(
        Fill("M3.4 13 C3.4 10 6.4 8.4 10 8.4 C13.4 8.4 15.4 9.6 16.4 11 H21 V13 L16.4 13.8 C15.4 15.8 13 16.8 10 16.8 C6 16.8 3.4 15.6 3.4 13 Z", round: 1),
        Stroke("M2.6 4.8 H17.4 M10 4.8 V8", 1.8f),
        Stroke("M21 8.4 V13.4", 1.9f),
        Stroke("M4.6 20.4 H15.4 M7.4 17 V20 M12.6 17 V20", 1.7f),
        Fill("M5.2 12.4 C5.6 10.8 7 10.2 9 10.2 V12.6 Z", round: 0.4f).AsCut());

    /// <summary>
    /// The track spans y 12.8 to 19.2, so its wheels are cut at the middle, 16. The turret ends at
    /// 10.6 and stays apart from it.
    /// </summary>
    [Asset("Icons/Tank")]
    static Icon Tank() => new(
        Fill("M7 6.4 H14 L15.4 10.6 H5.6 Z", round: 1.4f),
        Stroke("M14 8 H22", 2.3f),
        Fill("M5.4 12.8 H18.6 C22 12.8 22 19.2 18.6 19.2 H5.4 C2 19.2 2 12.8 5.4 12.8 Z"),
        Dot(6.2f, 16, 1.4f).AsCut(), Dot(10.1f, 16, 1.4f).AsCut(), Dot(13.9f, 16, 1.4f).AsCut(), Dot(17.8f, 16, 1.4f).AsCut());

    /// <summary>
    /// The side discs are hair and overlap the face; the eyes, nose and mouth are cut only after
    /// all three.
    /// </summary>
    [Asset("Icons/Clown")]
    static Icon Clown() => new(
        Dot(4.6f, 8.6f, 3.4f), Dot(19.4f, 8.6f, 3.4f), Dot(12, 12.6f, 7.6f),
        Dot(9, 10.4f, 1.3f).AsCut(), Dot(15, 10.4f, 1.3f).AsCut(), Dot(12, 13.4f, 1.8f).AsCut(),
        Stroke("M8 16 C9.6 18.4 14.4 18.4 16 16", 1.5f).AsCut());

    [Asset("Icons/Skateboard")]
    static Icon Skateboard() =>
        new(Stroke("M2.6 9 L5.8 12 H18.2 L21.4 9", 2.8f), Dot(7.6f, 16.2f, 2.3f), Dot(16.4f, 16.2f, 2.3f));

    [Asset("Icons/Gyroboard")]
    static Icon Gyroboard() => new(
        Fill("M6.4 10.6 L12 12 L17.6 10.6 V15 L12 14.4 L6.4 15 Z", round: 1.2f),
        Fill("M2.6 9.2 H5 V17.6 H2.6 Z M19 9.2 H21.4 V17.6 H19 Z", round: 1.6f));

    /// <summary>
    /// Trunk, arms and legs are kept apart by gaps instead of outlines: the trunk ends at y 11.4
    /// and the legs start at 13.4.
    /// </summary>
    [Asset("Icons/Mech")]
    static Icon Mech() => new(
        Fill("M7.4 3.4 H16.6 V11.4 H7.4 Z", round: 2),
        Stroke("M9.8 6.8 H14.2", 2).AsCut(),
        Stroke("M5 6 H3.6 V12.4 M19 6 H20.4 V12.4", 2.7f),
        Stroke("M10 13.4 L7.6 16.4 L8.6 20.6 H5.8 M14 13.4 L16.4 16.4 L15.4 20.6 H18.2", 2.6f));
}
