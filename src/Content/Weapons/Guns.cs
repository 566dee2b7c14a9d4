/*
 * Builds the twelve guns as object trees. Nine differ only in numbers, meshes and sounds and go
 * through Gun, which completes the WeaponLauncher it is given; the flamethrower, beam gun and dart
 * gun have weapon components of their own and a method each. All four ways start with Body for the
 * root and then hang empty points on it for the left hand and the muzzle, at the places the
 * GunModel names. The weapon component joins the root first and is filled in afterwards, which
 * works because it stays the same instance.
 */
using Content.Effects;
using Content.Weapons.Models;

namespace Content.Weapons;

/// <summary>
/// The guns, as they hang in a hand. Pace (half the seconds between two shots), magazine and damage of each are here.
/// </summary>
static class Guns
{
    /// <summary>The number of a weapon's kind is added.</summary>
    const int NamesID = 21000;

    /// <summary>
    /// Each read builds all twelve anew. By the pace rule in the summary, the minigun's 0.025 means
    /// a shot every 0.05 seconds, so its 200 rounds last ten seconds; the pistol's 0.11 means about
    /// 4.5 shots a second.
    /// </summary>
    public static SceneObject[] All =>
    [
        Gun(GunType.Pistol, "Pistol", SmallGuns.Pistol, "Pistol", Shots.Bullet(20), new()
            { FireRate = 0.11f, Spread = 1.2f, AmmoMax = 12, AmmoCommonReserve = 48, ReloadTime = 1, range = 40 }),
        Gun(GunType.Revolver, "Revolver", SmallGuns.Revolver, "Revolver", Shots.Bullet(50), new()
            { FireRate = 0.22f, Spread = 0.6f, AmmoMax = 6, AmmoCommonReserve = 30, ReloadTime = 1.6f, range = 50 }, flash: 1.3f),
        Gun(GunType.Cq16, "Light rifle", LongGuns.Cq16, "LightRifle", Shots.Bullet(15), new()
            { isAutomat = true, FireRate = 0.04f, Spread = 2, AmmoMax = 30, AmmoCommonReserve = 90, ReloadTime = 1.2f, range = 45 }),
        Gun(GunType.Qk47, "Assault rifle", LongGuns.Qk47, "Rifle", Shots.Bullet(24), new()
            { isAutomat = true, FireRate = 0.055f, Spread = 1.8f, AmmoMax = 30, AmmoCommonReserve = 90, ReloadTime = 1.4f, range = 60 }),
        Gun(GunType.Carbine, "Carbine", LongGuns.Carbine, "Carbine", Shots.Bullet(60), new()
            { FireRate = 0.2f, Spread = 0.15f, AmmoMax = 24, AmmoCommonReserve = 72, ReloadTime = 1.5f, range = 120 }, flash: 1.2f),
        Gun(GunType.Shotgun, "Shotgun", LongGuns.Shotgun, "Shotgun", Shots.Bullet(14, "ShotgunBullet"), new()
            { FireRate = 0.4f, Spread = 6, NumBullet = 8, impactParticlesDensity = 3, AmmoMax = 8, AmmoCommonReserve = 32,
                ReloadTime = 1.8f, range = 18 },
            flash: 1.7f, shell: Thrown.ShotShell),
        Gun(GunType.Minigun, "Minigun", HeavyGuns.Minigun, "Minigun", Shots.Bullet(16), new()
            { isAutomat = true, FireRate = 0.025f, Spread = 2.6f, AmmoMax = 200, AmmoCommonReserve = 400, ReloadTime = 3, range = 70,
              TorqueSpeedAxis = new(0, 0, 1400) }, flash: 1.3f),
        Gun(GunType.Rpg, "Rocket launcher", HeavyGuns.Rpg, "Rocket", Shots.Rocket(220), new()
            { FireRate = 0.5f, Spread = 0, AmmoMax = 1, AmmoCommonReserve = 5, ReloadTime = 2.2f, range = 100 }, flash: 2, shell: null,
            hasShell: false),
        Gun(GunType.SnowGun, "Snow Gun", HeavyGuns.SnowGun, "Snow", Shots.Snowball(), new()
            { isAutomat = true, FireRate = 0.22f, Spread = 0.4f, AmmoMax = 12, AmmoCommonReserve = 48, ReloadTime = 1.6f, range = 40 },
            flash: 0, hasShell: false),
        Flamethrower(), BeamGun(), DartGun(),
    ];

