/*
 * Defines what loot boxes contain and how they look. A box names a table, a table's rows name
 * items, and an item may in turn name another table, as anyFirearm does with firearms. These links
 * are plain strings, so an id has to be changed wherever it is used. The other assets give
 * pictures and text colours for each rarity, while ForSale and FirstBoxes hand out the boxes of
 * the shop and those for new players.
 */
using Content.Money;
using Content.Places.LootRoom;
using Content.Ui.Icons;

namespace Content.Catalogues;

static class Loot
{
    /// <summary>
    /// The last argument of Item is a template name under Loot, which may differ from the id: the
    /// rifle uses Loot/Qk47. Chips come 500 at a time, other plain items one at a time, and money
    /// takes a range from Economy instead.
    /// </summary>
    [Asset(SettingsManager.LootItemsSettingsPath)]
    static LootItemsSettingsAsset Items() => new()
    {
        items =
        [
            Money("pocketMoney", 12802, RarityType.Common), Money("handfulOfCash", 26000, RarityType.Common),
            Money("stackOfCash", 26001, RarityType.Rare),
            Money("caseOfCash", 360000, RarityType.Epic),
            Money("fortune", 360001, RarityType.Legendary),
            Item("rouletteChips", 12503, RarityType.Common, LootCategory.RouletteMoney, "RouletteMoney", amount: 500),
            Item("blackJackChips", 12504, RarityType.Common, LootCategory.BlackJackMoney, "BlackJackMoney", amount: 500),
            Item("armour", 12811, RarityType.Common, LootCategory.Armor, "Armor"),
            Item("pistol", 21001, RarityType.Common, LootCategory.Weapon, "Pistol"),
            Item("revolver", 21004, RarityType.Common, LootCategory.Weapon, "Revolver"),
            Item("shotgun", 21008, RarityType.Rare, LootCategory.Weapon, "Shotgun"),
            Item("rifle", 21006, RarityType.Rare, LootCategory.Weapon, "Qk47"),
            Item("katanas", 21076, RarityType.Rare, LootCategory.Weapon, "DoubleKatana"),
            Item("rocketLauncher", 21003, RarityType.Epic, LootCategory.Weapon, "Rpg"),
            Item("minigun", 21007, RarityType.Legendary, LootCategory.Weapon, "Minigun"),
            Item("snowGun", 21015, RarityType.Rare, LootCategory.Weapon, "SnowGun"),
            Item("longboard", 360002, RarityType.Common, LootCategory.Skateboard, "longboard"),
            Item("trickboard", 360003, RarityType.Rare, LootCategory.Skateboard, "trickboard"),
            Item("hatchback", 360004, RarityType.Rare, LootCategory.Car, "hatchback"),
            Item("sportsCar", 360005, RarityType.Epic, LootCategory.Car, "sportsCar"),
            Item("motorbike", 360006, RarityType.Rare, LootCategory.Motorbike, "motorbike"),
            Item("plane", 360007, RarityType.Epic, LootCategory.Airplane, "propellerPlane"),
            Item("tank", 360008, RarityType.Legendary, LootCategory.Tank, "tank"),
            Item("mech", 360009, RarityType.Legendary, LootCategory.Mech, "mech"),
            Other("nothing", 26004, LootCategory.Nothing, LootItemType.Nothing, "Loot/Nothing"),
            Other("anyFirearm", 12801, LootCategory.Weapon, LootItemType.Table, table: "firearms"),
        ],
    };

    /// <summary>
    /// The weights in each table add up to 100, not counting the Always rows, so they can be read
    /// as percentages; whoever raises one should lower another. In the epic table, for instance, 30
    /// + 10 + 2 + 27 + 1 + 30 = 100. Chances multiply through anyFirearm: a rifle from the common
    /// table has 3% of 15%, or 0.45% per draw.
    /// </summary>
    [Asset(SettingsManager.LootTablesSettingsPath)]
    static LootTablesSettingsAsset Tables() => new()
    {
        items =
        [
            Table("starter", RarityType.Common, Always("pocketMoney"), Row("armour", 40), Row("longboard", 35), Row("hatchback", 25)),
            Table("common", RarityType.Common, Row("handfulOfCash", 48), Row("anyFirearm", 3), Row("armour", 5),
                Row("rouletteChips", 14), Row("blackJackChips", 14), Row("longboard", 6), Row("nothing", 10)),
            Table("rare", RarityType.Rare, Row("stackOfCash", 40), Row("anyFirearm", 10), Row("trickboard", 10),
                Row("hatchback", 15), Row("motorbike", 15), Row("nothing", 10)),
            Table("epic", RarityType.Epic, Always("caseOfCash"), Row("stackOfCash", 30), Row("katanas", 10),
                Row("rocketLauncher", 2), Row("sportsCar", 27), Row("plane", 1), Row("motorbike", 30)),
            Table("legendary", RarityType.Legendary, Always("fortune"), Row("caseOfCash", 30), Row("minigun", 4),
                Row("tank", 20), Row("mech", 20), Row("sportsCar", 24), Row("plane", 2)),
            Table("gifts", RarityType.Epic, Always("stackOfCash"), Row("caseOfCash", 20), Row("snowGun", 20),
                Row("trickboard", 15), Row("motorbike", 15), Row("katanas", 10), Row("sportsCar", 10), Row("fortune", 5), Row("mech", 5)),
            Table("firearms", RarityType.Common, Row("pistol", 35), Row("revolver", 30), Row("shotgun", 20),
                Row("rifle", 15)),
        ],
    };

