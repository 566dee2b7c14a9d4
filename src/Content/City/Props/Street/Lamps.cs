/*
 * Builds each lamp from a post mesh and a separate mesh for whatever shines, which Burning adds as
 * a second renderer with the material Lights.OwnLight. The two meshes meet only by their numbers,
 * so moving a lamp head means moving its light as well. Finer parts go to Detailed as a third
 * mesh. Static fields are set in the order in which they are written, and many here are made from
 * earlier ones, so a field has to stay below those it uses.
 */
using Content.Things;
using static Content.Things.Crafting;

namespace Content.City.Props.Street;

/// <summary>Street lamps; those with an arm reach over the roadway at -z.</summary>
static class Lamps
{
    [Template("City/Props/Lamp")]
    public static SceneObject Lamp() => Upright("Lamp", arm, 0.15f, 5.5f).Burning(bulb).Slender().Detailed(armFoot).Falling(90).Live();

    /// <summary>Lights both sides of the avenue.</summary>
    [Template("City/Props/DoubleLamp")]
    public static SceneObject Double() => Upright("Double lamp", twoArms, 0.18f, 6.5f).Burning(twoBulbs).Slender().Detailed(trimmings)
        .Falling(120).Live();

    /// <summary>An iron lantern for old streets and parks.</summary>
    [Template("City/Props/Lantern")]
    public static SceneObject Lantern() => Upright("Lantern", lantern, 0.15f, 4).Burning(flame).Slender().Detailed(ironwork)
        .Falling(80).Live();

    /// <summary>With a basket of flowers.</summary>
    [Template("City/Props/FlowerLantern")]
    public static SceneObject FlowerLantern() => Upright("Flower lantern", lantern, 0.15f, 4).Burning(flame).Slender()
        .Detailed(flowerIronwork).Falling(80).Live();

    /// <summary>A slim tube of light for high streets.</summary>
    [Template("City/Props/LightColumn")]
    public static SceneObject Column() => Upright("Light column", column, 0.16f, 4.6f).Burning(tube).Falling(70).Live();

    /// <summary>High above quays and runways.</summary>
    [Template("City/Props/Floodlight")]
    public static SceneObject Floodlight() => Upright("Floodlight", floodlight, FirmPost.Width / 2, 14).Burning(spots);

    /// <summary>So that it is seen by night, too.</summary>
    static SceneObject Burning(this SceneObject lamp, Mesh light) =>
        lamp.With(new MeshRenderer { mesh = light.Vanishing(), material = Lights.OwnLight, isStatic = true });

    /// <summary>
    /// Stays first: the shining meshes below take their colour from it while they are set up, and
    /// would get an unset one if it came later.
    /// </summary>
    static readonly Color light = Palette.LampLight.color;

    /// <summary>
    /// The glass is 0.04 deep around z -0.17, so its back lies right on the front of the box at
    /// -0.15.
    /// </summary>
    static readonly Mesh box = Box(Palette.Ink, 0.7f, 0.5f, 0.3f), glass = Box(light, 0.6f, 0.4f, 0.04f, 0, 0.05f, -0.17f);

    /// <summary>
    /// The light fills what the posts leave open. The flame reaches from 3.62 to 4.04, where the
    /// lantern's roof begins, and the tube from 3.1 to 4.5, between column and cap. The bulbs hang
    /// right under their heads, from -0.04 to 0, and repeat the turn and move given to those.
    /// </summary>
    static readonly Mesh head = Box(Palette.Slate, 0.3f, 0.12f, 0.85f), below = Box(light, 0.22f, 0.04f, 0.7f, 0, -0.04f),
        bulb = below.Turned(pitch: 8).Moved(0, 5.98f, -1.55f),
        twoBulbs = Shapes.Combine(below.Moved(0, 7.46f, -2.3f), below.Moved(0, 7.46f, 2.3f)),
        flame = Trunk(light, 0.13f, 0.42f, 0.2f, 4).Moved(0, 3.62f, 0), tube = Trunk(light, 0.11f, 1.4f, 0.11f, 5).Moved(0, 3.1f, 0),
        spots = Shapes.Combine(Spot(-1, glass), Spot(0, glass), Spot(1, glass));

