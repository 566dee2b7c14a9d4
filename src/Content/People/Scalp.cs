namespace Content.People;

/// <summary>Cuts hair, hats and masks from the sections of the head: a shell from a hairline up to the crown.</summary>
/// <param name="hairline">Where it begins, above the joint of the head, by how far it is from the face: 0 ahead, 1 at the back.</param>
/// <param name="thickness">By the same way around.</param>
sealed record Scalp(Curve hairline, Curve thickness)
{
    /// <summary>How high the hair stands above the skull at the top.</summary>
    public float Top { get; init; } = 0.016f;

    /// <summary>Below this height hair hangs straight down.</summary>
    const float Widest = 0.09f;

    public void Cut(SkinBuilder into, Color color)
    {
        var (sides, rows) = into.IsCoarse ? (6, 2) : (12, 4);
        var builder = new MeshBuilder { Color = color };
        var below = new Vector3[sides];
        var row = new Vector3[sides];
        for (var i = 0; i <= rows + 1; i++)
        {
            for (var side = 0; side < sides; side++)
                row[side] = Point(side, sides, MathF.Max(0, i - 1f) / rows, rim: i == 0);
            for (var side = 0; side < sides && i > 0; side++)
            {
                var next = (side + 1) % sides;
                builder.Triangle(below[side], row[next], below[next]).Triangle(below[side], row[side], row[next]);
            }
            (below, row) = (row, below);
        }
        builder.Polygon([.. below.Reverse()]);
        into.Shell(HumanBone.Head, builder.Build("Hair"));
    }

    Vector3 Point(int side, int sides, float up, bool rim)
    {
        var angle = side * MathF.Tau / sides;
        var away = MathF.Abs(angle / MathF.PI - 1);
        var crown = Faces.Skull[^1].Y;
        var from = hairline.At(away);
        var y = Maths.Lerp(from, crown, MathF.Sin(up * MathF.PI / 2));
        var grown = rim ? -0.004f : thickness.At(away) * MathF.Cos(up * 1.1f);
        var corner = Faces.Skull.At(MathF.Max(y, Widest)).Grown(grown).Corner(angle - MathF.PI / 2);
        return corner with { Y = y + (rim ? 0 : Top * up) };
    }
}
