/*
 * Three cars from one body: a private car, a taxi and a police car. They share the outline and
 * start from one set of handling values, which taxi and police alter through copies. CarBuilder
 * assembles each, and the calls chained behind it add the duties of taxi and police. The mesh
 * methods below place doors, chequers and white door panels against the shared outline, so they
 * fit whenever it changes.
 */
using Content.Traffic;
using Content.Vehicles.Assembly;
using Content.Vehicles.Bodywork;

namespace Content.Vehicles.Fleet;

/// <summary>The Marlow, a quiet car for everybody; with other colours and things on its roof it serves the city, too.</summary>
static class Saloon
{
    /// <summary>
    /// Must stay above wheel, whose initialiser reads it: static fields are set in the order they
    /// are written.
    /// </summary>
    static readonly CarShape shape = new();

    static readonly Mesh wheel = WheelModel.Road(shape.WheelRadius, 0.2f, 7, Palette.Steel);

    /// <summary>
    /// The taxi inherits these four values. The police car replaces each of them, so a change here
    /// does not reach it.
    /// </summary>
    static readonly Handling handling = new() { Torque = 2000, FrontHold = 1.95f, RearHold = 2.05f, FastSteering = 0.36f };

    /// <summary>
    /// The plain car uses the handling as it stands.
    /// </summary>
    [Template("Vehicles/saloon"), PlainVehicle("saloon")]
    static SceneObject Build() => CarBuilder.Build(new("saloon", shape, handling, wheel,
        Paintwork.Of(Palette.Blue.Darker(0.35f), Palette.Chalk, Palette.Slate, Palette.Brick, Palette.Pine.Darker(0.1f), Palette.Steel))
    {
        Grille = Grilles.Bars, Trim = [RearDoors()],
    });

    [Template("Vehicles/taxi"), PlainVehicle("taxi")]
    static SceneObject Taxi() =>
        CarBuilder.Build(new("taxi", shape, handling with { Spring = 19000, Damper = 2000 }, wheel, Paintwork.Of(Palette.Yellow))
    {
        // Trim is a finished mesh, whereas Equipment holds functions, so the sign is built when
        // one is called and not here.
        Trim = [RearDoors(), Chequers(Palette.Ink)],
        Equipment = [() => Lettered.Sign("TAXI", 0.56f, new(0, shape.Roof + 0.05f, -0.3f))],
    }).Carrying(TaxiType.Taxi);

    /// <summary>The Watchman: a stronger engine, stiffer springs, and wheels that turn round in a street.</summary>
    [Template("Vehicles/policeCar"), PlainVehicle("policeCar")]
    static SceneObject Police() => CarBuilder.Build(new("policeCar", shape,
        handling with { Drive = CarDriveType.RearWheelDrive, Torque = 2300, ReverseTorque = 1900, TopSpeed = 205, Steering = 46,
            Spring = 36000, Damper = 3800, Brake = 1080, Obedience = 0.2f, RearGrip = 1.8f, FrontHold = 1.8f, RearHold = 1.8f,
            SlidingGrip = 1, FastSteering = 0.34f, Mass = 1400 },
        WheelModel.Road(shape.WheelRadius, 0.22f, 12, Palette.Iron), Paintwork.Police)
    {
        // The lettering stands 0.028 off the body, beyond the white panels that Doors moves out by
        // 0.012; any closer and they could cover it.
        Engine = "Sport", Health = 1200, Grille = Grilles.Ram,
        Trim = [RearDoors(), Doors(Palette.Chalk)],
        Equipment =
        [
            () => LightBar.Build(1.1f, new(0, shape.Roof + 0.05f, -0.3f)),
            () => Lettered.OnSides("POLICE", 0.82f, new(shape.SideAt(0.3f, 0.65f) + 0.028f, 0.56f, 0.33f)),
        ],
    }).Policing().With(new PoliceCarDispatching());

    /// <summary>The outline and the handle of the rear doors, which nobody opens.</summary>
    static Mesh RearDoors() => Shapes.Combine(
        shape.Strip(-0.872f, -0.884f, shape.Sill + 0.02f, shape.Belt.At(-0.88f), 0.008f).Tinted(Palette.Ink),
        Shapes.Block(0.03f, 0.03f, 0.17f, 0.01f).Moved(shape.SideAt(-0.7f, 0.79f) + 0.012f, 0.79f, -0.72f).Tinted(Palette.Chrome.color))
            .OnBothSides();

    /// <summary>A band of squares below the windows.</summary>
    static Mesh Chequers(Color color)
    {
        // Gathers one side, which is mirrored at the end.
        var squares = new List<Mesh>();
        // Squares are 0.12 long and 0.12 apart, so they run without gaps from 1.06 back to -1.58.
        for (var i = 0; i < 22; i++)
        {
            // Even ones sit at 0.72 and odd ones at 0.78. With a height of 0.06 the two rows meet
            // at 0.75 and form a chequered band.
            var (z, y) = (1.0f - i * 0.12f, 0.72f + i % 2 * 0.06f);
            squares.Add(Shapes.Box(0.012f, 0.06f, 0.12f).Moved(shape.SideAt(z, y) + 0.001f, y, z));
        }
        // Mirroring comes after combining, so the pattern is identical on both sides.
        return Shapes.Combine([.. squares]).OnBothSides().Tinted(color);
    }

    /// <summary>Coats both doors, a little above the paint.</summary>
    static Mesh Doors(Color color) =>
        shape.Side(shape.DoorFront - 0.02f, shape.DoorRear + 0.02f).Moved(0.012f, 0, 0).OnBothSides().Tinted(color);
}
