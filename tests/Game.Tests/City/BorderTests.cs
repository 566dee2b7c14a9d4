/*
 * Probes the edge of the city with rays: a wall must close each side, and its top must be high and
 * out of reach for walkers. Both tests share the city that LoadedCity holds and look at its errors
 * first, as rays into a half-loaded city would mislead.
 */
using Content.City.Plan;

namespace Game.Tests.City;

[Collection("city")]
public sealed class BorderTests(LoadedCity city)
{
    [Theory]
    [InlineData(Side.South)]
    [InlineData(Side.West)]
    [InlineData(Side.North)]
    [InlineData(Side.East)]
    public void A_wall_stands_on_the_ground_all_around_the_land(Side side)
    {
        Assert.Empty(city.Errors);
        var (front, layer) = (CityPlan.Border.Front(side), Layers.Mask(Layers.Ground));
        // Samples the side every 19.7 m, beginning 1.3 m from its end.
        for (var x = 1.3f - front.Width / 2; x < front.Width / 2; x += 19.7f)
        {
            var inside = front.Point(x, 3);
            Assert.True(PhysicsQuery.Ray(inside with { Y = 130 }, -Vector3.UnitY, out var ground, 200, layer),
                $"There is no ground at {inside}.");
            foreach (var height in new[] { 0.3f, 1.8f, 12 })
            {
                // The ray runs from 3 m inside the border to 3 m outside, hence its length of 6.
                var hitsWall = PhysicsQuery.Ray(ground.Point + Vector3.UnitY * height, front.Point(x, -3) - inside, out var wall, 6,
                    Layers.Everything, Triggers.Ignore);
                Assert.True(hitsWall, $"One can leave at {ground.Point}, {height} m above the ground.");
            }
        }
    }

    [Theory]
    [InlineData(Side.South)]
    [InlineData(Side.West)]
    [InlineData(Side.North)]
    [InlineData(Side.East)]
    public void Nobody_strolls_in_the_sky_on_top_of_the_walls(Side side)
    {
        Assert.Empty(city.Errors);
        var sky = CityPlan.Border.Front(side).Point(0, -2) with { Y = 300 };
        Assert.True(PhysicsQuery.Ray(sky, -Vector3.UnitY, out var top, 300, Layers.Everything, Triggers.Ignore));
        Assert.InRange(top.Point.Y, 100, 200);
        // No walkable ground may lie within 5 m of the top.
        Assert.False(NavigationMesh.SamplePosition(top.Point, 5, out _));
    }
}
