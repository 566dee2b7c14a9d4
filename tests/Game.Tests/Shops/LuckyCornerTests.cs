/*
 * Buys loot boxes in the city's shop and compares the money in the save with the counts kept by
 * LootSystemManager. One test drives the shop by messages, to check the price, the refusal and the
 * listed chances; the other uses the Enter key, to check that hasty presses buy once. Both wait
 * until the LootShop panel is active, since buying needs it open.
 */
namespace Game.Tests.Shops;

public sealed class LuckyCornerTests : GameTest
{
    [Fact]
    public void A_box_is_bought_for_all_the_money_and_none_for_less_and_the_chances_are_told_before()
    {
        LoadQuietCity();
        var save = World.Find<SaveEntities>()!.PlayerSave;
        // Exactly the price of the rare box: the first purchase leaves 0, and the second attempt
        // must leave the count at 1.
        save.score = 1500;
        ServiceLocator.SendMessage(MessageID.InputSignal.LootShopClicked, this);
        RunUntil(() => World.Find<ViewsManager>()!.CompareActiveViewType(PanelType.LootShop));
        ServiceLocator.SendMessage(MessageID.InputSignal.ShopRightClicked, this);
        Run(0.1f);

        ServiceLocator.SendMessage(MessageID.InputSignal.ShopBuyClicked, this);
        Assert.Equal((0, 1), (save.score, LootSystemManager.Instance.GetCountByRarity(RarityType.Rare)));
        ServiceLocator.SendMessage(MessageID.InputSignal.ShopBuyClicked, this);
        Assert.Equal(1, LootSystemManager.Instance.GetTotalCount());
        // Somebody has offered help meanwhile.
        World.Find<ViewsManager>()!.BackNestedView();
        Run(0.1f);
        Assert.True(World.Find<LootShopView>()!.priceLabel.Object.ActiveInHierarchy);

        var lines = new List<LootItemDataRowHolder>();
        LootBoxInfoBuilder.BuildInfo(World.FindAll<LootBox>().First(box => box.rarityType == RarityType.Epic), lines,
            InfoType.GroupByNameRarity);
        // Two lines for money may stand together because they are grouped by name and rarity and
        // differ in their range. The chances are compared with one decimal.
        Assert.Equal(["Money (1000-2000) 100.0", "Money (200-600) 30.0"], lines.Take(2).Select(line => $"{line.Name} {line.Chance:N1}"));
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void One_press_too_many_buys_no_second_box()
    {
        LoadQuietCity();
        World.Find<SaveEntities>()!.PlayerSave.score = 60000;
        ServiceLocator.SendMessage(MessageID.InputSignal.LootShopClicked, this);
        RunUntil(() => World.Find<ViewsManager>()!.CompareActiveViewType(PanelType.LootShop));
        Run(1);
        // The money would cover a second box, so only the guard against hasty presses keeps the
        // count at 1. After half a second, one more press buys again.
        Press(Key.Enter, Key.Enter, Key.Enter, Key.Enter);
        Assert.Equal(1, LootSystemManager.Instance.GetTotalCount());
        Run(0.5f);
        Press(Key.Enter);
        Assert.Equal(2, LootSystemManager.Instance.GetTotalCount());
    }
}
