/*
 * Builds the skate park: ramps, stairs, rails, a bowl, a loop and the gate. The template methods
 * wrap static meshes that are put together once, at class initialisation, by the helpers further
 * down. Most shapes go through Shaped or Solid, while the half pipe draws one mesh and takes its
 * collision from separate parts. Ridden marks quarter pipe and half pipe walls with a tag and the
 * data of their upper edge, which relies on Pipe placing that edge at z 0. Static fields are
 * initialised from top to bottom, so a mesh must stay below the fields it uses.
 */
using Content.City.Props.Street;
using Content.Things;
using Content.Vehicles.Bodywork;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.City.Props.Grounds;

/// <summary>What skaters ride. Ramps rise towards z; all of them are as solid as they look.</summary>
static class Ramps
{
    /// <summary>
    /// Has to stay above the meshes, since their initialisers read it.
    /// </summary>
    static readonly Color concrete = Palette.Concrete.Lighter(0.12f);

    /// <summary>Eight metres wide, two metres high, with a deck to stand on.</summary>
    [Template("City/Props/QuarterPipe")]
    public static SceneObject QuarterPipe() => Ridden(Shaped("Quarter pipe", quarter).With(Rail(quarterRail)), 2);

    /// <summary>Eight metres wide; two quarter pipes face each other.</summary>
    [Template("City/Props/HalfPipe")]
    public static SceneObject HalfPipe()
    {
        // The mesh is only the look. The floor box here and the two walls added below give the
        // collision; the box reaches z 3.2 either way, a little under the curves, which begin at
        // 3.1, so no gap opens between them.
        var pipe = Scenery("Half pipe", half)
            .With(Rail(Shapes.Combine(highRail.Moved(0, 0, 7.3f), highRail.Turned(yaw: 180).Moved(0, 0, -7.3f))))
            .With(new BoxCollider { center = new(0, 0.02f, 0), size = new(8, 0.04f, 6.4f) });
        // Each wall is a child of its own because each needs its own tag and edge data. The second
        // is turned by 180 degrees to face the first.
        pipe.Children.Add([HalfPipeWall().At(0, 0, 5.9f), HalfPipeWall().At(0, 0, -5.9f, 180)]);
        return pipe;
    }

    [Template("City/Props/Bank")]
    public static SceneObject Bank() => Shaped("Bank", bank);

    /// <summary>A table between two banks.</summary>
    [Template("City/Props/Funbox")]
    public static SceneObject Funbox() => Shaped("Funbox", funbox);

    /// <summary>Four steps with a rail in the middle and ledges at the sides, rising towards z to a platform.</summary>
    [Template("City/Props/SkateStairs")]
    public static SceneObject Stairs() => Shaped("Skate stairs", stairs);

    /// <summary>Four banks that meet on a small top.</summary>
    [Template("City/Props/Pyramid")]
    public static SceneObject Pyramid() => Shaped("Pyramid", pyramid);

    [Template("City/Props/PaintedWall")]
    public static SceneObject PaintedWall() => Solid("Painted wall", wall, new(12, 3, 0.4f));

    [Template("City/Props/GrindRail")]
    public static SceneObject GrindRail() => Solid("Grind rail", rail, new(5, 0.45f, 0.1f));

    [Template("City/Props/Ledge")]
    public static SceneObject Ledge() => Solid("Ledge", ledge, new(4, 0.45f, 0.8f));

    /// <summary>A round pool above the ground, open inside, with a rim to stand on.</summary>
    [Template("City/Props/Bowl")]
    public static SceneObject Bowl() => Shaped("Bowl", bowl);

    /// <summary>Whoever comes fast enough rides it upside down; straight on, he leaves it to the right of where he came in.</summary>
    [Template("City/Props/Loop")]
    public static SceneObject Loop()
    {
        // The tag tells this ramp apart from the others; the lane itself comes from Ring.
        var loop = Shaped("Loop", ring);
        loop.Tag = Tags.LoopRamp;
        return loop;
    }

    /// <summary>
    /// The lettering is set twice, 0.02 in front of either face of the 0.3 thick board, the second
    /// turned round to be read from behind. The solid posts stand at x -3.1 and 3.1, where the gate
    /// mesh has its uprights.
    /// </summary>
    [Template("City/Props/SkateGate")]
    public static SceneObject Gate() => Scenery("Skate gate", gate).Showing("SKATE", 1.3f, 0, 3.6f, -0.17f)
        .Showing("SKATE", 1.3f, 0, 3.6f, 0.17f, 180)
        .With(FirmPost.Solid(4, -3.1f)).With(FirmPost.Solid(4, 3.1f));

