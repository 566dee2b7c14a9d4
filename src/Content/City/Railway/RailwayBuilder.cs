/*
 * Turns the points of RailwayLayout.Line into a closed ring in two ways: Build lays the bed in
 * straight pieces and adds posts and platforms, while Track gives the spline on which CityTrain
 * runs. Both take their directions from Heading, so that the train stays above the bed.
 */
using Content.City.Plan;

namespace Content.City.Railway;

/// <summary>The elevated railway without its train: its bed, posts and stations.</summary>
static class RailwayBuilder
{
    /// <summary>Pieces of the bed are no longer than this, so that those out of sight are not drawn.</summary>
    const float LongestPiece = 60;

    public static SceneObject Build() => new("Railway")
    {
        Tag = Tags.NotClimb,
        Components = { new NavigationArea { area = NavigationAreas.NotWalkable } },
        Children =
        {
            Pieces().Select(piece => TrackBed.Build(piece.From, piece.To)),
            RailwayLayout.Posts.Select(RailwayPosts.Build),
            RailwayLayout.Stations.Select(RailwayPlatform.Build),
        },
    };

    public static Spline Track()
    {
        var line = RailwayLayout.Line;
        var spline = new Spline { closed = true };
        for (var i = 0; i < line.Length; i++)
        {
            var (before, after) = (line[(i + line.Length - 1) % line.Length], line[(i + 1) % line.Length]);
            var heading = Heading(i);
            // Handles of a third of the way to the neighbour keep a stretch straight and evenly
            // paced where both its ends have the same heading along it.
            spline.points.Add(new(line[i])
            {
                autoHandles = false,
                handleIn = -heading * Vector3.Distance(before, line[i]) / 3,
                handleOut = heading * Vector3.Distance(after, line[i]) / 3,
            });
        }
        return spline;
    }

    static IEnumerable<(Ring From, Ring To)> Pieces()
    {
        var line = RailwayLayout.Line;
        for (var i = 0; i < line.Length; i++)
        {
            var next = (i + 1) % line.Length;
            var (from, to) = (new Ring(line[i], Heading(i)), new Ring(line[next], Heading(next)));
            // A stretch of 150 m gives 3 pieces of 50 m, and two points at the same place give
            // none.
            var count = MathF.Ceiling(Vector3.Distance(from.Middle, to.Middle) / LongestPiece);
            // The count is a float, so the shares are fractions. A piece ends at the share where
            // the next one begins, which leaves no gap.
            for (var piece = 0; piece < count; piece++)
                yield return (Ring.Between(from, to, piece / count), Ring.Between(from, to, (piece + 1) / count));
        }
    }

    /// <summary>Every bend is a quarter circle of evenly spaced points.</summary>
    static Vector3 Heading(int point)
    {
        var perBend = RailwayLayout.Line.Length / 4;
        // With 20 points a bend has 5: point 1 gives 22.5 degrees, point 4 gives 90 and point 5
        // gives 90 again, so the stretch between two bends has one direction. The number of points
        // must be a multiple of 4 and at least 8, since a bend of one point would divide by zero.
        var degrees = point / perBend * 90 + point % perBend * 90f / (perBend - 1);
        return Vector3.Transform(Vector3.UnitZ, Maths.Euler(0, degrees));
    }
}
