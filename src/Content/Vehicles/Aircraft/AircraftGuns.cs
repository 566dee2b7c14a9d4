/*
 * Builds the guns that the helicopters carry. Minigun and Pod each make a muzzle, a mesh and
 * launcher settings, and Armed joins them with a sound source into one object. The caller then
 * passes that object to Rack, which puts it below a WeaponController that knows the tags to aim
 * at.
 */
using Content.Vehicles.Bodywork;
using Content.Weapons;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Vehicles.Aircraft;

/// <summary>What helicopters shoot with.</summary>
static class AircraftGuns
{
    public static SceneObject Rack(SceneObject launcher, string[] targets) =>
        new("Rack") { Components = { new WeaponController { TargetTag = targets } }, Children = { launcher } };

    /// <param name="spread">Degrees.</param>
    public static SceneObject Minigun(int damage, float spread = 1.2f)
    {
        // The launcher refers to this object's transform and Armed makes the same object a child,
        // so it has to exist before both. It stands at the barrels' front end: 0.5 + 0.9 / 2 =
        // 0.95.
        var muzzle = new SceneObject("Muzzle").At(0, 0, 0.95f);
        return Armed("Minigun", Shapes.Combine(
            Shapes.Cylinder(0.025f, 0.9f, 6).Moved(0.06f, 0, 0).Ring(5).Turned(pitch: 90).Moved(0, 0, 0.5f),
            Shapes.Sphere(0.2f, 10)).Tinted(Palette.Ink), muzzle, new()
            {
                gunType = GunType.Minigun, Missile = Shots.Bullet(damage), MissileOuter = [muzzle.Transform], Muzzle = Shots.Flash(1.4f),
                MuzzleLifeTime = Shots.FlashTime,
                FireRate = 0.09f, Spread = spread, InfinityAmmo = true, range = 300,
                SoundGun = [Resources.Load<AudioClip>("Sounds/Weapons/Minigun")!],
            });
    }

    public static SceneObject Pod(int damage, float spread = 1.5f)
    {
        // The tube ends at 0.55, half its length of 1.1, so rockets start 0.35 ahead of its mouth.
        var muzzle = new SceneObject("Muzzle").At(0, 0, 0.9f);
        return Armed("Rocket pod", Shapes.Combine(
            Shapes.Cylinder(0.2f, 1.1f, 10).Turned(pitch: 90).Tinted(Palette.Slate),
            Post(Palette.Ink, 0.04f, 0.02f, 0.1f).Ring(5).Turned(pitch: 90).Moved(0, 0, 0.55f)), muzzle, new()
            {
                gunType = GunType.Rpg, Missile = Shots.Rocket(damage), MissileOuter = [muzzle.Transform], Muzzle = Shots.Flash(2),
                MuzzleLifeTime = Shots.FlashTime,
                FireRate = 1.1f, Spread = spread, InfinityAmmo = true, range = 300,
                SoundGun = [Resources.Load<AudioClip>("Sounds/Weapons/Rocket")!],
            });
    }

    static SceneObject Armed(string name, Mesh looks, SceneObject muzzle, WeaponLauncher launcher)
    {
        // The launcher keeps a reference to the source, and the same instance must go into the
        // components below, or it would belong to no object.
        launcher.audioSource = new() { spatialBlend = 1, minDistance = 12, maxDistance = 220 };
        return new(name) { Components = { new MeshRenderer { mesh = looks, material = Paintwork.Trim }, launcher, launcher.audioSource },
            Children = { muzzle } };
    }
}
