/*
 * Builds the scene objects for what a gun or a throw lets out, a fresh one on each call. A bullet
 * is a ray with a drawn streak and has no collider or body; rockets and snowballs are bodies with
 * a sphere collider, moved by MoverMissile and free of gravity. All three carry the bullet tag.
 * Cold and Tail make the particles that trail behind the two slower ones, and Charge makes the
 * blast, which sticky rockets use too.
 */
using Content.Powers;
using Content.Weapons.Models;
using Engine.Particles.Emitters;

namespace Content.Weapons;

/// <summary>What leaves a muzzle: light, bullets, cases, rockets and snow.</summary>
static class Shots
{
    /// <summary>
    /// Read from the settings each time something is built, so a bullet or snowball takes the
    /// scheme that is set at that moment.
    /// </summary>
    static ProjectileImpactScheme impacts => SettingsManager.GameSettings.Misc.ProjectileImpacts;

    /// <summary>
    /// Shared by the streaks of all bullets, so a change to it at run time shows on each of them.
    /// </summary>
    static readonly Material glow = new() { Name = "Tracer", color = Palette.Yellow.Lighter(0.5f), glow = 1 };

    /// <summary>Seconds for which the light of a shot lasts.</summary>
    public const float FlashTime = 0.06f;

    /// <summary>
    /// Size scales the range of the light and the size of the particles, but not their number,
    /// speed or life: at 2 the light reaches 9 instead of 4.5, while the flash is as brief as ever.
    /// </summary>
    public static SceneObject Flash(float size) => new("MuzzleFlash")
    {
        Components = { new Light { color = Palette.Yellow.Lighter(0.3f), intensity = 0.9f, range = 4.5f * size } },
        Children =
        {
            new SceneObject("Star")
            {
                Components =
                {
                    new ParticleSystem
                    {
                        // With a rate of 0 the burst is the only source: two flames at once and no
                        // more, since it doesn't loop. They stay in the space of the muzzle, so
                        // the star moves along with the gun.
                        material = ParticleMaterials.Flame, loop = false, duration = 0.02f, rate = 0, bursts = [new(2)], worldSpace = false,
                        shape = new ConeShape { radius = 0.01f, angle = 4 }, startLife = 0.05f, startSpeed = (1, 2),
                        startSize = (0.22f * size, 0.34f * size), startTurn = (0, 360), startColors = [Palette.Yellow.Lighter(0.4f)],
                    },
                },
            },
            new SceneObject("Tongues")
            {
                Components =
                {
                    new ParticleSystem
                    {
                        material = ParticleMaterials.Spark, loop = false, duration = 0.02f, rate = 0, bursts = [new(6)],
                        shape = new ConeShape { radius = 0.01f, angle = 26 }, startLife = (0.03f, 0.06f), startSpeed = (6, 14),
                        startSize = (0.05f * size, 0.1f * size), startColors = [Palette.Yellow, Palette.Orange], streak = 0.03f,
                    },
                },
            },
        },
    };

    /// <summary>Of the police, who would rather have somebody alive.</summary>
    [Template("Weapons/WarningShot")]
    static SceneObject WarningShot() => Bullet(10, "WarningShot");

    /// <summary>Of gangsters, who have never been taught: whoever stands up to two or three of them has time to fire back.</summary>
    [Template("Weapons/HastyShot")]
    static SceneObject HastyShot() => Bullet(28, "HastyShot");

    /// <param name="name">Pellets are told by it.</param>
    public static SceneObject Bullet(int damage, string name = "Bullet") => new(name)
    {
        Tag = Tags.Bullet, Layer = Layers.IgnoreRaycast,
        Components =
        {
            new RayShoot { Damage = damage, Range = 300, LifeTime = 0.25f, impactScheme = impacts, hole = BulletHoles.Template,
                Trail = Streak(out var streak) },
            new Tracer(), streak,
        },
    };

    /// <summary>
    /// The out parameter hands the same renderer to two places: RayShoot gets it as Trail, and the
    /// component list then adds it as streak. Bullet must therefore set Trail before it names
    /// streak. Both points start at the origin, so the line has no length until they are set.
    /// </summary>
    static LineRenderer Streak(out LineRenderer streak) => streak = new()
    {
        material = glow, points = [default, default], startWidth = 0.01f, endWidth = 0.035f, startColor = Color.White with { A = 0 },
        castsShadow = false,
    };

    public static SceneObject Case(Mesh mesh) => new("Case")
    {
        Layer = Layers.IgnoreRaycast, Components = { new MeshRenderer { mesh = mesh, castsShadow = false }, new ShellCase() },
    };

