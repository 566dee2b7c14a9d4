/*
 * Checks that a new player gets the starting loot boxes after a delay, and not again in the next
 * scene. NextScene builds a scene with the service, and the tests read the count from
 * LootSystemManager, which keeps it across the change.
 */
namespace Game.Tests.Boot;

public sealed class StartRewardTests : GameTest
{
    [Fact]
    public void New_players_get_their_first_boxes_once()
    {
        var given = 0;
        var service = NextScene(() => given++);
        // The delay of 5 s runs from the loading of the scene, and NextScene has already used up a
        // frame, so that time is taken off.
        Run(4.9f - Time.SinceSceneLoaded);
        Assert.Equal((0, 0), (given, LootSystemManager.Instance.GetTotalCount()));
        Run(0.2f);
        // Three ids are configured but two boxes arrive, because "unknown" is passed over without
        // stopping "rare" after it.
        Assert.Equal((1, 2), (given, LootSystemManager.Instance.GetTotalCount()));
        Assert.True(service.GetStartUpChecker<LootRewardStartUpChecker>()!.ExecutedInThisLaunchGame);

        service = NextScene(() => given++);
        Run(6);
        Assert.Null(service.GetStartUpChecker<LootRewardStartUpChecker>());
        Assert.Equal((1, 2), (given, LootSystemManager.Instance.GetTotalCount()));
        Assert.Equal(RarityType.Rare, LootSystemManager.Instance.FindOwnedBox(RarityType.Rare)!.rarityType);
    }

    static StartUpCheckerService NextScene(Action whenGiven)
    {
        ChangeScene();
        Place(new SaveEntities());
        var service = Place(new StartUpCheckerService
        {
            serviceData =
            {
                settings = [new LootStartRewardSystemSettings { lootBoxIDs = ["common", "unknown", "rare"], startDelay = 5 }],
            },
        });
        // The checker exists only after a frame. Once the reward was given there is none, and
        // nothing is subscribed.
        Loop.Frame(Time.PhysicsStep);
        if (service.GetStartUpChecker<LootRewardStartUpChecker>() is { } checker)
            checker.OnExecuted += (_, _) => whenGiven();
        return service;
    }
}
