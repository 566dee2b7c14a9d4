/*
 * Describes a small hatchback wholly in numbers and leaves the building to CarBuilder. It adds no
 * meshes or equipment of its own, so its looks come from the outline, the wheel and the paints.
 */
using Content.Vehicles.Assembly;
using Content.Vehicles.Bodywork;

namespace Content.Vehicles.Fleet;

/// <summary>The Pebble: short, light, willing, and quick to lean.</summary>
static class Hatchback
{
    /// <summary>
    /// Belt and Side are keyed by position from Tail to Nose, so their end keys must move with
    /// those two. WheelRadius and TyreWidth are repeated where Build makes the wheel.
    /// </summary>
    static readonly CarShape shape = new()
    {
        Nose = 1.82f, Tail = -1.78f, FrontAxle = 1.16f, RearAxle = -1.2f, WheelRadius = 0.3f, TyreWidth = 0.17f, Sill = 0.23f,
        Belt = new() { { -1.78f, 0.95f }, { -1.1f, 0.97f }, { 0.8f, 0.95f }, { 1.35f, 0.87f }, { 1.82f, 0.7f } },
        Side = new() { { -1.78f, 0.72f }, { -1.45f, 0.81f }, { -0.6f, 0.84f }, { 0.7f, 0.84f }, { 1.4f, 0.79f }, { 1.82f, 0.62f } },
        Cowl = 0.92f, RoofFront = 0.28f, RoofRear = -1.28f, RearBase = -1.72f, Roof = 1.5f, RoofSide = 0.6f, RearPillar = 0.2f,
        DoorFront = 0.8f, DoorRear = -0.36f, SeatAhead = -0.2f, SeatHeight = 0.46f, SeatAside = 0.33f,
    };

    [Template("Vehicles/hatchback"), PlainVehicle("hatchback")]
    static SceneObject Build() => CarBuilder.Build(new("hatchback", shape, new()
    {
        Mass = 880, Torque = 900, ReverseTorque = 700, TopSpeed = 138, Brake = 620, Steering = 40, Spring = 13000, Damper = 1500,
        Travel = 0.26f,
        WeightHeight = 0.52f, FrontGrip = 0.98f, RearGrip = 1.02f, Obedience = 0.16f, FrontHold = 1.85f, RearHold = 1.9f,
        FastSteering = 0.36f,
    }, WheelModel.Road(0.3f, 0.17f, 5, Palette.Steel.Lighter(0.2f)),
        Paintwork.Of(Palette.Red, Palette.Butter, Palette.Mint.Darker(0.12f), Palette.Haze, Palette.Orange, Palette.Rose))
    {
        // The middle pillar stands at -0.4, just behind the door's rear edge at -0.36; move them
        // together.
        MiddlePillar = -0.4f, Health = 700, BumperLow = 0.19f, BumperHigh = 0.42f, RearLampHeight = 0.24f,
        Seats = Palette.Slate.Lighter(0.2f),
    });
}
