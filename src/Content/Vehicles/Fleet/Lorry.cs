/*
 * Makes a fire engine and a refuse lorry from one chassis. Design holds what they share, each
 * template method changes a copy of it using with, and Build runs CarBuilder and then sets the
 * camera. The fire engine's body is painted as part of the vehicle, but the refuse body is a
 * separate object, since Collecting needs something that can tip. Outline, handling and wheel are
 * common, so a change to any of them alters both lorries.
 */
using Content.Traffic;
using Content.Vehicles.Assembly;
using Content.Vehicles.Bodywork;
using static Content.Things.Crafting;

namespace Content.Vehicles.Fleet;

/// <summary>A tall cab over the front wheels with room for anything behind it: hoses, or the city's refuse.</summary>
static class Lorry
{
    /// <summary>
    /// The belt line of the chassis, and the floor from which body and shutters are measured.
    /// </summary>
    const float Deck = 1.36f;

    static readonly CarShape shape = new()
    {
        Nose = 3.6f, Tail = -3.8f, FrontAxle = 2.35f, RearAxle = -2.05f, WheelRadius = 0.5f, TyreWidth = 0.32f, Header = 0.34f, Sill = 0.5f,
        Belt = new() { { -3.8f, Deck }, { 3.6f, Deck } }, Side = new() { { -3.8f, 1.2f }, { 3.2f, 1.2f }, { 3.6f, 1.12f } },
        Cowl = 3.52f, RoofFront = 3.3f, RoofRear = 1.72f, RearBase = 1.66f, Roof = 2.7f, RoofSide = 1.06f, FrontPillar = 0.14f,
        RearPillar = 0.04f,
        DoorFront = 3.28f, DoorRear = 2.2f, SeatAhead = 2.02f, SeatHeight = 1.2f, SeatAside = 0.62f,
    };

    /// <summary>
    /// Shared by both lorries, whatever their load.
    /// </summary>
    static readonly Handling handling = new()
    {
        Mass = 9000, Drive = CarDriveType.RearWheelDrive, Torque = 15000, ReverseTorque = 9800, TopSpeed = 84, Brake = 7600,
        Steering = 40, FrontHold = 1.7f, RearHold = 1.85f, FastSteering = 0.4f, Spring = 160000, Damper = 19000, Travel = 0.26f,
        WeightHeight = 0.6f, WeightAhead = 0.1f, FrontGrip = 0.84f, RearGrip = 0.92f,
        Obedience = 0.1f, Traction = 0.15f, Drag = 0.03f, Gears = 8,
    };

    /// <summary>
    /// Must stay below shape: static fields are set in the order they are written, and above it
    /// shape would still be null.
    /// </summary>
    static readonly Mesh wheel = WheelModel.Heavy(shape.WheelRadius, 0.32f, Palette.Chalk);

    /// <summary>
    /// The body is 1.2 to each side, so the lettering at 1.206 lies just on it. The water cannon at
    /// 3.24 has to clear the body's top at 2.84 and the ladder, which lies about 3.1.
    /// </summary>
    [Template("Vehicles/fireTruck"), PlainVehicle("fireTruck")]
    static SceneObject FireEngine() => Build(Design("fireTruck", Palette.Red.Darker(0.08f)) with
    {
        Health = 2600, Trim = [Shutters(), Ladder(), Stripe(Palette.Yellow)], Painted = [Body(1.2f, 1.5f)],
        Equipment =
        [
            () => LightBar.Build(1.7f, new(0, shape.Roof + 0.07f, 2.9f)),
            () => Lettered.OnSides("FIRE RESCUE", 1.7f, new(1.206f, 2.33f, -1)), () => WaterCannon.Build(new(0, 3.24f, 0.7f)),
        ],
    }).Firefighting();

    [Template("Vehicles/garbageTruck"), PlainVehicle("garbageTruck")]
    static SceneObject RefuseLorry() =>
        Build(Design("garbageTruck", refuse) with { Health = 2400, Trim = [Stripe(Palette.Orange)] }).Collecting(RefuseBox());

    static readonly Color refuse = Palette.Leaf.Darker(0.25f);

    /// <summary>It tips with everything on it.</summary>
    static SceneObject RefuseBox()
    {
        // Body and hopper fill the first material and the letters the second, in the order of the
        // materials below. Merging the letters into the mesh makes them tip with the box. Their
        // signs have no parent yet, so LocalToWorld gives places in the box's own space.
        var box = new MeshBuilder().Add(Shapes.Combine(Body(1.14f, 1.62f).Tinted(refuse), Hopper())).NextMaterial();
        foreach (var letters in Lettered.OnSides("CITY CLEAN", 1.75f, new(1.146f, 2, -0.2f)).FindAllBelow<MeshRenderer>())
            box.Add(letters.mesh!, letters.Transform.LocalToWorld);
        return new("Box")
        {
            Components = { new MeshRenderer { mesh = box.Build("Box"), materials = [Paintwork.Trim, Lettering.OnPaint] } }
        };
    }

