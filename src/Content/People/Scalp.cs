namespace Content.People;

/// <summary>Cuts hair, hats and masks from the sections of the head: a shell from a hairline up to the crown.</summary>
/// <param name="Hairline">Where it begins, above the joint of the head, by how far it is from the face: 0 ahead, 1 at the
/// back.</param>
/// <param name="Thickness">By the same way around.</param>
sealed record Scalp(Curve Hairline, Curve Thickness)
{
    /// <summary>Few sides cut corners, through which the skull would show.</summary>
    static readonly Vector3 fewSides = new(1.1f, 1.05f, 1.1f);

    /// <summary>Below this height hair hangs straight down; a beard follows the jaw.</summary>
    public float HangsBelow { get; init; } = 0.09f;

    /// <summary>How high it stands above the skull at the top, and how much more above the forehead.</summary>
    public float Top { get; init; } = 0.016f;
    public float Quiff { get; init; }

    /// <summary>Where it ends, if not at the crown.</summary>
    public Curve? Upper { get; init; }

    /// <summary>Strands stand out by so much, and edges show.</summary>
    public float Tousled { get; init; }

    public void Cut(SkinBuilder into, Color color) => into.Shell(HumanBone.Head, Shell(color, into.IsCoarse));

    /// <summary>In the space of the head.</summary>
    public Mesh Shell(Color color, bool isCoarse = false)
    {
        var (sides, rows) = isCoarse ? (6, Upper is null ? 2 : 1) : (12, 4);
        var builder = new MeshBuilder { Color = color };
        var below = new Vector3[sides];
        var row = new Vector3[sides];
        for (var i = 0; i <= rows + 1; i++)
        {
            for (var side = 0; side < sides; side++)
                row[side] = Point((float)side / sides, MathF.Max(0, i - 1f) / rows, rim: i == 0,
                    strand: (side * 5 + i * 3) % 4 / 1.5f - 1) * (isCoarse && i > 0 ? fewSides : Vector3.One);
            for (var side = 0; side < sides && i > 0; side++)
            {
                var next = (side + 1) % sides;
                // Turning every other pair of faces around keeps strands from winding around the head.
                if ((side + i) % 2 == 0)
                    builder.Triangle(below[side], row[next], below[next]).Triangle(below[side], row[side], row[next]);
                else
                    builder.Triangle(below[side], row[side], below[next]).Triangle(row[side], row[next], below[next]);
            }
            (below, row) = (row, below);
        }
        builder.Polygon([.. below.Reverse()]);
        return builder.Build("Hair").Smoothed(Tousled > 0 ? 28 : 70);
    }

    /// <param name="around">0 to 1, beginning at the back.</param>
    /// <param name="up">0 at the hairline, 1 at the crown.</param>
    /// <param name="rim">The edge below the hairline, sunk into the skull.</param>
    /// <param name="strand">-1 to 1: how far a tousled strand stands out here.</param>
    Vector3 Point(float around, float up, bool rim, float strand)
    {
        var away = MathF.Abs(around * 2 - 1);
        var y = Maths.Lerp(Hairline.At(away), Upper?.At(away) ?? Faces.Skull[^1].Y, MathF.Sin(up * MathF.PI / 2));
        // Strands run together at the crown.
        strand *= Tousled * (1 - up * up * up);
        var grown = rim ? -0.004f : Thickness.At(away) * MathF.Cos(up * 1.1f) + strand;
        var corner = Faces.Skull.At(MathF.Max(y, HangsBelow)).Grown(grown).Corner((around * 2 - 0.5f) * MathF.PI);
        var ahead = MathF.Max(0, 1 - away * away * 5) * MathF.Sin(up * MathF.PI);
        return corner with { Y = y + (rim ? 0 : Top * MathF.Sin(up * MathF.PI / 2) + Quiff * ahead + strand * up) };
    }
}
