/*
 * Turns a CarDesign into a complete car. Build makes the body from Shell, hangs panels, wheels,
 * windows, cabin and seats on it, then adds the components for driving, damage, sound and paint,
 * and at last the wreck and the levels of detail. The order matters, as later steps search what
 * the car already holds or need objects made before, such as the lamps that the panels carry.
 * Shell serves twice, for the whole car and inside WreckOf. Z grows towards the nose and x towards
 * the right.
 */
using Content.Vehicles.Bodywork;
using static Content.Vehicles.Bodywork.SheetMetal;

namespace Content.Vehicles.Assembly;

/// <summary>Puts a car together: its body with what hangs on it, its wheels, and the components that make it drive and break.</summary>
static class CarBuilder
{
    public const string FurnitureName = "Furniture", SteeringWheelName = "Steering wheel";

    /// <summary>Metres from the camera at which nobody sees the inside any more.</summary>
    const float InsideSeenUntil = 45;

    /// <summary>The foremost and the last metres of a car, where every part meets a wall at once.</summary>
    const float Buffer = 0.05f;

    public static SceneObject Build(CarDesign design)
    {
        var (shape, handling) = (design.Shape, design.Handling);
        // The two materials match the two parts of Shell's mesh, paint first and trim second.
        var body = new MeshRenderer { mesh = Shell(design), materials = [design.Paints[0], Paintwork.Trim] };
        var car = new SceneObject(design.Id) { Tag = Tags.Vehicle, Layer = Layers.Impact, Components = { body } };
        car.Components.Add(Chassis(shape));
        foreach (var (center, size) in design.Solids)
            car.Components.Add(new BoxCollider { center = center, size = size });

        var wheels = WheelSet.Of(shape, handling, design.Wheel);
        var controller = wheels.Controller(handling);
        // Shared with the windows and the deformation below. MaxVertexMov is read again for the
        // point at which the driver is thrown out, 0.32 + 0.03 = 0.35, so raising it moves both.
        var frame = new ImpactDeformable
        {
            MeshFilter = body, Hardness = 0.6f, MaxVertexMov = 0.32f, MaxDeformationRadius = 0.9f, RandomFactorDeformation = 0.45f,
            DeformedColor = Palette.Iron with { A = 0.55f }, ColorDeformationDistance = 0.16f,
        };
        var lamps = new CarLamps(design);
        var panels = new CarLoosePanels(shape, design, lamps);
        car.Children.Add(panels.All);
        // Joins the enabled renderers the car has at this moment, so it has to come after the body
        // and the panels with their lamps, and before wheels and windows. Were the wheels added
        // earlier, they would be baked into the far mesh and stand still.
        var whole = CarFromAfar.AddTo(car);
        car.Children.Add(wheels.Objects);
        var windows = new CarWindows(shape, design, frame);
        car.Children.Add(windows.Fixed);
        panels.LeftDoor.Children.Add(windows.LeftDoor);
        panels.RightDoor.Children.Add(windows.RightDoor);

        var cabin = new SceneObject("Cabin")
        {
            Tag = Tags.VehicleCollider, Layer = Layers.Impact,
            Components = { CabinBox(shape) },
        };
        car.Children.Add(cabin);
        var inside = Shapes.Combine([Cabin.Furniture(shape, design.HasRearSeats, design.Seats), .. design.Interior]);
        var furniture = new MeshRenderer { mesh = inside, material = Paintwork.Trim };
        var (wheelInHands, wheelRenderer) = SteeringWheelOf(shape, controller);
        car.Children.Add([new(FurnitureName) { Components = { furniture } }, wheelInHands]);
        car.Children.Add(design.Equipment.Select(build => build()));

        var seats = new CarSeats(shape);
        car.Children.Add(seats.All);
        // Its hub takes the references and camera settings that follow. A car 4 m long and 1.4 m
        // high is seen from 3.4 + 0.7 + 1.9 = 6 m, with a pitch 3 above the usual; one 7 m long
        // and 2.4 m high from 5.95 + 1.2 + 1.9 + 1.92 = 10.97 m, with a pitch 9.6 above it and the
        // rise capped at 5.5.
        var parts = new VehicleParts(car, design.Health);
        parts.Hub.type = VehicleType.Car;
        parts.Hub.driverCollider = cabin.Find<Collider>();
        // Over a high roof one sees what stands right before the bonnet.
        parts.Hub.cameraViewSetting = new()
        {
            distance = shape.Length * 0.85f + shape.Roof * 0.5f + 1.9f + MathF.Max(0, shape.Roof - 1.8f) * 3.2f,
            height = shape.Roof * 1.1f + 0.3f,
            ahead = MathF.Max(0, shape.Length - 6) * 0.3f,
            pitch = CameraViewSetting.UsualPitch + Math.Clamp((shape.Roof - 1.2f) * 8, 3, 10),
            rise = Math.Clamp((shape.Roof - 1.8f) * 14, 0, 5.5f),
            nose = shape.Nose,
        };
        seats.Fit(parts.Hub, panels);

        // The plates are found by name below the car, so the panels with their lamps must hang on
        // it by now. The painted renderers include the joined far mesh, or a repainted car would
        // change its colour with distance.
        car.AddAll(
            new Body
            {
                mass = handling.Mass, drag = handling.Drag, angularDrag = 0.6f, movesSmoothly = true,
                centerOfMass = controller.m_CentreOfMassOffset,
            },
            controller, new PlayerCarControl
            {
                fastSteering = handling.FastSteering, braking = handling.Foot, Enabled = false,
                hit = new()
                {
                    effect = Resources.Load<SceneObject>("Effects/Crash"), hardEffect = Resources.Load<SceneObject>("Effects/HardCrash"),
                    steam = Resources.Load<SceneObject>("Effects/Steam"), sparks = Resources.Load<SceneObject>("Effects/Scrape"),
                    raised = shape.Roof - 0.6f,
                },
            },
            new VehicleAnimatorController { minimalDistance = 60 },
            EngineSounds.Of(design.Engine), TyreNoise.Of(car, controller.m_WheelColliders), new TyreMarks(), SingleSounds.Music(car),
            lamps.Lights, frame, new DeformationController(),
            new Deformation
            {
                body = frame, wheels = wheels.Shown, wheelColliders = controller.m_WheelColliders,
                // Deeper than all usual dents, and where any hard crash reaches: nothing else throws the driver out.
                sitPointAnchorOffset = 1.4f, sitPointKickOutSensitivity = frame.MaxVertexMov + 0.03f,
                kickOutRelated = [panels.Bonnet.Find<DropOff>()!], windshield = windows.Windscreen,
            },
            new VehiclePaint
            {
                paints = design.Paints, painted = [body, .. panels.Painted, whole], numbers = Lettering.AllPlates,
                plates = [.. car.FindAllBelow<MeshRenderer>().Where(part => part.Object.Name == CarLamps.PlateName)],
            });
        var engine = new Vector3(0, shape.Belt.At(shape.Nose - 0.5f) + 0.02f, shape.Nose - 0.55f);
        parts.Finish(WreckOf(design, engine), engine, shape.Length, shape.Side.At(0) * 2);
        // Furniture, steering wheel and panes are drawn up to 45 m, and beyond that only the
        // windows' far renderer. This group stands apart from the one in CarFromAfar, which was
        // made before these renderers were on the car.
        car.Components.Add(new LodGroup
        {
            whole = windows.FromAfar,
            levels =
            {
                new() { until = InsideSeenUntil, renderers = [furniture, wheelRenderer, .. windows.Panes] },
                new() { renderers = [windows.FromAfar] },
            },
        });
        return car;
    }

