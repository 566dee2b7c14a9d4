/*
 * Builds the props of a scrapyard: climbable rubbish heaps, wrecked and pressed cars, tyres,
 * debris, a skip and two machines. The public methods wrap meshes that are made once, when the
 * class is first used; a kind picks a variant by remainder, so it must not be negative. Static
 * fields get their values from top to bottom, which is why rot and tyre stand above the meshes
 * that read them. A heap rests on one hill, which Hill computes from its number alone: Plain
 * colours its faces, Litter strews things over them, and the collider takes it bare.
 */
using Content.Things;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.City.Props.Grounds;

/// <summary>What the city has thrown away.</summary>
static class Scrap
{
    /// <summary>
    /// Plain draws one of these for each face of a hill. The heap meshes below are built by field
    /// initialisers, so this array must stay above them, or Plain would find null here.
    /// </summary>
    static readonly Color[] rot =
    [
        Palette.Soil.Darker(0.3f), Palette.Soil.Darker(0.15f), Palette.Soil, Palette.Stone.Darker(0.2f), Palette.Stone.Darker(0.35f),
        Palette.Bark.Lighter(0.1f),
    ];

    /// <summary>
    /// Shared by tyres, debris and skip, which have to stay below it. Its third number, 0.24, is
    /// also the step upwards from tyre to tyre in the piles, so change both together.
    /// </summary>
    static readonly Mesh tyre = Shapes.Pipe(0.42f, 0.22f, 0.24f, 9).Standing().Tinted(Palette.Rubber);

    /// <summary>
    /// Entry n of hills, heaps, plain and litter belongs to hill n + 1, so one index gives parts
    /// that fit each other. plain is earth only, heaps adds 30 larger pieces to it, and litter
    /// holds 70 smaller ones apart.
    /// </summary>
    static readonly Mesh[] hills = [Hill(1), Hill(2), Hill(3)], heaps = [Heap(1), Heap(2), Heap(3)],
    plain = [Plain(1), Plain(2), Plain(3)],
    litter = [Litter(1, 70), Litter(2, 70), Litter(3, 70)],
    wrecks = [ScrapCars.Wreck(0, Palette.Blue.Darker(0.2f)), ScrapCars.Wreck(1, Palette.Yellow), ScrapCars.Wreck(2, Palette.Teal)];

    /// <summary>About 24 metres wide and 8 high; one can climb it.</summary>
    public static SceneObject Heap(int kind, float size) => Scenery("Rubbish heap", heaps[kind % 3])
        .With(new MeshCollider { mesh = hills[kind % 3], convex = true }).Simplified(plain[kind % 3]).Detailed(litter[kind % 3])
        .Climbable().Sized(size);

    [Template("City/Props/CarWreck")]
    public static SceneObject Wreck() => CarWreck(0);

    public static SceneObject CarWreck(int kind) => Solid("Car wreck", wrecks[kind % 3], new(1.8f, 1.2f, 4)).AsGround().Falling(500, 4000);

    [Template("City/Props/PressedCars")]
    public static SceneObject Pressed() => PressedCars(0);

    /// <summary>Three to five of them, pressed flat.</summary>
    public static SceneObject PressedCars(int kind)
    {
        // There are five stacks, so kind 7 gives the third one, which has five cars.
        var stack = stacks[kind % stacks.Length];
        // The height is read from the mesh because the stacks differ: each car starts half a metre
        // above the last, so the top one of three lies at 1 metre and the top one of five at 2.
        return Solid("Pressed cars", stack, new(2, stack.Bounds.Max.Y, 4)).AsGround();
    }

    [Template("City/Props/Tyres")]
    public static SceneObject Tyres() => Solid("Tyres", tyres, new(1.8f, 1, 1.8f)).Bursting(80, 1500);

    /// <summary>Too little to stumble over.</summary>
    [Template("City/Props/Debris")]
    public static SceneObject Debris() => Debris(0);

    public static SceneObject Debris(int kind) => Scenery("Debris", debris[kind % debris.Length]);

    /// <summary>Too small to stumble over, too.</summary>
    public static SceneObject Rubble() => Scenery("Rubble", rubble);

    [Template("City/Props/Skip")]
    public static SceneObject Skip() => Solid("Skip", skip, new(5, 1.7f, 2.2f)).AsGround();

    [Template("City/Props/Bulldozer")]
    public static SceneObject Bulldozer() => Solid("Bulldozer", bulldozer, new(3, 2.9f, 5.4f)).AsGround();

