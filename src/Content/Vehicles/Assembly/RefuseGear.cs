/*
 * Fits a truck with a lifting fork, a tipping box and the components that run them. Collecting
 * builds the moving parts, hangs them on the truck under one animator and hands the manager the
 * marks, effects and prefab it works with. The animator's controller comes from Moves, where one
 * integer parameter chooses the fork's pose and another the box's. The truck must already carry a
 * VehicleComponents with its car sounds, since Collecting reads both and then replaces the sounds.
 */
using Content.Money;
using Content.Vehicles.Bodywork;
using Engine.Particles.Emitters;
using static App.Vehicles.GarbageSettings;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Vehicles.Assembly;

/// <summary>The fork before a garbage truck and the box behind its cab, and how they move.</summary>
static class RefuseGear
{
    /// <summary>
    /// The clips' tracks and the scene objects in Collecting both take these names. That is how a
    /// pose finds its part, so the two must stay the same.
    /// </summary>
    const string Fork = "Pitchfork", Box = "Cargo box";

    /// <summary>Degrees from the raised fork down to the street, and over the cab; and of the tipped box.</summary>
    const float Lowered = 14, Over = -112, Tipped = -38;

    /// <summary>The fork's axle behind the cab, and the hinge of the box at the tail.</summary>
    static readonly Vector3 axle = new(0, 2.05f, 1), hinge = new(0, 1.38f, -3.6f);

    static readonly Color steel = Palette.Steel.Darker(0.1f);

    [Asset("Animators/GarbageTruck")]
    static AnimatorController Moves() => new("GarbageTruck")
    {
        ints = [PitchforkStateName, CargoStateName],
        Layers =
        {
            new("Fork")
            {
                // Lowered and Set down share the pose of 14 degrees, but each has its own
                // parameter value and delay, so putting a dumpster down can be timed apart from
                // reaching for one.
                States =
                {
                    Held("Raised", Fork, 0), Held("Lowered", Fork, Lowered), Held("Over", Fork, Over), Held("Set down", Fork, Lowered)
                },
                Transitions =
                {
                    new("*", "Lowered", $"{PitchforkStateName} = {DownStateValue}", DownAnimationDelay),
                    new("*", "Raised", $"{PitchforkStateName} = {UpStateValue}", UpAnimationDelay),
                    new("*", "Over", $"{PitchforkStateName} = {LiftStateValue}", LiftAnimationDelay),
                    new("*", "Set down", $"{PitchforkStateName} = {EndLiftStateValue}", EndLiftAnimationDelay),
                },
            },
            new("Box")
            {
                additive = true, States = { Held("Down", Box, 0), Held("Up", Box, Tipped) },
                Transitions =
                {
                    new("*", "Up", $"{CargoStateName} = {CargoUpStateValue}", DumpAnimationDelay),
                    new("*", "Down", $"{CargoStateName} = {CargoDownStateValue}", DumpBackAnimationDelay),
                },
            },
        },
    };

    /// <param name="box">As it stands on the truck, with what belongs to it.</param>
    public static SceneObject Collecting(this SceneObject truck, SceneObject box)
    {
        // The carrier hangs on the fork and so follows it through the lift. Tail and rubbish stand
        // beside the box, not in it, and keep their place while it tips.
        var (carrier, tail, rubbish) =
            (new SceneObject("Carrier"), new SceneObject("Tail").At(0, 1.5f, -4.6f), Rubbish().At(0, 1.6f, -4.3f));
        var (front, back) = (new SceneObject("Front").At(0, 0, 4.5f), new SceneObject("Back").At(0, 0, -4));
        // The arms are modelled as they lie when lowered, then turned back by 14 degrees, so that
        // the joint's pitch of 14 brings them level again: -14 + 14 = 0.
        var fork = new SceneObject(Fork) { Components = { new MeshRenderer { mesh = Arms().Turned(-Lowered), material = Paintwork.Trim } },
            Children = { carrier } }.At(axle);
        // The holder stands at the hinge and the box at minus the hinge within it. The two cancel
        // out, so the box rests at the truck's origin as before, yet tips about (0, 1.38, -3.6).
        var gear = MovingParts.Of(fork, new SceneObject(Box) { Children = { box.At(-hinge) } }.At(hinge), Detector(), front, back,
            tail, rubbish);
        var animator = new Animator { controller = Resources.Load<AnimatorController>("Animators/GarbageTruck"), rootMotion = false };
        gear.Components.Add(animator);
        truck.Children.Add(gear);

        var control = new PlayerGarbageTruckControl();
        var hub = truck.Find<VehicleComponents>()!;
        hub.playerGarbageTruckControl = control;
        hub.carSounds = Sounds(truck, hub.carSounds!);
        truck.AddAll(control, new GarbageTruckAI(), new GarbageTruckDispatching { reward = Economy.RubbishRound }, new GarbageTruckManager
        {
            animator = animator, containerPosition = carrier, trashPrefab = Resources.Load<SceneObject>("Things/Trash"),
            trashPosition = tail,
            effects = [rubbish.Find<ParticleSystem>()!], Front = front.Transform, Back = back.Transform,
        });
        return truck;
    }

