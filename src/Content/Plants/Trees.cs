/*
 * Offers a template for each tree and grows it from meshes that are built once and shared. Most
 * are TreeKind records, whose Grow joins the near, distant and detailed looks; the cypress and the
 * palms bring their own meshes. Both ways end in Perishing.Tree, which adds the collider, the fire
 * and the fall. For trees with branches it keeps the leafless mesh under the trunk as key, so
 * trunks belong in fields and not in the template methods.
 */
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Plants;

/// <summary>The trees of streets, gardens and parks, up to eight metres high.</summary>
static class Trees
{
    [Template("Plants/Linden")]
    public static SceneObject Linden() => linden.Grow();

    [Template("Plants/PlaneTree")]
    public static SceneObject Plane() => plane.Grow();

    [Template("Plants/BlossomTree")]
    public static SceneObject Blossom() => blossom.Grow();

    [Template("Plants/Jacaranda")]
    public static SceneObject Jacaranda() => jacaranda.Grow();

    [Template("Plants/Birch")]
    public static SceneObject Birch() => birch.Grow();

    [Template("Plants/Pine")]
    public static SceneObject Pine() => pine.Grow();

    /// <summary>
    /// The bounds of the whole mesh serve as crown here, since there is no separate one. The trunk
    /// is handed over only for what a fire leaves.
    /// </summary>
    [Template("Plants/Cypress")]
    public static SceneObject Cypress() => Perishing.Tree(Scenery("Cypress", cypress), cypressTrunk, 0.5f, 6, cypress.Bounds);

    /// <summary>
    /// Without branches the burnt tree is the bare trunk mesh itself, and the crown bounds only
    /// place the trigger around the leaves.
    /// </summary>
    [Template("Plants/Palm")]
    public static SceneObject Palm() => Perishing.Tree(
        Scenery("Palm", Palms.Tall).Simplified(Palms.Distant).Detailed(Palms.MoreLeaves), Palms.TallTrunk, 0.22f, 6,
        Palms.MoreLeaves.Bounds, hasBranches: false);

    /// <summary>
    /// The crown is given by hand around the trunk's top at (0.2, 2.6, 0), because the bounds of
    /// the combined mesh would take in the trunk as well.
    /// </summary>
    [Template("Plants/YoungPalm")]
    public static SceneObject YoungPalm() =>
        Perishing.Tree(Scenery("Young palm", Palms.Young), Palms.YoungTrunk, 0.2f, 2.5f, Bounds.Around(new(0.2f, 2.6f, 0), new(2)),
            hasBranches: false, mass: 80);

    /// <summary>
    /// The first ball is the crown: its bounds place the leaf trigger and the burnt branches, and
    /// the distant look is made from it alone. The balls after it are details, which that look
    /// leaves out.
    /// </summary>
    static readonly TreeKind linden = new("Linden", 0.22f, 3, Trunk(Palette.Bark, 0.19f, 2.9f, 0.12f),
        Leaves.Ball(1.9f, Palette.Leaf, 0, 4.2f, 0, 6, 1.1f),
        Leaves.Ball(1.1f, Palette.Leaf.Lighter(0.07f), 1, 3.7f, 0.6f, 6),
        Leaves.Ball(1.05f, Palette.Leaf.Darker(0.05f), -0.95f, 3.6f, -0.6f, 6),
        Leaves.Ball(1, Palette.Leaf.Lighter(0.04f), -0.6f, 4.9f, 0.7f, 6),
        Leaves.Ball(0.95f, Palette.Leaf.Lighter(0.1f), 0.55f, 5.1f, -0.6f, 6));

    /// <summary>
    /// Both limbs start at 2.8 m on the trunk and end inside the side balls, so their tips stay
    /// hidden. Move a ball and its limb together.
    /// </summary>
    static readonly TreeKind plane = new("Plane tree", 0.25f, 3.4f, Trunk(Palette.Sand.Darker(0.2f), 0.24f, 4, 0.15f),
        Leaves.Ball(2.05f, Palette.Grass.Darker(0.1f), 0, 5.4f, 0, 6, 0.95f),
        Beam(Palette.Sand.Darker(0.25f), new(0, 2.8f, 0), new(1.1f, 4.3f, 0.4f), 0.14f).Yielding(),
        Beam(Palette.Sand.Darker(0.25f), new(0, 2.8f, 0), new(-1, 4.2f, -0.5f), 0.14f).Yielding(),
        Leaves.Ball(1.2f, Palette.Grass.Darker(0.04f), 1.35f, 4.9f, 0.6f, 6),
        Leaves.Ball(1.2f, Palette.Leaf, -1.2f, 4.8f, -0.7f, 6), Leaves.Ball(1.25f, Palette.Grass, 0.3f, 6.5f, -0.3f, 6));

