/*
 * Describes a ranged attack and builds the projectiles and two of the effects that go with it.
 * Stone, Mortar, Rubble, Boulder and Venom each pick a mover and a burst and leave the assembly to
 * Thrown, which puts both on one object with mesh, collider, body and trail. Shattering and Venom
 * exchange the effect on the charge before it goes there. AtUnreachable refers to a projectile
 * only by name, and Named turns that into a template path, so both spellings have to agree.
 */
using Content.Effects;
using Content.Weapons;
using Engine.Particles.Emitters;
using static Content.Effects.Fleeting;

namespace Content.Bosses;

/// <summary>What bosses throw.</summary>
static class Missiles
{
    /// <summary>For somebody on a roof or in the air, to whom no way leads and who isn't far away. He sees where it comes down.</summary>
    /// <param name="number">Of the attack, for the animator.</param>
    public static BossMagicBehaviour AtUnreachable(int number, string projectile, int count) => new()
    {
        Id = number, magicType = MagicType.Projectiles, PredictTargetPosition = false, CastCount = count, ProjectilesPerCast = 1,
        FireRate = 0.8f, WaitAfterDelay = 1.2f, FireProjectile_Player = Named(projectile), FireProjectile_NPC = Named(projectile),
        AttackConditions = new()
        {
            Name = "Roof", conditions =
            [
                new CooldownCondition { CooldownTime = 5 }, new NavmeshableCondition { Not = true },
                new DistanceCondition { mode = DistanceComparsion.HigherOrEqual, Distance = 7 }, new DistanceCondition { Distance = 90 },
            ],
        },
    };

    /// <summary>
    /// "Mortar" becomes "Bosses/Mortar", the path in that template's attribute. The exclamation
    /// marks check nothing at run time, so a new name needs a template of the same path.
    /// </summary>
    public static WeaponBase Named(string name) => Resources.Load<SceneObject>("Bosses/" + name)!.Find<WeaponBase>()!;

    /// <summary>A stone that flies straight on; whoever steps aside is missed.</summary>
    [Template("Bosses/Stone")]
    static SceneObject Stone() => Thrown("Stone", Palette.Stone, 0.45f,
        new MoverBullet { Lifetime = 4, Speed = 24, SpeedMax = 30, SpeedMult = 3 }, Shattering(5, 2.2f), gravity: false);

    /// <summary>Bursts where it comes down. Whoever throws it pushes it harder the farther it has to go, and with this mass and drag
    /// it gets there, from 12 m to 70.</summary>
    [Template("Bosses/Mortar")]
    static SceneObject Mortar()
    {
        // Keeps the effect that the charge comes with; only stone and venom replace theirs.
        var mortar = Thrown("Mortar", Palette.Orange, 0.6f, new MoverBullet { Lifetime = 8, RigidbodyProjectile = true },
            Shots.Charge(7, 3.6f), gravity: true);
        // Thrown gives every projectile a mass of 0.68 and no drag, so the two values can be
        // replaced only once it has returned.
        var body = mortar.Find<Body>()!;
        (body.mass, body.drag) = (0.31f, 0.8f);
        return mortar;
    }

    /// <summary>
    /// The heaviest hit among these: 26 damage within 3.6 m, against 11 within 3 m for the boulder.
    /// </summary>
    [Template("Bosses/Rubble")]
    static SceneObject Rubble() => Thrown("Rubble", Palette.Asphalt, 0.9f, Lob(), Shattering(26, 3.6f), gravity: true);

    [Template("Bosses/Boulder")]
    static SceneObject Boulder() => Thrown("Boulder", Palette.Stone, 0.7f, Lob(), Shattering(11, 3), gravity: true);

    [Template("Bosses/Venom")]
    static SceneObject Venom()
    {
        var burst = Shots.Charge(12, 3.4f);
        // Only the look changes; damage and radius stay as passed to the charge.
        burst.Effect = Resources.Load<SceneObject>("Effects/VenomBurst");
        return Thrown("Venom", Palette.Green.Lighter(0.25f), 0.6f, Lob(), burst, gravity: true);
    }

    /// <summary>Stone bursts into dust and splinters, not into flames that hide everything.</summary>
    static Damage Shattering(int damage, float radius)
    {
        var burst = Shots.Charge(damage, radius);
        burst.Effect = Resources.Load<SceneObject>("Effects/BossBlow");
        return burst;
    }

    /// <summary>
    /// Makes a new mover for each projectile, since it becomes a component of that one object.
    /// </summary>
    static MoverLob Lob() => new() { landingMark = Resources.Load<SceneObject>("Effects/LandingMark") };

    /// <summary>
    /// Mover and burst become components of the new object, so callers pass fresh ones. The
    /// collider has 0.8 of the drawn radius: a mortar of 0.6 m collides at 0.48 m. The trail's size
    /// follows the radius too.
    /// </summary>
    static SceneObject Thrown(string name, Color color, float radius, WeaponBase mover, Damage burst, bool gravity)
    {
        // Monsters.Build puts this tag on a boss. The assignment replaces the whole list, so tags
        // that a caller set earlier are lost.
        burst.IgnoreTag = [Tags.Boss];
        return new(name)
        {
            Tag = Tags.Bullet, Layer = Layers.Impact,
            Components =
            {
                new MeshRenderer { mesh = Shapes.Sphere(radius, 7).Tinted(color).Faceted() }, new SphereCollider { radius = radius * 0.8f },
                new Body { mass = 0.68f, useGravity = gravity, drag = 0, detection = DetectionMode.Continuous, movesSmoothly = true },
                mover, burst,
            },
            Children =
            {
                Part("Trail", new ParticleSystem
                {
                    material = ParticleMaterials.Smoke, rate = 45, shape = new SphereShape { radius = radius * 0.5f },
                    startLife = (0.4f, 0.9f), startSpeed = (0, 0.5f), startSize = (radius, radius * 2),
                    startColors = [color with { A = 0.6f }], colorOverLife = [Color.White, Color.White with { A = 0 }],
                }),
            },
        };
    }

    /// <summary>
    /// Rings start for 2.4 s and live 0.8 s, so the last is gone after 3.2 s, the time given to the
    /// effect. Each shrinks from 6 to 4.2.
    /// </summary>
    [Template("Effects/LandingMark")]
    static SceneObject LandingMark() => Effect("Landing mark", 3.2f, null, Part("Ring", new ParticleSystem
    {
        material = EffectPictures.Ring, isFlat = true, loop = false, duration = 2.4f, rate = 4, bursts = [new(1)], startLife = 0.8f,
        startSpeed = 0, startSize = 6, startColors = [Palette.Red], sizeOverLife = [1, 0.7f],
        colorOverLife = [Color.White, Color.White with { A = 0.2f }],
    }));

    /// <summary>
    /// Drops live 1.2 s at most and the blow's sound lasts 1.4 s; both fit into the 2 s of the
    /// effect.
    /// </summary>
    [Template("Effects/VenomBurst")]
    static SceneObject VenomBurst() => Effect("Venom burst", 2, "Sounds/Bosses/Blow", Part("Drops", new ParticleSystem
    {
        material = ParticleMaterials.Soft, loop = false, duration = 0.2f, rate = 0, bursts = [new(50)],
        shape = new SphereShape { radius = 0.6f, half = Vector3.UnitY }, startLife = (0.6f, 1.2f), startSpeed = (4, 10),
        startSize = (0.3f, 0.9f), startColors = [Palette.Green.Lighter(0.25f), Palette.Yellow.Lighter(0.1f)], gravity = 1,
        colorOverLife = [Color.White, Color.White with { A = 0 }],
    }));
}
