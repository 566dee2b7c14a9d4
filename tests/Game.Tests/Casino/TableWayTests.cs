namespace Game.Tests.Casino;

public sealed class TableWayTests : GameTest
{
    [Fact]
    public void Whoever_leaves_a_table_stands_where_he_sat_down()
    {
        SceneLoader.Load(SceneNames.Casino);
        Run(0.5f);
        var way = World.FindAll<EnterMiniGameTriggerZone>()
            .Find(static way => way.TeleportData.to.sceneType == SceneType.BlackJackMiniGame)!;
        var place = way.GetArrivalPosition();
        way.Enter(World.Find<SceneLoadManager>()!);
        RunUntil(() => SceneLoader.ActiveScene.Name == SceneNames.BlackJackScene);
        Run(0.5f);
        World.Find<BlackJackCasinoMiniGameView>()!.exitButton.Clicked.Raise();
        RunUntil(() => SceneLoader.ActiveScene.Name == SceneNames.Casino);
        Run(0.5f);
        Assert.InRange(Vector3.Distance(place, World.FindByTag(Tags.Player)!.Transform.Position), 0, 0.5f);
    }
}
