/*
 * Makes a power that holds things in a cage of light. The cage, grip, is a single inactive object
 * that is both a child of the template and a reference in AbilityThrowObject, so the ability can
 * switch it without a search. Its rings come from the local Ring helper and share one glowing
 * material.
 */
using Engine.Particles.Emitters;
using Engine.Sound.Synthesis;
using static Content.Catalogues.Skills;
using static Content.Effects.Fleeting;
using static Engine.Sound.Synthesis.Waves;
using static Engine.Ui.IconLayer;

namespace Content.Powers;

/// <summary>Three rings of light close around whatever is held, like a gyroscope.</summary>
static class Hurl
{
    /// <summary>
    /// Must stay above shine: static fields are initialised in the order they are written, and
    /// shine would otherwise copy a colour that is not set yet.
    /// </summary>
    static readonly Color light = Palette.Yellow.Lighter(0.2f);
    static readonly Material shine = new() { Name = "Grip", color = light, glow = 1 };

    [Asset("PowerSheets/Hurl")]
    static PowerSheet Sheet() => PowerSheet.Learned(30, 300012, "Hurl",
        new()
        {
            id = "hurl", templatePath = "Powers/Hurl", duration = 6, reuseTime = 2, isManualDeactivation = true, castTime = 0.7f,
            animationParameter = Gestures.Weave, minEnergyRequired = 8, energyCost = 12, radius = 30, maxRange = 40,
        },
        [], [Percent(AttributeType.AntigravitationEnergyCost, 20)], [Percent(AttributeType.AntigravitationEnergyCost, 40)]);

    [Template("Powers/Hurl")]
    static SceneObject Build()
    {
        // The sparks start on a shell of radius 1.8 with negative speed, so they fly inwards. The
        // farthest gets 2 * 0.7 = 1.4, which ends just short of the centre.
        var grip = new SceneObject("Grip")
        {
            Active = false,
            Components = { new Light { color = light, intensity = 2.5f, range = 9 }, new MakingWay { gone = 3.5f, whole = 9 } },
            Children =
            {
                Ring(1.5f, 0, Vector3.UnitX, 220), Ring(1.75f, 60, Vector3.UnitZ, -170), Ring(2, 120, Vector3.UnitX, 130),
                Part("Sparks", new ParticleSystem
                {
                    material = ParticleMaterials.Spark, rate = 40, shape = new SphereShape { radius = 1.8f, surfaceOnly = true },
                    startLife = (0.3f, 0.7f),
                    startSpeed = (-2, -0.5f), startSize = (0.08f, 0.18f), startColors = [Color.White, light],
                    colorOverLife = [Color.White, Color.White with { A = 0 }],
                }),
            },
        };
        return new("Hurl")
        {
            Components =
            {
                Source("Sounds/Powers/Grip"),
                new AbilityThrowObject { sounds = PowerSounds.Impacts, grip = grip, humanLiftForceMultiplier = 0.65f,
                    riderLiftForceMultiplier = 0.65f, vehicleLiftForceMultiplier = 0.95f,
                    ActivationSound = Resources.Load<AudioClip>("Sounds/Powers/Grip") },
            },
            Children = { grip },
        };
    }

    /// <summary>
    /// Within this class the name hides the imported Ring that FreezingMine draws its icon with. A
    /// round band spun about its own axis would seem to stand still, so Build passes X and Z. A
    /// tilt of 60 also turns the ring by 120, which keeps the three from lying in one plane.
    /// </summary>
    static SceneObject Ring(float radius, float tilt, Vector3 axis, float speed) => new("Ring")
    {
        Transform = { LocalRotation = Maths.Euler(tilt, tilt * 2) },
        Components =
        {
            new MeshRenderer { mesh = Shapes.Pipe(radius, radius - 0.04f, 0.04f, 40), material = shine, castsShadow = false },
            new RotateObject { axis = axis, rate = speed },
        },
    };

    [Asset("Icons/Hurl")]
    static Icon Icon() =>
        new(Dot(16.4f, 7.6f, 3.6f), Stroke("M3.4 20.6 L11 13", 2.8f), Stroke("M3.6 13.4 L7.4 9.6 M10.6 20.4 L14.4 16.6", 2.2f));

    /// <summary>
    /// The factor 0.6 quiets only the rising square wave. The struck tones stand as 2 : 3 : 4, so
    /// they ring as a clean chord.
    /// </summary>
    [Asset("Sounds/Powers/Grip")]
    static AudioClip Grip() => Recording.Once("Grip", 0.9f,
        Square((180, 720, 0.25f)).LowPass(1800).Swell(0.2f, 0.8f) * 0.6f + Struck(0.7f, 620, 930, 1240), loudness: 0.6f);
}
