/*
 * Builds the helicopter that the player can board. Build first makes the parts that others refer
 * to, such as seat, ladder, camera arm, rotor and fires, then the hub and the manager that hold
 * those references, and last the root object that owns them all. It starts parked: the body is
 * kinematic, the rotor stands still, and the controller, the tilt and the gun handles are
 * disabled.
 */
using Content.Vehicles.Assembly;
using static Content.Things.Placing;

namespace Content.Vehicles.Aircraft;

/// <summary>A light helicopter with a gun under its nose and rockets at its sides. It flies 30 m/s and stands still in the air.</summary>
static class Dragonfly
{
    /// <summary>
    /// Feeds both the body and the landing force, 1500 * 15 = 22500, so that their ratio stays the
    /// same when the mass is changed.
    /// </summary>
    const float Mass = 1500;

    static readonly Color paint = Palette.Red, accent = Palette.Chalk;

    [Template("Vehicles/helicopter")]
    static SceneObject Build()
    {
        var seat = Rider.Place("Sit Point", new(0, 0.72f, 0.75f));
        var handle = Rider.Ladder(new(-1.6f, 0, 0.5f), reach: 4.8f);
        var look = new SceneObject("Camera target").At(0, 0.8f, -12);
        // The camera target is a child of the arm, 12 behind it, so turning the arm swings the
        // target around the machine.
        var eye = new SceneObject("Camera arm") { Components =
            { new CameraPositionRotator { maxVerticalAngle = 38, verticalAngleOffset = 12 } }, Children = { look } }.At(0, 2.4f, 0);
        var rotor = new HelicopterRotor(paint, accent);
        var (small, big) = (EngineFire.Small().At(0, 2.3f, -0.8f), EngineFire.Big().At(0, 2.3f, -0.8f));
        // Body mesh, rotors and seat lean together below this object. Colliders, guns and fires
        // hang on the root and don't lean with it.
        var tilt = new SceneObject("Tilt")
        {
            Components = { new TiltController { Enabled = false, verticalAngleOffset = 14, maxVerticalAngle = 14, speed = 45 } },
            Children = { rotor.All, seat }
        };
        // A thin plate at the height of the rotor, inactive at first and handed to the manager as
        // its areaCollider.
        var area = new SceneObject("Area") { Layer = Layers.IgnoreRaycast, Active = false,
            Components = { new BoxCollider { center = new(0, HelicopterModel.MastTop, 0), size = new(6.4f, 0.2f, 6.4f) } } };
        var health = new Health { maxHealth = 1100 };
        var hub = new VehicleComponents
        {
            type = VehicleType.Helicopter, health = health, sitPoint = seat.Transform, handleTrigger = handle.Transform,
            cameraTarget = look.Transform, vehicleID = "helicopter",
            // Between cabin and rotor one wouldn't see it.
            signHeight = 3.6f,
        };
        var manager = new HelicopterManager
        {
            minY = 16, raisingSpeed = 5, landForce = Mass * 15, areaCollider = area, propelerBlur = rotor.Blur,
            propelerRotator = rotor.Still.Find<RotateObject>(),
        };
        // The hub is made before the manager, so this link can only be set now.
        hub.helicopterManager = manager;
        var wreck = HelicopterRotor.Wreck(paint, accent);
        // Health, hub and manager must be the very instances that the references above hold; a new
        // one here would leave those pointing at a component outside the vehicle. The three boxes
        // stand for cabin, tail and skids.
        return new("helicopter")
        {
            Tag = Tags.Vehicle, Layer = Layers.Impact,
            Components =
            {
                new BoxCollider { center = new(0, 1.3f, 0.5f), size = new(1.7f, 1.9f, 3.2f) },
                new BoxCollider { center = new(0, 1.75f, -3.3f), size = new(0.5f, 0.6f, 4.4f) },
                new BoxCollider { center = new(0, 0.2f, 0.2f), size = new(2, 0.4f, 3.2f) },
                new Body { mass = Mass, useGravity = false, isKinematic = true, frozen = FrozenAxes.Rotation, drag = 1, angularDrag = 2,
                    movesSmoothly = true, detection = DetectionMode.Continuous },
                health, hub, manager, new HelicopterControls { maxForce = 30, maxTorque = 14 },
                new HelicopterController { Enabled = false },
                new App.Player.PlayerControlDeactivator(), rotor.Sound, new HelicopterCrashAnimation { rotorFireGO = big, smoke = small },
                new EnemyExplosion { burnedObject = wreck },
                new FireManager(), new PassesBorder(), new RandomVehicleDestroyer(), new VehiclePrefabId { tid = "helicopter" },
                VehicleParts.Detour(new(2, 2, 3.4f), ahead: 0.4f),
            },
            Children =
            {
                tilt, handle, eye, area, small, big, wreck, PlayerGun("MiniGun", AircraftGuns.Minigun(9), new(0, 0.45f, 2), [Tags.Enemy]),
                PlayerGun("Rockets", AircraftGuns.Pod(110), new(-1.15f, 0.75f, 0.9f), [Tags.Enemy]),
                PlayerGun("Rockets", AircraftGuns.Pod(110), new(1.15f, 0.75f, 0.9f), [Tags.Enemy]),
            },
        };
    }

    /// <summary>
    /// The button is also the object's name. Both pods are given "Rockets", so they answer to the
    /// same button. Each call needs a launcher of its own, since that becomes a child of the new
    /// rack.
    /// </summary>
    static SceneObject PlayerGun(string button, SceneObject launcher, Vector3 at, string[] targets) => new SceneObject(button)
    {
        Components = { new PlayerGunHandle { buttonName = button, VehicleType = VehicleType.Helicopter, limitFixAngle = true,
            maxFixAngle = 55, Enabled = false } },
        Children = { AircraftGuns.Rack(launcher, targets) },
    }.At(at);
}
