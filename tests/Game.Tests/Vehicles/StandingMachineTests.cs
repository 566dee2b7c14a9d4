/*
 * Sets each machine 1.3 m above a walkable spot and waits until the navigation mesh has no point
 * within 0.4 m of it, so that paths must lead round the machine.
 */
namespace Game.Tests.Vehicles;

public sealed class StandingMachineTests : GameTest
{
    [Theory]
    [InlineData("tank")]
    [InlineData("mech")]
    [InlineData("helicopter")]
    [InlineData("propellerPlane")]
    public void People_find_no_way_through_it(string id)
    {
        SceneLoader.Load("Square");
        Run(0.5f);
        Assert.True(NavigationMesh.SamplePosition(new(-12, 0, -12), 4, out var ground));
        Resources.Load<SceneObject>($"Vehicles/{id}")!.Instantiate(ground.Position + Vector3.UnitY * 1.3f, Quaternion.Identity);
        RunUntil(() => !NavigationMesh.SamplePosition(ground.Position, 0.4f, out _));
    }
}
