/*
 * Builds three small cars that share their meshes and differ in colour, driver and place. Build
 * hands each Toy a new driver component, and Toy wires wheels, sounds, smoke and dents into the
 * Car component. The objects given to Car are the same ones that are hung into the scene, so its
 * changes show and sound there. Hull and trim are separate meshes, since the hull takes the car's
 * colour and the dents.
 */
using App.Vehicles.Toys;
using Content.Vehicles.Bodywork;
using static Content.Things.Placing;

namespace Content.Yard;

/// <summary>Cars for children. Two go where they like, and one does what the cart is told. All get dents until they give up.</summary>
static class ToyCars
{
    const float WheelRadius = 0.14f;

    /// <summary>They are pushed over the stones; their wheels only look like it.</summary>
    static readonly PhysicsMaterial gliding = new() { friction = 0.05f, frictionCombine = MaterialCombine.Lower };

    /// <summary>
    /// Left without a tint, as the colour is given to Car for each toy.
    /// </summary>
    static readonly Mesh hull = Shapes.Combine(
        Shapes.Block(0.66f, 0.26f, 1.2f, 0.08f).Moved(0, 0.27f, 0), Shapes.Block(0.5f, 0.2f, 0.5f, 0.08f).Moved(0, 0.47f, -0.12f));

    /// <summary>
    /// Holds what keeps its own colours: windows, headlights and the rear wheels. The rear wheels
    /// do not steer, so they can be baked in, while the front ones are objects.
    /// </summary>
    static readonly Mesh trim = Shapes.Combine(
        Shapes.Block(0.44f, 0.13f, 0.52f, 0.03f).Moved(0, 0.48f, -0.12f).Tinted(Palette.Haze),
        Shapes.Cylinder(0.06f, 0.04f, 10).Turned(90).Moved(0.2f, 0.3f, 0.6f).OnBothSides().Tinted(Palette.Yellow.Lighter(0.4f)),
        Wheel().Moved(0.33f, WheelRadius, -0.36f).OnBothSides());

    public static SceneObject Build() => new("Toy cars")
    {
        Children =
        {
            Toy(Palette.Teal, new AIControl()).At(-4.5f, 0, -12), Toy(Palette.Orange, new AIControl()).At(4.5f, 0, -12, yaw: 180),
            Toy(Palette.Violet, new PlayerControl()).At(2.5f, 0, -9),
        },
    };

    static SceneObject Toy(Color color, CarControl driver)
    {
        // Car needs these transforms and sources by reference, so they are made first and then
        // used twice below.
        var (left, right) = (FrontWheel(-1), FrontWheel(1));
        var (motor, squeal) = (Sound("Engine"), Sound("Squeal"));
        // The engine runs from the start but at volume 0, so it is silent until its volume is
        // raised. The squeal does not start by itself.
        motor.playOnEnable = true;
        var smoke = new ParticleSystem
        {
            material = ParticleMaterials.Smoke, rate = 14, startLife = (0.9f, 1.6f), startSpeed = (0.4f, 0.8f), startSize = (0.2f, 0.4f),
            startTurn = (0, 360), startColors = [Palette.Slate], gravity = -0.05f, sizeOverLife = [0.5f, 2],
            colorOverLife = [Color.White, Color.White with { A = 0 }], emits = false,
        };
        var dents = new ImpactDeformable { Hardness = 0.5f, MaxVertexMov = 0.2f };
        return new("Toy car")
        {
            Layer = Layers.Impact,
            Components =
            {
                new MeshRenderer { mesh = hull },
                new BoxCollider { center = new(0, 0.28f, 0), size = new(0.7f, 0.56f, 1.24f), material = gliding },
                new Body { mass = 12, drag = 0.7f, angularDrag = 1.5f, centerOfMass = new(0, 0.1f, 0), movesSmoothly = true }, dents,
                new Car { Color = color, LTire = left.Transform, RTire = right.Transform, EngineSound = motor, DriftSound = squeal,
                    Smoke = smoke, CarHullDeformable = dents },
                driver,
            },
            Children =
            {
                left, right, new SceneObject("Trim") { Components = { new MeshRenderer { mesh = trim } } },
                new SceneObject("Motor") { Components = { motor } }, new SceneObject("Tyres") { Components = { squeal } },
                new SceneObject("Smoke") { Components = { smoke } }.At(0, 0.5f, 0.4f),
            },
        };
    }

    /// <summary>
    /// The side is -1 for left and 1 for right. At the height of its radius the wheel just touches
    /// the ground.
    /// </summary>
    static SceneObject FrontWheel(int side) =>
        new SceneObject("Wheel") { Components = { new MeshRenderer { mesh = Wheel() } } }.At(side * 0.33f, WheelRadius, 0.38f);

    /// <summary>
    /// The hub is 0.02 wider than the tyre and so shows on both faces. The roll lays the axle along
    /// x.
    /// </summary>
    static Mesh Wheel() => Shapes.Combine(Shapes.Cylinder(WheelRadius, 0.1f, 14).Tinted(Palette.Rubber),
        Shapes.Cylinder(0.07f, 0.12f, 10).Tinted(Palette.Chalk)).Turned(roll: 90);

    /// <summary>
    /// Both sounds start at volume 0; the distances keep them close to the car.
    /// </summary>
    static AudioSource Sound(string name) => new()
    {
        clip = Resources.Load<AudioClip>($"Sounds/Vehicles/{name}"), loop = true, volume = 0, spatialBlend = 1, minDistance = 1.5f,
        maxDistance = 14,
    };
}
