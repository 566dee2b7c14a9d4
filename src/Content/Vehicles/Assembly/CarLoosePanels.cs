/*
 * Makes the parts of a car that can bend and fall off, each as an object placed at its hinge. The
 * constructor works out mesh, hinge and limit and hands them to Panel, the doors going through
 * Door first for handle and mirror; Carry then hangs the lamps on the bumpers. CarBuilder puts All
 * on the car and adds the door windows afterwards.
 */
using Content.Vehicles.Bodywork;

namespace Content.Vehicles.Assembly;

/// <summary>Doors, lids and bumpers: they hang on hinges, take dents of their own and fall off.</summary>
sealed class CarLoosePanels
{
    readonly CarShape shape;

    public CarLoosePanels(CarShape shape, CarDesign design, CarLamps lamps)
    {
        this.shape = shape;
        // Each end stops 12 mm short of the opening that the shell leaves, so there is a seam and
        // the door does not lie in the body's metal.
        var door = Shapes.Combine(shape.Side(shape.DoorFront - 0.012f, shape.DoorRear + 0.012f));
        LeftDoor = Door("LeftDoor", door.Mirrored(), -1);
        RightDoor = Door("RightDoor", door, 1);
        Bonnet = Panel("Bonnet", shape.Lid(shape.Nose + 0.01f, shape.Cowl + 0.01f), new(0, shape.Belt.At(shape.Cowl), shape.Cowl),
            new(-24, 0, 3), 0.06f);
        var bumper = shape.Bumper(isFront: true, design.BumperLow, design.BumperHigh).Tinted(design.Bumpers);
        var rearBumper = shape.Bumper(isFront: false, design.BumperLow, design.BumperHigh).Tinted(design.Bumpers);
        var width = shape.Side.At(shape.Nose) * 0.9f;
        var front = Panel("Front bumper", bumper, new(-width, design.BumperHigh, shape.Nose), new(0, 0, 9), 0.09f, isPainted: false);
        var rear = Panel("Rear bumper", rearBumper, new(width, design.BumperHigh, shape.Tail), new(0, 0, 9), 0.09f, isPainted: false);
        Carry(front, lamps.Front);
        Carry(rear, lamps.Rear);
        List<SceneObject> all = [LeftDoor, RightDoor, Bonnet, front, rear];
        // A tail of 0.3 m or less gets no lid even where the design has a boot: a RearBase of -2
        // and a Tail of -2.1 leave just 0.1.
        if (design.HasBoot && shape.RearBase - shape.Tail > 0.3f)
            all.Add(Panel("Boot", shape.Lid(shape.RearBase + 0.04f, shape.Tail - 0.01f, 0.04f),
                new(0, shape.Belt.At(shape.RearBase), shape.RearBase), new(26, 0, -3), 0.06f));
        All = [.. all];
    }

    public SceneObject LeftDoor { get; }

    public SceneObject RightDoor { get; }

    public SceneObject Bonnet { get; }

    public SceneObject[] All { get; }

    /// <summary>
    /// Told by their materials: Panel gives painted ones two and bumpers one, so a panel that is
    /// not to be painted must keep a single material.
    /// </summary>
    public IEnumerable<Renderer> Painted => All.Select(panel => panel.Find<Renderer>()!).Where(renderer => renderer.materials.Length > 1);

    /// <summary>They are lost with the panel.</summary>
    static void Carry(SceneObject panel, SceneObject lamps)
    {
        // The lamps are built in the car's coordinates. With the bumper at its hinge, say (-0.7,
        // 0.43, 2), the opposite offset brings them back to where they were modelled, as long as
        // the panel is not turned.
        lamps.Transform.LocalPosition = -panel.Transform.LocalPosition;
        panel.Children.Add(lamps);
        panel.Find<DropOff>()!.lamps = lamps;
    }

    SceneObject Door(string name, Mesh mesh, int side)
    {
        var hinge = new Vector3(side * (shape.SideAt(shape.DoorFront, 0.6f) - 0.03f), 0, shape.DoorFront);
        var handle = new Vector3(side * (shape.SideAt(shape.DoorRear, 0.75f) + 0.012f), shape.Belt.At(shape.DoorRear) - 0.13f,
            shape.DoorRear + 0.16f);
        var mirror = new Vector3(side * (shape.SideAt(shape.DoorFront, 0.9f) + 0.09f), shape.Belt.At(shape.DoorFront) + 0.07f,
            shape.DoorFront - 0.12f);
        var trim = Shapes.Combine(
            Shapes.Block(0.03f, 0.03f, 0.17f, 0.01f).Moved(handle.X, handle.Y, handle.Z).Tinted(Palette.Chrome.color),
            Shapes.Block(0.2f, 0.12f, 0.09f, 0.03f).Moved(mirror.X, mirror.Y, mirror.Z).Tinted(Palette.Ink),
            Shapes.Box(0.15f, 0.085f, 0.01f).Moved(mirror.X, mirror.Y, mirror.Z - 0.046f).Tinted(Palette.Haze));
        return Panel(name, mesh, hinge, new(0, side * -16, 0), 0.14f, trim: trim);
    }

    /// <param name="hanging">Degrees about its hinge when it is half off.</param>
    /// <param name="limit">The bend at which it falls.</param>
    static SceneObject Panel(string name, Mesh mesh, Vector3 hinge, Vector3 hanging, float limit, bool isPainted = true, Mesh? trim = null)
    {
        // Mesh and trim come in the car's coordinates and are moved so that the hinge becomes
        // their origin, the point about which the panel hangs.
        var (x, y, z) = (-hinge.X, -hinge.Y, -hinge.Z);
        var own = mesh.Moved(x, y, z);
        var renderer = isPainted
            ? new MeshRenderer { mesh = own.Lined(trim?.Moved(x, y, z)), materials = [Palette.Chalk, Paintwork.Trim] }
            : new MeshRenderer { mesh = Shapes.Combine(own, own.Lining(Palette.Ink, 0.02f)), material = Paintwork.Trim };
        // The box is at least 0.05 thick each way, so a nearly flat lid still has a body to hit.
        return new(name)
        {
            Tag = Tags.VehicleCollider, Layer = Layers.Impact, Transform = { LocalPosition = hinge },
            Components =
            {
                renderer,
                new BoxCollider { center = own.Bounds.Center, size = Vector3.Max(own.Bounds.Size, new(0.05f)) },
                new ImpactDeformable { MaxDeformationRadius = 0.8f }, new DropOff { impactLimit = limit, hanging = hanging },
            },
        };
    }
}