    static SceneObject HalfPipeWall() =>
        Ridden(new SceneObject("Wall") { Components = { new MeshCollider { mesh = wallOfHalf } } }, 3);

    /// <summary>Skateboards that jump at its upper edge come back onto it.</summary>
    static SceneObject Ridden(SceneObject ramp, float height)
    {
        // The edge data is relative to the ramp: both walls of the half pipe get the same values
        // though one is turned. The normal points to -z, where riders come from, and the height
        // must match the one given to Pipe. The lowest vertical part is set at 0.6 of it, so 1.2
        // for a ramp of 2 and 1.8 for one of 3.
        ramp.Tag = Tags.VertRamp;
        return ramp.With(new VertRamp
        {
            rampData = new() { vertNormal = -Vector3.UnitZ, copingPosition = new(0, height, 0), minVertY = height * 0.6f },
        });
    }

    static readonly Mesh quarter = Pipe(8, 2, 1.6f, 1.2f, Palette.Teal);

    static readonly Mesh quarterRail = Fence(8).Moved(0, 2, 2.6f);

    static readonly Mesh highRail = Fence(8).Moved(0, 3, 0);

    /// <summary>
    /// Used twice: drawn as part of the half pipe and as the collision mesh of each wall, so look
    /// and collision cannot drift apart.
    /// </summary>
    static readonly Mesh wallOfHalf = Pipe(8, 3, 2.8f, 1.5f, Palette.Orange);

    /// <summary>
    /// The walls stand at the same 5.9 as the colliders in HalfPipe; change both together.
    /// </summary>
    static readonly Mesh half =
        Shapes.Combine(wallOfHalf.Moved(0, 0, 5.9f), wallOfHalf.Turned(yaw: 180).Moved(0, 0, -5.9f), Box(concrete, 8, 0.04f, 6.4f));

    /// <summary>
    /// The wedge ends at z 1.5, where the deck of the same height begins; the yellow strip marks
    /// the edge.
    /// </summary>
    static readonly Mesh bank = Shapes.Combine(
        Shapes.Wedge(6, 1.2f, 3).Standing().Tinted(concrete), Box(Palette.Yellow, 6, 0.05f, 0.15f, 0, 1.17f, 1.45f),
        Box(concrete.Darker(0.08f), 6, 1.2f, 1.5f, 0, 0, 2.25f));

    /// <summary>
    /// The table reaches z 1.5 either way, and the wedges, 2.6 deep around z 2.8, start right
    /// there. The rear one is turned to slope down the other way.
    /// </summary>
    static readonly Mesh funbox = Shapes.Combine(
        Box(concrete, 5, 0.8f, 3), Shapes.Wedge(5, 0.8f, 2.6f).Standing().Moved(0, 0, -2.8f).Tinted(Palette.Teal.Lighter(0.15f)),
        Shapes.Wedge(5, 0.8f, 2.6f).Turned(yaw: 180).Standing().Moved(0, 0, 2.8f).Tinted(Palette.Teal.Lighter(0.15f)),
        Box(Palette.Yellow, 1, 0.35f, 3, 1.8f, 0.8f), Box(Palette.Steel, 0.08f, 0.08f, 3, 1.3f, 1.1f));

    /// <summary>
    /// Steps and side ramps share a height of 0.8 and a depth of 1.8, so both end flush with the
    /// platform at z 0.9. The side ramps fill x 2.5 to 3.7, from the edge of the steps to that of
    /// the platform.
    /// </summary>
    static readonly Mesh stairs = Shapes.Combine(
        Shapes.Stairs(5, 0.8f, 1.8f, 4).Standing().Tinted(concrete), Box(concrete.Darker(0.06f), 7.4f, 0.8f, 4, 0, 0, 2.9f),
        Ramp(-3.1f), Ramp(3.1f),
        Beam(Palette.Steel, new(0, 0.55f, -1.6f), new(0, 1.35f, 1.1f), 0.08f),
        Box(Palette.Steel, 0.07f, 0.6f, 0.07f, 0, 0, -1.4f),
        Box(Palette.Steel, 0.07f, 0.6f, 0.07f, 0, 0.75f, 1), Box(Palette.Orange, 1.2f, 0.06f, 4, -3.1f, 0.79f, 2.9f),
        Box(Palette.Orange, 1.2f, 0.06f, 4, 3.1f, 0.79f, 2.9f));

