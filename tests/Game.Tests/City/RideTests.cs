/*
 * Plans a route from one side of the avenue to the other with the area mask and costs of each
 * small vehicle's own agent, then walks that route in small steps and adds up the metres that lie
 * on road.
 */
using App.Traffic;

namespace Game.Tests.City;

[Collection("city")]
public sealed class RideTests
{
    /// <summary>Metres between two looks at the ground.</summary>
    const float Step = 0.5f;

    [Theory]
    [InlineData("bicycle")]
    [InlineData("gyroboard")]
    [InlineData("skateboard")]
    public void Who_rides_to_the_other_side_of_the_avenue_takes_the_zebra_crossing(string kind)
    {
        var legs = Resources.Load<SceneObject>("Vehicles/" + kind)!.Find<NavigationAgent>()!;
        var path = new NavigationPath();
        Assert.True(NavigationMesh.CalculatePath(new(641, 0.2f, 700), new(669, 0.2f, 790), legs.areaMask, legs.AreaCosts, path));
        Assert.Equal(NavigationPathStatus.Complete, path.Status);

        var inRoad = 0f;
        // MoveTowards lands exactly on the corner in its last step, which ends the inner loop.
        for (var corner = 1; corner < path.Corners.Count; corner++)
            for (var place = path.Corners[corner - 1]; place != path.Corners[corner]; place =
                Maths.MoveTowards(place, path.Corners[corner], Step))
                inRoad += NavigationMesh.SamplePosition(place, 1, out var ground) && ground.Area == GroundKinds.Road ? Step : 0;
        // Three metres are six steps on road.
        Assert.InRange(inRoad, 0, 3);
    }
}
