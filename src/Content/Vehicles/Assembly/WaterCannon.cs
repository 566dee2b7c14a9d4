/*
 * Builds a water or acid cannon as a chain of joints: the turret carries the pipe, the pipe the
 * nozzle, and the nozzle both the jet and the spray. The jet is an invisible trigger box with the
 * hiss, and the spray is what one sees. Cannon gets hold of both, while TankTowerControl gets the
 * pipe, the aim point and the limits of its angles. Build returns the whole, placed but not yet
 * attached to a vehicle.
 */
using Content.Vehicles.Bodywork;
using Engine.Particles.Emitters;
using static Content.Things.Placing;
using TankTowerControl = App.Vehicles.Car.Firetruck.TankTowerControl;

namespace Content.Vehicles.Assembly;

/// <summary>A monitor on a turntable, and the water that comes out of it.</summary>
static class WaterCannon
{
    /// <summary>Metres.</summary>
    const float Reach = 24, PipeLength = 1.35f;

    static readonly (Color Jet, Color Foam) water = (Palette.Haze with { A = 0.8f }, Palette.Chalk with { A = 0.7f }),
        acid = (Palette.Leaf.Lighter(0.3f) with { A = 0.8f }, Palette.Yellow.Lighter(0.1f) with { A = 0.7f });

    /// <summary>
    /// The flag chooses the colours and is passed on to the Cannon; shape, reach and speeds are the
    /// same for both liquids.
    /// </summary>
    public static SceneObject Build(Vector3 at, bool throwsAcid = false)
    {
        var jet = Jet();
        var (color, foam) = throwsAcid ? acid : water;
        var spray = Spray(color, foam);
        var nozzle = new SceneObject("Nozzle")
        {
            Components =
            {
                new Cannon { waterFlowObject = jet.Transform, waterFlowParticles = spray.Find<ParticleSystem>(), MaxDistance = Reach,
                    gunName = "Water cannon", throwingAcid = throwsAcid }
            },
            Children = { jet, spray },
        }.At(0, 0, PipeLength);
        var pipe = new SceneObject("Pipe") { Components = { Painted(Pipe()) }, Children = { nozzle } }.At(0, 0.42f, 0);
        // Kept outside the turret, so that turning the turret does not drag its own target along.
        var aim = new SceneObject("Aim point").At(0, 0, 20);
        var turret = new SceneObject("Turret") { Components = { Painted(Turntable()) }, Children = { pipe } };
        var all = MovingParts.Of(turret, aim).At(at);
        turret.Components.Add(new TankTowerControl
        {
            horizontalSpeed = 120, verticalSpeed = 70, minCannonAngle = -35, maxCannonAngle = 25, cannonAngleOffset = -6,
            cameraRotator = all.Transform,
            cannonTransform = pipe.Transform, virtualTarget = aim.Transform,
        });
        return all;
    }

    /// <summary>Of whatever a nozzle lets out.</summary>
    public static AudioSource Hiss() => new()
    {
        clip = Resources.Load<AudioClip>("Sounds/Elements/WaterJet"), loop = true, spatialBlend = 1, minDistance = 6, maxDistance = 70,
    };

    /// <summary>What stands in it gets wet.</summary>
    static SceneObject Jet()
    {
        // The jet starts inactive and its sound plays on enabling, so switching the object on
        // starts trigger and hiss together.
        var sound = Hiss();
        sound.playOnEnable = true;
        // The box runs from 0 to 1 along z (centre 0.5, length 1). Stretching the object along z
        // therefore lengthens it away from the nozzle and never backwards.
        return new("Jet")
        {
            Layer = Layers.IgnoreRaycast, Active = false,
            Components = { new BoxCollider { center = new(0, -0.5f, 0.5f), size = new(1.6f, 2.2f, 1), isTrigger = true },
                new Body { isKinematic = true }, new Trigger(), sound },
        };
    }

    static SceneObject Spray(Color color, Color foam) => new("Spray")
    {
        Components =
        {
            new ParticleSystem
            {
                // Life times speed sets how far the drops fly: 0.75 × 25 is about 19 metres and
                // 0.9 × 28 about 25, which fits the Cannon's reach of 24. Change these together
                // with Reach.
                material = ParticleMaterials.Soft, playOnEnable = false, rate = 420, shape = new ConeShape { radius = 0.05f, angle = 1.6f },
                startLife = (0.75f, 0.9f), startSpeed = (25, 28), startSize = (0.22f, 0.4f),
                startColors = [color, color.Lighter(0.35f), foam],
                gravity = 0.25f, collides = true, collisionMask = Layers.Mask(Layers.Climbable, Layers.Ground), streak = 0.05f,
                sizeOverLife = [0.6f, 1.2f, 3],
                colorOverLife = [Color.White, Color.White, Color.White with { A = 0 }],
            },
        },
        Children =
        {
            new SceneObject("Mist")
            {
                Components =
                {
                    new ParticleSystem
                    {
                        material = ParticleMaterials.Smoke, playOnEnable = false, rate = 45,
                        shape = new ConeShape { radius = 0.1f, angle = 4 },
                        startLife = (0.9f, 1.3f), startSpeed = (16, 22), startSize = (0.6f, 1), startTurn = (0, 360),
                        startColors = [foam with { A = 0.45f }],
                        gravity = 0.2f, drag = 0.3f, sizeOverLife = [0.4f, 1.6f, 3.4f],
                        colorOverLife = [Color.White, Color.White with { A = 0 }],
                    },
                },
            },
        },
    };

    /// <summary>
    /// The cheeks stand at 0.2 to each side, 0.08 thick, which leaves 0.16 from the middle to their
    /// inner faces. The pipe, 0.1 in radius, swings between them.
    /// </summary>
    static Mesh Turntable() => Shapes.Combine(
        Shapes.Cylinder(0.42f, 0.12f, 14).Tinted(Palette.Iron), Shapes.Cylinder(0.16f, 0.36f, 10).Moved(0, 0.2f, 0).Tinted(Palette.Steel),
        Shapes.Block(0.08f, 0.36f, 0.26f, 0.03f).Moved(0.2f, 0.36f, 0).OnBothSides().Tinted(Palette.Red.Darker(0.1f)));

    /// <summary>
    /// Both cylinders are turned by 90 degrees to lie along z. The red collar ends at 1.17 + 0.15 =
    /// 1.32 metres, just short of the nozzle at 1.35, so the water starts in front of the metal.
    /// </summary>
    static Mesh Pipe() => Shapes.Combine(
        Shapes.Cylinder(0.1f, PipeLength - 0.1f, 10).Turned(90).Moved(0, 0, PipeLength / 2 - 0.1f).Tinted(Palette.Steel.Lighter(0.15f)),
        Shapes.Cylinder(0.14f, 0.3f, 10).Turned(90).Moved(0, 0, PipeLength - 0.18f).Tinted(Palette.Red.Darker(0.1f)));

    static MeshRenderer Painted(Mesh mesh) => new() { mesh = mesh, material = Paintwork.Trim };
}
