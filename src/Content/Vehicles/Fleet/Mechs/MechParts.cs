/*
 * Turns a bare object into a working mech: Complete adds body, legs, arms, sounds, health, physics
 * and wreck, and returns the hub that ties them together. The caller makes the arms and chooses
 * the weapons. Jetpack may follow, but not before Complete, because it looks for the cabin that
 * Complete has built. Scatter and Salvo make launchers and attach them to nothing, which is left
 * to the caller. Flames, smoke and falling streaks are built inactive and wait for other
 * components to switch them on.
 */
using Content.Things;
using Content.Vehicles.Assembly;
using Content.Vehicles.Bodywork;
using Engine.Particles.Emitters;
using static Content.Effects.Fleeting;
using static Content.Things.Placing;
using static Content.Vehicles.Fleet.Mechs.MechLook;

namespace Content.Vehicles.Fleet.Mechs;

/// <summary>What every mech has, whoever drives it.</summary>
static class MechParts
{
    /// <summary>Kilogrammes.</summary>
    const float Mass = 6000;

    /// <summary>
    /// One material shared by the mechs. Without friction the capsule slides along walls and ground
    /// instead of sticking, so its motion has to come from forces or set speeds.
    /// </summary>
    static readonly PhysicsMaterial smooth = new() { Name = "Mech", friction = 0 };

    /// <summary>What its legs and its technology do. It has no skeleton: the legs follow what stands here.</summary>
    [Asset("Animators/Mech")]
    static AnimatorController Moves() => new("Mech")
    {
        floats = ["speed", "turn"], bools = ["land", "jetpack", "roller"],
        Layers = { new("Base Layer") { States = { new("Stand") { length = 1, loop = true } } } },
    };

    /// <summary>
    /// Changes what it is given: both arms get a mesh and a place on the cabin, and the mech gets
    /// its children and components. Call it once for each mech, with fresh arms. The name of the
    /// mech must be set before, since VehiclePrefabId takes it from there.
    /// </summary>
    public static VehicleComponents Complete(SceneObject mech, MechLook look, SceneObject leftArm, SceneObject rightArm, bool hasWheels,
        float health)
    {
        // The side is -1 for left and 1 for right, and is multiplied into the sideways offset of
        // the leg.
        var (left, right) = (look.Leg(-1, hasWheels), look.Leg(1, hasWheels));
        // Twenty metres ahead and one above the waist. It hangs on the upper body beside the
        // cabin, not inside it: as the cabin's child it would turn along with the very thing that
        // follows it.
        var aim = new SceneObject("Aim point").At(0, 1, 20);
        leftArm.Components.Add(new MeshRenderer { mesh = look.RotaryGun, material = Paintwork.Trim });
        rightArm.Components.Add(new MeshRenderer { mesh = look.RocketBox, material = Paintwork.Trim });
        // The arms are its children and turn with it, while the legs are its siblings and keep
        // their direction. MechLook's Cabin ends its shoulder beams at ArmAside, so the arms meet
        // them there.
        var cabin = new SceneObject("Cabin")
        {
            Components =
            {
                new MeshRenderer { mesh = look.Cabin, material = Paintwork.Trim },
                new MechCabinRotator { maxAngle = 110, horizontalSpeed = 5, localVirtualTarget = aim.Transform },
                Source("Sounds/Mechs/Turn", loop: true),
            },
            Children = { leftArm.At(-ArmAside, ArmHeight - 0.1f, 0.3f), rightArm.At(ArmAside, ArmHeight - 0.1f, 0.3f) },
        };
        // Its origin is the waist, 2.75 above the ground. The pelvis mesh and both thighs are
        // brought down to the hips from there.
        var upper = new SceneObject("Upper body")
        {
            Components = { new MeshRenderer { mesh = look.Pelvis.Moved(0, Hips - Waist, 0), material = Paintwork.Trim } },
            Children = { cabin, aim, left, right },
        }.At(0, Waist, 0).Shootable(Tags.VehicleCollider);
        // Made here as a variable because the hub must refer to the same object that is added to
        // the mech below.
        var life = new Health { maxHealth = health };
        var noises = SingleSounds.Build(out var sounds);
        var target = new SceneObject("Camera target").At(0, 3, 0);
        // Each of the three is used twice, as a child of the mech and as a reference in a
        // component. Building a second one for the reference would switch on something that hangs
        // nowhere.
        var (small, big, falling) = (EngineFire.Small().At(0, 3.6f, -1), EngineFire.Big().At(0, 3.6f, -1), Falling());
        var hub = new VehicleComponents
        {
            type = VehicleType.Mech, health = life, carSounds = sounds, cameraTarget = target.Transform,
            signHeight = 2.7f, signAside = 1.5f,
        };
        mech.Children.Add([upper, noises, Voices(), target, small, big, falling]);
        // The capsule is 4.4 high around a middle at 2.2, so its lower end touches the ground at
        // the mech's origin. Physics may not rotate the body, which keeps this tall shape from
        // tipping over; turning is left to the code that steers it.
        mech.AddAll(
            new CapsuleCollider { center = new(0, 2.2f, 0), radius = 0.95f, height = 4.4f, material = smooth },
            new Body { mass = Mass, frozen = FrozenAxes.Rotation, movesSmoothly = true },
            new Animator { controller = Resources.Load<AnimatorController>("Animators/Mech"), rootMotion = false },
            life, hub,
            new MechController
            {
                MaxForwardSpeed = 8, RunSoundInteval = 0.42f, WalkSoundInterval = 0.6f, ShockWaveSettingsID = "mechLanding",
                ShieldSettingsID = "mechShield",
                FallingEffect = falling, BoxCast = Bounds.Around(default, new(0.7f, 0.1f, 0.7f)),
            },
            new MechLegs { upperBody = upper.Transform, leftThigh = left.Transform, rightThigh = right.Transform },
            new FireManager(), new VehiclePrefabId { tid = mech.Name },
            new VehicleExplosion
            {
                burnedVehiclePrefab =
                    Wrecks.Of(Shapes.Combine(look.Cabin.Turned(roll: 70).Moved(0.3f, 1, 0), look.Pelvis.Moved(-0.6f, 0.3f, 0.2f)), 3500,
                    Bounds.Around(new(0, 0.9f, 0), new(2.4f, 1.6f, 2)), new(0, 1.2f, 0)),
                engineFire1 = small, engineFire2 = big,
            });
        // The mech is complete but has no weapons or jetpack yet; the caller can add those through
        // the hub and the object.
        return hub;
    }