    /// <summary>A crane with a magnet.</summary>
    [Template("City/Props/ScrapCrane")]
    public static SceneObject Crane() =>
        Scenery("Scrap crane", crane).With(new BoxCollider { center = new(0, 2, 0), size = new(4, 4, 5) })
            .Climbable();

    /// <summary>
    /// Each colour is one car, and their number also decides which body comes first: Stack passes
    /// floor + paints.Length as the kind, so four colours give kinds 4 to 7 and thus bodies 1, 2,
    /// 0, 1. From the lowest up the cars are turned by -6, 180, 6, 179 and 5 degrees, so every
    /// second one points backwards.
    /// </summary>
    static readonly Mesh[] stacks =
    [
        Stack(Palette.Red, Palette.Haze, Palette.Orange, Palette.Green), Stack(Palette.Blue, Palette.Chalk, Palette.Terracotta),
        Stack(Palette.Yellow, Palette.Slate, Palette.Teal, Palette.Red, Palette.Chalk), Stack(Palette.Mint, Palette.Rose, Palette.Slate),
        Stack(Palette.Chalk, Palette.Blue, Palette.Yellow, Palette.Brick),
    ];

    /// <summary>From the lowest up.</summary>
    static Mesh Stack(params Color[] paints) => Shapes.Combine([.. paints.Select((paint, floor) =>
        ScrapCars.Pressed(floor + paints.Length, paint.Darker(0.1f)).Turned(yaw: floor * 97 % 13 - 6 + floor % 2 * 180)
            .Moved(floor % 3 * 0.06f - 0.06f, floor * 0.5f, floor % 2 * 0.16f - 0.08f))]);

    /// <summary>
    /// The tallest pile has four tyres and ends at 4 × 0.24 = 0.96, just under the height of 1 that
    /// Tyres gives its collider.
    /// </summary>
    static readonly Mesh tyres = Shapes.Combine(
        tyre.Row(4, 0.04f, 0.24f, 0.02f).Moved(-0.45f, 0, 0.3f), tyre.Row(3, -0.03f, 0.24f, 0.03f).Moved(0.45f, 0, 0.25f),
        tyre.Row(2, 0.02f, 0.24f).Moved(0, 0, -0.5f), tyre.Turned(pitch: 65).Moved(0.9f, 0.2f, -0.6f));

    /// <summary>
    /// Posts that lie on their side are rolled by 90 degrees about their foot and then lifted by
    /// their own radius, 0.06 or 0.05; otherwise half of each would be in the ground.
    /// </summary>
    static readonly Mesh[] debris =
    [
        Shapes.Combine(
            Rubbish.Planks().Scaled(0.5f).Turned(yaw: 30), Rubbish.Sack(Palette.Ink.Lighter(0.12f)).Scaled(0.5f).Moved(0.7f, 0.13f, 0.5f),
            Post(Palette.Red, 0.06f, 0.16f, -0.6f, 0, 0.3f), Post(Palette.Steel, 0.06f, 0.16f).Turned(roll: 90).Moved(-0.4f, 0.06f, -0.5f),
            Box(Palette.Haze, 0.35f, 0.02f, 0.28f, 0.9f, 0, -0.2f), Box(Palette.Iron, 0.5f, 0.06f, 0.06f, 0.3f, 0, -0.6f)),
        Shapes.Combine(
            tyre.Scaled(0.7f), Box(Palette.Terracotta.Lighter(0.25f), 0.8f, 0.03f, 0.55f).Turned(yaw: 25).Moved(0.9f, 0, 0.2f),
            Post(Palette.Teal, 0.05f, 0.2f).Turned(roll: 90).Moved(0.4f, 0.05f, -0.7f),
            Box(Palette.Chalk, 0.3f, 0.02f, 0.4f, -0.7f, 0, 0.5f)),
        Shapes.Combine(
            Box(Palette.Blue.Darker(0.2f), 0.9f, 0.05f, 0.5f).Turned(yaw: -35), Post(Palette.Yellow, 0.07f, 0.15f, 0.6f, 0, 0.4f),
            Beam(Palette.Brick.Darker(0.2f), new(-1, 0.05f, -0.4f), new(0.3f, 0.05f, -0.7f), 0.09f),
            Rubbish.Sack(Palette.Chalk.Darker(0.08f)).Scaled(0.5f).Moved(-0.6f, 0.13f, 0.5f)),
    ];

    static readonly Mesh rubble = Shapes.Combine(
        Stone(0.22f, 0, 0), Stone(0.14f, 0.4f, 0.2f), Stone(0.1f, -0.3f, 0.35f), Stone(0.12f, 0.1f, -0.45f), Stone(0.08f, 0.6f, -0.3f),
        Box(Palette.Brick, 0.24f, 0.09f, 0.12f).Turned(yaw: 40).Moved(-0.5f, 0, -0.2f));

