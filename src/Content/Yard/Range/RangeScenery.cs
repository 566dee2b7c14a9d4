/*
 * Builds the range as one tree, in which Build sets down the pieces that the smaller methods make.
 * The shooter's place is Stand, with the weapon rack behind it at z -25.4, the counter before it
 * at -30.4 and the targets beyond, as far as -62. The people on the mat are not in that tree:
 * Partners gives out functions, and each call of one makes a new person.
 */
using Content.Things;
using Content.Vehicles.Assembly;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Yard.Range;

/// <summary>
/// The place behind the gate where weapons are tried out: targets that stand and that run, glass, a car, people who let themselves
/// be fought with, and a rack with everything.
/// </summary>
static class RangeScenery
{
    /// <summary>
    /// With its middle at z -47, the sand covers x -15 to 15 and z -70 to -24. That -47 and the end
    /// bank's -71.5 are written out, so a new Depth needs new values there.
    /// </summary>
    const float Width = 30, Depth = 46;

    /// <summary>Where one stands, before the counter.</summary>
    public static readonly Vector3 Stand = new(0, 0, -28);

    /// <summary>
    /// Row raises every second target by 0.4 of its height argument: with 1.6 the heights are 0.5,
    /// 1.14 and 0.5, and with 0 the row is level.
    /// </summary>
    public static SceneObject Build() => new("Range")
    {
        Children =
        {
            Flat("Sand", Shapes.Box(Width, 0.04f, Depth).Tinted(Palette.Sand)).At(0, 0, -47), Banks(), Counter().At(0, 0, -30.4f),
            WeaponRack.Build().At(0, 0, -25.4f, yaw: 0),
            Row(-38, 1.6f, -7, -5, -3), Row(-48, 0, -8, -5.5f, -3), Row(-62, 0, -6, -2, 2, 6),
            Runner(-53, 5), Runner(-57, 9), Vases().At(0, 0, -37), Panes().At(5, 0, -38), Car().At(10, 0.02f, -48, yaw: 70),
            Ring().At(-10.5f, 0, -27.5f),
        },
    };

    /// <summary>Who stands on the mat. Below the range's own object they would soon lose their <see cref="AttackZone"/>.</summary>
    public static Func<SceneObject>[] Partners =>
    [
        static () => Sparring("Man05", -9.4f, -27), static () => Sparring("Woman03", -11.8f, -28.6f),
        static () => Beginner.Of("Man03").At(-10.6f, 0.05f, -25.4f, yaw: 90),
    ];

    /// <summary>
    /// The banks are 3 deep, so their middles lie 1.5 outside the sand and their edges meet it.
    /// </summary>
    static SceneObject Banks() => new("Banks")
    {
        Children =
        {
            Bank(Depth).At(-Width / 2 - 1.5f, 0, -47), Bank(Depth).At(Width / 2 + 1.5f, 0, -47, yaw: 180),
            Bank(Width).At(0, 0, -71.5f, yaw: 90),
        },
    };

    static SceneObject Bank(float length) => Shaped("Bank",
        Shapes.Wedge(length, 3, 3).Standing().Turned(yaw: 90).Tinted(Palette.Grass.Darker(0.08f)));

    /// <summary>
    /// Body 0.9 and top 0.06 add up to the collider's 0.96. The orange band is slightly larger than
    /// the body, so that their faces do not share a plane and flicker.
    /// </summary>
    static SceneObject Counter() => Solid("Counter", Shapes.Combine(
        Box(Palette.DarkWood, 14, 0.9f, 0.5f), Box(Palette.Wood, 14.2f, 0.06f, 0.66f, y: 0.9f),
        Box(Palette.Orange, 14.04f, 0.12f, 0.52f, y: 0.5f)),
        new(14.2f, 0.96f, 0.66f));

    /// <summary>Targets on posts at one distance.</summary>
    static SceneObject Row(float z, float height, params float[] places) => new("Targets")
    {
        Children = { places.Select((x, number) => Target(0.36f + 0.06f * (number % 3)).At(x, 0.5f + height * (number % 2) * 0.4f, z)) },
    };

    /// <summary>
    /// Tips about its origin, 0.6 below the middle of the face. The body is kinematic, so blows do
    /// not push it and FallingTarget decides how it leans. That component looks up Health when it
    /// is created, and a million of it outlasts a great many hits.
    /// </summary>
    static SceneObject Target(float radius) => new("Target")
    {
        Tag = Tags.Breakable,
        Components =
        {
            new MeshRenderer { mesh = Face(radius) },
            new BoxCollider { center = new(0, 0.6f, 0), size = new(radius * 2, radius * 2, 0.08f) },
            new Body { isKinematic = true }, new Health { maxHealth = 1e6f },
            new FallingTarget { sound = Resources.Load<AudioClip>("Sounds/Weapons/Clang") },
        },
    };

    /// <summary>
    /// The smaller a disc, the deeper it is, from 0.03 to 0.06, so each stands 0.005 out of the one
    /// around it on both sides.
    /// </summary>
    static Mesh Face(float radius) => Shapes.Combine(
        Disc(radius, 0.03f, Palette.Chalk), Disc(radius * 0.72f, 0.04f, Palette.Red), Disc(radius * 0.44f, 0.05f, Palette.Chalk),
        Disc(radius * 0.18f, 0.06f, Palette.Red),
        Shapes.Box(0.06f, 0.7f, 0.04f).Moved(0, 0.05f, -0.03f).Tinted(Palette.DarkWood),
        Shapes.Box(0.5f, 0.05f, 0.3f).Moved(0, -0.3f, -0.03f).Tinted(Palette.DarkWood));

