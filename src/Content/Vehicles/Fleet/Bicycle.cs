/*
 * Assembles a bicycle that can be ridden by the player or by an AI rider. Build makes the visible
 * parts first, then the animator, body and controllers that refer to them, and at last lets
 * StreetVehicleParts complete the whole and fills in the hub it returns. What is seen and what
 * carries the bicycle are separate: WheelAt makes wheels that turn, Hub makes the Wheel
 * components. The mesh methods below repeat some positions, which have to agree with those in
 * Build.
 */
using Content.Vehicles.Assembly;
using Content.Vehicles.Bodywork;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Vehicles.Fleet;

/// <summary>A city bicycle with a basket.</summary>
static class Bicycle
{
    const float Radius = 0.34f, FrontAxle = 0.54f, RearAxle = -0.5f, Saddle = 0.96f;

    /// <summary>
    /// Both the pedals' pivot and the foot of the frame tubes, so they stay together.
    /// </summary>
    static readonly Vector3 crank = new(0, 0.29f, -0.08f);

    [Template("Vehicles/bicycle"), PlainVehicle("bicycle")]
    static SceneObject Build()
    {
        var (front, rear, pedals) = (WheelAt(FrontAxle), WheelAt(RearAxle), Pedals());
        // Painted puts the tubes first and the parts second; the materials have to keep that
        // order, or the paint lands on the saddle.
        var frame = new MeshRenderer { mesh = SheetMetal.Painted(Tubes(), Parts()), materials = [Palette.Teal, Paintwork.Trim] };
        var (left, right) = (Rider.Place("Left grip", new(-0.26f, 0.06f, -0.14f)), Rider.Place("Right grip", new(0.26f, 0.06f, -0.14f)));
        // Grips and front wheel are children, so they swing along when the handles turn.
        var handles = new SceneObject("Handles")
        {
            Components = { new MeshRenderer { mesh = Fork(), material = Paintwork.Trim } }, Children = { front, left, right },
        }.At(0, 0.92f, 0.36f);
        // WheelAt places the wheel in the bicycle's space, but its parent is now the handles. (0,
        // 0.34, 0.54) less (0, 0.92, 0.36) leaves (0, -0.58, 0.18), where the fork ends.
        front.Transform.LocalPosition -= handles.Transform.LocalPosition;
        var seat = Rider.Place("Sit Point", new(0, Saddle - 0.9f, -0.2f));
        // Hubs belong to the bicycle and not to the handles. They stand 0.04 above the drawn
        // wheels, half of their travel of 0.08.
        var (frontHub, rearHub) = (Hub(FrontAxle, 1.4f), Hub(RearAxle, 2.6f));

        var bicycle = new SceneObject("bicycle")
        {
            Tag = Tags.Bicycle, Components = { frame }, Children = { handles, rear, pedals, seat, frontHub, rearHub },
        };
        var animator = new BicycleAnimator
        {
            wheelDiameter = Radius * 2, frontWheel = front.Find<RotateObject>(), backWheel = rear.Find<RotateObject>(),
            pedals = pedals.Find<RotateObject>(), handles = handles.Transform,
        };
        // Both this and the player's controller start disabled; neither steers until it is
        // enabled.
        var rider = new AIBicycleController { Enabled = false };
        bicycle.AddAll(
            new Body { mass = 16, movesSmoothly = true }, animator, rider, SingleSounds.Rolling(bicycle, "Freewheel"),
            new PlayerBicycleController
            {
                frontWheel = frontHub.Find<Wheel>(), backWheel = rearHub.Find<Wheel>(), motorPower = 42, breakTorque = 30,
                maxSteerAngle = 20,
                Enabled = false,
            },
            new VehiclePaint { paints = Paintwork.Of(Palette.Teal, Palette.Red, Palette.Butter, Palette.Ink.Lighter(0.15f), Palette.Lilac),
                painted = [frame] });
        var hub = StreetVehicleParts.Complete(bicycle, VehicleType.Bicycle, Tags.BicycleCollider, 120,
            [frontHub.Find<Wheel>()!, rearHub.Find<Wheel>()!],
            Bounds.Around(new(0, 0.5f, 0), new(0.2f, 1, 1.6f)), Bounds.Around(new(0, 0.95f, 0), new(0.4f, 1.1f, 1.3f)),
            Bounds.Around(new(0, 0.95f, -0.03f), new(0.6f, 1.75f, 0.7f)), seat, 0.55f, drag: 0.3f);
        // Hands and feet of the rider go to these places. The left pedal is Children[0] only
        // because Pedals lists it first; swapping them there would cross the feet.
        hub.aIBicycleController = rider;
        (hub.leftHandle, hub.rightHandle) = (left.Transform, right.Transform);
        (hub.leftPedal, hub.rightPedal) = (pedals.Children[0].Transform, pedals.Children[1].Transform);
        return bicycle;
    }

    /// <param name="hold">Against sliding sideways. The rear holds more, so that it never overtakes the front.</param>
    static SceneObject Hub(float z, float hold) => new SceneObject("Wheel")
    {
        Active = false,
        Components =
        {
            new Wheel { radius = Radius, mass = 3, travel = 0.08f, spring = new() { force = 16000, damper = 1400 }, climbsSteps = true,
                forwardFriction = new() { peakGrip = 2 }, sidewaysFriction = new() { peakGrip = hold, slidingGrip = hold * 0.93f } },
        },
    }.At(0, Radius + 0.04f, z);

