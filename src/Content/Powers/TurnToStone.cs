/*
 * Defines a power that sends a wave of stone dust out from the caster, and the statue effect for
 * those it hits. Build makes the power itself, with Breath as its visible wave. Petrifaction is a
 * separate template, made for a victim: TurnableToStone gets a crust effect, a rubble effect and
 * the two materials that go with them. Both effects start inactive and belong to the same scene
 * object as the component that refers to them. The sounds are synthesized at the end and found by
 * their paths.
 */
using Engine.Particles.Emitters;
using Engine.Sound.Synthesis;
using static Content.Catalogues.Skills;
using static Content.Effects.Fleeting;
using static Engine.Sound.Synthesis.Waves;
using static Engine.Ui.IconLayer;

namespace Content.Powers;

/// <summary>A grey breath runs over the street, and leaves statues that crack.</summary>
static class TurnToStone
{
    /// <summary>
    /// Sets both the sheet's reach and the size of the ripples, so the wave that is seen matches
    /// the area that is hit.
    /// </summary>
    const float Radius = 11;

    [Asset("PowerSheets/TurnToStone")]
    static PowerSheet Sheet() => PowerSheet.Learned(410, 300516, "TurnToStone",
        new()
        {
            id = "turnToStone", templatePath = "Powers/TurnToStone", duration = 3, reuseTime = 8, castTime = 0.6f,
            animationParameter = Gestures.Ward,
            minEnergyRequired = 35, energyCost = 45, baseDamage = 60, radius = Radius,
        },
        [], [Percent(AttributeType.MaxHealth, 5)], [Percent(AttributeType.MaxHealth, 10)]);

    /// <summary>
    /// Breath makes a new scene object at each read; the ability is given the GameplayEffect
    /// component found in it, not the object itself.
    /// </summary>
    [Template("Powers/TurnToStone")]
    static SceneObject Build() => new("Turn to stone")
    {
        Components =
        {
            new AudioSource { spatialBlend = 1, minDistance = 12, maxDistance = 150 },
            new AbilityTurnToStone
            {
                effect = Breath.Find<GameplayEffect>(), ActivationSound = Resources.Load<AudioClip>("Sounds/Powers/Petrify")
            },
        },
    };

    /// <summary>
    /// The first ripple runs to the full 11 m, and the second follows 0.1 s later to 11 * 0.8 = 8.8
    /// m, which gives the front some depth. The ash has a rate of 0, so its 70 puffs all come from
    /// the single burst, and the cone of 84 degrees throws them almost flat over the ground.
    /// </summary>
    static SceneObject Breath => Looks.Once("Grey breath", 3, "StoneWave",
        Looks.Ripple(Palette.Stone with { A = 0.95f }, Radius, 0.8f),
        Looks.Ripple(Palette.Concrete with { A = 0.8f }, Radius * 0.8f, 0.9f, delay: 0.1f),
        Part("Ash", new ParticleSystem
        {
            material = ParticleMaterials.Smoke, loop = false, duration = 0.1f, rate = 0, bursts = [new(70)],
            shape = new ConeShape { radius = 0.5f, angle = 84, axis = Vector3.UnitY }, startLife = (0.8f, 1.6f),
            startSpeed = (8, 15), startSize = (1, 2), startTurn = (0, 360), startColors =
                [Palette.Stone with { A = 0.5f }, Palette.Slate with { A = 0.4f }], drag = 1.4f,
                colorOverLife = [Color.White, Color.White with { A = 0 }],
        }).At(0, 0.3f, 0));

    /// <summary>Hangs on everybody who was ever petrified.</summary>
    [Template("Powers/Petrifaction")]
    static SceneObject Petrifaction()
    {
        // Kept in a local because it is needed twice, as freezeFX and as a child. The dust is
        // brief: 50 a second for 0.4 s gives about 20 puffs.
        var freeze = new SceneObject("Crust")
        {
            Active = false,
            Children =
            {
                Part("Dust", new ParticleSystem
                {
                    material = ParticleMaterials.Smoke, loop = false, duration = 0.4f, rate = 50, startLife = (0.5f, 1.1f),
                    startSpeed = (0.1f, 0.5f), startSize = (0.25f, 0.6f), startTurn = (0, 360),
                    startColors = [Palette.Stone with { A = 0.6f }], gravity = 0.05f,
                    colorOverLife = [Color.White, Color.White with { A = 0 }],
                }),
            },
        };
        // Holds the breaking sound together with the pieces, so switching on this one object
        // starts both. The two calls to Rocks give 70 small and 26 large pieces, 96 in all, and
        // the 22 puffs of powder come in one burst.
        var shatter = new SceneObject("Rubble")
        {
            Active = false, Components = { Looks.Voice("StoneBreaks") },
            Children =
            {
                Rocks(70, (0.12f, 0.34f)), Rocks(26, (0.3f, 0.6f)),
                Part("Powder", new ParticleSystem
                {
                    material = ParticleMaterials.Smoke, loop = false, duration = 0.1f, rate = 0, bursts = [new(22)], startLife = (0.8f, 2),
                    startSpeed = (0.6f, 2.4f), startSize = (0.5f, 1.3f), startTurn = (0, 360),
                    startColors = [Palette.Stone with { A = 0.55f }, Palette.Concrete with { A = 0.5f }], drag = 1.4f,
                    sizeOverLife = [0.6f, 1.5f], colorOverLife = [Color.White, Color.White with { A = 0 }],
                }),
            },
        };
        // Waits 2.6 s frozen, a little under the sheet's duration of 3. The transparent material
        // has an alpha of 0.01, which hides the body almost entirely, and it needs the transparent
        // blend mode for that alpha to count. The materials are made anew in each call, so one
        // victim's can change without touching another's.
        return new("Petrifaction")
        {
            Components =
            {
                new AudioSource { clip = Resources.Load<AudioClip>("Sounds/Powers/Petrify"), volume = 0.5f, spatialBlend = 1,
                    minDistance = 5, maxDistance = 60 },
                new TurnableToStone
                {
                    frozenWaitTime = 2.6f, freezeFX = freeze, shatterFX = shatter,
                    stoneMaterial = new Material { Name = "Stone", color = Palette.Stone.Lighter(0.1f), covers = true },
                    transparentMat = new Material
                    {
                        Name = "Dust", color = Color.White with { A = 0.01f }, covers = true, blend = BlendMode.Transparent
                    },
                },
            },
            Children = { freeze, shatter },
        };
    }