    /// <summary>Those that one can buy, the cheapest first.</summary>
    public static LootBoxSettingsItem[] ForSale =>
        [.. Resources.Load<LootBoxSettingsAsset>(SettingsManager.LootBoxSettingsPath)!.items.Where(static box =>
            box.boxByUse == BoxByUse.Shop)];

    /// <summary>
    /// ForSale filters this list without sorting it, so the shop's boxes have to stand here by
    /// rising price. Starter and gift boxes cost 0 and carry another use, which keeps them out of
    /// the shop. The starter box shares its title, 12901, with the common one.
    /// </summary>
    [Asset(SettingsManager.LootBoxSettingsPath)]
    static LootBoxSettingsAsset Boxes() => new()
    {
        items =
        [
            Box("common", RarityType.Common, 12901, Economy.PriceOf("commonBox"), count: 2),
            Box("rare", RarityType.Rare, 12902, Economy.PriceOf("rareBox"), count: 3),
            Box("epic", RarityType.Epic, 12903, Economy.PriceOf("epicBox"), count: 4),
            Box("legendary", RarityType.Legendary, 12904, Economy.PriceOf("legendaryBox"), count: 5),
            Box("starter", RarityType.Common, 12901, price: 0, count: 2, BoxByUse.None),
            // What the gift tree gives at a time.
            Box("gifts", RarityType.Epic, 360019, price: 0, count: 4, BoxByUse.Christmas),
        ],
    };

    /// <summary>For whoever is new to the game. In the city the question comes with them whether to open them at once.</summary>
    public static StartUpCheckerService FirstBoxes(float secondsAfterArrival) => new()
    {
        serviceData =
        {
            settings =
            [
                new LootStartRewardSystemSettings
                {
                    // The same id three times means three boxes, each with a lootCount of 2 from
                    // the starter table. The delay is in seconds and comes from the caller.
                    lootBoxIDs = ["starter", "starter", "starter"], startDelay = secondsAfterArrival,
                    rarityTextColors = Resources.Load<RarityTextColors>("Settings/RarityColors")!,
                },
            ],
        },
    };

    /// <summary>
    /// Goes through the values of RarityType, so a new rarity gets an entry by itself, provided
    /// that BoxIcons.Of has a picture for it.
    /// </summary>
    [Asset("Settings/LootBoxTextures")]
    static LootBoxTextures Pictures() => new()
    {
        lootBoxTextures = [.. Enum.GetValues<RarityType>().Select(static rarity => new LootBoxTextureByType(rarity, BoxIcons.Of(rarity)))],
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

    /// <summary>
    /// The id does double duty: it names the item for the tables and looks up the smallest and
    /// largest sum in Economy.InBox, which must therefore know each money item.
    /// </summary>
    static LootItemSettingsItem Money(string id, int titleID, RarityType rarity)
    {
        // All sums share the one template Loot/Money, and differ in title, rarity and range.
        var money = Item(id, titleID, rarity, LootCategory.Money, "Money");
        (money.min, money.max) = Economy.InBox(id);
        // Marks min and max as the ones to use; Item has left the amount at its default of 1.
        money.hasRange = true;
        return money;
    }

    /// <summary>
    /// Leaves itemType at its default, so entries that are no plain item, such as a nested table,
    /// go through Other.
    /// </summary>
    static LootItemSettingsItem Item(string id, int titleID, RarityType rarity, LootCategory category, string template, int amount = 1) =>
        new()
    {
        id = id, titleID = titleID, category = category, rarity = rarity, amount = amount, resourcePath = $"Loot/{template}",
    };

    /// <summary>Bad luck, and draws from further tables.</summary>
    static LootItemSettingsItem Other(string id, int titleID, LootCategory category, LootItemType type, string path = "",
        string table = "") => new()
    {
        id = id, titleID = titleID, category = category, itemType = type, resourcePath = path, lootTableID = table,
    };

    /// <summary>
    /// The rarity belongs to the table itself and isn't derived from the rows: the rare table also
    /// holds the common anyFirearm.
    /// </summary>
    static LootTableSettingsItem Table(string id, RarityType rarity, params LootTableItem[] rows) =>
        new() { id = id, rareType = rarity, lootTableItems = rows };

    /// <summary>
    /// The weight counts only in relation to the other rows of the same table, so 10 means the same
    /// in two tables only while their sums agree.
    /// </summary>
    static LootTableItem Row(string item, float weight) => new() { lootItemID = item, probability = weight };

    /// <summary>Without a weight: the chances that players read are those of what is drawn beside it.</summary>
    static LootTableItem Always(string item) => new() { lootItemID = item, probability = 0, isAlways = true };

    /// <summary>
    /// The id is also the table's id, so each box needs a table of the same name. Without a use
    /// given the box is for sale.
    /// </summary>
    static LootBoxSettingsItem Box(string id, RarityType rarity, int titleID, int price, int count,
        BoxByUse use = BoxByUse.Shop) => new()
    {
        id = id,
        lootTableID = id,
        rarity = rarity,
        titleID = titleID,
        price = price,
        lootCount = count,
        boxByUse = use,
    };
}
