/*
 * Checks two geometry helpers with points laid out so that the results can be worked out by hand.
 */
namespace Game.Tests.Core;

public sealed class MathHelperTests
{
    [Theory]
    [InlineData(10, 20, 15, 30, 15, 20)]
    [InlineData(-10, 10, 5, 20, 5, 10)]
    [InlineData(-10, 10, 20, 5, 5, 10)]
    [InlineData(0, 30, 10, 20, 10, 20)]
    [InlineData(-20, -5, -30, -10, -10, -20)]
    [InlineData(10, 12, 15, 30, 0, 0)]
    public void Two_segments_of_a_line_share_the_part_where_they_overlap(
        float begin1, float end1, float begin2, float end2, float begin, float end)
    {
        var overlaps = MathHelper.GetParallelIntersection(At(begin1), At(end1), At(begin2), At(end2), out var from, out var to);

        // Equal begin and end in a case mean no overlap, and then both points must be zero. The
        // ends need not ascend: -20 to -5 and -30 to -10 give -10 first, then -20.
        Assert.Equal((begin != end, At(begin), At(end)), (overlaps, from, to));

        static Vector3 At(float x) => new(x, 0, 0);
    }

    [Theory]
    [InlineData(0, 2)]
    [InlineData(5, 1)]
    [InlineData(6, 0)]
    public void A_line_meets_a_sphere_in_its_own_direction(float height, int points)
    {
        // The two points lie inside the sphere at height 0, yet the hits are at x = -5 and 5, so
        // the line runs on beyond them.
        var met = MathHelper.LineCircleIntersection(Vector3.Zero, 5, new(-1, height, 0), new(1, height, 0)) ?? [];

        Assert.Equal(points, met.Length);
        Assert.All(met, point => Assert.Equal(5, point.Length(), 0.001f));
        Assert.Equal(met.OrderBy(point => point.X), met);
    }
}
