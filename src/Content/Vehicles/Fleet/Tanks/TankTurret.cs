using Content.Vehicles.Assembly;
using Content.Vehicles.Bodywork;
using static Content.Things.Placing;
using static Content.Vehicles.Fleet.Tanks.TankLook;

namespace Content.Vehicles.Fleet.Tanks;

/// <summary>A turret with its cannon and the machine gun on top, ready for somebody to aim them.</summary>
sealed class TankTurret
{
    /// <summary>Metres above the ground: lower, the sign for whoever means the tank would hang in it.</summary>
    public const float SignHeight = 3.2f;

    /// <param name="speed">Degrees a second.</param>
    public TankTurret(TankLook look, float speed, WeaponLauncher cannon, WeaponLauncher machineGun, params string[] targets)
    {
        Aim = new SceneObject("Aim point").At(0, TurretHeight, 20);
        Cannon = GunRack.Build("Gun", 3.5f, targets, cannon);
        MachineGun = GunRack.Build("Machine gun", 0.8f, targets, machineGun).At(0.4f, 1, 0.1f);
        MachineGun.Components.Add(
            new MeshRenderer { mesh = Shapes.Cylinder(0.035f, 0.8f, 8).Turned(90).Moved(0, 0, 0.4f).Tinted(Palette.Ink),
                material = Paintwork.Trim });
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
                new TankTowerControl { horizontalSpeed = speed, verticalSpeed = speed / 2, cannonTransform = barrel.Transform,
                    localVirtualTarget = Aim.Transform },
            },
            Children = { barrel, MachineGun, Lookout },
        }.At(0, TurretHeight, TurretAhead);
    }

    /// <summary>Whoever sits below it fires its guns.</summary>
    public static TankTurret ForHero(TankLook look)
    {
        var turret = new TankTurret(look, 34, GunRack.Shells("Cannon", 420, 1.4f, 0), GunRack.Bullets("Machine gun", 24, 1.2f, 0),
            Tags.Enemy, Tags.Vehicle);
        turret.Cannon.GiveTrigger(VehicleType.Tank, "TankRockets", freedom: 6);
        turret.MachineGun.GiveTrigger(VehicleType.Tank, "TankMinigun", freedom: 60);
        return turret;
    }

    public SceneObject Whole { get; }

    /// <summary>Beside the turret on the hull.</summary>
    public SceneObject Aim { get; }

    /// <summary>The racks, which aim a little on their own.</summary>
    public SceneObject Cannon { get; }

    public SceneObject MachineGun { get; }

    public SceneObject Lookout { get; }
}
