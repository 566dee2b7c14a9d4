/*
 * Makes the props of yards and stalls, each from a detailed mesh and a few rough measures. The
 * meshes are static fields, built once, so that things of one kind are given the same mesh. The
 * methods with a Template path hand it to Solid, Upright or Scenery and then chain how the thing
 * bursts, falls or is attended. Mesh and measures are written down separately, so a change to one
 * calls for a look at the other.
 */
using Content.City.Props.Street;
using Content.Plants;
using Content.Things;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.City.Props.Grounds;

/// <summary>What people keep behind their houses and sell in front of them.</summary>
static class YardThings
{
    /// <summary>
    /// The measures fit the stone ring, not the roof, whose ridge is at 2.05 + 0.7 = 2.75.
    /// </summary>
    [Template("City/Props/Well")]
    public static SceneObject Well() => Solid("Well", well, new(1.8f, 1, 1.8f));

    /// <summary>
    /// The measures take in the counter and leave out the awning. Half the depth is 0.65, so the
    /// vendor at z -0.95 and the customers at 1.1 and 1.2 stand clear.
    /// </summary>
    [Template("City/Props/MarketStall")]
    public static SceneObject Stall() => Solid("Market stall", flowers, new(2.6f, 1, 1.3f)).Bursting(80).Attended();

    [Template("City/Props/FruitStall")]
    public static SceneObject FruitStall() => Solid("Fruit stall", fruit, new(2.6f, 1, 1.3f)).Bursting(80).Attended();

    [Template("City/Props/Shed")]
    public static SceneObject Shed() => Solid("Shed", shed, new(3.4f, 2.6f, 2.6f));

    [Template("City/Props/WoodPile")]
    public static SceneObject WoodPile() => Solid("Wood pile", wood, new(1.8f, 0.9f, 0.8f)).Bursting(200);

    /// <summary>
    /// The height of 0.3 is the top of the soil, 0.28 + 0.02; the plants rise above it.
    /// </summary>
    [Template("City/Props/VegetableBed")]
    public static SceneObject VegetableBed() => Solid("Vegetable bed", vegetables, new(4.4f, 0.3f, 1.6f)).Soft(0.2f);

    /// <summary>For basketball; its board looks towards z.</summary>
    [Template("City/Props/Basket")]
    public static SceneObject Basket() => Upright("Basket", basket, 0.12f, 3).Falling(90);

    /// <summary>With a bench below it.</summary>
    [Template("City/Props/Pergola")]
    public static SceneObject Pergola() =>
        Scenery("Pergola", pergola).With(new BoxCollider { center = new(0, 0.26f, 1.3f), size = new(2.4f, 0.52f, 0.5f) })
            .With(PergolaPost(-1, -1)).With(PergolaPost(-1, 1)).With(PergolaPost(1, -1)).With(PergolaPost(1, 1)).Bursting(150, 4000);

    /// <summary>
    /// Both arguments are signs, 1 or -1. A collider is placed by its centre, so y is half of 2.5
    /// and the post starts at the ground. Place and size repeat those of the posts in the pergola
    /// mesh.
    /// </summary>
    static BoxCollider PergolaPost(int right, int front) =>
        new() { center = new(right * 1.8f, 1.25f, front * 1.8f), size = new(0.16f, 2.5f, 0.16f) };

    /// <summary>Somebody sells, and others choose.</summary>
    static SceneObject Attended(this SceneObject stall) =>
        stall.Visited(Seats.Vendor(0, -0.95f), Seats.Spot(-0.5f, 1.1f, 180), Seats.Spot(0.6f, 1.2f, 180));

