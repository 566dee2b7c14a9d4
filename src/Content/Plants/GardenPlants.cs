/*
 * Makes the cypress, lemon tree, flower pot and hedge, each as a scene object over a mesh. The
 * lemon tree looks the same everywhere, so its mesh is made once and shared; the others depend on
 * a height, length or colour and are built at each call. Pot and Crown are used by both the tree
 * and the flower pot.
 */
using static Content.Things.Placing;

namespace Content.Plants;

/// <summary>What is planted around houses, in pots and along walls.</summary>
static class GardenPlants
{
    public static SceneObject Cypress(float height) => Scenery("Cypress", CypressMesh(height));

    /// <summary>
    /// The solid box reaches 0.45 from the trunk but the leaves up to 0.87, so one can get under
    /// their edge.
    /// </summary>
    public static SceneObject LemonTree() => Solid("Lemon tree", lemonTree, new(0.9f, 2, 0.9f));

    public static SceneObject FlowerPot(Color blossom) => Solid("Flowers", FlowerPotMesh(blossom), new(0.6f, 0.8f, 0.6f));

    public static SceneObject Hedge(float length) => Solid("Hedge", HedgeMesh(length), new(length, 1, 0.8f));

    /// <summary>
    /// The crown is drawn for a height of 1 and then scaled, while the trunk stays 0.6 long. The
    /// crown starts at 0.07 of the height, so keep that below about 8.5 for the two to meet.
    /// </summary>
    public static Mesh CypressMesh(float height) => Shapes.Combine(
        Shapes.Cylinder(0.12f, 0.6f, 7).Standing().Tinted(Palette.Bark),
        Shapes.Lathe([new(0, 1), new(0.055f, 0.86f), new(0.105f, 0.6f), new(0.125f, 0.35f), new(0.09f, 0.13f), new(0, 0.07f)], 9)
            .Scaled(height).Faceted().Graded(Palette.Pine.Darker(0.25f), Palette.Leaf.Darker(0.05f)).Yielding());

    /// <summary>
    /// The trunk starts at 0.5, just below the soil at 0.52. The lemons sit near the surface of the
    /// crowns: the first is 0.59 from the middle of a crown of 0.62 and so sticks out.
    /// </summary>
    static readonly Mesh lemonTree = Shapes.Combine(
        Pot(0.55f),
        Shapes.Cylinder(0.09f, 1.5f, 7, 0.06f).Standing().Moved(0, 0.5f, 0).Tinted(Palette.Bark),
        Crown(0.62f).Moved(0, 2.25f, 0),
        Crown(0.45f).Moved(0.42f, 1.95f, 0.12f),
        Crown(0.42f).Moved(-0.38f, 1.98f, -0.2f),
        Lemon(0.5f, 2.3f, -0.3f), Lemon(-0.25f, 2.55f, -0.5f), Lemon(0.1f, 2.05f, -0.6f), Lemon(-0.6f, 2, -0.45f),
        Lemon(-0.5f, 2.2f, 0.3f), Lemon(0.7f, 1.8f, 0.35f), Lemon(0.2f, 2.3f, 0.55f), Lemon(0.65f, 1.75f, -0.2f));

    /// <summary>
    /// The blossoms come without a colour and are joined first, so that one tint serves all five.
    /// </summary>
    public static Mesh FlowerPotMesh(Color blossom) => Shapes.Combine(
        Pot(0.34f),
        Crown(0.3f).Moved(0, 0.55f, 0),
        Shapes.Combine(
            Blossom(0, 0.86f, 0), Blossom(0.22f, 0.7f, -0.16f), Blossom(-0.2f, 0.72f, -0.18f),
            Blossom(-0.14f, 0.75f, 0.2f), Blossom(0.24f, 0.66f, 0.15f)).Tinted(blossom));

    /// <summary>
    /// The leaves begin at 0.2, inside the base of 0.25, and stand back 0.1 at each end. The length
    /// must therefore be well over 0.2.
    /// </summary>
    static Mesh HedgeMesh(float length) => Shapes.Combine(
        Shapes.Block(length, 0.25f, 0.8f, 0.04f).Standing().Tinted(Palette.Stone.Lighter(0.2f)),
        Shapes.Block(length - 0.2f, 0.85f, 0.6f, 0.14f).Standing().Moved(0, 0.2f, 0)
            .Graded(Palette.Pine, Palette.Leaf.Lighter(0.08f)));

    /// <summary>
    /// Drawn for a radius of 1 and scaled, so walls and rim grow with the pot. The soil is a little
    /// wider than the pot is inside at that height, and its edge vanishes in the wall.
    /// </summary>
    static Mesh Pot(float radius) => Shapes.Combine(
        Shapes.Lathe(
            [new(0, 0.8f), new(0.8f, 0.8f), new(0.84f, 1.12f), new(1.05f, 1.12f), new(1.05f, 0.9f), new(0.92f, 0.9f),
             new(0.66f, 0), new(0, 0)], 14)
            .Scaled(radius).Graded(Palette.Terracotta.Darker(0.2f), Palette.Terracotta),
        Shapes.Cylinder(radius * 0.84f, 0.04f, 12).Moved(0, radius * 0.95f, 0).Tinted(Palette.Soil));

    /// <summary>
    /// So few sides leave flat faces; the turn keeps the pole of the ball from pointing straight
    /// up.
    /// </summary>
    static Mesh Crown(float radius) => Shapes.Sphere(radius, 8).Turned(pitch: 20, yaw: 30).Faceted()
        .Graded(Palette.Leaf.Darker(0.2f), Palette.Leaf.Lighter(0.12f));

    /// <summary>
    /// Stretched before it is moved, or its height above the ground would be stretched too.
    /// </summary>
    static Mesh Lemon(float x, float y, float z) =>
        Shapes.Sphere(0.085f, 7).Scaled(1, 1.25f, 1).Moved(x, y, z).Tinted(Palette.Yellow);

    static Mesh Blossom(float x, float y, float z) => Shapes.Sphere(0.11f, 6).Faceted().Moved(x, y, z);
}
