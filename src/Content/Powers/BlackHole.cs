/*
 * Describes the black hole power: its sheet, the object that is built for it, its icon and its
 * sounds. The sheet names the template path, Build answers to that path and hands the hidden hole
 * to AbilityBlackHole, and Hole gathers the dark ball, the discs and the swirling particles.
 * Sounds are made under asset paths and fetched by those same paths, so the strings on both sides
 * have to agree.
 */
using Content.Effects;
using Engine.Particles.Emitters;
using Engine.Sound.Synthesis;
using static Content.Catalogues.Skills;
using static Content.Effects.Fleeting;
using static Engine.Sound.Synthesis.Waves;
using static Engine.Ui.IconLayer;

namespace Content.Powers;

/// <summary>A ball of nothing above the street, with a burning disc around it.</summary>
static class BlackHole
{
    /// <summary>Metres above the ground.</summary>
    const float Height = 7;

    /// <summary>
    /// Has to stay above the disc material: static fields fill in textual order, and Burning reads
    /// ember while disc is being made.
    /// </summary>
    static readonly Color ember = Palette.Orange.Lighter(0.25f), glow = Palette.Violet.Lighter(0.2f);

    /// <summary>
    /// The radius of 15 is repeated as liftRadius in Build, so change the two together. The three
    /// lists take the energy cost bonus from nothing over 15 to 30 percent.
    /// </summary>
    [Asset("PowerSheets/BlackHole")]
    static PowerSheet Sheet() => PowerSheet.Learned(10, 22016, "BlackHole",
        new()
        {
            id = "blackHole", templatePath = "Powers/BlackHole", useTargetPosition = true, maxRange = 45, duration = 10, reuseTime = 8,
            castTime = 1.1f, animationParameter = Gestures.Conjure, minEnergyRequired = 30, energyCost = 35, radius = 15,
        },
        [], [Percent(AttributeType.BlackHoleEnergyCost, 15)], [Percent(AttributeType.BlackHoleEnergyCost, 30)]);

    [Template("Powers/BlackHole")]
    static SceneObject Build()
    {
        // Kept in a variable because the ability needs this very object twice, as effect and as
        // centre, and it must also be the child. A second call of Hole would make another one.
        var hole = Hole();
        return new("Black hole")
        {
            Components =
            {
                Source("Sounds/Powers/Collapse"),
                new AbilityBlackHole
                {
                    effectTemplate = hole, liftRadius = 15, absorbRadius = 17, destroyRadius = 2.6f, humanLiftForceMultiplier = 2,
                    vehicleLiftForceMultiplier = 3,
                     centerBlackHole = hole.Transform, sounds = PowerSounds.Impacts,
                    ActivationSound = Resources.Load<AudioClip>("Sounds/Powers/Collapse"),
                    absorbClips = [.. Resources.LoadAll<AudioClip>("Sounds/Powers/Swallowed")],
                },
            },
            Children = { hole },
        };
    }

    /// <summary>
    /// Starts inactive, so nothing shows or sounds until it is switched on. The swirls start on a
    /// shell as wide as the greatest distance and get a negative speed, which sends them inwards:
    /// the embers start 10 m out at 4.8 to 8.5. They do not live in world space, so the turning of
    /// their object carries them round. The rim makes 4 rings a second that live 0.9 s, so three or
    /// four overlap and none is seen to begin or end.
    /// </summary>
    static SceneObject Hole() => new("Hole")
    {
        Active = false, Transform = { LocalPosition = new(0, Height, 0) },
        Components = { Source("Sounds/Powers/Abyss", loop: true), new Light { color = glow, intensity = 4, range = 26 } },
        Children =
        {
            Part("Nothing", new MeshRenderer { mesh = Shapes.Sphere(2, 32), material = darkness, castsShadow = false },
                new Q_FX_ScaleUp { ScaleSpeed = 3 }),
            Disc("Disc", 4.6f, 14, 210), Disc("Far disc", 6.4f, -22, 120),
            Part("Rim", new ParticleSystem
            {
                material = EffectPictures.Ring, worldSpace = false, rate = 4, startLife = 0.9f, startSpeed = 0, startSize = 5.6f,
                startColors = [ember with { A = 0.8f }], sizeOverLife = [1, 0.84f],
                colorOverLife = [Color.White with { A = 0 }, Color.White, Color.White with { A = 0 }],
            }),
            Swirl("Embers", ParticleMaterials.Spark, 200, 90, (6, 10), (0.12f, 0.3f), ember, glow.Lighter(0.4f)),
            Swirl("Dust", ParticleMaterials.Smoke, 120, 34, (8, 13), (1.4f, 2.6f), Palette.Sand with { A = 0.3f },
                Palette.Slate with { A = 0.35f }),
            Swirl("Pieces", EffectPictures.Splinter, 160, 26, (8, 13), (0.2f, 0.6f), Palette.Ink, Palette.Stone),
        },
    };

    static readonly Material darkness = new() { Name = "Nothing", color = new(0.01f, 0.005f, 0.02f), glow = 1, haze = false };

