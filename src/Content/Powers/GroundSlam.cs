/*
 * Splits a punch into the ground into two parts: the template with the ability and a dormant
 * explosion, and a separate visual effect with slabs, dust, stones and light. Build reads Look
 * once and gives the ability only the GameplayEffect found in it. Slabs feeds Look with rings
 * whose delays grow outwards, so the road seems to break from the middle. The sheet and the sounds
 * are tied in by path strings, which must match on both sides.
 */
using Engine.Particles.Emitters;
using Engine.Sound.Synthesis;
using static Content.Catalogues.Skills;
using static Content.Effects.Fleeting;
using static Engine.Sound.Synthesis.Waves;
using static Engine.Ui.IconLayer;

namespace Content.Powers;

/// <summary>The street breaks open around his fist, slab by slab.</summary>
static class GroundSlam
{
    /// <summary>
    /// Shared by the sheet, the explosion, the ripple (8 + 1 = 9) and the cone of stones (8 * 0.6 =
    /// 4.8). Slabs does not follow it: its outermost ring stands at 6.4, so a much smaller radius
    /// would leave slabs beyond the blast.
    /// </summary>
    const float Radius = 8;

    [Asset("PowerSheets/GroundSlam")]
    static PowerSheet Sheet() => PowerSheet.Learned(300, 300506, "GroundSlam",
        new()
        {
            // Its hero gets up again with it: the stones need him no longer.
            id = "groundSlam", templatePath = "Powers/GroundSlam", duration = 0.8f, reuseTime = 3.8f, castTime = 0.8f,
            animationParameter = Gestures.Slam,
            minEnergyRequired = 10, energyCost = 20, radius = Radius, isMovementBlocked = true,
        },
        [], [Percent(AttributeType.MeleeDamage, 10)], [Percent(AttributeType.MeleeDamage, 20)]);

    [Template("Powers/GroundSlam")]
    static SceneObject Build() => new("Ground slam")
    {
        Components =
        {
            new AudioSource { spatialBlend = 1, minDistance = 12, maxDistance = 160 },
            new AbilityGroundSlam
            {
                effect = Look.Find<GameplayEffect>(), ActivationSound = Resources.Load<AudioClip>("Sounds/Powers/Slam")
            },
        },
        Children =
        {
            new SceneObject("Blast")
            {
                // Unlike the mine and the bomb, the ability gets no reference to this explosion in
                // its initialiser, so the compiler will not notice if the child is renamed or
                // moved.
                Active = false,
                Components =
                {
                    new ProgressiveExplosion { Radius = Radius, Damage = 170, Force = 16, VerticalOffset = -3,
                        IsAllowedDetectFragmentablePart = true, IsAllowedDetectVegetation = true }
                },
            },
        },
    };

    /// <summary>
    /// Each read builds a whole new tree. Its parts end within the 3.4 given to Looks.Once: the
    /// last dust is born at 0.15 and lives 2 at most, and the Quake clip runs 2.6.
    /// </summary>
    static SceneObject Look => Looks.Once("Slam", 3.4f, "Quake",
    [
        .. Slabs(), Looks.Ripple(Palette.Sand with { A = 0.9f }, Radius + 1, 0.5f), Looks.Flash(Palette.Orange, 2.5f, 10, 0.4f),
        Part("Dust", new ParticleSystem
        {
            material = ParticleMaterials.Smoke, loop = false, duration = 0.3f, rate = 0, bursts = [new(30), new(20, Time: 0.15f)],
            shape = new SphereShape { radius = 1.2f, half = Vector3.UnitY },
            startLife = (0.9f, 2), startSpeed = (4, 12), startSize = (1, 2.2f), startTurn = (0, 360),
            startColors = [Palette.Sand with { A = 0.5f }, Palette.Concrete with { A = 0.5f }],
            drag = 2.8f, gravity = 0.02f, sizeOverLife = [0.6f, 1.3f, 1.8f], colorOverLife = [Color.White, Color.White with { A = 0 }],
        }),
        Part("Stones", new ParticleSystem
        {
            material = Effects.EffectPictures.Splinter, loop = false, duration = 0.3f, rate = 0, bursts = [new(36), new(26, Time: 0.2f)],
            shape = new ConeShape { radius = Radius * 0.6f, angle = 24, axis = Vector3.UnitY },
            startLife = (0.8f, 1.5f), startSpeed = (4, 11), startSize = (0.12f, 0.42f), startTurn = (0, 360), spin = (-500, 500),
            startColors = [Palette.Asphalt, Palette.Slate, Palette.Soil], gravity = 1,
        }),
    ]);

    /// <summary>Pieces of road that stand up in rings and sink back.</summary>
    static IEnumerable<SceneObject> Slabs()
    {
        // The fixed seed gives the same street each time. One source runs through all the rings,
        // so an added or reordered draw reshapes every slab after it.
        var luck = new Random(11);
        for (var ring = 0; ring < 4; ring++)
        {
            // Gives rings at 1.3, 3, 4.7 and 6.4 with 6, 10, 14 and 18 slabs: the count rises
            // because the circumference does.
            var (at, count) = (1.3f + ring * 1.7f, 6 + ring * 4);
            // The inner ring rises first but sinks last. Ring 0 starts to go at 0.06 + 0.09 + 1.3
            // = 1.45, ring 3 already at 0.29 + 0.09 + 0.7 = 1.08.
            yield return Part("Slabs", new MeshRenderer
            {
                mesh = Shapes.Combine([.. Enumerable.Range(0, count)
                    .Select(i => Shapes.Block(luck.Between(0.9f, 1.5f), 0.3f, luck.Between(0.8f, 1.3f), 0.04f)
                    .Graded(Palette.Soil.Darker(0.3f), Palette.Asphalt).Turned(-luck.Between(24, 58), luck.Between(-20, 20))
                    .Moved(0, luck.Between(0, 0.4f), at).Turned(0, 360f * i / count + luck.Between(-8, 8)))]),
            }, new Swelling { delay = at / 22, growth = 0.09f, stay = 1.3f - ring * 0.2f, going = 0.5f });
        }
    }

    [Asset("Icons/GroundSlam")]
    static Icon Icon() => new(Fill("M9 2.5 L15 2.5 L15 8 L17.5 8 L12 14 L6.5 8 L9 8 Z"),
        Stroke("M2 18 L7 16.4 L9.6 19.6 L12 16 L14.4 19.6 L17 16.4 L22 18 M5 22 L19 22", 2.2f));

    [Asset("Sounds/Powers/Slam")]
    static AudioClip Slam() => Recording.Once("Slam", 0.5f, Noise().BandPass((500, 1800, 0.2f), 1).Swell(0.12f, 0.3f) * 2, loudness: 0.5f);

    /// <summary>
    /// Drive distorts only the bracketed thump; the crackle and the low rumble are added after it
    /// and stay undistorted.
    /// </summary>
    [Asset("Sounds/Powers/Quake")]
    static AudioClip Quake() => Recording.Once("Quake", 2.6f,
        (Sine((88, 26, 0.5f)).Decay(0.9f) * 2 + Noise().LowPass((1900, 90, 0.8f)).Decay(0.7f) * 3).Drive(2.2f)
        + Crackle(50).BandPass((900, 400, 2), 2).Swell(0.15f, 2.4f) * 8 + Noise(2).LowPass(240).Swell(0.3f, 2.5f) * 2, loudness: 1);
}
