/*
 * Builds a power that bursts at the aimed point: an explosion with strong push and little damage,
 * and two glass bubbles, two ripples and a flash to show it. The sheet names the template; the
 * template keeps all effects under Blast, which is off at first, so that they start together.
 * Radius feeds the sheet, the explosion and the looks, and the second bubble and ripple are
 * fractions of it.
 */
using Engine.Sound.Synthesis;
using static Content.Catalogues.Skills;
using static Content.Effects.Fleeting;
using static Engine.Sound.Synthesis.Waves;
using static Engine.Ui.IconLayer;

namespace Content.Powers;

/// <summary>A bubble of pressed air that bursts where he aims: nobody bleeds, everybody flies.</summary>
static class ShockWave
{
    /// <summary>
    /// Change the reach here and the looks follow, but the Speed of the explosion and the times of
    /// bubbles and ripples do not.
    /// </summary>
    const float Radius = 11;

    /// <summary>
    /// The upgrades strengthen the hero and not the wave: they raise his greatest energy by 5 and
    /// then 10 percent.
    /// </summary>
    [Asset("PowerSheets/ShockWave")]
    static PowerSheet Sheet() => PowerSheet.Learned(310, 300508, "ShockWave",
        new()
        {
            id = "shockWave", templatePath = "Powers/ShockWave", useTargetPosition = true, maxRange = 35, duration = 1.6f, reuseTime = 1.5f,
            castTime = 0.5f,
            animationParameter = Gestures.Push, minEnergyRequired = 15, energyCost = 24, radius = Radius,
        },
        [], [Percent(AttributeType.MaxEnergy, 5)], [Percent(AttributeType.MaxEnergy, 10)]);

    /// <summary>
    /// The front covers 11 m at a speed of 30 in 0.37 s, close to the 0.38 of the first bubble and
    /// the 0.4 of the ripple. With stay at 0 a bubble goes as soon as it has grown: the first is
    /// over after 0.38 + 0.25 = 0.63 s, the second after 0.12 + 0.42 + 0.25 = 0.79, well within the
    /// power's 1.6. Their material is double-sided, so they can be seen from within too.
    /// </summary>
    [Template("Powers/ShockWave")]
    static SceneObject Build() => new("Shock wave")
    {
        Components = { new AudioSource { spatialBlend = 1, minDistance = 12, maxDistance = 160 },
            new AbilityShockWave { ActivationSound = Resources.Load<AudioClip>("Sounds/Powers/Thunderclap") } },
        Children =
        {
            new SceneObject("Blast")
            {
                // The delays of the second bubble and ripple, both 0.12, count from the moment
                // this is activated; keep them equal so the two stay a pair.
                Active = false,
                Components = { new ProgressiveExplosion { Radius = Radius, Speed = 30, Damage = 35, Force = 34, VehicleMassMod = 2.4f,
                    VerticalOffset = -5, IsAllowedDetectFragmentablePart = true, IsAllowedDetectVegetation = true } },
                Children =
                {
                    Bubble(Radius, 0.38f, 0), Bubble(Radius * 0.7f, 0.42f, 0.12f),
                    Looks.Ripple(Color.White with { A = 0.9f }, Radius, 0.4f),
                    Looks.Ripple(Palette.Haze, Radius * 0.8f, 0.5f, delay: 0.12f),
                    Looks.Flash(Color.White, 3, 20, 0.3f),
                },
            },
        },
    };

    /// <summary>Glass that is gone before it is whole.</summary>
    static SceneObject Bubble(float radius, float seconds, float delay) => Part("Bubble", new MeshRenderer
    {
        mesh = Shapes.Sphere(radius, 28), material = new Material { Name = "Pressed air",
            color = Palette.Haze.Lighter(0.6f) with { A = 0.34f }, gloss = 1, blend = BlendMode.Transparent, doubleSided = true },
            castsShadow = false,
    }, new Swelling { delay = delay, growth = seconds, stay = 0, going = 0.25f, fades = true });

    [Asset("Icons/ShockWave")]
    static Icon Icon() => new(Dot(12, 12, 2.6f), Stroke("M7.6 7.6 C5 10 5 14 7.6 16.4 M16.4 7.6 C19 10 19 14 16.4 16.4", 2.2f),
        Stroke("M4.4 4.4 C0.4 8.6 0.4 15.4 4.4 19.6 M19.6 4.4 C23.6 8.6 23.6 15.4 19.6 19.6", 2.2f));

    /// <summary>
    /// The crack and the falling sine go through Drive together and come out harsh. The rumble is
    /// added after it, stays soft, and its last Swell time of 1.6 leaves the 1.8 s clip a quiet
    /// end.
    /// </summary>
    [Asset("Sounds/Powers/Thunderclap")]
    static AudioClip Clap() => Recording.Once("Thunderclap", 1.8f,
        (Noise().LowPass((7000, 300, 0.25f)).Decay(0.16f) * 4 + Sine((210, 40, 0.25f)).Decay(0.4f) * 1.5f).Drive(2.4f) + Noise(2)
            .BandPass((2400, 200, 1.2f), 1).Swell(0.1f, 1.6f) * 1.3f, loudness: 0.95f);
}
