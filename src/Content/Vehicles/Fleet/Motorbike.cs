/*
 * Assembles a motorbike with two sets of wheels. The physical wheels, the collider and the
 * mounting triggers belong to the bike itself and stay upright, while what is seen, together with
 * the places for the rider, hangs on a "Tilt" object that the animator leans into bends. Handlebar
 * and front wheel form a further object inside it, which steers. Build makes these objects first,
 * then wires them into the hub and the components, and hands a wreck to VehicleParts at the end.
 * The remaining methods make meshes and lamps, mostly in the bike's coordinates: the ground is
 * zero and z points forward.
 */
using Content.Things;
using Content.Traffic;
using Content.Vehicles.Assembly;
using Content.Vehicles.Bodywork;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Vehicles.Fleet;

/// <summary>The Wasp: two wheels, a tank between the knees, and more power than sense.</summary>
static class Motorbike
{
    /// <summary>
    /// Radius and axles are used for the physical wheels, the seen ones, the mudguards and the
    /// fork, which keeps these in line when a number changes.
    /// </summary>
    const float Radius = 0.31f, FrontAxle = 0.72f, RearAxle = -0.68f, Saddle = 0.8f;

    /// <summary>Whoever stands before it or behind it can mount, too.</summary>
    const float Reach = 1.6f;

