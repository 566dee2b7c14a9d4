/*
 * Turns a spline's control points into cubic curves in world space and answers questions by
 * distance along them. Measure fills the segments and the running lengths, and must come before At
 * and again after points or transform change. At goes from distance to place by binary search,
 * Nearest from a place to its distance. Both rely on 64 pieces per segment, so entry 64 * i
 * belongs to the start of segment i.
 */
namespace Engine.Splines;

/// <summary>The curve cut into short pieces of known length, from which places are found by distance.</summary>
internal sealed class SplineTable
{
    const int PiecesPerSegment = 64;

    readonly List<Segment> segments = [];
    /// <summary>
    /// Running length at each piece border, never falling; the single 0 makes Length 0 before the
    /// first Measure.
    /// </summary>
    float[] distances = [0];

    public float Length => distances[^1];

    public void Measure(List<SplinePoint> points, bool closed, in Matrix4x4 toWorld)
    {
        segments.Clear();
        for (var i = 0; i < points.Count - (closed ? 0 : 1); i++)
        {
            var (from, to) = (points[i], points[(i + 1) % points.Count]);
            segments.Add(new(
                Vector3.Transform(from.position, toWorld), Vector3.Transform(from.position + from.handleOut, toWorld),
                Vector3.Transform(to.position + to.handleIn, toWorld), Vector3.Transform(to.position, toWorld)));
        }
        // A lone point on an open spline gives no segment; one of zero length keeps the lookups
        // working. An empty list throws here.
        if (segments.Count == 0)
        {
            var only = Vector3.Transform(points[0].position, toWorld);
            segments.Add(new(only, only, only, only));
        }

        distances = new float[segments.Count * PiecesPerSegment + 1];
        for (var i = 1; i < distances.Length; i++)
            distances[i] = distances[i - 1] + Vector3.Distance(AtPiece(i - 1), AtPiece(i));
        for (var i = 0; i < points.Count; i++)
            points[i].Distance = distances[Math.Min(i * PiecesPerSegment, distances.Length - 1)];
    }

    public SplinePlace At(float distance)
    {
        var piece = Array.BinarySearch(distances, distance);
        // A miss returns the complement of the next larger entry, so one less is the piece around
        // the distance. The clamp makes the very end the last piece with within 1.
        piece = Math.Clamp(piece < 0 ? ~piece - 1 : piece, 0, distances.Length - 2);
        var length = distances[piece + 1] - distances[piece];
        var within = length > 0 ? (distance - distances[piece]) / length : 0;
        var segment = piece / PiecesPerSegment;
        // Piece 100, half way: segment 1, share (36 + 0.5) / 64 = 0.57.
        var share = (piece % PiecesPerSegment + within) / PiecesPerSegment;
        return new(segment, share, segments[segment].Point(share), segments[segment].Direction(share));
    }

    public float Nearest(Vector3 to)
    {
        var (best, nearest) = (float.MaxValue, 0f);
        for (var i = 1; i < distances.Length; i++)
        {
            // Measures to the straight chord of each piece, so the result is approximate; on a tie
            // the earlier piece wins.
            var (from, way) = (AtPiece(i - 1), AtPiece(i) - AtPiece(i - 1));
            var length = way.LengthSquared();
            var share = length > 0 ? Math.Clamp(Vector3.Dot(to - from, way) / length, 0, 1) : 0;
            var distance = Vector3.DistanceSquared(from + way * share, to);
            if (distance < best)
                (best, nearest) = (distance, distances[i - 1] + (distances[i] - distances[i - 1]) * share);
        }
        return nearest;
    }

    Vector3 AtPiece(int piece)
    {
        // The last border has no segment of its own: with two segments, piece 128 becomes segment
        // 1, share 1.
        var segment = Math.Min(piece / PiecesPerSegment, segments.Count - 1);
        return segments[segment].Point((piece - segment * PiecesPerSegment) / (float)PiecesPerSegment);
    }

    readonly record struct Segment(Vector3 From, Vector3 Leave, Vector3 Arrive, Vector3 To)
    {
        public Vector3 Point(float share)
        {
            var rest = 1 - share;
            return rest * rest * (rest * From + 3 * share * Leave) + share * share * (3 * rest * Arrive + share * To);
        }

        /// <summary>Without handles the curve has no slope at its ends; then the way around the place tells it.</summary>
        public Vector3 Direction(float share)
        {
            var rest = 1 - share;
            // A third of the true derivative, which is enough since only its direction is used.
            var slope = rest * rest * (Leave - From) + 2 * rest * share * (Arrive - Leave) + share * share * (To - Arrive);
            return Maths.SafeNormalize(slope.LengthSquared() > 1e-6f ? slope : Point(share + 0.01f) - Point(share - 0.01f));
        }
    }
}

/// <summary>A place on a spline: the point before it, and how far it is on the way to the next, 0 to 1.</summary>
internal readonly record struct SplinePlace(int Point, float Share, Vector3 Position, Vector3 Direction);
