/*
 * Hangs a turning mirror ball and draws its flecks of light as squares on the surfaces of the
 * room, without real lamps. Build makes the ball, its rod and a child with one mesh for the
 * flecks, and hands that renderer to the component. OnCreated fixes a direction for each fleck
 * relative to the ball. On each frame OnFrame turns the ball, and Throw follows the turned
 * directions to the nearest surface and overwrites the corners in the mesh.
 */
using static Content.Places.Club.ClubPlan;

namespace Content.Places.Club;

/// <summary>Turns under the roof and throws its flecks at the walls, the floor and the ceiling.</summary>
sealed class MirrorBall : Component
{
    /// <summary>The square flecks, four corners each, written anew in every frame.</summary>
    public MeshRenderer flecks = null!;

    /// <summary>Degrees a second.</summary>
    public float speed = 14;

    /// <summary>
    /// Must be a multiple of the 10 rows in OnCreated. With 175, a row would still hold 17 and the
    /// last five would fall into an eleventh row.
    /// </summary>
    const int Flecks = 170;

    /// <summary>How far flecks float before a surface, in metres.</summary>
    const float Clearance = 0.04f;

    /// <summary>
    /// Bounds for the flecks, measured from the middle of the floor. X and z count both ways, while
    /// y runs from Clearance up to room.Y.
    /// </summary>
    static readonly Vector3 room = new(HalfWidth - Clearance, Height - Clearance, HalfLength - Clearance);

    static readonly Material light = new()
    {
        Name = "Mirror flecks", color = Color.Hex(0xFFE9F6) with { A = 0.6f }, glow = 1, blend = BlendMode.Additive, haze = false,
        doubleSided = true,
    };

    static readonly Material mirror = new() { Name = "Mirrors", gloss = 0.8f };

    /// <summary>
    /// Unit directions in the ball's own space, so they turn with it and need no update.
    /// </summary>
    readonly Vector3[] ways = new Vector3[Flecks];

    public static SceneObject Build()
    {
        var flecks = new MeshRenderer { mesh = Squares(), material = light, castsShadow = false };
        return new("Mirror ball")
        {
            Transform = { LocalPosition = ClubPlan.MirrorBall },
            Components =
            {
                new MeshRenderer { mesh = Mirrors(), material = mirror, castsShadow = false },
                new MirrorBall { flecks = flecks },
            },
            Children =
            {
                new SceneObject("Rod")
                {
                    Components = { new MeshRenderer { mesh = Shapes.Cylinder(0.03f, Height - ClubPlan.MirrorBall.Y, 6).Standing()
                        .Tinted(Palette.Iron), castsShadow = false } },
                },
                new SceneObject("Flecks") { Components = { flecks } },
            },
        };
    }

    /// <summary>Each mirror shows another part of the room, so no two are equally bright.</summary>
    static Mesh Mirrors()
    {
        // A mirror covers 15 degrees of height and about 16.4 around, less 0.12 of that on each
        // side. The slate sphere, slightly smaller, shows through these joints.
        const int Rings = 12, Sides = 22;
        const float Radius = 0.55f, Joint = 0.12f;
        var random = new Random(3);
        var ball = new MeshBuilder();
        ball.Add(Shapes.Sphere(Radius * 0.98f, 16).Tinted(Palette.Slate));
        for (var ring = 0; ring < Rings; ring++)
            for (var side = 0; side < Sides; side++)
            {
                // The power favours dark mirrors: a draw of 0.5 becomes about 0.31.
                ball.Color = Color.Lerp(ClubColors.Plum, Color.White, MathF.Pow(random.NextSingle(), 1.7f));
                ball.Quad(On(ring + 1 - Joint, side + Joint), On(ring + Joint, side + Joint), On(ring + Joint, side + 1 - Joint),
                    On(ring + 1 - Joint, side + 1 - Joint));
            }
        return ball.Build("Mirrors");

        static Vector3 On(float ring, float side) => Vector3.Transform(Vector3.UnitZ * Radius,
            Maths.Euler(ring / Rings * 180 - 90, -side / Sides * 360));
    }

    /// <summary>
    /// Corners start at one point, as only their positions are written later. The faces expect them
    /// in order around the square, which Throw has to keep.
    /// </summary>
    static Mesh Squares()
    {
        var builder = new MeshBuilder();
        for (var i = 0; i < Flecks; i++)
        {
            for (var corner = 0; corner < 4; corner++)
                builder.Vertex(default, Vector3.UnitY);
            builder.Face(i * 4, i * 4 + 1, i * 4 + 2).Face(i * 4, i * 4 + 2, i * 4 + 3);
        }
        return builder.Build("Flecks");
    }

    protected override void OnCreated()
    {
        // Evenly around the ball, in rows as its mirrors are.
        const int Rows = 10, InRow = Flecks / Rows;
        for (var i = 0; i < Flecks; i++)
        {
            var row = i / InRow;
            // Rows lie 17 degrees apart, from -76.5 to 76.5, and each is shifted by 0.4 of a step
            // so that flecks don't line up in columns.
            var way = Maths.Euler((row - (Rows - 1) / 2f) * 17, (i + row * 0.4f) * 360 / InRow);
            ways[i] = Vector3.Transform(Vector3.UnitZ, way);
        }
    }

    protected override void OnFrame()
    {
        // Turn first: the flecks are a child of the ball and would be carried along if their pose
        // were reset before.
        Transform.Rotate(new(0, speed * Time.Delta, 0));
        var mesh = flecks.mesh!;
        // The flecks are written as they lie in the room.
        flecks.Transform.SetPose(Vector3.Zero, Quaternion.Identity);
        for (var i = 0; i < Flecks; i++)
            Throw(Transform.TransformDirection(ways[i]), mesh.Positions.AsSpan(i * 4, 4));
        mesh.Changed();
    }

    /// <summary>Finds the surface that the light meets and lays a square on it, larger with the distance.</summary>
    void Throw(Vector3 way, Span<Vector3> corners)
    {
        var from = Transform.Position;
        var (x, z) = (Distance(from.X, way.X, -room.X, room.X), Distance(from.Z, way.Z, -room.Z, room.Z));
        var y = Distance(from.Y, way.Y, Clearance, room.Y);
        // The first surface met is the nearest. For the way (0.6, 0, 0.8) with walls 6 and 12
        // away, x gives 10 and z gives 15, so the fleck lands on the x wall with a half size of
        // 0.1.
        var far = MathF.Min(x, MathF.Min(y, z));
        var (right, up) = far == x ? (Vector3.UnitZ, Vector3.UnitY) : far == y ? (Vector3.UnitX, Vector3.UnitZ)
            : (Vector3.UnitX, Vector3.UnitY);
        var (at, half) = (from + way * far, 0.03f + far * 0.007f);
        (corners[0], corners[1]) = (at - (right + up) * half, at + (up - right) * half);
        (corners[2], corners[3]) = (at + (right + up) * half, at + (right - up) * half);
    }

    /// <summary>
    /// Expects from to lie between low and high. A way almost parallel to the surface gives the
    /// largest number, so another axis wins.
    /// </summary>
    static float Distance(float from, float way, float low, float high) =>
        way > 1e-5f ? (high - from) / way : way < -1e-5f ? (low - from) / way : float.MaxValue;
}