    /// <summary>On the back of its cabin.</summary>
    public static MechJetpack Jetpack(SceneObject mech, MechLook look)
    {
        // Needs the cabin from Complete; without it there is nothing to hang the pack on and this
        // fails. On the cabin, pack and jets turn with the arms.
        var cabin = mech.FindBelow<MechCabinRotator>()!.Object;
        cabin.Children.Add([
            new SceneObject("Jetpack") { Components = { new MeshRenderer { mesh = look.Jetpack, material = Paintwork.Trim } } }
                .Shootable(Tags.VehicleCollider),
            Jet(-1), Jet(1)]);
        // The component is returned, not added, so the caller has to put it on the mech. Its
        // forces are multiples of Mass and thus stand for accelerations: LaunchForce is 6000 * 21
        // = 126000, and a heavier mech would still rise as fast.
        return new()
        {
            m_MaxForwardSpeed = 24, LaunchForce = Mass * 21, UpForce = Mass * 11, DownForce = Mass * 16, MoveForce = Mass,
            launchSound = Resources.Load<AudioClip>("Sounds/Mechs/Launch"),
            activationSound = Resources.Load<AudioClip>("Sounds/Mechs/Servo"),
            deactivationSound = Resources.Load<AudioClip>("Sounds/Mechs/Servo"),
        };
    }

    public static WeaponLauncher Scatter()
    {
        // The rack supplies an ordinary gun, and the next line turns it into one with nine bullets
        // to a shot.
        var gun = GunRack.Bullets("Scatter gun", 30, 7, 0);
        (gun.FireRate, gun.NumBullet) = (0.7f, 9);
        return gun;
    }

