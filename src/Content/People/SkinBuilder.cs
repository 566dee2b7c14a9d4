namespace Content.People;

/// <summary>Puts tubes and rigid pieces together to one mesh that bends with the human skeleton.</summary>
/// <remarks>
/// The person is modelled standing at attention, as most people are seen with hanging arms: that is where shoulders have to
/// look best.
/// </remarks>
/// <param name="coarse">For people far away: fewer sides and sections, small pieces left out, larger ones as plain boxes.</param>
sealed class SkinBuilder(bool coarse = false)
{
    /// <summary>Pieces and differences smaller than this, in metres, cannot be seen from far away.</summary>
    const float SmallPiece = 0.1f, SmallBend = 0.045f;

    readonly List<Vector3> positions = [];
    readonly List<Color> colors = [];
    readonly List<int> indices = [];
    readonly List<BoneWeight> weights = [];

    public bool IsCoarse => coarse;

    public SkinBuilder Tube(Chain chain, Color color, int sides, params Ring[] rings)
    {
        if (coarse)
            (sides, rings) = (Math.Max(4, sides / 2), rings.Coarse(SmallBend));
        var space = chain.Space;
        var first = positions.Count;
        foreach (var ring in rings)
            for (var side = 0; side < sides; side++)
                Vertex(Vector3.Transform(ring.Corner(side * MathF.Tau / sides), space), color, chain.WeightAt(ring.Y));

        var upwards = rings[^1].Y > rings[0].Y;
        for (var ring = 1; ring < rings.Length; ring++)
            for (var side = 0; side < sides; side++)
            {
                var (a, b) = (first + (ring - 1) * sides + side, first + (ring - 1) * sides + (side + 1) % sides);
                Face(a, a + sides, b + sides, upwards);
                Face(a, b + sides, b, upwards);
            }
        Cap(first, sides, !upwards);
        Cap(first + (rings.Length - 1) * sides, sides, upwards);
        return this;
    }

    /// <summary>The same tube on both sides of the body.</summary>
    public SkinBuilder Tubes(Chain left, Color color, int sides, params Ring[] rings) =>
        Tube(left, color, sides, rings).Tube(left.Mirrored(), color, sides, Array.ConvertAll(rings, ring => ring.Mirrored()));

    /// <summary>A piece that moves with one bone; it is modelled in the bone's space.</summary>
    public SkinBuilder Piece(HumanBone bone, Mesh mesh)
    {
        if (coarse)
        {
            var size = mesh.Bounds.Size;
            if (size.Length() < SmallPiece)
                return this;
            mesh = Shapes.Box(size.X, size.Y, size.Z).Moved(mesh.Bounds.Center.X, mesh.Bounds.Center.Y, mesh.Bounds.Center.Z).Tinted(mesh.Colors[0]);
        }
        return Shell(bone, mesh);
    }

    /// <summary>A piece that is kept as it is from far away.</summary>
    public SkinBuilder Shell(HumanBone bone, Mesh mesh)
    {
        var first = positions.Count;
        for (var i = 0; i < mesh.Positions.Length; i++)
            Vertex(mesh.Positions[i] + HumanSkeleton.Joint(bone), i < mesh.Colors.Length ? mesh.Colors[i] : Color.White, new((int)bone));
        foreach (var index in mesh.Indices)
            indices.Add(first + index);
        return this;
    }

    public SkinBuilder Pieces(HumanBone left, Mesh mesh) =>
        Piece(left, mesh).Piece(HumanSkeleton.Mirror(left), mesh.Scaled(-1, 1, 1));

    public Mesh Build(string name, float sharpest = 70)
    {
        var plain = new Mesh([.. positions], [.. indices])
        {
            Name = name,
            Colors = [.. colors],
            BoneWeights = [.. weights],
            BindPoses = [.. Enum.GetValues<HumanBone>().Select(bone => Matrix4x4.CreateTranslation(-HumanSkeleton.Joint(bone)))],
        };
        return plain.Smoothed(sharpest);
    }

    void Cap(int first, int sides, bool upwards)
    {
        for (var side = 2; side < sides; side++)
            Face(first, first + side, first + side - 1, upwards);
    }

    void Vertex(Vector3 position, Color color, BoneWeight weight)
    {
        positions.Add(position);
        colors.Add(color);
        weights.Add(weight);
    }

    void Face(int a, int b, int c, bool asWritten) => indices.AddRange(asWritten ? [a, b, c] : [a, c, b]);
}
