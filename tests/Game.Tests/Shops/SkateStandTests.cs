using App.Shop.SkateSlider;
using App.Shop.Slider;

namespace Game.Tests.Shops;

public sealed class SkateStandTests : GameTest
{
    [Fact]
    public void A_board_that_is_paid_stands_beside_the_stand_and_one_that_is_unknown_costs_nothing()
    {
        LoadQuietCity();
        var save = World.Find<SaveEntities>()!.PlayerSave;
        var board = World.Find<SkateSliderControl>()!.FindAllBelow<SkateShopItem>().Find(item => item.ID == "longboard")!;
        save.score = board.Price;
        board.Buy();
        board.Buy();
        Run(0.5f);
        Assert.Equal(0, save.score);
        var stand = board.Object.Parent!.Transform.Position;
        Assert.Single(World.FindAllByTag(Tags.Skateboard), bought => bought.Find<VehicleComponents>()!.Settings!.ID == "longboard"
            && Vector3.Distance(bought.Transform.Position, stand) < 8);
        Assert.Empty(Log.Errors);

        save.score = 5000;
        board.tid = "surfboard";
        board.Buy();
        Assert.Equal(5000, save.score);
        Assert.Single(Log.Errors);
    }

    [Fact]
    public void A_haggler_pays_less_for_his_board()
    {
        LoadQuietCity();
        var board = World.Find<SkateShopItem>()!;
        var price = board.Price;
        var hero = ServiceLocator.GetPlayerModel().Agent!;
        hero.Saves.skillPoints = 1;
        Assert.True(hero.SkillsManager.TryUpgrade("haggler", out _));
        Assert.Equal(price * 0.95f, board.Price, 1f);
    }
}
