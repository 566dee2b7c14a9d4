/*
 * Builds the office tower of each downtown lot that has no site and looks for vertices of its most
 * detailed furniture mesh that lie inside the tower's box colliders. The check is plain arithmetic
 * on boxes and points, without a physics query.
 */
using Content.City.Buildings.Districts;
using Content.City.Plan;

namespace Game.Tests.City.Buildings;

public sealed class TerraceTests : GameTest
{
    /// <summary>Metres above the terrace, up to the top of a parasol.</summary>
    const float Lowest = 0.1f, Highest = 2.8f;

    [Fact]
    public void No_parasol_on_a_terrace_hangs_out_of_the_tower_behind_it()
    {
        var things = 0;
        foreach (var lot in CityLayout.Lots.Where(static lot => lot.Site is null && lot.District == District.Downtown))
        {
            var tower = OfficeTower.Build(lot);
            // No part's transform is applied, so boxes and vertices are compared as if all parts
            // sat at the tower's origin.
            Bounds[] solids = [.. tower.Children.SelectMany(static part => part.Components).OfType<BoxCollider>()
                .Select(static box => Bounds.Around(box.center, box.size))];
            // The first box must be the one whose top is the terrace.
            var terrace = solids[0].Max.Y;
            var furniture = tower.Components.OfType<LodGroup>().Single().levels[0].renderers.OfType<MeshRenderer>().Single().mesh!;
            foreach (var point in furniture.Positions)
                if (point.Y > terrace + Lowest && point.Y < terrace + Highest)
                {
                    things++;
                    // Shrunk by 5 cm, so that touching a wall is allowed.
                    Assert.False(Array.Exists(solids, solid => solid.Grown(-0.05f).Contains(point)),
                        $"Something at {lot.Ground.Point(point.X, point.Z, point.Y)} stands in a wall.");
                }
        }
        // Else the test would pass with no vertex in the height band.
        Assert.NotEqual(0, things);
    }
}