    /// <summary>
    /// Flattened to 0.8 of its radius, with its middle at 0.4 of it, a stone is about a quarter in
    /// the ground: radius 0.2 reaches from -0.08 to 0.24. x also sets the turn, 0.4 giving 80
    /// degrees, and larger stones come out darker.
    /// </summary>
    static Mesh Stone(float radius, float x, float z) => Shapes.Sphere(radius, 5).Scaled(1.2f, 0.8f, 1).Turned(yaw: x * 200).Faceted()
        .Moved(x, radius * 0.4f, z).Tinted(Palette.Stone.Darker(radius * 0.6f));

    /// <summary>
    /// The soil ends at 1.65, just above the rim at 1.62, so the skip looks full without having an
    /// inside. What lies on top is placed to suit that height and must move with it.
    /// </summary>
    static readonly Mesh skip = Shapes.Combine(
        Shapes.Extrusion([new(-2, 0.1f), new(-2.5f, 1.6f), new(2.5f, 1.6f), new(2, 0.1f)], 2.1f)
            .Graded(Palette.Orange.Darker(0.4f), Palette.Orange.Darker(0.1f)),
        Box(Palette.Orange.Darker(0.25f), 5.1f, 0.12f, 2.2f, 0, 1.5f), Box(Palette.Soil.Darker(0.2f), 4.7f, 0.05f, 1.9f, 0, 1.6f),
        Rubbish.Planks().Turned(roll: 14, yaw: 20).Moved(-0.9f, 1.85f, 0.2f), tyre.Turned(pitch: 20).Moved(0.4f, 1.65f, -0.35f),
        Rubbish.Sack(Palette.Ink.Lighter(0.12f)).Moved(1.2f, 1.85f, 0.3f),
        Rubbish.Sack(Palette.Blue.Darker(0.2f)).Scaled(0.9f).Turned(yaw: 40, roll: 30).Moved(1.8f, 1.8f, -0.3f),
        Rubbish.Sack(Palette.Ink.Lighter(0.12f)).Scaled(0.8f).Turned(roll: -40).Moved(-1.7f, 1.75f, -0.45f));

    /// <summary>
    /// Bonnet and cab both start at 1.8, where the body ends (0.7 + 1.1). The blade is a side view
    /// extruded by its width of 3.2; the yaw of 90 turns that width across the vehicle, which looks
    /// to +z.
    /// </summary>
    static readonly Mesh bulldozer = Shapes.Combine(
        Track(-1.1f), Track(1.1f), Box(Palette.Yellow, 1.7f, 1.1f, 3.2f, 0, 0.7f, 0.2f),
        Box(Palette.Yellow.Darker(0.08f), 1.3f, 0.5f, 1.5f, 0, 1.8f, 0.9f),
        Box(Palette.Haze.Darker(0.35f), 1.5f, 1, 1.3f, 0, 1.8f, -0.7f),
        Box(Palette.Yellow, 1.7f, 0.12f, 1.5f, 0, 2.8f, -0.7f), Post(Palette.Ink, 0.09f, 0.8f, 0.45f, 2.2f, 1.2f),
        Shapes.Extrusion([new(-0.25f, 0.1f), new(0.1f, 0.8f), new(-0.15f, 1.5f), new(0.05f, 1.5f), new(0.3f, 0.8f),
            new(-0.05f, 0.1f)], 3.2f)
            .Turned(yaw: 90).Moved(0, 0, 2.6f).Tinted(Palette.Steel),
        Box(Palette.Yellow.Darker(0.15f), 0.2f, 0.25f, 1.6f, -1, 0.7f, 1.8f),
        Box(Palette.Yellow.Darker(0.15f), 0.2f, 0.25f, 1.6f, 1, 0.7f, 1.8f));

    /// <summary>
    /// Jib, rope, magnet and hanging car meet at x 0.6 and about z 8.5, so they must be moved
    /// together. The rope hangs from 13.8 down to 7.4, into the magnet that spans 7 to 7.45.
    /// </summary>
    static readonly Mesh crane = Shapes.Combine(
        Track(-1.6f).Scaled(1, 1.1f, 1.3f), Track(1.6f).Scaled(1, 1.1f, 1.3f), Post(Palette.Ink, 1.2f, 1.2f),
        Box(Palette.Green.Darker(0.2f), 3.2f, 1.8f, 4.2f, 0, 1.2f, -0.6f),
        Box(Palette.Haze.Darker(0.3f), 1.2f, 1.5f, 1.4f, -1, 3, 0.7f), Box(Palette.Slate, 3.2f, 1.2f, 1, 0, 1.5f, -3),
        Beam(Palette.Green.Darker(0.1f), new(0.6f, 2.6f, 1), new(0.6f, 14, 8.5f), 0.5f),
        Beam(Palette.Ink, new(0.6f, 3, -2.4f), new(0.6f, 14, 8.4f), 0.07f),
        Box(Palette.Ink, 0.06f, 6.4f, 0.06f, 0.6f, 7.4f, 8.6f),
        Post(Palette.Red, 1, 0.45f, 0.6f, 7, 8.6f, 10),
        ScrapCars.Wreck(1, Palette.Red).Turned(pitch: 14, roll: 10).Moved(0.6f, 5.6f, 8.6f));

