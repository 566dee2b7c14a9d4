/*
 * Defines a tornado power in two templates: one for the cast, and one for the storm that it sets
 * loose. Build gives AbilityTornado the second template by its path, and Storm puts it together
 * from three nested trunks and four rings of flying matter. Trunk turns a curve into a spinning
 * mesh with a copy of the shared thread material, and Around makes a particle system that turns
 * with its parent object. The icon and the two sounds stand at the end.
 */
using Content.Effects;
using Engine.Particles.Emitters;
using Engine.Sound.Synthesis;
using static Content.Catalogues.Skills;
using static Content.Effects.Fleeting;
using static Engine.Sound.Synthesis.Waves;
using static Engine.Ui.IconLayer;

namespace Content.Powers;

/// <summary>A trunk of dust that reaches into the sky.</summary>
static class Twister
{
    const float Radius = 9, Height = 26;

    static readonly Color dust = Palette.Sand.Darker(0.25f), shadow = Palette.Slate.Lighter(0.15f);

    /// <summary>Threads that wind upwards, closed around the trunk.</summary>
    static readonly Material threads = Wound(ParticleMaterials.Painted("Winding dust", static (x, y) =>
    {
        // Maps x from -1..1 to a full turn, 0..2π. The factors 3 and 7 on it must stay whole
        // numbers, or the pattern would not meet at the seam around the trunk. The two waves add
        // up to 0..1, and after the 1.25 everything above 0.76 is held at 0.95.
        var (around, up) = ((x + 1) * MathF.PI, y);
        var winding = 0.5f + 0.3f * MathF.Sin(around * 3 - up * 11) + 0.2f * MathF.Sin(around * 7 - up * 19 + 2);
        return Math.Clamp(winding * 1.25f, 0, 0.95f);
    }, size: 256));

    [Asset("PowerSheets/Tornado")]
    static PowerSheet Sheet() => PowerSheet.Learned(40, 22014, "Tornado",
        new()
        {
            id = "tornado", templatePath = "Powers/Tornado", useTargetPosition = true, maxRange = 40, duration = 12, castTime = 1.2f,
            reuseTime = 10,
            animationParameter = Gestures.Weave, minEnergyRequired = 30, energyCost = 35, radius = Radius,
        },
        [], [Percent(AttributeType.TornadoEnergyCost, 15)], [Percent(AttributeType.TornadoEnergyCost, 30)]);

    [Template("Powers/Tornado")]
    static SceneObject Build() => new("Tornado power")
    {
        Components =
        {
            Source("Sounds/Powers/Gathering"),
            new AbilityTornado
            {
                sounds = PowerSounds.Impacts, maxDistance = 17, hurricaneTemplate = Resources.Load<SceneObject>("Powers/Storms/Tornado"),
                ActivationSound = Resources.Load<AudioClip>("Sounds/Powers/Gathering"),
            },
        },
    };

    /// <summary>
    /// Loaded by Build through this same path, so the string there must follow any change here.
    /// </summary>
    [Template("Powers/Storms/Tornado")]
    static SceneObject Storm()
    {
        // The howl is adjusted before it goes into the scene, so it starts by itself as soon as
        // the storm is enabled.
        var howl = Source("Sounds/Powers/Howl", loop: true);
        (howl.playOnEnable, howl.maxDistance) = (true, 120);
        // The trunks grow wider and slower from the inside out, 300, 220 and 150, so the layers
        // slide over each other instead of turning as one solid body.
        return new("Tornado")
        {
            Layer = Layers.IgnoreRaycast,
            Components =
            {
                new Body { isKinematic = true }, howl,
                new Tornado { rotateForceRatio = 24, humanTornadoLift = 38, vehicleTornadoLift = 34, springStrengthRatio = 1.2f },
            },
            Children =
            {
                Trunk("Inner trunk", 0.55f, shadow, 300), Trunk("Trunk", 0.8f, dust, 220), Trunk("Outer trunk", 1, dust.Lighter(0.2f), 150),
                Around("Ground dust", ParticleMaterials.Smoke, 150, 34, 5, 0.4f, (2.4f, 4.5f), dust with { A = 0.5f },
                    shadow with { A = 0.4f }),
                Around("High dust", ParticleMaterials.Smoke, 110, 9, 7, 15, (3, 6), dust with { A = 0.35f }, shadow with { A = 0.35f }),
                Around("Leaves", EffectPictures.Leaf, 240, 40, 6, 5, (0.2f, 0.4f), Palette.Leaf, Palette.Grass, Palette.Orange),
                Around("Pieces", EffectPictures.Splinter, 260, 46, 6, 6, (0.15f, 0.45f), Palette.Ink, Palette.Wood, Palette.Stone),
            },
        };
    }

