/*
 * Puts together a shed whose door is animated and whose lamp hangs on a trigger. Build sets walls,
 * roof, leaf, shelves and light under one root, and the root carries the trigger, the animator and
 * the door script. The animator loads the controller that Door makes, and this moves the child
 * called Leaf by its name. All sizes derive from the constants, in a space where the front is z 0
 * and the inside lies towards positive z.
 */
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Yard;

/// <summary>Leans on a house and keeps what the cart needs. Its door opens for whoever comes. The front stands at z 0.</summary>
static class ToolShed
{
    /// <summary>
    /// The door must stay narrower and lower than the shed, since the front wall is made from what
    /// is left beside and above it.
    /// </summary>
    const float Width = 3.2f, Depth = 2.3f, Height = 2.5f, Wall = 0.12f;
    const float DoorWidth = 1.3f, DoorHeight = 2.15f;

    static readonly Color plaster = Palette.Chalk.Darker(0.04f);

    /// <summary>Inside and before the door.</summary>
    static BoxCollider Around => new() { center = new(0, 1, -0.5f), size = new(Width, 1.9f, 5), isTrigger = true };

    /// <summary>
    /// The animator sits on the root, so the leaf has to stay its child under the name that the
    /// clips use. The roof juts out 0.4 in front and ends flush with the back at 2.3, so the shed
    /// can stand close against a house.
    /// </summary>
    public static SceneObject Build() => new SceneObject("Tool shed")
    {
        Layer = Layers.IgnoreRaycast,
        Components =
        {
            Around,
            new Animator { controller = Resources.Load<AnimatorController>("Animators/Door"), rootMotion = false },
            new AudioSource { spatialBlend = 1, minDistance = 4 },
            new Dvere
            {
                openDoorClip = Resources.Load<AudioClip>("Sounds/Things/DoorOpen"),
                closeDoorClip = Resources.Load<AudioClip>("Sounds/Things/DoorClose"),
            },
        },
        Children =
        {
            Shaped("Walls", Walls()), Scenery("Roof", Shapes.Wedge(Width + 0.4f, 0.6f, Depth + 0.4f).Standing()
                .Tinted(Palette.Terracotta)).At(0, Height, Depth / 2 - 0.2f),
            Leaf().At(-DoorWidth / 2, 0.02f, Wall / 2), Shelves(), Lighting(),
        },
    }.At(15.72f, 0, 6.9f, yaw: 90);

    /// <summary>
    /// The path here is the one that Build loads, and the bool has the same name in the list and in
    /// both transitions; change them together.
    /// </summary>
    [Asset("Animators/Door")]
    static AnimatorController Door() => new("Door")
    {
        bools = ["otevreno"],
        Layers =
        {
            new("Base Layer")
            {
                // Both states only hold a pose. The swing itself is the blend between them, 0.5 to
                // open and 0.6 to close.
                States = { new("Closed", Turned(0)) { loop = true }, new("Open", Turned(-100)) { loop = true } },
                Transitions = { new("Closed", "Open", "otevreno", 0.5f), new("Open", "Closed", "!otevreno", 0.6f) },
            },
        },
    };

    /// <summary>
    /// One key at time 0 is enough, as the pose does not change within the clip. The track name
    /// must match the object that Leaf returns.
    /// </summary>
    static PartClip Turned(float yaw) => new($"Door at {yaw}", 0.1f) { Tracks = { ["Leaf"] = { { 0, PartPose.Turned(0, yaw) } } } };

    static Mesh Walls()
    {
        // Beside is the wall left on either side of the door: (3.2 - 1.3) / 2 = 0.95, centred at
        // 1.125, so it runs from 0.65 to 1.6. Side puts the middle of a side wall at 1.54, which
        // keeps its outer face within the width.
        const float Beside = (Width - DoorWidth) / 2, Side = (Width - Wall) / 2;
        return Shapes.Combine(
            Box(plaster, Beside, Height, Wall, -(DoorWidth + Beside) / 2, 0, Wall / 2),
            Box(plaster, Beside, Height, Wall, (DoorWidth + Beside) / 2, 0, Wall / 2),
            Box(plaster, DoorWidth, Height - DoorHeight, Wall, 0, DoorHeight, Wall / 2),
            Box(plaster, Wall, Height, Depth, -Side, 0, Depth / 2), Box(plaster, Wall, Height, Depth, Side, 0, Depth / 2),
            Box(plaster, Width, Height, Wall, 0, 0, Depth - Wall));
    }

