/*
 * Assembles the common components of a motor vehicle in two steps. The constructor attaches the
 * hub, the sounds and the camera target at once, so that code running before Finish can find and
 * extend them. Finish then adds fire, driver, crash handling and the rest, and fills in the hub's
 * remaining links. It adds everything anew on each call, so call it once per vehicle.
 */
using static Content.Things.Placing;

namespace Content.Vehicles.Assembly;

/// <summary>What every vehicle with an engine has, whatever it looks like.</summary>
sealed class VehicleParts
{
    /// <summary>Metres by which bumpers and the like stick out, both sides together.</summary>
    static readonly Vector3 Trim = new(0.15f, 0, 0.3f);

    readonly SceneObject vehicle;
    readonly Health health;
    readonly CarSounds sounds;

    public VehicleParts(SceneObject vehicle, float health)
    {
        this.vehicle = vehicle;
        // Made here so that the hub can point to it, but it joins the vehicle's components only in
        // Finish.
        this.health = new() { maxHealth = health };
        var noises = SingleSounds.Build(out sounds);
        vehicle.Children.Add(noises);
        Hub = new() { health = this.health, carSounds = sounds };
        vehicle.Components.Add(Hub);
        var look = new SceneObject("Camera target") { Transform = { LocalPosition = new(0, 1.1f, 0) } };
        vehicle.Children.Add(look);
        Hub.cameraTarget = look.Transform;
    }

    public VehicleComponents Hub { get; }

    /// <param name="engine">Where it burns.</param>
    public void Finish(SceneObject wreck, Vector3 engine, float length, float width)
    {
        var modes = new VehicleModesHandler();
        Hub.vehicleModesHandler = modes;
        var (small, big) = (EngineFire.Small().At(engine), EngineFire.Big().At(engine));
        // Front and rear lie at plus and minus half the length, so the vehicle's origin has to be
        // at its middle: 6 metres long gives 3 and -3.
        var driver = Traffic.CityDriver.Build(length / 2, -length / 2, width);
        Hub.vehicleStuckManager = driver.Find<VehicleStuckManager>();
        var squeal = SingleSounds.OfMotion("Squeal", 70);
        vehicle.Children.Add([small, big, driver, new("Hard braking") { Components = { squeal } }]);
        // The prefab id takes the vehicle's name as it is now, so the name must be set before. The
        // obstacle is a little larger than the body: 2 by 6 metres becomes 2.15 by 6.3.
        vehicle.AddAll(
            modes, health, new CarStopper(), new CrashSound(),
            new VehicleExplosion { burnedVehiclePrefab = wreck, engineFire1 = small, engineFire2 = big, Car = true },
            new VehicleUnderwater(), new FireManager(), new DestroyGameObject { vehicle = true, Enabled = false }, new Resetor(),
            new SkidEffectControl { audioSource = squeal, Enabled = false },
            new VehiclePrefabId { tid = vehicle.Name },
            Detour(new(width + Trim.X, 1.4f, length + Trim.Z)));
    }

    /// <summary>People go around it while it stands.</summary>
    /// <param name="size">From the ground up.</param>
    /// <param name="ground">Metres above the vehicle's origin.</param>
    public static NavigationObstacle Detour(Vector3 size, float ground = 0, float ahead = 0) =>
        new() { center = new(0, ground + size.Y / 2, ahead), size = size, carves = true };
}