    /// <summary>What stays when everything loose has fallen off.</summary>
    public static Mesh Shell(CarDesign design)
    {
        var shape = design.Shape;
        var wing = shape.Side(shape.Nose, shape.DoorFront);
        var quarter = shape.Side(shape.DoorRear, shape.Tail);
        var sides = Shapes.Combine(wing, quarter, shape.WindowFrame()).OnBothSides();
        var (nose, tail, roof) = (shape.Face(isFront: true), shape.Face(isFront: false), shape.RoofPanel());
        var sill = SillBar(shape).OnBothSides();
        // Has to happen before paint and lining are made, as both take in the sides.
        if (!design.HasRearWindows)
            sides = Shapes.Combine(sides, shape.SideWindow(design.MiddlePillar, shape.RearBase).OnBothSides());
        // A strip along the top of the windscreen. With the roof at 1.4, the belt at 0.9 by the
        // cowl and a header of 0.1, it starts at 1 - 0.1 / 0.5 = 0.8 of the screen's height, so
        // the roof must lie above the belt there.
        var header = shape.Screen(isFront: true, 1 - shape.Header / (shape.Roof - shape.Belt.At(shape.Cowl)), 1, 0.006f);
        var paint = Shapes.Combine([sides, nose, tail, roof, sill, header, shape.ArchRims().OnBothSides(), .. design.Painted]);
        var lining = Shapes.Combine(sides, nose, tail, roof).Lining(Palette.Slate.Darker(0.25f));
        var pillar = shape.Pillar(design.MiddlePillar).OnBothSides().Tinted(Palette.Ink);
        return Painted(paint, Shapes.Combine(
            [lining, pillar, pillar.Lining(Palette.Ink, 0.02f), shape.Underbody(), Engine(shape), design.Grille(shape),
            CarLamps.Sockets(design), .. design.Trim]));
    }

