/*
 * Checks the search for places on the navigation mesh: by rings around a point, and by a way that
 * ends as near to the goal as the mesh allows.
 */
namespace Game.Tests.Ai;

public sealed class GroundTests : StreetLifeTest
{
    /// <summary>
    /// The test for a good place refuses whatever it is offered and counts the offers. The zero
    /// vector stands for nothing found.
    /// </summary>
    [Theory]
    [InlineData(0, 48)]
    [InlineData(10, 144)]
    public void Whoever_needs_a_place_looks_in_rings_around_a_point_and_takes_the_first_good_one(float angle, int places)
    {
        var refused = 0;
        NavMeshUtils.ScanInput wish = new()
        {
            StartDirection = Vector3.UnitX, MaxScanDistance = 10, ScanAngle = angle, Validate = _ => refused++ < 0,
        };
        // The search stands first in the pair, so it has run before the count is read.
        Assert.Equal((Vector3.Zero, places), (NavMeshUtils.FindValidNavMeshPosition(wish), refused));

        wish.Validate = static place => place.Length() > 5;
        Assert.Equal(6, NavMeshUtils.FindValidNavMeshPosition(wish).X, 0.3f);
        wish.MaxScanDistance = 0;
        Assert.Equal(Vector3.Zero, NavMeshUtils.FindValidNavMeshPosition(wish));
    }

    /// <summary>
    /// The island covers x = 140 to 180 and is cut off from the street. Whoever wants to go to 160
    /// is therefore given a place short of 121, while z = 300 has no place near it at all.
    /// </summary>
    [Fact]
    public void Where_no_way_leads_one_goes_as_near_as_possible()
    {
        World.Place(new("Island")
        {
            Layer = Layers.Ground, Transform = { LocalPosition = new(160, -1, 0) },
            Components = { new BoxCollider { size = new(40, 2, 40) }, new NavigationSurface() },
        });
        Run(0.1f);
        Assert.True(AIUtils.GetSafeNavmeshPosition(Vector3.Zero, new(30, 0, 0), NavigationAreas.All, out var place, 2));
        Assert.Equal(30, place.X, 0.3f);
        Assert.True(AIUtils.GetSafeNavmeshPosition(Vector3.Zero, new(160, 0, 0), NavigationAreas.All, out place, 2));
        Assert.InRange(place.X, 100, 121);
        Assert.False(AIUtils.GetSafeNavmeshPosition(Vector3.Zero, new(0, 0, 300), NavigationAreas.All, out _, 2));
    }
}
