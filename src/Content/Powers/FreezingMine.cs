/*
 * Describes a mine through static factories that are tied together by path strings instead of
 * calls. The sheet's templatePath leads to Build, which loads the ticking clip by its asset path
 * and the ice prison by the template path declared in Ice. One explosion is wired into both the
 * ability and a dormant Blast child, so the ability can hold it before it goes off. A path changed
 * on one side only still compiles, but no longer matches.
 */
using Engine.Sound.Synthesis;
using static Content.Catalogues.Skills;
using static Content.Effects.Fleeting;
using static Engine.Sound.Synthesis.Waves;
using static Engine.Ui.IconLayer;

namespace Content.Powers;

/// <summary>A disc with six blades that ticks on the ground, and then everybody around stands in ice.</summary>
static class FreezingMine
{
    /// <summary>
    /// The radius of 7 is repeated by hand in Build, where the ripple gets 7 and Floor 6.6, so a
    /// new radius needs those changed too.
    /// </summary>
    [Asset("PowerSheets/FreezingMine")]
    static PowerSheet Sheet() => PowerSheet.Learned(200, 300500, "FreezingMine",
        new()
        {
            id = "freezingMine", templatePath = "Powers/FreezingMine", useTargetPosition = true, maxRange = 30, duration = 8, reuseTime = 4,
            castTime = 0.5f,
            animationParameter = Gestures.Hurl, minEnergyRequired = 15, energyCost = 25, radius = 7,
        },
        [], [Percent(AttributeType.FreezingMineEnergyCost, 20)], [Percent(AttributeType.FreezingMineEnergyCost, 40)]);

    /// <summary>
    /// Blast has to start inactive: its explosion goes off on activation and would not wait for the
    /// fuse.
    /// </summary>
    [Template("Powers/FreezingMine")]
    static SceneObject Build()
    {
        // It only has to reach people: the ice does the rest.
        var explosion = new ProgressiveExplosion { ExplodeOnActiation = true, Damage = 12, Force = 0, Speed = 14 };
        return new("Freezing mine")
        {
            Components =
            {
                new AudioSource { spatialBlend = 1, minDistance = 9, maxDistance = 120 },
                new AbilityFreezingMine
                {
                    fuse = 1.1f, explosion = explosion, ActivationSound = Resources.Load<AudioClip>("Sounds/Powers/Ticking"),
                    frozenEffect = Resources.Load<SceneObject>("Effects/IceCrystal")!.Find<GameplayEffect>(),
                    iceEffect = Resources.Load<SceneObject>("Effects/Freeze")!.Find<AddMaterialOnHitEffect>(),
                },
            },
            Children =
            {
                Part("Disc", new MeshRenderer { mesh = Disc, material = Ice.Surface },
                    new RotateObject { axis = Vector3.UnitY, rate = 220 }, new Light { color = Ice.Bright, intensity = 1.4f, range = 5 },
                    new FlickeringLight { speed = 16, depth = 0.8f }),
                new SceneObject("Blast")
                {
                    Active = false, Components = { explosion, Looks.Voice("FrostBlast") },
                    Children =
                    {
                        Ice.Burst(1.6f).Concat([Looks.Ripple(Ice.Bright, 7, 0.6f), Looks.Flash(Ice.Bright, 4, 18, 0.7f), Floor]).ToArray()
                    },
                },
            },
        };
    }

    /// <summary>
    /// Each blade is tilted and pushed out by 0.25 before its last turn, so that turn swings it
    /// round the centre: blade 2 lands at 120 degrees.
    /// </summary>
    static Mesh Disc =>
        Shapes.Combine([Shapes.Cylinder(0.34f, 0.12f, 6).Tinted(Palette.Slate),
            Shapes.Sphere(0.15f, 10).Moved(0, 0.1f, 0).Tinted(Ice.Bright),
        .. Enumerable.Range(0, 6).Select(blade => Ice.Crystal(0.07f, 0.6f).Turned(70).Moved(0, 0.08f, 0.25f).Turned(0, blade * 60))]);

    /// <summary>The street is white for a while.</summary>
    static SceneObject Floor => Part("Frozen ground", new MeshRenderer
    {
        mesh = Shapes.Cylinder(6.6f, 0.02f, 36).Moved(0, 0.03f, 0).Tinted(Ice.Bright), material = Ice.Clear, castsShadow = false,
    }, new Swelling { growth = 0.5f, stay = 5 });

    [Asset("Icons/FreezingMine")]
    static Icon Icon() => new(Ring(12, 12, 5, 2.2f), Dot(12, 12, 2),
        Stroke("M12 1.6 L12 6.4 M12 17.6 L12 22.4 M3 6.8 L7.2 9.2 M16.8 14.8 L21 17.2 M21 6.8 L16.8 9.2 M7.2 14.8 L3 17.2", 2.2f));

    /// <summary>
    /// Strikes start at 0, 0.35, 0.62, 0.82 and 0.97: the gaps shrink from 0.35 to 0.15 while the
    /// pitch climbs. The last one falls just before Build's fuse of 1.1, so a different fuse needs
    /// these times moved.
    /// </summary>
    [Asset("Sounds/Powers/Ticking")]
    static AudioClip Ticking() => Recording.Once("Ticking", 1.2f,
        Struck(0.08f, 1760, 3520) + Struck(0.08f, 1760, 3520).At(0.35f) + Struck(0.08f, 1976, 3951).At(0.62f) + Struck(0.08f, 2217, 4434)
            .At(0.82f) + Struck(0.08f, 2489, 4978).At(0.97f), loudness: 0.5f);
}
