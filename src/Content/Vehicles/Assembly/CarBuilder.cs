using Content.Vehicles.Bodywork;
using static Content.Vehicles.Bodywork.SheetMetal;

namespace Content.Vehicles.Assembly;

/// <summary>Puts a car together: its body with what hangs on it, its wheels, and the components that make it drive and break.</summary>
static class CarBuilder
{
    /// <summary>Metres from the camera at which nobody sees the inside any more.</summary>
    const float InsideSeenUntil = 45;

    /// <summary>The foremost and the last metres of a car, where every part meets a wall at once.</summary>
    const float Buffer = 0.05f;

    public static SceneObject Build(CarDesign design)
    {
        var (shape, handling) = (design.Shape, design.Handling);
        var body = new MeshRenderer { mesh = Shell(design), materials = [design.Paints[0], Paintwork.Trim] };
        var car = new SceneObject(design.Id) { Tag = Tags.Vehicle, Layer = Layers.Impact, Components = { body } };
        car.Components.Add(Chassis(shape));
        foreach (var (center, size) in design.Solids)
            car.Components.Add(new BoxCollider { center = center, size = size });

        var panels = new CarLoosePanels(shape, design);
        car.Children.Add(panels.All);
        var windows = new CarWindows(shape, design);
        car.Children.Add(windows.Fixed);
        panels.LeftDoor.Children.Add(windows.LeftDoor);
        panels.RightDoor.Children.Add(windows.RightDoor);

        var wheels = WheelSet.Of(shape, handling, design.Wheel);
        car.Children.Add(wheels.Objects);
        var controller = wheels.Controller(handling);
        var cabin = new SceneObject("Cabin")
        {
            Tag = Tags.VehicleCollider, Layer = Layers.Impact,
            Components = { CabinBox(shape) },
        };
        car.Children.Add(cabin);
        var furniture = new MeshRenderer { mesh = Cabin.Furniture(shape, design.HasRearSeats, design.Seats), material = Paintwork.Trim };
        var (wheelInHands, wheelRenderer) = SteeringWheelOf(shape, controller);
        car.Children.Add([new("Furniture") { Components = { furniture } }, wheelInHands, CarLamps.Build(shape, controller)]);
        car.Children.Add(design.Equipment.Select(build => build()));

        var seats = new CarSeats(shape);
        car.Children.Add(seats.All);
        var parts = new VehicleParts(car, design.Health);
        parts.Hub.type = VehicleType.Car;
        parts.Hub.driverCollider = cabin.Find<Collider>();
        parts.Hub.cameraViewSetting = new() { distance = shape.Length * 0.75f + 2.4f, height = shape.Roof * 0.35f + 0.9f, angle = 14 };
        seats.Fit(parts.Hub, panels);

        car.AddAll(
            new Body
            {
                mass = handling.Mass, drag = handling.Drag, angularDrag = 0.6f, movesSmoothly = true,
                centerOfMass = controller.m_CentreOfMassOffset,
            },
            controller, new PlayerCarControl { fastSteering = handling.FastSteering, Enabled = false }, new VehicleAnimatorController { minimalDistance = 60 },
            EngineSounds.Of(design.Engine), TyreNoise.Of(car),
            new ImpactDeformable
            {
                MeshFilter = body, Hardness = 0.6f, MaxVertexMov = 0.32f, MaxDeformationRadius = 0.9f, RandomFactorDeformation = 0.45f,
                DeformedColor = Palette.Iron with { A = 0.55f }, ColorDeformationDistance = 0.16f, LimitDeformationToMeshBounds = true,
            },
            new DeformationController(),
            new Deformation
            {
                body = car.Find<ImpactDeformable>(), wheels = wheels.Shown, wheelColliders = controller.m_WheelColliders,
                kickOutRelated = [panels.Bonnet.Find<DropOff>()!], windshield = windows.Windscreen,
            },
            new VehiclePaint { paints = design.Paints, painted = [body, .. panels.Painted] });
        car.Find<Deformation>()!.body = car.Find<ImpactDeformable>();
        parts.Finish(Wrecks.PathOf(design.Id), new(0, shape.Belt.At(shape.Nose - 0.5f) + 0.02f, shape.Nose - 0.55f), shape.Length, shape.Side.At(0) * 2);
        car.Components.Add(new LodGroup
        {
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
        var (nose, tail, roof) = (shape.Face(shape.Nose, 0.07f), shape.Face(shape.Tail, -0.05f), shape.RoofPanel());
        var sill = SillBar(shape).OnBothSides();
        var paint = Shapes.Combine([sides, nose, tail, roof, sill, .. design.Painted]);
        var lining = Shapes.Combine(sides, nose, tail, roof).Lining(Palette.Slate.Darker(0.25f));
        var pillar = Sheet(1, 3, Vector3.UnitX, (across, up) => shape.Above(design.MiddlePillar + (across - 0.5f) * 0.07f,
            Maths.Lerp(shape.Belt.At(design.MiddlePillar), shape.Roof - 0.05f, up))).OnBothSides().Tinted(Palette.Ink);
        return Painted(paint, Shapes.Combine(
            [lining, pillar, pillar.Lining(Palette.Ink, 0.02f), shape.Underbody(), CarLamps.Grille(shape), .. design.Trim]));
    }

    static Mesh SillBar(CarShape shape) => Shapes.Block(0.08f, 0.1f, shape.DoorFront - shape.DoorRear + 0.02f, 0.02f)
        .Moved(shape.SideAt(0, shape.Sill) - 0.03f, shape.Sill - 0.02f, (shape.DoorFront + shape.DoorRear) / 2);

    static BoxCollider Chassis(CarShape shape)
    {
        var (low, high) = (shape.Sill, shape.Belt.At(shape.Cowl) - 0.06f);
        return new()
        {
            center = new(0, (low + high) / 2, (shape.Nose + shape.Tail) / 2),
            size = new(shape.Side.At(0) * 2 - 0.04f, high - low, shape.Length + Buffer * 2),
        };
    }

    static BoxCollider CabinBox(CarShape shape)
    {
        var (low, high) = (shape.Belt.At(0) - 0.1f, shape.Roof + 0.03f);
        return new()
        {
            center = new(0, (low + high) / 2, (shape.RoofFront + shape.RoofRear) / 2),
            size = new(shape.RoofSide * 2 + 0.1f, high - low, shape.RoofFront - shape.RoofRear + 0.3f),
        };
    }

    static (SceneObject, MeshRenderer) SteeringWheelOf(CarShape shape, CarController controller)
    {
        var renderer = new MeshRenderer { mesh = Cabin.SteeringWheel(), material = Paintwork.Trim };
        var wheel = new SceneObject("Steering wheel") { Components = { renderer, new SteeringWheel { car = controller } } };
        wheel.Transform.SetLocalPose(new(-shape.SeatAside, shape.SeatHeight + 0.36f, shape.Seats + 0.56f), Maths.Euler(24, 0));
        return (wheel, renderer);
    }
}
