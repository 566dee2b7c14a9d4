namespace Content.Places.Casino.Gaming;

/// <summary>The chips of the house. Their names belong to their values at every table.</summary>
static class Chips
{
    public const float Radius = 0.026f, Height = 0.0033f;

    public static readonly (int Value, string Name, Color Color)[] All =
    [
        (1, "bluechip", Palette.Blue.Darker(0.25f)), (5, "greenchip", Palette.Green), (10, "orangechip", Palette.Orange),
        (25, "redchip", Palette.Red), (50, "blueskychip", Palette.Haze.Darker(0.05f)), (100, "pinkchip", Palette.Rose),
    ];

    /// <summary>One chip with bright marks on its edge, lying on height 0.</summary>
    public static Mesh Chip(Color color)
    {
        const int Sides = 24;
        var (builder, top) = (new MeshBuilder(), Vector3.UnitY * Height);
        for (var side = 0; side < Sides; side++)
        {
            var (a, b) = (At(side, Radius), At(side + 1, Radius));
            var (innerA, innerB) = (At(side, Radius * 0.68f), At(side + 1, Radius * 0.68f));
            builder.Color = side % 4 == 0 ? Palette.Chalk : color;
            builder.Quad(a, a + top, b + top, b).Quad(a + top, innerA + top, innerB + top, b + top);
            builder.Color = color.Lighter(0.25f);
            builder.Triangle(top, innerB + top, innerA + top);
        }
        return builder.Build("Chip");

        static Vector3 At(int side, float radius)
        {
            var (sin, cos) = MathF.SinCos(side * MathF.Tau / Sides);
            return new(cos * radius, 0, sin * radius);
        }
    }

    /// <summary>Seen from across the table.</summary>
    public static Mesh Pile(Color color, int count) =>
        Shapes.Lathe([new(0, count * Height), new(Radius, count * Height), new(Radius, 0)], 6)
            .Graded(color.Darker(0.2f), color.Lighter(0.15f));

    /// <summary>Put down by luck within a box.</summary>
    public static Mesh Piles(int seed, int count, float width, float depth)
    {
        var random = new Random(seed);
        return Shapes.Combine([.. Enumerable.Range(0, count)
            .Select(_ => Pile(All[random.Next(All.Length)].Color, random.Next(5, 22))
            .Moved(random.Between(-width / 2, width / 2), 0, random.Between(-depth / 2, depth / 2)))]);
    }
}
