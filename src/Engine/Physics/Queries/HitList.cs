/*
 * Gathers the hits of a ray in one shared static list: a query calls Clear, then Add for each hit,
 * then CopyTo, and has to finish before the next begins.
 */
namespace Engine.Physics;

/// <summary>Collects all hits of one query: each collider once, nearest first, equal distances in the colliders' order.</summary>
internal static class HitList
{
    static readonly List<RayHit> hits = new(512);
    static readonly Comparison<RayHit> byDistance = static (a, b) =>
        a.Distance != b.Distance ? a.Distance.CompareTo(b.Distance) : a.Collider.Number.CompareTo(b.Collider.Number);

    public static void Clear() => hits.Clear();

    public static void Add(in RayHit hit)
    {
        for (var i = 0; i < hits.Count; i++)
            if (hits[i].Collider == hit.Collider)
            {
                // Hits at 5 and then 3 on one collider leave 3.
                if (hit.Distance < hits[i].Distance)
                    hits[i] = hit;
                return;
            }
        hits.Add(hit);
    }

    public static int CopyTo(Span<RayHit> buffer)
    {
        hits.Sort(byDistance);
        // Cut only after sorting: hits at 7, 3 and 5 with room for two give 3 and 5.
        var count = Math.Min(hits.Count, buffer.Length);
        for (var i = 0; i < count; i++)
            buffer[i] = hits[i];
        return count;
    }

    public static int CopyTo(List<RayHit> list)
    {
        hits.Sort(byDistance);
        list.Clear();
        list.AddRange(hits);
        return hits.Count;
    }
}
