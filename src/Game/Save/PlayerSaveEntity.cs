using System.Globalization;

namespace App.Save;

/// <summary>Everything the player owns and has achieved in one edition. It is saved after every change.</summary>
public sealed class PlayerSaveEntity : CloudSaveEntity<PlayerSaveEntity>
{
    const string GunKeyPrefix = "Gun@";

    /// <summary>Where the edition doesn't say how many.</summary>
    const int GaragesCount = 11;

    const int AbilitySlots = 3;

    /// <summary>With the sum that lacks.</summary>
    public const int MissingCashText = 12510;

    static readonly GunType[] SavedGuns =
    [
        .. GunTypeDefinition.GunTypes, .. GunTypeDefinition.GrenadeTypes,
        .. GunTypeDefinition.MeleeTypes, .. GunTypeDefinition.BombTypes,
    ];

    /// <summary>Cash.</summary>
    public int score;
    public int qcoinsQuantity;

    /// <summary>Which hero he plays, and in which colour.</summary>
    public int characterIndex;
    public int colorIndex;

    /// <summary>What is left of his vest, 0 to 1.</summary>
    public float armor;
    public HashSet<string> buyedClothes = [];
    public HashSet<string> wearedClothes = [];
    public HashSet<string> removedDefaultWearedClothes = [];
    public HashSet<string> finishedQuests = [];

    /// <summary>Quests for whose expenses he has been paid, and which he hasn't done since.</summary>
    public HashSet<string> advancedQuests = [];

    /// <summary>Have all been done once, and are on offer again.</summary>
    public HashSet<string> repeatedQuests = [];

    /// <summary>He is just reading that it is done, and is paid for it afterwards; empty for none.</summary>
    public string unpaidQuest = "";
    public int bankDeposit;

    /// <summary>Lie under the gift tree for him, by their ids.</summary>
    public List<string> untakenGifts = [];

    /// <summary>The same in the corner where it snows.</summary>
    public List<string> untakenFinds = [];
    public HashSet<string> buyedAirplanes = [];

    /// <summary>Ids of the chosen powers; an empty text is a free slot.</summary>
    public string[] selectedAbilities = ["", "", ""];

    /// <summary>Where the hero enters the city; zero for the usual place.</summary>
    public Vector3 spawnPosition;

    /// <summary>The level counted from 0; players see <see cref="Level"/>.</summary>
    public int level;
    public int skillPoints;
    public int skillPointsFromBooster;
    public int experience;

    /// <summary>How often the skills were reset; each time costs more.</summary>
    public int skillResetHistory;

    public readonly List<GarageSaveEntity> garages = [];
    public readonly List<GunData> guns = [];
    public readonly List<HouseSaveEntity> houses = [];
    public readonly List<SkillSaveEntity> skills = [];
    public readonly List<DogSaveEntity> dogs = [];

    public readonly StockExchangeMarketSaveEntity stockExchangeMarketSaveEntity;
    public readonly StockExchangeTransactionsSaveEntity stockExchangeTransactionsSaveEntity;
    public readonly StockExchangeNextDaySaveEntity stockExchangeNextDaySaveEntity;
    public readonly PlayerSkillSaveEntity playerSkillSaveEntity;
    public readonly CurrenciesSaveEntity currenciesSaveEntity;
    public readonly LootSystemSaveEntity lootSystemSaveEntity;
    public readonly OwnedItemsSaveEntity ownedItemsSaveEntity;
    public readonly GameEventsSaveEntity giftsSaveEntity;

