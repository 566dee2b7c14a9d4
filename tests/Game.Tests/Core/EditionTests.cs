/*
 * Checks how the edition of the game is chosen and which services are created for it. The choice
 * is made from containers in the first scene and has to survive a change of scene; services fall
 * back to the first definition when none fits the edition.
 */
namespace Game.Tests.Core;

public sealed class EditionTests : GameTest
{
    [Fact]
    public void The_first_scenes_edition_counts_for_the_whole_run()
    {
        GameRun.Begin();
        var mine = new GameConfigAsset { title = GameTitle.Pellmark };
        var other = new GameConfigAsset { title = GameTitle.Sorvel };
        var container = new ConfigContainer { gameConfig = other };
        // The identifier is listed at index 1 and 2, and the expected edition is the one at index
        // 2, so the last match wins, also over the config container beside it.
        World.Place(new SceneObject
        {
            Components =
            {
                container,
                new CheckAppContainer
                {
                    appId = ["else", InstalledApp.Identifier, InstalledApp.Identifier],
                    containers = [other, other, mine],
                },
            },
        });
        // Nothing has read the edition yet, so it must have been settled while the first scene was
        // set up.
        ChangeScene();
        Place(new ConfigContainer { gameConfig = other });

        Assert.Equal(GameTitle.Pellmark, GameConfigProvider.Instance.GameConfig.GameTitle);
    }

    [Fact]
    public void An_edition_without_services_of_its_own_gets_the_first_ones()
    {
        Place(new ServicesExtraProvider
        {
            servicesExtras =
            [
                new() { GameTitle = GameTitle.Kestrom, Template = new("Kestrom services") },
                new() { GameTitle = GameTitle.Sorvel, Template = new("Sorvel services") },
            ],
        });

        Assert.NotNull(World.FindByName("Kestrom services"));
        Assert.Equal(["ServicesExtra selector missing definition for gameTitle = Vexmoor"
            + " creating instead first defined ServicesExtra for game = Kestrom."], Log.Errors);
    }
}
