/*
 * Describes one car as data and leaves the assembly to CarBuilder.Build. The shape gives the
 * outline, the handling block the driving, and two small meshes add what the outline can't
 * express. The wing is handed over as Painted and carries no tint of its own, while the vents go
 * to Trim and are tinted here.
 */
using Content.Vehicles.Assembly;
using Content.Vehicles.Bodywork;

namespace Content.Vehicles.Fleet;

/// <summary>The Comet: low, wide and loud, as quick round a corner as away from it.</summary>
static class SportsCar
{
    /// <summary>
    /// Belt and Side are curves over the distance along the car. Their first and last keys repeat
    /// Tail and Nose, so whoever moves an end of the car must move those keys too.
    /// </summary>
    static readonly CarShape shape = new()
    {
        Nose = 2.2f, Tail = -2.06f, FrontAxle = 1.36f, RearAxle = -1.2f, WheelRadius = 0.34f, TyreWidth = 0.28f, Sill = 0.17f,
        Belt = new() { { -2.06f, 0.86f }, { -1.5f, 0.91f }, { -0.5f, 0.84f }, { 0.6f, 0.8f }, { 1.36f, 0.78f }, { 2.2f, 0.5f } },
        Side = new() { { -2.06f, 0.82f }, { -1.6f, 0.95f }, { -0.9f, 0.95f }, { 0.1f, 0.9f }, { 1.3f, 0.93f }, { 2.2f, 0.66f } },
        Cowl = 0.62f, RoofFront = -0.14f, RoofRear = -0.72f, RearBase = -1.6f, Roof = 1.28f, RoofSide = 0.54f, FrontPillar = 0.09f,
        RearPillar = 0.3f,
        DoorFront = 0.56f, DoorRear = -0.56f, SeatAhead = -0.5f, SeatHeight = 0.28f, SeatAside = 0.38f,
    };

    /// <summary>
    /// The wheel model repeats WheelRadius and TyreWidth from the shape; change them together, or
    /// the tyre seen and the tyre driven on differ.
    /// </summary>
    [Template("Vehicles/sportsCar"), PlainVehicle("sportsCar")]
    static SceneObject Build() => CarBuilder.Build(new("sportsCar", shape, new()
    {
        Mass = 1350, Drive = CarDriveType.RearWheelDrive, Torque = 2900, ReverseTorque = 1100, TopSpeed = 255, Brake = 1400, Steering = 33,
        FastSteering = 0.36f, Spring = 62000, Damper = 6200, Travel = 0.14f, WeightHeight = 0.36f, WeightAhead = -0.06f, Downforce = 90,
        FrontGrip = 1.3f, RearGrip = 1.8f, FrontHold = 2.2f, RearHold = 2.3f, SlidingGrip = 1.02f, Obedience = 0.2f, Traction = 0.8f,
        Drag = 0.02f, Gears = 6,
    }, WheelModel.Road(0.34f, 0.28f, 10, Palette.Ink.Lighter(0.15f)),
        Paintwork.Of(Palette.Red.Darker(0.1f), Palette.Yellow, Palette.Teal.Darker(0.15f), Palette.Violet.Darker(0.2f), Palette.Chalk))
    {
        Engine = "Sport", HasRearSeats = false, MiddlePillar = -0.6f, Health = 850, Bumpers = Palette.Ink, BumperLow = 0.14f,
        Grille = Grilles.Smooth, BumperHigh = 0.34f,
        Seats = Palette.Brick.Darker(0.3f), Painted = [Wing()], Trim = [Vents()],
    });

    /// <summary>
    /// The posts are centred at 0.98 and 0.16 high, so they end at 1.06, inside the tilted blade.
    /// </summary>
    static Mesh Wing() => Shapes.Combine(
        Shapes.Block(1.5f, 0.03f, 0.26f, 0.012f).Turned(pitch: -8).Moved(0, 1.06f, -1.95f),
        Shapes.Block(0.03f, 0.16f, 0.14f, 0.01f).Moved(0.5f, 0.98f, -1.92f).OnBothSides());

    /// <summary>
    /// The side vents stand 0.935 out, close to the 0.94 that Side has there; a narrower body would
    /// leave them hanging in the air.
    /// </summary>
    static Mesh Vents() => Shapes.Combine(
        Shapes.Block(0.02f, 0.14f, 0.34f, 0.01f).Moved(0.935f, 0.6f, -0.72f).OnBothSides(),
        Shapes.Cylinder(0.05f, 0.1f, 10).Turned(pitch: 90).Moved(0.45f, 0.3f, -2.2f).OnBothSides()).Tinted(Palette.Ink);
}