    /// <param name="flash">The size of the light of its shot; 0 for none.</param>
    static SceneObject Gun(GunType type, string name, GunModel model, string sound, SceneObject missile, WeaponLauncher launcher,
        float flash = 1, Mesh? shell = null, bool hasShell = true)
    {
        // The root has to exist before the points, since Point adds its child to it.
        var gun = Body(name, model, launcher);
        var grip = Point(gun, "LeftGrip", model.LeftGrip);
        var outlet = Point(gun, "ShellOuter", model.Shell);
        // Cases leave to the right and upwards: the outlet's z axis becomes about (0.75, 0.64,
        // 0.13). A model's Shell point should therefore lie on the right side, at a positive x.
        outlet.LocalRotation = Maths.Euler(-40, 80);
        (launcher.gunName, launcher.gunType, launcher.leftHandPosition) = (name, type, grip);
        // The text's number follows from the enum's value, so reordering GunType would shift the
        // names of the guns.
        gun.Components.Add(new LocalizationGunItems { textID = NamesID + (int)type });
        // Nobody else keeps a gun in a hand going.
        launcher.OnActive = true;
        // A gun starts with a full magazine; the reserve comes on top of it.
        launcher.Ammo = launcher.AmmoMax;
        launcher.Missile = missile;
        // A flash of 0 leaves Muzzle null, as for the snow gun. Without a shell of its own a gun
        // throws Thrown.Shell, and only hasShell: false leaves Shell null; passing null for shell
        // does not.
        launcher.MissileOuter = [Point(gun, "Muzzle", model.Muzzle)];
        (launcher.Muzzle, launcher.MuzzleLifeTime) = (flash > 0 ? Shots.Flash(flash) : null, Shots.FlashTime);
        (launcher.Shell, launcher.ShellLifeTime, launcher.ShellOuter) =
            (hasShell ? Shots.Case(shell ?? Thrown.Shell) : null, 1.2f, [outlet]);
        // The sound is chosen by its own name, not the gun's: the assault rifle plays "Rifle". A
        // wrong name is not noticed by the compiler.
        launcher.SoundGun = [Resources.Load<AudioClip>($"Sounds/Weapons/{sound}")!];
        launcher.SoundReloading = Resources.Load<AudioClip>("Sounds/Weapons/Reload");
        launcher.SoundReloaded = Resources.Load<AudioClip>("Sounds/Weapons/Reloaded");
        // Only models with a separate magazine get a MagazineChange; revolver, minigun and snow
        // gun have none. The mesh is modelled in the gun's own space, so its piece stays at the
        // origin. For the shotgun this is the pump, for the launcher the rocket.
        if (model.Magazine is { } magazine)
            gun.Components.Add(new MagazineChange { magazine = Piece(gun, "Magazine", magazine), leftGrip = grip });
        // The barrels are modelled around their own axis and lifted here to the muzzle's height of
        // 0.09, so they turn in place. They are 0.6 long, and 0.32 + 0.6 = 0.92 is just where the
        // minigun's Muzzle lies. Change these numbers together.
        if (model.Barrels is { } barrels)
            launcher.TorqueObject = Piece(gun, "Barrels", barrels, new(0, 0.09f, 0.32f)).Object;
        return gun;
    }

