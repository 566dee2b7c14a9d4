/*
 * Works out two resource paths from the running edition and loads both catalogues once, in the
 * constructor; later reads return what was loaded then. For an edition outside the list the paths
 * are null and both catalogues stay null, so readers must allow for that. Each catalogue is
 * initialized right after loading, because its lookups find nothing earlier.
 */
namespace App.Clothing;

using static GameTitle;

/// <summary>Loads the clothes of the running edition; some editions have none.</summary>
public sealed class CharacterClothingSettingsProvider
{
    const string SharedClothingPath = "Settings/SharedClothingSettings";

    static readonly GameTitle[] editionsWithClothes =
        [Kestrom, Valdrun, Glessin, Brantiv, Fenrovic, Nulvara, Osterin, Quandrel, Altrevon, Grombel, Vexmoor, Lirrowe];

    public CharacterClothingSettingsProvider()
    {
        if (CharacterSettingsPath is not { } characterPath || ClothingSettingsPath is not { } sharedPath)
            return;
        CharacterClothingSettings = Resources.Load<CharacterClothingSettings>(characterPath);
        CharacterClothingSettings?.Initialize();
        ClothingSettings = Resources.Load<ClothingSettings>(sharedPath);
        ClothingSettings?.Initialize();
    }

    public static string? CharacterSettingsPath => GetCharacterClothingSettingsPath(RunningEdition);

    public static string? ClothingSettingsPath => GetSharedClothingSettingsPath(RunningEdition);

    public CharacterClothingSettings? CharacterClothingSettings { get; }

    public ClothingSettings? ClothingSettings { get; }

    static GameTitle RunningEdition => GameConfigProvider.Instance.GameConfig.GameTitle;

    /// <summary>
    /// The edition's enum name is written into the path twice: Kestrom gives
    /// Plugins/Kestrom/Settings/KestromCharacterClothingSettings. Renaming an enum member therefore
    /// changes which resource is looked for.
    /// </summary>
    public static string? GetCharacterClothingSettingsPath(GameTitle edition) =>
        editionsWithClothes.Contains(edition) ? $"Plugins/{edition}/Settings/{edition}CharacterClothingSettings" : null;

    public static string? GetSharedClothingSettingsPath(GameTitle edition) =>
        editionsWithClothes.Contains(edition) ? SharedClothingPath : null;
}
