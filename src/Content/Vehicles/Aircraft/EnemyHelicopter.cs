/*
 * Builds the hostile helicopter from the same rotor, body and guns as the Dragonfly, but already
 * in flight: the blurred rotor shows, its sound plays on enabling and the body has no gravity. A
 * SplineFollower moves it without turning it, which is left to FacesPlayer. HelicopterAI gets the
 * controllers of all three racks, and the minigun sits on a mount of its own that aims at a marker
 * object.
 */
using Content.Vehicles.Assembly;
using static Content.Things.Placing;

namespace Content.Vehicles.Aircraft;

/// <summary>A Dragonfly in the colours of the police, with a gunner who doesn't ask.</summary>
static class EnemyHelicopter
{
    static readonly Color paint = Palette.Ink.Lighter(0.16f), accent = Palette.Blue;

    static readonly string[] targets = [Tags.Player];

    [Template("Vehicles/enemyHelicopter")]
    static SceneObject Build()
    {
        var rotor = new HelicopterRotor(paint, accent);
        // HelicopterRotor comes with the standing blades visible and the blur inactive, so both
        // are swapped here; otherwise it would fly with a still rotor.
        rotor.Blur.Active = true;
        (rotor.Still.Find<MeshRenderer>()!.Enabled, rotor.Sound.playOnEnable) = (false, true);
        var marker = new SceneObject("Where the hero is") { Components = { new VirtualPlayer() } };
        // Kept in variables because HelicopterAI needs their controllers and the object tree needs
        // the racks. They hit less hard and less exactly than the player's: 5 against 9 and 35
        // against 110 damage, with wider spread.
        var (gun, left, right) =
            (Rack(AircraftGuns.Minigun(5, spread: 3)), Rack(AircraftGuns.Pod(35, spread: 4)), Rack(AircraftGuns.Pod(35, spread: 4)));
        // Gun and sights share this parent, so they keep the same direction. The sights stand at
        // 1.1, ahead of the muzzle at 0.95.
        var mount = new SceneObject("Gunner")
        {
            Components = { new HelicopterAim { virtualPlayerTransform = marker.Transform } },
            Children = { gun, new SceneObject("Sights") { Components = { new EnemyGunRaycast() } }.At(0, 0, 1.1f) },
        }.At(0, 0.45f, 2);
        var (small, big) = (EngineFire.Small().At(0, 2.3f, -0.8f), EngineFire.Big().At(0, 2.3f, -0.8f));
        var (wreck, health) = (HelicopterRotor.Wreck(paint, accent), new Health { maxHealth = 650 });
        return new("enemyHelicopter")
        {
            Tag = Tags.Vehicle, Layer = Layers.Impact,
            Components =
            {
                new BoxCollider { center = new(0, 1.3f, 0.5f), size = new(1.7f, 1.9f, 3.2f) },
                new BoxCollider { center = new(0, 1.75f, -3.3f), size = new(0.5f, 0.6f, 4.4f) },
                new Body { mass = 1500, useGravity = false, frozen = FrozenAxes.Rotation, movesSmoothly = true },
                health, new VehicleComponents { type = VehicleType.Helicopter, driverKickable = false, health = health },
                new SplineFollower { speed = 11, orients = false }, new FacesPlayer(), rotor.Sound,
                new HelicopterAIConfig(), new HelicopterAI
                {
                    midlleWeaponController = RackOf(gun), leftWeaponController = RackOf(left), rightWeaponController = RackOf(right)
                },
                new HelicopterCrashAnimation { rotorFireGO = big, smoke = small }, new EnemyExplosion { burnedObject = wreck },
                new FireManager(), new VehiclePrefabId { tid = "enemyHelicopter" },
            },
            Children = { rotor.All, marker, mount, left.At(-1.15f, 0.75f, 0.9f), right.At(1.15f, 0.75f, 0.9f), small, big, wreck },
        };
    }

    static SceneObject Rack(SceneObject launcher) => AircraftGuns.Rack(launcher, targets);

    /// <summary>
    /// Only for objects made by Rack, which puts the controller on the rack itself.
    /// </summary>
    static WeaponController RackOf(SceneObject rack) => rack.Find<WeaponController>()!;
}