    /// <summary>Bright inside, in threads that run around the middle.</summary>
    static readonly Material disc = Burning(ParticleMaterials.Painted("Burning disc", static (x, y) =>
    {
        var (distance, angle) = (MathF.Sqrt(x * x + y * y), MathF.Atan2(y, x));
        // The angle is multiplied by whole numbers, 3 and 5, so the threads meet without a seam
        // where Atan2 jumps from pi to -pi. The result runs from 0.24 to 1 and never goes dark
        // between threads.
        var threads = 0.62f + 0.38f * MathF.Sin(angle * 3 + distance * 34 + MathF.Sin(angle * 5) * 1.5f);
        // Nothing is drawn within 0.4, the brightest ring is at 0.5, and all is gone at 1. On the
        // disc of radius 4.6 the fire thus begins at 1.84, hidden inside the ball of radius 2.
        return Maths.SmoothStep((distance - 0.4f) / 0.1f) * Maths.SmoothStep((1 - distance) / 0.5f) * threads;
    }, glow: 1, size: 256));

    /// <summary>
    /// Changes the material it is given and returns the same one, so pass only a picture that
    /// nothing else draws with. Both sides are needed because the discs are tilted and can be seen
    /// from above and below.
    /// </summary>
    static Material Burning(Material picture)
    {
        (picture.doubleSided, picture.color) = (true, ember);
        return picture;
    }

    /// <summary>
    /// The tilt sits on the outer object and the turning on the inner one, so the disc spins in its
    /// own slanted plane and the two never work on the same rotation.
    /// </summary>
    static SceneObject Disc(string name, float radius, float tilt, float speed) => new(name)
    {
        Transform = { LocalRotation = Maths.Euler(tilt, 0) },
        Children =
        {
            Part("Fire", new MeshRenderer { mesh = Shapes.Plane(radius * 2, radius * 2), material = disc, castsShadow = false },
                new RotateObject { axis = Vector3.UnitY, rate = speed }),
        },
    };

    /// <summary>Comes from all around and is carried round the hole until it is gone.</summary>
    static SceneObject Swirl(string name, Material picture, float speed, float rate, Spread distance, Spread size, params Color[] colors) =>
        Part(name,
        new RotateObject { axis = Vector3.UnitY, rate = speed },
        new ParticleSystem
        {
            material = picture, worldSpace = false, rate = rate, shape = new SphereShape { radius = distance.Most, surfaceOnly = true },
            startLife = (1.1f, 1.5f), startSpeed = (-distance.Most * 0.85f, -distance.Least * 0.8f), startSize = size, startTurn = (0, 360),
            spin = (-200, 200),
            startColors = colors, sizeOverLife = [0.6f, 1, 0.3f], colorOverLife = [Color.White with { A = 0 }, Color.White, Color.White],
        });

    /// <summary>
    /// The second arc is the first turned half round about (12, 12), and so are the two ticks. Move
    /// a point in one and mirror it in the other.
    /// </summary>
    [Asset("Icons/BlackHole")]
    static Icon Icon() => new(
        Dot(12, 12, 4.4f),
        Stroke("M12 3.4 C17.6 3.4 21 7.8 20.4 12.8 M12 20.6 C6.4 20.6 3 16.2 3.6 11.2", 2.4f),
        Stroke("M4.6 6.4 L5.2 5.6 M19.4 17.6 L18.8 18.4", 2.4f));

    /// <summary>
    /// Drive roughens only the bracketed middle layer; the opening sine and the last noise are
    /// added after it.
    /// </summary>
    [Asset("Sounds/Powers/Collapse")]
    static AudioClip Collapse() => Recording.Once("Collapse", 2.4f,
        Sine((40, 260, 0.8f))
            .Swell(0.7f, 0.9f) + (Sine((90, 24, 1)).Decay(1.1f) * 2 + Noise().LowPass((200, 2400, 0.7f)).Swell(0.7f, 1) * 3).Drive(2)
        + Noise(2).LowPass((900, 60, 2)).Swell(0.9f, 2.3f) * 3, loudness: 0.9f);

    /// <summary>
    /// Every tone and tremolo fits a whole number of times into the 4 seconds, such as 36 * 4 = 144
    /// and 2.5 * 4 = 10, so they meet their own start when the loop comes round. Keep that when
    /// changing a pitch or the length.
    /// </summary>
    [Asset("Sounds/Powers/Abyss")]
    static AudioClip Abyss() => Recording.Loop("Abyss", 4,
        (Sine(36) + Sine(54).Tremolo(3, 0.6f) + Saw(27).LowPass(220) * 0.6f).Drive(1.6f)
        + Noise().BandPass(420, 1.2f).Tremolo(2.5f, 0.8f) * 1.2f, loudness: 0.6f);

    /// <summary>
    /// Build loads everything under Swallowed, so another sound with a path in that folder joins
    /// the choice without a change there.
    /// </summary>
    [Asset("Sounds/Powers/Swallowed/1")]
    static AudioClip Gulp() => Recording.Once("Gulp", 0.7f,
        (Sine((420, 50, 0.35f)).Decay(0.4f) * 1.5f + Noise().LowPass((3000, 100, 0.3f)).Decay(0.3f)).Drive(1.6f), loudness: 0.7f);

    [Asset("Sounds/Powers/Swallowed/2")]
    static AudioClip Slurp() =>
        Recording.Once("Slurp", 0.8f,
            (Sine((90, 640, 0.4f)).Swell(0.38f, 0.45f) * 1.5f + Noise(2).BandPass((300, 3200, 0.4f), 1.2f)
                .Swell(0.38f, 0.5f) * 3).Drive(1.4f), loudness: 0.7f);
}
