/*
 * Walks round the edges of each deck of a pier and collects the spots where one could step off
 * over the water. Edges yields a point inside and one outside the edge; physics queries then tell
 * whether there is footing beyond it and whether anything bars the way.
 */
using Content.City.Props.Grounds;

namespace Game.Tests.City.Props;

public sealed class PierTests : GameTest
{
    /// <summary>Joggers who turn at the end would fall into the sea, and few can swim.</summary>
    [Fact]
    public void A_railing_stands_wherever_the_boards_end_at_the_water()
    {
        var pier = World.Place(Pier.Build(shore: 20));
        Run(0.1f);
        var gaps = new List<Vector3>();
        // A gap needs both: nothing within 2 m beneath the outer point, and nothing hit on the
        // line between the two. Where another deck adjoins, the first fails.
        foreach (var deck in pier.FindAllBelow<BoxCollider>().Where(static part => part.Object.Name == "Deck"))
            foreach (var (inside, outside) in Edges(deck.Bounds))
                if (!PhysicsQuery.Ray(outside, -Vector3.UnitY, out _, 2) && !PhysicsQuery.Line(inside, outside, out _))
                    gaps.Add(inside);
        // Open ends are allowed only within a metre of Z = 0.
        Assert.All(gaps, static gap => Assert.InRange(gap.Z, -1, 1));
    }

    /// <summary>Pairs of points half a metre above it, every half a metre.</summary>
    static IEnumerable<(Vector3 Inside, Vector3 Outside)> Edges(Bounds deck)
    {
        // For an edge at -5 the way is -1, which gives -4 inside and -6 outside.
        var (min, max, y) = (deck.Min, deck.Max, deck.Max.Y + 0.5f);
        for (var x = min.X + 0.5f; x < max.X; x += 0.5f)
            foreach (var (edge, way) in ((float, int)[])[(min.Z, -1), (max.Z, 1)])
                yield return (new(x, y, edge - way), new(x, y, edge + way));
        for (var z = min.Z + 0.5f; z < max.Z; z += 0.5f)
            foreach (var (edge, way) in ((float, int)[])[(min.X, -1), (max.X, 1)])
                yield return (new(edge - way, y, z), new(edge + way, y, z));
    }
}
