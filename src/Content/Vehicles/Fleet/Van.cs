/*
 * Builds a delivery van and an ambulance from one shape, one wheel mesh and one set of handling.
 * Both go through CarBuilder.Build with the same box, rear doors and handles. The ambulance takes
 * a changed copy of the handling, adds stripes and a light bar, and is then passed through
 * Rescuing and Carrying for its work.
 */
using Content.Traffic;
using Content.Vehicles.Assembly;
using Content.Vehicles.Bodywork;

namespace Content.Vehicles.Fleet;

/// <summary>A tall box with a short nose that leans in curves: for parcels, and for patients.</summary>
static class Van
{
    /// <summary>
    /// The ends of Belt and Side repeat Tail and Nose and must move with them.
    /// </summary>
    static readonly CarShape shape = new()
    {
        Nose = 2.62f, Tail = -2.7f, FrontAxle = 1.75f, RearAxle = -1.6f, WheelRadius = 0.36f, TyreWidth = 0.22f, Header = 0.2f,
        Sill = 0.34f,
        Belt = new() { { -2.7f, 1.2f }, { 1.9f, 1.2f }, { 2.3f, 1.08f }, { 2.62f, 0.9f } },
        Side = new() { { -2.7f, 0.98f }, { -2.4f, 1.02f }, { 1.9f, 1.02f }, { 2.62f, 0.86f } },
        Cowl = 2.0f, RoofFront = 1.3f, RoofRear = -2.6f, RearBase = -2.68f, Roof = 2.26f, RoofSide = 0.88f, FrontPillar = 0.12f,
        RearPillar = 0.05f,
        DoorFront = 1.86f, DoorRear = 0.82f, SeatAhead = 0.78f, SeatHeight = 0.86f, SeatAside = 0.46f,
    };

    static readonly Handling handling = new()
    {
        Mass = 2300, Torque = 3200, ReverseTorque = 2000, TopSpeed = 135, Brake = 1500, Steering = 38, Spring = 31000, Damper = 3600,
        Travel = 0.28f,
        WeightHeight = 0.56f, WeightAhead = 0.2f, FrontGrip = 0.95f, RearGrip = 1, Obedience = 0.12f, FrontHold = 1.8f, RearHold = 1.95f,
        FastSteering = 0.38f,
    };

    /// <summary>
    /// Static fields are set from top to bottom, so this must stay below shape, whose radius it
    /// reads. The width repeats TyreWidth.
    /// </summary>
    static readonly Mesh wheel = WheelModel.Heavy(shape.WheelRadius, 0.22f, Palette.Steel);

    [Template("Vehicles/van"), PlainVehicle("van")]
    static SceneObject Build() => CarBuilder.Build(new("van", shape, handling, wheel,
        Paintwork.Of(Palette.Chalk, Palette.Orange.Darker(0.1f), Palette.Slate))
    {
        // Equipment holds functions, not objects, so the lettering is made when the builder calls
        // them.
        Engine = "Heavy", HasRearSeats = false, HasRearWindows = false, HasBoot = false, MiddlePillar = 0.74f, Health = 1300,
        BumperLow = 0.3f, RearLampHeight = 0.3f,
        BumperHigh = 0.62f, Solids = [Box()], Painted = [RearDoors()], Trim = [Handles()],
        Equipment = [() => Lettered.OnSides("PELICAN FREIGHT", 2.3f, new(0.955f, 1.42f, -1), lean: 5.5f)],
    });

    /// <summary>
    /// The copy made by "with" leaves the van's handling as it is. More torque, a higher top speed
    /// and a stiffer spring change; the rest, such as mass and grip, is shared.
    /// </summary>
    [Template("Vehicles/ambulance"), PlainVehicle("ambulance")]
    static SceneObject Ambulance() =>
        CarBuilder.Build(new("ambulance", shape, handling with { Torque = 3900, TopSpeed = 160, Spring = 52000 }, wheel,
        Paintwork.Of(Palette.Chalk))
    {
        // The lettering sits 0.08 higher than the van's and 0.007 further in, because the wall
        // leans by 5.5 degrees: 0.08 * 0.096 is nearly 0.008. Whoever moves it up must move it in
        // as well.
        Engine = "Heavy", HasRearSeats = false, HasRearWindows = false, HasBoot = false, MiddlePillar = 0.74f, Health = 1500,
        BumperLow = 0.3f, RearLampHeight = 0.3f,
        BumperHigh = 0.62f, Bumpers = Palette.Red, Solids = [Box()], Painted = [RearDoors()], Trim = [Handles(), Stripe()],
        Equipment =
        [
            () => LightBar.Build(1.3f, new(0, shape.Roof + 0.04f, 0.9f)),
            () => Lettered.OnSides("AMBULANCE", 1.7f, new(0.948f, 1.5f, -0.9f), lean: 5.5f),
        ],
    }).Rescuing().Carrying(TaxiType.Ambulance);

    /// <summary>
    /// The load space as a solid: from 0.575 to 2.225 in height, just under the roof at 2.26, and
    /// from -2.65 to 0.65 along the van.
    /// </summary>
    static (Vector3, Vector3) Box() => (new(0, 1.4f, -1), new(1.95f, 1.65f, 3.3f));

    /// <summary>Metal around two windows.</summary>
    static Mesh RearDoors() =>
        Shapes.Combine(shape.Screen(isFront: false, 0, 0.42f, 0.006f), shape.Screen(isFront: false, 0.84f, 1, 0.006f));

    /// <summary>
    /// A dark seam from 0.5 to 2.2 parts the doors, with one handle beside it. Both are measured
    /// from Tail, so they follow a longer van.
    /// </summary>
    static Mesh Handles() => Shapes.Combine(
        Shapes.Box(0.01f, 1.7f, 0.012f).Moved(0, 1.35f, shape.Tail - 0.055f),
        Shapes.Block(0.04f, 0.14f, 0.03f, 0.01f).Moved(0.07f, 1.1f, shape.Tail - 0.06f)).Tinted(Palette.Ink);

    /// <summary>
    /// They stand at 1.02, the widest that Side gets, so half their thickness, 0.006, shows outside
    /// the metal. Red covers 0.96 to 1.16 and yellow 0.87 to 0.93, with body colour between them.
    /// </summary>
    static Mesh Stripe() => Shapes.Combine(
        Shapes.Box(0.012f, 0.2f, 4.3f).Moved(1.02f, 1.06f, -0.35f).OnBothSides().Tinted(Palette.Red),
        Shapes.Box(0.012f, 0.06f, 4.3f).Moved(1.02f, 0.9f, -0.35f).OnBothSides().Tinted(Palette.Yellow));
}