    [Template("Vehicles/motorbike"), PlainVehicle("motorbike")]
    static SceneObject Build()
    {
        // The rear gets more sideways grip than the front, 2.95 against 2.15, so in a hard bend
        // the front slides first and the bike runs wide instead of spinning.
        var (front, rear) = (Hub(FrontAxle, 2.15f), Hub(RearAxle, 2.95f));
        // The fairing comes first, and so does its material; frame parts share the trim material
        // and bring their colours as tints. This renderer is the one VehiclePaint repaints below.
        var frame = new MeshRenderer { mesh = SheetMetal.Painted(Fairing(), Frame()), materials = [Palette.Chalk, Paintwork.Trim] };
        var (frontWheel, rearWheel, helper) = (WheelAt(FrontAxle), WheelAt(RearAxle), new SceneObject("Front wheel pose"));
        var handles = new SceneObject("Handles")
        {
            Transform = { LocalPosition = new(0, 0.9f, 0.5f) },
            Components = { new MeshRenderer { mesh = Fork(), material = Paintwork.Trim } }, Children = { frontWheel },
        };
        // WheelAt counts from the bike, but the wheel now hangs on the handles. Taking their
        // position away leaves (0, -0.59, 0.22), which is exactly the lower end of the fork.
        frontWheel.Transform.LocalPosition -= handles.Transform.LocalPosition;
        // The point lies 0.96 below the saddle, at -0.16, so it marks the rider's origin and not
        // the place where he touches the seat.
        var seat = Rider.Place("Sit Point", new(0, Saddle - 0.96f, -0.2f));
        // The grips are in the handles' coordinates and become their children, so the hands follow
        // the steering. The pegs below are in the bike's coordinates and only lean.
        var (left, right) = (Rider.Place("Left grip", new(-0.34f, 0.06f, -0.06f)), Rider.Place("Right grip", new(0.34f, 0.06f, -0.06f)));
        handles.Children.Add([left, right]);
        var (leftPeg, rightPeg) = (Rider.Place("Left peg", new(-0.2f, 0.36f, -0.22f)), Rider.Place("Right peg", new(0.2f, 0.36f, -0.22f)));
        var (lamps, lights, kit) = (new SceneObject("Lamps"), Lights(), PoliceKit());
        // A renderer needs an object of its own, so each lamp gets one. They hang on the tilt
        // object and lean with the frame that holds their glasses.
        lamps.Children.Add(lights.All.Select(shine => new SceneObject("Lamp") { Components = { shine } }));
        // Whatever must lean belongs here. The physical wheels must not, because leaning them
        // would turn their suspension away from the ground.
        var tilt = new SceneObject("Tilt")
        {
            Components = { frame }, Children = { handles, rearWheel, helper, seat, leftPeg, rightPeg, lamps, kit }
        };
        // One trigger on each side, 0.62 from the middle. The reservation sits on the left one
        // alone, and the hub reads it from there further down, so both sides share it.
        var (handle, other) = (Rider.Handle("Handle Trigger", -0.62f, Reach), Rider.Handle("Right Handle Trigger", 0.62f, Reach));
        handle.Components.Add(new DoorReservator());

        var bike = new SceneObject("motorbike")
        {
            Tag = Tags.Vehicle, Layer = Layers.Impact, Children = { front, rear, tilt, handle, other }
        };
        // Steering runs between 32 and 6 degrees, with 15 and 110 as the speeds that bound the
        // change.
        var control = new MotorbikeControl
        {
            backWheel = rear.Find<Wheel>(), frontWheel = front.Find<Wheel>(), motorPower = 360, reverseMotorPower = 260,
            maxBackSpeed = 3.5f, breakTorque = 420, minSteerAngle = 6, maxSteerAngle = 32, startLimitSteerSpeed = 15,
            maxSteerLimitSpeed = 110, m_Topspeed = 190,
        };
        // Needs the finished object, and creates the hub that the following lines fill. Finish
        // closes this work, so the hub's places have to be set before it.
        var parts = new VehicleParts(bike, 350);
        var hub = parts.Hub;
        (hub.type, hub.sittingBlend) = (VehicleType.Bike, 0.7f);
        (hub.sitPoint, hub.handleTrigger, hub.rightHandleTrigger) = (seat.Transform, handle.Transform, other.Transform);
        hub.doorReservator = handle.Find<DoorReservator>();
        (hub.leftHandle, hub.rightHandle, hub.leftPedal, hub.rightPedal) =
            (left.Transform, right.Transform, leftPeg.Transform, rightPeg.Transform);
        // Two shapes to hit: a narrow one for the bike, 0.3 wide, and one of 0.74 for a rider,
        // which the hub keeps so that it can be treated apart from the bike.
        bike.Children.Add(Silhouettes.OfRide(Tags.VehicleCollider, Bounds.Around(new(0, 0.55f, 0.02f), new(0.3f, 1.1f, 2)),
            Bounds.Around(new(0, 0.83f, 0.06f), new(0.74f, 1.36f, 0.84f)), out hub.riderSilhouette));
        hub.cameraViewSetting = new() { distance = 4.2f, height = 1.3f };
        // The box starts 0.35 above the ground, leaving the wheels to carry the bike. A centre of
        // mass at 0.42 and a given inertia replace what the box alone would yield. The player's
        // controller starts disabled, as nobody is riding yet, and the police kit handed to
        // VehiclePaint is the same object that hangs on the tilt.
        bike.AddAll(
            new BoxCollider { center = new(0, 0.66f, 0), size = new(0.34f, 0.62f, 1.9f) },
            new Body
            {
                mass = 260, drag = 0.04f, angularDrag = 2, movesSmoothly = true, centerOfMass = new(0, 0.42f, 0), inertia = new(45, 40, 30),
            },
            control, lights, StreetVehicleParts.OnlyFlattened(), TyreNoise.Of(bike, front.Find<Wheel>()!, rear.Find<Wheel>()!),
            new MotorbikeAnimator
            {
                tiltObject = tilt.Transform, maxTiltAngle = 38, tiltCoeff = 55, tiltSpeed = 110, backWheelCollider = rear.Find<Wheel>(),
                frontWheelCollider = front.Find<Wheel>(), frontWheel = frontWheel.Transform, backWheel = rearWheel.Transform,
                handles = handles.Transform, frontWheelHelper = helper.Transform,
            },
            new PlayerMotorbikeController { Enabled = false },
            new VehicleAnimatorController { minimalDistance = 60 }, EngineSounds.Of("Bike"),
            new MotorbikeCrasher { commonCrashImpulse = 4600, vehicleCrashImpulse = 5700 },
            new VehiclePaint
            {
                paints = Paintwork.Of(Palette.Yellow, Palette.Red, Palette.Blue, Palette.Ink.Lighter(0.1f), Palette.Leaf),
                painted = [frame], livery = Paintwork.Police[0], equipment = kit,
            });
        // The wreck is one rigid mesh, so parts built around another origin are moved by hand. The
        // fork gets the handles' position, and must follow if that changes.
        var looks = Shapes.Combine(frame.mesh!, Fork().Moved(0, 0.9f, 0.5f), WheelMesh().Moved(0, Radius, RearAxle));
        parts.Finish(Wrecks.Of(looks, 200, Bounds.Around(new(0, 0.6f, 0), new(0.4f, 0.9f, 1.9f)), new(0, 0.7f, 0)),
            new(0, 0.6f, 0.1f), 2, 0.7f);
        // Only with an officer in the saddle is it on duty.
        bike.Policing();
        return bike;
    }

