namespace Game.Tests.Vehicles;

public sealed class DockTests : FlightTest
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_aeroplane_of_the_dock_that_is_lost_or_left_far_away_stands_there_again_after_a_while_when_nobody_looks(bool isLeft)
    {
        World.Place(new SceneObject("Prefabs") { Components = { new PrefabsManager() } });
        var plane = Resources.Load<SceneObject>("Vehicles/propellerPlane")!.Copy();
        plane.Transform.LocalPosition = new(0, 1.35f, 60);
        World.Place(new SceneObject("Dock") { Components = { new AirplaneSpawner() }, Children = { plane } });
        Run(1);
        if (isLeft)
            plane.Transform.Position += new Vector3(0, 0, 900);
        else
            plane.Destroy();
        Run(90);
        Assert.Null(World.Find<AirplaneController>());
        Assert.Equal(isLeft, plane.Exists());

        World.FindByTag(Tags.MainCamera)!.Transform.EulerAngles = new(0, 180, 0);
        Run(6);
        Assert.Equal(60, World.Find<AirplaneController>()!.Transform.Position.Z, 0.5f);
        Run(6);
        Assert.False(plane.Exists());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_aeroplane_whose_pilot_has_jumped_out_comes_down_unless_it_leaves_the_world(bool isOverLand)
    {
        World.Place(new SceneObject("Prefabs") { Components = { new PrefabsManager() } });
        var plane = Resources.Load<SceneObject>("Vehicles/propellerPlane")!.Copy();
        World.Place(new SceneObject("Dock") { Components = { new AirplaneSpawner() }, Children = { plane } });
        Run(1);
        plane.Transform.Position = new(0, 150, 190);
        plane.Find<Body>()!.Velocity = new(0, 0, 20);
        if (!isOverLand)
            World.FindByName("Ground")!.DestroyNow();
        Run(25);
        Assert.False(plane.Active);
        Assert.InRange(plane.Transform.Position.Y, isOverLand ? 0 : -900, isOverLand ? 5 : -200);
    }
}
