/*
 * Sets up the syringe gun and what its darts do. Mechanism makes a new Syringe on each read, but
 * the trail, the head and the wheels it points to are built once and shared as templates. A head
 * is driven by HeadExplosion and an animator with two triggers, wheels by a size curve in
 * CarExplosion. Static members are set in the order they are written, so blood and Bursting have
 * to stay above Head, which uses both.
 */
using Content.Effects;
using Engine.Particles.Emitters;
using static Content.Effects.Fleeting;

namespace Content.Weapons;

/// <summary>What a dart does: heads and wheels that swell until they burst.</summary>
static class Syringes
{
    static readonly Color blood = Palette.Red.Darker(0.3f);

    /// <summary>Goes into a weapon whose muzzle and grip are set by whoever builds it.</summary>
    public static Syringe Mechanism => new()
    {
        ammoReserve = 60, fireClip = [Clip("Syringe/Dart")], reloadClip = Clip("Weapons/Reload"),
        watchYourHeadClip = [.. Resources.Load<AudioClipsAsset>("Sounds/Syringe/Taunts")!.clips],
        headExplosionTemplate = Head, carExplosionTemplate = Wheels, trailTemplate = Trail,
    };

    static SceneObject Trail { get; } = new("Dart")
    {
        Layer = Layers.IgnoreRaycast,
        Components =
        {
            new PathTrailRenderer { speed = 90 },
            new TrailRenderer
            {
                life = 0.5f, step = 0.5f, startWidth = 0.05f, endWidth = 0.01f, startColor = Palette.Green.Lighter(0.3f),
                endColor = Color.White with { A = 0 },
                castsShadow = false, material = new() { Name = "Dart", glow = 1, blend = BlendMode.Transparent },
            },
        },
    };

    /// <summary>What is left springs up from nothing.</summary>
    static AnimatorController Bursting { get; } = new("Bursting head")
    {
        triggers = ["Prepare", "Explosion"],
        Layers =
        {
            new("Base Layer")
            {
                // Prepare leads back to Whole from any state, so a head that is used again starts
                // afresh. Explosion leads to Burst, also from Burst itself, which plays the clip
                // again from its start. The track finds what it moves by the name Remains, so
                // rename the object in BuildHead along with it.
                States =
                {
                    new("Whole"),
                    new("Burst", new PartClip("Head bursts", 0.3f)
                    {
                        Tracks =
                        {
                            ["Remains"] = { { 0, new() { Size = new(0.2f) } }, { 0.5f, new() { Size = new(1.5f) } }, { 1, PartPose.Rest } }
                        },
                    }),
                },
                Transitions =
                {
                    new("*", "Whole", "Prepare", 0), new("Whole", "Burst", "Explosion", 0), new("Burst", "Burst", "Explosion", 0)
                },
            },
        },
    };

    // Built after what it is made of.
    static SceneObject Head { get; } = BuildHead();

    static SceneObject BuildHead()
    {
        // Around the top of the neck.
        Vector3 top = new(0.09f, 0.06f, 0);
        var remains = new SceneObject("Remains")
        {
            Transform = { LocalPosition = top },
            Components =
            {
                new MeshRenderer
                {
                    mesh = Shapes.Combine(Shapes.Cylinder(0.065f, 0.07f, 7, 0.09f).Tinted(blood),
                        Shapes.Cone(0.03f, 0.1f, 5).Moved(0.04f, 0.05f, 0).Tinted(Palette.Chalk))
                }
            },
        };
        // Ninety drops at once, and 60 a second for 0.9 seconds, which is 54 more: a splash that
        // runs on for a moment.
        var burst = Part("Blood", new ParticleSystem
        {
            material = ParticleMaterials.Soft, loop = false, duration = 0.9f, rate = 60, bursts = [new(90)],
            shape = new SphereShape { radius = 0.15f },
            startLife = (0.5f, 1.1f), startSpeed = (1.5f, 6), startSize = (0.05f, 0.2f), startColors = [blood, Palette.Red], gravity = 1,
        });
        var pumping = Part("Pumping", Source("Sounds/Syringe/Pump", loop: true));
        // Set on the source that was just made, so that the pumping is heard as soon as its object
        // is active.
        pumping.Find<AudioSource>()!.playOnEnable = true;
        // The blood comes from the same place as the remains, so a new top moves both.
        burst.Transform.LocalPosition = top;
        // The remains, burst and pumping objects are each used twice: as children of the head and
        // as what HeadExplosion works on.
        return new("Bursting head")
        {
            Layer = Layers.IgnoreRaycast,
            Components =
            {
                new Animator { controller = Bursting, rootMotion = false }, Source("Sounds/Syringe/Burst"),
                new HeadExplosion
                {
                    extraBlood = burst, audioHeadPumping = pumping, meshRenderer = remains.Find<MeshRenderer>(),
                    headPulse = new() { { 0, 0.1f }, { 0.25f, 0.75f }, { 0.5f, 0.35f }, { 0.75f, 0.9f }, { 1, 0.1f } },
                },
            },
            Children = { remains, burst, pumping },
        };
    }

    /// <summary>
    /// The curve swells in three beats, each higher than the last, and sinks in between: up to 0.5,
    /// back to 0.25, up to 0.85, back to 0.55, and at last 1.5 at time 3.
    /// </summary>
    static SceneObject Wheels { get; } = new("Bursting wheels")
    {
        Layer = Layers.IgnoreRaycast,
        Components =
        {
            Source("Sounds/Syringe/Pump", loop: true),
            new CarExplosion
            {
                sizeCurve = new() { { 0, 0 }, { 0.5f, 0.5f }, { 0.8f, 0.25f }, { 1.5f, 0.85f }, { 1.8f, 0.55f }, { 3, 1.5f } },
                explosionTemplate = TyreBurst(), smokeTemplate = Smoke(), humanImpacts = [Clip("Impacts/Flesh")],
            },
        },
    };

    /// <summary>
    /// All 36 shreds fly out at once; the rate of 0 adds none later.
    /// </summary>
    static SceneObject TyreBurst() => Part("Tyre bursts", Source("Sounds/Syringe/Burst"), new ParticleSystem
    {
        material = EffectPictures.Splinter, loop = false, duration = 0.2f, rate = 0, bursts = [new(36)],
        shape = new SphereShape { radius = 0.3f },
        startLife = (0.8f, 1.5f), startSpeed = (4, 11), startSize = (0.1f, 0.3f), startTurn = (0, 360), spin = (-700, 700),
        startColors = [Palette.Ink, Palette.Slate], gravity = 1,
    });

    /// <summary>
    /// Unlike the tyre burst it isn't told to stop looping, and its gravity is below zero, so the
    /// smoke rises instead of falling.
    /// </summary>
    static SceneObject Smoke() => Part("Smoking wheel", new ParticleSystem
    {
        material = ParticleMaterials.Smoke, rate = 7, shape = new SphereShape { radius = 0.15f }, startLife = (1, 2),
        startSpeed = (0.2f, 0.6f), startSize = (0.3f, 0.7f),
        startTurn = (0, 360), startColors = [Palette.Slate with { A = 0.5f }], gravity = -0.08f, sizeOverLife = [0.5f, 1.6f],
        colorOverLife = [Color.White, Color.White with { A = 0 }],
    });

    static AudioClip Clip(string name) => Resources.Load<AudioClip>("Sounds/" + name)!;
}