    public PlayerSaveEntity(string parentKey, string key, IGameConfig gameConfig)
    {
        GenerateEntityKey(parentKey, key);

        var garageCount = gameConfig.NumberOfGarages > 0 ? gameConfig.NumberOfGarages : GaragesCount;
        for (var id = 0; id < garageCount; id++)
            garages.Add(new(EntityKey, id));
        foreach (var type in SavedGuns)
            guns.Add(new(type, new GunSaveEntity(EntityKey, GunKeyPrefix + type, type)));
        foreach (var house in SettingsManager.HouseSettings?.Items ?? [])
            houses.Add(new(EntityKey, house.ID));
        foreach (var skill in gameConfig.Skills.skills)
            skills.Add(new(EntityKey, skill.skillID, skill.level));
        if (gameConfig.HasDog)
            foreach (var dog in SettingsManager.DogSettings?.dogs ?? [])
                dogs.Add(new(EntityKey, dog.ID));

        stockExchangeMarketSaveEntity = new(EntityKey);
        stockExchangeTransactionsSaveEntity = new(EntityKey);
        stockExchangeNextDaySaveEntity = new(EntityKey);
        playerSkillSaveEntity = new(EntityKey);
        currenciesSaveEntity = new(EntityKey);
        lootSystemSaveEntity = new(EntityKey);
        ownedItemsSaveEntity = new(EntityKey);
        giftsSaveEntity = new(EntityKey);
    }

    /// <summary>The level that players see, the first being 1.</summary>
    public int Level
    {
        get => Math.Max(1, level + 1);
        set => level = Math.Max(0, value - 1);
    }

    protected override IEnumerable<AbstractSaveEntity> Children =>
        [.. garages, .. guns.Select(gun => gun.SaveEntity), .. dogs, .. houses, .. skills, .. Records];

    AbstractSaveEntity[] Records =>
    [
        stockExchangeMarketSaveEntity, stockExchangeTransactionsSaveEntity, stockExchangeNextDaySaveEntity,
        playerSkillSaveEntity, currenciesSaveEntity, lootSystemSaveEntity, ownedItemsSaveEntity, giftsSaveEntity,
    ];

    /// <summary>Whether the cash is enough. If it isn't, the player reads how much is missing.</summary>
    public bool CanPay(int price)
    {
        if (price <= score)
            return true;
        var refusal = LocalizationManager.GetLocalizedText(MissingCashText).FormatWith(((long)price - score).ToString("N0"));
        ServiceLocator.GetMessages()?.Send(
            MessageID.GUI.ShowText, this, LocalizationManager.Instance.GetColoredText(refusal, TextColor.Red));
        return false;
    }

    /// <summary>
    /// Takes the price from the cash; false, and nothing changes, when that is not enough. A price below zero costs nothing.
    /// Cash comes and goes only here and through <see cref="Earn"/>.
    /// </summary>
    public bool Pay(int price, bool autoSave)
    {
        if (!CanPay(price))
            return false;
        score -= Math.Max(0, price);
        if (autoSave)
            Save();
        return true;
    }

    /// <summary>Adds to the cash, which ends at the largest number. An amount below zero brings nothing.</summary>
    public void Earn(int amount, bool autoSave)
    {
        score = score.PlusSaturated(Math.Max(0, amount));
        if (autoSave)
            Save();
    }

    public GunSaveEntity? GetGunSave(GunType type) => guns.Find(gun => gun.Type == type)?.SaveEntity;

    public GarageSaveEntity? GetGarageSave(int garageID) => garages.Find(garage => garage.GarageID == garageID);

    public HouseSaveEntity? GetHouseSave(string settingsID) => houses.Find(house => house.HouseID == settingsID);

    public DogSaveEntity? GetDogSave(string settingsID) => dogs.Find(dog => dog.SettingsID == settingsID);

    /// <summary>The records are saved even without the other children.</summary>
    public override void SaveData(bool includeChildren)
    {
        base.SaveData(includeChildren);
        if (!includeChildren)
            foreach (var record in Records)
                record.Save();
    }

