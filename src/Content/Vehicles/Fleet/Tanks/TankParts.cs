/*
 * Adds to a tank what the driven and the hostile one share: health, engine sounds, fires, turret,
 * trigger areas and explosion. The caller first creates the tank with its name, and a drive that
 * isn't added yet, since Complete adds it. The returned hub is for the caller to finish, for
 * example with a seat.
 */
using Content.Vehicles.Assembly;
using Content.Vehicles.Bodywork;
using static Content.Things.Placing;

namespace Content.Vehicles.Fleet.Tanks;

/// <summary>What every tank on tracks has, whoever drives it.</summary>
static class TankParts
{
    public static VehicleComponents Complete(SceneObject tank, TankLook look, TankTurret turret, TankController drive, float health)
    {
        var life = new Health { maxHealth = health };
        var noises = SingleSounds.Build(out var sounds);
        var target = new SceneObject("Camera target").At(0, 1.6f, 0);
        var (small, big) = (EngineFire.Small().At(0, 1.5f, -2.2f), EngineFire.Big().At(0, 1.5f, -2.2f));
        // The audio source is made here and added below with the other components; the drive
        // merely refers to it.
        drive.m_MovementAudio = new() { loop = true, spatialBlend = 1, minDistance = 8, maxDistance = 110 };
        drive.m_EngineIdling = Resources.Load<AudioClip>("Sounds/Engines/HeavyLowOff");
        drive.m_EngineDriving = Resources.Load<AudioClip>("Sounds/Engines/HeavyLowOn");
        // Both weapons are announced. Whoever takes one away afterwards must clear its flag.
        var manager = new TankManager { HasMinigun = true, HasRockets = true };
        var hub = new VehicleComponents
        {
            type = VehicleType.Tank, health = life, carSounds = sounds, cameraTarget = target.Transform, tankManager = manager,
            signHeight = TankTurret.SignHeight,
        };
        tank.Children.Add([turret.Whole, turret.Aim, CrushArea(), Underside(new(3.1f, 0.6f, 6.4f)), noises, target, small, big]);
        // The turret's box belongs to the hull object, so it doesn't turn with the turret. The
        // name becomes the vehicle's id and must be set before.
        tank.AddAll(
            new MeshRenderer { mesh = look.Hull, material = Paintwork.Trim },
            new BoxCollider { center = TankLook.TurretBox.Center, size = TankLook.TurretBox.Size },
            life, hub, manager, drive, drive.m_MovementAudio, new FireManager(), new Ditching(), new VehiclePrefabId { tid = tank.Name },
            new VehicleExplosion { burnedVehiclePrefab = look.Wreck(), engineFire1 = small, engineFire2 = big,
                tankTower = turret.Whole.Transform });
        return hub;
    }

    /// <summary>Before and under the tracks.</summary>
    static SceneObject CrushArea() => new("tankSquashArea")
    {
        Layer = Layers.IgnoreRaycast,
        Components = { new BoxCollider { isTrigger = true, center = new(0, 0.5f, 1.6f), size = new(3, 0.6f, 3.2f) }, new TankCrushArea() },
    };

    /// <summary>
    /// A trigger from 0.2 to 0.8 above the ground if the size is 0.6 high, as it is for the tanks
    /// here. It stops nothing, and rays pass through it thanks to its layer.
    /// </summary>
    public static SceneObject Underside(Vector3 size) => new("Underside")
    {
        Layer = Layers.IgnoreRaycast,
        Components = { new BoxCollider { isTrigger = true, center = new(0, 0.5f, 0), size = size }, new TankUnderside() },
    };
}
