/*
 * Builds the meshes and jointed legs of a mech from simple shapes, tinted with the two colours it
 * is given. The mesh properties build a new mesh at each read, so a caller that needs one twice
 * should keep it. Cabin and jetpack share the waist as their origin, while the pelvis is drawn
 * around its own middle and needs moving down to the hips. Shapes are placed by chained calls
 * whose order counts: the rotary gun's barrels are ringed around an upright axis first and laid
 * forward afterwards. MechParts reads the public measures to hang arms, legs and pelvis where
 * these meshes expect them.
 */
using Content.Things;
using Content.Vehicles.Bodywork;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Vehicles.Fleet.Mechs;

/// <summary>What the Strider looks like, in any colours: a cockpit between two arms of guns, on two legs like a bird's.</summary>
sealed class MechLook(Color paint, Color accent)
{
    /// <summary>Metres above the ground, and from the middle to a leg and to an arm.</summary>
    public const float Hips = 2.5f, Waist = 2.75f, HipAside = 0.72f, ArmAside = 1.55f, ArmHeight = 1.05f;

    /// <summary>Metres.</summary>
    const float Thigh = 1.35f, Shin = 1.45f, Ankle = 0.3f;

    readonly Color dark = Palette.Iron.Darker(0.25f);

    /// <summary>Around its own middle, which sits on the waist.</summary>
    public Mesh Cabin => Shapes.Combine(
        Shapes.Cylinder(0.7f, 0.25f, 14).Tinted(dark),
        Shapes.Block(1.7f, 1.15f, 1.7f, 0.28f).Moved(0, 0.85f, -0.1f).Tinted(paint),
        Shapes.Block(1.2f, 0.62f, 0.9f, 0.2f).Turned(pitch: 14).Moved(0, 1.08f, 0.72f).Tinted(Palette.Glass.color),
        Shapes.Block(1.36f, 0.3f, 1, 0.1f).Moved(0, 0.5f, 0.66f).Tinted(accent),
        Shapes.Block(1.4f, 0.12f, 1.3f, 0.05f).Moved(0, 1.46f, -0.1f).Tinted(accent),
        Shapes.Cylinder(0.09f, 0.05f, 10).Turned(90).Moved(0.5f, 0.5f, 1.16f).OnBothSides().Tinted(Palette.Yellow.Lighter(0.5f)),
        Shapes.Cylinder(0.02f, 1, 5).Moved(-0.55f, 1.9f, -0.6f).Tinted(Palette.Ink),
        Beam(dark, new(0.7f, ArmHeight, 0), new(ArmAside, ArmHeight, 0), 0.34f).OnBothSides(),
        Shapes.Block(0.62f, 0.5f, 0.9f, 0.14f).Moved(ArmAside, ArmHeight + 0.32f, 0).OnBothSides().Tinted(paint));

    /// <summary>
    /// Lies in the cabin's coordinates. The nozzles at 0.42 aside and 1.35 behind are where
    /// MechParts.Jet puts its flames, so move both together.
    /// </summary>
    public Mesh Jetpack => Shapes.Combine(
        Shapes.Block(1.3f, 1, 0.5f, 0.14f).Moved(0, 0.9f, -1.15f).Tinted(dark),
        Shapes.Cylinder(0.3f, 1.1f, 12, 0.22f).Moved(0.42f, 0.35f, -1.35f).OnBothSides().Tinted(accent),
        Shapes.Cylinder(0.34f, 0.16f, 12).Moved(0.42f, 0.26f, -1.35f).OnBothSides().Tinted(Palette.Ink));

    /// <summary>
    /// Drawn around the hip axle. On the upper body, whose origin is the waist, it has to go down
    /// by Hips - Waist, which is -0.25.
    /// </summary>
    public Mesh Pelvis => Shapes.Combine(
        Shapes.Block(1.1f, 0.5f, 0.9f, 0.15f).Tinted(dark),
        Shapes.Cylinder(0.3f, 1.7f, 12).Turned(roll: 90).Tinted(Palette.Steel.Darker(0.2f)));

