/*
 * Builds wheels out of turned profiles and rings of small parts. Road and Heavy share Tyre and
 * differ in what fills it. Parts are laid out flat, with the axle along y and the outer side up,
 * and only the finished wheel is rolled by -90 degrees, which brings y to x. New parts belong
 * inside Combine, before that turn.
 */
namespace Content.Vehicles.Bodywork;

/// <summary>Tyres with their rims. They turn about x and show their outer side to the right.</summary>
static class WheelModel
{
    public static Mesh Road(float radius, float width, int spokes, Color rim) => Shapes.Combine(
        Tyre(radius, width),
        Shapes.Lathe([new(radius * 0.66f, width * 0.42f), new(radius * 0.6f, width * 0.28f), new(radius * 0.56f, width * 0.1f)], 18)
            .Tinted(rim),
        Shapes.Cylinder(radius * 0.6f, 0.02f, 16).Moved(0, width * 0.08f, 0).Tinted(Palette.Ink),
        Spokes(radius, width, spokes).Tinted(rim),
        Shapes.Cylinder(radius * 0.14f, 0.03f, 10).Moved(0, width * 0.36f, 0).Tinted(rim.Darker(0.25f))).Turned(roll: -90);

    /// <summary>For lorries: a closed disc with a ring of bolts.</summary>
    public static Mesh Heavy(float radius, float width, Color rim) => Shapes.Combine(
        Tyre(radius, width),
        Shapes.Cylinder(radius * 0.67f, 0.03f, 18).Moved(0, width * 0.3f, 0).Tinted(rim),
        Shapes.Cylinder(radius * 0.26f, 0.07f, 12, radius * 0.18f).Moved(0, width * 0.36f, 0).Tinted(rim.Darker(0.15f)),
        Things.Crafting.Ring(Shapes.Cylinder(0.02f, 0.03f, 5).Moved(radius * 0.42f, width * 0.36f, 0), 8)
            .Tinted(Palette.Steel.Darker(0.2f))).Turned(roll: -90);

    /// <summary>
    /// Widest at 0.9 of the radius; the tread is flat over 0.72 of the width, or 0.144 for a tyre
    /// 0.2 wide.
    /// </summary>
    static Mesh Tyre(float radius, float width) => Shapes.Lathe(
        [new(radius * 0.66f, width * 0.44f), new(radius * 0.9f, width * 0.5f), new(radius, width * 0.36f), new(radius, -width * 0.36f),
            new(radius * 0.9f, -width * 0.5f), new(radius * 0.66f, -width * 0.44f), new(radius * 0.58f, -width * 0.1f)],
            22).Tinted(Palette.Rubber);

    /// <summary>
    /// Each reaches from 0.11 to 0.61 of the radius, so its ends hide in the hub cap and the rim.
    /// </summary>
    static Mesh Spokes(float radius, float width, int count) => Things.Crafting.Ring(
        Shapes.Block(radius * 0.5f, 0.02f, radius * 0.13f, 0.008f).Turned(roll: -4).Moved(radius * 0.36f, width * 0.3f, 0), count);
}
