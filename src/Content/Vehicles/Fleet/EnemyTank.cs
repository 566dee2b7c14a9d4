/*
 * Builds a computer-driven tank piece by piece, without CarBuilder. Build first makes the parts
 * that others must refer to, such as turret, cannon, lookout, fires, health and engine sound, and
 * then wires them into the components of the root object. The cannon and the machine gun both hang
 * from the turret, and each holds a launcher whose muzzle marks where shots leave. The hull and
 * turret meshes are made a second time for the wreck, so it keeps the look of the living tank.
 */
using App.Traffic;
using Content.Vehicles.Assembly;
using Content.Vehicles.Bodywork;
using Content.Weapons;
using static Content.Things.Placing;

namespace Content.Vehicles.Fleet;

/// <summary>The Badger, with somebody in it who has orders: what comes when the police are no longer enough.</summary>
static class EnemyTank
{
    /// <summary>
    /// TurretHeight places the turret, the aim point and the turret in the wreck; WheelRadius
    /// shapes the wheels and is also told to the TankController.
    /// </summary>
    const float WheelRadius = 0.36f, TrackAside = 1.32f, TurretHeight = 1.52f;

    /// <summary>It was painted for another landscape.</summary>
    static readonly Color paint = Palette.Pine.Lighter(0.12f), dark = Palette.Pine.Darker(0.25f);

    [Template("Vehicles/enemyTank")]
    static SceneObject Build()
    {
        // Even numbers go left and odd ones right, and the whole-number division i / 2 gives each
        // pair one place: 0 and 1 stand at -2.1, 2 and 3 at -1.05, 8 and 9 at 2.1. ToArray
        // matters, because the wheels are read twice below, as transforms and as children; a lazy
        // query would build a second set, and the controller would hold wheels that are not on the
        // tank.
        var wheels = Enumerable.Range(0, 10).Select(i => Wheel(i % 2 == 0 ? -1 : 1, -2.1f + i / 2 * 1.05f)).ToArray();
        // A child of the root and not of the turret, so that turning the turret does not carry its
        // own target round with it.
        var aim = new SceneObject("Aim point").At(0, TurretHeight, 20);
        var cannon = Cannon();
        // Rides on the turret, 1.25 above its base and so 2.77 above the ground; the
        // TankAIController gets it as its raycastPosition.
        var eyes = new SceneObject("Lookout").At(0, 1.25f, 0);
        var tower = new SceneObject("Turret")
        {
            Components =
            {
                new MeshRenderer { mesh = Turret(), material = Paintwork.Trim },
                new TankTowerControl { horizontalSpeed = 38, verticalSpeed = 20, cannonTransform = cannon.Transform, localVirtualTarget = aim.Transform },
            },
            Children = { cannon, MachineGun(), eyes },
        }.At(0, TurretHeight, -0.2f);
        var engine = new AudioSource
        {
            clip = Resources.Load<AudioClip>("Sounds/Engines/HeavyLowOn"), loop = true, playOnEnable = true, spatialBlend = 1, minDistance = 8, maxDistance = 110,
        };
        // Kept in a variable because VehicleComponents must point to the very Health that sits on
        // the tank, not to another one.
        var health = new Health { maxHealth = 2600 };
        var noises = SingleSounds.Build(out var sounds);
        var look = new SceneObject("Camera target").At(0, 1.6f, 0);
        // Both fires burn at the same spot over the rear deck. They are children of the tank and
        // are also given to VehicleExplosion.
        var (small, big) = (EngineFire.Small().At(0, 1.5f, -2.2f), EngineFire.Big().At(0, 1.5f, -2.2f));
        var agent = new NavigationAgent { speed = 8, acceleration = 5, radius = 1.7f, stoppingDistance = 4 };
        // It keeps to the road, if it can.
        agent.SetAreaCost(NavigationAreas.Walkable, GroundKinds.RoadCost);
        // The two boxes are stacked: the hull's reaches from 0.25 to 1.45, the turret's from 1.475
        // to 2.225. Both belong to the root, so the upper one stays put when the turret turns. The
        // wreck's turret is moved by the same offset as the living one, (0, TurretHeight, -0.2);
        // change both together. The body is kinematic, so forces do not push it about.
        return new("enemyTank")
        {
            Tag = Tags.Vehicle, Layer = Layers.Impact,
            Components =
            {
                new MeshRenderer { mesh = Hull(), material = Paintwork.Trim },
                new BoxCollider { center = new(0, 0.85f, 0), size = new(3.1f, 1.2f, 5.6f) },
                new BoxCollider { center = new(0, 1.85f, -0.2f), size = new(1.9f, 0.75f, 2.3f) },
                new Body { mass = 20000, isKinematic = true, movesSmoothly = true },
                health, agent, engine,
                new VehicleComponents { type = VehicleType.Tank, driverKickable = false, health = health, carSounds = sounds, cameraTarget = look.Transform },
                new VehicleExplosion
                {
                    burnedVehiclePrefab = Wrecks.Of(Shapes.Combine(Hull(), Turret().Moved(0, TurretHeight, -0.2f)), 9000,
                        Bounds.Around(new(0, 1.1f, 0), new(3.1f, 1.8f, 5.6f)), new(0, 1.6f, -0.4f)),
                    engineFire1 = small, engineFire2 = big, tankTower = tower.Transform,
                },
                new FireManager(), new DestroyGameObject { vehicle = true }, new VehiclePrefabId { tid = "enemyTank" },
                new TankManager(), new TankController { maxSpeed = 29, wheels = [.. wheels.Select(wheel => wheel.Transform)], wheelRadius = WheelRadius, engine = engine },
                new TankAIController { raycastPosition = eyes.Transform },
            },
            Children = { wheels, tower, aim, noises, look, small, big },
        };
    }

