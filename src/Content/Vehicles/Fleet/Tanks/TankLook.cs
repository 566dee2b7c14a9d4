/*
 * Draws the tank's hull, turret, barrel and wheels in one paint and a darker shade of it, and
 * builds the wreck from the same meshes. Hull, Turret and Barrel are made anew whenever they are
 * read. The hull is measured from the ground, the turret from its ring and the barrel from its
 * pivot, so whoever uses the last two has to place them.
 */
using Content.Vehicles.Assembly;
using Content.Vehicles.Bodywork;
using static Content.Things.Placing;

namespace Content.Vehicles.Fleet.Tanks;

/// <summary>What the Badger looks like, in any colour.</summary>
sealed class TankLook(Color paint)
{
    /// <summary>
    /// Shared with the physical wheels and the turret, so that what is seen and what collides stay
    /// together. TurretBox holds its own numbers: its middle repeats TurretAhead and has to be
    /// moved along with it.
    /// </summary>
    public const float WheelRadius = 0.36f, TrackAside = 1.32f, TurretHeight = 1.52f, TurretAhead = -0.2f;

    /// <summary>Metres ahead of its middle at which the five wheels of a track stand.</summary>
    public static readonly float[] Axles = [-2.1f, -1.05f, 0, 1.05f, 2.1f];

    /// <summary>The turret, for whatever meets it.</summary>
    public static readonly (Vector3 Center, Vector3 Size) TurretBox = (new(0, 1.85f, -0.2f), new(1.9f, 0.75f, 2.3f));

    readonly Color dark = paint.Darker(0.25f);

    /// <summary>
    /// The outline is drawn from the side, with length as x, then drawn out 2.2 wide and turned to
    /// point along z. Half of that, 1.1, reaches just past the tracks' inner edge at 1.32 - 0.25 =
    /// 1.07, so no gap shows.
    /// </summary>
    public Mesh Hull => Shapes.Combine(
        Shapes.Extrusion([new(-2.75f, 0.95f), new(-2.5f, 1.5f), new(1.5f, 1.5f), new(2.85f, 0.95f), new(2.5f, 0.5f), new(-2.4f, 0.5f)],
            2.2f)
            .Turned(yaw: -90).Tinted(paint),
        Track(-1), Track(1), Shapes.Block(2.5f, 0.8f, 4.5f, 0.1f).Moved(0, 0.55f, 0).Tinted(dark),
        Shapes.Block(3.2f, 0.07f, 5.3f, 0.03f).Moved(0, 1.2f, -0.1f).Tinted(dark),
        Shapes.Block(1.5f, 0.06f, 1, 0.02f).Moved(0, 1.52f, -2).Tinted(dark),
        Shapes.Cylinder(0.1f, 0.06f, 10).Turned(90).Moved(0.9f, 1.15f, 2.5f).OnBothSides().Tinted(Palette.Yellow.Lighter(0.4f)));

    public Mesh Turret => Shapes.Combine(
        Shapes.Cylinder(0.95f, 0.12f, 16).Tinted(dark),
        Shapes.Block(1.9f, 0.62f, 2.1f, 0.22f).Moved(0, 0.4f, -0.1f).Tinted(paint),
        Shapes.Cylinder(0.32f, 0.16f, 12).Moved(0.4f, 0.78f, -0.4f).Tinted(dark),
        Shapes.Cylinder(0.012f, 1.3f, 5).Moved(-0.75f, 1.2f, -0.9f).Tinted(Palette.Ink));

    /// <summary>
    /// Zero is the point about which it is raised. The tube runs from 0.2 to 3.2, and the thicker
    /// muzzle from 2.89 to 3.31.
    /// </summary>
    public Mesh Barrel => Shapes.Combine(
        Shapes.Cylinder(0.1f, 3, 12).Turned(90).Moved(0, 0, 1.7f), Shapes.Cylinder(0.15f, 0.42f, 12).Turned(90).Moved(0, 0, 3.1f),
        Shapes.Block(0.5f, 0.4f, 0.4f, 0.08f).Moved(0, 0, 0.1f)).Tinted(dark);

    /// <summary>It turns with its track.</summary>
    public SceneObject Wheel(int side, float z, TankController tank, Wheel? real = null) => new SceneObject("Wheel")
    {
        Components =
        {
            new MeshRenderer { mesh = WheelModel.Heavy(WheelRadius, 0.3f, dark).Scaled(side, 1, 1), material = Paintwork.Trim },
            new TankWheel { isLeft = side < 0, tankController = tank, wheelCollider = real },
        },
    }.At(side * (TrackAside + 0.06f), WheelRadius + 0.07f, z);

    /// <summary>
    /// The hull burns as one piece without a turret; TopWreck then adds that as a body of its own.
    /// </summary>
    public SceneObject Wreck() =>
        TopWreck(Wrecks.Of(Hull, 9000, Bounds.Around(new(0, 0.85f, 0), new(3.1f, 1.3f, 5.6f)), fireAt: new(0, 1.6f, -0.4f)));

    /// <summary>The turret flies off.</summary>
    public SceneObject TopWreck(SceneObject wreck)
    {
        // Starting 0.25 above its usual place, its box begins at 1.82, clear of the hull's box
        // from Wreck, which ends at 1.5. Overlapping bodies would push each other apart.
        var turret = new SceneObject("Turret")
        {
            Tag = Tags.FallenVehiclePart, Layer = Layers.Impact,
            Components =
            {
                new MeshRenderer
                {
                    // The barrel is moved as far as TankTurret moves it, so that it doesn't jump
                    // when the wreck takes the tank's place. It needs no object of its own, as
                    // nobody aims it any more.
                    mesh = Shapes.Combine(Turret, Barrel.Moved(0, 0.42f, 0.9f)), material = Resources.Load<Material>("BurnedMaterial")!
                },
                new BoxCollider { center = new(0, 0.4f, -0.1f), size = new(1.9f, 0.7f, 2.1f) },
                new Body { mass = 2500, movesSmoothly = true },
            },
        }.At(0, TurretHeight + 0.25f, TurretAhead);
        var look = new SceneObject("Camera target").At(0, 1.6f, 0);
        wreck.Children.Add([turret, look]);
        wreck.AddAll(new TankTowerDestroyEffect { towerRigidbody = turret.Find<Body>() },
            new WreckHelper { tankTower = turret.Transform, cameraTarget = look.Transform });
        // The same object that came in, changed in place, so a caller may ignore the result.
        return wreck;
    }

    /// <summary>A belt round the wheels.</summary>
    static Mesh Track(float side) => Shapes.Combine(
        Shapes.Block(0.5f, 0.1f, 4.5f, 0.03f).Moved(0, 0.05f, 0), Shapes.Block(0.5f, 0.1f, 5.2f, 0.03f).Moved(0, 0.94f, 0),
        Shapes.Block(0.5f, 0.1f, 0.95f, 0.03f).Turned(-62).Moved(0, 0.5f, 2.46f),
        Shapes.Block(0.5f, 0.1f, 0.95f, 0.03f).Turned(62).Moved(0, 0.5f, -2.46f))
        .Moved(side * TrackAside, 0, 0).Tinted(Palette.Rubber);
}