    /// <summary>
    /// Turned before it is moved, or the 0.6 upwards would be swung into z.
    /// </summary>
    static Mesh Disc(float radius, float depth, Color color) =>
        Shapes.Cylinder(radius, depth, 20).Turned(pitch: 90).Moved(0, 0.6f, 0).Tinted(color);

    /// <summary>Runs to and fro on a rail.</summary>
    static SceneObject Runner(float z, float speed)
    {
        // The ends are made first, because they are children of the rail and also the targets
        // given to autoTarget.
        var (left, right) = (new SceneObject("Left").At(-9, 0.6f, z), new SceneObject("Right").At(9, 0.6f, z));
        var target = Target(0.45f).With(new autoTarget { speed = speed, targets = [left.Transform, right.Transform] });
        return new("Rail")
        {
            Children = { left, right, target, Flat("Track", Shapes.Box(19, 0.06f, 0.14f).Tinted(Palette.Iron)).At(0, 0.03f, z) },
        };
    }

    static SceneObject Panes() => new("Panes")
    {
        Children = { Enumerable.Range(0, 5).Select(place => Pane().At(place * 1.3f, 0, place % 2 * 0.8f)) },
    };

    static SceneObject Pane() => new("Pane")
    {
        Children =
        {
            new SceneObject("Glass")
            {
                // Tag and FragmentablePart are on the glass alone, and the frame is a separate
                // object beside it. The size of 1 by 1.6 appears in mesh, collider and SpawnScale,
                // which have to change together.
                Tag = Tags.Breakable, Layer = Layers.Impact, Transform = { LocalPosition = new(0, 1.2f, 0) },
                Components =
                {
                    new MeshRenderer { mesh = Shapes.Box(1, 1.6f, 0.03f), material = Palette.ClearGlass, castsShadow = false },
                    new BoxCollider { size = new(1, 1.6f, 0.06f) },
                    new FragmentablePart { Template = GlassPieces.Template, SpawnScale = new(1, 1.6f, 0.1f) },
                },
            },
            Scenery("Frame", Shapes.Combine(
                Box(Palette.DarkWood, 0.08f, 2.1f, 0.08f, x: -0.54f), Box(Palette.DarkWood, 0.08f, 2.1f, 0.08f, x: 0.54f),
                Box(Palette.DarkWood, 1.16f, 0.08f, 0.08f, y: 0.34f),
                Box(Palette.DarkWood, 1.16f, 0.08f, 0.08f, y: 2.02f))),
        },
    };

    static SceneObject Vases() => new("Vases") { Children = { Vase().At(-1.2f, 0, 0), Vase().At(0.2f, 0, -0.6f), Vase().At(1.6f, 0, 0) } };

    /// <summary>Rays, blades and blasts leave half of it.</summary>
    static SceneObject Vase()
    {
        // The broken vase is not placed in the scene here, only handed over as the Prefab.
        var vase = Upright("Vase", wholeVase, 0.24f, 0.9f).With(new BreakableItemInstantiate { Prefab = BrokenVase() })
            .With(new Health { maxHealth = 1e6f });
        vase.Tag = Tags.Breakable;
        return vase;
    }

    static SceneObject BrokenVase() => new("Broken vase")
    {
        Layer = Layers.Impact,
        Components =
        {
            new MeshRenderer { mesh = brokenVase },
            new CapsuleCollider { center = new(0, 0.25f, 0), radius = 0.22f, height = 0.5f }, new Body { mass = 9, movesSmoothly = true },
            new AudioSource { clip = Resources.Load<AudioClip>("Sounds/Things/Glass"), spatialBlend = 1, minDistance = 4 },
        },
    };

    /// <summary>
    /// Static fields are set in the order they are written, so brokenVase has to come before
    /// wholeVase, which would otherwise combine a null. Using it in both makes the broken half
    /// match the lower part of the whole one. The teal band, from 0.38 to 0.43, covers the seam at
    /// 0.4.
    /// </summary>
    static readonly Mesh brokenVase = Post(Palette.Terracotta, 0.14f, 0.4f, sides: 12, top: 0.25f),
        wholeVase = Shapes.Combine(brokenVase, Post(Palette.Terracotta, 0.25f, 0.3f, 0, 0.4f, sides: 12, top: 0.1f),
            Post(Palette.Teal, 0.255f, 0.05f, 0, 0.38f, sides: 12), Post(Palette.Terracotta, 0.1f, 0.16f, 0, 0.7f, sides: 12, top: 0.16f));

    static SceneObject Car() => Resources.Load<SceneObject>("Vehicles/saloon")!.Copy();

    /// <summary>
    /// Each layer is 0.002 thicker than the one it lies in, so it shows 0.001 above it.
    /// </summary>
    static SceneObject Ring() => Flat("Mat", Shapes.Combine(
        Shapes.Box(7, 0.05f, 6).Tinted(Palette.Teal), Shapes.Box(6.4f, 0.052f, 5.4f).Tinted(Palette.Mint),
        Shapes.Cylinder(1.3f, 0.054f, 24).Tinted(Palette.Teal))).At(0, 0.02f, 0);

    static SceneObject Sparring(string person, float x, float z) => SparringPartner.Build(person).At(x, 0.05f, z, yaw: 90);
}
