/*
 * Holds two shields that share the sound Ward: the hero's barrier of turning plates and the bubble
 * used by the mech. The barrier is a learned power with its sheet here; the bubble is only a
 * template, named by the mechShield sheet in MechPowers. Build stacks three rows from Row, which
 * copies one Plate around a circle and merges the copies into a single mesh. That mesh is then
 * turned as a whole by RotateObject.
 */
using Engine.Sound.Synthesis;
using static Content.Catalogues.Skills;
using static Content.Effects.Fleeting;
using static Engine.Sound.Synthesis.Waves;
using static Engine.Ui.IconLayer;

namespace Content.Powers;

/// <summary>Golden plates circle around him in three rows. The walking mech has a shield of its own: a blue bubble.</summary>
static class ShieldBarrier
{
    /// <summary>
    /// The two upgrades touch the energy cost alone, with 20 and then 40 percent; the 9 seconds
    /// stay the same at every level.
    /// </summary>
    [Asset("PowerSheets/ShieldBarrier")]
    static PowerSheet Sheet() => PowerSheet.Learned(330, 300512, "ShieldBarrier",
        new()
        {
            id = "shieldBarrier", templatePath = "Powers/ShieldBarrier", useParent = true, duration = 9, reuseTime = 6,
            animationParameter = Gestures.Ward,
            minEnergyRequired = 25, energyCost = 30,
        },
        [], [Percent(AttributeType.ShieldBarrierEnergyCost, 20)], [Percent(AttributeType.ShieldBarrierEnergyCost, 40)]);

    /// <summary>
    /// Neighbouring rows turn against each other, as the middle one has a negative rate. Row draws
    /// the circle in away from the middle: at height 1.05 its radius is 1.2, at 0.35 and 1.75 it is
    /// 1.2 - 0.3 * 0.7 = 0.99, which gives a barrel. It moves a plate outwards first and turns it
    /// afterwards, so that the turn carries it around the hero by 72 degrees a step for five
    /// plates, 60 for six. The other way round, all plates would end up in one spot.
    /// </summary>
    [Template("Powers/ShieldBarrier")]
    static SceneObject Build() => new("Shield barrier")
    {
        Components =
        {
            new AudioSource { spatialBlend = 1, minDistance = 8, maxDistance = 80 },
            new AbilityShieldBarrier { ActivationSound = Resources.Load<AudioClip>("Sounds/Powers/Ward") },
            new Light { color = Palette.Gold, intensity = 1.5f, range = 7 },
        },
        Children = { Row(0.35f, 5, 130), Row(1.05f, 6, -90), Row(1.75f, 5, 110), Part("Hum", Looks.Voice("WardHum", loop: true)),
            Looks.Ripple(Palette.Gold, 3, 0.5f) },
    };

    /// <summary>Stays for as long as the power, which ends long before the plates would go by themselves.</summary>
    static SceneObject Row(float height, int plates, float speed) => Part("Plates",
        new MeshRenderer
        {
            mesh = Shapes.Combine([.. Enumerable.Range(0, plates)
                .Select(i => Plate.Moved(0, 0, 1.2f - 0.3f * MathF.Abs(height - 1.05f)).Turned(0, i * 360f / plates))]),
            material = new Material { Name = "Barrier", color = Palette.Gold.Lighter(0.25f) with { A = 0.3f }, glow = 0.7f,
                blend = BlendMode.Transparent, doubleSided = true }, castsShadow = false,
        },
        new RotateObject { axis = Vector3.UnitY, rate = speed }, new Swelling { growth = 0.4f, stay = 100 }).At(0, height, 0);

    /// <summary>Six corners, standing.</summary>
    static Mesh Plate =>
        Shapes.Combine(Shapes.Cylinder(0.32f, 0.03f, 6).Tinted(Palette.Gold), Shapes.Pipe(0.36f, 0.31f, 0.05f, 6)).Turned(90, 0);

    /// <summary>
    /// The sphere has a radius of 0.5 and so is 1 m across: a scale equals its diameter, and 14
    /// would match the Radius of 7. It is centred 2.6 m up, at the height of a mech's body rather
    /// than a man's.
    /// </summary>
    [Template("Powers/AbsorbShield")]
    static SceneObject AbsorbShield() => new("Absorbing shield")
    {
        Components = { new AudioSource { spatialBlend = 1, minDistance = 10, maxDistance = 100 },
            new AbilityAbsorbShield { Radius = 7, ActivationSound = Resources.Load<AudioClip>("Sounds/Powers/Ward") } },
        Children =
        {
            Part("Effect", new MeshRenderer
            {
                mesh = Shapes.Sphere(0.5f, 18).Faceted(), castsShadow = false,
                material = new Material
                {
                    Name = "Force field", color = Palette.Blue.Lighter(0.5f) with { A = 0.08f }, gloss = 1, blend = BlendMode.Transparent
                },
            }, new Light { color = Palette.Blue.Lighter(0.3f), intensity = 0.4f, range = 7 }).At(0, 2.6f, 0),
        },
    };

    /// <summary>
    /// The inner hexagon is cut out of the outer shape, so it has to come after it and stay within
    /// its outline.
    /// </summary>
    [Asset("Icons/ShieldBarrier")]
    static Icon Icon() =>
        new(Fill("M12 2 L20 5 L19 14 L12 22 L5 14 L4 5 Z", round: 1.4f), Fill("M12 7 L15.5 9 L15.5 13 L12 15 L8.5 13 L8.5 9 Z").AsCut());

    /// <summary>
    /// The second chord enters at 0.3 s and starts an octave above the first (784 over 392), in
    /// step with the noise, whose first Swell time is 0.3 as well.
    /// </summary>
    [Asset("Sounds/Powers/Ward")]
    static AudioClip Ward() =>
        Recording.Once("Ward", 1.4f, Struck(1.1f, 392, 587, 784, 1175) * 0.7f + Struck(0.9f, 784, 1568, 2350).At(0.3f) * 0.5f + Noise()
            .BandPass((600, 3800, 0.4f), 1.4f).Swell(0.3f, 0.7f), loudness: 0.6f);

    /// <summary>
    /// Four seconds hold whole cycles of the three tones and of both tremolos (10 and 6), so the
    /// loop closes without a click. A tremolo of 1.6, for one, would break off at 6.4.
    /// </summary>
    [Asset("Sounds/Powers/WardHum")]
    static AudioClip Hum() => Recording.Loop("WardHum", 4,
        Sine(196) * 0.5f + Sine(294).Tremolo(2.5f, 0.7f) * 0.4f + Sine(392).Tremolo(1.5f, 0.8f) * 0.3f, loudness: 0.18f);
}
