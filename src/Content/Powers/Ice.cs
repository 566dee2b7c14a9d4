/*
 * Supplies the colours, materials, meshes and particle bursts that the frost powers share, and two
 * templates built from them. Crystal is the basic piece: Ring sets crystals in a circle, and Field
 * lines up such circles with growing delays. Prison and Statue follow one pattern, in which parts
 * are made first, then placed in the tree and also handed to the component that runs them, with
 * the burst inactive at the start. The materials are single shared objects, so a change to one
 * shows wherever it is used.
 */
using Content.Effects;
using Engine.Particles.Emitters;
using static Content.Effects.Fleeting;

namespace Content.Powers;

/// <summary>What all powers of frost are made of.</summary>
static class Ice
{
    /// <summary>
    /// These come first because static fields are initialised in written order, and Frost further
    /// down takes its colour from Bright.
    /// </summary>
    public static readonly Color Deep = Palette.Blue.Lighter(0.1f), Bright = Palette.Haze.Lighter(0.65f);

    /// <summary>
    /// Sets no colour, as the meshes bring their own: Crystal grades each one from Deep to Bright.
    /// </summary>
    public static readonly Material Surface = new() { Name = "Ice", gloss = 0.9f };

    /// <summary>
    /// The alpha of 0.42 works together with the transparent blend, and lets whoever stands inside
    /// Prison's block be seen.
    /// </summary>
    public static readonly Material Clear = new()
    {
        Name = "Clear ice", color = Palette.Haze.Lighter(0.4f) with { A = 0.42f }, gloss = 1, blend = BlendMode.Transparent
    };

    /// <summary>Frost on the ground: six feathers around a thin sheet.</summary>
    public static readonly Material Flower = ParticleMaterials.Painted("Ice flower", static (x, y) =>
    {
        // Polar coordinates make the six-fold pattern simple. The centre needs no special case,
        // because Atan2(0, 0) is 0.
        var (distance, turn) = (MathF.Sqrt(x * x + y * y), MathF.Atan2(y, x));
        // The absolute sine of three times the angle peaks six times a turn, at 30, 90, 150
        // degrees and so on: 1 along a feather, 0 halfway between two.
        var ray = MathF.Abs(MathF.Sin(turn * 3));
        // Ragged edges come from the sine over distance, which shifts the threshold. At ray = 1
        // the argument is at least 0.2 * 5 = 1, a full feather; at ray = 0 it is at most -2.75,
        // none.
        var feather = Maths.SmoothStep((ray - 0.8f + 0.25f * MathF.Abs(MathF.Sin(distance * 16))) * 5);
        // The sheet reaches 0.92 along a feather and 0.72 between two, so the outline is a
        // six-lobed star that fades out before distance 1.
        var sheet = Maths.SmoothStep((0.72f + 0.2f * ray - distance) * 7);
        return sheet * (0.3f + 0.7f * feather * (1.1f - distance));
    }, size: 128);

    /// <summary>A prism with a point.</summary>
    public static Mesh Crystal(float radius, float height) => Shapes.Combine(
        Shapes.Cylinder(radius * 0.8f, height * 0.6f, 6, radius).Moved(0, height * 0.3f, 0),
        Shapes.Cone(radius, height * 0.4f, 6).Moved(0, height * 0.8f, 0))
        .Faceted().Graded(Deep, Bright);

    /// <summary>Crystals that lean outwards, in a ring.</summary>
    public static Mesh Ring(float radius, int count, float height, int seed)
    {
        // The same seed gives the same ring. The draws below happen in a fixed order for each
        // crystal, so inserting one changes all that follow.
        var luck = new Random(seed);
        return Shapes.Combine([.. Enumerable.Range(0, count).Select(i =>
        {
            // Thickness is taken from the drawn height, so short crystals stay slim too. Each is
            // leaned and moved out before the last turn, which makes the lean point away from the
            // centre; the -0.1 sinks the foot so that no gap shows under it.
            var tall = height * luck.Between(0.55f, 1.2f);
            return Crystal(tall * luck.Between(0.12f, 0.2f), tall).Turned(luck.Between(12, 38), luck.Between(-25, 25))
                .Moved(0, -0.1f, radius + luck.Between(-0.3f, 0.3f)).Turned(0, 360f * i / count + luck.Between(-9, 9));
        })]);
    }

