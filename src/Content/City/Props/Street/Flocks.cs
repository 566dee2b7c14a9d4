/*
 * Builds a flock as one object whose Pigeons component holds the model of a single bird, loaded by
 * path. That bird gets four whole meshes, each put together here from a body, a head and either
 * legs or wings. Its renderer starts with the standing one, and its Pigeon component holds all
 * four.
 */
using Content.Things;

namespace Content.City.Props.Street;

/// <summary>The city's pigeons.</summary>
static class Flocks
{
    static readonly Color grey = Palette.Steel.Darker(0.1f);

    /// <summary>
    /// The path must stay the same as in the Template attribute of Pigeon, since the bird is loaded
    /// by it.
    /// </summary>
    public static SceneObject Pigeons() =>
        new("Pigeons") { Components = { new Pigeons { bird = Resources.Load<SceneObject>("City/Pigeon") } } };

    /// <summary>Looks along z. Four models take the place of movements: nobody comes close enough to see more.</summary>
    [Template("City/Pigeon")]
    static SceneObject Pigeon()
    {
        var standing = Shapes.Combine(Body(20), Head(0.19f, 0.12f), Legs());
        return new("Pigeon")
        {
            Components =
            {
                new MeshRenderer { mesh = standing, castsShadow = false },
                new Pigeon
                {
                    standing = standing, pecking = Shapes.Combine(Body(-25), Head(0.05f, 0.17f), Legs()),
                    wingsUp = Shapes.Combine(Body(0), Head(0.13f, 0.17f), Wing(1, 48), Wing(-1, 48)),
                    wingsDown = Shapes.Combine(Body(0), Head(0.13f, 0.17f), Wing(1, -30), Wing(-1, -30)),
                },
            },
        };
    }

    /// <param name="raised">Degrees of the breast.</param>
    static Mesh Body(float raised) => Shapes.Combine(
        Shapes.Sphere(0.08f, 8).Scaled(0.9f, 0.9f, 1.7f).Tinted(grey),
        Shapes.Block(0.09f, 0.02f, 0.14f, 0.005f).Moved(0, 0.01f, -0.17f).Tinted(grey.Darker(0.3f)),
        Shapes.Sphere(0.055f, 6).Moved(0, 0.02f, 0.1f).Tinted(Palette.Teal.Darker(0.4f))).Turned(pitch: -raised).Moved(0, 0.13f, 0);

    static Mesh Head(float y, float z) => Shapes.Combine(
        Shapes.Sphere(0.042f, 6).Tinted(Palette.Slate),
        Shapes.Cone(0.012f, 0.04f, 4).Turned(pitch: 90).Moved(0, -0.005f, 0.04f).Tinted(Palette.Gold))
        .Moved(0, y + 0.04f, z);

    static Mesh Legs() => Shapes.Combine(
        Crafting.Box(Palette.Red, 0.012f, 0.08f, 0.012f, 0.03f), Crafting.Box(Palette.Red, 0.012f, 0.08f, 0.012f, -0.03f));

    /// <summary>
    /// The roll comes before the yaw, so one angle serves both sides: the half turn takes a wing
    /// that lies at 0.02 to 0.28 along x to the other side and leaves heights alone, so a tip
    /// raised by 48 degrees is up on either side.
    /// </summary>
    static Mesh Wing(int side, float raised) => Shapes.Combine(
        Shapes.Block(0.26f, 0.012f, 0.14f, 0.004f).Moved(0.15f, 0, 0).Tinted(grey.Lighter(0.15f)),
        Shapes.Block(0.06f, 0.013f, 0.12f, 0.004f).Moved(0.27f, 0, -0.02f).Tinted(Palette.Slate))
        .Turned(roll: raised).Turned(yaw: side > 0 ? 0 : 180).Moved(0, 0.16f, 0);
}
