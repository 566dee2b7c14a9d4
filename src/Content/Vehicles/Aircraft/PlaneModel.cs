using Content.Vehicles.Bodywork;
using static Content.Things.Crafting;

namespace Content.Vehicles.Aircraft;

/// <summary>The Sandpiper's looks: an open cockpit, low wings and a wheel under the nose. The origin is the middle of its body.</summary>
static class PlaneModel
{
    /// <summary>Metres under the origin, with full springs.</summary>
    public const float Ground = -1.25f;

    public const float WheelRadius = 0.3f, NoseTip = 2.95f;

    /// <summary>Where the tyres are, the one ahead first.</summary>
    public static readonly Vector3[] Wheels =
        [new(0, Ground + WheelRadius - 0.1f, 2.1f), new(-1.3f, Ground + WheelRadius, 0), new(1.3f, Ground + WheelRadius, 0)];

    // Before the airframe, which is made with it.
    static readonly Mesh tyre = WheelModel.Road(WheelRadius, 0.16f, 5, Palette.Steel).OnBothSides();

    public static Mesh Airframe { get; } = Painted(Palette.Teal, Palette.Chalk, Palette.Orange);

    public static Mesh Propeller { get; } = Shapes.Combine(
        Shapes.Block(2, 0.16f, 0.04f, 0.015f).Tinted(Palette.Ink), Box(Palette.Yellow, 0.16f, 0.165f, 0.045f, 0.92f, -0.083f),
        Box(Palette.Yellow, 0.16f, 0.165f, 0.045f, -0.92f, -0.083f),
        Shapes.Cone(0.2f, 0.36f, 12).Turned(pitch: 90).Moved(0, 0, 0.16f).Tinted(Palette.Orange));

    public static Mesh Blur { get; } = Shapes.Cylinder(1, 0.01f, 24).Turned(pitch: 90);

    /// <param name="paint">Of the body; the <paramref name="second"/> colour is that of the wings, and the accent that of all ends.</param>
    public static Mesh Painted(Color paint, Color second, Color accent) =>
        Shapes.Combine(Fuselage(paint, second, accent), Wings(paint, second, accent), Tail(second, accent), Gear());

    static Mesh Fuselage(Color paint, Color second, Color accent) => Shapes.Combine(
        Shapes.Lathe([new(0, 2.82f), new(0.42f, 2.78f), new(0.56f, 2.45f), new(0.6f, 1.6f)], 14).Turned(pitch: 90).Tinted(accent),
        Shapes.Lathe([new(0.6f, 1.6f), new(0.62f, 0.5f), new(0.56f, -0.6f), new(0.32f, -2.4f), new(0.12f, -3.7f), new(0, -3.75f)], 14)
            .Turned(pitch: 90).Tinted(paint),
        // The rim of the cockpit, a screen before it and a rest behind the pilot's head.
        Shapes.Block(0.86f, 0.14f, 1.1f, 0.06f).Moved(0, 0.55f, -0.1f).Tinted(Palette.DarkWood),
        Shapes.Block(0.74f, 0.36f, 0.04f, 0.015f).Turned(pitch: -35).Moved(0, 0.74f, 0.52f).Tinted(Palette.Glass.color),
        Shapes.Block(0.4f, 0.34f, 0.9f, 0.12f).Turned(pitch: -10).Moved(0, 0.56f, -1).Tinted(paint),
        Box(second, 1.245f, 0.1f, 1.5f, 0, -0.05f, -0.2f));

    static Mesh Wings(Color paint, Color second, Color accent)
    {
        var half = Shapes.Combine(
            Shapes.Block(3.7f, 0.16f, 1.45f, 0.07f).Moved(1.85f, 0, 0).Tinted(second),
            Shapes.Block(1, 0.14f, 1.3f, 0.06f).Moved(4.1f, 0, 0).Tinted(accent),
            Box(paint.Darker(0.2f), 2.2f, 0.03f, 0.3f, 2.6f, 0.07f, -0.55f)).Turned(roll: 4).Moved(0.35f, -0.32f, 0.45f);
        return half.OnBothSides();
    }

    static Mesh Tail(Color second, Color accent) => Shapes.Combine(
        Shapes.Block(3, 0.1f, 0.8f, 0.04f).Moved(0, 0.1f, -3.3f).Tinted(second),
        Shapes.Extrusion([new(-0.55f, 0), new(-0.75f, 1.25f), new(-0.25f, 1.25f), new(0.7f, 0)], 0.1f).Turned(yaw: -90)
            .Moved(0, 0.1f, -3.2f).Tinted(accent));

    static Mesh Gear() => Shapes.Combine([.. Wheels.Select(wheel => Shapes.Combine(
        Beam(Palette.Steel, new(wheel.X * 0.9f, -0.35f, wheel.Z), wheel + new Vector3(-MathF.Sign(wheel.X) * 0.1f, 0, 0), 0.09f),
        tyre.Moved(wheel.X, wheel.Y, wheel.Z)))]);
}
