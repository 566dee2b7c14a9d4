/*
 * Builds the traffic plane: one merged mesh, two box colliders, a kinematic body that a
 * SplineFollower carries along its path, two looping sounds and a smoke trail behind each engine.
 * Look makes the mesh and takes wing, engine and main wheels from Half, which models one side and
 * is mirrored. Heights of hull, wings and colliders count from Middle, and mesh and smoke share
 * the engine position, so that they move together when one of these is changed.
 */
using Content.Vehicles.Bodywork;
using Engine.Particles.Emitters;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Vehicles.Aircraft;

/// <summary>The Albatross, a small jet that brings people to the city and takes them away. The origin is on the ground.</summary>
static class Airliner
{
    /// <summary>
    /// Height of the hull's axis above the ground. A larger value lifts hull, wings and colliders
    /// and lengthens the struts, while the wheels stay on the ground.
    /// </summary>
    const float Middle = 2.1f;

    /// <summary>
    /// Centre of the engine on the positive x side, at (1.75, 2.55, -3.3); the other one is its
    /// mirror image.
    /// </summary>
    static readonly Vector3 engine = new(1.75f, Middle + 0.45f, -3.3f);

    [Template("Vehicles/trafficPlane")]
    static SceneObject Build()
    {
        // Made ahead of the plane because AirplaneAudio needs their sources; they must also be
        // among its children.
        var (jet, wind) = (new SceneObject("Engine") { Components = { Sandpiper.Loop("Jet", 0.9f, 320) } },
            new SceneObject("Wind") { Components = { Sandpiper.Loop("Wind", 0.5f, 60) } });
        return new("trafficPlane")
        {
            Layer = Layers.Impact,
            Components =
            {
                new MeshRenderer { mesh = Look(), material = Paintwork.Trim },
                new BoxCollider { center = new(0, Middle, 0), size = new(1.9f, 2, 13) },
                new BoxCollider { center = new(0, Middle - 0.5f, 0), size = new(15, 0.3f, 2) },
                new Body { mass = 7000, isKinematic = true },
                new SplineFollower { speed = 46 }, new AirplaneAIController(),
                new AirplaneAudio
                {
                    m_EngineAudio = jet.Find<AudioSource>(), m_WindAudio = wind.Find<AudioSource>(), m_EngineMinThrottlePitch = 0.7f,
                    m_EngineMaxThrottlePitch = 1.2f,
                },
            },
            Children = { jet, wind, Exhaust(-1), Exhaust(1) },
        };
    }

    /// <summary>
    /// The side is -1 or 1 and only flips x. The smoke starts at z -4.6, just behind the engine's
    /// rear end at -3.3 - 1.2 = -4.5.
    /// </summary>
    static SceneObject Exhaust(int side) => new SceneObject("Exhaust")
    {
        Components =
        {
            new AirplaneJetEffect { minColour = Palette.Slate with { A = 0 } },
            new ParticleSystem
            {
                rate = 26, shape = new ConeShape { radius = 0.2f, angle = 3 }, startLife = (0.5f, 1.1f), startSpeed = (4, 7),
                startSize = (0.4f, 0.7f),
                startColors = [Palette.Slate with { A = 0.28f }], sizeOverLife = [0.6f, 1.6f],
                colorOverLife = [Color.White, Color.White with { A = 0 }],
            },
        },
    }.At(side * engine.X, engine.Y, engine.Z - 1.3f, 180);

    /// <summary>
    /// The lathe profile gives radius and height from nose to tail, and the pitch of 90 lays it
    /// along z with the nose ahead. The window boxes are 2.03 wide in a hull 2 wide, so each one
    /// shows on both sides.
    /// </summary>
    static Mesh Look() => Shapes.Combine(
        Shapes.Lathe([new(0, 6.7f), new(0.5f, 6.4f), new(0.9f, 5.4f), new(1, 4), new(1, -2.5f), new(0.6f, -5), new(0.15f, -6.9f),
            new(0, -6.95f)], 16)
            .Turned(pitch: 90).Moved(0, Middle, 0).Tinted(Palette.Chalk),
        Box(Palette.Teal, 2.02f, 0.2f, 9, 0, Middle - 0.5f, 0.2f),
        Box(Palette.Haze.Darker(0.45f), 1.1f, 0.34f, 0.5f, 0, Middle + 0.35f, 5.3f),
        Box(Palette.Haze.Darker(0.45f), 2.03f, 0.3f, 0.34f, 0, Middle + 0.1f, -2.4f).Row(8, 0, 0, 0.85f),
        Half().OnBothSides(),
        Shapes.Extrusion([new(-0.5f, 0), new(-1.7f, 2.5f), new(-0.7f, 2.5f), new(1.6f, 0)], 0.16f).Turned(yaw: -90)
            .Moved(0, Middle + 0.6f, -5.4f).Tinted(Palette.Teal),
        Shapes.Block(4.8f, 0.12f, 1, 0.05f).Moved(0, Middle + 3, -6.5f).Tinted(Palette.Chalk), Wheel(0, 4.6f));

    /// <summary>
    /// The wing is moved by half its length before it is turned, so that yaw and roll swing it
    /// about its root. The last move leaves the root at x 0.5, inside the hull of radius 1, so no
    /// gap shows.
    /// </summary>
    static Mesh Half() => Shapes.Combine(
        Shapes.Block(7, 0.2f, 1.9f, 0.08f).Moved(3.5f, 0, 0).Turned(yaw: 9, roll: 4).Moved(0.5f, Middle - 0.6f, 0.3f).Tinted(Palette.Chalk),
        Shapes.Cylinder(0.45f, 2.4f, 12, 0.38f).Turned(pitch: -90).Moved(engine.X, engine.Y, engine.Z + 1.2f).Tinted(Palette.Teal),
        Shapes.Cylinder(0.36f, 0.05f, 12).Turned(pitch: 90).Moved(engine.X, engine.Y, engine.Z + 1.2f).Tinted(Palette.Ink),
        Wheel(1.4f, -0.5f));

    /// <summary>
    /// Mirrored before it is moved, the wheel becomes a pair around its strut. Its centre is as
    /// high as its radius, 0.38, so it touches the ground.
    /// </summary>
    static Mesh Wheel(float x, float z) => Shapes.Combine(
        Beam(Palette.Steel, new(x, 0.4f, z), new(x, Middle - 0.6f, z), 0.14f),
        WheelModel.Heavy(0.38f, 0.3f, Palette.Steel).OnBothSides().Moved(x, 0.38f, z));
}
