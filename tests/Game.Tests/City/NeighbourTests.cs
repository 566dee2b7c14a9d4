/*
 * Compares the meshes of all pooled civilians, inactive ones included: as many different meshes as
 * people means that no two share one.
 */
namespace Game.Tests.City;

[Collection("city")]
public sealed class NeighbourTests(LoadedCity city)
{
    [Fact]
    public void Nobody_has_a_double()
    {
        Assert.Empty(city.Errors);
        var people = World.Find<EnemyPooler>()!.civilPooler!.AllItems;
        Assert.True(people.Count > 60);
        Assert.Equal(people.Count,
            people.Select(static person => person.FindBelow<SkinnedMeshRenderer>(includeInactive: true)!.mesh).Distinct().Count());
    }
}
