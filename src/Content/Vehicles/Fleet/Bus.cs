/*
 * Assembles the city bus from a measured outline, a set of handling values and a few meshes of its
 * own. Build hands them to CarBuilder, then passes the finished object through Carrying. Pillars,
 * rear sheets, window band and roof unit take measures from the shared shape and follow it when it
 * changes, while the benches stand at fixed numbers and must be moved by hand.
 */
using Content.Traffic;
using Content.Vehicles.Assembly;
using Content.Vehicles.Bodywork;

namespace Content.Vehicles.Fleet;

/// <summary>The Line 12: a long box full of windows and seats, in no hurry.</summary>
static class Bus
{
    /// <summary>
    /// Positions run along the length with the front positive, so 4.1 to -4.1 makes a body 8.2
    /// long. Belt and Side are keyed by the same positions; move their end keys together with Nose
    /// and Tail.
    /// </summary>
    static readonly CarShape shape = new()
    {
        Nose = 4.1f, Tail = -4.1f, FrontAxle = 2.45f, RearAxle = -2.3f, WheelRadius = 0.46f, TyreWidth = 0.28f, Sill = 0.36f,
        Header = 0.36f,
        Belt = new() { { -4.1f, 1.22f }, { 4.1f, 1.22f } },
        Side = new() { { -4.1f, 1.16f }, { -3.8f, 1.2f }, { 3.8f, 1.2f }, { 4.1f, 1.12f } },
        Cowl = 4.04f, RoofFront = 3.86f, RoofRear = -3.96f, RearBase = -4.04f, Roof = 2.86f, RoofSide = 1.12f, FrontPillar = 0.12f,
        RearPillar = 0.05f,
        DoorFront = 3.92f, DoorRear = 3.02f, SeatAhead = 2.9f, SeatHeight = 1, SeatAside = 0.62f,
    };

    [Template("Vehicles/bus"), PlainVehicle("bus")]
    static SceneObject Build() => CarBuilder.Build(new("bus", shape, new()
    {
        Mass = 8200, Drive = CarDriveType.RearWheelDrive, Torque = 14000, ReverseTorque = 9000, TopSpeed = 78, Brake = 7000, Foot = 0.33f,
        Steering = 42, FrontHold = 1.7f, RearHold = 1.85f, FastSteering = 0.4f, Spring = 145000, Damper = 17500, Travel = 0.26f,
        WeightHeight = 0.6f, WeightAhead = 0.1f, FrontGrip = 0.86f, RearGrip = 0.94f,
        Obedience = 0.1f, Traction = 0.15f, Gears = 6,
    }, WheelModel.Heavy(shape.WheelRadius, 0.28f, Palette.Steel), Paintwork.Of(Palette.Teal.Darker(0.1f)))
    {
        // The side lettering stands at 1.206, a hair outside the widest Side value of 1.2, or the
        // body would swallow it.
        Engine = "Heavy", HasRearSeats = false, HasBoot = false, MiddlePillar = 2.9f, Health = 2200, BumperLow = 0.32f, BumperHigh = 0.62f,
        RearLampHeight = 0.3f, Seats = Palette.Blue.Darker(0.2f), Painted = [Pillars(), Back()], Trim = [Band(), Roof()],
        Interior = [Benches()],
        Equipment =
        [
            () => Lettered.Sign("12 HARBOUR", 1.5f, new(0, shape.Roof - 0.34f, shape.RoofFront + 0.1f)),
            () => Lettered.OnSides("CITY BUS", 1.5f, new(1.206f, 0.72f, 0.2f)),
        ],
    }).Carrying(TaxiType.Bus);

    /// <summary>
    /// Five posts at 1.6, 0.3, -1, -2.3 and -3.6, made for one side and then mirrored.
    /// </summary>
    static Mesh Pillars() => Shapes.Combine([.. Enumerable.Range(0, 5).Select(i => shape.Pillar(1.6f - i * 1.3f, 0.12f))]).OnBothSides();

    /// <summary>
    /// Sheets cover the rear screen from 0 to 0.3 and from 0.78 to 1; what lies between stays
    /// window.
    /// </summary>
    static Mesh Back() => Shapes.Combine(shape.Screen(isFront: false, 0, 0.3f, 0.006f), shape.Screen(isFront: false, 0.78f, 1, 0.006f));

    /// <summary>Light along the foot of the windows.</summary>
    static Mesh Band() => shape.Strip(3.9f, -3.9f, 1.08f, 1.2f, 0.014f).OnBothSides().Tinted(Palette.Chalk);

    static Mesh Benches()
    {
        var seats = new List<Mesh> { Shapes.Box(2.1f, 0.06f, 7.4f).Moved(0, 0.62f, 0).Tinted(Palette.Iron) };
        // Rows run from 1.6 back to -3.2. The floor ends at -3.7, so an eighth row, at -4, would
        // hang over its edge.
        for (var row = 0; row < 7; row++)
            seats.Add(Cabin.Seat(Palette.Blue.Darker(0.2f)).Moved(0.72f, 0.98f, 1.6f - row * 0.8f).OnBothSides());
        return Shapes.Combine([.. seats]);
    }

    /// <summary>Where the cool air comes from.</summary>
    static Mesh Roof() => Shapes.Block(1.3f, 0.16f, 1.9f, 0.06f).Moved(0, shape.Roof + 0.1f, -1.2f).Tinted(Palette.Chalk);
}
