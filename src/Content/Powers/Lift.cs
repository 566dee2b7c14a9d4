/*
 * Sets up a power that lifts what is around the hero, with its field of rings, light, gravel and
 * dust. Build creates the field once and gives that one object both to AbilityLiftObjects as its
 * effect and to the scene as a child. The field starts switched off. Three of its four particle
 * parts come from Rising, which lays a flat box on the ground and turns it so that it throws
 * upwards.
 */
using Content.Effects;
using Engine.Particles.Emitters;
using Engine.Sound.Synthesis;
using static Content.Catalogues.Skills;
using static Content.Effects.Fleeting;
using static Engine.Sound.Synthesis.Waves;
using static Engine.Ui.IconLayer;

namespace Content.Powers;

/// <summary>The ground around the hero gives up its weight: light and gravel rise from it.</summary>
static class Lift
{
    /// <summary>
    /// Shared by the rules and the looks: the sheet takes it as the power's radius, the rings grow
    /// to twice it across, and the box of Rising is 1.5 times it wide.
    /// </summary>
    const float Radius = 13;

    /// <summary>
    /// Can be ended by hand before its 8 seconds are over. Both upgrades touch the energy cost
    /// alone; reach and force stay as they are.
    /// </summary>
    [Asset("PowerSheets/Lift")]
    static PowerSheet Sheet() => PowerSheet.Learned(20, 300010, "Lift",
        new()
        {
            id = "lift", templatePath = "Powers/Lift", duration = 8, reuseTime = 4, isManualDeactivation = true, castTime = 0.8f,
            animationParameter = Gestures.Conjure, minEnergyRequired = 15, energyCost = 20, radius = Radius,
        },
        [], [Percent(AttributeType.AntigravitationAOEEnergyCost, 20)], [Percent(AttributeType.AntigravitationAOEEnergyCost, 40)]);

    [Template("Powers/Lift")]
    static SceneObject Build()
    {
        // Field is a method that builds anew on each call. Calling it twice below would leave the
        // ability with an effect that is not the one in the scene.
        var field = Field();
        return new("Lift")
        {
            Components =
            {
                Source("Sounds/Powers/Weightless"),
                new AbilityLiftObjects { humanForceMultiplier = 0.85f, vehicleForceMultiplier = 1.1f, sounds = PowerSounds.Impacts,
                    effect = field, ActivationSound = Resources.Load<AudioClip>("Sounds/Powers/Weightless") },
            },
            Children = { field },
        };
    }

    /// <summary>
    /// The rings last 1.3 s and come 1.6 times a second, so about two are seen at once, each
    /// growing from 1.3 m to 26 m across and fading out on the way.
    /// </summary>
    static SceneObject Field() => new("Field")
    {
        Active = false, Transform = { LocalPosition = new(0, 0.1f, 0) },
        Components = { new Light { color = Palette.Sea.Lighter(0.3f), intensity = 2.4f, range = 18 } },
        Children =
        {
            Part("Waves", new ParticleSystem
            {
                material = EffectPictures.Ring, isFlat = true, worldSpace = false, rate = 1.6f, startLife = 1.3f, startSpeed = 0,
                startSize = Radius * 2,
                startColors = [Palette.Sea.Lighter(0.5f)], sizeOverLife = [0.05f, 0.6f, 1],
                colorOverLife = [Color.White, Color.White with { A = 0.6f }, Color.White with { A = 0 }],
            }),
            Rising("Rays", ParticleMaterials.Spark, 70, (0.1f, 0.2f), (3, 7), 0.35f, Color.White, Palette.Sea.Lighter(0.5f)),
            Rising("Gravel", EffectPictures.Splinter, 45, (0.12f, 0.4f), (1.5f, 4), 0, Palette.Stone, Palette.Slate, Palette.Sand),
            Rising("Dust", ParticleMaterials.Smoke, 16, (1, 2.2f), (0.5f, 1.6f), 0, Palette.Sand with { A = 0.25f }),
        },
    };

    /// <summary>
    /// The box is 19.5 m square and 0.2 deep along Z. Upwards turns Z to the sky, so the thin side
    /// becomes the height and the square lies flat; its edges are 9.75 m from the middle and its
    /// corners 13.8. Particles start and end at zero alpha, so none pops in or out.
    /// </summary>
    static SceneObject Rising(string name, Material picture, float rate, Spread size, Spread speed, float streak, params Color[] colors) =>
        Part(name, new ParticleSystem
    {
        material = picture, rate = rate, shape = new BoxShape { size = new(Radius * 1.5f, Radius * 1.5f, 0.2f), axis = Vector3.UnitZ },
        startLife = (1.2f, 2.4f), startSpeed = speed, startSize = size, startTurn = (0, 360), spin = (-150, 150), startColors = colors,
        streak = streak,
        colorOverLife = [Color.White with { A = 0 }, Color.White, Color.White with { A = 0 }],
    }).Upwards();

    /// <summary>Boxes throw along their own forward axis.</summary>
    static SceneObject Upwards(this SceneObject part)
    {
        // Replaces any rotation the part had, so call it on parts that need no other turn.
        part.Transform.LocalRotation = Maths.Euler(-90, 0);
        return part;
    }

    [Asset("Icons/Lift")]
    static Icon Icon() => new(
        Stroke("M12 15 V3.6 M7.4 8 L12 3.4 L16.6 8", 2.8f), Stroke("M4.4 13 V7.4 M19.6 13 V7.4", 2.2f),
        Stroke("M3.4 20 C8 17 16 17 20.6 20", 2.4f));

    /// <summary>
    /// Both tones climb for 1.4 s: the sine starts an octave above the triangle (220 over 110) and
    /// ends a fifth above it (660 over 440), so the interval narrows as they rise.
    /// </summary>
    [Asset("Sounds/Powers/Weightless")]
    static AudioClip Weightless() => Recording.Once("Weightless", 2.2f,
        Triangle((110, 440, 1.4f)).Tremolo(9, 0.5f).Swell(0.5f, 2.1f) + Sine((220, 660, 1.4f)).Swell(0.8f, 2) * 0.6f
        + Noise().BandPass((400, 3000, 1.5f), 1.5f).Swell(0.6f, 2) * 1.2f, loudness: 0.7f);
}
