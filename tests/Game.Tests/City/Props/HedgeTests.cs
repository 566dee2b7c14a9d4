/*
 * Makes sure that the navigation mesh has no walkable ground inside the hedges of the loaded city.
 */
namespace Game.Tests.City.Props;

[Collection("city")]
public sealed class HedgeTests(LoadedCity city)
{
    /// <summary>Riders and walkers keep to this ground.</summary>
    [Fact]
    public void No_way_leads_through_a_hedge()
    {
        Assert.Empty(city.Errors);
        var hedges = World.FindAll<DestroyableVegetation>().Where(static plant => plant.Object.Name == "Hedge").ToArray();
        // Hedges are found by name, so a renamed one would otherwise empty the test unnoticed.
        Assert.True(hedges.Length > 50);
        // Tested in the middle and 2 m to either side along the hedge, each within 0.3 m.
        var open = hedges.Where(static hedge => ((float[])[-2, 0, 2]).Any(x =>
            NavigationMesh.SamplePosition(hedge.Transform.TransformPoint(new(x, 0, 0)), 0.3f, out _)));
        Assert.Empty(open.Select(static hedge => hedge.Transform.Position));
    }
}