    /// <summary>
    /// Side is -1 or 1. It mirrors the mesh, so the same face points outwards on both sides, and it
    /// sets the place across the hull. The extra 0.07 lifts the rim off the ground, for the lower
    /// run of the track lies beneath it.
    /// </summary>
    static SceneObject Wheel(float side, float z) => new SceneObject("Wheel")
    {
        Components = { new MeshRenderer { mesh = WheelModel.Heavy(WheelRadius, 0.3f, dark).Scaled(side, 1, 1), material = Paintwork.Trim } },
    }.At(side * (TrackAside + 0.06f), WheelRadius + 0.07f, z);

    /// <summary>
    /// The first shape is a side view, length then height, extruded to the hull's width and turned
    /// so that its length runs forwards. The lamps rest on the front slope: at 2.5 along, the line
    /// from (1.5, 1.5) to (2.85, 0.95) is about 1.09 high, and their centres are at 1.15.
    /// </summary>
    static Mesh Hull() => Shapes.Combine(
        Shapes.Extrusion([new(-2.75f, 0.95f), new(-2.5f, 1.5f), new(1.5f, 1.5f), new(2.85f, 0.95f), new(2.5f, 0.5f), new(-2.4f, 0.5f)], 2.2f)
            .Turned(yaw: -90).Tinted(paint),
        Track(-1), Track(1), Shapes.Block(2.5f, 0.8f, 4.5f, 0.1f).Moved(0, 0.55f, 0).Tinted(dark),
        Shapes.Block(3.2f, 0.07f, 5.3f, 0.03f).Moved(0, 1.2f, -0.1f).Tinted(dark),
        Shapes.Block(1.5f, 0.06f, 1, 0.02f).Moved(0, 1.52f, -2).Tinted(dark),
        Shapes.Cylinder(0.1f, 0.06f, 10).Turned(90).Moved(-0.9f, 1.15f, 2.5f).Tinted(Palette.Yellow.Lighter(0.4f)),
        Shapes.Cylinder(0.1f, 0.06f, 10).Turned(90).Moved(0.9f, 1.15f, 2.5f).Tinted(Palette.Yellow.Lighter(0.4f)));

    /// <summary>A belt round the wheels.</summary>
    static Mesh Track(float side) => Shapes.Combine(
        Shapes.Block(0.5f, 0.1f, 4.5f, 0.03f).Moved(0, 0.05f, 0), Shapes.Block(0.5f, 0.1f, 5.2f, 0.03f).Moved(0, 0.94f, 0),
        Shapes.Block(0.5f, 0.1f, 0.95f, 0.03f).Turned(-62).Moved(0, 0.5f, 2.46f), Shapes.Block(0.5f, 0.1f, 0.95f, 0.03f).Turned(62).Moved(0, 0.5f, -2.46f))
        .Moved(side * TrackAside, 0, 0).Tinted(Palette.Rubber);

