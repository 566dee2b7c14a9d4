/*
 * Buys skateboards at the city's stands and checks the money taken, where the boards appear,
 * whether they can be ridden away, the haggler's discount and the camera distance in a narrow
 * window. Purchases go through SkateShopItem.Buy, and the boards that result are found by their
 * tag in the world. Seen and GoThere work in the stand's own space, so the same numbers hold for
 * both shops.
 */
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
        // Exactly one price, so the second Buy cannot be paid and must add no second longboard
        // near the stand.
        save.score = board.Price;
        board.Buy();
        board.Buy();
        Run(0.5f);
        Assert.Equal(0, save.score);
        var stand = board.Object.Parent!.Transform.Position;
        // The nearness of 8 units keeps other boards in the city out of the count.
        Assert.Single(World.FindAllByTag(Tags.Skateboard), bought => bought.Find<VehicleComponents>()!.Settings!.ID == "longboard"
            && Vector3.Distance(bought.Transform.Position, stand) < 8);
        Assert.Empty(Log.Errors);

        save.score = 5000;
        // No vehicle has this id, so the purchase must leave the money alone and log one error;
        // the log was empty just before.
        board.tid = "surfboard";
        board.Buy();
        Assert.Equal(5000, save.score);
        Assert.Single(Log.Errors);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void Whoever_has_bought_boards_sees_them_and_rides_off(int shop)
    {
        LoadQuietCity();
        World.Find<SaveEntities>()!.PlayerSave.score = 20000;
        var stand = World.FindAll<SkateSliderControl>()[shop];
        var hero = World.FindByTag(Tags.Player)!.Transform;
        GoThere();
        // One of the city's own lies about there.
        var known = World.FindAllByTag(Tags.Skateboard).ToHashSet();
        var bought = new List<SceneObject>();
        while (bought.Count < 4)
        {
            GoThere();
            stand.FindBelow<SkateShopItem>()!.Buy();
            Run(0.5f);
            // Add is true only for a board not met before, so the city's own and earlier purchases
            // are passed over. A new one that lies too far off is remembered as known and will not
            // be picked later either.
            bought.Add(World.FindAllByTag(Tags.Skateboard).First(one => known.Add(one) && Seen(one).Length() < 8));
        }
        foreach (var board in bought)
        {
            var (vehicle, place, seen) = (board.Find<VehicleComponents>()!, board.Transform.Position, Seen(board));
            // The hero buys from local Z -4, so a board must lie beyond -2.3 on his side, where
            // the rail does not bar the way.
            Assert.True(seen.Z < -2.3f, $"It stands behind the rail, at {seen}.");
            VehicleDrivers.Of(hero, VehicleType.Skateboard)!.RunDirectlySitting(vehicle);
            Run(0.5f);
            Hands.Hold(Key.W);
            Run(2);
            Hands.Release(Key.W);
            Assert.True(Vector3.Distance(board.Transform.Position, place) > 8, $"He rides from {seen} only to {Seen(board)}.");
            // He has to be off this board before it is destroyed, so that he is free to be seated
            // on the next.
            vehicle.KickOffEverybody();
            board.Destroy();
            Run(2);
        }

        Vector3 Seen(SceneObject board) => stand.Transform.InverseTransformPoint(board.Transform.Position);

        void GoThere()
        {
            hero.Position = stand.Transform.TransformPoint(new(0, 0.2f, -4));
            Run(0.5f);
        }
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
        // The price is asked again from the same item after the upgrade, so it must follow the
        // skill at once: 1000 would become 950, give or take 1 for rounding.
        Assert.Equal(price * 0.95f, board.Price, 1f);
    }

    [Fact]
    public void In_an_upright_window_the_boards_are_looked_at_from_before_the_heros_eyes()
    {
        LoadQuietCity();
        var (width, height) = (Screen.Width, Screen.Height);
        Screen.Resize(720, 1280);
        var boards = World.Find<SkateSliderControl>()!;
        var away = Vector3.Distance(boards.TargetCameraPosition, boards.FocusedItem!.Transform.Position);
        // The window gets its old size back before the assertion, so a failure does not leave the
        // narrow one to later tests.
        Screen.Resize(width, height);
        // The rail keeps him two metres away.
        Assert.InRange(away, 1, 2);
    }
}
