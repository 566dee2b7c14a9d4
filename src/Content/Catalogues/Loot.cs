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
            new() { id = "pistol", titleID = 26002, category = LootCategory.Weapon, rarity = RarityType.Common, resourcePath = "Loot/Pistol" },
            new() { id = "car", titleID = 26003, category = LootCategory.Car, rarity = RarityType.Epic, resourcePath = "Loot/Car" },
            new() { id = "nothing", titleID = 26004, category = LootCategory.Nothing, itemType = LootItemType.Nothing, resourcePath = "Loot/Nothing" },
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

    static LootItemSettingsItem Money(string id, int titleID, RarityType rarity, int from, int to) => new()
    {
        id = id,
        titleID = titleID,
        category = LootCategory.Money,
        rarity = rarity,
        min = from,
        max = to,
        hasRange = true,
        resourcePath = "Loot/Money",
    };

    static LootTableSettingsItem Table(string id, RarityType rarity, params (string Item, float Weight)[] rows) => new()
    {
        id = id,
        rareType = rarity,
        lootTableItems = Array.ConvertAll(rows, row => new LootTableItem { lootItemID = row.Item, probability = row.Weight, isUnique = false }),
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
