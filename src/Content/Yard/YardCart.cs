/*
 * Assembles the cart from a body with two box colliders, four sprung wheels and two looping
 * sounds. Build creates the sounds first, because CartSound needs the very sources that are added
 * as components. Each wheel has the physics on its outer object and the visible tyre on a child,
 * and the four tyres share one mesh.
 */
using static Content.Things.Placing;

namespace Content.Yard;

/// <summary>The cart that the player drives.</summary>
static class YardCart
{
    static readonly Mesh wheelMesh = CartModel.Wheel();

    public static SceneObject Build()
    {
        var motor = Loop("Sounds/Vehicles/Engine");
        var wheels = Loop("Sounds/Vehicles/WheelRoll");
        // The lower box is the tray; the smaller one reaches from 0.45 to 1.25 and overlaps it
        // slightly, so no gap is left between them.
        return new SceneObject("Cart")
        {
            Tag = Tags.Player,
            Layer = Layers.Player,
            Components =
            {
                new MeshRenderer { mesh = CartModel.Body() },
                new BoxCollider { center = new(0, 0.26f, -0.05f), size = new(1.2f, 0.46f, 2.7f) },
                new BoxCollider { center = new(0, 0.85f, -0.4f), size = new(0.6f, 0.8f, 0.7f) },
                // A low centre of mass keeps it on its wheels.
                new Body { mass = 280, angularDrag = 1, centerOfMass = new(0, -0.15f, -0.05f), movesSmoothly = true },
                new CartDriver(),
                motor, wheels, new CartSound { motor = motor, wheels = wheels },
            },
            Children = { Wheel(-0.72f, 0.85f), Wheel(0.72f, 0.85f), Wheel(-0.72f, -0.85f), Wheel(0.72f, -0.85f) },
        }.At(0, 0.45f, -9);
    }

    static AudioSource Loop(string sound) => new()
    {
        clip = Resources.Load<AudioClip>(sound),
        loop = true,
        playOnEnable = true,
        volume = 0.5f,
        spatialBlend = 0.7f,
        minDistance = 6,
    };

    /// <summary>
    /// A child of its own, so that the tyre can move and turn without moving the wheel's mount.
    /// </summary>
    static SceneObject Tyre() => new("Tyre") { Components = { new MeshRenderer { mesh = wheelMesh }, new WheelFollower() } };

    static SceneObject Wheel(float x, float z)
    {
        // Also sets the mount, half the travel or 0.12 above the cart's origin, so another value
        // shifts the wheels as well as their play.
        const float Travel = 0.24f;
        var wheel = new Wheel
        {
            radius = CartModel.WheelRadius,
            mass = 9,
            travel = Travel,
            spring = new() { force = 9000, damper = 1100 },
        };
        return new SceneObject("Wheel") { Components = { wheel }, Children = { Tyre() } }.At(x, Travel / 2, z);
    }
}
