namespace Content.Catalogues;

static class Quests
{
    [Asset(SettingsManager.QuestSettingsPath)]
    static QuestSettings Catalogue() => new()
    {
        Quests =
        [
            Quest("lostParcel", 24000, reward: 400),
            Quest("nightRide", 24002, reward: 900, QuestType.Repeatable),
            Quest("cleanStreets", 24004, reward: 1500),
        ],
    };

    [Asset(SettingsManager.GameEventSettings)]
    static GameEventItemsSettingsAsset Events() => new()
    {
        items = [new() { id = "winter", start = "2026-12-01", end = "2027-01-15", maxRepeated = 20 }],
    };

    /// <summary>The description stands right behind the name.</summary>
    static QuestSettingsItem Quest(string id, int nameID, int reward, QuestType type = QuestType.Unrepeatable) => new()
    {
        id = id,
        Type = type,
        NameID = nameID,
        DescriptionID = nameID + 1,
        FinishReward = { Amount = reward },
    };
}