    /// <summary>
    /// The beam starts at 5.5, inside the pole that ends at 5.6, and ends at z -1.3 within the
    /// head, which reaches from about -1.13 to -1.97.
    /// </summary>
    static readonly Mesh arm = Shapes.Combine(
        Trunk(Palette.Iron, 0.08f, 5.6f, 0.055f, 4), Beam(Palette.Iron, new(0, 5.5f, 0), new(0, 6, -1.3f), 0.08f),
        head.Turned(pitch: 8).Moved(0, 5.98f, -1.55f));

    static readonly Mesh armFoot = Post(Palette.Slate, 0.12f, 0.7f);

    static readonly Mesh twoArms = Shapes.Combine(
        Trunk(Palette.Iron, 0.1f, 7, 0.07f, 4),
        Beam(Palette.Iron, new(0, 6.8f, 0), new(0, 7.5f, -2), 0.09f), head.Moved(0, 7.46f, -2.3f),
        Beam(Palette.Iron, new(0, 6.8f, 0), new(0, 7.5f, 2), 0.09f), head.Moved(0, 7.46f, 2.3f),
        Box(Palette.Teal, 0.6f, 1.5f, 0.03f, 0.46f, 4.25f), Box(Palette.Orange, 0.6f, 1.5f, 0.03f, -0.46f, 4.25f));

    static readonly Mesh trimmings = Shapes.Combine(Post(Palette.Slate, 0.16f, 0.8f), Trim(1), Trim(-1));

    /// <summary>
    /// The pole ends at 3.6 and the roof starts at 4.04; only the flame fills the space between.
    /// </summary>
    static readonly Mesh lantern = Shapes.Combine(
        Trunk(Palette.Ink, 0.06f, 3.6f, 0.06f, 4),
        Post(Palette.Ink, 0.27f, 0.26f, 0, 4.04f, sides: 4, top: 0));

    static readonly Mesh ironwork = Shapes.Combine(
        Post(Palette.Ink, 0.15f, 0.5f, top: 0.09f), Beam(Palette.Ink, new(-0.32f, 3.2f, 0), new(0.32f, 3.2f, 0), 0.05f),
        Post(Palette.Ink, 0.15f, 0.05f, 0, 3.58f), Post(Palette.Ink, 0.05f, 0.2f, 0, 4.24f, sides: 4, top: 0));

    static readonly Mesh flowerIronwork = Shapes.Combine(ironwork, Basket(0.34f), Basket(-0.34f));

    static readonly Mesh column = Shapes.Combine(
        Trunk(Palette.Slate, 0.13f, 3.1f, 0.13f, 5),
        Post(Palette.Slate, 0.15f, 0.1f, 0, 4.5f, sides: 5));

    static readonly Mesh floodlight = Shapes.Combine(
        Post(Palette.Steel, 0.24f, 14, top: 0.14f), FirmPost.Look(), Box(Palette.Slate, 2.6f, 0.12f, 0.3f, 0, 13.9f),
        Box(Palette.Slate, 1.8f, 0.12f, 0.3f, 0, 13), Spot(-1, box), Spot(0, box), Spot(1, box));

    /// <summary>
    /// Box and glass both pass through here, so they keep the same tilt and place. The turn comes
    /// first and goes about the underside of the box. With x at -1, 0 and 1, boxes 0.7 wide stand
    /// 0.85 apart, leaving 0.15 between them.
    /// </summary>
    static Mesh Spot(float x, Mesh part) => part.Turned(pitch: 25).Moved(x * 0.85f, 14, -0.1f);

    /// <summary>
    /// The bar lies on the upper edge of a banner, at 4.25 + 1.5 = 5.75. The chalk stripe is 0.005
    /// thicker than the cloth, so it shows on both faces.
    /// </summary>
    static Mesh Trim(float side) => Shapes.Combine(
        Box(Palette.Iron, 0.75f, 0.04f, 0.04f, side * 0.42f, 5.75f), Box(Palette.Chalk, 0.6f, 0.2f, 0.035f, side * 0.46f, 4.6f));

    /// <summary>
    /// The string ends at 3.2, the height of the crossbar in the ironwork, and starts at 3.1,
    /// inside the flowers, which reach up to 3.15.
    /// </summary>
    static Mesh Basket(float x) => Shapes.Combine(
        Shapes.Sphere(0.25f, 6).Scaled(1, 0.8f, 1).Faceted().Moved(x, 2.95f, 0).Graded(Palette.Leaf, Palette.Rose),
        Post(Palette.Ink, 0.01f, 0.1f, x, 3.1f, sides: 3));
}
