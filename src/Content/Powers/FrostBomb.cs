/*
 * Sets up a bomb that is a physical body hanging above the aim, with its burst prepared but asleep
 * beside it. Build hands the ability two references, the collision monitor on the ball and the
 * explosion on the inactive Blast, which link the impact to the burst. The sheet reaches Build
 * through templatePath, and the crystals, shards and mist come from Ice.
 */
using Engine.Particles.Emitters;
using static Content.Catalogues.Skills;
using static Content.Effects.Fleeting;
using static Engine.Ui.IconLayer;

namespace Content.Powers;

/// <summary>A glacier the size of a car forms overhead and falls, and a wood of crystals stands where it burst.</summary>
static class FrostBomb
{
    /// <summary>Metres above the aim, and below the ledges of most houses and the railway.</summary>
    const float Height = 4.2f;

    /// <summary>
    /// The 260 is the one damage figure here, since the explosion in Build sets none. The radius of
    /// 9 is not shared with Build either, where the ripple has its own 10 and the crystal field its
    /// own 7.
    /// </summary>
    [Asset("PowerSheets/FrostBomb")]
    static PowerSheet Sheet() => PowerSheet.Learned(210, 300502, "FrostBomb",
        new()
        {
            id = "frostBomb", templatePath = "Powers/FrostBomb", useTargetPosition = true, maxRange = 50, duration = 6, reuseTime = 5,
            castTime = 0.7f,
            animationParameter = Gestures.Call, minEnergyRequired = 25, energyCost = 35, baseDamage = 260, radius = 9,
        },
        [], [Percent(AttributeType.FrostBombDamage, 25)],
        [Percent(AttributeType.FrostBombDamage, 50), Percent(AttributeType.FrostBombEnergyCost, 20)]);

    [Template("Powers/FrostBomb")]
    static SceneObject Build()
    {
        // The mask limits which layers the monitor heeds. Impact, the ball's own layer, is among
        // them.
        var monitor = new CollisionMonitor
        {
            layerMask = Layers.Mask(Layers.Default, Layers.Ground, Layers.Climbable, Layers.Impact, Layers.Enemy)
        };
        // Made before the tree because the ability and Blast must share this one object; a second
        // instance would leave the ability holding an explosion that stands nowhere in the scene.
        var explosion = new ProgressiveExplosion { Force = 14, IsAllowedDetectFragmentablePart = true, IsAllowedDetectVegetation = true };
        return new("Frost bomb")
        {
            Components =
            {
                new AudioSource { spatialBlend = 1, minDistance = 12, maxDistance = 160 },
                new AbilityFrostBomb
                {
                    monitor = monitor, explosion = explosion, ActivationSound = Resources.Load<AudioClip>("Sounds/Powers/Freezing")
                },
            },
            Children =
            {
                new SceneObject("Bomb")
                {
                    // Continuous detection keeps a fast fall from skipping through a thin surface
                    // between two physics steps. The collider's 0.6 is smaller than the ice, whose
                    // core is 0.75 and whose crystals reach 1.35 from the centre, so the tips sink
                    // in before the ball touches.
                    Layer = Layers.Impact, Transform = { LocalPosition = new(0, Height, 0) },
                    Components =
                    {
                        monitor, new SphereCollider { radius = 0.6f },
                        new Body { mass = 60, detection = DetectionMode.Continuous, movesSmoothly = true },
                        new MeshRenderer { mesh = Berg, material = Ice.Surface },
                        new Light { color = Ice.Bright, intensity = 1.6f, range = 12 },
                    },
                    Children =
                    {
                        Part("Cold", new ParticleSystem
                        {
                            material = ParticleMaterials.Smoke, rate = 20, ratePerMetre = 2.5f, shape = new SphereShape { radius = 0.8f },
                            startLife = (0.6f, 1.2f), startSpeed = (0.2f, 0.6f),
                            startSize = (0.7f, 1.5f), startTurn = (0, 360), startColors = [Ice.Bright with { A = 0.5f }],
                            sizeOverLife = [0.7f, 1.5f], colorOverLife = [Color.White, Color.White with { A = 0 }],
                        }),
                    },
                },
                new SceneObject("Blast")
                {
                    Active = false, Components = { explosion, Looks.Voice("FrostBlast") },
                    Children = { Ice.Field(7, 2.6f, 3.6f).Concat(Ice.Burst(2.4f))
                        .Concat([Looks.Ripple(Ice.Bright, 10, 0.7f), Looks.Flash(Ice.Bright, 5, 24, 0.8f)]).ToArray() },
                },
            },
        };
    }

    /// <summary>
    /// Fixed multiples scatter the crystals without a random source, so the berg looks the same
    /// each time. For i = 4 the tilt is 188 % 180 = 8 and the turn 548, which is 188 after a full
    /// circle.
    /// </summary>
    static Mesh Berg => Shapes.Combine([Shapes.Sphere(0.75f, 8).Faceted().Graded(Ice.Deep, Ice.Bright),
        .. Enumerable.Range(0, 14).Select(i => Ice.Crystal(0.26f, 1.35f).Turned(i * 47 % 180, i * 137))]);

    [Asset("Icons/FrostBomb")]
    static Icon Icon() => new(Dot(12, 14.5f, 6), Stroke("M9 14.5 L15 14.5 M10.5 12 L13.5 17 M13.5 12 L10.5 17", 1.4f).AsCut(),
        Stroke("M6 7.5 L4 2.6 M12 6 L12 1.6 M18 7.5 L20 2.6", 2.2f));
}
