/*
 * Models the short haircuts, each method returning one mesh in the space of the head. They combine
 * a thin cap or a layer of puffs from Locks with extra shapes, or take a finished mesh from
 * WildHair. PriceList refers to the methods and names a dye for the coloured ones, which has to
 * agree with the colours used here.
 */
using Content.People;
using static Content.Places.Salon.Customers.Locks;
using static Content.Things.Crafting;

namespace Content.Places.Salon.Customers;

/// <summary>Ends above the ears.</summary>
static class ShortHair
{
    /// <summary>
    /// Public because PriceList also uses it as the dye, so that the roots match the fruit.
    /// </summary>
    public static readonly Color berry = Color.Lerp(Palette.Red, Palette.Rose, 0.45f);

    /// <summary>
    /// The bare cap, without anything on top.
    /// </summary>
    public static Mesh Crop() => Cap(0.008f);

    /// <summary>For those who come by motorbike.</summary>
    public static Mesh Quiff() => Shapes.Combine(Cap(),
        Shapes.Capsule(0.048f, 0.18f, 10).Turned(roll: 90).Scaled(1, 1, 1.25f).Moved(0, 0.232f, 0.062f),
        Shapes.Capsule(0.042f, 0.15f, 10).Turned(roll: 90).Scaled(1, 0.9f, 1.4f).Moved(0, 0.245f, -0.012f)
            .Tinted(Color.White.Darker(0.08f)));

    /// <summary>
    /// The same green as the dye on the price list; change both together.
    /// </summary>
    public static Mesh Mohawk() => WildHair.MohawkMesh(Palette.Green);

    /// <summary>
    /// Blue here and on the price list, for the same reason.
    /// </summary>
    public static Mesh Hedgehog() => WildHair.SpikesMesh(Palette.Blue);

    /// <summary>Small and tight, as on a sheep.</summary>
    public static Mesh Lamb() => Shapes.Combine(Cap(0.006f), Puffs(90, -0.3f, 0.006f, 0.027f, Color.White));

    /// <summary>Has risen well in the oven.</summary>
    public static Mesh Muffin() => Shapes.Combine(Cap(0.006f, Color.White.Darker(0.2f)), Puffs(46, 0.42f, 0.045f, 0.05f, Color.White),
        Puffs(16, 0.75f, 0.1f, 0.05f, Color.White));

    /// <summary>
    /// The puffs take the two reds in turn. The leaf is tilted and moved forward before Ring
    /// repeats it, so the five spread from the stalk as a star.
    /// </summary>
    public static Mesh Raspberry() => Shapes.Combine(Puffs(80, -0.2f, 0.016f, 0.036f, berry, berry.Darker(0.1f)),
        Shapes.Cone(0.03f, 0.09f, 4).Turned(pitch: 100).Moved(0, 0.285f, 0.05f).Tinted(Palette.Leaf).Ring(5),
        Post(Palette.Leaf.Darker(0.2f), 0.008f, 0.05f, 0, 0.27f));

    /// <summary>With round ears.</summary>
    public static Mesh Bear() => Shapes.Combine(Puffs(70, -0.2f, 0.008f, 0.028f, Palette.Violet.Lighter(0.1f)),
        BothSides(Shapes.Combine(
            Shapes.Sphere(0.062f, 10).Scaled(1, 1, 0.7f).Faceted().Moved(0.095f, 0.255f, -0.01f).Tinted(Palette.Violet.Lighter(0.1f)),
            Shapes.Sphere(0.036f, 8).Scaled(1, 1, 0.5f).Moved(0.095f, 0.255f, 0.028f).Tinted(Palette.Rose))));
}
