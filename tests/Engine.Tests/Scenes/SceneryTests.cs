/*
 * Checks how a scene change treats walls that hold only a collider, and that such walls leave the
 * physics at rest. Wall builds each wall here, and a Witness added to one notes the active scene's
 * name when its OnCreated runs. The loading test runs once with the scene prepared beforehand and
 * once without.
 */
namespace Engine.Tests.Scenes;

public sealed class SceneryTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Scenery_comes_before_the_scene_and_what_lives_in_it_wakes_with_the_scene(bool isPrepared)
    {
        using var world = new TestWorld();
        var old = World.Place(new SceneObject("Old town") { Children = { Wall(), Wall() } });
        SceneLoader.Register("New town", -1,
            () => [() => new SceneObject("Town") { Children = { Wall(), Wall(new Witness()) } }]);
        if (isPrepared)
            SceneLoader.Prepare("New town");

        var loading = SceneLoader.LoadAsync("New town")!;
        loading.AllowActivation = false;
        world.Until(() => loading.Progress >= 0.9f);
        // Only walls under the old root count, as those of the new town may already be built while
        // activation waits.
        Assert.Equal(2, World.FindAll<BoxCollider>().Count(wall => wall.Object.Root == old));

        loading.AllowActivation = true;
        world.Until(() => loading.IsDone);
        Assert.False(old.Exists());
        // Both are the new town's, since the old object is gone with its two.
        Assert.Equal(2, World.FindAll<BoxCollider>().Count);
        Assert.Equal("New town", World.Find<Witness>()!.WokeIn);
    }

    [Fact]
    public void A_city_of_walls_does_not_keep_the_physics_steps_busy()
    {
        using var world = new TestWorld();
        for (var i = 0; i < 20; i++)
            World.Place(Wall());
        world.Frames(3);
        Assert.DoesNotContain(PhysicsWorld.Simulation.RigidBodies.ToArray(), body => body.IsActive);
    }

    static SceneObject Wall(params Component[] more)
    {
        var wall = new SceneObject("Wall") { Components = { new BoxCollider() } };
        foreach (var component in more)
            wall.Components.Add(component);
        return wall;
    }

    sealed class Witness : Component
    {
        public string WokeIn = "";

        protected override void OnCreated() => WokeIn = SceneLoader.ActiveScene.Name;
    }
}
