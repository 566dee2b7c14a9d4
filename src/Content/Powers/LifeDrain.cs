/*
 * Builds a beam power that runs while its button is held: five threads with drops of light,
 * wrapped by the shared ray helpers. Build makes the parts first and then wires them together,
 * since the drain component, the tentacles and the line renderers are each referred to from two
 * places and must be the same instances in both. Beams turns them into a ray, Felt gives it the
 * LifeDrainBeam, and Rays.Power puts it under the object with the looping sound.
 */
using Content.Effects;
using Engine.Particles.Emitters;
using Engine.Sound.Synthesis;
using static Content.Catalogues.Skills;
using static Content.Effects.Fleeting;
using static Engine.Sound.Synthesis.Waves;
using static Engine.Ui.IconLayer;

namespace Content.Powers;

/// <summary>Dark threads grope ahead, and drops of light run back along them.</summary>
static class LifeDrain
{
    /// <summary>
    /// A thread runs from blood at its start to life at its thin end; life also colours the light
    /// and some of the drops, which ties them together.
    /// </summary>
    static readonly Color blood = Palette.Red.Darker(0.25f), life = Palette.Rose.Lighter(0.3f);

    /// <summary>
    /// The levels raise the PlasmaBeam attributes, and Build hands the same ones to AbilityBeam as
    /// modifiers. Change an attribute in one place and it has to change in the other, or the
    /// upgrade loses its effect.
    /// </summary>
    [Asset("PowerSheets/LifeDrain")]
    static PowerSheet Sheet() => PowerSheet.Learned(110, 300520, "LifeDrain",
        new()
        {
            id = "lifeDrain", templatePath = "Powers/LifeDrain", isButtonPress = true, consumeEnergyWhenActive = true,
            minEnergyRequired = 8, energyCost = 14, baseDamage = 3, maxRange = 14, reuseTime = 0.3f,
        },
        [], [Percent(AttributeType.PlasmaBeamDamage, 25)],
        [Percent(AttributeType.PlasmaBeamDamage, 50), Percent(AttributeType.PlasmaBeamRange, 30)]);

    [Template("Powers/LifeDrain")]
    static SceneObject Build()
    {
        // Kept in a variable because it sits on the Drops object and is also what LifeDrainBeam
        // gets as its drainParticles.
        var drops = new DrainParticles();
        var flow = Part("Drops", drops, new Light { color = life, intensity = 1.2f, range = 4 }, new ParticleSystem
        {
            material = EffectPictures.Glow, rate = 70, shape = new SphereShape { radius = 0.08f }, startLife = (0.25f, 0.5f),
            startSpeed = (0, 0.4f), startSize = (0.12f, 0.34f), startColors = [life, Color.White, Palette.Red], sizeOverLife = [1, 0.2f],
        });
        // ToArray is needed: a lazy query would make new renderers each time it is read, and the
        // tentacles would then move other threads than those in the scene.
        var arms = Enumerable.Range(0, 5).Select(_ => new LineRenderer
        {
            worldSpace = false, material = new Material { Name = "Thread", blend = BlendMode.Transparent, glow = 0.4f }, startWidth = 0.16f,
            endWidth = 0.05f, startColor = blood, endColor = life, castsShadow = false,
        }).ToArray();
        var groping = new Tentacles { arms = arms, sway = 0.09f, aim = 0.96f, growth = 4 };
        var ray = Beams.Plain("Threads", new() { Arms = groping }, Part("Arms", [.. arms, groping]), flow)
            .Felt(new LifeDrainBeam { drainParticles = drops }, 1.4f);
        return Rays.Power("Life drain", "LifeDrain", ray, new() { damageModifier = AttributeType.PlasmaBeamDamage,
            rangeModifier = AttributeType.PlasmaBeamRange, energyModifier = AttributeType.PlasmaBeamEnergyCost });
    }

    [Asset("Icons/LifeDrain")]
    static Icon Icon() => new(Fill("M12 21 L4 12.4 C1 8.6 4.4 4 8 5 C10 5.4 11.4 6.8 12 8 C12.6 6.8 14 5.4 16 5 C19.6 4 23 8.6 20 12.4 Z"),
        Stroke("M12 10 L12 16 M9.4 13.6 L12 16.4 L14.6 13.6", 1.8f).AsCut());

    /// <summary>
    /// Four seconds hold whole cycles of both sines (58 and 87 Hz give 232 and 348) and of both
    /// tremolos (8 and 16), so these meet at the seam without a click. Keep that in mind when
    /// changing a pitch or the length.
    /// </summary>
    [Asset("Sounds/Powers/LifeDrain")]
    static AudioClip Slurp() =>
        Recording.Loop("LifeDrain", 4, (Sine(58) + Sine(87).Tremolo(2, 0.8f)).Drive(1.6f) * 0.8f + Noise().BandPass(500, 2)
            .Tremolo(4, 1) * 1.4f + Engine.Sound.Synthesis.Waves.Bubbles(16, 160, 600) * 0.5f, loudness: 0.45f);
}
