/*
 * Cuts the glass of a car out of its shape: a breakable pane for each window, and one dark mesh
 * for a distance. The constructor does the work through Pane, which also enters each pane in the
 * list behind Panes. Screens and rear side windows end up in Fixed, measured from the car's
 * origin, while OnDoor shifts the two door panes, which are handed out apart.
 */
using Content.Vehicles.Bodywork;

namespace Content.Vehicles.Assembly;

/// <summary>The panes of a car. Each bursts on its own.</summary>
sealed class CarWindows
{
    public const string FromAfarName = "Windows from afar";

    public static readonly Material Clear = new()
        { Name = "Car window", color = Color.Hex(0x9CC0CC) with { A = 0.3f }, gloss = 1, blend = BlendMode.Transparent,
            doubleSided = true };

    public static readonly Material Opaque = new() { Name = "Distant car window", color = Color.Hex(0x4E6673), gloss = 0.9f };

    readonly List<SceneObject> panes = [];
    readonly ImpactDeformable frame;

    public CarWindows(CarShape shape, CarDesign design, ImpactDeformable frame)
    {
        var (front, rear) = (shape.Screen(isFront: true), shape.Screen(isFront: false));
        var door = shape.SideWindow(shape.Cowl, design.MiddlePillar);
        var back = shape.SideWindow(design.MiddlePillar, shape.RearBase);
        // Has to be set before the first call of Pane, which hands it to the pane's
        // FragmentablePart; later, the panes would get null.
        this.frame = frame;
        var windscreen = Pane("Windscreen", front, 0.012f);
        Windscreen = windscreen.Find<FragmentablePart>()!;
        List<SceneObject> parts = [windscreen, Pane("Rear window", rear, 0.012f)];
        if (design.HasRearWindows)
            parts.AddRange([Pane("Left rear window", back.Mirrored()), Pane("Right rear window", back)]);
        (LeftDoor, RightDoor) = (OnDoor(shape, Pane("Left window", door.Mirrored()), -1), OnDoor(shape, Pane("Right window", door), 1));
        FromAfar = new() { mesh = Shapes.Combine(front, rear, door.OnBothSides(), back.OnBothSides()), material = Opaque };
        Fixed = [.. parts, new(FromAfarName) { Components = { FromAfar } }];
    }

    public FragmentablePart Windscreen { get; }

    public SceneObject[] Fixed { get; }

    public SceneObject LeftDoor { get; }

    public SceneObject RightDoor { get; }

    public MeshRenderer FromAfar { get; }

    public Renderer[] Panes => [.. panes.Select(pane => pane.Find<Renderer>()!)];

    /// <param name="limit">The bend of the car's body at which it bursts.</param>
    SceneObject Pane(string name, Mesh mesh, float limit = 0.045f)
    {
        // The mesh moves back by its centre and the object stands there instead, so that the box
        // collider fits it. A flat sheet gets 3 cm of thickness: 0 by 0.4 by 0.8 becomes 0.03 by
        // 0.4 by 0.8.
        var (middle, size) = (mesh.Bounds.Center, Vector3.Max(mesh.Bounds.Size, new(0.03f)));
        var pane = new SceneObject(name)
        {
            Tag = Tags.Breakable, Layer = Layers.Impact, Transform = { LocalPosition = middle },
            Components =
            {
                new MeshRenderer { mesh = mesh.Moved(-middle.X, -middle.Y, -middle.Z), material = Clear, castsShadow = false },
                new BoxCollider { size = size },
                new ImpactDeformable { OverrideMaster = true, Hardness = 0.35f },
                new FragmentablePart { Template = GlassPieces.Template, SpawnScale = size, frame = frame, frameLimit = limit },
            },
        };
        panes.Add(pane);
        return pane;
    }

    static SceneObject OnDoor(CarShape shape, SceneObject pane, int side)
    {
        // Makes the place relative to a point at the door's front, 3 cm inside the side. With the
        // side at 0.9, the right pane's x drops by 0.87 and the left one's rises by as much.
        pane.Transform.LocalPosition -= new Vector3(side * (shape.SideAt(shape.DoorFront, 0.6f) - 0.03f), 0, shape.DoorFront);
        return pane;
    }
}