    /// <summary>Its driver sees over it what lies before it.</summary>
    static SceneObject Build(CarDesign design)
    {
        // The camera can be set only after CarBuilder is done, for VehicleComponents is looked up
        // on the finished lorry.
        var lorry = CarBuilder.Build(design);
        lorry.Find<VehicleComponents>()!.cameraViewSetting =
            new() { distance = 12.7f, height = 4, pitch = 15, rise = 9, nose = shape.Nose };
        return lorry;
    }

    /// <summary>
    /// The solid box behind the cab matches the length and place of Body, 5.2 around -1.15, and
    /// reaches from 1.35 to 2.85. Both lorries use it, though the refuse body is the higher: it
    /// ends at 2.96.
    /// </summary>
    static CarDesign Design(string id, Color color) => new(id, shape, handling, wheel, Paintwork.Of(color))
    {
        Engine = "Heavy", Grille = Grilles.Bars, RearLampHeight = 0.16f, HasRearSeats = false, HasRearWindows = false, HasBoot = false,
        MiddlePillar = 2.12f, BumperLow = 0.42f, BumperHigh = 0.78f,
        Bumpers = Palette.Chalk, Solids = [(new(0, 2.1f, -1.15f), new(2.3f, 1.5f, 5.2f))],
    };

    /// <summary>The box behind the cab.</summary>
    static Mesh Body(float half, float height) =>
        Shapes.Block(half * 2, height, 5.2f, 0.09f).Moved(0, Deck + height / 2 - 0.02f, -1.15f);

    /// <summary>
    /// Sits on the chassis below the deck, where Side keeps to 1.2 from -3.8 to 3.2. The stripe
    /// runs from -3.7 to 2.9 and so stays on the flat part.
    /// </summary>
    static Mesh Stripe(Color color) => Shapes.Box(0.012f, 0.13f, 6.6f).Moved(1.205f, 1.18f, -0.4f).OnBothSides().Tinted(color);

    /// <summary>Behind them are hoses, pumps and tools.</summary>
    static Mesh Shutters()
    {
        // Eleven slats, 0.07 high and 0.082 apart, leave thin gaps between them. Three such
        // panels, 1.42 long and 1.65 apart, leave 0.23 of body between neighbours.
        var slats = Shapes.Block(0.03f, 0.07f, 1.42f, 0.015f).Row(11, 0, 0.082f).Moved(1.2f, Deck + 0.1f, 0);
        return Shapes.Combine(
            Shapes.Combine(slats.Moved(0, 0, 0.55f), slats.Moved(0, 0, -1.1f), slats.Moved(0, 0, -2.75f)).OnBothSides()
                .Tinted(Palette.Steel),
            Shapes.Cylinder(0.34f, 0.5f, 14).Turned(roll: 90).Moved(0, 2.1f, shape.Tail - 0.12f).Tinted(Palette.Brick),
            Shapes.Pipe(0.42f, 0.3f, 0.05f, 14).Turned(roll: 90).Moved(0.27f, 2.1f, shape.Tail - 0.12f).OnBothSides()
                .Tinted(Palette.Steel));
    }

    static Mesh Ladder()
    {
        var side = Shapes.Block(0.07f, 0.12f, 5.6f, 0.02f).Moved(0.34f, 0, 0).OnBothSides();
        // Sixteen rungs at steps of 0.36 run from -2.7 to 2.7, within rails that reach 2.8 each
        // way. Rails and rungs are joined before the tilt, so they lean as one.
        var rungs = Shapes.Box(0.66f, 0.035f, 0.035f).Row(16, 0, 0, 0.36f).Moved(0, 0, -2.7f);
        return Shapes.Combine(
            Shapes.Combine(side, rungs).Turned(pitch: 2).Moved(0, 3.1f, -0.7f).Tinted(Palette.Steel.Lighter(0.2f)),
            Shapes.Cylinder(0.5f, 0.22f, 16).Moved(0, 2.93f, -2.6f).Tinted(Palette.Iron));
    }

    /// <summary>The press at the rear, open below.</summary>
    static Mesh Hopper() => Shapes.Combine(
        Shapes.Block(2.3f, 1.1f, 0.7f, 0.12f).Turned(pitch: -14).Moved(0, 2.3f, -3.85f).Tinted(Palette.Leaf.Darker(0.35f)),
        Shapes.Box(1.9f, 0.7f, 0.6f).Moved(0, 1.5f, -3.75f).Tinted(Palette.Ink),
        Shapes.Block(2.2f, 0.14f, 0.8f, 0.04f).Moved(0, 1.12f, -3.85f).Tinted(Palette.Yellow),
        Shapes.Block(0.1f, 1.5f, 0.1f, 0.02f).Turned(pitch: 10).Moved(1.19f, 2.1f, -3.4f).OnBothSides().Tinted(Palette.Steel),
        Shapes.Block(0.09f, 1.3f, 0.14f, 0.02f).Row(3, 0, 0, 1.9f).Moved(1.13f, 2.15f, -3.0f).OnBothSides()
            .Tinted(Palette.Leaf.Darker(0.4f)));
}