    /// <summary>One door is gone, the wheels stand on their rims.</summary>
    static SceneObject WreckOf(CarDesign design, Vector3 engine)
    {
        var shape = design.Shape;
        var wheels = new[] { shape.FrontAxle, shape.RearAxle }
            .Select(z => design.Wheel.Scaled(1, 0.8f, 0.8f).Moved(shape.Track / 2, shape.WheelRadius * 0.7f, z).OnBothSides());
        // Only the right door is put back, since this side is not mirrored; bonnet, boot and
        // bumpers are left out, so the engine within the shell lies open.
        var looks = Shapes.Combine([Shell(design), shape.Side(shape.DoorFront, shape.DoorRear), Cabin.Furniture(shape, design.HasRearSeats),
            .. wheels]);
        return Wrecks.Of(looks, design.Handling.Mass * 0.8f, Bounds.Around(new(0, shape.Roof * 0.45f, (shape.Nose + shape.Tail) / 2),
            new(shape.Side.At(0) * 2, shape.Roof * 0.8f, shape.Length)), engine);
    }

    /// <summary>To be seen when the bonnet is gone. Where people sit above the front wheels, it lies under the floor.</summary>
    static Mesh Engine(CarShape shape)
    {
        if (shape.Cowl > shape.FrontAxle)
            return Shapes.Combine();
        // Everything hangs from a height 0.14 under the belt over the axle: a belt at 0.8 gives
        // 0.66, and the highest block ends at 0.665. The block at the nose takes the lower of this
        // and the belt there, or it could stick out of a bonnet that slopes down.
        var (z, high) = (shape.FrontAxle + 0.1f, shape.Belt.At(shape.FrontAxle) - 0.14f);
        return Shapes.Combine(
            Shapes.Block(0.62f, 0.3f, 0.5f, 0.03f).Moved(0, high - 0.2f, z).Tinted(Palette.Iron),
            Shapes.Block(0.5f, 0.07f, 0.2f, 0.02f).Moved(0, high - 0.03f, z).Tinted(Palette.Brick),
            Shapes.Block(0.26f, 0.2f, 0.18f, 0.02f).Moved(0.42f, high - 0.16f, z - 0.24f).Tinted(Palette.Ink),
            Shapes.Block(0.9f, 0.3f, 0.05f, 0.01f).Moved(0, MathF.Min(high, shape.Belt.At(shape.Nose - 0.16f)) - 0.22f, shape.Nose - 0.16f)
                .Tinted(Palette.Steel.Darker(0.3f)));
    }

    /// <summary>Between the wheels.</summary>
    static Mesh SillBar(CarShape shape)
    {
        // Both ends keep 0.08 clear of the wheels: axles at 1.25 and -1.25 with a radius of 0.3
        // give 0.87 and -0.87, and so a bar 1.76 m long.
        var (front, rear) = (shape.FrontAxle - shape.WheelRadius - 0.08f, shape.RearAxle + shape.WheelRadius + 0.08f);
        return Shapes.Block(0.08f, 0.1f, front - rear + 0.02f, 0.02f)
            .Moved(shape.SideAt(0, shape.Sill) - 0.03f, shape.Sill - 0.02f, (front + rear) / 2);
    }

    static BoxCollider Chassis(CarShape shape)
    {
        var (low, high) = (shape.Sill, shape.Belt.At(shape.Cowl) - 0.06f);
        return new()
        {
            center = new(0, (low + high) / 2, (shape.Nose + shape.Tail) / 2),
            size = new(shape.Side.At(0) * 2 - 0.04f, high - low, shape.Length + Buffer * 2),
        };
    }

    /// <summary>
    /// Begins 0.1 under the belt, while the chassis box ends 0.06 under it: where the belt is
    /// level, the two overlap by 0.04 and leave no gap between them.
    /// </summary>
    static BoxCollider CabinBox(CarShape shape)
    {
        var (low, high) = (shape.Belt.At(0) - 0.1f, shape.Roof + 0.03f);
        return new()
        {
            center = new(0, (low + high) / 2, (shape.RoofFront + shape.RoofRear) / 2),
            size = new(shape.RoofSide * 2 + 0.1f, high - low, shape.RoofFront - shape.RoofRear + 0.3f),
        };
    }

    /// <summary>
    /// The renderer comes back besides the object because Build lists it among what is hidden
    /// beyond 45 m. The controller must be the one that goes on the car, as the steering wheel is
    /// tied to it.
    /// </summary>
    static (SceneObject, MeshRenderer) SteeringWheelOf(CarShape shape, CarController controller)
    {
        var renderer = new MeshRenderer { mesh = Cabin.SteeringWheel(), material = Paintwork.Trim };
        var wheel = new SceneObject(SteeringWheelName) { Components = { renderer, new SteeringWheel { car = controller } } };
        wheel.Transform.SetLocalPose(new(-shape.SeatAside, shape.SeatHeight + 0.36f, shape.SeatAhead + 0.56f), Maths.Euler(24, 0));
        return (wheel, renderer);
    }
}
