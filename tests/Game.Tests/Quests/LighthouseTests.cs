/*
 * Checks that the light of the Aftermath outlives a reload once the story is done, and goes out
 * only when a story quest is started again. ComeBack changes the scene and loads the city anew, so
 * what was saved decides; the properties look their objects up at each use, because those of the
 * old scene are gone.
 */
namespace Game.Tests.Quests;

/// <summary>After the story.</summary>
public sealed class LighthouseTests : GameTest
{
    [Fact]
    public void The_lighthouse_shines_on_for_whoever_only_asks_for_more_until_he_hears_the_story_again()
    {
        LoadQuietCity();
        foreach (var quest in Quests.QuestList.Where(static quest => quest.Settings.Type == QuestType.Unrepeatable))
            Save.finishedQuests.Add(quest.QuestID);
        Save.experience = 1;
        Save.Save();
        ComeBack();
        Assert.True(Shines);

        // The list itself is thrown away: merely asking the giver of the story for it must not put
        // out the light.
        Quests.GetQuestList(Array.Find(Quests.QuestProviders, static giver => giver.questType == QuestType.Unrepeatable)!, []);
        Quests.StartQuest(Quests.QuestList.First(static quest => quest.Settings.Type == QuestType.Repeatable).QuestID);
        Run(0.1f);
        Assert.True(Shines);
        Quests.AbandonActiveQuest();
        Save.Save();
        ComeBack();
        Assert.True(Shines);

        Quests.StartQuest("runawayPages");
        Run(0.1f);
        Assert.False(Shines);
    }

    static QuestManager Quests => World.Find<QuestManager>()!;

    static PlayerSaveEntity Save => World.Find<SaveEntities>()!.PlayerSave;

    static bool Shines => World.Find<Aftermath>()!.change.Active;

    static void ComeBack()
    {
        ChangeScene();
        LoadQuietCity();
    }
}