    /// <summary>Hangs on its left edge. With a body it would open its own door.</summary>
    static SceneObject Leaf()
    {
        // The origin is the hinge, not the middle of the door, so boards, bars and collider are
        // all shifted to positive x. Turning the object then swings it about its edge.
        const float Middle = DoorWidth / 2;
        // Five boards at steps of 0.26, each 0.015 narrower than its step to show a gap. The first
        // is centred at 0.13, half a step from the hinge.
        var boards = Box(Palette.Teal, DoorWidth / 5 - 0.015f, DoorHeight - 0.04f, 0.05f, DoorWidth / 10).Row(5, DoorWidth / 5);
        return new("Leaf")
        {
            Components =
            {
                new MeshRenderer
                {
                    mesh = Shapes.Combine(boards, Bar(0.3f), Bar(1.75f), Shapes.Sphere(0.05f, 8).Moved(DoorWidth - 0.12f, 1.05f, -0.07f)
                        .Tinted(Palette.Gold)),
                },
                new BoxCollider { center = new(Middle, DoorHeight / 2, 0), size = new(DoorWidth - 0.04f, DoorHeight - 0.04f, 0.06f) },
            },
        };

        // Thicker than the boards, 0.09 against 0.05, so that it stands out on both faces.
        static Mesh Bar(float y) => Box(Palette.Teal.Darker(0.2f), DoorWidth - 0.1f, 0.14f, 0.09f, Middle, y);
    }

    /// <summary>
    /// One plain box stands in for shelves, wheels and pots, so nobody can walk into them. It fills
    /// z 1.7 to 2.2, up to a height of 2.
    /// </summary>
    static SceneObject Shelves() => Scenery("Tools", Tools())
        .With(new BoxCollider { center = new(0, 1, Depth - 0.35f), size = new(Width - 0.3f, 2, 0.5f) });

    /// <summary>Two wheels to spare, paint, and balls.</summary>
    static Mesh Tools() => Shapes.Combine(
        Box(Palette.Wood, Width - 0.3f, 0.05f, 0.4f, 0, 1.1f, Depth - 0.35f),
        Box(Palette.Wood, Width - 0.3f, 0.05f, 0.4f, 0, 1.65f, Depth - 0.35f),
        CartModel.Wheel().Turned(yaw: 90).Moved(-0.45f, CartModel.WheelRadius, Depth - 0.3f),
        CartModel.Wheel().Turned(yaw: 90).Moved(0.4f, CartModel.WheelRadius, Depth - 0.3f),
        Post(Palette.Red, 0.12f, 0.26f, -0.6f, 1.15f, Depth - 0.35f, 10),
        Post(Palette.Yellow, 0.12f, 0.26f, -0.25f, 1.15f, Depth - 0.35f, 10),
        Post(Palette.Teal, 0.12f, 0.26f, 0.15f, 1.15f, Depth - 0.35f, 10),
        Shapes.Sphere(0.2f, 12).Moved(-0.3f, 1.9f, Depth - 0.35f).Tinted(Palette.Chalk),
        Shapes.Sphere(0.2f, 12).Moved(0.2f, 1.9f, Depth - 0.35f).Tinted(Palette.Red));

    /// <summary>Burns while the hero is there.</summary>
    static SceneObject Lighting()
    {
        // Kept in a variable because the same lamp must be both the child and the object given to
        // HideTriggers; a second call of Lamp would make another one. Around likewise gives a new
        // collider at each read, so door and light have equal triggers of their own, from z -3 to
        // 2.
        var lamp = Lamp().At(0.9f, 2.1f, 0.7f);
        return new("Lighting")
        {
            Layer = Layers.IgnoreRaycast,
            Components = { Around, new HideTriggers { objekty = [lamp], volba = [true], optimalization = true } },
            Children = { lamp },
        };
    }

    static SceneObject Lamp() => new("Lamp")
    {
        Components =
        {
            new MeshRenderer { mesh = Shapes.Sphere(0.09f, 10), material = Palette.LampLight, castsShadow = false },
            new Light { color = Palette.LampLight.color, intensity = 0.5f, range = 4 },
        },
    };
}
