/*
 * Models the Gravel King from simple shapes and registers him as a boss template. Build joins the
 * model to the animator that GravelKingMoves produces and to his voice. Model sets up the joints,
 * and the remaining methods make the meshes that hang on them. Shapes are shaped around the origin
 * first, then moved out and turned, so the order of those calls decides where a piece ends up.
 */
using Content.Things;
using static Content.Bosses.Limbs;

namespace Content.Bosses;

/// <summary>A king of broken stone who floats over the street and has no need to come near. The last one of them all.</summary>
static class GravelKing
{
    static readonly Color stone = Palette.Stone, dark = Palette.Slate, gold = Palette.Gold, glow = Palette.Violet.Lighter(0.25f);

    static readonly Material ember = new() { Name = "King's fire", color = glow, glow = 1 };

    [Template("Bosses/GravelKing")]
    static SceneObject Build() => Monsters.Build("GravelKing", Resources.Load<AnimatorController>("Animators/GravelKing")!, Model(),
        (1.7f, 7), (2.8f, 4.2f), Roars.Voice("GravelKing"));

    /// <summary>
    /// The clips in GravelKingMoves address these joints by name, so a joint renamed here must be
    /// renamed there. Head and hands hang on the body and the crown on the head, so they follow
    /// their parent's movement on top of their own.
    /// </summary>
    static SceneObject Model() => new("Model")
    {
        Children =
        {
            Joint("KingBody", new(0, 0.9f, 0), Robe(), Belt(),
                Joint("KingHead", new(0, 5.6f, 0.1f), Head(), Lights(), Joint("KingCrown", new(0, 1.5f, 0), Crown())),
                Hand("KingHandR", 1), Hand("KingHandL", -1)),
            Signs.Glow(glow, new(0, 6, 2.4f), 1.6f), Signs.Dust("Charging", 1), Signs.Dying(glow),
        },
    };

    /// <summary>Slabs that hang below each other and touch nowhere.</summary>
    static Mesh Robe() => Shapes.Combine(
        Ring(0.2f, 1.35f, 1.1f, 7), Ring(1.5f, 1.2f, 1.2f, 7), Ring(2.8f, 1.02f, 1.2f, 6),
        Rock(1.05f).Scaled(1.5f, 0.9f, 1).Moved(0, 4.5f, 0),
        Rock(0.85f).Moved(1.75f, 4.9f, 0), Rock(0.85f).Moved(-1.75f, 4.9f, 0));

    /// <summary>
    /// A slab is moved out by the radius before the yaw, which spreads the slabs in a circle. The y
    /// * 25 twists the rings against each other: 5, 37.5 and 70 degrees for the robe's three.
    /// </summary>
    static Mesh Ring(float y, float radius, float height, int slabs) => Shapes.Combine([.. Enumerable.Range(0, slabs).Select(i =>
        Shapes.Block(radius * 0.95f, height, 0.42f, 0.12f).Turned(-12).Moved(0, y, radius).Turned(yaw: i * 360f / slabs + y * 25)
            .Tinted(i % 3 == 0 ? dark : stone))]);

    /// <summary>
    /// Pushes points in or out by at most 15 percent. Dividing by the radius keeps the lumps in
    /// proportion, so a small rock is a scaled copy of a large one.
    /// </summary>
    static Mesh Rock(float radius) => Shapes.Sphere(radius, 7)
        .Bent(p => p * (1 + 0.15f * MathF.Sin(p.X * 5 / radius) * MathF.Cos(p.Y * 4 / radius))).Tinted(stone).Faceted();

    /// <summary>Stones that go round him without end.</summary>
    static SceneObject Belt()
    {
        // Nine stones at steps of 40 degrees close the circle, in three sizes from 0.28 to 0.54.
        // They circle the Z axis here; the tilt of -82 below lays the belt almost flat.
        Mesh[] stones = [.. Enumerable.Range(0, 9)
            .Select(static i => Rock(0.28f + i % 3 * 0.13f).Moved(2.9f, 0, i % 2 * 0.5f).Turned(roll: i * 40))];
        // The stones are merged for drawing but handed to Shootable separately. At 55 degrees a
        // second a round takes about 6.5 seconds.
        return new SceneObject("Belt")
        {
            Transform = { LocalPosition = new(0, 2.6f, 0), LocalEulerAngles = new(-82, 0, 8) },
            Components = { new Rotor { degreesPerSecond = 55 }, new MeshRenderer { mesh = Shapes.Combine(stones) } },
        }.Shootable(Tags.RagdollPart, stones);
    }

    static Mesh Head() => Shapes.Combine(
        Shapes.Block(1.35f, 1.5f, 1.25f, 0.25f).Moved(0, 0.5f, 0).Tinted(stone),
        Shapes.Block(1.5f, 0.3f, 0.5f, 0.1f).Moved(0, 0.95f, 0.55f).Tinted(dark),
        Beard(0), Beard(-1), Beard(1));

    /// <summary>
    /// Side 0 is the long middle strand of 1.5; -1 and 1 are 1.1 long and lean 10 degrees to
    /// opposite sides.
    /// </summary>
    static Mesh Beard(int side) =>
        Shapes.Cone(0.34f, 1.5f - MathF.Abs(side) * 0.4f, 5).Turned(180, 0, side * 10).Moved(side * 0.42f, -0.55f, 0.55f).Tinted(dark);

    /// <summary>
    /// An object of its own, because the eyes need the glowing material while the head is coloured
    /// by tints.
    /// </summary>
    static SceneObject Lights() => new("Eyes of fire")
    {
        Components = { new MeshRenderer { mesh = Shapes.Combine(Eye(-1), Eye(1)), material = ember, castsShadow = false } },
    };

    static Mesh Eye(int side) => Shapes.Block(0.36f, 0.14f, 0.1f, 0.02f).Turned(roll: side * -14).Moved(side * 0.34f, 0.68f, 0.66f);

    static Mesh Crown() => Shapes.Combine(
        Shapes.Pipe(0.85f, 0.7f, 0.32f, 14).Tinted(gold),
        Shapes.Combine([.. Enumerable.Range(0, 7)
            .Select(static i => Shapes.Cone(0.22f, 1.1f, 5).Moved(0, 0.65f, 0.76f).Turned(yaw: i * 360f / 7).Tinted(gold))]));

    /// <summary>They follow him without arms.</summary>
    static SceneObject Hand(string name, float side) => Joint(name, new(side * 2.7f, 2.9f, 0.9f), Shapes.Combine(
        Rock(0.72f), Finger(-0.45f), Finger(0), Finger(0.45f),
        Shapes.Block(0.28f, 0.8f, 0.28f, 0.08f).Turned(roll: side * -50).Moved(side * -0.8f, -0.1f, 0.2f).Tinted(dark)));

    /// <summary>
    /// The tilt comes before the move, so a finger bends about its own middle.
    /// </summary>
    static Mesh Finger(float x) => Shapes.Block(0.3f, 1, 0.32f, 0.08f).Turned(18).Moved(x, -1, 0.15f).Tinted(dark);
}