    static readonly TreeKind blossom = Blooming("Blossom tree", Palette.Rose.Lighter(0.3f), Palette.Rose.Lighter(0.4f),
        Palette.Rose.Lighter(0.15f));

    static readonly TreeKind jacaranda = Blooming("Jacaranda", Palette.Lilac, Palette.Lilac.Lighter(0.12f),
        Palette.Violet.Lighter(0.35f));

    /// <summary>
    /// The last number makes the crown taller than wide: it reaches from about 4.5 - 1.3 * 1.45 =
    /// 2.6 m up to 6.4 m, before its bumps. The ink bands are details and missing from afar.
    /// </summary>
    static readonly TreeKind birch = new("Birch", 0.18f, 3.5f, Trunk(Palette.Chalk, 0.13f, 3.4f, 0.08f),
        Leaves.Ball(1.3f, Palette.Grass.Lighter(0.1f), 0, 4.5f, 0, 6, 1.45f),
        Post(Palette.Ink, 0.135f, 0.12f, 0, 0.9f, sides: 5), Post(Palette.Ink, 0.12f, 0.08f, 0, 1.7f, sides: 5),
        Post(Palette.Ink, 0.115f, 0.14f, 0, 2.3f, sides: 5),
        Leaves.Ball(0.8f, Palette.Grass.Lighter(0.16f), 0.55f, 5.2f, 0.3f, 6, 1.2f),
        Leaves.Ball(0.75f, Palette.Grass, -0.7f, 3.7f, 0.4f, 6),
        Leaves.Ball(0.7f, Palette.Grass.Lighter(0.05f), 0.5f, 3.6f, -0.6f, 6));

    /// <summary>Its crown is an umbrella, as on a warm coast.</summary>
    static readonly TreeKind pine = new("Pine", 0.25f, 4,
        Trunk(Palette.Bark, 0.22f, 6, 0.12f).Bent(point => point + new Vector3(0.5f * MathF.Sin(point.Y * 0.52f), 0, 0)).Vanishing(),
        Leaves.Ball(2.3f, Palette.Pine.Lighter(0.06f), 0, 6.3f, 0, 8, 0.42f),
        Leaves.Ball(1.3f, Palette.Pine, 1.5f, 5.7f, 0.7f, 6, 0.5f),
        Leaves.Ball(1.2f, Palette.Pine.Darker(0.05f), -1.5f, 5.8f, -0.5f, 6, 0.5f),
        Leaves.Ball(1.2f, Palette.Pine.Lighter(0.12f), 0.1f, 6.9f, -0.4f, 6, 0.5f));

    static readonly Mesh cypress = GardenPlants.CypressMesh(7.5f), cypressTrunk = Trunk(Palette.Bark, 0.12f, 5, 0.04f);

    /// <summary>
    /// Shared shape of the flowering trees, which differ only in name and colours. As with the
    /// plane tree, each limb ends inside one of the two side balls.
    /// </summary>
    static TreeKind Blooming(string name, Color crown, Color light, Color deep) => new(name, 0.2f, 2.6f,
        Trunk(Palette.DarkWood, 0.17f, 2.8f, 0.1f), Leaves.Ball(1.7f, crown, 0, 3.6f, 0, 6, 0.75f),
        Beam(Palette.DarkWood, new(0, 1.5f, 0), new(0.9f, 2.9f, 0.3f), 0.1f).Yielding(),
        Beam(Palette.DarkWood, new(0, 1.6f, 0), new(-0.8f, 2.9f, -0.4f), 0.1f).Yielding(),
        Leaves.Ball(1, deep, 1.25f, 3.2f, 0.5f, 6, 0.75f), Leaves.Ball(1, light.Darker(0.05f), -1.15f, 3.2f, -0.6f, 6, 0.75f),
        Leaves.Ball(0.95f, light, 0.1f, 4.4f, -0.2f, 6, 0.75f),
        Leaves.Ball(0.8f, deep.Lighter(0.1f), -0.4f, 3.4f, 1.15f, 6, 0.75f));
}