    static SceneObject Flamethrower()
    {
        // The mask has one bit for each layer; shifts bind tighter than |, so no brackets are
        // needed.
        var flame = new FlamethrowerWeapon
        {
            fireClip = Resources.Load<AudioClip>("Sounds/Weapons/Flames"), reloadClip = Resources.Load<AudioClip>("Sounds/Weapons/Reload"),
            layerMask = 1 << Layers.Default | 1 << Layers.Impact | 1 << Layers.Climbable | 1 << Layers.Ground,
        };
        var gun = Body("Flamethrower", HeavyGuns.Flamethrower, flame);
        var nozzle = Point(gun, "Nozzle", HeavyGuns.Flamethrower.Muzzle);
        // The box reaches from z = 0 to z = 1, so a stretch of 5 along z makes it 5 long, starting
        // at the nozzle.
        var room = new SceneObject("Flame")
        {
            Layer = Layers.IgnoreRaycast, Active = false,
            // As long as its parent is stretched.
            Components = { new BoxCollider { center = new(0, 0, 0.5f), size = new(1.1f, 1.1f, 1), isTrigger = true },
                new Body { isKinematic = true }, new TriggerStaySensor() },
        };
        // The order counts: the room is child 0 and the flames are child 1, which is how the
        // particles are found below.
        nozzle.Object.Children.Add([room, Flames.Build()]);
        gun.Components.Add(new LocalizationFlameThowerItems { textID = NamesID + (int)GunType.Flamethrower });
        flame.leftHandPosition = Point(gun, "LeftGrip", HeavyGuns.Flamethrower.LeftGrip);
        (flame.flameOuter, flame.flameCollider) = (nozzle, room.Find<TriggerStaySensor>()!);
        // Has to come after the children are added, and breaks if another child is put before the
        // flames.
        flame.flameParticles = nozzle.Object.Children[1].Find<ParticlesGroup>();
        return gun;
    }

    static SceneObject BeamGun()
    {
        // A copy, so that the damage component is not put on the loaded resource itself.
        var ray = Resources.Load<SceneObject>("Beams/Strong")!.Copy().Felt(new LaserBeam { Damage = 4 }, 0.35f);
        var weapon = new BeamWeapon
        {
            gunName = "Beam Gun", range = 40, beam = ray, ActivatedSound = Resources.Load<AudioClip>("Sounds/Elements/Ignite"),
            DeactivatedSound = Resources.Load<AudioClip>("Sounds/Weapons/Reloaded"),
        };
        // Body gives the audio source no clip. Here it gets a looping one, while the sounds for
        // switching on and off are kept in the weapon.
        var gun = Body(weapon.gunName, HeavyGuns.BeamGun, weapon);
        (gun.Find<AudioSource>()!.clip, gun.Find<AudioSource>()!.loop) = (Resources.Load<AudioClip>("Sounds/Powers/HeatRay"), true);
        weapon.leftHandPosition = Point(gun, "LeftGrip", HeavyGuns.BeamGun.LeftGrip);
        // The very ray that the weapon refers to hangs on the muzzle and so follows the gun.
        Point(gun, "Muzzle", HeavyGuns.BeamGun.Muzzle).Object.Children.Add(ray);
        return gun;
    }

    static SceneObject DartGun()
    {
        // The mechanism comes ready from Syringes; only the two places that depend on this model
        // are added.
        var weapon = Syringes.Mechanism;
        var gun = Body("Head Cracker", HeavyGuns.DartGun, weapon);
        (weapon.leftHandPosition, weapon.bulletOut) =
            (Point(gun, "LeftGrip", HeavyGuns.DartGun.LeftGrip), Point(gun, "Muzzle", HeavyGuns.DartGun.Muzzle));
        return gun;
    }

    static SceneObject Body(string name, GunModel model, Component weapon) => new(name)
    {
        Components =
        {
            weapon, new AudioSource { spatialBlend = 1, minDistance = 12, maxDistance = 220, priority = 100 },
            new MeshRenderer { mesh = model.Body },
        },
    };

    /// <summary>
    /// Returns the transform and not the object, as launchers take transforms; its Object leads
    /// back to the child.
    /// </summary>
    static Transform Point(SceneObject gun, string name, Vector3 at)
    {
        var point = new SceneObject(name) { Transform = { LocalPosition = at } };
        gun.Children.Add(point);
        return point.Transform;
    }

    /// <summary>
    /// Without a place the piece sits at the gun's origin, which is right for meshes modelled in
    /// the gun's space.
    /// </summary>
    static Transform Piece(SceneObject gun, string name, Mesh mesh, Vector3 at = default)
    {
        var piece = Point(gun, name, at);
        piece.Object.Components.Add(new MeshRenderer { mesh = mesh });
        return piece;
    }
}
