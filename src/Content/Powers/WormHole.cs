/*
 * Defines a hole in the ground that is cast on a point and catches people. Build makes the hole as
 * an inactive child and gives AbilityWormHole both the hole and the detection component inside it,
 * so the ability and the trigger work on the same instance. Two materials are painted once and
 * shared by all the holes that are built. The icon and the looping whirlpool sound follow at the
 * end.
 */
using Engine.Particles.Emitters;
using Engine.Sound.Synthesis;
using static Content.Effects.Fleeting;
using static Engine.Sound.Synthesis.Waves;
using static Engine.Ui.IconLayer;

namespace Content.Powers;

/// <summary>A whirl in the asphalt that goes for people by itself.</summary>
static class WormHole
{
    /// <summary>
    /// Must stay above arms: static fields are set in the order they are written, and Tinted reads
    /// this colour while arms is being made.
    /// </summary>
    static readonly Color rim = Palette.Teal.Lighter(0.35f);

    static readonly Material depth = new() { Name = "Depth", color = Palette.Ink.Darker(0.8f), glow = 1, haze = false };

    /// <summary>Arms of light that run inwards.</summary>
    static readonly Material arms = Tinted(ParticleMaterials.Painted("Whirl", static (x, y) =>
    {
        // The factor 3 gives three arms and must be a whole number, or the picture would break
        // where the angle jumps from π to -π. The distance bends the arms into a spiral.
        var (distance, angle) = (MathF.Sqrt(x * x + y * y), MathF.Atan2(y, x));
        // Brightness is zero up to a distance of 0.25, full from 0.85 to 0.92 and zero again at 1,
        // which leaves a dark middle and a soft rim. Between the arms, 0.15 of the light remains.
        var arm = Maths.SmoothStep(0.5f + 0.5f * MathF.Sin(angle * 3 + distance * 9));
        return Maths.SmoothStep((distance - 0.25f) / 0.6f) * Maths.SmoothStep((1 - distance) / 0.08f) * (0.15f + 0.85f * arm);
    }, glow: 1, size: 256));

    [Asset("PowerSheets/WormHole")]
    static PowerSheet Sheet() => PowerSheet.Learned(70, 300018, "WormHole",
        new()
        {
            id = "wormHole", templatePath = "Powers/WormHole", useTargetPosition = true, maxRange = 48, duration = 30, castTime = 0.9f,
            reuseTime = 8,
            animationParameter = Gestures.Conjure, minEnergyRequired = 25, energyCost = 30,
        },
        [], [Seconds(14)], [Seconds(19)]);

    /// <summary>
    /// Colours the given material itself and returns it, so it suits a freshly painted picture but
    /// not one that others use.
    /// </summary>
    static Material Tinted(Material picture)
    {
        picture.color = rim;
        return picture;
    }

    /// <summary>
    /// The bonus is a plain number, unlike the percentages of other sheets: the last two lists
    /// carry 14 and 19.
    /// </summary>
    static AttributeData Seconds(float value) => new() { Attribute = AttributeType.WormHoleTimeAction, Value = value };

    [Template("Powers/WormHole")]
    static SceneObject Build()
    {
        // Made before the hole because it is needed twice, as a component there and as
        // holeDetection in the ability.
        var detection = new AbilityWormHoleDetection();
        // With the height scaled to a thousandth, the collider's 600 becomes 0.6 and the whirl's
        // 24 becomes 0.024, so these sizes hold just for that scale. The mist starts on a half
        // sphere of 3 m with negative speed, which sends it inwards; the quickest puffs cover up
        // to 3.4 m and so reach the middle.
        var hole = new SceneObject("Hole")
        {
            Active = false, Layer = Layers.IgnoreRaycast,
            Components =
            {
                // The power flattens the hole to a thousandth, so 600 reaches up to the knees, and 24 lifts the whirl off the street.
                new Body { isKinematic = true }, new BoxCollider { isTrigger = true, size = new(0.7f, 600, 0.7f) }, detection,
                Source("Sounds/Powers/Whirlpool", loop: true),
                new Light { color = rim, intensity = 2.5f, range = 9 },
            },
            Children =
            {
                Part("Depth", new MeshRenderer { mesh = Shapes.Cylinder(0.5f, 10, 40), material = depth, castsShadow = false }),
                Part("Whirl", new MeshRenderer { mesh = Shapes.Plane(1, 1).Moved(0, 24, 0), material = arms, castsShadow = false }),
                Part("Mist", new ParticleSystem
                {
                    material = ParticleMaterials.Soft, rate = 90, shape =
                        new SphereShape { radius = 3, surfaceOnly = true, half = Vector3.UnitY }, startLife = (0.6f, 1),
                        startSpeed = (-3.4f, -2),
                    startSize = (0.5f, 1.3f), startColors = [rim with { A = 0.7f }, Color.White with { A = 0.4f }],
                    colorOverLife = [Color.White with { A = 0 }, Color.White, Color.White with { A = 0 }],
                }),
            },
        };
        // Set while the hole is still inactive, so the whirlpool is heard from the moment it opens
        // and not before.
        hole.Find<AudioSource>()!.playOnEnable = true;
        return new("Worm hole")
        {
            Components =
            {
                Source("Sounds/Powers/Swallowed/2"),
                new AbilityWormHole
                {
                    hole = hole, holeDetection = detection, ActivationSound = Resources.Load<AudioClip>("Sounds/Powers/Swallowed/2")
                },
            },
            Children = { hole },
        };
    }

    /// <summary>
    /// The stroke starts above the dot, runs once around it and ends farther out, so it reads as a
    /// spiral and not as a ring.
    /// </summary>
    [Asset("Icons/WormHole")]
    static Icon Icon() =>
        new(Dot(12, 14, 2.6f), Stroke("M12 7.6 C18 7.6 21 10.8 21 14 C21 18 16.6 20.4 12 20.4 C7 20.4 3 18 3 14 C3 9 8 4 15 3.6", 2.5f));

    /// <summary>
    /// The scene finds it by the path, not by the name Drain. In 4 s the tremolo makes 12 whole
    /// beats and the sine 48 * 4 = 192 whole waves, so the loop joins cleanly for both.
    /// </summary>
    [Asset("Sounds/Powers/Whirlpool")]
    static AudioClip Drain() => Recording.Loop("Drain", 4,
        Noise().BandPass(260, 3).Tremolo(3, 0.8f) * 3 + Bubbles(26, 90, 420) * 0.8f + Sine(48) * 0.8f, loudness: 0.5f);
}
