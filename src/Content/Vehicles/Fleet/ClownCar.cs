/*
 * Assembles a small car dressed as a clown's face, with a cannon on the roof. Build gives
 * CarBuilder the outline, the handling and the decorations, and Clowning then works on the
 * finished car. The face goes in as the grille, a method that is handed a shape, while hair and
 * dots go in as trim. Dots and cannon are placed from the shape field, but the curls have fixed
 * positions and do not follow a change of roof.
 */
using Content.Vehicles.Assembly;
using Content.Vehicles.Bodywork;
using static Content.Things.Crafting;

namespace Content.Vehicles.Fleet;

/// <summary>The Giggler: a face on wheels with a red nose, wild hair and a cannon for a hat.</summary>
static class ClownCar
{
    static readonly CarShape shape = new()
    {
        Nose = 1.56f, Tail = -1.5f, FrontAxle = 0.98f, RearAxle = -0.98f, WheelRadius = 0.34f, TyreWidth = 0.2f, Sill = 0.27f,
        Belt = new() { { -1.5f, 0.98f }, { -1, 1.05f }, { 0.7f, 1.04f }, { 1.1f, 1 }, { 1.56f, 0.86f } },
        Side = new() { { -1.5f, 0.7f }, { -1.2f, 0.83f }, { -0.5f, 0.87f }, { 0.6f, 0.87f }, { 1.15f, 0.83f }, { 1.56f, 0.68f } },
        Cowl = 0.86f, RoofFront = 0.34f, RoofRear = -1.04f, RearBase = -1.44f, Roof = 1.74f, RoofSide = 0.62f, RearPillar = 0.16f,
        DoorFront = 0.74f, DoorRear = -0.4f, SeatAhead = -0.22f, SeatHeight = 0.54f, SeatAside = 0.35f,
    };

    /// <summary>
    /// The wheel's 0.34 and 0.2 repeat WheelRadius and TyreWidth from the shape, so change both
    /// places together.
    /// </summary>
    [Template("Vehicles/clownCar"), PlainVehicle("clownCar")]
    static SceneObject Build() => CarBuilder.Build(new("clownCar", shape, new()
    {
        Mass = 980, Torque = 1500, ReverseTorque = 900, TopSpeed = 128, Brake = 760, Steering = 42, Spring = 15000, Damper = 1300,
        Travel = 0.3f, WeightHeight = 0.42f, FrontGrip = 1.02f, RearGrip = 1.06f, Obedience = 0.18f, FrontHold = 1.9f, RearHold = 2,
        FastSteering = 0.36f,
    }, WheelModel.Road(0.34f, 0.2f, 5, Palette.Yellow), Paintwork.Of(Palette.Teal))
    {
        // BumperHigh is also where the teeth begin in Grin: raise one without the other and the
        // lips part from the teeth or cover them.
        MiddlePillar = -0.44f, Health = 1100, BumperLow = 0.2f, BumperHigh = 0.42f, Bumpers = Palette.Red, RearLampHeight = 0.22f,
        Seats = Palette.Violet, HasBoot = false, Grille = Grin, Trim = [Hair(), Dots()],
        Equipment = [() => PeopleCannon.Build(new(0, shape.Roof + 0.04f, -0.4f))],
    }).Clowning();

    /// <summary>Teeth over the lips, which are the bumper, a ball for a nose, and eyes.</summary>
    static Mesh Grin(CarShape shape)
    {
        var teeth = shape.OnFace(isFront: true, -0.42f, 0.42f, 0.42f, 0.57f, 0.01f).Tinted(Palette.Chalk);
        // Six dark lines from -0.35 to 0.35, 0.14 apart, cut the 0.84 of white into five whole
        // teeth and a half one at each end. Their height of 0.15 around 0.495 matches the teeth,
        // 0.42 to 0.57.
        var gaps = Shapes.Box(0.012f, 0.15f, 0.01f).Row(6, 0.14f).Moved(-0.35f, 0.495f, shape.Nose + 0.075f).Tinted(Palette.Ink);
        // The ball's centre lies one radius ahead of the nose, so its back just touches the sheet,
        // and its underside at 0.59 clears the teeth.
        return Shapes.Combine(teeth, gaps, Eyes(shape), Shapes.Sphere(0.14f, 14).Moved(0, 0.73f, shape.Nose + 0.14f).Tinted(Palette.Red));
    }

    /// <summary>Along both edges of the roof, above the windows.</summary>
    static Mesh Hair() => Shapes.Combine(
        Curl(0.15f, 0.7f, 1.8f, 0.12f), Curl(0.2f, 0.76f, 1.86f, -0.12f), Curl(0.17f, 0.88f, 1.74f, -0.3f),
        Curl(0.22f, 0.72f, 1.94f, -0.4f), Curl(0.18f, 0.9f, 1.84f, -0.56f), Curl(0.21f, 0.74f, 1.84f, -0.72f),
        Curl(0.16f, 0.84f, 1.72f, -0.88f), Curl(0.18f, 0.68f, 1.78f, -1.02f))
        .OnBothSides().Tinted(Palette.Orange);

    /// <summary>On the sheet between the lamps, for lids fall off.</summary>
    static Mesh Eyes(CarShape shape) => Shapes.Combine(
        Shapes.Sphere(0.13f, 12).Moved(0.2f, 0.98f, shape.Nose - 0.02f).Tinted(Palette.Chalk),
        Shapes.Sphere(0.06f, 8).Moved(0.18f, 0.98f, shape.Nose + 0.07f).Tinted(Palette.Ink))
        .OnBothSides();

    /// <summary>
    /// Makes one side's curl; Hair mirrors the whole bunch afterwards, so x stays positive here.
    /// </summary>
    static Mesh Curl(float radius, float x, float y, float z) => Shapes.Sphere(radius, 8).Moved(x, y, z);

    /// <summary>On the sheets behind the doors and on the tail.</summary>
    static Mesh Dots() => Shapes.Combine(
        Dot(0.15f, -0.62f, 0.82f).Tinted(Palette.Yellow), Dot(0.1f, -1.28f, 0.88f).Tinted(Palette.Rose),
        Dot(0.08f, 0.86f, 0.86f).Tinted(Palette.Yellow), Dot(0.09f, 1.3f, 0.74f).Tinted(Palette.Rose)).OnBothSides();

    /// <summary>
    /// Mind the order: position along the car comes before height, unlike in Curl. The disc is
    /// rolled onto its edge to face sideways, and SideAt finds the body's surface at that spot, so
    /// a dot follows the outline. Spots must miss the door, which spans -0.4 to 0.74: the one at
    /// -0.62 with radius 0.15 ends at -0.47, and the one at 0.86 with radius 0.08 begins at 0.78.
    /// </summary>
    static Mesh Dot(float radius, float z, float y) =>
        Shapes.Cylinder(radius, 0.016f, 14).Turned(roll: 90).Moved(shape.SideAt(z, y) + 0.004f, y, z);
}
