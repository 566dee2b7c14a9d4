/*
 * Models the helicopter from simple shapes, with z ahead and y up. Body joins cabin, boom, skids
 * and engine anew on each call, because the colours become part of the mesh, while the rotor
 * meshes need no colours from outside and are built once and shared. These are modelled around
 * their own hub, so that HelicopterRotor can place them at MastTop and TailRotor.
 */
using Content.Vehicles.Bodywork;
using static Content.Things.Crafting;

namespace Content.Vehicles.Aircraft;

/// <summary>The Dragonfly's looks: a glass head, a thin tail and two skids. The origin is on the ground below its mast.</summary>
static class HelicopterModel
{
    /// <summary>
    /// The mast is 0.5 high around MastTop - 0.25, so its upper end meets the rotor placed here.
    /// </summary>
    public const float MastTop = 2.75f;

    /// <summary>
    /// The shift of 0.2 to the side keeps it clear of the fin, which is 0.1 thick in the middle.
    /// </summary>
    public static readonly Vector3 TailRotor = new(0.2f, 2.05f, -5.15f);

    public static Mesh Body(Color paint, Color accent) => Shapes.Combine(Cabin(paint), Boom(paint, accent), Skids(), Engine(accent));

    /// <summary>Four blades, standing still.</summary>
    public static Mesh Rotor { get; } = Shapes.Combine(
        Shapes.Combine(Box(Palette.Ink.Lighter(0.1f), 0.3f, 0.05f, 4.3f, 0, 0, 2.3f),
            Box(Palette.Yellow, 0.305f, 0.055f, 0.4f, 0, 0, 4.25f)).Ring(4),
        Shapes.Cylinder(0.2f, 0.22f, 10).Tinted(Palette.Steel));

    /// <summary>
    /// Just wider than the blades, whose tips reach 2.3 + 4.3 / 2 = 4.45.
    /// </summary>
    public static Mesh RotorBlur { get; } = Shapes.Cylinder(4.5f, 0.01f, 32);

    /// <summary>
    /// Each blade is lowered by half its height, 0.75 of 1.5 and 0.07 of 0.14, so that they cross
    /// at the origin.
    /// </summary>
    public static Mesh SmallRotor { get; } =
        Shapes.Combine(Box(Palette.Ink, 0.04f, 1.5f, 0.14f, 0, -0.75f), Box(Palette.Ink, 0.04f, 0.14f, 1.5f, 0, -0.07f));

    /// <summary>
    /// A sphere of radius 0.5 is 1 across, so the scale is the size of the glass head.
    /// </summary>
    static Mesh Cabin(Color paint) => Shapes.Combine(
        Shapes.Sphere(0.5f, 16).Scaled(1.7f, 1.75f, 2.7f).Moved(0, 1.35f, 1).Tinted(Palette.Glass.color),
        Shapes.Block(1.5f, 0.62f, 2.5f, 0.25f).Moved(0, 0.8f, 0.5f).Tinted(paint),
        Shapes.Block(1.56f, 1.5f, 1.2f, 0.3f).Moved(0, 1.35f, -0.25f).Tinted(paint),
        Box(paint.Darker(0.2f), 0.09f, 1.5f, 0.09f, 0, 0.75f, 2.12f).Moved(0, 0, 0),
        Shapes.Cylinder(0.1f, 0.05f, 10).Turned(pitch: 90).Moved(0, 0.72f, 1.78f).Tinted(Palette.Yellow.Lighter(0.4f)));

    /// <summary>
    /// The pitch of -90 points the thin end, 0.13, to the tail. The fin's outline is turned by yaw
    /// so that its x runs along the machine.
    /// </summary>
    static Mesh Boom(Color paint, Color accent) => Shapes.Combine(
        Shapes.Cylinder(0.36f, 4.6f, 10, 0.13f).Turned(pitch: -90).Moved(0, 1.72f, -2.8f).Tinted(paint),
        Shapes.Extrusion([new(-0.35f, -0.45f), new(-0.75f, 0.95f), new(-0.3f, 0.95f), new(0.5f, 0)], 0.1f).Turned(yaw: -90)
            .Moved(0, 1.72f, -4.95f).Tinted(accent),
        Shapes.Block(1.9f, 0.07f, 0.5f, 0.03f).Moved(0, 1.75f, -4.1f).Tinted(accent));

    static Mesh Engine(Color accent) => Shapes.Combine(
        Shapes.Block(0.95f, 0.5f, 1.8f, 0.18f).Moved(0, 2.18f, -0.5f).Tinted(accent),
        Shapes.Cylinder(0.13f, 0.4f, 8).Turned(pitch: 90).Moved(0.3f, 2.2f, -1.5f).Tinted(Palette.Iron),
        Shapes.Cylinder(0.09f, 0.5f, 8).Moved(0, MastTop - 0.25f, 0).Tinted(Palette.Steel));

    /// <summary>
    /// Only one side is modelled; the beams keep to positive x and are then mirrored.
    /// </summary>
    static Mesh Skids() => Shapes.Combine(
        Beam(Palette.Slate, new(0.95f, 0.06f, -1.4f), new(0.95f, 0.06f, 1.7f), 0.11f),
        Beam(Palette.Slate, new(0.95f, 0.06f, 1.7f), new(0.95f, 0.3f, 2.1f), 0.1f),
        Beam(Palette.Slate, new(0.95f, 0.06f, -0.8f), new(0.5f, 0.6f, -0.6f), 0.09f),
        Beam(Palette.Slate, new(0.95f, 0.06f, 1), new(0.5f, 0.6f, 0.8f), 0.09f)).OnBothSides();
}
