/*
 * Builds a cannon for a car's roof and turns the car below it into one that collects people. Build
 * nests muzzle, barrel and turret, so that the turret's control can tilt the barrel and the muzzle
 * follows. Clowning works on a finished car: it replaces the cabin music, adds the control with
 * its sounds, moves the camera and hangs a trigger around the body. The two don't call each other;
 * a caller needs both for the whole vehicle.
 */
using Content.Vehicles.Bodywork;
using Engine.Particles.Emitters;
using static Content.Things.Placing;

namespace Content.Vehicles.Assembly;

/// <summary>A striped barrel on a roof, wide enough for a grown-up, and what fills it.</summary>
static class PeopleCannon
{
    /// <summary>
    /// Bore is a radius and Ring the length of one stripe. Longer or more stripes push the barrel's
    /// rear end back, while the muzzle stays at Reach.
    /// </summary>
    const float Bore = 0.26f, Ring = 0.22f;
    const int Rings = 5;

    /// <summary>Metres from its axle to the muzzle.</summary>
    const float Reach = 0.9f;

    public static SceneObject Build(Vector3 at)
    {
        // A copy, because the changes below would otherwise land in the loaded effect that others
        // share.
        var confetti = Resources.Load<SceneObject>("Effects/Confetti")!.Copy();
        var paper = confetti.Find<ParticleSystem>()!;
        paper.playOnEnable = false;
        // Tips the effect's upward axis forward, along the barrel and out of the muzzle.
        confetti.Transform.LocalRotation = Maths.Euler(90, 0);
        var muzzle = new SceneObject("Muzzle")
        {
            Components =
            {
                Voice(90), new ClownCannon
                {
                    shootAudionClip = Clip("Shot"), shootParticleSystem = paper, gunName = "People cannon",
                    MaxDistance = 40, cadenceTime = 0.9f, power = 21,
                },
            },
            Children = { confetti },
        }.At(0, 0, Reach);
        // The height of the axle, 0.46, is also that of the round caps in Mount; change both
        // together, or the barrel turns beside its bearings.
        var barrel = new SceneObject("Barrel") { Components = { Painted(Barrel()) }, Children = { muzzle } }.At(0, 0.46f, 0);
        var turret = new SceneObject("Turret") { Components = { Painted(Mount()) }, Children = { barrel } };
        // The wrapper's name is what MovingParts.Contain looks for, so PlainVehicle leaves the
        // cannon out when it welds a car to one sheet. The control comes after it because it
        // refers to the wrapper's transform.
        var all = MovingParts.Of(turret).At(at);
        turret.Components.Add(new ClownTowerControl
        {
            horizontalSpeed = 40, verticalSpeed = 40, minCannonAngle = -14, maxCannonAngle = 2, cannonAngleOffset = -12,
            cameraRotator = all.Transform, cannonTransform = barrel.Transform,
        });
        return all;
    }

    /// <summary>Makes a clown car of a car with such a cannon: its mouth, its belly and its voices.</summary>
    public static SceneObject Clowning(this SceneObject car)
    {
        // Its own music takes the place of what others hear from cabins.
        car.Find<CabinMusic>()!.DestroyNow();
        // Takes over the source that the car already has, so the car must come with a child of
        // this name. The clip is emptied and the loop ended because the control below brings its
        // own background sounds, with pauses between them.
        var music = car.Children.First(child => child.Name == PlayerClownCarControl.MusicName).Find<AudioSource>()!;
        (music.clip, music.loop, music.maxDistance, music.volume) = (null, false, 80, 0.8f);
        var control = new PlayerClownCarControl
        {
            backgroundSoundInterval = new(0.5f, 2), backgroundSounds = [Resources.Load<AudioClip>("Music/Clowns")!],
            effectSoundInterval = new(1.5f, 4),
            effectSounds = [Clip("Honk"), Clip("Whistle"), Clip("Rimshot"), Clip("Laugh"), Clip("Boing")],
        };
        var hub = car.Find<VehicleComponents>()!;
        hub.playerClownCarControl = control;
        // Its driver sees over the barrel whom he catches.
        hub.cameraViewSetting = new() { distance = 7, height = 3.2f };
        car.Components.Add(control);
        car.Children.Add([Mouth(), new(PlayerClownCarControl.EffectsName) { Components = { Voice(80) } }]);
        return car;
    }

