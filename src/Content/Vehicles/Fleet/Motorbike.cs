using Content.Traffic;
using Content.Vehicles.Assembly;
using Content.Vehicles.Bodywork;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Vehicles.Fleet;

/// <summary>The Wasp: two wheels, a tank between the knees, and more power than sense.</summary>
static class Motorbike
{
    const float Radius = 0.31f, FrontAxle = 0.72f, RearAxle = -0.68f, Saddle = 0.8f;

    [Template("Vehicles/motorbike"), PlainVehicle("motorbike")]
    static SceneObject Build()
    {
        var (front, rear) = (Hub(FrontAxle), Hub(RearAxle));
        var frame = new MeshRenderer { mesh = SheetMetal.Painted(Fairing(), Frame()), materials = [Palette.Chalk, Paintwork.Trim] };
        var (frontWheel, rearWheel, helper) = (WheelAt(FrontAxle), WheelAt(RearAxle), new SceneObject("Front wheel pose"));
        var handles = new SceneObject("Handles")
        {
            Transform = { LocalPosition = new(0, 0.9f, 0.5f) },
            Components = { new MeshRenderer { mesh = Fork(), material = Paintwork.Trim } }, Children = { frontWheel },
        };
        frontWheel.Transform.LocalPosition -= handles.Transform.LocalPosition;
        var seat = Rider.Place("Sit Point", new(0, Saddle - 0.96f, -0.2f));
        var (left, right) = (Rider.Place("Left grip", new(-0.34f, 0.06f, -0.06f)), Rider.Place("Right grip", new(0.34f, 0.06f, -0.06f)));
        handles.Children.Add([left, right]);
        var (leftPeg, rightPeg) = (Rider.Place("Left peg", new(-0.2f, 0.36f, -0.22f)), Rider.Place("Right peg", new(0.2f, 0.36f, -0.22f)));
        var tilt = new SceneObject("Tilt") { Components = { frame }, Children = { handles, rearWheel, helper, seat, leftPeg, rightPeg } };
        var (handle, other) = (Rider.Handle("Handle Trigger", -0.62f), Rider.Handle("Right Handle Trigger", 0.62f));
        handle.Components.Add(new DoorReservator());

        var bike = new SceneObject("motorbike") { Tag = Tags.Vehicle, Layer = Layers.Impact, Children = { front, rear, tilt, handle, other } };
        var control = new MotorbikeControl
        {
            backWheel = rear.Find<Wheel>(), frontWheel = front.Find<Wheel>(), motorPower = 420, reverseMotorPower = 90, breakTorque = 420,
            minSteerAngle = 4, maxSteerAngle = 32, startLimitSteerSpeed = 12, maxSteerLimitSpeed = 110, m_Topspeed = 190,
        };
        var parts = new VehicleParts(bike, 350);
        var hub = parts.Hub;
        (hub.type, hub.sittingBlend) = (VehicleType.Bike, 0.7f);
        (hub.sitPoint, hub.handleTrigger, hub.rightHandleTrigger) = (seat.Transform, handle.Transform, other.Transform);
        hub.doorReservator = handle.Find<DoorReservator>();
        (hub.leftHandle, hub.rightHandle, hub.leftPedal, hub.rightPedal) = (left.Transform, right.Transform, leftPeg.Transform, rightPeg.Transform);
        hub.cameraViewSetting = new() { distance = 4.2f, height = 1.3f, angle = 13 };
        bike.AddAll(
            new BoxCollider { center = new(0, 0.66f, 0), size = new(0.34f, 0.62f, 1.9f) },
            new Body
            {
                mass = 260, drag = 0.04f, angularDrag = 2, movesSmoothly = true, centerOfMass = new(0, 0.42f, 0), inertia = new(45, 40, 30),
            },
            control,
            new MotorbikeAnimator
            {
                tiltObject = tilt.Transform, maxTiltAngle = 38, tiltCoeff = 55, tiltSpeed = 110, backWheelCollider = rear.Find<Wheel>(),
                frontWheelCollider = front.Find<Wheel>(), frontWheel = frontWheel.Transform, backWheel = rearWheel.Transform,
                handles = handles.Transform, frontWheelHelper = helper.Transform,
            },
            new PlayerMotorbikeController { Enabled = false }, new MotorbikeCrasher { commonCrashImpulse = 1300, vehicleCrashImpulse = 1000 },
            new VehicleAnimatorController { minimalDistance = 60 }, EngineSounds.Of("Bike"),
            new VehiclePaint
            {
                paints = Paintwork.Of(Palette.Yellow, Palette.Red, Palette.Blue, Palette.Ink.Lighter(0.1f), Palette.Leaf), painted = [frame],
            });
        var looks = Shapes.Combine(frame.mesh!, Fork().Moved(0, 0.9f, 0.5f), WheelMesh().Moved(0, Radius, RearAxle));
        parts.Finish(Wrecks.Of(looks, 200, Bounds.Around(new(0, 0.6f, 0), new(0.4f, 0.9f, 1.9f)), new(0, 0.7f, 0)), new(0, 0.6f, 0.1f), 2, 0.7f);
        // Only with an officer in the saddle is it on duty.
        return bike.Policing();
    }