    static readonly Mesh well = Shapes.Combine(
        Shapes.Pipe(0.95f, 0.72f, 0.85f, 10).Standing().Graded(Palette.Stone.Darker(0.15f), Palette.Stone.Lighter(0.2f)),
        Post(Palette.Sea.Darker(0.3f), 0.72f, 0.02f, 0, 0.5f, sides: 10),
        Box(Palette.DarkWood, 0.12f, 2.1f, 0.12f, -0.9f), Box(Palette.DarkWood, 0.12f, 2.1f, 0.12f, 0.9f),
        Beam(Palette.Wood, new(-0.9f, 1.7f, 0), new(0.9f, 1.7f, 0), 0.14f),
        Shapes.Extrusion([new(-0.9f, 0), new(0, 0.7f), new(0.9f, 0)], 2.3f).Turned(yaw: 90).Moved(0, 2.05f, 0)
            .Tinted(Palette.Terracotta),
        Post(Palette.Wood, 0.14f, 0.25f, 0, 1.15f, top: 0.17f), Box(Palette.Sand, 0.03f, 0.4f, 0.03f, 0, 1.35f));

    static readonly Mesh flowers = Stand(Palette.Red, Palette.Rose, Palette.Yellow, Palette.Violet);

    static readonly Mesh fruit = Stand(Palette.Green, Palette.Orange, Palette.Red, Palette.Grass);

    /// <summary>
    /// The roof starts at 2.05, just below the top of the walls at 2.1, so that no gap shows. Door
    /// and window reach past the wall's face at z -1.3, or they would be hidden.
    /// </summary>
    static readonly Mesh shed = Shapes.Combine(
        Box(Palette.DarkWood.Lighter(0.1f), 3.4f, 2.1f, 2.6f),
        Shapes.Extrusion([new(-1.6f, 0), new(0, 0.9f), new(1.6f, 0)], 3.8f).Turned(yaw: 90).Moved(0, 2.05f, 0)
            .Tinted(Palette.Slate),
        Box(Palette.Teal.Darker(0.1f), 0.95f, 1.8f, 0.05f, -0.7f, 0, -1.31f),
        Box(Palette.Haze, 0.8f, 0.7f, 0.05f, 0.75f, 0.95f, -1.31f), Box(Palette.Chalk, 0.9f, 0.08f, 0.1f, 0.75f, 0.88f, -1.32f));

    /// <summary>
    /// Each layer has one log fewer and starts about half a step of 0.31 further along, so that
    /// logs lie in the gaps below. Layers rise by 0.26, less than a log's thickness of 0.3, for the
    /// same reason.
    /// </summary>
    static readonly Mesh wood = Shapes.Combine(
        Shapes.Cylinder(0.15f, 0.8f, 6).Turned(pitch: 90).Row(6, 0.31f).Moved(-0.78f, 0.15f, 0)
            .Tinted(Palette.Bark.Lighter(0.1f)),
        Shapes.Cylinder(0.15f, 0.8f, 6).Turned(pitch: 90).Row(5, 0.31f).Moved(-0.62f, 0.41f, 0).Tinted(Palette.Wood),
        Shapes.Cylinder(0.15f, 0.8f, 6).Turned(pitch: 90).Row(4, 0.31f).Moved(-0.47f, 0.67f, 0)
            .Tinted(Palette.Bark.Lighter(0.18f)));

    static readonly Mesh vegetables = Shapes.Combine(
        Box(Palette.DarkWood, 4.4f, 0.28f, 1.6f), Box(Palette.Soil.Darker(0.2f), 4.2f, 0.02f, 1.4f, 0, 0.28f),
        Leaves.Ball(0.22f, Palette.Grass, 0, 0.4f, 0, 5).Row(7, 0.62f).Moved(-1.85f, 0, -0.35f),
        Leaves.Ball(0.2f, Palette.Leaf, 0, 0.4f, 0, 5).Row(7, 0.62f).Moved(-1.85f, 0, 0.35f),
        Shapes.Sphere(0.1f, 5).Row(6, 0.62f).Moved(-1.5f, 0.38f, -0.3f).Tinted(Palette.Red));

