using Content.Painting;
using SkiaSharp;

namespace Content.Wrestler;

/// <summary>
/// Where each place of a body lies on the picture of its skin: the front and the back side by side as one sees them, and then the arms,
/// each rolled out from the side that is turned to the body.
/// </summary>
/// <param name="Cell">Pixels from side to side, of the front as well as of the back.</param>
/// <param name="Metres">The size of such a cell.</param>
/// <param name="Bottom">The height at which it begins, in metres from the ground.</param>
sealed record SkinSheet(int Width, int Height, int Cell, Vector2 Metres, float Bottom)
{
    public static readonly SkinSheet Body = new(1024, 512, 384, new(0.64f, 0.8533f), 0.72f),
        Head = new(512, 256, 256, new(0.26f, 0.3f), 1.515f);

    /// <summary>Of a rolled out arm, in pixels and in metres.</summary>
    const int ArmCell = 128;
    public static readonly Vector2 Arm = new(0.4f, 0.6f);
    const float Wrist = 0.86f;

    /// <summary>Nothing is ever painted there.</summary>
    Vector2 Plain => new(4f / Width, 1 - 4f / Height);

    public Texture Paint(Action<Brush>? front = null, Action<Brush>? back = null, Action<Brush>? arms = null, Color? ground = null) =>
        Texture.Painted(Width, Height, canvas =>
        {
            if (ground is { } color)
                canvas.Clear(color.ToPaint());
            On(canvas, front, 0, Cell, Metres);
            On(canvas, back, Cell, Cell, Metres);
            On(canvas, arms, Cell * 2, ArmCell, Arm);
            On(canvas, arms, Cell * 2 + ArmCell, ArmCell, Arm);
        });

    /// <summary>Lays a trunk or a head onto the sheet.</summary>
    public Mesh Front(Mesh mesh) => Lay(mesh, (corner, facing) =>
    {
        var isBack = facing.Z < 0;
        return new(((isBack ? 1.5f : 0.5f) + (isBack ? corner.X : -corner.X) / Metres.X) * Cell / Width,
            1 - (corner.Y - Bottom) / Metres.Y);
    });

    public Mesh Arms(Mesh mesh) => Lay(mesh, (corner, facing) =>
    {
        var side = MathF.Sign(corner.X);
        var middle = Angle(facing.X * side, facing.Z * side);
        var around = Angle(corner.X * side - HumanSkeleton.Joint(HumanBone.RightUpperArm).X, corner.Z * side);
        around = middle + MathF.IEEERemainder(around - middle, 1);
        return new((Cell * 2 + ((side + 1) / 2 + 0.5f + around) * ArmCell) / Width, 1 - (corner.Y - Wrist) / Arm.Y);
    });

    /// <summary>Where nobody is ever painted.</summary>
    public Mesh Bare(Mesh mesh) => Lay(mesh, (_, _) => Plain);

    /// <summary>In whole turns, beginning at the side.</summary>
    static float Angle(float outwards, float ahead) => MathF.Atan2(ahead, outwards) / MathF.Tau;

    static void On(SKCanvas canvas, Action<Brush>? paint, int left, int width, Vector2 metres)
    {
        if (paint is null)
            return;
        using var brush = new Brush(canvas, left, 0, width, canvas.DeviceClipBounds.Height, metres);
        paint(brush);
    }

    /// <summary>Each triangle has corners of its own, so that it lies in one piece.</summary>
    static Mesh Lay(Mesh mesh, Func<Vector3, Vector3, Vector2> place)
    {
        var corners = mesh.Indices;
        var uvs = new Vector2[corners.Length];
        for (var i = 0; i < corners.Length; i++)
        {
            var (a, b, c) = (At(i / 3 * 3), At(i / 3 * 3 + 1), At(i / 3 * 3 + 2));
            uvs[i] = place(At(i), Vector3.Cross(b - a, c - a));
        }
        return new([.. corners.Select(corner => mesh.Positions[corner])], [.. Enumerable.Range(0, corners.Length)])
        {
            Name = mesh.Name, Normals = [.. corners.Select(corner => mesh.Normals[corner])], Uvs = uvs, BindPoses = mesh.BindPoses,
            Colors = [.. corners.Select(corner => mesh.Colors[corner])],
            BoneWeights = [.. corners.Select(corner => mesh.BoneWeights[corner])],
        };

        Vector3 At(int i) => mesh.Positions[corners[i]];
    }
}