    /// <param name="hold">Against sliding sideways. The rear holds more, so that it never overtakes the front.</param>
    static SceneObject Hub(float z, float hold) => new SceneObject("Wheel")
    {
        Components =
        {
            new Wheel
            {
                // Sliding keeps 93 percent of the sideways grip, so the rear drops from 2.95 to
                // about 2.74. The hub sits 0.1 above the height of the seen wheel, half of the 0.2
                // the spring can travel.
                radius = Radius, mass = 9, travel = 0.2f, spring = new() { force = 24000, damper = 2400 },
                forwardFriction = new() { peakGrip = 2.2f, slidingGrip = 1.8f },
                sidewaysFriction = new() { peakGrip = hold, slidingGrip = hold * 0.93f },
            },
            SkidMarks.Of(),
        },
    }.At(0, Radius + 0.1f, z);

    /// <summary>Its spokes are seen from both sides.</summary>
    static Mesh WheelMesh() => WheelModel.Road(Radius, 0.13f, 5, Palette.Steel).OnBothSides();

    /// <summary>
    /// Its middle is one radius up, so the tyre just touches the ground.
    /// </summary>
    static SceneObject WheelAt(float z) => new SceneObject("Tyre")
    {
        Components = { new MeshRenderer { mesh = WheelMesh(), material = Paintwork.Trim } },
    }.At(0, Radius, z);

    /// <summary>
    /// The lit glasses lie slightly outside the dull ones in Frame, or both would flicker in the
    /// same plane: the headlamp at 0.765 against 0.757, the brake light ending at -0.95 against
    /// -0.94.
    /// </summary>
    static VehicleLights Lights() => new()
    {
        headlamps = Shine(Shapes.Cylinder(0.07f, 0.02f, 12).Turned(pitch: 82).Moved(0, 1, 0.765f), Palette.LampLight.color),
        brake = Shine(Shapes.Block(0.13f, 0.06f, 0.03f, 0.01f).Moved(0, 0.93f, -0.935f), Palette.Red),
        leftIndicators = Indicators(-1), rightIndicators = Indicators(1),
    };

    /// <summary>
    /// The places are those of the right side; a side of -1 mirrors them to the left. The blocks
    /// are a little larger than the dull ones in Frame and cover them.
    /// </summary>
    static Renderer[] Indicators(int side) =>
    [
        .. Blinkers.Select(place => Shine(Shapes.Block(0.075f, 0.055f, 0.055f, 0.015f).Moved(side * place.X, place.Y, place.Z),
            Palette.Orange.Lighter(0.15f))),
    ];

    /// <summary>The right ones.</summary>
    static Vector3[] Blinkers => [new(0.19f, 0.95f, 0.66f), new(0.14f, 0.87f, -0.88f)];

    /// <summary>
    /// Starts switched off, and lighting it means enabling the renderer. It casts no shadow, as a
    /// glowing lamp should not darken what is behind it.
    /// </summary>
    static Renderer Shine(Mesh mesh, Color color) =>
        new MeshRenderer { mesh = mesh.Tinted(color), material = Paintwork.Shine, castsShadow = false, Enabled = false };