    /// <summary>
    /// A cylinder of four sides is a pyramid with its corners on the axes; turning it by 45 degrees
    /// lines its sides up with them. The top radius of 1.4 gives a square of about 1.98, which the
    /// yellow plate of 2 covers.
    /// </summary>
    static readonly Mesh pyramid = Shapes.Combine(
        Shapes.Cylinder(5.2f, 1.1f, 4, 1.4f).Turned(yaw: 45).Standing().Faceted().Graded(concrete.Darker(0.12f), concrete),
        Box(Palette.Yellow, 2, 0.03f, 2, 0, 1.1f));

    /// <summary>Waves, a sun and palms, sprayed on concrete.</summary>
    static readonly Mesh wall = Mural();

    static readonly Mesh rail = Shapes.Combine(
        Box(Palette.Steel, 5, 0.08f, 0.08f, 0, 0.4f), Box(Palette.Iron, 0.08f, 0.4f, 0.08f, -2),
        Box(Palette.Iron, 0.08f, 0.4f, 0.08f), Box(Palette.Iron, 0.08f, 0.4f, 0.08f, 2));

    /// <summary>
    /// The red band is 0.01 larger on each side, so that it does not share a surface with the
    /// concrete.
    /// </summary>
    static readonly Mesh ledge = Shapes.Combine(Box(concrete.Darker(0.1f), 4, 0.45f, 0.8f),
        Box(Palette.Red, 4.02f, 0.1f, 0.82f, 0, 0.36f));

    static readonly Mesh bowl = Pool();

    static readonly Mesh ring = Ring(6, 5);

    static readonly Mesh gate = Shapes.Combine(
        Shapes.Combine(Box(Palette.Ink, 0.4f, 5, 0.3f), FirmPost.Look()).Row(2, 6.2f).Moved(-3.1f, 0, 0),
        Box(Palette.Ink, 6.6f, 1.6f, 0.3f, 0, 3.45f),
        Box(Palette.Orange, 5, 0.18f, 1.1f, 0, 5.5f), Post(Palette.Yellow, 0.22f, 0.2f, -1.6f, 5.2f, 0.35f),
        Post(Palette.Yellow, 0.22f, 0.2f, 1.6f, 5.2f, 0.35f),
        Box(Palette.Ink, 0.1f, 0.5f, 0.1f, -1, 5), Box(Palette.Ink, 0.1f, 0.5f, 0.1f, 1, 5));

    /// <summary>A curve that starts flat at the front, its steep top at z 0, and a deck behind it.</summary>
    static Mesh Pipe(float width, float height, float run, float deck, Color coping)
    {
        // The curve is an arc to 80 degrees, divided by its own end values so that it runs exactly
        // from (-run, 0) to (0, height) whatever the proportions.
        const int Steps = 7;
        const float Steepest = 80 * Maths.DegreesToRadians;
        var outline = new List<Vector2>();
        for (var step = 0; step <= Steps; step++)
        {
            // For a run of 1.6 and a height of 2, step 0 gives (-1.6, 0), step 3 about (-0.68,
            // 0.42) and step 7 (0, 2).
            var (sin, cos) = MathF.SinCos(Steepest * step / Steps);
            outline.Add(new(run * (sin / MathF.Sin(Steepest) - 1), height * (1 - cos) / (1 - MathF.Cos(Steepest))));
        }
        // Deck and back wall. The outline closes along the ground to its first point.
        outline.Add(new(deck, height));
        outline.Add(new(deck, 0));
        // The outline is drawn in x and y; the turn by -90 degrees lays its x along z, so that the
        // ramp rises towards z.
        return Shapes.Combine(
            Shapes.Extrusion([.. outline], width).Turned(yaw: -90).Smoothed(25).Tinted(concrete),
            Box(coping, width, 0.1f, 0.14f, 0, height - 0.06f), Box(coping, width, 0.4f, 0.02f, 0, height * 0.5f, deck + 0.01f));
    }

    /// <summary>
    /// Its lane bends to the side as a board does that comes in at a slight angle, and its raised edges lead back whoever drifts.
    /// </summary>
    static Mesh Ring(float radius, float width)
    {
        // Lean is the sideways way per metre of lane at the start, Drift lets it grow along the
        // lap, Edge is how far the borders rise at the top.
        const float Lean = 0.09f, Drift = 0.75f, Edge = 1.2f;
        var lane = SheetMetal.Sheet(64, 8, Vector3.UnitY, (around, across) =>
        {
            var (sin, cos) = MathF.SinCos(around * MathF.Tau);
            // From -1 at one border to 1 at the other; its square below lifts both borders alike
            // and leaves the middle alone.
            var side = across * 2 - 1;
            // Flat where it meets the ground.
            var inner = radius - Edge * side * side * MathF.Sin(around * MathF.PI);
            // With radius 6 the lane has moved about 2 aside at the top and 5.9 at the end. That
            // is more than its width of 5, so the way out passes beside the way in.
            var aside = radius * MathF.Tau * Lean * around * (1 + Drift * around * around);
            return new(aside + side * width / 2, radius - inner * cos + 0.02f, inner * sin);
        });
        // The turn takes back part of the lean at the entrance, which is about 5 degrees.
        return Shapes.Combine(lane.Tinted(concrete), lane.Lining(Palette.Orange, 0.15f)).Turned(yaw: -3.3f);
    }

