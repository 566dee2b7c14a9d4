namespace Game.Tests.Journeys;

public sealed class JourneyTests : GameTest
{
    readonly LittleWorld world;

    /// <summary>Not earlier: the game's own scenes have to be known before these take their names.</summary>
    public JourneyTests() => world = new();

    [Fact]
    public void Who_comes_back_stands_before_the_door_through_which_he_left()
    {
        SceneLoader.Load(SceneNames.GameScene);
        Run(0.1f);
        Assert.Equal(LittleWorld.Start, LittleWorld.Player.Position);

        // Door 2 comes twice with door 1 between, so a memory that keeps the first or an outdated
        // trip fails: he must stand at x = 20, then 10, then 20.
        foreach (var door in new byte[] { 2, 1, 2 })
        {
            Take(door, SceneNames.Casino);
            Assert.Equal(LittleWorld.Before(door: 4), LittleWorld.Player.Position);
            Take(4, SceneNames.GameScene);
            Assert.Equal(LittleWorld.Before(door), LittleWorld.Player.Position);
        }
        // This world's player is nothing but a place.
        Assert.DoesNotContain(Log.Errors, error => !error.EndsWith("with name 'Player'."));
    }

    [Fact]
    public void A_button_brings_the_player_back_to_the_very_spot_however_often_it_is_pressed()
    {
        SceneLoader.Load(SceneNames.GameScene);
        Run(0.1f);
        var spot = LittleWorld.Player.Position = new(-70, 3, 12);

        Take(3, SceneNames.LootScene);
        Take(5, SceneNames.GameScene, presses: 3);

        Assert.Equal(spot, LittleWorld.Player.Position);
    }

    [Fact]
    public void An_edition_without_a_game_has_no_door_to_it()
    {
        // Neither casino nor loot room is listed as allowed, yet just the casino's two doors may
        // vanish.
        StartEdition(new GameConfigAsset { allowedMiniGameScenes = [SceneType.DancingMiniGame] });
        SceneLoader.Load(SceneNames.GameScene);
        Run(0.1f);
        Assert.Equal(SceneType.LootScene, Assert.Single(World.FindAll<MiniGameTriggerZoneBase>()).TeleportData.to.sceneType);
    }

    public override void Dispose()
    {
        world.Dispose();
        base.Dispose();
    }

    static void Take(byte way, string goal, int presses = 1)
    {
        // All presses fall before the next frame, while the first change of scene is still
        // pending.
        for (var press = 0; press < presses; press++)
            LittleWorld.Way(way).Enter(World.Find<SceneLoadManager>()!);
        RunUntil(() => SceneLoader.ActiveScene.Name == goal);
        Run(0.1f);
    }
}
