/*
 * Defines one learned power from end to end: its numbers, the scene it spawns, the shapes in that
 * scene and its icon. The sheet points at the template by path, so the string in templatePath and
 * the one on Build must stay equal. Build sets up two streams from the same Falling recipe, a
 * narrow volley and a wide rain around it, plus a Hits object that stays switched off until it is
 * activated. Flying needles are particles that share one painted material, while those in the
 * ground are a single mesh.
 */
using Engine.Particles.Emitters;
using static Content.Catalogues.Skills;
using static Content.Effects.Fleeting;
using static Engine.Ui.IconLayer;

namespace Content.Powers;

/// <summary>Long icicles rain down and stick in the ground.</summary>
static class IceArrows
{
    /// <summary>Metres above the volley from which the rain around it comes.</summary>
    const float Sky = 8;

    /// <summary>
    /// What stops the volley and is watched by its CollisionMonitor. The rain adds enemies with
    /// solids | 1 &lt;&lt; Layers.Enemy; the shift binds tighter than the or, so Layers.Enemy has
    /// to be a layer number and not a mask.
    /// </summary>
    static readonly int solids = Layers.Mask(Layers.Default, Layers.Ground, Layers.Climbable, Layers.Impact);

    /// <summary>
    /// Nothing ties the radius of 6 to the looks: the stuck icicles spread 3.6 to each side and the
    /// splinters start within 4.2, so change those along with it.
    /// </summary>
    [Asset("PowerSheets/IceArrows")]
    static PowerSheet Sheet() => PowerSheet.Learned(220, 300504, "IceArrows",
        new()
        {
            id = "iceArrows", templatePath = "Powers/IceArrows", useTargetPosition = true, maxRange = 60, duration = 3.2f, reuseTime = 2,
            castTime = 0.45f,
            animationParameter = Gestures.Hurl, minEnergyRequired = 10, energyCost = 18, baseDamage = 150, radius = 6,
        },
        [], [Percent(AttributeType.IceArrowsDamage, 30)],
        [Percent(AttributeType.IceArrowsDamage, 60), Percent(AttributeType.IceArrowsEnergyCost, 20)]);

    /// <summary>
    /// The volley waits 0.2 s because the rain starts 8 m higher, which takes 0.22 to 0.27 s at
    /// speeds of 36 to 30. Falling sends 14 bursts 0.09 s apart, the last at delay + 1.17, just
    /// inside its duration of delay + 1.4; more bursts need a longer duration. That makes 28
    /// needles for the volley and 112 for the rain. The hit sounds are whatever lies under
    /// Sounds/Powers/IceHit, so a new clip there joins in without a change here.
    /// </summary>
    [Template("Powers/IceArrows")]
    static SceneObject Build() => new("Ice arrows")
    {
        Components =
        {
            new AudioSource { spatialBlend = 1, minDistance = 10, maxDistance = 130 },
            new AbilityIceArrows
            {
                hitInterval = new(0.05f, 0.16f), hitSounds = [.. Resources.LoadAll<AudioClip>("Sounds/Powers/IceHit")],
                ActivationSound = Resources.Load<AudioClip>("Sounds/Powers/Freezing"),
            },
        },
        Children =
        {
            Part("Volley", new CollisionMonitor { layerMask = solids }, Falling(count: 2, radius: 0.2f, delay: 0.2f, solids)),
            Part("Rain", Falling(count: 8, radius: 4, delay: 0, solids | 1 << Layers.Enemy)).At(0, Sky, 0),
            new SceneObject("Hits")
            {
                Active = false, Components =
                {
                    new ProgressiveExplosion { Force = 7, Speed = 5, VerticalOffset = 2, IsAllowedDetectFragmentablePart = true }
                },
                Children =
                {
                    Part("Stuck", new MeshRenderer { mesh = Stuck, material = Ice.Surface }, new Swelling { growth = 0.08f, stay = 2 }),
                    Part("Splinters", new ParticleSystem
                    {
                        material = ParticleMaterials.Spark, loop = false, duration = 1.3f, rate = 130,
                        shape = new ConeShape { radius = 4.2f, angle = 30, axis = Vector3.UnitY },
                        startLife = (0.3f, 0.7f), startSpeed = (2, 6), startSize = (0.05f, 0.13f), startColors = [Color.White, Ice.Bright],
                        gravity = 1,
                    }),
                },
            },
        },
    };

    /// <summary>Its middle tells where they strike; all the others, which walls and ledges may stop, are there for the eye.</summary>
    static ParticleSystem Falling(int count, float radius, float delay, int stoppedBy) => new()
    {
        material = arrow, rate = 0, loop = false, duration = 1.4f + delay,
        bursts = [.. Enumerable.Range(0, 14).Select(i => new Burst(count, Time: delay + i * 0.09f))],
        shape = new ConeShape { radius = radius, angle = 1, axis = -Vector3.UnitY }, startLife = (1.6f, 2.2f), startSpeed = (30, 36),
        startSize = (0.34f, 0.5f), streak = 0.055f, startColors = [Color.White, Ice.Bright, Palette.Haze],
        collides = true, bounce = 0, collisionMask = stoppedBy, colorOverLife = [Color.White, Color.White, Color.White with { A = 0 }],
    };

    /// <summary>A needle, its point ahead.</summary>
    static readonly Material arrow =
        ParticleMaterials.Painted("Icicle", static (x, y) => MathF.Abs(x) < 0.3f * (1 - y) * 0.5f ? 1 : 0, glow: 0.7f);

    /// <summary>
    /// Builds a new mesh on every read, so read it once per template and not per frame.
    /// </summary>
    static Mesh Stuck
    {
        get
        {
            // The fixed seed gives the same 34 icicles on each build. Every cone draws five
            // numbers in turn: length, two tilts, two offsets. Another draw in between, or another
            // order, rearranges the whole patch. The corners of the square lie 5.1 m out, still
            // within the power's radius of 6.
            var luck = new Random(4);
            return Shapes.Combine([.. Enumerable.Range(0, 34)
                .Select(_ => Shapes.Cone(0.07f, luck.Between(0.7f, 1.3f), 5).Graded(Ice.Bright, Ice.Deep)
                .Turned(luck.Between(-14, 14), 0, luck.Between(-14, 14))
                .Moved(luck.Between(-3.6f, 3.6f), 0.45f, luck.Between(-3.6f, 3.6f)))]);
        }
    }

    /// <summary>
    /// Each stroke ends at the middle of the upper edge of its triangle, so a shaft and its tip
    /// have to be moved together.
    /// </summary>
    [Asset("Icons/IceArrows")]
    static Icon Icon() => new(Stroke("M17 3 L8.5 13.5 M20.5 7.5 L12.5 17.5 M11 3 L5 10.5", 2.2f), Fill("M4.6 18 L6.4 11.6 L10.6 15 Z"),
        Fill("M9.4 22 L10.8 15.8 L15 19 Z"), Fill("M2 14.6 L3.2 8.8 L7 12 Z"));
}
