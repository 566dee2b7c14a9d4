using System.Collections.Concurrent;
using System.Runtime.CompilerServices;

namespace Content.People;

/// <summary>A piece for one body. It is cut once for each way in which other clothes can change it, and everybody shares that.</summary>
sealed class PiecePattern : Pattern
{
    /// <summary>They go when nobody knows the piece any more.</summary>
    static readonly ConditionalWeakTable<Piece, ConcurrentDictionary<Physique, PiecePattern>> all = [];

    readonly Piece piece;
    readonly Physique body;
    readonly List<(Skin Asked, Skin Hidden, bool IsCoarse, Mesh Mesh)> cuts = [];

    PiecePattern(Piece piece, Physique body) => (this.piece, this.body) = (piece, body);

    public override int Hides => (int)piece.Hides;

    public static PiecePattern Of(Piece piece, Physique body) => 
        all.GetValue(piece, static _ => new()).GetOrAdd(body, static (body, piece) => new(piece, body), piece);

    public override Mesh Cut(int hidden, bool coarse)
    {
        // People are also dressed while a scene is being built.
        lock (cuts)
        {
            foreach (var cut in cuts)
                if (cut.IsCoarse == coarse && ((Skin)hidden & cut.Asked) == cut.Hidden)
                    return cut.Mesh;
            var builder = new SkinBuilder((Skin)hidden, coarse);
            piece.Cut(builder, body);
            var mesh = builder.Build(piece.Name);
            cuts.Add((builder.Asked, (Skin)hidden & builder.Asked, coarse, mesh));
            return mesh;
        }
    }
}
