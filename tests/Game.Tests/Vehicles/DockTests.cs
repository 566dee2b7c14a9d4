/*
 * Checks how a dock with an AirplaneSpawner keeps one aeroplane standing at Z 60: it replaces one
 * that is lost or far away, and gives way when the old one returns. AtTheDock builds the dock; the
 * tests then move the plane, turn the camera away and let time pass. Two further tests cover a
 * plane without its pilot and the handing on of paint.
 */
namespace Game.Tests.Vehicles;

public sealed class DockTests : FlightTest
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_aeroplane_of_the_dock_that_is_lost_or_left_far_away_stands_there_again_after_a_while_when_nobody_looks(bool isLeft)
    {
        var plane = AtTheDock();
        if (isLeft)
            plane.Transform.Position += new Vector3(0, 0, 900);
        else
            plane.Destroy();
        Run(90);
        // Nothing new appears while the dock is in view. The plane that was left still exists, yet
        // Find doesn't return it, so it has been switched off.
        Assert.Null(World.Find<AirplaneController>());
        Assert.Equal(isLeft, plane.Exists());

        World.FindByTag(Tags.MainCamera)!.Transform.EulerAngles = new(0, 180, 0);
        // Turned round, the camera no longer sees Z 60, and six seconds suffice for a new plane.
        // The old one goes within the next six.
        Run(6);
        Assert.Equal(60, World.Find<AirplaneController>()!.Transform.Position.Z, 0.5f);
        Run(6);
        Assert.False(plane.Exists());
    }

    /// <summary>He had left it for so long that the dock has got its like, which is hidden while he is far away.</summary>
    /// <param name="away">Metres.</param>
    [Theory]
    [InlineData(150)]
    [InlineData(230)]
    public void An_aeroplane_that_its_pilot_has_brought_back_to_the_dock_stands_there_alone(float away)
    {
        var plane = AtTheDock();
        plane.Transform.Position += new Vector3(0, 0, away);
        World.FindByTag(Tags.MainCamera)!.Transform.EulerAngles = new(0, 180, 0);
        RunUntil(() => World.FindAll<AirplaneController>().Exists(other => other.Object != plane), 90);

        // Ten metres short of the plane, which is at 60 + away. It is hidden while he is far off,
        // so he must wait until it is active before he takes his seat.
        Pilot.Transform.Position = new(0, 0, 50 + away);
        RunUntil(() => plane.Active, 10);
        Pilot.Find<AirplaneDriver>()!.RunDirectlySitting(plane.Find<VehicleComponents>()!);
        Run(0.1f);
        // Sends the plane back to the place where its like already stands; only the original may
        // remain.
        plane.Find<AirplaneController>()!.Respawn(repair: false);
        Run(7);
        Assert.Equal(plane, Assert.Single(World.FindAll<AirplaneController>()).Object);
        Assert.Equal(60, plane.Transform.Position.Z, 0.5f);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_aeroplane_whose_pilot_has_jumped_out_comes_down_unless_it_leaves_the_world(bool isOverLand)
    {
        var plane = AtTheDock();
        plane.Transform.Position = new(0, 150, 190);
        plane.Find<Body>()!.Velocity = new(0, 0, 20);
        // Without ground nothing stops the fall, so the plane must be switched off on its way
        // down, somewhere between -200 and -900.
        if (!isOverLand)
            World.FindByName("Ground")!.DestroyNow();
        Run(25);
        Assert.False(plane.Active);
        Assert.InRange(plane.Transform.Position.Y, isOverLand ? 0 : -900, isOverLand ? 5 : -200);
    }

    /// <summary>In the city it is one of the flying club's or of the border guard's that he finds again.</summary>
    [Theory]
    [InlineData("clubPlane")]
    [InlineData("guardPlane")]
    public void An_aeroplane_that_stands_where_another_was_left_wears_its_paint(string id)
    {
        var (left, found) = (Parked(id, 0), Parked("propellerPlane", 30));
        Run(0.3f);
        // The meshes must differ beforehand, or the last check would pass even if PutOn did
        // nothing.
        Assert.NotEqual(left.Find<MeshRenderer>()!.mesh, found.Find<MeshRenderer>()!.mesh);

        new VehicleWear(left).PutOn(found);

        Assert.Equal(left.Find<MeshRenderer>()!.mesh, found.Find<MeshRenderer>()!.mesh);

        static VehicleComponents Parked(string id, float x) => Resources.Load<SceneObject>($"Vehicles/{id}")!
            .Instantiate(new Vector3(x, 1.35f, 10), Quaternion.Identity).Find<VehicleComponents>()!;
    }

    /// <summary>The one that always stands there.</summary>
    static SceneObject AtTheDock()
    {
        World.Place(new SceneObject("Prefabs") { Components = { new PrefabsManager() } });
        var plane = Resources.Load<SceneObject>("Vehicles/propellerPlane")!.Copy();
        plane.Transform.LocalPosition = new(0, 1.35f, 60);
        // The plane is already the dock's child when the dock enters the world, so the spawner has
        // it from the start.
        World.Place(new SceneObject("Dock") { Components = { new AirplaneSpawner() }, Children = { plane } });
        Run(1);
        return plane;
    }
}
