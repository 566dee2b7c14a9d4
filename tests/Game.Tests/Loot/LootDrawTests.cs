/*
 * Draws loot straight from the generator and checks number, guaranteed rows, weights and the
 * behaviour at the edges of a table. The first test opens the boxes of the real settings, the
 * others make their own box or row by id. As draws are random, the tests rely on many repetitions
 * and on ranges.
 */
namespace Game.Tests.Loot;

public sealed class LootDrawTests : GameTest
{
    readonly RandomDropLootGenerator generator = new();

    [Fact]
    public void Every_box_gives_as_much_as_it_promises_and_nothing_unique_twice()
    {
        var given = new HashSet<string>();
        foreach (var box in SettingsManager.LootBoxSettings.items)
            for (var opening = 0; opening < 200; opening++)
            {
                string[] loots = [.. generator.GetLoots(box, false).Select(row => row.LootItemSettingsItem!.ID)];
                Assert.Equal(box.LootCount, loots.Length);
                Assert.Equal(loots.Length, loots.Distinct().Count());
                Assert.All(box.LootTable!.FilledRows().Where(row => row.IsAlways),
                    row => Assert.Contains(row.LootItemSettingsItem!.ID, loots));
                given.UnionWith(loots);
            }
        // Across all boxes together each item but the tables must have turned up. An item that no
        // box can give, or one too rare for 200 openings of each box, fails here.
        Assert.Equal(SettingsManager.LootItemsSettings.items.Where(item => item.itemType != LootItemType.Table).Select(item => item.id)
            .Order(), given.Order());
    }

    [Fact]
    public void What_belongs_to_no_kind_is_listed_without_a_name()
    {
        var (things, row) = (SettingsManager.LootItemsSettings.items, new LootTableItem { lootItemID = "odd" });
        things.Add(new() { id = "odd", category = LootCategory.UndefinedLootTable });
        // The row finds its item by id, so it is asked while the entry is still listed.
        Assert.NotNull(row.LootItemSettingsItem);
        // The catalogue outlives a test.
        things.RemoveAt(things.Count - 1);
        Assert.Equal("", LootItemInfoBuilder.GetName(row));
    }

    [Fact]
    public void Luck_follows_the_weights()
    {
        var box = new LootBoxSettingsItem { lootTableID = "firearms", lootCount = 1 };
        var pistols = Enumerable.Range(0, 2000).Count(_ => generator.GetLoots(box, false)[0].LootItemSettingsItem!.ID == "pistol");
        // That is 620 to 780 pistols in 2000 draws. Around 0.35 the standard deviation is about
        // 0.011, so chance alone rarely leaves the range.
        Assert.InRange(pistols / 2000f, 0.31f, 0.39f);
    }

    [Fact]
    public void Beyond_what_a_table_has_its_first_row_comes_again_and_a_box_without_a_table_is_empty()
    {
        var loots = generator.GetLoots(new LootBoxSettingsItem { lootTableID = "firearms", lootCount = 6 }, false);
        // Six are asked for: the first four differ, and the fifth and sixth repeat the first row,
        // the pistol.
        Assert.Equal(["pistol", "pistol"], loots[4..].Select(row => row.LootItemSettingsItem!.ID));
        Assert.Equal(4, loots[..4].Distinct().Count());
        Assert.Empty(generator.GetLoots(new LootBoxSettingsItem { lootTableID = "unknown", lootCount = 2 }, false));
    }
}
