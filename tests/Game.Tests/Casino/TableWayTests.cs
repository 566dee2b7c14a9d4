/*
 * Checks what the player meets between the casino hall and its tables: leaving a table brings him
 * back to his place, the picture beside the E key has a rim, and chips brought into the hall are
 * valued in a text.
 */
using App.CurrencyExchange.Managers;
using App.GUI.HUD;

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
        // Taken before Enter, as the hall and its trigger zones give way to the scene of the
        // table.
        var place = way.GetArrivalPosition();
        way.Enter(World.Find<SceneLoadManager>()!);
        RunUntil(() => SceneLoader.ActiveScene.Name == SceneNames.BlackJackScene);
        Run(0.5f);
        World.Find<BlackJackCasinoMiniGameView>()!.exitButton.Clicked.Raise();
        RunUntil(() => SceneLoader.ActiveScene.Name == SceneNames.Casino);
        Run(0.5f);
        Assert.InRange(Vector3.Distance(place, World.FindByTag(Tags.Player)!.Transform.Position), 0, 0.5f);
    }

    [Fact]
    public void The_picture_beside_E_has_a_rim_in_the_hall_as_in_the_city()
    {
        SceneLoader.Load(SceneNames.Casino);
        Run(0.5f);
        var hero = World.FindByTag(Tags.Player)!.Transform;
        var thing = new InteractiveObject();
        World.Place(new SceneObject("Thing") { Transform = { Position = hero.Position + hero.Forward * 2 }, Components = { thing } });
        thing.Register();
        var offer = World.Find<SharedGui>()!.interactButton.uiTransform!.Object;
        RunUntil(() => offer.Active);
        Run(0.1f);
        Assert.True(offer.Find<Image>()!.picture is Icon { rim: > 0 });
    }

    [Theory]
    [InlineData(9, false)]
    [InlineData(1250, true)]
    public void Whoever_comes_into_the_hall_with_chips_reads_what_they_are_worth(int chips, bool isTold)
    {
        SceneLoader.Load(SceneNames.Casino);
        World.Find<CurrencyExchangeManager>()!.Add(CurrencyType.BlackJackMoney, chips);
        // The first load gives access to the exchange; the chips have to be there before the hall
        // is entered again. Ten chips make one of cash, so 1250 read C125, while 9 do not make a
        // whole one.
        SceneLoader.Load(SceneNames.Casino);
        Run(0.5f);
        Assert.Equal(isTold, World.Find<HUDStaticText>().OrNull()?.text.text.Contains("C125") == true);
    }
}