    /// <summary>Ring by ring, as fast as the front of a blast.</summary>
    public static SceneObject[] Field(float radius, float height, float stay, float speed = 20)
    {
        // For radius 7 the rings stand at 1, 2.5, 4 and 5.5 with 5, 8, 11 and 15 crystals, and at
        // speed 20 the last rises after 0.275. A radius of 1 or less gives an empty array.
        var rings = new List<SceneObject>();
        // Height falls towards the edge: with radius 7 the factor is 1.06 at the first ring and
        // 0.68 at the last. Ten times the distance serves as seed, so each ring gets a different
        // one.
        for (var at = 1f; at < radius; at += 1.5f)
            rings.Add(Part("Crystals", new MeshRenderer
            {
                mesh = Ring(at, 3 + (int)(at * 2.2f), height * (1.15f - 0.6f * at / radius), (int)(at * 10)), material = Surface
            },
                new Swelling { delay = at / speed, stay = stay }));
        return [.. rings];
    }

    /// <summary>Shards, glitter and cold mist.</summary>
    public static SceneObject[] Burst(float size) =>
    [
        Part("Shards", new ParticleSystem
        {
            material = shard, loop = false, duration = 0.1f, rate = 0, bursts = [new((int)(26 * size))],
            shape = new SphereShape { radius = 0.4f * size, half = Vector3.UnitY },
            startLife = (0.8f, 1.6f), startSpeed = (4 * size, 10 * size), startSize = (0.1f, 0.34f), startTurn = (0, 360),
            spin = (-600, 600),
            startColors = [Bright, Palette.Haze, Color.White], gravity = 1, drag = 0.4f,
            colorOverLife = [Color.White, Color.White, Color.White with { A = 0 }],
        }),
        Part("Mist", new ParticleSystem
        {
            material = ParticleMaterials.Smoke, loop = false, duration = 0.2f, rate = 0, bursts = [new((int)(14 * size))],
            shape = new SphereShape { radius = 0.6f * size, half = Vector3.UnitY },
            startLife = (1, 2.2f), startSpeed = (1.5f * size, 4.5f * size), startSize = (0.9f * size, 1.8f * size), startTurn = (0, 360),
            spin = (-20, 20),
            startColors = [Bright with { A = 0.55f }, Color.White with { A = 0.4f }], drag = 2, gravity = 0.01f,
            sizeOverLife = [0.6f, 1.2f, 1.7f],
            colorOverLife = [Color.White, Color.White with { A = 0 }],
        }),
        Glitter(24 * size, size),
    ];

    /// <summary>
    /// Takes a fractional count because Burst passes 24 * size; the cast cuts it, so size 1.6 gives
    /// 38.4 and then 38 sparks.
    /// </summary>
    public static SceneObject Glitter(float count, float size) => Part("Glitter", new ParticleSystem
    {
        material = ParticleMaterials.Spark, loop = false, duration = 0.1f, rate = 0, bursts = [new((int)count)],
        shape = new SphereShape { radius = size, half = Vector3.UnitY },
        startLife = (0.6f, 2), startSpeed = (0.5f * size, 4 * size), startSize = (0.04f, 0.1f), startColors = [Color.White, Bright],
        gravity = 0.1f, drag = 1.5f,
        colorOverLife = [Color.White, Color.White, Color.White with { A = 0 }],
    });

    /// <summary>Pieces that fall down bright.</summary>
    static readonly Material shard = EffectPictures.Glowing(EffectPictures.Splinter, "Ice shard");