    /// <summary>
    /// Continuous detection matters at this speed: at 48 metres a second and, say, 50 steps a
    /// second it moves nearly a metre a step, far more than its radius of 0.1, and could otherwise
    /// pass through a thin wall.
    /// </summary>
    public static SceneObject Rocket(int damage) => new("Rocket")
    {
        Tag = Tags.Bullet, Layer = Layers.Impact,
        Components =
        {
            new MeshRenderer { mesh = Thrown.Rocket }, new SphereCollider { radius = 0.1f },
            new Body { mass = 4, useGravity = false, detection = DetectionMode.Continuous, movesSmoothly = true },
            // 32 metres a second at first, 48 at most.
            new MoverMissile { Speed = 1600, SpeedMax = 2400, SpeedMult = 1600, LifeTime = 5 }, new PassesBorder(),
            Charge(damage, radius: 7),
            new AudioSource { clip = Resources.Load<AudioClip>("Sounds/Elements/Fire"), loop = true, playOnEnable = true, spatialBlend = 1,
                pitch = 1.6f, minDistance = 5 },
        },
        Children = { Tail() },
    };

    /// <summary>What bursts where it hits. Vehicles are heavy, so it pushes them so many times as hard as people.</summary>
    public static Damage Charge(int damage, float radius) => new()
    {
        Damage = damage, Explosive = true, ExplosionRadius = radius, ExplosionForce = 6000, RagdollExplosionForce = 9,
        tagsForMultiplier = [Tags.Vehicle], multiplier = 60, Effect = Resources.Load<SceneObject>("Effects/Explosion"),
        waterSplashEffect = Resources.Load<SceneObject>("Effects/Splash"),
    };

    /// <summary>Whoever is close to where it bursts stands in ice.</summary>
    public static SceneObject Snowball()
    {
        // It only has to reach people: the ice does the rest.
        var explosion = new ProgressiveExplosion { Damage = 6, Force = 0 };
        // One object with two roles: it is a child of the snowball, so it is seen in flight, and
        // it is the Effect of FreezingBullet. Both places have to name the same one.
        var ball = new SceneObject("Flying") { Components = { new MeshRenderer { mesh = Thrown.Snowball } }, Children = { Cold() } };
        // The explosion is shared in the same way, between Burst and FreezingBullet. Burst starts
        // inactive, so neither the explosion nor the ice goes off until something activates it.
        // Speed and SpeedMax are equal, so the ball doesn't speed up as a rocket does.
        return new("Snowball")
        {
            Tag = Tags.Bullet, Layer = Layers.Impact,
            Components =
            {
                new SphereCollider { radius = 0.11f },
                new Body { mass = 3, useGravity = false, detection = DetectionMode.Continuous, movesSmoothly = true },
                // 34 metres a second.
                new MoverMissile { Speed = 1700, SpeedMax = 1700, LifeTime = 6 }, new PassesBorder(),
                new AudioSource { spatialBlend = 1, minDistance = 8, maxDistance = 100 },
                new FreezingBullet
                {
                    Effect = ball, explosion = explosion, m_Radius = 2.4f, m_ParalyzeDuration = 4, m_ImpactScheme = impacts,
                    m_VegetationRadius = 2, m_ExplosionAudioClip = Resources.Load<AudioClip>("Sounds/Powers/IceBreaks"),
                    frozenEffect = Resources.Load<SceneObject>("Effects/IceCrystal")!.Find<GameplayEffect>(),
                    effectTemplate = Resources.Load<SceneObject>("Effects/Freeze")!.Find<AddMaterialOnHitEffect>(),
                },
            },
            Children = { ball, new SceneObject("Burst") { Active = false, Components = { explosion }, Children = { Ice.Burst(0.7f) } } },
        };
    }

    /// <summary>
    /// Counted by distance and not by time: 3 flakes a metre are about 100 a second at 34 metres a
    /// second, and none while the ball stands still.
    /// </summary>
    static SceneObject Cold() => new("Cold")
    {
        Components =
        {
            new ParticleSystem
            {
                material = ParticleMaterials.Soft, rate = 0, ratePerMetre = 3, shape = new SphereShape { radius = 0.06f },
                startLife = (0.3f, 0.7f), startSpeed = (0.1f, 0.5f), startSize = (0.08f, 0.2f),
                startColors = [Color.White, Ice.Bright], colorOverLife = [Color.White, Color.White with { A = 0 }],
            },
        },
    };

    static SceneObject Tail() => new("Tail")
    {
        Transform = { LocalPosition = new(0, 0, -0.3f) },
        Components =
        {
            new ParticleSystem
            {
                // Three puffs a metre keep the trail equally dense while the rocket speeds up. The
                // colour goes from orange to white and then to clear, so the smoke looks lit by
                // the fire only close to the rocket.
                material = ParticleMaterials.Smoke, rate = 0, ratePerMetre = 3, shape = new SphereShape { radius = 0.04f },
                startLife = (0.6f, 1.2f), startSpeed = (0.1f, 0.4f), startSize = (0.18f, 0.34f), startTurn = (0, 360),
                startColors = [Palette.Chalk with { A = 0.7f }], sizeOverLife = [0.6f, 1.4f, 2],
                colorOverLife = [Palette.Orange, Color.White, Color.White with { A = 0 }],
            },
            new Light { color = Palette.Orange, intensity = 1.2f, range = 6 },
        },
    };
}
