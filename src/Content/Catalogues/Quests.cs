namespace Content.Catalogues;

static class Quests
{
    /// <summary>Numbers of the first quest's texts, and of its name to that of the next.</summary>
    const int Texts = 322000, TextsOfQuest = 50;

    [Asset(SettingsManager.QuestSettingsPath)]
    static QuestSettings Catalogue() => new()
    {
        Quests =
        [
            // One story, in this order.
            Story("runawayPages", 0, reward: 300), Story("darkLighthouse", 1, reward: 600), Story("insurance", 2, reward: 900),
            Story("vanWithoutNumber", 3, reward: 1200), Story("bookkeeper", 4, reward: 1500), Story("belowTheTide", 5, reward: 1800),
            Story("frontPage", 6, reward: 2200), Story("thickSkin", 15, reward: 500, advance: 800), Story("umbrella", 7, reward: 2600),
            Story("ironTide", 8, reward: 3500),
            Story("vault", 9, reward: 4500), Story("theBayRemembers", 10, reward: 10000),

            Job("againstTheClock", 11, reward: 800), Job("spareParts", 12, reward: 1200), Job("hotSoup", 13, reward: 600),
            Job("windfall", 14, reward: 900), Job("lostProperty", 16, reward: 700),
            Job("rosasRent", 17, reward: 500),
        ],
    };

    /// <param name="advance">For expenses.</param>
    static QuestSettingsItem Story(string id, int number, int reward, int advance = 0)
    {
        var quest = Quest(id, number, reward, QuestType.Unrepeatable);
        quest.StartReward.Amount = advance;
        return quest;
    }

    static QuestSettingsItem Job(string id, int number, int reward) => Quest(id, number, reward, QuestType.Repeatable);

    /// <summary>The description stands right behind the name.</summary>
    static QuestSettingsItem Quest(string id, int number, int reward, QuestType type) => new()
    {
        id = id,
        Type = type,
        NameID = Texts + number * TextsOfQuest,
        DescriptionID = Texts + number * TextsOfQuest + 1,
        FinishReward = { Amount = reward },
    };
}
