/*
 * Moves the hero in a column of violet light and ends with a small blast. The sheet sets the cast
 * and the aim, and Build pairs AbilityTeleport with two things: a look, handed over as its
 * GameplayEffect, and a Blast child that stays off until activated. The look is built by Look on
 * top of Looks.Once, which adds the timer and the sound Warp. One colour and one material run
 * through all of it.
 */
using Engine.Particles.Emitters;
using Engine.Sound.Synthesis;
using static Content.Catalogues.Skills;
using static Content.Effects.Fleeting;
using static Engine.Sound.Synthesis.Waves;
using static Engine.Ui.IconLayer;

namespace Content.Powers;

/// <summary>A column of violet light takes him up here and sets him down there.</summary>
static class Teleport
{
    /// <summary>
    /// Has to stay above column: static fields are set in the order they are written, and column
    /// takes its colour from this one. Below it, the column would get an empty colour.
    /// </summary>
    static readonly Color light = Palette.Violet.Lighter(0.35f);

    /// <summary>
    /// The upgrades give the hero faster energy regeneration, 10 and then 20 percent, and leave the
    /// jump itself as it is.
    /// </summary>
    [Asset("PowerSheets/Teleport")]
    static PowerSheet Sheet() => PowerSheet.Learned(320, 300510, "Teleport",
        new()
        {
            // Only the blast comes after the cast: then he is free.
            id = "teleport", templatePath = "Powers/Teleport", useTargetPosition = true, maxRange = 70, duration = 1, reuseTime = 1.5f,
            castTime = 0.75f,
            animationParameter = Gestures.Vanish, minEnergyRequired = 10, energyCost = 18, radius = 4, isMovementBlocked = true,
        },
        [], [Percent(AttributeType.EnergyRegeneration, 10)], [Percent(AttributeType.EnergyRegeneration, 20)]);

    /// <summary>
    /// Look builds a new object on each read, and Find takes out the GameplayEffect that Looks.Once
    /// put on it. The look is not a child of the power; the ability holds it through that component
    /// alone.
    /// </summary>
    [Template("Powers/Teleport")]
    static SceneObject Build() => new("Teleport")
    {
        Components = { new AudioSource { spatialBlend = 1, minDistance = 10, maxDistance = 120 },
            new AbilityTeleport { effect = Look.Find<GameplayEffect>() } },
        Children =
        {
            new SceneObject("Blast")
            {
                // The blast reaches 4.5 m at a speed of 60, in under a tenth of a second. Its
                // Radius is a number of its own, apart from the 4 in the sheet.
                Active = false,
                Components = { new ProgressiveExplosion { Radius = 4.5f, Speed = 60, Damage = 90, Force = 13, VerticalOffset = -2 } },
            },
        },
    };

    /// <summary>
    /// Everything must fit into the 1.4 s after which the effect is switched off: the column takes
    /// 0.12 + 0.55 + 0.35 = 1.02 s, the core 0.9, and the last ring is gone by 1.3. The cylinders
    /// are 26 m long and raised by half of that, so that they stand on the ground. The rings have
    /// no start speed; their negative gravity alone lifts them.
    /// </summary>
    static SceneObject Look => Looks.Once("Column of light", 1.4f, "Warp", Looks.Ripple(light, 5, 0.45f), Looks.Flash(light, 4, 14, 0.5f),
        Part("Column", new MeshRenderer { mesh = Shapes.Cylinder(0.75f, 26, 20).Moved(0, 13, 0), material = column, castsShadow = false },
            new Swelling { growth = 0.12f, stay = 0.55f, going = 0.35f }, new Light { color = light, intensity = 3, range = 11 }),
        Part("Core", new MeshRenderer { mesh = Shapes.Cylinder(0.3f, 26, 14).Moved(0, 13, 0), material = column, castsShadow = false },
            new Swelling { growth = 0.2f, stay = 0.45f, going = 0.25f }),
        Part("Sparks", new ParticleSystem
        {
            material = ParticleMaterials.Spark, loop = false, duration = 0.8f, rate = 130,
            shape = new ConeShape { radius = 0.8f, angle = 2, axis = Vector3.UnitY }, startLife = (0.5f, 0.9f), startSpeed = (5, 16),
            startSize = (0.06f, 0.14f), startColors = [Color.White, light, Palette.Rose], streak = 0.05f,
            colorOverLife = [Color.White, Color.White with { A = 0 }],
        }),
        Part("Rings", new ParticleSystem
        {
            material = Effects.EffectPictures.Ring, isFlat = true, loop = false, duration = 0.7f, rate = 9, shape = new PointShape(),
            startLife = 0.6f, startSpeed = 0, gravity = -0.9f, startSize = 2.6f,
            startColors = [light], sizeOverLife = [1, 0.5f], colorOverLife = [Color.White, Color.White with { A = 0 }],
        }));

    /// <summary>
    /// Shared by column and core, so a change shows in both. Additive blending makes the middle,
    /// where the two overlap, the brightest.
    /// </summary>
    static readonly Material column = new()
    {
        Name = "Light", color = light with { A = 0.45f }, glow = 1, blend = BlendMode.Additive, haze = false
    };

    [Asset("Icons/Teleport")]
    static Icon Icon() => new(Dot(12, 6, 2.4f), Fill("M9 9.5 L15 9.5 L14 16 L10 16 Z"), Stroke("M5.5 2 L5.5 16 M18.5 2 L18.5 16", 1.8f),
        Stroke("M4 19.4 C7 22.4 17 22.4 20 19.4", 2.2f));

    /// <summary>
    /// Sine and saw climb together for 0.5 s, the saw an octave lower from start to end (90 to 950
    /// under 180 to 1900). The struck chord comes in at 0.5, just as they arrive, so move it if the
    /// climb changes.
    /// </summary>
    [Asset("Sounds/Powers/Warp")]
    static AudioClip Warp() => Recording.Once("Warp", 1.3f,
        Sine((180, 1900, 0.5f)).Tremolo(24, 0.6f).Swell(0.45f, 0.7f) * 0.7f + Saw((90, 950, 0.5f)).LowPass((400, 4200, 0.5f))
            .Swell(0.45f, 0.65f) * 0.5f
        + Noise().BandPass((500, 6000, 0.5f), 1).Swell(0.5f, 0.8f) + Struck(0.6f, 1320, 1980, 2640).At(0.5f) * 0.5f, loudness: 0.65f);
}
