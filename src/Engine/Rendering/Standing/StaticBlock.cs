using System.Runtime.InteropServices;

namespace Engine.Rendering;

/// <summary>What the members of one merged piece have in common.</summary>
/// <param name="Square">On the ground: least x and z, width and depth.</param>
/// <param name="From">It is drawn from this distance from the camera...</param>
/// <param name="To">...up to this one.</param>
/// <param name="Surface">Null for all plain colours: they are written into the corners.</param>
internal readonly record struct StaticBlockKey(
    Vector4 Square, int Layer, bool CastsShadow, float From, float To, bool HasLevels, Material? Surface);

/// <summary>Static meshes of one neighbourhood and surface in a single piece, built when it is first seen.</summary>
internal sealed class StaticBlock(StaticBlockKey key)
{
    readonly record struct Member(MeshRenderer Renderer, Mesh Mesh, Submesh Part, Material Material);

    /// <summary>A piece is full with so many indices, unless a single member has more.</summary>
    const int PieceSize = 600;

    readonly List<Member> members = [];
    readonly List<StaticPiece> pieces = [];
    Bounds? bounds;

    public StaticBlockKey Key { get; } = key;

    public bool IsEmpty => members.Count == 0;

    public Bounds Bounds => bounds ??= JoinedBounds();

    public bool IsShownBy(CameraView view) => view.Shows(Key.HasLevels ? Column : Bounds, Key.Layer, Key.From, Key.To);

    /// <summary>Members came, left or changed since the last build.</summary>
    public bool IsStale { get; private set; } = true;

    /// <summary>One after the other they make up the whole block, as it was built last.</summary>
    public ReadOnlySpan<StaticPiece> Pieces => CollectionsMarshal.AsSpan(pieces);

    /// <summary>The copy on the graphics card, kept for whoever draws.</summary>
    public object? Drawn { get; set; }

    /// <summary>The square at any height: the same for all levels of a thing, whatever their own sizes.</summary>
    Bounds Column => new(
        new(Key.Square.X, float.NegativeInfinity, Key.Square.Y),
        new(Key.Square.X + Key.Square.Z, float.PositiveInfinity, Key.Square.Y + Key.Square.W));

    public void Add(MeshRenderer renderer, Mesh mesh, Submesh part, Material material)
    {
        renderer.StaticPlaces.Add((this, members.Count));
        members.Add(new(renderer, mesh, part, material));
        bounds = bounds?.With(renderer.Bounds);
        IsStale = true;
    }

    /// <summary>The last member takes the place that becomes free.</summary>
    public void RemoveAt(int index)
    {
        var last = members.Count - 1;
        if (index < last)
        {
            var places = members[last].Renderer.StaticPlaces;
            places[places.IndexOf((this, last))] = (this, index);
            members[index] = members[last];
        }
        members.RemoveAt(last);
        bounds = null;
        IsStale = true;
    }

    public void Build(List<MeshVertex> vertices, List<uint> indices)
    {
        pieces.Clear();
        var piece = new StaticPiece(0, 0, Bounds.Empty);
        foreach (var (renderer, mesh, part, material) in members.OrderBy(PlaceInSquare))
        {
            if (piece.Count > 0 && piece.Count + part.Count > PieceSize)
            {
                pieces.Add(piece with { Sides = SideSorting.Sort(vertices, indices, piece.Start) });
                piece = new(indices.Count, 0, Bounds.Empty);
            }
            var look = Key.Surface is null ? material : null;
            material.IsBaked |= look is not null;
            MeshPacking.Append(vertices, indices, mesh, part, renderer.Transform.LocalToWorld, look);
            piece = new(piece.Start, piece.Count + part.Count, piece.Bounds.With(renderer.Bounds));
        }
        pieces.Add(piece with { Sides = SideSorting.Sort(vertices, indices, piece.Start) });
        IsStale = false;
    }

    /// <summary>Along a path that goes through each quarter of the square before the next, and so on inside it.</summary>
    int PlaceInSquare(Member member)
    {
        var center = member.Renderer.Bounds.Center;
        var x = (int)((center.X - Key.Square.X) / Key.Square.Z * 16);
        var z = (int)((center.Z - Key.Square.Y) / Key.Square.W * 16);
        var place = 0;
        for (var bit = 3; bit >= 0; bit--)
            place = place << 2 | (x >> bit & 1) << 1 | z >> bit & 1;
        return place;
    }

    Bounds JoinedBounds()
    {
        var joined = Bounds.Empty;
        foreach (var member in members)
            joined = joined.With(member.Renderer.Bounds);
        return joined;
    }
}