    /// <summary>
    /// The whole count leaves in one burst, since the rate is 0. Pieces fall and bounce off what
    /// they hit, and the three white steps before the clear one hold back the fade, so they lie on
    /// the ground for a while before they disappear.
    /// </summary>
    static SceneObject Rocks(int count, Spread size) => Part("Pieces", new ParticleSystem
    {
        material = Effects.EffectPictures.Splinter, loop = false, duration = 0.1f, rate = 0, bursts = [new(count)], startLife = (1.2f, 2),
        startSpeed = (1, 4.5f), startSize = size, startTurn = (0, 360), spin = (-400, 400),
        startColors = [Palette.Stone, Palette.Concrete, Palette.Stone.Darker(0.3f)], gravity = 1, collides = true, bounce = 0.3f,
        colorOverLife = [Color.White, Color.White, Color.White, Color.White with { A = 0 }],
    });

    /// <summary>
    /// The zigzag stroke is cut out of the shapes, so it shows as a crack. The figure ends at y 16
    /// and its base starts at 18, which leaves a gap between them.
    /// </summary>
    [Asset("Icons/TurnToStone")]
    static Icon Icon() => new(Fill("M12 2 L16 4 L16 8 L13.6 9.6 L19 12 L19 16 L5 16 L5 12 L10.4 9.6 L8 8 L8 4 Z"),
        Fill("M3 18 L21 18 L21 22 L3 22 Z"), Stroke("M13.4 2.6 L11 6.6 L13.4 9.6 L10.6 15.4", 1.3f).AsCut());

    /// <summary>
    /// Serves as the cast sound in Build and again as the clip on each victim, so a change here is
    /// heard in both places. Both layers fade out at 1.2 s, before the clip ends at 1.3.
    /// </summary>
    [Asset("Sounds/Powers/Petrify")]
    static AudioClip Petrify() =>
        Recording.Once("Petrify", 1.3f, Crackle(110).BandPass((500, 1400, 0.9f), 2.2f).Swell(0.4f, 1.2f) * 10 + Noise()
            .BandPass((260, 700, 0.8f), 1.5f).Swell(0.5f, 1.2f) * 2, loudness: 0.6f);

    /// <summary>
    /// The three layers peak one after another, at 0.15, 0.4 and 0.5 s, so the deep thump comes
    /// first and the grit last. The crackle is added outside Drive.
    /// </summary>
    [Asset("Sounds/Powers/StoneWave")]
    static AudioClip Wave() =>
        Recording.Once("StoneWave", 2,
            (Sine((70, 44, 1)).Swell(0.15f, 1.6f) * 1.5f + Noise().LowPass((300, 900, 0.7f)).Swell(0.4f, 1.8f) * 4).Drive(1.5f)
                + Crackle(60).BandPass(900, 2).Swell(0.5f, 1.9f) * 8, loudness: 0.8f);

    /// <summary>
    /// The blow dies away in about 0.2 s, while the crackle runs on to 1.5 s, so the pieces are
    /// heard falling after the break.
    /// </summary>
    [Asset("Sounds/Powers/StoneBreaks")]
    static AudioClip Breaks() =>
        Recording.Once("StoneBreaks", 1.6f,
            (Noise().BandPass((1800, 500, 0.2f), 0.8f).Decay(0.12f) * 3 + Sine((140, 60, 0.2f)).Decay(0.2f)).Drive(2) + Crackle(45)
                .BandPass((1300, 600, 1), 2).Swell(0.08f, 1.5f) * 10, loudness: 0.8f);
}