    /// <summary>Six barrels in a ring.</summary>
    public Mesh RotaryGun => Shapes.Combine(
        Shapes.Cylinder(0.24f, 0.7f, 12).Turned(90).Moved(0, 0, -0.1f).Tinted(dark),
        Shapes.Cylinder(0.045f, 1.1f, 6).Moved(0.14f, 0, 0).Ring(6).Turned(90).Moved(0, 0, 0.9f).Tinted(Palette.Steel.Darker(0.3f)),
        Shapes.Cylinder(0.21f, 0.08f, 12).Turned(90).Moved(0, 0, 1.2f).Tinted(dark));

    /// <summary>Four tubes.</summary>
    public Mesh RocketBox => Shapes.Combine(
        Shapes.Block(0.62f, 0.62f, 1.3f, 0.08f).Moved(0, 0, 0.25f).Tinted(paint),
        Shapes.Cylinder(0.12f, 0.06f, 10).Turned(90).Row(2, 0.28f).Moved(-0.14f, 0.14f, 0.9f).Tinted(accent),
        Shapes.Cylinder(0.12f, 0.06f, 10).Turned(90).Row(2, 0.28f).Moved(-0.14f, -0.14f, 0.9f).Tinted(accent));

    /// <summary>Thigh, shin and foot, each below the one before.</summary>
    /// <param name="hasWheel">It can also roll.</param>
    public SceneObject Leg(int side, bool hasWheel)
    {
        // The origin is the ankle joint, with the ground 0.3 below it. A sole 0.22 high with its
        // middle at 0.11 - Ankle therefore ends exactly at -0.3, and so does a wheel of radius
        // 0.34 at 0.34 - Ankle. Without a wheel, a tiny box hidden inside the ankle's cylinder
        // takes its place in the list.
        var foot = Part("Foot", Shapes.Combine(
            Shapes.Block(0.8f, 0.22f, 1.3f, 0.08f).Moved(0, 0.11f - Ankle, 0.14f).Tinted(dark),
            Shapes.Block(0.3f, 0.2f, 0.4f, 0.06f).Moved(0.2f, 0.11f - Ankle, 0.86f).OnBothSides().Tinted(accent),
            Shapes.Cylinder(0.2f, 0.5f, 10).Turned(roll: 90).Tinted(Palette.Steel.Darker(0.2f)),
            hasWheel ? WheelModel.Heavy(0.34f, 0.26f, accent).Moved(side * 0.5f, 0.34f - Ankle, -0.2f)
                : Shapes.Box(0.1f, 0.1f, 0.1f).Tinted(dark))).At(0, -Shin, 0);
        // Hangs from the knee: the mesh is moved down by half its length, so that turning the
        // object swings it around its upper end.
        var shin = Part("Shin", Shapes.Combine(
            Shapes.Block(0.42f, Shin - 0.1f, 0.5f, 0.12f).Moved(0, -Shin / 2, 0).Tinted(paint),
            Shapes.Cylinder(0.26f, 0.6f, 12).Turned(roll: 90).Tinted(accent),
            Shapes.Cylinder(0.06f, Shin * 0.7f, 8).Moved(0, -Shin * 0.8f, -0.34f).Tinted(Palette.Steel))).At(0, -Thigh, 0);
        // Placed against the waist, hence Hips - Waist. Stretched out, thigh, shin and ankle
        // measure 3.1, which is 0.6 more than the height of the hips, so the feet meet the ground
        // only when the knees are bent.
        var thigh = Part("Thigh", Shapes.Combine(
            Shapes.Block(0.5f, Thigh, 0.62f, 0.16f).Moved(0, -Thigh / 2, 0).Tinted(paint),
            Shapes.Cylinder(0.34f, 0.56f, 12).Turned(roll: 90).Tinted(dark))).At(side * HipAside, Hips - Waist, 0);
        // Each joint is the child of the one above, so turning the thigh carries the shin and foot
        // along.
        shin.Children.Add(foot);
        thigh.Children.Add(shin);
        // Nobody aims between its toes.
        foot.Shootable(Tags.VehicleCollider, Shapes.Box(0.95f, 0.5f, 1.6f).Moved(0, 0.25f - Ankle, 0.28f));
        return thigh;
    }

    static SceneObject Part(string name, Mesh mesh) =>
        new(name) { Components = { new MeshRenderer { mesh = mesh, material = Paintwork.Trim } } };
}