    /// <summary>
    /// Measured from the turret's own base and not from the ground, so whoever uses the mesh has to
    /// raise it by TurretHeight.
    /// </summary>
    static Mesh Turret() => Shapes.Combine(
        Shapes.Cylinder(0.95f, 0.12f, 16).Tinted(dark),
        Shapes.Block(1.9f, 0.62f, 2.1f, 0.22f).Moved(0, 0.4f, -0.1f).Tinted(paint),
        Shapes.Cylinder(0.32f, 0.16f, 12).Moved(0.4f, 0.78f, -0.4f).Tinted(dark),
        Shapes.Cylinder(0.012f, 1.3f, 5).Moved(-0.75f, 1.2f, -0.9f).Tinted(Palette.Ink));

    static SceneObject Cannon()
    {
        // The barrel ends at 3.2 and its collar at 3.31, so a rocket starts clear of the metal.
        var muzzle = new SceneObject("Muzzle").At(0, 0, 3.5f);
        var launcher = new WeaponLauncher
        {
            gunType = GunType.Rpg, Missile = Shots.Rocket(90), MissileOuter = [muzzle.Transform], Muzzle = Shots.Flash(3.5f), MuzzleLifeTime = Shots.FlashTime,
            FireRate = 2.2f, Spread = 0.6f, InfinityAmmo = true, range = 45, SoundGun = [Resources.Load<AudioClip>("Sounds/Weapons/Rocket")!],
        };
        // The WeaponController sits above the launcher, inside the cannon, and so follows it when
        // it is raised or lowered. Its targets are tagged as the player.
        var gun = new SceneObject("Gun") { Components = { new WeaponController { TargetTag = [Tags.Player] } }, Children = { Held(launcher, muzzle) } };
        return new SceneObject("Cannon")
        {
            Components =
            {
                new MeshRenderer
                {
                    mesh = Shapes.Combine(
                        Shapes.Cylinder(0.1f, 3, 12).Turned(90).Moved(0, 0, 1.7f), Shapes.Cylinder(0.15f, 0.42f, 12).Turned(90).Moved(0, 0, 3.1f),
                        Shapes.Block(0.5f, 0.4f, 0.4f, 0.08f).Moved(0, 0, 0.1f)).Tinted(dark),
                    material = Paintwork.Trim,
                },
            },
            Children = { gun },
        }.At(0, 0.42f, 0.9f);
    }

    /// <summary>
    /// Hangs from the turret beside the cannon, not on it, so it turns with the turret but keeps
    /// its own level when the cannon tilts.
    /// </summary>
    static SceneObject MachineGun()
    {
        var muzzle = new SceneObject("Muzzle").At(0, 0, 0.8f);
        var launcher = new WeaponLauncher
        {
            gunType = GunType.Minigun, Missile = Shots.Bullet(7), MissileOuter = [muzzle.Transform], Muzzle = Shots.Flash(1.2f), MuzzleLifeTime = Shots.FlashTime,
            FireRate = 0.11f, Spread = 3.5f, InfinityAmmo = true, range = 35, SoundGun = [Resources.Load<AudioClip>("Sounds/Weapons/Minigun")!],
        };
        return new SceneObject("Machine gun")
        {
            Components =
            {
                new WeaponController { TargetTag = [Tags.Player] },
                new MeshRenderer { mesh = Shapes.Cylinder(0.035f, 0.8f, 8).Turned(90).Moved(0, 0, 0.4f).Tinted(Palette.Ink), material = Paintwork.Trim },
            },
            Children = { Held(launcher, muzzle) },
        }.At(0.4f, 1, 0.1f);
    }

    /// <summary>
    /// Finishes a launcher for either gun. The sound source has to be both a field of the launcher
    /// and a component beside it, so one object serves for both. The muzzle becomes a child, which
    /// lets the transform already listed in MissileOuter move with the gun.
    /// </summary>
    static SceneObject Held(WeaponLauncher launcher, SceneObject muzzle)
    {
        launcher.audioSource = new() { spatialBlend = 1, minDistance = 8, maxDistance = 140 };
        return new("Launcher") { Components = { launcher, launcher.audioSource }, Children = { muzzle } };
    }
}