    /// <summary>
    /// The board's three layers are 0.05, 0.06 and 0.07 thick around the same z, so each colour
    /// stands out of the one before instead of flickering with it.
    /// </summary>
    static readonly Mesh basket = Shapes.Combine(
        Post(Palette.Slate, 0.1f, 3.3f), Beam(Palette.Slate, new(0, 3.1f, 0), new(0, 3.4f, 1), 0.1f),
        Box(Palette.Chalk, 1.7f, 1.05f, 0.05f, 0, 2.95f, 1), Box(Palette.Red, 0.6f, 0.45f, 0.06f, 0, 3.1f, 1),
        Box(Palette.Chalk, 0.5f, 0.36f, 0.07f, 0, 3.14f, 1),
        Shapes.Pipe(0.25f, 0.22f, 0.04f, 8).Moved(0, 3.05f, 1.3f).Tinted(Palette.Orange));

    /// <summary>
    /// Ring(4) repeats one post in the four corners, where PergolaPost puts the colliders. The
    /// slats lie at 2.64, on top of the beams: 2.5 + 0.14.
    /// </summary>
    static readonly Mesh pergola = Shapes.Combine(
        Box(Palette.Chalk, 0.16f, 2.5f, 0.16f, 1.8f, 0, 1.8f).Ring(4), Box(Palette.Chalk, 4.6f, 0.14f, 0.1f, 0, 2.5f, -1.8f),
        Box(Palette.Chalk, 4.6f, 0.14f, 0.1f, 0, 2.5f, 1.8f),
        Box(Palette.Chalk, 0.08f, 0.12f, 4.6f).Row(7, 0.65f).Moved(-1.95f, 2.64f, 0),
        Leaves.Ball(0.9f, Palette.Leaf, -1.2f, 2.9f, 1.2f, 6, 0.45f), Leaves.Ball(1, Palette.Lilac, 0.8f, 2.85f, -0.9f, 6, 0.45f),
        Leaves.Ball(0.7f, Palette.Lilac.Darker(0.1f), 1.7f, 2.5f, 1.5f, 6), Box(Palette.Wood, 2.4f, 0.1f, 0.5f, 0, 0.42f, 1.3f),
        Box(Palette.Chalk, 0.1f, 0.42f, 0.4f, -1, 0, 1.3f), Box(Palette.Chalk, 0.1f, 0.42f, 0.4f, 1, 0, 1.3f));

    /// <summary>
    /// At least one colour of goods is needed, as their number divides the index below.
    /// </summary>
    static Mesh Stand(Color awning, params ReadOnlySpan<Color> goods)
    {
        var builder = new MeshBuilder();
        builder.Add(Box(Palette.Wood, 2.6f, 0.85f, 1.2f)).Add(Box(Palette.DarkWood, 0.08f, 2.4f, 0.08f, -1.25f, 0, -0.6f))
            .Add(Box(Palette.DarkWood, 0.08f, 2.4f, 0.08f, 1.25f, 0, -0.6f))
            .Add(Box(Palette.DarkWood, 0.08f, 2.2f, 0.08f, -1.25f, 0, 0.6f))
            .Add(Box(Palette.DarkWood, 0.08f, 2.2f, 0.08f, 1.25f, 0, 0.6f));
        // Eight stripes of 0.36 touch and make 2.88, a little more than the counter's 2.6. Each is
        // tilted before it is moved, so that it turns about its own middle and stays at its
        // height.
        for (var stripe = 0; stripe < 8; stripe++)
            builder.Add(Box(stripe % 2 == 0 ? awning : Palette.Chalk, 0.36f, 0.05f,
                1.9f).Turned(pitch: 10).Moved(stripe * 0.36f - 1.26f, 2.35f, 0));
        // Two rows of six, sunk slightly into the counter. For i = 7 the column is 1 and the row
        // 1, so x is -0.63 and z 0.25; 1 / 2 gives colour 0, the same as its neighbour in column
        // 0.
        for (var i = 0; i < 12; i++)
            builder.Add(Shapes.Sphere(0.22f, 5).Scaled(1, 0.7f, 1).Faceted().Tinted(goods[i % 6 / 2 % goods.Length])
                .Moved(i % 6 * 0.42f - 1.05f, 0.93f, i / 6 * 0.5f - 0.25f));
        return builder.Build("Stall");
    }
}
