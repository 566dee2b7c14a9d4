/*
 * Describes a pickup as data and leaves the assembly to CarBuilder: outline, handling, wheels,
 * colours and a few options. Bed adds what the ordinary outline lacks, an open box behind the
 * cabin, and takes its measures from the same outline. Moving the tail or the belt therefore moves
 * the bed too.
 */
using Content.Vehicles.Assembly;
using Content.Vehicles.Bodywork;

namespace Content.Vehicles.Fleet;

/// <summary>The Packer: high on its wheels, with an open bed behind two seats. Light at the rear when it is empty.</summary>
static class Pickup
{
    /// <summary>
    /// Just behind the foot of the rear window, which RearBase puts at -0.56.
    /// </summary>
    const float BedFront = -0.62f;

    /// <summary>
    /// Positions along the car count forward from its middle. Belt and Side are curves, pairs of
    /// such a position and a value. The wheel mesh in Build repeats the radius 0.4 and width 0.25,
    /// so change them there as well.
    /// </summary>
    static readonly CarShape shape = new()
    {
        Nose = 2.5f, Tail = -2.55f, FrontAxle = 1.55f, RearAxle = -1.55f, WheelRadius = 0.4f, TyreWidth = 0.25f, Sill = 0.42f,
        Belt = new() { { -2.55f, 1.13f }, { 1.0f, 1.13f }, { 2.1f, 1.08f }, { 2.5f, 0.98f } },
        Side = new() { { -2.55f, 0.92f }, { -2, 0.95f }, { 2, 0.95f }, { 2.5f, 0.86f } },
        Cowl = 1.08f, RoofFront = 0.5f, RoofRear = -0.4f, RearBase = -0.56f, Roof = 1.74f, RoofSide = 0.68f, RearPillar = 0.12f,
        DoorFront = 0.98f, DoorRear = -0.3f, SeatAhead = -0.18f, SeatHeight = 0.72f, SeatAside = 0.4f,
    };

    [Template("Vehicles/pickup"), PlainVehicle("pickup")]
    static SceneObject Build() => CarBuilder.Build(new("pickup", shape, new()
    {
        Mass = 1850, Drive = CarDriveType.FourWheelDrive, Torque = 3000, ReverseTorque = 900, TopSpeed = 150, Brake = 1120, Steering = 34,
        Spring = 27000, Damper = 2800, Travel = 0.34f, WeightHeight = 0.6f, WeightAhead = 0.24f, FrontGrip = 0.95f, RearGrip = 0.96f,
        Obedience = 0.1f, FrontHold = 1.5f, RearHold = 1.6f, FastSteering = 0.3f,
    }, WheelModel.Road(0.4f, 0.25f, 6, Palette.Chalk),
        Paintwork.Of(Palette.Teal.Darker(0.2f), Palette.Terracotta, Palette.Steel, Palette.Pine, Palette.Chalk.Darker(0.05f)))
    {
        // One row of seats, with no boot or rear windows, since the bed takes that space. The bed
        // is handed over as trim.
        HasRearSeats = false, HasRearWindows = false, HasBoot = false, MiddlePillar = -0.38f, Health = 1100, BumperLow = 0.38f,
        RearLampHeight = 0.26f, Grille = Grilles.Bars, BumperHigh = 0.68f, Bumpers = Palette.Chrome.color,
        Trim = [Bed()],
    });

    /// <summary>Floor and walls, seen from above.</summary>
    static Mesh Bed()
    {
        // Length is -0.62 + 2.55 - 0.06 = 1.87 around a middle of -1.585. The belt is level here,
        // so one reading at -1, 1.13, serves the whole wall.
        var (length, middle, high) = (BedFront - shape.Tail - 0.06f, (BedFront + shape.Tail) / 2, shape.Belt.At(-1));
        // Walls rise from 0.7 to 1.13 and reach 0.91 aside, just within the body's 0.92. The floor
        // runs a little way under them, so no gap shows. The last boxes cover the wheels.
        return Shapes.Combine(
            Shapes.Box(1.68f, 0.04f, length).Moved(0, 0.72f, middle),
            Shapes.Box(0.1f, high - 0.7f, length).Moved(0.86f, (high + 0.7f) / 2, middle).OnBothSides(),
            Shapes.Box(1.8f, high - 0.7f, 0.06f).Moved(0, (high + 0.7f) / 2, BedFront),
            Shapes.Box(1.76f, high - 0.7f, 0.05f).Moved(0, (high + 0.7f) / 2, shape.Tail + 0.06f),
            Shapes.Box(0.12f, 0.24f, 0.7f).Moved(0.76f, 0.84f, shape.RearAxle).OnBothSides()).Tinted(Palette.Slate);
    }
}