    protected override void Exchange(ValueExchange values)
    {
        values.Value("score", ref score);
        values.Value("qcoinsQuantity", ref qcoinsQuantity);
        values.Value("characterIndex", ref characterIndex);
        values.Value("colorIndex", ref colorIndex);
        values.Value("armor", ref armor);
        values.Value("buyedClothes", buyedClothes);
        values.Value("wearedClothes", wearedClothes);
        values.Value("removedDefaultWearedClothes", removedDefaultWearedClothes);
        values.Value("finishedQuests", finishedQuests);
        values.Value("advancedQuests", advancedQuests);
        values.Value("repeatedQuests", repeatedQuests);
        values.Value("unpaidQuest", ref unpaidQuest);
        values.Value("bankDeposit", ref bankDeposit);
        values.Value("untakenGifts", untakenGifts);
        values.Value("untakenFinds", untakenFinds);
        values.Value("buyedAirplanes", buyedAirplanes);
        values.Value("selectedAbilities", ref selectedAbilities, AbilitySlots);
        var position = string.Create(CultureInfo.InvariantCulture, $"{spawnPosition.X},{spawnPosition.Y},{spawnPosition.Z}");
        values.Value("SpawnPosition", ref position);
        spawnPosition = ParsePosition(position);
        values.Value("level", ref level);
        values.Value("skillPoints", ref skillPoints);
        values.Value("skillPointsFromBooster", ref skillPointsFromBooster);
        values.Value("experience", ref experience);
        values.Value("skillResetHistory", ref skillResetHistory);
    }

    protected override void OnCloudDataMerge(PlayerSaveEntity cloudData)
    {
        Earn(cloudData.score, autoSave: false);
        qcoinsQuantity = qcoinsQuantity.PlusSaturated(cloudData.qcoinsQuantity);
        bankDeposit = bankDeposit.PlusSaturated(cloudData.bankDeposit);
        characterIndex = Math.Max(characterIndex, cloudData.characterIndex);
        colorIndex = Math.Max(colorIndex, cloudData.colorIndex);
        armor = Math.Max(armor, cloudData.armor);
        if (spawnPosition == Vector3.Zero)
            spawnPosition = cloudData.spawnPosition;
        skillPoints = Math.Max(skillPoints, cloudData.skillPoints);
        experience = Math.Max(experience, cloudData.experience);
        skillPointsFromBooster = Math.Max(skillPointsFromBooster, cloudData.skillPointsFromBooster);
        level = Math.Max(level, cloudData.level);
        skillResetHistory = Math.Max(skillResetHistory, cloudData.skillResetHistory);
        buyedClothes.UnionWith(cloudData.buyedClothes);
        wearedClothes.UnionWith(cloudData.wearedClothes);
        removedDefaultWearedClothes.UnionWith(cloudData.removedDefaultWearedClothes);
        finishedQuests.UnionWith(cloudData.finishedQuests);
        advancedQuests.UnionWith(cloudData.advancedQuests);
        repeatedQuests.UnionWith(cloudData.repeatedQuests);
        buyedAirplanes.UnionWith(cloudData.buyedAirplanes);
        foreach (var gun in guns)
            gun.SaveEntity.MergeCloudData(cloudData.GetGunSave(gun.Type));
        MergeChildren(garages, cloudData.garages, (one, other) => one.GarageID == other.GarageID);
        MergeChildren(houses, cloudData.houses, (one, other) => one.HouseID == other.HouseID);
        MergeChildren(dogs, cloudData.dogs, (one, other) => one.SettingsID == other.SettingsID);
        MergeChildren(skills, cloudData.skills, (one, other) => one.SettingsID == other.SettingsID);
        giftsSaveEntity.MergeCloudData(cloudData.giftsSaveEntity);
    }

    static Vector3 ParsePosition(string text)
    {
        var parts = text.Split(',');
        return parts.Length == 3 && Parse(parts[0], out var x) && Parse(parts[1], out var y) && Parse(parts[2], out var z)
            ? new(x, y, z)
            : Vector3.Zero;

        static bool Parse(string part, out float value) => float.TryParse(part, CultureInfo.InvariantCulture, out value);
    }
}