    static SceneObject Hub(float z) => new SceneObject("Wheel")
    {
        Components =
        {
            new Wheel
            {
                radius = Radius, mass = 9, travel = 0.2f, spring = new() { force = 24000, damper = 2400 },
                forwardFriction = new() { peakGrip = 1.2f }, sidewaysFriction = new() { peakGrip = 1.5f, slidingGrip = 1.1f },
            },
            SkidMarks.Of(),
        },
    }.At(0, Radius + 0.1f, z);

    /// <summary>Its spokes are seen from both sides.</summary>
    static Mesh WheelMesh() => WheelModel.Road(Radius, 0.13f, 5, Palette.Steel).OnBothSides();

    static SceneObject WheelAt(float z) => new SceneObject("Tyre")
    {
        Components = { new MeshRenderer { mesh = WheelMesh(), material = Paintwork.Trim } },
    }.At(0, Radius, z);

    static Mesh Fairing() => Shapes.Combine(
        Shapes.Block(0.3f, 0.24f, 0.5f, 0.09f).Turned(pitch: 8).Moved(0, 0.84f, 0.2f),
        Shapes.Block(0.24f, 0.13f, 0.5f, 0.05f).Turned(pitch: 14).Moved(0, 0.86f, -0.62f),
        Shapes.Block(0.36f, 0.3f, 0.2f, 0.08f).Turned(pitch: -28).Moved(0, 0.98f, 0.62f),
        Shapes.Block(0.05f, 0.3f, 0.5f, 0.02f).Turned(pitch: -12).Moved(0.16f, 0.58f, 0.34f).OnBothSides());

    static Mesh Frame() => Shapes.Combine(
        Shapes.Block(0.28f, 0.3f, 0.42f, 0.05f).Moved(0, 0.46f, 0.04f).Tinted(Palette.Iron),
        Shapes.Block(0.26f, 0.08f, 0.62f, 0.035f).Turned(pitch: 5).Moved(0, Saddle, -0.3f).Tinted(Palette.Ink),
        Beam(Palette.Steel, new(0.1f, 0.4f, -0.1f), new(0.1f, Radius, RearAxle), 0.05f).OnBothSides(),
        Beam(Palette.Chrome.color, new(0.17f, 0.34f, 0.1f), new(0.17f, 0.46f, -0.78f), 0.08f),
        Beam(Palette.Iron, new(0.1f, 0.36f, -0.22f), new(0.24f, 0.36f, -0.22f), 0.03f).OnBothSides(),
        Shapes.Cylinder(0.075f, 0.06f, 12).Turned(pitch: 80).Moved(0, 0.96f, 0.73f).Tinted(Palette.LampLight.color),
        Shapes.Block(0.12f, 0.06f, 0.03f, 0.01f).Moved(0, 0.9f, -0.88f).Tinted(Palette.Red));

    static Mesh Fork()
    {
        var foot = new Vector3(0.09f, Radius - 0.9f, FrontAxle - 0.5f);
        return Shapes.Combine(
            Beam(Palette.Chrome.color, new(0.09f, 0.02f, 0), foot, 0.045f).OnBothSides(),
            Beam(Palette.Ink, new(0, 0.03f, 0.01f), new(0.4f, 0.07f, -0.08f), 0.035f).OnBothSides(),
            Shapes.Block(0.14f, 0.02f, 0.44f, 0.01f).Moved(0, Radius * 2 - 0.83f, FrontAxle - 0.48f).Tinted(Palette.Ink));
    }
}