    /// <summary>All around the car, and a little farther ahead for when it is fast. It ends below the muzzle.</summary>
    static SceneObject Mouth()
    {
        // The trigger below reaches from 0.2 to 1.3 m in height and from 1.9 m behind the car's
        // origin to 2.5 m ahead of it.
        var puff = Puff();
        return new("Mouth")
        {
            Layer = Layers.IgnoreRaycast,
            Components =
            {
                new BoxCollider { center = new(0, 0.75f, 0.3f), size = new(2.2f, 1.1f, 4.4f), isTrigger = true },
                new Body { isKinematic = true }, new HumanDetector(), Voice(60),
                new HumanCollector { collectAudioClip = Clip("Gulp"), collectParticleSystem = puff.Find<ParticleSystem>() },
            },
            Children = { puff },
        };
    }

    /// <summary>All that is left of somebody: a cloud and a smell of sweets.</summary>
    static SceneObject Puff() => new("Puff")
    {
        Components =
        {
            new ParticleSystem
            {
                // With a rate of 0 and no loop, each play gives a single burst of 16 puffs, which
                // grow and fade out.
                material = ParticleMaterials.Smoke, playOnEnable = false, loop = false, duration = 0.1f, rate = 0, bursts = [new(16)],
                shape = new SphereShape { radius = 0.5f }, startLife = (0.35f, 0.7f), startSpeed = (1, 3), startSize = (0.5f, 1),
                startTurn = (0, 360), startColors = [Palette.Chalk, Palette.Yellow, Palette.Rose],
                drag = 2, sizeOverLife = [0.6f, 1.5f], colorOverLife = [Color.White, Color.White with { A = 0 }],
            },
        },
    };

    static AudioSource Voice(float reach) => new() { spatialBlend = 1, minDistance = 8, maxDistance = reach };

    static AudioClip Clip(string name) => Resources.Load<AudioClip>($"Sounds/Clown/{name}")!;

    static Mesh Mount() => Shapes.Combine(
        Shapes.Cylinder(0.42f, 0.1f, 16).Moved(0, 0.05f, 0).Tinted(Palette.Yellow),
        Shapes.Block(0.08f, 0.46f, 0.3f, 0.03f).Moved(0.36f, 0.3f, 0).OnBothSides().Tinted(Palette.Violet),
        Shapes.Cylinder(0.11f, 0.06f, 10).Turned(roll: 90).Moved(0.42f, 0.46f, 0).OnBothSides().Tinted(Palette.Yellow));

    static Mesh Barrel()
    {
        // Counted back from the muzzle: 0.9 - 0.1 - 5 * 0.22 = -0.3, so the rear lies behind the
        // axle, where the sphere closes it. The yellow lip covers the last 0.14 m up to Reach and
        // overlaps the front stripe. The dark disc, 0.4 m inside the muzzle, hides that the barrel
        // is empty behind it.
        var start = Reach - 0.1f - Rings * Ring;
        var parts = new List<Mesh>
        {
            Shapes.Sphere(Bore + 0.05f, 14).Moved(0, 0, start).Tinted(Palette.Red),
            Shapes.Cylinder(Bore, 0.02f, 14).Turned(90).Moved(0, 0, Reach - 0.4f).Tinted(Palette.Ink),
            Shapes.Pipe(Bore + 0.11f, Bore, 0.14f, 16).Turned(90).Moved(0, 0, Reach - 0.07f).Tinted(Palette.Yellow),
        };
        // Half a ring is added because a pipe is placed by its middle: the first lies at -0.19,
        // the last at 0.69. Even ones are white, so both ends of the row are.
        for (var i = 0; i < Rings; i++)
            parts.Add(Shapes.Pipe(Bore + 0.05f, Bore, Ring, 16).Turned(90).Moved(0, 0, start + (i + 0.5f) * Ring)
                .Tinted(i % 2 == 0 ? Palette.Chalk : Palette.Red));
        return Shapes.Combine([.. parts]);
    }

    /// <summary>
    /// One material serves for all colours, since the parts carry theirs as tints in the mesh.
    /// </summary>
    static MeshRenderer Painted(Mesh mesh) => new() { mesh = mesh, material = Paintwork.Trim };
}
