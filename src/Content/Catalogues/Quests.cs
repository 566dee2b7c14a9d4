/*
 * Builds the list of quests: a story of unrepeatable ones and a set of repeatable jobs. Story and
 * Job both go through Quest, which works out the text numbers from the quest's number and looks up
 * the reward by its id.
 */
using Content.Money;

namespace Content.Catalogues;

static class Quests
{
    /// <summary>Numbers of the first quest's texts, and of its name to that of the next.</summary>
    const int Texts = 322000, TextsOfQuest = 50;

    /// <summary>
    /// Quest picks the first for unrepeatable quests and the second for the others.
    /// </summary>
    const int AskNora = 320008, AskGus = 320021;

    /// <summary>
    /// The number belongs to the texts and not to the place in the list: thickSkin comes eighth but
    /// has 15, so its name is 322000 + 15 * 50 = 322750 and its description 322751. A number used
    /// twice would give two quests the same texts.
    /// </summary>
    [Asset(SettingsManager.QuestSettingsPath)]
    static QuestSettings Catalogue() => new()
    {
        Quests =
        [
            // One story, in this order.
            Story("runawayPages", 0), Story("darkLighthouse", 1), Story("insurance", 2),
            Story("vanWithoutNumber", 3), Story("bookkeeper", 4), Story("belowTheTide", 5),
            Story("frontPage", 6), Story("thickSkin", 15, advance: Economy.PriceOf("armour")), Story("umbrella", 7),
            Story("ironTide", 8),
            Story("vault", 9), Story("theBayRemembers", 10),

            Job("againstTheClock", 11), Job("spareParts", 12), Job("hotSoup", 13),
            Job("windfall", 14), Job("lostProperty", 16),
            Job("rosasRent", 17),
        ],
    };

    /// <param name="advance">For expenses.</param>
    static QuestSettingsItem Story(string id, int number, int advance = 0)
    {
        // The advance is written after Quest has made the item, and stays 0 unless the caller
        // names one.
        var quest = Quest(id, number, QuestType.Unrepeatable);
        quest.StartReward.Amount = advance;
        return quest;
    }

    static QuestSettingsItem Job(string id, int number) => Quest(id, number, QuestType.Repeatable);

    /// <summary>The description stands right behind the name.</summary>
    static QuestSettingsItem Quest(string id, int number, QuestType type) => new()
    {
        id = id,
        Type = type,
        NameID = Texts + number * TextsOfQuest,
        DescriptionID = Texts + number * TextsOfQuest + 1,
        WayBackID = type == QuestType.Unrepeatable ? AskNora : AskGus,
        FinishReward = { Amount = Economy.RewardOf(id) },
    };
}
