/*
 * Builds melee weapons as scene objects out of grips and the blades that Edge makes. Chainsaw,
 * Pair and OwnKatanas first make the parts, then point the weapon's fields at them, and last pass
 * both to Held, which adds the shared sounds and target mask and hangs the parts below the weapon.
 * A part that is pointed at but not passed to Held would stay outside the weapon. Blade colliders
 * start disabled, so a blade touches nobody until its collider is switched on.
 */
using App.Butcher;
using Content.Weapons.Models;

namespace Content.Weapons;

/// <summary>What is swung, as it hangs in a hand: the chainsaw, katanas and knives.</summary>
static class Swords
{
    /// <summary>Metres at which somebody is a target: the swing itself, or a step, brings the blade up to him.</summary>
    const float Reach = 1.9f;

    /// <summary>
    /// One bit for each layer that can be hit; a layer that isn't named here is left out of the
    /// targets.
    /// </summary>
    const int Cuts = 1 << Layers.Default | 1 << Layers.Impact | 1 << Layers.Enemy;

    static AudioClip[] Sounds(params string[] names) => [.. names.Select(name => Resources.Load<AudioClip>($"Sounds/{name}")!)];

    /// <summary>
    /// Builds new weapons each time it is read, so keep the result instead of asking twice for the
    /// same one.
    /// </summary>
    public static SceneObject[] All => [Chainsaw(), Pair(new DoubleKnives(), Cutting.Knife, 0.32f), Pair(Katanas(), Cutting.Katana, 0.92f)];

    static DoubleKatana Katanas() => new() { damage = 35 };

    /// <summary>In both hands of a hero who fights with them whenever he has chosen no weapon.</summary>
    public static SceneObject OwnKatanas()
    {
        var (right, left) = (KatanaIn("Right"), KatanaIn("Left"));
        return Held("Own katanas", new DoubleKatanaUnarmed
        {
            weaponModelLeftHand = left.Transform, weaponCollider = [right.Find<MeleeWeaponTrigger>()!, left.Find<MeleeWeaponTrigger>()!],
            weaponMeshCollider = [right.Find<Collider>()!, left.Find<Collider>()!],
        }, right, left);
    }

    /// <summary>
    /// The same box that Pair works out for a length of 0.92: 0.92 / 2 + 0.06 = 0.52. Change both
    /// together, or the two kinds of katana will reach differently.
    /// </summary>
    static SceneObject KatanaIn(string hand) => Edge(hand, Cutting.Katana, new(0.06f, 0.1f, 0.92f), new(0, 0, 0.52f));

    static SceneObject Chainsaw()
    {
        var (model, grip) = (Edge("Model", Cutting.Chainsaw, new(0.06f, 0.16f, 0.6f), new(0, 0.02f, 0.58f)), Grip("Grip", new(-8, 0, 0)));
        var saw = new MeleeWeaponBase
        {
            gunName = "Chainsaw", gunType = GunType.Chainsaw, animationCountBaseAttack = 2, animationCountExtraAttack = 2,
            maxDistance = Reach,
            weaponModel = model.Transform, weaponCollider = model.Find<MeleeWeaponTrigger>(),
            weaponMeshCollider = [model.Find<Collider>()!],
            idleGrip = grip, runGrip = grip, attackGrip = grip,
        };
        model.Children.Add(new SceneObject("LeftGrip") { Transform = { LocalPosition = new(0, 0.22f, 0.24f) } });
        // The left grip is the first child, as Edge adds none. It hangs on the model, so the left
        // hand follows the saw.
        saw.leftHandPosition = model.Children[0].Transform;
        return Held("Chainsaw", saw, model, grip.Object).With(new ChainsawSound
        {
            AttackClip = Resources.Load<AudioClip>("Sounds/Weapons/SawCut"), IdleClip = Resources.Load<AudioClip>("Sounds/Weapons/SawIdle"),
        });
    }

    static SceneObject Pair(DoubleKnives knives, Mesh mesh, float length)
    {
        // The box begins 0.06 in front of the hand: a knife of 0.32 has its middle at 0.22 and
        // cuts from 0.06 to 0.38.
        var (size, middle) = (new Vector3(0.06f, 0.1f, length), new Vector3(0, 0, length / 2 + 0.06f));
        var (right, left, grip) = (Edge("Right", mesh, size, middle), Edge("Left", mesh, size, middle), Grip("Grip", new(-20, 0, 0)));
        (knives.animationCountBaseAttack, knives.animationCountExtraAttack, knives.maxDistance) = (2, 2, Reach);
        (knives.weaponModelRightHand, knives.weaponModelLeftHand) = (right.Transform, left.Transform);
        knives.weaponCollider = [right.Find<MeleeWeaponTrigger>()!, left.Find<MeleeWeaponTrigger>()!];
        knives.weaponMeshCollider = [right.Find<Collider>()!, left.Find<Collider>()!];
        (knives.idleGrip, knives.runGrip, knives.attackGrip) = (grip, grip, grip);
        return Held(knives.gunName, knives, right, left, grip.Object);
    }

    /// <summary>
    /// The sounds and the mask set here replace whatever the weapon came with.
    /// </summary>
    static SceneObject Held(string name, Blade weapon, params SceneObject[] parts)
    {
        weapon.swingSounds = Sounds("Weapons/Blade");
        weapon.humanHitSounds = Sounds("Weapons/Cut", "Fighting/Hit");
        weapon.nonHumanHitSounds = Sounds("Weapons/Clang");
        weapon.targetMask = Cuts;
        var held = new SceneObject(name)
        {
            Components = { weapon, new AudioSource { spatialBlend = 1, minDistance = 4, maxDistance = 60 } }
        };
        held.Children.Add(parts);
        return held;
    }

    /// <summary>A body of its own, so that it doesn't speak for the whole person.</summary>
    static SceneObject Edge(string name, Mesh mesh, Vector3 size, Vector3 middle) => new(name)
    {
        Layer = Layers.IgnoreRaycast,
        Components =
        {
            new MeshRenderer { mesh = mesh }, new BoxCollider { size = size, center = middle, isTrigger = true, Enabled = false },
            new Body { isKinematic = true }, new MeleeWeaponTrigger(),
        },
    };

    /// <summary>
    /// Returns the transform, which the weapon's fields need; callers pass its Object to Held.
    /// </summary>
    static Transform Grip(string name, Vector3 turn) => new SceneObject(name) { Transform = { LocalEulerAngles = turn } }.Transform;
}
