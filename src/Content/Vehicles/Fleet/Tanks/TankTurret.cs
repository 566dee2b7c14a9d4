using Content.Vehicles.Bodywork;
using Content.Weapons;
using static Content.Things.Placing;
using static Content.Vehicles.Fleet.Tanks.TankLook;

namespace Content.Vehicles.Fleet.Tanks;

/// <summary>A turret with its cannon and the machine gun on top, ready for somebody to aim them.</summary>
sealed class TankTurret
{
    /// <param name="speed">Degrees a second.</param>
    public TankTurret(TankLook look, float speed, WeaponLauncher cannon, WeaponLauncher machineGun, params string[] targets)
    {
        Aim = new SceneObject("Aim point").At(0, TurretHeight, 20);
        Cannon = Gun("Gun", cannon, 3.5f, targets);
        MachineGun = Gun("Machine gun", machineGun, 0.8f, targets).At(0.4f, 1, 0.1f);
        MachineGun.Components.Add(
            new MeshRenderer { mesh = Shapes.Cylinder(0.035f, 0.8f, 8).Turned(90).Moved(0, 0, 0.4f).Tinted(Palette.Ink), material = Paintwork.Trim });
        Lookout = new SceneObject("Lookout").At(0, 1.25f, 0);
        var barrel = new SceneObject("Cannon")
        {
            Components = { new MeshRenderer { mesh = look.Barrel, material = Paintwork.Trim } }, Children = { Cannon },
        }.At(0, 0.42f, 0.9f);
        Whole = new SceneObject("Turret")
        {
            Components =
            {
                new MeshRenderer { mesh = look.Turret, material = Paintwork.Trim },
                new TankTowerControl { horizontalSpeed = speed, verticalSpeed = speed / 2, cannonTransform = barrel.Transform, localVirtualTarget = Aim.Transform },
            },
            Children = { barrel, MachineGun, Lookout },
        }.At(0, TurretHeight, TurretAhead);
    }

    public SceneObject Whole { get; }

    /// <summary>Beside the turret on the hull.</summary>
    public SceneObject Aim { get; }

    /// <summary>The racks, which aim a little on their own.</summary>
    public SceneObject Cannon { get; }

    public SceneObject MachineGun { get; }

    public SceneObject Lookout { get; }

    public static WeaponLauncher Shells(int damage, float interval, float range) => new()
    {
        gunName = "Cannon", gunType = GunType.Rpg, Missile = Shots.Rocket(damage), Muzzle = Shots.Flash(3.5f), MuzzleLifeTime = Shots.FlashTime,
        FireRate = interval, Spread = 0.6f, InfinityAmmo = true, range = range, SoundGun = [Resources.Load<AudioClip>("Sounds/Weapons/Rocket")!],
    };

    public static WeaponLauncher Bullets(int damage, float spread, float range) => new()
    {
        gunName = "Machine gun", gunType = GunType.Minigun, Missile = Shots.Bullet(damage), Muzzle = Shots.Flash(1.2f), MuzzleLifeTime = Shots.FlashTime,
        FireRate = 0.11f, Spread = spread, InfinityAmmo = true, range = range, SoundGun = [Resources.Load<AudioClip>("Sounds/Weapons/Minigun")!],
    };

    /// <param name="length">From the rack to the muzzle.</param>
    public static SceneObject Gun(string name, WeaponLauncher launcher, float length, params string[] targets)
    {
        var muzzle = new SceneObject("Muzzle").At(0, 0, length);
        launcher.MissileOuter = [muzzle.Transform];
        launcher.audioSource = new() { spatialBlend = 1, minDistance = 8, maxDistance = 140 };
        return new(name)
        {
            Components = { new WeaponController { TargetTag = targets } },
            Children = { new SceneObject("Launcher") { Components = { launcher, launcher.audioSource }, Children = { muzzle } } },
        };
    }
}
