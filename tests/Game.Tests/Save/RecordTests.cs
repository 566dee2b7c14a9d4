/*
 * Checks records that are stored as JSON, each as a single text under one key. One test compares
 * the exact text written and loads it again; the other feeds partly broken text to the loot boxes
 * and expects the readable parts to survive.
 */
namespace Game.Tests.Save;

public sealed class RecordTests : GameTest
{
    [Fact]
    public void A_record_is_stored_by_its_fields()
    {
        var events = new GameEventsSaveEntity("root");
        var winter = new GameEventSettingsDataBase();
        winter.Initialize("winter", new DateTime(2026, 12, 1));
        winter.SetRepeated(2);
        events.Record.GameEventsSettingsItems.Add(winter);
        events.Save();
        new PlayerSkillSaveEntity("root").Save();

        // The comparison is exact, so renaming or reordering a stored field breaks it. The date
        // given to Initialize does not show up in the text.
        Assert.Equal(
            """{"m_GameEventsSettingsItems":[{"m_GameEventID":"winter","m_ReuseActionSaveData":"""
            + """{"m_StartTimeStamp":0,"m_TargetTimeStamp":0},"m_IsTerminated":false,"m_RepeatedCount":2}]}""",
            Preferences.GetString("root>GameEvents|Param:GameEvents"));
        // A record nobody has touched is written too, with its starting level of 1.
        Assert.Equal("""{"hairDresserLevelSkillData":{"levelID":1}}""",
            Preferences.GetString("root>playerSkillSaveEntity|Param:playerSkillSaveEntity"));

        var loaded = new GameEventsSaveEntity("root");
        loaded.Load();
        var item = loaded.Record.GameEventsSettingsItems.Single();
        Assert.Equal(("winter", 2), (item.GameEventID, item.RepeatedCount));
    }

    /// <summary>
    /// Broken entries are skipped one by one: of the four boxes in the second case, the two with
    /// rarity 2 count as Epic. A broken reward part leaves the boxes intact. The reward flag is
    /// only taken over when the part with the boxes is there as well, even if that part is empty.
    /// </summary>
    [Theory]
    [InlineData("", 0, false)]
    [InlineData("""{"ownedLootBoxesSaveData":{"boxes":[{"rarityType":2},{"rarityType":"?"},{"rarityType":2},7]}}""", 2, false)]
    [InlineData("""{"ownedLootBoxesSaveData":{"boxes":[{"rarityType":2}]},"lootRewardSystemSaveData":5}""", 1, false)]
    [InlineData("{ damaged", 0, false)]
    [InlineData("""{"lootRewardSystemSaveData":{"hasReceivedStartLootRewards":true}}""", 0, false)]
    [InlineData("""{"ownedLootBoxesSaveData":{"boxes":[{"lootBoxID":"a","rarityType":2}]}}""", 1, false)]
    [InlineData("""{"ownedLootBoxesSaveData":{},"lootRewardSystemSaveData":{"hasReceivedStartLootRewards":true}}""", 0, true)]
    public void Loot_boxes_keep_what_can_be_read(string stored, int boxes, bool hadStartReward)
    {
        Preferences.SetString("root>lootSystemSaveEntity|Param:lootSystemSaveEntity", stored);
        var loot = new LootSystemSaveEntity("root");
        loot.Load();

        Assert.Equal(boxes, loot.Record.ownedLootBoxesSaveData.GetCount(RarityType.Epic));
        Assert.Equal(hadStartReward, loot.Record.lootRewardSystemSaveData.hasReceivedStartLootRewards);
    }
}