    /// <summary>A person stands in it for a while, and not any more afterwards.</summary>
    [Template("Effects/IceCrystal")]
    static SceneObject Prison()
    {
        // The ice itself would stay for much longer: it goes with the crystal.
        const float Seconds = 4, Longer = 100;
        // Both Swellings stay for 100, far beyond the 4 seconds of the effect, so the crystal does
        // not shrink by itself while somebody is still inside.
        var crystal = new SceneObject("Crystal")
        {
            Children =
            {
                Part("Block",
                    new MeshRenderer { mesh = Shapes.Combine(Crystal(0.62f, 2.3f), Crystal(0.3f, 1.3f).Turned(14, 40).Moved(0.5f, 0, 0.1f),
                    Crystal(0.26f, 1).Turned(18, 170).Moved(-0.42f, 0, -0.3f),
                    Crystal(0.24f, 0.8f).Turned(20, 290).Moved(-0.35f, 0, 0.42f)), material = Clear, castsShadow = false },
                    new Swelling { stay = Longer }),
                Part("Foot", new MeshRenderer { mesh = Ring(0.62f, 7, 0.55f, 5), material = Surface }, new Swelling { stay = Longer }),
            },
        };
        // The longest-lived piece of this burst is mist with 2.2 seconds, which fits into the 2.5
        // that deactivationTime adds after the ice has ended.
        var shards = new SceneObject("Burst") { Active = false, Components = { Looks.Voice("IceBreaks") }, Children = { Burst(1) } };
        // Has to be in the tree and in the effect: Part("Frost", frost) places the same object
        // that IceCrystalAbilityEffect refers to.
        var frost = new PSMeshRendererUpdater { overlay = Frost };
        return new("Ice crystal")
        {
            Components = { new GameplayEffect { deactivationTime = Seconds + 2.5f },
                new IceCrystalAbilityEffect { duration = Seconds, crystal = crystal, shards = shards, frost = frost },
                Looks.Voice("Freezing") },
            Children = { crystal, shards, Part("Frost", frost) },
        };
    }

    /// <summary>Hangs on everybody who ever froze through.</summary>
    [Template("Powers/IceStatue")]
    static SceneObject Statue()
    {
        // Unlike the bursts, this mist does not turn looping off and emits at a steady rate, so it
        // suits a state of open length.
        var cold = new SceneObject("Cold")
        {
            Active = false,
            Children =
            {
                Part("Mist", new ParticleSystem
                {
                    material = ParticleMaterials.Smoke, rate = 14, startLife = (0.6f, 1.3f), startSpeed = (0.1f, 0.4f),
                    startSize = (0.3f, 0.7f), startTurn = (0, 360), startColors = [Bright with { A = 0.4f }],
                    colorOverLife = [Color.White, Color.White with { A = 0 }],
                }),
            },
        };
        // Built anew rather than shared with Prison, since each template needs its own burst in
        // its own tree.
        var shards = new SceneObject("Burst") { Active = false, Components = { Looks.Voice("IceBreaks") }, Children = { Burst(1) } };
        // Starts dark at intensity 0, and CharacterIce holds the reference through which it can be
        // raised.
        var light = new Light { color = Bright, intensity = 0, range = 5 };
        return new("Ice statue")
        {
            Components =
            {
                new CharacterIce
                {
                    freezeFX = cold, shatterFX = shards, freezeLight = light,
                    stoneMaterial = new Material { Name = "Ice through and through", color = Bright, covers = true, gloss = 0.9f },
                },
            },
            Children = { cold, shards, Part("Light", light).At(0, 1.2f, 0) },
        };
    }

    /// <summary>
    /// Prison lays this over whoever is frozen, as the overlay of its mesh updater; the alpha of
    /// 0.85 lets a little of the person's own colours through.
    /// </summary>
    public static readonly Material Frost = new()
    {
        Name = "Frozen", color = Bright with { A = 0.85f }, covers = true, gloss = 0.8f, blend = BlendMode.Transparent
    };
}