    /// <summary>
    /// Changes the material it is given and returns the same one, so the field can be set up in one
    /// expression. Both sides are drawn because the trunk is an open tube, and its inner wall can
    /// be seen.
    /// </summary>
    static Material Wound(Material picture)
    {
        picture.doubleSided = true;
        return picture;
    }

    static SceneObject Trunk(string name, float width, Color color, float speed)
    {
        var profile = new Vector2[13];
        for (var i = 0; i < profile.Length; i++)
        {
            // Runs from 1 at the first point to 0 at the last. The 1f matters: with whole numbers,
            // i / 12 would stay 0 until the last point, and the curve would collapse.
            var up = 1 - i / (profile.Length - 1f);
            // The square keeps the foot narrow and opens the top. At width 1 the radius is 1.1 m
            // on the ground, about 2.7 m at half height and 7.6 m at 26 m.
            profile[i] = new(width * (1.1f + 6.5f * up * up), Height * up);
        }
        // Colours a copy, because threads is shared and the last trunk's colour would otherwise
        // show on all three.
        var material = threads.Copy();
        material.color = color;
        return Part(name, new MeshRenderer { mesh = Shapes.Lathe(profile, 28), material = material, castsShadow = false },
            new RotateObject { axis = Vector3.UnitY, rate = -speed }, new Q_FX_ScaleUp { ScaleSpeed = 2.5f });
    }

    /// <summary>
    /// The particles live in local space, so they are carried round with the turning object; in
    /// world space they would stay where they were born. At a rate of 40 and an average life of 2
    /// s, the leaves number about 80 at a time. The negative gravity lifts everything slowly.
    /// </summary>
    static SceneObject Around(string name, Material picture, float speed, float rate, float radius, float height, Spread size,
        params Color[] colors) => new(name)
    {
        Transform = { LocalPosition = new(0, height, 0) },
        Components =
        {
            new RotateObject { axis = Vector3.UnitY, rate = -speed },
            new ParticleSystem
            {
                material = picture, worldSpace = false, rate = rate, shape = new SphereShape { radius = radius }, startLife = (1.4f, 2.6f),
                startSpeed = (0, 1.5f),
                gravity = -0.25f, startSize = size, startTurn = (0, 360), spin = (-200, 200), startColors = colors,
                colorOverLife = [Color.White with { A = 0 }, Color.White, Color.White, Color.White with { A = 0 }],
            },
        },
    };

    /// <summary>
    /// Five bars in one stroke, shrinking from 16.8 units wide at the top to 0.6 at the foot.
    /// </summary>
    [Asset("Icons/Tornado")]
    static Icon Icon() => new(Stroke("M3.6 4.4 H20.4 M6 8.6 H19 M8.8 12.8 H17.4 M10.4 17 H15 M11.4 21 H12", 2.7f));

    [Asset("Sounds/Powers/Gathering")]
    static AudioClip Gathering() =>
        Recording.Once("Gathering", 1.8f, Noise().BandPass((200, 1400, 1.3f), 1.6f).Swell(1.2f, 1.7f) * 3, loudness: 0.7f);

    /// <summary>
    /// Tremolos of 1.2 and 2 make 6 and 10 whole beats in 5 s, so the loop closes without a jump.
    /// </summary>
    [Asset("Sounds/Powers/Howl")]
    static AudioClip Howl() => Recording.Loop("Howl", 5,
        Noise().BandPass(340, 2.4f).Tremolo(1.2f, 0.6f) * 3 + Noise(2).LowPass(180) * 3 + Noise(3).BandPass(900, 4)
            .Tremolo(2, 0.9f) * 1.4f + Crackle(12).BandPass(700, 3) * 4, loudness: 0.8f);
}
