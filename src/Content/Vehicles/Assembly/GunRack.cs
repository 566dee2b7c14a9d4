using Content.Weapons;
using static Content.Things.Placing;

namespace Content.Vehicles.Assembly;

/// <summary>The guns of vehicles and machines: bigger than what people carry, and never empty.</summary>
static class GunRack
{
    const int Plenty = 100_000;

    /// <param name="length">Metres from the rack to the muzzle.</param>
    /// <param name="launchers">One of them is in use.</param>
    public static SceneObject Build(string name, float length, string[] targets, params WeaponLauncher[] launchers) => new(name)
    {
        Components = { new WeaponController { TargetTag = targets } }, Children = { launchers.Select(launcher => Mount(launcher, length)) },
    };

    /// <param name="range">Metres at which machines begin to fire that drive themselves. The player fires whenever he likes.</param>
    public static WeaponLauncher Shells(string name, int damage, float interval, float range) => new()
    {
        gunName = name, gunType = GunType.Rpg, Missile = Shots.Rocket(damage), Muzzle = Shots.Flash(3.5f), MuzzleLifeTime = Shots.FlashTime,
        FireRate = interval, Spread = 0.6f, InfinityAmmo = true, range = range,
        SoundGun = [Resources.Load<AudioClip>("Sounds/Weapons/Rocket")!],
    };

    public static WeaponLauncher Bullets(string name, int damage, float spread, float range) => new()
    {
        gunName = name, gunType = GunType.Minigun, Missile = Shots.Bullet(damage), Muzzle = Shots.Flash(3.6f),
        MuzzleLifeTime = Shots.FlashTime,
        FireRate = 0.11f, Spread = spread, InfinityAmmo = true, range = range,
        SoundGun = [Resources.Load<AudioClip>("Sounds/Weapons/Minigun")!],
    };

    /// <summary>Is loaded only when it comes, so that the hero has two seconds to see it.</summary>
    public static WeaponLauncher Unloaded(this WeaponLauncher launcher)
    {
        (launcher.InfinityAmmo, launcher.Ammo, launcher.ReloadTime) = (false, 0, 2);
        launcher.AmmoMax = launcher.AmmoReserve = Plenty;
        return launcher;
    }

    /// <summary>The player fires it from the driver's seat.</summary>
    /// <param name="freedom">Degrees that it turns on its own.</param>
    public static void GiveTrigger(this SceneObject rack, VehicleType vehicle, string button, float freedom) =>
        rack.Components.Add(new PlayerGunHandle { buttonName = button, VehicleType = vehicle, limitFixAngle = true,
            maxFixAngle = freedom });

    static SceneObject Mount(WeaponLauncher launcher, float length)
    {
        var muzzle = new SceneObject("Muzzle").At(0, 0, length);
        launcher.MissileOuter = [muzzle.Transform];
        launcher.audioSource = new() { spatialBlend = 1, minDistance = 12, maxDistance = 220 };
        return new("Launcher") { Components = { launcher, launcher.audioSource }, Children = { muzzle } };
    }
}