    /// <summary>What has fallen out of a truck.</summary>
    [Template("Things/Trash")]
    static SceneObject Trash() => new("Trash")
    {
        Layer = Layers.IgnoreRaycast,
        Components =
        {
            new MeshRenderer
            {
                mesh = Shapes.Combine(Shapes.Sphere(0.26f, 7).Scaled(1, 0.8f, 1).Tinted(Palette.Ink),
                    Shapes.Block(0.3f, 0.22f, 0.24f, 0.02f).Moved(0.3f, -0.05f, 0.1f).Tinted(Palette.Wood)), material = Paintwork.Trim
            },
            new SphereCollider { radius = 0.22f }, new Body { mass = 4, angularDrag = 2 }, new TrashController(),
        },
    };

    /// <summary>
    /// It is a neighbour of the fork, not its child, so it covers the same space whatever the fork
    /// does: 4.15 to 5.05 metres ahead and 0.4 to 1 metre up.
    /// </summary>
    static SceneObject Detector() => new SceneObject("Detector")
    {
        Layer = Layers.IgnoreRaycast,
        Components = { new BoxCollider { size = new(1.6f, 0.6f, 0.9f), isTrigger = true }, new Body { isKinematic = true },
            new ContainerDetectorController() },
    }.At(0, 0.7f, 4.6f);

    /// <summary>
    /// Two equal keys in a loop keep the part at one pitch as long as the state lasts. Movement
    /// comes only from the change between states.
    /// </summary>
    static AnimatedState Held(string name, string part, float pitch) => new(name, new PartClip(name, 1)
    {
        Tracks = { [part] = { { 0, PartPose.Turned(pitch) }, { 1, PartPose.Turned(pitch) } } },
    }) { loop = true };

    /// <summary>Along both sides of the cab, then down before it, and a tine on each side of the dumpster.</summary>
    static Mesh Arms()
    {
        // Measured from the axle at (0, 2.05, 1): when lowered, the tines lie 2.05 - 1.42 = 0.63
        // metres up and run from 4.15 to 5.3 metres ahead.
        Vector3 elbow = new(1.34f, -0.1f, 2.95f), foot = new(1.1f, -1.42f, 3.15f), tip = new(1.1f, -1.42f, 4.3f);
        return Shapes.Combine(
            Shapes.Combine(Beam(steel, new(1.34f, 0, -0.1f), elbow, 0.14f), Beam(steel, elbow, foot, 0.14f),
                Beam(Palette.Yellow, foot, tip, 0.09f)).OnBothSides(),
            Beam(steel, new(-1.1f, foot.Y, foot.Z), foot, 0.14f), Shapes.Cylinder(0.14f, 2.7f, 10).Turned(roll: 90).Tinted(Palette.Iron));
    }

    static SceneObject Rubbish() => new("Rubbish")
    {
        Components =
        {
            new ParticleSystem
            {
                material = ParticleMaterials.Smoke, playOnEnable = false, rate = 26,
                shape = new ConeShape { radius = 0.8f, angle = 25, axis = -Vector3.UnitY },
                startLife = (0.6f, 0.9f), startSpeed = (0.5f, 1.5f), startSize = (0.12f, 0.4f), startTurn = (0, 360),
                startColors = [Palette.Ink, Palette.Wood, Palette.Chalk, Palette.Leaf.Darker(0.3f)],
                gravity = 0.9f,
            },
        },
    };

    /// <summary>The common sounds, and those of its gear.</summary>
    static GarbageAudioController Sounds(SceneObject truck, CarSounds common)
    {
        // Four of these share one clip, but each movement has its own source, so one can start or
        // stop without touching another.
        var (rubbish, up, down, tips, sinks) =
            (Loop("Rubbish"), Loop("Hydraulics"), Loop("Hydraulics"), Loop("Hydraulics"), Loop("Hydraulics"));
        foreach (var source in (AudioSource[])[rubbish, up, down, tips, sinks])
            truck.Children.Add(new SceneObject("Gear noise") { Components = { source } });
        // The common sources are handed on, not built again, so they go on sounding from the
        // objects that already carry them.
        var all = new GarbageAudioController
        {
            crash = common.crash, horn = common.horn, openDoor = common.openDoor, closeDoor = common.closeDoor, recycle = rubbish,
            pitchforkUp = up, pitchforkDown = down,
            cargoUp = tips, cargoDown = sinks,
        };
        truck.Components.Add(all);
        return all;
    }

    static AudioSource Loop(string clip) => SingleSounds.Source(clip, 45, loop: true);
}