    /// <summary>
    /// The outline runs along x; the yaw lays it along z. The move comes last, or the turn would
    /// swing the sideways distance into z.
    /// </summary>
    static Mesh Track(float x) => Shapes.Extrusion(
        [new(-1.9f, 0.35f), new(-1.6f, 0.8f), new(1.6f, 0.8f), new(1.9f, 0.35f), new(1.5f, 0), new(-1.5f, 0)], 0.6f)
        .Turned(yaw: 90).Moved(x, 0, 0).Tinted(Palette.Rubber);

    /// <summary>
    /// The factors depend only on place and kind, so a kind gives the same points and faces each
    /// time; Litter and the collider rely on that. The tip of kind 1 is at 7.6 × (1 + 0.05 × sin 1)
    /// ≈ 7.9. Depth shrinks to between 0.74 and 0.86, and the rim at -0.1 stays under the ground,
    /// as the factor for y is at least 0.95.
    /// </summary>
    static Mesh Hill(int kind) => Shapes.Lathe([new(0, 7.6f), new(2.6f, 7), new(6, 4.6f), new(9.2f, 2.2f), new(12, -0.1f)], 11)
        .Bent(point => point * new Vector3(
            1 + 0.06f * MathF.Sin(point.Z * 0.3f + kind * 2), 1 + 0.05f * MathF.Sin(point.X * 0.3f + kind),
            0.8f + 0.06f * MathF.Cos(point.X * 0.35f + kind)))
        .Faceted();

    /// <summary>
    /// The 3 gives the large pieces another random sequence than the small ones on the same hill,
    /// and Litter takes it off again to find the hill. So kind must be 1 to 3: 0 would strew over
    /// hill 3.
    /// </summary>
    static Mesh Heap(int kind) => Shapes.Combine(Plain(kind), Litter(kind + 3, 30, 1.6f));

    /// <summary>Earth, and between it what has rotted already.</summary>
    static Mesh Plain(int kind)
    {
        var (hill, random, heap) = (Hill(kind), new Random(kind), new MeshBuilder());
        foreach (var face in hill.Indices.Chunk(3))
        {
            heap.Color = random.Pick(rot);
            heap.Triangle(hill.Positions[face[0]], hill.Positions[face[1]], hill.Positions[face[2]]);
        }
        return heap.Build("Heap");
    }

    /// <summary>Half sunk into the sides of a hill.</summary>
    /// <param name="seed">The number of the hill, or that and three for other things on it.</param>
    static Mesh Litter(int seed, int count, float size = 1)
    {
        var (hill, random, builder) = (Hill(seed > 3 ? seed - 3 : seed), new Random(seed), new MeshBuilder());
        for (; count > 0; count--)
        {
            // Times 3 turns the number of a triangle into the place of its first index. The first
            // 11 triangles, as many as the hill has sides, stay empty. Faces are equally likely
            // whatever their size.
            var face = random.Next(11, hill.Indices.Length / 3) * 3;
            var (a, b) = (random.NextSingle(), random.NextSingle());
            Vector3 Corner(int corner) => hill.Positions[hill.Indices[face + corner]];
            // The root spreads points evenly over the triangle. For a = 0.25 the point lies half
            // way from corner 0 to the opposite edge, because a quarter of the area is nearer to
            // that corner; without the root things would crowd there.
            var at = Vector3.Lerp(Corner(0), Vector3.Lerp(Corner(1), Corner(2), b), MathF.Sqrt(a));
            // Arguments are evaluated from left to right, so thing, size and three angles are
            // drawn in that order; one more draw would change everything strewn after it.
            builder.Add(
                Rubbish.Any(random).Scaled(size * random.Between(1, 1.5f))
                    .Turned(random.Next(-50, 50), random.Next(360), random.Next(-50, 50)),
                Matrix4x4.CreateTranslation(at));
        }
        return builder.Build("Litter");
    }
}
