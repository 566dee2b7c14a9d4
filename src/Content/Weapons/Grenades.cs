/*
 * Builds the two throwables, a grenade and a molotov, as object trees: the ones that fly, and
 * plain ones for the hand that hold a mesh and a type but no body or collider. All and InHand
 * build new objects at each read, so a caller that wants the same ones again has to keep them. The
 * molotov carries a whole bottle and an inactive fire side by side, and its MolotovExplosion
 * refers to both. Puddle makes each of the fire's five burning spots, which share the one soot
 * material.
 */
using Content.Weapons.Models;
using Engine.Particles.Emitters;

namespace Content.Weapons;

/// <summary>What is thrown.</summary>
static class Grenades
{
    /// <summary>Below the flames.</summary>
    static readonly Material burnt = new()
        { Name = "Soot", texture = ParticleMaterials.Soft.texture, blend = BlendMode.Transparent, decal = true, queue = -1 };

    /// <summary>
    /// Both factories put a WeaponInfo on their root, and the null-forgiving marks rest on that:
    /// without it a null would slip into the array.
    /// </summary>
    public static WeaponInfo[] All => [Grenade().Find<WeaponInfo>()!, Molotov().Find<WeaponInfo>()!];

    /// <summary>In the hand, until it flies.</summary>
    public static SceneObject[] InHand =>
    [
        Shown(GunType.Grenade, Thrown.Grenade), Shown(GunType.Molotov, Thrown.Bottle),
    ];

    static SceneObject Shown(GunType type, Mesh mesh) => new($"{type}InHand")
    {
        Components = { new MeshRenderer { mesh = mesh }, new GrenadeMesh { grenadeType = type } },
    };

    static SceneObject Grenade()
    {
        // The charge is adjusted after it is made, and the same instance then goes into the
        // component list below.
        var charge = Shots.Charge(180, radius: 8);
        (charge.HitedActive, charge.TimeActive) = (false, 2.2f);
        return new("Grenade")
        {
            Tag = Tags.Bullet, Layer = Layers.Impact,
            Components =
            {
                new WeaponInfo { gunType = GunType.Grenade }, new MeshRenderer { mesh = Thrown.Grenade },
                new SphereCollider { radius = 0.06f },
                new Body { mass = 0.16f, angularDrag = 2, detection = DetectionMode.Continuous, movesSmoothly = true }, charge,
            },
        };
    }

    static SceneObject Molotov()
    {
        // The wick hangs under the bottle, not under the root, so that it goes wherever the bottle
        // goes. Its mesh has no tint of its own, hence the separate material.
        var bottle = new SceneObject("Bottle")
        {
            Components = { new MeshRenderer { mesh = Thrown.Bottle } },
            Children = { new SceneObject("Wick") { Components = { new MeshRenderer { mesh = Thrown.Flame, material = Palette.Ember } } } },
        };
        // Inactive at first, so the light and the roar, which is set to play on enable, wait until
        // the fire is switched on.
        var fire = new SceneObject("Fire")
        {
            Active = false,
            Components =
            {
                new MolotovSoundBreak
                {
                    // Each read of Glass loads the same path, so the three entries are the same
                    // sound.
                    impactsGlass = [Glass, Glass, Glass], Fire = Resources.Load<AudioClip>("Sounds/Elements/Ignite"),
                },
                new AudioSource { spatialBlend = 1, minDistance = 5, maxDistance = 50 },
                new Light { color = Palette.Orange, intensity = 1.6f, range = 12 },
            },
        };
        // This source is for the sounds of breaking. The looping roar gets a second source, on the
        // first puddle.
        fire.Find<MolotovSoundBreak>()!.audioSource = fire.Find<AudioSource>();
        // The middle has to stay first, because the roar is added to Children[0] below. The other
        // four lie about 1.4 to 1.5 metres out, as (-1, 1.1) gives 1.49, which is well within the
        // explosionRadius of 3.5.
        foreach (var place in new Vector3[] { default, new(1.3f, 0.2f, 0.4f), new(-1, 0.2f, 1.1f), new(0.3f, 0.2f, -1.4f),
            new(-1.4f, 0.2f, -0.5f) })
            fire.Children.Add(Puddle(place));
        // One fire roars for all, until it has burnt down.
        fire.Children[0].Components.Add(new AudioSource { clip = Resources.Load<AudioClip>("Sounds/Elements/Fire"), loop = true,
            playOnEnable = true, spatialBlend = 1, minDistance = 5, maxDistance = 50 });
        // Bottle and fire must be the same instances in MolotovExplosion and in Children;
        // otherwise it would refer to objects that are not part of this molotov.
        return new("Molotov")
        {
            Tag = Tags.Bullet, Layer = Layers.Impact,
            Components =
            {
                new WeaponInfo { gunType = GunType.Molotov }, new SphereCollider { radius = 0.07f },
                new Body { mass = 0.18f, detection = DetectionMode.Continuous, movesSmoothly = true },
                // A bottle this light breaks at a few metres a second.
                new MolotovExplosion
                {
                    unbreakedObject = bottle, explosionObject = fire, explosionRadius = 3.5f, minimalExplosionImpulse = 0.5f
                },
                new Resetor(), new Poolable { autoPushTime = 14 },
            },
            Children = { bottle, fire },
        };
    }

    static AudioClip Glass => Resources.Load<AudioClip>("Sounds/Things/Glass")!;

    static SceneObject Puddle(Vector3 at)
    {
        // A pitch of -90 turns the z axis straight up, so the flames rise from the ground.
        var flames = new SceneObject("Flames")
        {
            Transform = { LocalRotation = Maths.Euler(-90, 0) },
            Components =
            {
                new ParticleSystem
                {
                    // At 22 a second and a mean life of 0.65 seconds, about 14 flames burn at once
                    // in each puddle.
                    material = ParticleMaterials.Flame, rate = 22, shape = new ConeShape { radius = 0.8f, angle = 8 },
                    startLife = (0.4f, 0.9f), startSpeed = (0.8f, 2), startSize = 1.5f, gravity = -0.1f, turbulence = 1,
                    sizeOverLife = [0.5f, 0.9f, 0.6f, 0.1f],
                    colorOverLife = [Palette.Yellow.Lighter(0.4f), Palette.Yellow, Palette.Orange, Palette.Red with { A = 0.4f }],
                },
            },
        };
        var soot = new SceneObject("Soot")
        {
            Components =
            {
                new Decal
                {
                    // The darkness is set here and not in the shared material. At 2.6 across, the
                    // soot reaches half a metre past the flames' base, which is 1.6 wide.
                    material = burnt, color = Palette.Ink with { A = 0.8f }, size = new(2.6f), detail = 4, clearance = 0.05f,
                    surfaceMask = Layers.Mask(Layers.Default, Layers.Climbable, Layers.Ground),
                },
            },
        };
        return new SceneObject("Puddle")
        {
            Transform = { LocalPosition = at },
            Components =
            {
                new DecalInstanced { Fire = flames.Find<ParticleSystem>()!, Exlosion = flames.Transform, decal = soot.Find<Decal>() },
            },
            Children = { flames, soot },
        };
    }
}