    /// <summary>
    /// Five uprights, spread evenly: for a width of 8 they stand from -3.96 to 3.96, just inside
    /// the ends of the bars.
    /// </summary>
    static Mesh Fence(float width) => Shapes.Combine(
        Box(Palette.Ink, width, 0.06f, 0.06f, 0, 1), Box(Palette.Ink, width, 0.04f, 0.04f, 0, 0.5f),
        Box(Palette.Ink, 0.06f, 1, 0.06f).Row(5, width / 4 - 0.02f).Moved(0.04f - width / 2, 0, 0));

    /// <summary>
    /// Only a renderer, so the railing has no collision from here.
    /// </summary>
    static MeshRenderer Rail(Mesh mesh) => new() { mesh = mesh, isStatic = true };

    static Mesh Pool()
    {
        // The inner curve ends at radius 4.85 and the outer ring starts at 5.1, both at this
        // height; the blue rim covers the gap between them.
        const float Height = 1.7f;
        return Shapes.Combine(
            Shapes.Lathe([new(0, 0.05f), new(2.4f, 0.05f), new(3.6f, 0.3f), new(4.5f, 0.95f), new(4.85f, Height)], 20, 40)
                .Graded(Palette.Haze.Lighter(0.15f), Palette.Haze.Lighter(0.4f)),
            Shapes.Pipe(5.15f, 4.85f, 0.12f, 20).Moved(0, Height - 0.04f, 0).Tinted(Palette.Blue),
            Shapes.Lathe([new(5.1f, Height), new(6.4f, Height), new(9, 0)], 20, 20).Tinted(concrete));
    }

    /// <summary>
    /// As high and as deep as the flight of steps it stands beside.
    /// </summary>
    static Mesh Ramp(float x) => Shapes.Wedge(1.2f, 0.8f, 1.8f).Standing().Moved(x, 0, 0).Tinted(Palette.Orange);

    static Mesh Mural()
    {
        var paint = new MeshBuilder();
        // Fills from 0.1 up to a wavy top, so later colours must lie further out to hide the lower
        // part of earlier ones. The lift is that distance from the wall's face at z -0.2, and
        // equal lifts would flicker.
        void Layer(Color color, float foot, float height, float wave, float lift)
        {
            const int Pieces = 16;
            // Capped at 2.9 to stay on the wall. The foot also shifts the wave, so the crests of
            // the layers do not line up.
            float Top(int piece) => MathF.Min(2.9f, foot + height + wave * MathF.Sin(piece * 0.9f + foot * 3));
            paint.Color = color;
            for (var piece = 0; piece < Pieces; piece++)
            {
                // Sixteen pieces over 11.8 metres leave a margin of 0.1 at both ends; neighbours
                // share their top point, so the line has no breaks.
                var (left, right) = (piece * 11.8f / Pieces - 5.9f, (piece + 1) * 11.8f / Pieces - 5.9f);
                paint.Quad(
                    new(left, 0.1f, -0.2f - lift), new(left, Top(piece), -0.2f - lift), new(right, Top(piece + 1), -0.2f - lift),
                    new(right, 0.1f, -0.2f - lift));
            }
        }
        Layer(Palette.Rose, 2.9f, 0, 0, 0.01f);
        Layer(Palette.Orange, 1.7f, 0.5f, 0.25f, 0.02f);
        Layer(Palette.Teal, 1.1f, 0.4f, 0.3f, 0.05f);
        Layer(Palette.Blue, 0.5f, 0.4f, 0.25f, 0.06f);
        Layer(Palette.Violet, 0.1f, 0.3f, 0.15f, 0.07f);
        // The sun at z -0.24 lies between the lifts 0.02 and 0.05: in front of rose and orange,
        // behind teal. The back gets the same paint turned round, without a sun.
        return Shapes.Combine(
            Box(concrete, 12, 3, 0.4f), paint.Build(),
            Shapes.Lathe([new(0, 0), new(0.85f, 0)], 14).Turned(pitch: -90).Moved(2.6f, 2, -0.24f).Tinted(Palette.Yellow),
            paint.Build().Turned(yaw: 180));
    }
}
