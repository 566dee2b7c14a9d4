namespace Content.People;

/// <summary>Puts tubes and rigid pieces together to one mesh that bends with the human skeleton.</summary>
/// <remarks>
/// The person is modelled standing at attention, as most people are seen with hanging arms: that is where shoulders have to
/// look best.
/// </remarks>
/// <param name="hidden">What clothes will cover.</param>
/// <param name="coarse">For people far away: fewer sides and sections, small pieces left out, larger ones as plain boxes.</param>
sealed class SkinBuilder(Skin hidden, bool coarse)
{
    /// <summary>Lower pieces, shorter tubes and smaller bends, in metres, cannot be seen from far away.</summary>
    const float SmallPiece = 0.13f, SmallTube = 0.055f, SmallBend = 0.075f;

    /// <summary>Edges that bend by less, in degrees, look round.</summary>
    const float Sharpest = 70;

    static readonly Matrix4x4[] bindPoses =
        [.. Enum.GetValues<HumanBone>().Select(bone => Matrix4x4.CreateTranslation(-HumanSkeleton.Joint(bone)))];

    readonly List<Mesh> parts = [];

    public bool IsCoarse => coarse;

    /// <summary>Parts on which it depended so far how something was made.</summary>
    public Skin Asked { get; private set; }

    public bool Shows(Skin part)
    {
        Asked |= part;
        return !hidden.HasFlag(part);
    }

    /// <summary>A row of rings, joined and closed at both ends.</summary>
    public SkinBuilder Tube(Chain chain, Color color, params Ring[] rings)
    {
        if (coarse && MathF.Abs(rings[^1].Y - rings[0].Y) < SmallTube)
            return this;
        var sides = coarse ? Math.Max(4, chain.Sides / 2) : chain.Sides;
        rings = coarse ? rings.Coarse(chain, SmallBend) : rings;
        var (corners, faces) = (new Corner[rings.Length * sides], new List<int>());
        for (var i = 0; i < corners.Length; i++)
        {
            var ring = rings[i / sides];
            var corner = ring.Corner((i % sides / (float)sides + 0.25f) * MathF.Tau);
            corners[i] = new(Vector3.Transform(corner, chain.Space), chain.WeightAt(ring.Y, corner.X, corner.Z));
        }
        for (var ring = 1; ring < rings.Length; ring++)
            for (var side = 0; side < sides; side++)
            {
                var (a, b) = ((ring - 1) * sides + side, (ring - 1) * sides + (side + 1) % sides);
                var (up, down) = (corners[a].At - corners[b + sides].At, corners[a + sides].At - corners[b].At);
                // The shorter diagonal makes the rounder form, the same on both sides of the body.
                faces.AddRange(up.LengthSquared() < down.LengthSquared() - 1e-8f
                    ? [a, a + sides, b + sides, a, b + sides, b]
                    : [a, a + sides, b, a + sides, b + sides, b]);
            }
        var last = corners.Length - sides;
        // From far away only the lower end can be looked into.
        for (var side = 2; side < sides; side++)
        {
            if (!coarse || rings[0].Y < rings[^1].Y)
                faces.AddRange([0, side - 1, side]);
            if (!coarse || rings[0].Y > rings[^1].Y)
                faces.AddRange([last, last + side, last + side - 1]);
        }
        return Add(color, corners, faces, turned: rings[^1].Y < rings[0].Y);
    }

    /// <summary>The same tube on both sides of the body.</summary>
    public SkinBuilder Tubes(Chain left, Color color, params Ring[] rings) =>
        Tube(left, color, rings).Tube(left.Mirrored(), color, Array.ConvertAll(rings, ring => ring.Mirrored()));

    /// <summary>Something flat on the front or the back of the trunk: a pocket, an open jacket, an emblem.</summary>
    /// <param name="lift">Above the skin.</param>
    /// <param name="low">The height of its lower edge, and where it begins and ends to the right of the middle.</param>
    /// <param name="high">The same of its upper edge.</param>
    public SkinBuilder Panel(
        Physique body, Color color, float lift, (float Y, float From, float To) low, (float Y, float From, float To) high,
        bool back = false)
    {
        if (coarse)
            return this;
        var (corners, faces) = (new List<Corner>(), new List<int>());
        var columns = Math.Clamp((int)(MathF.Max(low.To - low.From, high.To - high.From) / 0.03f), 1, 5);
        foreach (var section in body.Trunk.Cut(low.Y, high.Y, lift))
        {
            var up = Maths.InverseLerp(low.Y, high.Y, section.Y);
            var (from, to) = (Maths.Lerp(low.From, high.From, up), Maths.Lerp(low.To, high.To, up));
            for (var column = 0; column <= columns; column++)
            {
                var x = Maths.Lerp(from, to, (float)column / columns);
                var z = back ? section.Z * 2 - section.Front(x) : section.Front(x);
                corners.Add(new(new(x, section.Y, z), Chain.Hem.WeightAt(section.Y, x, z)));
            }
        }
        for (var b = columns + 1; b < corners.Count; b++)
            if (b % (columns + 1) != columns)
                faces.AddRange([b - columns - 1, b - columns, b + 1, b - columns - 1, b + 1, b]);
        return Add(color, [.. corners], faces, turned: back);
    }

    /// <summary>A piece that moves with one bone; it is modelled in the bone's space.</summary>
    public SkinBuilder Piece(HumanBone bone, Mesh mesh)
    {
        var (size, center) = (mesh.Bounds.Size, mesh.Bounds.Center);
        if (coarse && size.Y < SmallPiece)
            return this;
        return Shell(bone, coarse ? Shapes.Box(size.X, size.Y, size.Z).Moved(center.X, center.Y,
            center.Z).Tinted(mesh.Colors[0]) : mesh);
    }

    public SkinBuilder Pieces(HumanBone left, Mesh mesh) =>
        Piece(left, mesh).Piece(HumanSkeleton.Mirror(left), mesh.Scaled(-1, 1, 1));

    /// <summary>A piece that is the same from far away.</summary>
    public SkinBuilder Shell(HumanBone bone, Mesh mesh)
    {
        var joint = HumanSkeleton.Joint(bone);
        parts.Add(new(Array.ConvertAll(mesh.Positions, position => position + joint), mesh.Indices)
        {
            Normals = mesh.Normals,
            Colors = mesh.Colors,
            BoneWeights = [.. Enumerable.Repeat(new BoneWeight((int)bone), mesh.Positions.Length)],
        });
        return this;
    }

    public Mesh Build(string name) => Seam.Join(name, parts, bindPoses);

    SkinBuilder Add(Color color, Corner[] corners, List<int> faces, bool turned)
    {
        if (turned)
            faces.Reverse();
        parts.Add(new Mesh(Array.ConvertAll(corners, corner => corner.At), [.. faces])
        {
            Colors = [.. Enumerable.Repeat(color, corners.Length)],
            Uvs = color == Dye.Any ? [.. Enumerable.Repeat(Dye.Place, corners.Length)] : [],
            BoneWeights = Array.ConvertAll(corners, corner => corner.Weight),
        }.Smoothed(Sharpest));
        return this;
    }

    readonly record struct Corner(Vector3 At, BoneWeight Weight);
}
