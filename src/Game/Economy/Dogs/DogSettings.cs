namespace App.Dogs;

/// <summary>The breeds, and how dogs grow, die and come back.</summary>
public sealed class DogSettings : Asset
{
    public DogSettingsItem[] dogs = [];

    /// <summary>The breed that every player has.</summary>
    [SettingsID(typeof(DogSettings))] public string defaultDogID = "";

    /// <summary>Seconds that a dead dog stays away.</summary>
    public float reviveTime = 300;
    public int expPerKill;

    /// <summary>The share of its experience that a dog loses by dying.</summary>
    public float deathPenalty = 0.2f;

    /// <summary>The experience at which each level begins; its length is the highest level.</summary>
    public int[] expTable = [];

    public DogSettingsItem[] Dogs => dogs;

    public string DefaultDogID => defaultDogID;

    public float ReviveTime => reviveTime;

    public int ExpPerKill => expPerKill;

    public float DeathPenalty => deathPenalty;

    public DogSettingsItem? this[string id] => GetItem(id);

    public DogSettingsItem? GetItem(string id) => Array.Find(dogs, dog => dog.id == id);

    /// <summary>Levels count from 1.</summary>
    public int GetLevel(int experience) => Math.Max(1, Array.FindLastIndex(expTable, needed => experience >= needed) + 1);

    public int GetMaxLevel() => expTable.Length;

    /// <summary>0 for a level that does not exist.</summary>
    public int GetRequiredExp(int level) => level > 0 && level <= expTable.Length ? expTable[level - 1] : 0;
}