    public static WeaponLauncher Salvo()
    {
        // As with Scatter, the count and spread are set after building: four shells, spread by 7.
        var gun = GunRack.Shells("Salvo", 110, 1.8f, 0);
        (gun.Spread, gun.NumBullet) = (7, 4);
        return gun;
    }

    /// <summary>
    /// The nozzle of one side, in the cabin's coordinates. Flame and smoke leave downwards. The
    /// flame is simulated in local space, so it stays attached to the nozzle while the mech moves.
    /// </summary>
    static SceneObject Jet(int side) => new SceneObject("Jet")
    {
        Active = false,
        Components = { new JetControl(), Source("Sounds/Mechs/Jet", loop: true) },
        Children =
        {
            Part("Flame", new ParticleSystem
            {
                material = ParticleMaterials.Flame, rate = 110, worldSpace = false,
                shape = new ConeShape { radius = 0.14f, angle = 4, axis = -Vector3.UnitY }, startLife = (0.1f, 0.22f), startSpeed = (7, 10),
                startSize = (0.5f, 0.8f), startTurn = (0, 360), startColors = [Palette.Blue.Lighter(0.5f), Palette.Orange, Palette.Yellow],
                sizeOverLife = [1, 0.2f],
            }),
            Part("Smoke", new ParticleSystem
            {
                material = ParticleMaterials.Smoke, rate = 14, shape = new ConeShape { radius = 0.2f, angle = 8, axis = -Vector3.UnitY },
                startLife = (0.6f, 1.1f), startSpeed = (6, 9),
                startSize = (0.6f, 1), startTurn = (0, 360), startColors = [Palette.Chalk with { A = 0.35f }], sizeOverLife = [0.7f, 1.8f],
                colorOverLife = [Color.White, Color.White with { A = 0 }],
            }),
            Part("Glow", new Light { color = Palette.Orange, intensity = 1.2f, range = 8 }),
        },
    }.At(side * 0.42f, 0.2f, -1.35f);

    /// <summary>Burning air under its feet.</summary>
    static SceneObject Falling() => new("Falling")
    {
        Active = false,
        Children =
        {
            Part("Streaks", new ParticleSystem
            {
                material = ParticleMaterials.Spark, rate = 70, shape = new ConeShape { radius = 1.2f, angle = 3, axis = Vector3.UnitY },
                startLife = (0.3f, 0.5f), startSpeed = (12, 20),
                startSize = (0.12f, 0.26f), startColors = [Palette.Yellow, Palette.Orange], streak = 0.08f,
            }),
        },
    };

    /// <summary>
    /// Five sources, each on an object of its own, so that steps, leg motors, rollers, hum and
    /// effects can sound at the same time.
    /// </summary>
    static SceneObject Voices()
    {
        // Hum and roll are loops with fixed clips. The other three start without one, and the
        // clips for steps and legs come from whole folders, so a new sound there needs no change
        // here.
        var sounds = new MechSounds
        {
            Engine = Voice("Hum", loop: true), FootSteps = Voice(null), LegMoves = Voice(null), Roller = Voice("Roll", loop: true),
            Effects = Voice(null),
            FootStepClips = [.. Resources.LoadAll<AudioClip>("Sounds/Mechs/Steps")],
            LegsMoveClips = [.. Resources.LoadAll<AudioClip>("Sounds/Mechs/Legs")],
        };
        // The children carry the very sources that MechSounds refers to, taken from its fields, so
        // a new source must be added to this list as well or it would have no object to play from.
        return new("Voices")
        {
            Components = { sounds },
            Children =
            {
                ((AudioSource[])[sounds.Engine, sounds.FootSteps, sounds.LegMoves, sounds.Roller,
                    sounds.Effects]).Select(source => new SceneObject("Voice") { Components = { source } })
            },
        };
    }

    /// <summary>
    /// A null name gives a source without a clip. Full spatial blend makes the sound come from its
    /// place in the world.
    /// </summary>
    static AudioSource Voice(string? clip, bool loop = false) => new()
    {
        clip = clip is null ? null : Resources.Load<AudioClip>($"Sounds/Mechs/{clip}"), loop = loop, spatialBlend = 1, minDistance = 14,
        maxDistance = 180,
    };
}