    /// <summary>Cases, a high screen, and red and blue on a mast: an officer brings them along.</summary>
    static SceneObject PoliceKit()
    {
        // The cases end at 0.27 + 0.085 = 0.355. The blue strips start there and reach 0.359,
        // where the lettering lies. The mast's upper end is where the light bar stands, so these
        // numbers belong together.
        var cases = Shapes.Combine(
            Shapes.Block(0.17f, 0.3f, 0.4f, 0.05f).Moved(0.27f, 0.68f, -0.66f).OnBothSides().Tinted(Palette.Chalk),
            Shapes.Box(0.004f, 0.07f, 0.36f).Moved(0.357f, 0.68f, -0.66f).OnBothSides().Tinted(Palette.Blue),
            Shapes.Block(0.32f, 0.24f, 0.05f, 0.02f).Turned(pitch: -32).Moved(0, 1.17f, 0.56f).Tinted(Palette.Chalk),
            Beam(Palette.Chrome.color, new(0, 0.9f, -0.86f), new(0, 1.24f, -0.9f), 0.03f));
        // Inactive until it is wanted, so a civilian bike carries it unseen.
        return new("Police kit")
        {
            Active = false, Components = { new MeshRenderer { mesh = cases, material = Paintwork.Trim } },
            Children =
            {
                LightBar.Build(0.34f, new(0, 1.24f, -0.9f), depth: 0.5f), Lettered.OnSides("POLICE", 0.32f, new(0.359f, 0.73f, -0.66f))
            },
        };
    }

    /// <summary>A ball, pulled to these lengths.</summary>
    static Mesh Bulge(float width, float height, float length) => Shapes.Sphere(0.5f, 14).Scaled(width, height, length);

    /// <summary>
    /// Left without a tint, unlike the parts in Frame, because its colour comes from the paint.
    /// </summary>
    static Mesh Fairing() => Shapes.Combine(
        Bulge(0.34f, 0.3f, 0.64f).Turned(pitch: 6).Moved(0, 0.85f, 0.17f),
        Bulge(0.24f, 0.16f, 0.56f).Turned(pitch: 13).Moved(0, 0.86f, -0.66f),
        Bulge(0.3f, 0.34f, 0.32f).Turned(pitch: -20).Moved(0, 1, 0.6f),
        Bulge(0.3f, 0.24f, 0.62f).Turned(pitch: 5).Moved(0, 0.3f, 0.16f));

    /// <summary>
    /// Each part has its own tint. Dull lamp glasses are included, so that the bike shows lamps
    /// even while the shining ones in Lights are off. The indicators use the same Blinkers list as
    /// those, which keeps them in place.
    /// </summary>
    static Mesh Frame() => Shapes.Combine(
        Shapes.Block(0.26f, 0.22f, 0.36f, 0.05f).Moved(0, 0.42f, 0).Tinted(Palette.Iron),
        Cylinders(),
        Shapes.Block(0.27f, 0.09f, 0.58f, 0.04f).Turned(pitch: 5).Moved(0, Saddle + 0.01f, -0.32f).Tinted(Palette.Ink),
        Beam(Palette.Slate, new(0.1f, 0.76f, 0.4f), new(0.12f, 0.4f, -0.12f), 0.05f).OnBothSides(),
        Beam(Palette.Slate, new(0.09f, 0.76f, -0.5f), new(0.12f, 0.42f, -0.1f), 0.045f).OnBothSides(),
        Beam(Palette.Steel, new(0.1f, 0.4f, -0.1f), new(0.1f, Radius, RearAxle), 0.055f).OnBothSides(),
        Pipe(new(0.16f, 0.42f, 0.2f), new(0.17f, 0.27f, 0), 0.026f), Pipe(new(0.17f, 0.27f, 0), new(0.17f, 0.3f, -0.36f), 0.026f),
        Pipe(new(0.17f, 0.3f, -0.34f), new(0.18f, 0.45f, -0.86f), 0.055f),
        Beam(Palette.Iron, new(0.1f, 0.36f, -0.22f), new(0.24f, 0.36f, -0.22f), 0.03f).OnBothSides(),
        Mudguard(0.15f, 35, 120).Moved(0, Radius, RearAxle).Tinted(Palette.Ink),
        Shapes.Cylinder(0.085f, 0.05f, 14).Turned(pitch: 82).Moved(0, 1, 0.735f).Tinted(Palette.Chrome.color),
        Shapes.Cylinder(0.07f, 0.02f, 12).Turned(pitch: 82).Moved(0, 1, 0.757f).Tinted(Palette.Steel.Lighter(0.3f)),
        Shapes.Block(0.12f, 0.05f, 0.05f, 0.01f).Moved(0, 0.93f, -0.915f).Tinted(Palette.Red.Darker(0.35f)),
        Shapes.Combine([.. Blinkers.Select(place => Shapes.Block(0.07f, 0.05f, 0.05f, 0.015f).Moved(place.X, place.Y, place.Z))])
            .OnBothSides()
            .Tinted(Palette.Orange.Darker(0.38f)));

