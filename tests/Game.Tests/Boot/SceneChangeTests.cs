/*
 * Follows a change of scene from the request to the moment the loading screen goes, and what the
 * keys do meanwhile. SceneLoadManager starts the load and LoadingScreen covers it, while a
 * StandInScene takes the place of the large real scene. The timing is checked with short runs on
 * either side of the expected moment.
 */
namespace Game.Tests.Boot;

public sealed class SceneChangeTests : GameTest
{
    [Fact]
    public void The_loading_screen_covers_the_way_and_goes_by_itself()
    {
        using var casino = new StandInScene(SceneNames.Casino);
        var manager = Place(new SceneLoadManager { loadingScreen = Screen() });

        manager.LoadScene(SceneType.CasinoMiniGame);
        var screen = LoadingScreen.Instance!;
        RunUntil(() => screen.Progress >= 0.89f);
        // The pause counts from a progress of 0.89. After 3.9 s the screen may not hide yet, after
        // 4.2 s it may, though it is still active then and disappears within the next 3 s.
        Run(3.9f);
        Assert.False(screen.CanHide || World.FindByName("Stand-in").Exists());
        Run(0.3f);
        Assert.True(screen.CanHide && screen.Object.Active);
        Run(3);
        Assert.False(screen.Object.Active);
        Assert.True(World.FindByName("Stand-in").Exists());
    }

    [Fact]
    public void A_scene_that_does_not_exist_leaves_everything_as_it_is()
    {
        var crowd = World.Place(new SceneObject("Crowd"));
        var manager = Place(new SceneLoadManager { objectsToDestroy = [crowd], loadingScreen = Screen() });

        // No scene belongs to 11. The manager has to notice this before it destroys the crowd or
        // shows the screen, and log an error.
        manager.LoadScene((SceneType)11);
        Run(1);

        Assert.True(crowd.Exists());
        Assert.False(World.FindByName("Loading screen").Exists());
        Assert.NotEmpty(Log.Errors);
    }

    [Fact]
    public void Behind_the_loading_screen_keys_only_leaf_through_the_guide()
    {
        var screen = World.Place(Resources.Load<SceneObject>("Boot/LoadingScreen")!.Copy());
        Key[] keys = [Key.Enter, Key.W, Key.Left];
        Array.ForEach(keys, Hands.Hold);
        Run(0.1f);
        Assert.Equal([Key.Left], keys.Where(Input.Held));

        // Whoever still walks goes on, but the press was meant for nothing in the new scene.
        screen.Active = false;
        // W counts again as soon as the screen is gone, though it was pressed before. Enter stays
        // ignored until it is released and pressed anew.
        Run(0.1f);
        Assert.Equal([Key.W, Key.Left], keys.Where(Input.Held));
        Hands.Release(Key.Enter);
        Run(0.1f);
        Hands.Hold(Key.Enter);
        Run(0.1f);
        Assert.Equal(keys, keys.Where(Input.Held));
    }

    static SceneObject Screen() => new("Loading screen") { Components = { new LoadingScreen() } };
}
