/*
 * Holds three passive powers, each as a sheet with its numbers and a template with its object. A
 * sheet finds its template through templatePath, which must equal the path in the Template
 * attribute. The storm and the spikes show what they do with children of their own, while the road
 * hands its ability a trail that is built apart from it.
 */
using Engine.Particles.Emitters;
using static Content.Effects.Fleeting;

namespace Content.Powers;

/// <summary>What happens by itself: lightning when he is surrounded, ice when he is almost dead, and a white way behind him.</summary>
static class BuiltIn
{
    /// <summary>
    /// These repeat the ids in the sheets below, in the same order. Nothing here ties them
    /// together, so rename an id in both places.
    /// </summary>
    public static readonly string[] Powers = ["lightningStorm", "frozenSpikes", "frostRoad"];

    /// <summary>
    /// The radius of 5 is written again in Lightning, as the reach of the bolts and the size of the
    /// ripple. Change all three, or the look no longer fits the number.
    /// </summary>
    [Asset("PowerSheets/LightningStorm")]
    static PowerSheet LightningSheet() => new()
    {
        Order = 900,
        Power = new()
        {
            id = "lightningStorm", templatePath = "Powers/LightningStorm", useParent = true, isPassive = true, duration = 5,
            reuseTime = 150, castTime = 1.1f, animationParameter = Gestures.Storm, radius = 5,
        },
    };

    [Template("Powers/LightningStorm")]
    static SceneObject Lightning()
    {
        // Built first and kept, because the same object is both the child and the effect that the
        // ability is given.
        var effect = new SceneObject("Lightning")
        {
            Components = { Looks.Voice("StormLoop", loop: true) },
            Children =
            {
                Looks.Bolts(9, 0.09f, new() { beginRadius = 0.2f, endRadius = 5, drop = 2, jaggedness = 0.14f }).At(0, 2, 0),
                Looks.Ripple(Palette.Blue.Lighter(0.4f), 5, 0.4f),
                Part("Light", new Light { color = Palette.Violet.Lighter(0.5f), intensity = 4, range = 13 },
                    new FlickeringLight { speed = 30, depth = 1 }).At(0, 1.5f, 0),
            },
        };
        // The body is kinematic, so forces do not push the storm about, and the collider is a
        // trigger, so it notices others without blocking them.
        return new("Lightning storm")
        {
            Layer = Layers.IgnoreRaycast,
            Components =
            {
                new AudioSource { spatialBlend = 1, minDistance = 10, maxDistance = 140 }, new Storm(), new Body { isKinematic = true },
                new SphereCollider { isTrigger = true },
                new LightningStormAbility
                {
                    effect = effect, fewestPeople = 2, ActivationSound = Resources.Load<AudioClip>("Sounds/Powers/Thunder")
                },
            },
            Children = { effect },
        };
    }

    [Asset("PowerSheets/FrozenSpikes")]
    static PowerSheet SpikesSheet() => new()
    {
        Order = 910,
        Power = new() { id = "frozenSpikes", templatePath = "Powers/FrozenSpikes", isPassive = true, duration = 3, reuseTime = 25,
            baseDamage = 220, radius = 6 },
    };

    /// <summary>
    /// The spears stand in three rings of 5, 10 and 15, at 1.35, 2.7 and 4.05 m. Each one is tilted
    /// first, then moved outwards, and only then turned about the middle; in another order they
    /// would not all lean away from it. A ring is a single mesh and so grows as one, 0.08 s after
    /// the ring inside it.
    /// </summary>
    [Template("Powers/FrozenSpikes")]
    static SceneObject Spikes() => new("Frozen spikes")
    {
        Components =
        {
            Looks.Voice("FrostBlast"), new ProgressiveExplosion { Force = 13, Speed = 16, IsAllowedDetectFragmentablePart = true },
            new AbilityFrozenSpikes(),
        },
        Children = { Spears().Concat(Ice.Burst(1.4f)).Concat([Looks.Flash(Ice.Bright, 3, 14, 0.6f)]).ToArray() },
    };

    /// <summary>Long and thin, all pointing away from him like the quills of a hedgehog.</summary>
    static IEnumerable<SceneObject> Spears() => Enumerable.Range(1, 3).Select(ring => Part("Spears", new MeshRenderer
    {
        material = Ice.Surface,
        mesh = Shapes.Combine([.. Enumerable.Range(0, ring * 5)
            .Select(i => Shapes.Cone(0.15f, 3.4f - ring * 0.5f, 5).Faceted().Graded(Ice.Deep, Color.White).Moved(0, 1.4f - ring * 0.25f, 0)
            .Turned(58 - ring * 4).Moved(0, -0.1f, ring * 1.35f).Turned(0, i * 360f / (ring * 5) + ring * 17))]),
    }, new Swelling { delay = ring * 0.08f, growth = 0.07f, stay = 1.6f, going = 0.5f }));

    /// <summary>
    /// No duration is set, unlike in the other two sheets; only the short reuse time of half a
    /// second is given.
    /// </summary>
    [Asset("PowerSheets/FrostRoad")]
    static PowerSheet RoadSheet() => new()
    {
        Order = 920, Power = new() { id = "frostRoad", templatePath = "Powers/FrostRoad", isPassive = true, reuseTime = 0.5f },
    };

    /// <summary>Only behind a sprint.</summary>
    [Template("Powers/FrostRoad")]
    static SceneObject Road() => new("Frost road")
    {
        Components = { new AbilityFrostRoad { minSpeed = 1.6f, verticalOffset = 0.06f, trail = Trail.Find<GameplayEffect>() } }
    };

    /// <summary>
    /// A property and not a field: each read builds a new trail. Road reads it once and passes on
    /// only the GameplayEffect, which therefore has to sit on the same object as the particles.
    /// Both systems have a rate of 0 and count by the metre, so standing still adds nothing, while
    /// ten metres leave about 24 flowers and 30 sparks. The flowers come some 0.4 m apart and grow
    /// to at least 0.7, so they close up to a road.
    /// </summary>
    static SceneObject Trail => new("Ice trail")
    {
        Components =
        {
            new GameplayEffect(),
            // Each stays where it has grown, and melts.
            new ParticleSystem
            {
                material = Ice.Flower, isFlat = true, rate = 0, ratePerMetre = 2.4f, castsShadow = false,
                shape = new SphereShape { radius = 0.28f, half = Vector3.UnitY },
                startLife = (1.8f, 2.8f), startSpeed = 0, startSize = (0.7f, 1.3f), startTurn = (0, 360),
                startColors = [Color.White, Ice.Bright], sizeOverLife = [0.3f, 0.95f, 1, 1],
                colorOverLife = [Color.White, Color.White with { A = 0.9f }, Color.White with { A = 0 }],
            },
            new ParticleSystem
            {
                material = ParticleMaterials.Spark, rate = 0, ratePerMetre = 3,
                shape = new SphereShape { radius = 0.3f, half = Vector3.UnitY }, startLife = (0.5f, 1.3f), startSpeed = (0.2f, 0.9f),
                startSize = (0.03f, 0.07f),
                startColors = [Color.White, Ice.Bright], gravity = 0.1f, colorOverLife = [Color.White, Color.White with { A = 0 }],
            },
        },
    };
}
