using Content.Places.LootRoom;

namespace Content.Catalogues;

static class Loot
{
    [Asset(SettingsManager.LootItemsSettingsPath)]
    static LootItemsSettingsAsset Items() => new()
    {
        items =
        [
            Money("handfulOfCash", 26000, RarityType.Common, from: 100, to: 300),
            Money("stackOfCash", 26001, RarityType.Rare, from: 500, to: 1500),
            Item("pistol", 26002, RarityType.Common, LootCategory.Weapon),
            Item("car", 26003, RarityType.Epic, LootCategory.Car),
            Item("nothing", 26004, RarityType.Common, LootCategory.Nothing, LootItemType.Nothing),
        ],
    };

    [Asset(SettingsManager.LootTablesSettingsPath)]
    static LootTablesSettingsAsset Tables() => new()
    {
        items =
        [
            Table("common", RarityType.Common, ("handfulOfCash", 60), ("pistol", 25), ("nothing", 15)),
            Table("rare", RarityType.Rare, ("stackOfCash", 60), ("pistol", 30), ("car", 10)),
            Table("epic", RarityType.Epic, ("stackOfCash", 60), ("car", 40)),
            Table("legendary", RarityType.Legendary, ("stackOfCash", 30), ("car", 70)),
        ],
    };

    [Asset(SettingsManager.LootBoxSettingsPath)]
    static LootBoxSettingsAsset Boxes() => new()
    {
        items =
        [
            Box("common", RarityType.Common, 12901, price: 500, count: 2),
            Box("rare", RarityType.Rare, 12902, price: 1500, count: 3),
            Box("epic", RarityType.Epic, 12903, price: 5000, count: 3),
            Box("legendary", RarityType.Legendary, 12904, price: 15000, count: 4),
        ],
    };

    /// <summary>They come when the loading screen has gone, so that the player sees it.</summary>
    [Asset("Settings/FirstLootBoxes")]
    static LootStartRewardSystemSettings FirstBoxes() => new()
    {
        lootBoxIDs = ["common", "common", "rare"],
        startDelay = 6,
        rarityTextColors = Resources.Load<RarityTextColors>("Settings/RarityColors")!,
    };

    /// <summary>Texts speak of a box in the colour that it has in the loot room, but bright enough to be read over the city.</summary>
    [Asset("Settings/RarityColors")]
    static RarityTextColors Colors() => new()
    {
        rarityColors =
        [
            .. Enum.GetValues<RarityType>()
                .Select(rarity => new RarityTextColors.RarityColor(rarity, LootBoxes.ColorOf(rarity).Lighter(0.35f))),
        ],
    };

    static LootItemSettingsItem Money(string id, int titleID, RarityType rarity, int from, int to)
    {
        var money = Item(id, titleID, rarity, LootCategory.Money);
        (money.min, money.max, money.hasRange) = (from, to, true);
        return money;
    }

    static LootItemSettingsItem Item(
        string id, int titleID, RarityType rarity, LootCategory category, LootItemType type = LootItemType.Item) => new()
    {
        id = id,
        titleID = titleID,
        category = category,
        itemType = type,
        rarity = rarity,
        resourcePath = $"Loot/{category}",
    };

    static LootTableSettingsItem Table(string id, RarityType rarity, params (string Item, float Weight)[] rows) => new()
    {
        id = id,
        rareType = rarity,
        lootTableItems = Array.ConvertAll(
            rows, row => new LootTableItem { lootItemID = row.Item, probability = row.Weight, isUnique = false }),
    };

    static LootBoxSettingsItem Box(string id, RarityType rarity, int titleID, int price, int count) => new()
    {
        id = id,
        lootTableID = id,
        rarity = rarity,
        titleID = titleID,
        price = price,
        lootCount = count,
        boxByUse = BoxByUse.Shop,
    };
}