    /// <summary>
    /// The centre is one radius up, so the tyre touches the ground at height 0.
    /// </summary>
    static SceneObject WheelAt(float z) => new SceneObject("Tyre")
    {
        Components = { new MeshRenderer { mesh = SpokedWheel(), material = Paintwork.Trim }, new RotateObject() },
    }.At(0, Radius, z);

    /// <summary>
    /// Built lying down and then turned, so that the axle runs along x. Each of the nine bars
    /// crosses the whole wheel and makes two spokes; with an even number, opposite bars would fall
    /// onto each other. They are 0.6 long and end within the steel rim, between 0.29 and 0.31.
    /// </summary>
    static Mesh SpokedWheel() => Shapes.Combine(
        Shapes.Pipe(Radius, Radius - 0.035f, 0.035f, 24).Tinted(Palette.Rubber),
        Shapes.Pipe(Radius - 0.03f, Radius - 0.05f, 0.025f, 24).Tinted(Palette.Steel),
        Shapes.Box(Radius * 2 - 0.08f, 0.005f, 0.005f).Row(1, 0).Ring(9).Tinted(Palette.Steel),
        Shapes.Cylinder(0.03f, 0.09f, 8).Tinted(Palette.Steel))
        .Turned(roll: 90);

    static SceneObject Pedals()
    {
        // The arms point opposite ways, left up and right down, and end at the height of the
        // pedals below, 0.17 from the axle. Move both together.
        var arms = Shapes.Combine(
            Shapes.Cylinder(0.08f, 0.012f, 14).Turned(roll: 90).Moved(0.05f, 0, 0),
            Beam(Color.White, new(-0.08f, 0, 0), new(-0.08f, 0.17f, 0), 0.022f),
            Beam(Color.White, new(0.08f, 0, 0), new(0.08f, -0.17f, 0), 0.022f)).Tinted(Palette.Steel);
        return new SceneObject("Pedals")
        {
            Components = { new MeshRenderer { mesh = arms, material = Paintwork.Trim }, new RotateObject() },
            Children = { Rider.Place("Left pedal", new(-0.14f, 0.17f, 0)), Rider.Place("Right pedal", new(0.14f, -0.17f, 0)) },
        }.At(crank);
    }

    /// <summary>
    /// White, since the colour comes from the paint material, which VehiclePaint has several of.
    /// The last block slopes from about 0.82 at the seat tube down to 0.63 at z -0.86, where Parts
    /// puts the red piece.
    /// </summary>
    static Mesh Tubes()
    {
        var (head, foot, top) = (new Vector3(0, 0.78f, 0.4f), crank, new Vector3(0, 0.8f, -0.2f));
        return Shapes.Combine(
            Beam(Color.White, head, foot, 0.036f), Beam(Color.White, head + new Vector3(0, -0.06f, 0), new(0, 0.5f, -0.13f), 0.03f),
            Beam(Color.White, foot, top, 0.034f), Beam(Color.White, foot, new(0, Radius, RearAxle), 0.024f),
            Beam(Color.White, top, new(0, Radius, RearAxle), 0.02f),
            Shapes.Block(0.06f, 0.012f, 0.69f, 0.004f).Turned(pitch: -16).Moved(0, 0.726f, -0.53f));
    }

    /// <summary>
    /// The post starts below the top of the seat tube and ends just under the saddle, so raising
    /// Saddle lengthens it without a gap.
    /// </summary>
    static Mesh Parts() => Shapes.Combine(
        Beam(Palette.Steel, new(0, 0.78f, -0.19f), new(0, Saddle - 0.05f, -0.22f), 0.024f),
        Shapes.Block(0.16f, 0.05f, 0.26f, 0.022f).Moved(0, Saddle - 0.02f, -0.24f).Tinted(Palette.DarkWood),
        Shapes.Block(0.05f, 0.03f, 0.02f, 0.005f).Moved(0, 0.62f, -0.86f).Tinted(Palette.Red));

    /// <summary>
    /// Measured from the handles' origin: 0.92 and 0.36 are their height and place in Build and
    /// have to change with them. The blades stand 0.045 to each side, clear of a tyre 0.035 wide.
    /// </summary>
    static Mesh Fork() => Shapes.Combine(
        Beam(Palette.Steel, new(0, 0.02f, 0), new(0, -0.16f, 0.05f), 0.034f),
        Beam(Palette.Steel, new(0.045f, -0.18f, 0.05f), new(0.045f, Radius - 0.92f, FrontAxle - 0.36f), 0.022f).OnBothSides(),
        Beam(Palette.Steel, new(0, 0.05f, 0), new(0.2f, 0.06f, 0.02f), 0.022f).OnBothSides(),
        Beam(Palette.DarkWood, new(0.2f, 0.06f, 0.02f), new(0.28f, 0.06f, -0.14f), 0.03f).OnBothSides(),
        Shapes.Pipe(0.17f, 0.155f, 0.22f, 10).Moved(0, 0.04f, 0.24f).Tinted(Palette.Wood),
        Shapes.Cylinder(0.16f, 0.01f, 10).Moved(0, -0.06f, 0.24f).Tinted(Palette.Wood));
}
