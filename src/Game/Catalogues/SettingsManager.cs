/*
 * Gives the whole game one shared access point to its settings assets. Most properties read their
 * asset through Load at the path constant beside them and hold it in their own backing field. Dog
 * settings take another way: GetExternalSettings asks a SettingsContainer from the ServiceLocator
 * for them. GetSettings walks through the catalogues one by one and thereby loads whatever has not
 * been read yet.
 */
namespace App.Core;

/// <summary>
/// The designers' catalogues. Each is loaded when first asked for and stays; one that is missing at its path is null,
/// which the game's own content never lets happen.
/// </summary>
public static class SettingsManager
{
    /// <summary>
    /// Being public constants, these paths are compiled into any assembly that uses them, so after
    /// a change those assemblies must be rebuilt too.
    /// </summary>
    public const string GameSettingsPath = "Settings/GameSettings";
    public const string QuestSettingsPath = "Settings/QuestSettings";
    public const string VehicleSettingsPath = "Settings/VehicleSettings";
    public const string FurnitureSettingsPath = "Settings/FurnitureSettings";
    public const string HouseSettingsPath = "Settings/HouseSettings";
    public const string LootItemsSettingsPath = "Settings/LootItemsSettings";
    public const string LootTablesSettingsPath = "Settings/LootTablesSettings";
    public const string LootBoxSettingsPath = "Settings/LootBoxSettings";
    public const string SkillSettingsPath = "Settings/SkillSettings";
    public const string AbilitySettingsPath = "Settings/AbilitySettings";
    public const string CurrencySettingsPath = "Settings/CurrencySettings";
    /// <summary>
    /// A path like the others despite its name; the catalogue itself is GameEventItemsSetting.
    /// </summary>
    public const string GameEventSettings = "Settings/GameEventSettings";
    public const string AirTracksGlobalSettingsPath = "Settings/AirTracksGlobalSettings";
    public const string BossSettingsPath = "Settings/BossSettings";
    public const string InteractiveActionSettingsPath = "Settings/InteractiveActionSettings";
    public const string PrisonFightSettingsPath = "Settings/PrisonFightSettings";
    public const string SoundSettingsPath = "Assets/Settings/SoundSettings.asset";
    public const string WeaponSettingsPath = "Settings/WeaponSettings";

    /// <summary>
    /// Starts out as null and is filled later: DogSettings hands its Value by reference to
    /// GetExternalSettings, which writes the found catalogue into it.
    /// </summary>
    static readonly Kept<DogSettings?> dogSettings = new(() => null);
    static readonly Kept<CharacterClothingSettingsProvider> clothes = new(() => new());

    /// <summary>
    /// The first read finds the backing field null, loads and stores; the second returns the same
    /// object without touching Resources. A load that gave null stores nothing useful, so the next
    /// read tries again. The test is for a plain null reference, so an object that merely counts as
    /// destroyed would not be loaded anew. The properties below work alike.
    /// </summary>
    public static GameSettings GameSettings => field ??= Load<GameSettings>(GameSettingsPath);
    public static QuestSettings QuestSettings => field ??= Load<QuestSettings>(QuestSettingsPath);
    public static VehicleSettings VehicleSettings => field ??= Load<VehicleSettings>(VehicleSettingsPath);
    public static FurnitureSettings FurnitureSettings => field ??= Load<FurnitureSettings>(FurnitureSettingsPath);
    public static HouseSettings HouseSettings => field ??= Load<HouseSettings>(HouseSettingsPath);
    public static LootItemsSettingsAsset LootItemsSettings => field ??= Load<LootItemsSettingsAsset>(LootItemsSettingsPath);
    public static LootTablesSettingsAsset LootTablesSettings => field ??= Load<LootTablesSettingsAsset>(LootTablesSettingsPath);
    public static LootBoxSettingsAsset LootBoxSettings => field ??= Load<LootBoxSettingsAsset>(LootBoxSettingsPath);
    public static SkillSettings SkillSettings => field ??= Load<SkillSettings>(SkillSettingsPath);
    public static AbilitySettings AbilitySettings => field ??= Load<AbilitySettings>(AbilitySettingsPath);
    public static CurrencySettings CurrencySettings => field ??= Load<CurrencySettings>(CurrencySettingsPath);
    /// <summary>
    /// Takes its path from the constant GameEventSettings, the one without the ending Path.
    /// </summary>
    public static GameEventItemsSettingsAsset GameEventItemsSetting =>
        field ??= Load<GameEventItemsSettingsAsset>(GameEventSettings);
    public static AirTracksGlobalSettings AirTracksGlobalSettings =>
        field ??= Load<AirTracksGlobalSettings>(AirTracksGlobalSettingsPath);
    public static BossSettings BossSettings => field ??= Load<BossSettings>(BossSettingsPath);
    public static InteractiveActionSettings InteractiveActionSettings =>
        field ??= Load<InteractiveActionSettings>(InteractiveActionSettingsPath);
    public static PrisonFightSettings PrisonFightSettings => field ??= Load<PrisonFightSettings>(PrisonFightSettingsPath);
    public static SoundSettings SoundSettings => field ??= Load<SoundSettings>(SoundSettingsPath);
    public static WeaponSettings WeaponSettings => field ??= Load<WeaponSettings>(WeaponSettingsPath);

    /// <summary>The clothes of the running edition, which must be chosen by now.</summary>
    public static CharacterClothingSettingsProvider CharacterClothingSettingsProvider => clothes.Value;

    /// <summary>Comes with the first scene that has dogs and stays from then on.</summary>
    public static DogSettings? DogSettings => GetExternalSettings(ref dogSettings.Value);

    /// <summary>A catalogue that scenes bring along. While there is none, every call looks again.</summary>
    public static T? GetExternalSettings<T>(ref T? cache) where T : Asset =>
        cache ??= ServiceLocator.Get<SettingsContainer>(showError: true).OrNull()?.GetSettings<T>();

    /// <summary>
    /// Being an iterator, it does nothing until it is enumerated, and then loads one catalogue per
    /// step: a caller that stops after the third has not caused the fourth to load. Entries can be
    /// null, so callers must check each. The list is kept by hand, and a new catalogue has to be
    /// added here as well as above.
    /// </summary>
    public static IEnumerable<Asset?> GetSettings()
    {
        yield return GameSettings;
        yield return QuestSettings;
        yield return VehicleSettings;
        yield return FurnitureSettings;
        yield return HouseSettings;
        yield return LootItemsSettings;
        yield return LootTablesSettings;
        yield return LootBoxSettings;
        yield return SkillSettings;
        yield return AbilitySettings;
        yield return CurrencySettings;
        yield return GameEventItemsSetting;
        // Null as long as no scene has brought the dogs' catalogue; each enumeration until then
        // searches for the container again.
        yield return DogSettings;
        yield return AirTracksGlobalSettings;
        yield return InteractiveActionSettings;
        yield return WeaponSettings;
        yield return BossSettings;
        yield return SoundSettings;
        yield return PrisonFightSettings;
    }

    /// <summary>
    /// The exclamation mark only quiets the compiler. A null from Resources passes through
    /// unchanged, although the properties' types promise a value, and shows up first where a caller
    /// uses it.
    /// </summary>
    static T Load<T>(string path) where T : Asset => Resources.Load<T>(path)!;
}
