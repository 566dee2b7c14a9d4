/*
 * Checks the game's prices, loot and skills against each other with plain arithmetic. HoursFor
 * turns coins into hours of play by way of Economy.UsualPace, which counts as coins per minute
 * here, and the tests on homes and on the whole stock compare its result with a range. WorthOf
 * gives a loot item a value in coins, so that the average content of a box can be held against its
 * price. The other tests read settings directly, so a changed price, loot row, skill or company
 * can fail them although no code changed.
 */
using App.RPG;
using App.RPG.Attributes;
using Content.Money;

namespace Game.Tests.Money;

/// <summary>Whether what can be earned and what can be bought fit each other.</summary>
public sealed class EconomyTests : GameTest
{
    /// <summary>Of one that is all a player has saved for: the pistol, the flat, the villa on the hill, and everything.</summary>
    [Theory]
    [InlineData("parkFlat", 1, 1.5f)]
    [InlineData("hillVilla", 2.5f, 6)]
    public void Homes_are_aims_for_an_evening(string home, float soonest, float latest) =>
        Assert.InRange(HoursFor(Economy.PriceOf(home)), soonest * 0.8f, latest);

    /// <summary>
    /// Adds each room of each house to the goods in Economy.Prices. Keys that end in "Box" count as
    /// 0, so loot boxes do not lengthen the road to owning everything.
    /// </summary>
    [Fact]
    public void Everything_takes_about_thirty_hours()
    {
        var rooms = SettingsManager.HouseSettings.items.Sum(house => house!.rooms.Sum(room => room!.Price));
        var goods = Economy.Prices.Sum(static good => good.Key.EndsWith("Box") ? 0 : good.Value);
        Assert.InRange(HoursFor(goods + rooms), 27, 34);
    }

    /// <summary>A point for each coin earned and for each one spent.</summary>
    [Theory]
    [InlineData("hillVilla", 6, 2)]
    [InlineData("seaVilla", 30, 3)]
    public void Villas_lift_the_hero_by_some_levels(string villa, int hours, int levels)
    {
        // Experience before the purchase is one point per coin earned plus one per coin already
        // spent, earned - price. With 1000 earned and a villa for 800 that is 1000 + 200 = 1200,
        // and the purchase lifts it to 2000.
        var (earned, price) = (hours * 60 * Economy.UsualPace, Economy.PriceOf(villa));
        var before = earned + earned - price;
        Assert.Equal(levels, ExperienceManager.GetLevelFromExperience(before + price) - ExperienceManager.GetLevelFromExperience(before));
    }

    [Fact]
    public void No_box_is_worth_its_price()
    {
        // Loot is drawn at random, so only a mean over many openings is steady enough to compare.
        // Fewer openings would let a lucky row push the mean over the limit of 97 percent of the
        // price.
        const int Openings = 3000;
        var generator = new RandomDropLootGenerator();
        foreach (var box in SettingsManager.LootBoxSettings.items.Where(box => box.price > 0))
        {
            var worth = Enumerable.Range(0, Openings)
                .Sum(_ => generator.GetLoots(box, false).Sum(row => WorthOf(row.LootItemSettingsItem!)));
            Assert.True(worth / Openings < box.price * 0.97f, $"The box '{box.id}' for {box.price} holds {worth / Openings:0} on average.");
        }
    }

    [Fact]
    public void The_first_boxes_hold_no_gun_and_little_money()
    {
        var first = (LootStartRewardSystemSettings)Content.Catalogues.Loot.FirstBoxes(0).serviceData.settings[0];
        // Adds up the highest amount of each filled row in all first boxes, not of drawn rows, so
        // the result does not depend on luck. The lower bound of 1 makes sure that there is some
        // money at all.
        var most = 0;
        foreach (var box in first.lootBoxIDs.Select(id => SettingsManager.LootBoxSettings[id]!))
        {
            LootItemSettingsItem[] items = [.. box.LootTable!.FilledRows().Select(row => (LootItemSettingsItem)row.LootItemSettingsItem!)];
            Assert.DoesNotContain(items, item => item.category == LootCategory.Weapon || item.itemType == LootItemType.Table);
            most += items.Sum(item => item.hasRange ? item.max : 0);
        }
        Assert.InRange(most, 1, 200);
    }

    [Fact]
    public void Nobody_learns_to_win_more_than_he_stakes()
    {
        var changes = SettingsManager.SkillSettings.items.SelectMany(skill => skill!.levels).SelectMany(level => level.Data).ToArray();
        Assert.DoesNotContain(changes, change => change.Attribute == AttributeType.InvestmentReward);
        Assert.All(changes.Where(change => change.Attribute == AttributeType.GamblingWinReward),
            change => Assert.InRange(change.Value, 0, 0.5f));
        Assert.All(Companies.All, company => Assert.InRange(company.minPrice, 100, company.minStartPrice));
    }

    static float HoursFor(int coins) => coins / (Economy.UsualPace * 60f);

    /// <summary>Money, and what shops ask for such a thing. Other vehicles stand in the street.</summary>
    static float WorthOf(ILootItemSettingsItem item) => item switch
    {
        LootItemSettingsItem { hasRange: true } money => (money.min + money.max) / 2f,
        LootItemSettingsItem { category: LootCategory.RouletteMoney or LootCategory.BlackJackMoney } chips => chips.amount / 10f,
        _ => Economy.Prices.GetValueOrDefault(item.ID switch
        {
            "rifle" => "qk47", "rocketLauncher" => "rpg", "plane" => "propellerPlane", var other => other,
        }),
    };
}