    /// <summary>Two, in a V, with ribs.</summary>
    static Mesh Cylinders()
    {
        // Built once, upright, and then used twice, leaning 24 degrees to either side, which opens
        // the V to 48.
        var one = Shapes.Combine(Shapes.Cylinder(0.075f, 0.26f, 10),
            Shapes.Cylinder(0.105f, 0.014f, 12).Row(5, 0, 0.034f).Moved(0, -0.02f, 0));
        return Shapes.Combine(one.Turned(pitch: 24).Moved(0, 0.6f, 0.13f), one.Turned(pitch: -24).Moved(0, 0.6f, -0.1f))
            .Tinted(Palette.Steel.Darker(0.15f));
    }

    /// <summary>
    /// A cylinder stands upright, so it is laid along z first, then turned towards the other end,
    /// and finally moved to the midpoint. Turning after moving would swing it around the origin.
    /// The two ends must differ, or there is no direction to turn to.
    /// </summary>
    static Mesh Pipe(Vector3 from, Vector3 to, float radius) =>
        Shapes.Cylinder(radius, Vector3.Distance(from, to), 10).Turned(pitch: 90)
            .Transformed(Matrix4x4.CreateFromQuaternion(Maths.LookRotation(to - from)) * Matrix4x4.CreateTranslation((from + to) / 2))
            .Tinted(Palette.Chrome.color);

    /// <summary>Bent around a wheel, between two angles that count from the front over the top.</summary>
    static Mesh Mudguard(float width, float from, float to)
    {
        // Zero degrees is ahead and 90 is the top. From 35 to 120, the sheet starts ahead at a
        // height of about 0.21 and ends behind the top. The middle line stands 0.05 off the tyre
        // and the edges 0.025, which arches it; comparing with 0.5 is exact, as half of two steps
        // has no rounding.
        var sheet = SheetMetal.Sheet(8, 2, Vector3.UnitY, (around, across) =>
        {
            var (sin, cos) = MathF.SinCos(Maths.Lerp(from, to, around) * MathF.PI / 180);
            var radius = Radius + (across == 0.5f ? 0.05f : 0.025f);
            return new((across - 0.5f) * width, sin * radius, cos * radius);
        });
        return Shapes.Combine(sheet, sheet.Lining(Color.White, 0.012f));
    }

    /// <summary>
    /// Drawn around the handles' origin, so that it turns about the steering axis.
    /// </summary>
    static Mesh Fork()
    {
        // The front axle seen from the handles, whose position of 0.9 up and 0.5 ahead is taken
        // away here. Build and the wreck use the same two numbers, so change them together.
        var foot = new Vector3(0.09f, Radius - 0.9f, FrontAxle - 0.5f);
        return Shapes.Combine(
            Pipe(new(0.09f, 0.02f, 0), foot, 0.026f).OnBothSides(),
            Beam(Palette.Ink, new(0, 0.05f, 0.01f), new(0.3f, 0.08f, -0.04f), 0.03f).OnBothSides(),
            Beam(Palette.Rubber, new(0.28f, 0.078f, -0.035f), new(0.42f, 0.07f, -0.1f), 0.04f).OnBothSides(),
            Beam(Palette.Ink, new(0.2f, 0.08f, -0.02f), new(0.27f, 0.26f, 0), 0.014f).OnBothSides(),
            Shapes.Block(0.13f, 0.075f, 0.03f, 0.015f).Moved(0.29f, 0.28f, 0).OnBothSides().Tinted(Palette.Ink),
            Mudguard(0.15f, 25, 130).Moved(0, foot.Y, foot.Z).Tinted(Palette.Ink));
    }
}
